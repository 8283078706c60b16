#include "zqprotocolstack/system/upgrader.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/system/remote_upgrader.h"

constexpr int NoMemory = int(0x8000043e);  // what the library makes of a device's 0x10030000
static const char Refusal[] = R"({"result":false,"error":{"code":268632064}})";

TEST(Upgrader, Object) {
  CReqUpgradeInstance instance;
  instance.SetRequestInfo({3, 8, 9});
  EXPECT_EQ(Sent(instance), Line(R"({"id":8,"method":"upgrader.factory.instance","params":null,"session":3})"));
  const struct {
    const char* reply;
    int error;
  } cases[] = {{R"({"result":7})", 0},
               {R"({"result":0})", CReqUpgradeInstance::NoInstance},
               {"{}", CReqUpgradeInstance::NoInstance},
               {Refusal, CReqUpgradeInstance::NoInstance},
               {"no", ERR_DATA_INVALID}};
  for (const auto& c : cases) {
    EXPECT_EQ(instance.Deserialize(c.reply, 0), c.error) << c.reply;
    EXPECT_TRUE(c.error || instance.GetObject() == 7);
  }
  CReqUpgradeInstanceDestroy destroy;
  destroy.SetRequestInfo({3, 8, 7});
  EXPECT_EQ(Sent(destroy), Line(R"({"id":8,"method":"upgrader.destroy","object":7,"params":null,"session":3})"));
  EXPECT_EQ(destroy.Deserialize(Refusal, 0), NoMemory);
  CReqUpgradeStart start;
  EXPECT_EQ(Call(start), "upgrader.start null\n");
  EXPECT_EQ(start.Deserialize(R"({"error":{"code":268632064}})", 0), NoMemory);
}

TEST(Upgrader, Check) {
  ReqUpgradeCheck check;
  const NET_OUT_UPGRADE_CHECK& r = check.m_stuOut;
  EXPECT_TRUE(Accepts(check, R"({"result":true,"params":{"info":{"State":"Upgrading","OldVersion":"1","NewVersion":"2",
                                 "Progress":30}}})"));
  EXPECT_EQ(Values(r.State, r.OldVersion, r.NewVersion, r.Progress), "3 1 2 30");
  EXPECT_TRUE(Accepts(check, R"({"result":true,"params":{"info":{"State":"upgrading"}}})"));
  EXPECT_EQ(r.State, 0);
}

TEST(Upgrader, Steps) {
  EXPECT_EQ(Call<CReqUpgradeAppenData>({5, 0}), "upgrader.appendData " + Line(R"({"length":5})"));
  EXPECT_EQ(Call<CReqUpgradeAppenData>({5, 5000000000}),
            "upgrader.appendData " + Line(R"({"length":5,"totalLength":5000000000})"));
  EXPECT_EQ(Call<CReqUpgraderInstallAppendData>({0, 9, 5, 0}),
            "upgraderInstall.appendData " + Line(R"({"length":5,"totalLength":9})"));
  EXPECT_EQ(Call<CReqUpgraderChooseChip>({0, 6}),
            "upgrader.chooseChip " + Line(R"({"chip":"ExternDigitalSpeaker-N"})"));
  EXPECT_EQ(Call<CReqUpgraderChooseChip>({0, 7}), "upgrader.chooseChip " + Line(R"({"chip":""})"));
  EXPECT_EQ(Call<CReqUpgraderSetExternDeviceInfo>({0, 1, 2, 3, "sum", 4}),
            "upgrader.setExternDeviceInfo " +
                Line(R"({"UpgradeType":1,"FileLength":2,"CheckSumType":3,"CheckSum":"sum","SessionID":4})"));
  CReqUpgradePrepare prepare;
  CReqUpgradeExecute execute;
  CReqUpgradeCancel cancel;
  EXPECT_EQ(Call(prepare) + Call(execute) + Call(cancel),
            "upgrader.prepare null\nupgrader.execute null\nupgrader.cancel null\n");
}

TEST(Upgrader, State) {
  CReqUpgraderAttachState attach;
  attach.SetRequestInfo({3, 8, 7});
  EXPECT_EQ(Call(attach), "upgrader.attachState " + Line(R"({"proc":8})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyUpgraderStream","params":{"State":"Pausing","Progress":5,
                                  "File":"f"}})"));
  EXPECT_EQ(
      Values(attach.m_stuNotice.State, attach.m_stuNotice.Progress, attach.m_stuNotice.File, attach.m_stuNotice.FileEx),
      "28 5 f f");
  EXPECT_EQ(attach.Deserialize(R"({"method":"client.notifyupgraderstream","params":{}})", 0), ERR_DATA_INVALID);

  CReqUpgraderGetState state;
  const struct {
    const char* name;
    int32_t code;
  } states[] = {{"None", 1}, {"NetworkErrror", 16}, {"UnmatchVersion", 23}, {"SameVersion", 26}, {"", 0}, {"none", 0}};
  for (const auto& s : states) {
    EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"File":"f","State":")" + std::string(s.name) + "\"}}"));
    EXPECT_EQ(state.m_stuOut.State, s.code) << s.name;
  }
  EXPECT_EQ(state.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}

TEST(Upgrader, Lists) {
  CReqUpgradeGetSerial serial;
  const std::string info = R"("vendor":"OEM","standard":"PN","build":"2024-01-05 03:04:05.67","Chip":"c","serial":"s",
      "language":"l","sn":"n","SWVersion":"v","tag":"t","tag2":"u","class":"k"})";
  EXPECT_TRUE(Accepts(serial, R"({"result":true,"params":{"list":)" + ListOf(10, "{" + info) + "}}"));
  EXPECT_EQ(serial.m_stuOut.nInfoNum, 8);
  const NET_UPGRADE_SERIAL_INFO& r = serial.m_stuOut.stuInfo[7];
  EXPECT_EQ(Values(r.vendor, r.standard, r.build.Day, r.build.Millisecond, r.Chip, r.serial, r.language, r.sn,
                   r.SWVersion, r.tag, r.tag2),
            "3 3 5 67 c s l n v t u");
  EXPECT_EQ(serial.Deserialize(R"({"result":true,"params":{"list":null}})", 0), ERR_DATA_INVALID);

  NET_IN_GET_UPDATE_SERIAL_EX in = {0, 4};
  const auto out = std::make_unique<NET_OUT_GET_UPDATE_SERIAL_EX>();
  RemoteUpgrader::CReqGetUpdateSerialEx remote;
  int length = 0;
  EXPECT_FALSE(remote.Serialize(&length));
  remote.SetRequest({}, {&in}, {out.get()});
  EXPECT_EQ(Call(remote), "RemoteUpgrader.getUpdateSerialEx " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(remote, R"({"result":true,"params":{"list":[{},{)" + info + "]}}"));
  EXPECT_EQ(Values(out->nInfoNum, out->stuInfo[1].vendor, out->stuInfo[1].Class), "2 3 k");
  EXPECT_TRUE(Accepts(remote, R"({"result":true,"params":{"list":{)" + info + "}}"));
  EXPECT_EQ(Values(out->nInfoNum, out->stuInfo[0].Class), "1 k");
  EXPECT_TRUE(Accepts(remote, R"({"result":true,"params":{}})"));
  EXPECT_EQ(out->nInfoNum, 0);

  CReqUpgraderGetChipList chips;
  EXPECT_TRUE(Accepts(chips, R"({"result":true,"params":{"list":["Main","Sub"]}})"));
  EXPECT_EQ(Values(chips.m_stuOut.nChipNum, chips.m_stuOut.szChips[1]), "2 Sub");
  CReqUpgraderGetCaps caps;
  for (const char* external : {"1", "2", "true", "\"1\""}) {
    EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Caps":{"OfflineTransfer":2,"RemoteDownload":3,"Protocol":4,
                                  "SupportExternDeviceUpgrade":)" +
                                  std::string(external) + "}}}"));
    EXPECT_EQ(Values(caps.m_stuOut.OfflineTransfer, caps.m_stuOut.RemoteDownload, caps.m_stuOut.Protocol,
                     caps.m_stuOut.SupportExternDeviceUpgrade),
              std::string("2 3 4 ") + (*external == '1' ? "1" : "-1"));
  }
}
