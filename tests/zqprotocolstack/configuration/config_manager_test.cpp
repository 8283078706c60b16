#include "zqprotocolstack/configuration/config_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(ConfigManager, Object) {
  CReqConfigInstance instance;
  instance.SetRequestInfo({5, 3, 4});
  EXPECT_EQ(Sent(instance), Line(R"({"id":3,"method":"configManager.factory.instance","session":5})"));
  EXPECT_EQ(instance.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(instance.GetObject(), 1u);
  EXPECT_EQ(instance.Deserialize(R"({"result":0,"error":{"code":268632064}})", 0), int(0x8000043e));
  CReqConfigDestroy destroy;
  EXPECT_EQ(Sent(destroy), Line(R"({"id":0,"method":"configManager.destroy","object":0,"session":0})"));
  EXPECT_EQ(destroy.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));

  CReqConfigInstanceNew newer;
  EXPECT_EQ(Call(newer), "configManager.factory.instance null\n");
  EXPECT_TRUE(Accepts(newer, R"({"result":9})"));
  EXPECT_EQ(newer.GetObject(), 9u);
  EXPECT_EQ(Call<CReqConfigDestroyNew>({}), "configManager.destroy null\n");
}

TEST(ConfigManager, Restore) {
  const struct {
    const char *names, *sent;
  } cases[] = {{"Encode&&Network", R"({"names":["Encode","Network"]})"}, {"Encode", R"({"names":["Encode"]})"}};
  for (const auto& c : cases) {
    EXPECT_EQ(Call<CReqConfigRestore>({0, c.names}), "configManager.restore " + Line(c.sent));
    ConfigRestoreExceptInput except = {};
    std::strcpy(except.names, c.names);
    EXPECT_EQ(Call<CReqConfigRestoreExcept>(except), "configManager.restoreExcept " + Line(c.sent));
  }
  struct {
    ConfigRestoreExceptInput input;
    char more[8];
  } full = {{}, "more"};
  std::memset(full.input.names, 'a', sizeof full.input.names);  // without a terminator
  EXPECT_EQ(Written(full.input), Line(R"({"names":[")" + std::string(128, 'a') + "\"]}"));
  for (const char* none : {"", static_cast<const char*>(nullptr)}) {
    int length = 5;
    CReqConfigRestore restore;
    restore.m_stuIn.names = none;
    EXPECT_FALSE(restore.Serialize(&length));
    EXPECT_EQ(length, 0);
  }
}

TEST(ConfigManager, Changes) {
  ReqAttachConfigChange attach;
  attach.SetRequest({5, 3, 0}, {32, "Encode", 1, 2});
  EXPECT_EQ(Call(attach), "configManager.attach " + Line(R"({"name":"Encode","proc":6})"));
  EXPECT_EQ(Call<ReqDetachConfigChange>({nullptr, 4000000000}),
            "configManager.detach " + Line(R"({"name":null,"proc":4000000000})"));
  ReqConfigChangeNotify notify;
  EXPECT_TRUE(Accepts(notify, R"({"method":"client.notifyConfigChange"})"));
  EXPECT_EQ(notify.Deserialize(R"({"method":"client.notifyconfigchange"})", 0), ERR_DATA_INVALID);
}

TEST(ConfigManager, MemberNames) {
  EXPECT_EQ(Call<CReqConfigGetMemberNames>({}), "configManager.getMemberNames " + Line(R"({"name":""})"));
  CReqConfigGetMemberNames get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"names":["a",7,"b"]}})"));
  const ConfigMemberName* names = get.m_stuOut.items;
  EXPECT_EQ(Values(get.m_stuOut.count, names[0].text, names[1].text, names[2].text), "3 a  b");
}

TEST(ConfigManager, Pack) {
  const ConfigPackExportInput options = {0, 2, "secret"};
  CReqConfigPackExport get;
  EXPECT_EQ(Call(get), "configManager.exportPackConfig null\n");
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), -1);
  char room[4];
  get.m_stuIn = {room, sizeof room, &options};
  EXPECT_EQ(Call(get), "configManager.exportPackConfig " + Line(R"({"Password":"secret","Type":2})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"length":4096}})"));
  EXPECT_EQ(get.m_stuOut.value, 4096);
  EXPECT_EQ(get.Deserialize(R"({"error":{"code":268632064}})", 0), int(0x8000043e));

  const ConfigPackImportInput import = {.Type = 3, .Password = "other"};
  EXPECT_EQ(Call<CReqConfigPackImport>({9, nullptr}), "configManager.importPackConfig " + Line(R"({"length":9})"));
  EXPECT_EQ(Call<CReqConfigPackImport>({9, &import}),
            "configManager.importPackConfig " + Line(R"({"length":9,"Password":"other","Type":3})"));
}

TEST(ConfigManager, MediaEncrypt) {
  CReqGetMediaEncryptConfig get;
  EXPECT_EQ(Call(get), "configManager.getConfig " + Line(R"({"name":"MediaEncrypt"})"));
  const std::string own = R"("PrivateMediaEncrypt":{"KeyFrameEncrypt":{"Enable":true,"VKUpdateTime":60,"Algorithm":)";
  const struct {
    std::string table;
    const char* read;
  } cases[] = {
      {"{" + own + R"("SM4-OFB"}}})", "20 1 60 0 2"},
      {"7", "20 0 0 0 0"},  // is no table
      {"{" + own + R"("SM1-OFB"}},"RTSPOverTls":{"Enable":true}})", "20 1 60 1 0"},
      {R"({"RTSPOverTls":{"Enable":true}})", "20 0 0 1 0"},
      {"null", "20 0 0 0 0"},
  };
  const MediaEncryptConfig& r = get.m_stuOut;
  for (const auto& c : cases) {
    EXPECT_EQ(get.Deserialize((R"({"result":true,"params":{"table":)" + c.table + "}}").c_str(), 0), 0);
    EXPECT_EQ(Values(r.dwSize, r.KeyFrameEncrypt, r.VKUpdateTime, r.RTSPOverTls, r.Algorithm), c.read) << c.table;
  }
}

TEST(ConfigManager, Capabilities) {
  CReqGetConfigManagerCaps get;
  EXPECT_EQ(Call(get), "configManager.getCaps null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Info":{"ImportAndExportType":3,"SupportPartExport":true,
                                                               "SupportPartImport":5}}})"));
  const ConfigManagerCaps& r = get.m_stuOut;
  EXPECT_EQ(Values(r.dwSize, r.ImportAndExportType, r.SupportPartExport, r.SupportPartImport), "16 3 1 5");
}

TEST(ConfigManager, MonitorWall) {
  const std::string reply = R"({"result":true,"params":{"table":[
      {"Name":"a","Blocks":[{"CompositeID":"1"},{"CompositeID":"2"}]},
      {"Name":"off","Enable":false,"Blocks":[{"CompositeID":"3"}]}, {"Name":"empty"},
      {"Name":"b","Enable":true,"Blocks":[{"CompositeID":"4"}]}]}})";
  CReqConfigMonitorWall get(true), set(false);
  EXPECT_EQ(Call(get), "configManager.getConfig " + Line(R"({"name":"MonitorWall"})"));
  EXPECT_EQ(Call(set), "configManager.setConfig " + Line(R"({"name":"MonitorWall"})"));
  EXPECT_TRUE(Accepts(get, reply));
  std::string blocks;
  for (const MonitorWallBlockInfo& block : get.m_lstBlocks) blocks += Values(block.Name, block.CompositeID) + ";";
  EXPECT_EQ(blocks, "a 1;a 2;b 4;");
  EXPECT_TRUE(Accepts(set, reply));
  EXPECT_TRUE(set.m_lstBlocks.empty());
}
