#include "zqprotocolstack/system/remote_files.h"

#include "zqprotocolstack/check_request.h"

TEST(RemoteFiles, Collect) {
  RemoteCollectDevInfo::GetCaps caps;
  caps.SetRequest({}, {0, 4});
  EXPECT_EQ(Call(caps), "RemoteCollectDevInfo.getCaps " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"SupportRemoteCollectLog":true}})"));
  EXPECT_EQ(Values(caps.m_stuOut.SupportRemoteCollectSniffer, caps.m_stuOut.SupportRemoteCollectLog), "0 1");

  NET_IN_REMOTE_COLLECT_CHANNEL channel = {0, 4};
  RemoteCollectDevInfo::GetInfo get;
  int length = 0;
  EXPECT_FALSE(get.Serialize(&length));
  get.SetRequest({}, {&channel});
  EXPECT_EQ(Call(get), "RemoteCollectDevInfo.getInfo " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":[{"type":0,"status":2,
                               "fileInfo":[{"path":"a"},{"path":"b","fileSize":9}]},{}]}})"));
  const NET_OUT_REMOTE_COLLECT_INFO& r = *get.m_stuOut.record;
  EXPECT_EQ(Values(r.nInfoNum, r.info[0].type, r.info[0].status, r.info[0].nFileNum, r.info[0].fileInfo[1].path,
                   r.info[0].fileInfo[1].fileSize, r.info[1].type),
            "2 1 3 2 b 9 0");
}

TEST(RemoteFiles, Rules) {
  const auto in = std::make_unique<NET_IN_REMOTE_COLLECT_TO_FILE>();
  const auto rules = [&](int count) {
    in->nRuleNum = count;
    return Call<RemoteCollectDevInfo::StartCollectToFile>({in.get()});
  };
  EXPECT_EQ(rules(0), "RemoteCollectDevInfo.startCollectToFile " + Line(R"({"channel":0,"rule":null})"));
  in->rule[0] = {1, 5, "eth0", {2, 2, {80, 443}}, {1, 1, {8080}}, {}};
  in->rule[1] = {2, 5, "eth0", {1, 1, {80}}, {}, {}};
  in->rule[3] = in->rule[1];
  EXPECT_EQ(rules(4), "RemoteCollectDevInfo.startCollectToFile " + Line(R"({"channel":0,"rule":[
      {"type":0,"networkCard":"eth0","srcPort":[-80,-443],"dstPort":[8080]},{"type":1,"level":5},null]})"));
}

TEST(RemoteFiles, Upload) {
  using namespace RemoteFileManager;
  NET_IN_REMOTE_UPLOAD_FILE file = {"name", "", 9, 4};
  EXPECT_EQ(
      Call<UploadFile>({&file, 2}),
      "RemoteFileManager.uploadFile " + Line(R"({"Channel":4,"fileName":"name","fileLength":9,"Status":"Uploading"})"));
  EXPECT_EQ(Call<UploadFile>({&file, 3}),
            "RemoteFileManager.uploadFile " + Line(R"({"Channel":4,"fileName":"name","fileLength":0,"Status":"End"})"));
  EXPECT_EQ(Call<UploadFileOnce>({0, 4, "name", "dir", {}, 9, {}}),
            "RemoteFileManager.uploadFile " + Line(R"({"Channel":4,"fileName":"name","fileLength":9,"Path":"dir"})"));

  NET_OUT_REMOTE_PRE_UPLOAD_FILE out = {};
  PreUploadFile ask;
  int length = 0;
  EXPECT_FALSE(ask.Serialize(&length));
  const struct {
    const char *directory, *path;
  } cases[] = {{"", "name"}, {"/a/b", "/a/b/name"}, {"/a/b/", "/a/b/name"}};
  for (const auto& c : cases) {
    NET_IN_REMOTE_PRE_UPLOAD_FILE in = {0, 4, {}, "name", ""};
    std::strcpy(in.Path, c.directory);
    ask.SetRequest({}, {&in, 9}, {&out});
    EXPECT_EQ(Tree(Sent(ask))["params"]["filePath"].asString(), c.path);
  }
  EXPECT_TRUE(Accepts(ask, R"({"result":true,"params":{"Continue2Upload":true,"Details":{"Reason":8}}})"));
  EXPECT_EQ(ask.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Values(out.Continue2Upload, out.Reason), "1 8");
  EXPECT_TRUE(Accepts(ask, R"({"result":true,"params":{"Details":{"Reason":9}}})"));
  EXPECT_EQ(Values(out.Continue2Upload, out.Reason), "0 0");
}

TEST(RemoteFiles, List) {
  using namespace RemoteFileManager;
  NET_REMOTE_FILE_INFO files[3] = {};
  RemoteFileManager::List list;
  list.SetRequest({}, {0, 4, "dir"}, {.pstuFiles = files, .nMaxNum = 2});
  EXPECT_EQ(Call(list), "RemoteFileManager.list " + Line(R"({"Channel":4,"Path":"dir"})"));
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"FileInfo":)" + ListOf(3, R"({"Path":"f","Size":9})") + "}}"));
  EXPECT_EQ(Values(list.m_stuOut.nRetNum, files[1].Path, files[1].Size, files[2].Path), "2 f 9 ");
  EXPECT_EQ(Call<Rename>({0, 4, "a", "b"}),
            "RemoteFileManager.rename " + Line(R"({"Channel":4,"OldName":"a","NewName":"b"})"));

  RemoveFiles remove;
  char first[] = "first", second[] = "second", *names[] = {first, second};
  remove.SetRequest({}, {0, 4, 2, names});
  first[0] = 0, names[1] = nullptr;
  EXPECT_EQ(Call(remove), "RemoteFileManager.removeFiles " + Line(R"({"Channel":4,"FileName":["first","second"]})"));
}
