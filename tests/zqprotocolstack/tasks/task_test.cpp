#include "zqprotocolstack/tasks/check_task.h"

TEST(Tasks, Sources) {
  const auto stream = std::make_unique<ANALYSE_TASK_REMOTE_STREAM>();
  stream->Protocol = 2;
  stream->Port = 65535;
  stream->Channel = 3;
  stream->Subtype = 4;
  std::strcpy(stream->Path, "p");
  std::strcpy(stream->IP, "i");
  std::strcpy(stream->UserName, "u");
  std::strcpy(stream->Password, "w");
  std::strcpy(stream->ChannelId, "c");
  std::strcpy(stream->TaskUserData, "d");
  const std::string remote = R"({"Channel":3,"ChannelId":"c","IP":"i","Password":"w","Path":"p","Port":65535,
      "Protocol":"Tarvo3","Subtype":4,"UserName":"u"})";
  EXPECT_TRUE(Has(Params(*stream),
                  R"({"SourceType":"RemoteStream","IsStart":true,"TaskUserData":"d","RemoteStream":)" + remote + "}"));

  const auto video = std::make_unique<ANALYSE_TASK_REMOTE_VIDEO_FILE>();
  video->StartRule = 1;
  video->Protocol = 2;
  video->IsRepeat = 5;
  video->StartTime = {2024, 1, 2, 3, 4, 5};
  video->VideoKeyEncryptionKeysNum = 1;
  video->VideoKeyEncryptionKeys[0] = {"k", "s"};
  EXPECT_TRUE(Has(Params(*video), R"({"SourceType":"RemoteVideoFile","IsStart":false,"MQConfig":"","IsRepeat":5,
      "Global":"absent","VideoKeyEncryptionKeys":[{"Id":"k","Key":"s"}],
      "RemoteVideoFile":{"Protocol":"RabbitMq","StartTime":"2024-01-02 03:04:05","VideoAnalysisProcess":0}})"));
  video->Protocol = 9;
  EXPECT_TRUE(Has(Params(*video), R"({"MQConfig":"absent","RemoteVideoFile":{"Protocol":""}})"));

  const auto pictures = std::make_unique<ANALYSE_TASK_REMOTE_PICTURE_FILE>();
  pictures->Protocol = 9;
  EXPECT_TRUE(
      Has(Params(*pictures), R"({"MQConfig":"","RemotePictureFile":{"Protocol":"ActiveMq","Files":"absent"}})"));
  std::strcpy(pictures->Files[1].Path, "f");
  EXPECT_TRUE(Has(Params(*pictures), R"({"RemotePictureFile":{"Files":[null,{"FileID":"","Path":"f"}]}})"));

  const auto offline = std::make_unique<ANALYSE_TASK_OFFLINE_VIDEO_FILE>();
  offline->Port = 80;
  offline->WidePort = 70000;
  offline->FileSize = 5000000000;
  EXPECT_TRUE(Has(Params(*offline), R"({"OffLineVideoFile":{"Port":80,"FileSize":5000000000,"isReportPTS":false}})"));
  offline->PortKind = 1;
  EXPECT_TRUE(Has(Params(*offline), R"({"OffLineVideoFile":{"Port":70000}})"));
  EXPECT_EQ(Json::Write(Params(ANALYSE_TASK_PUSH_PICTURE_FILE_BY_RULE{{}, 0, "d"})),
            Line(R"({"IsStart":true,"SourceType":"PushPictureFileByRule","TaskUserData":"d"})"));

  // The sources in an ANALYSE_TASK_SOURCE_REF and in a POLLING_TASK_INFO.
  Json::Value params, entry;
  EXPECT_TRUE(PacketAnalyseTaskBySourceType({0, 6, {}, 1, stream.get()}, params));
  EXPECT_TRUE(
      Has(params["Task"],
          R"({"TaskID":6,"SourceType":"RemoteStream","Rules":null,"Global":"absent","RemoteStream":)" + remote + "}"));
  EXPECT_FALSE(PacketAnalyseTaskBySourceType({0, 6, {}, 3, video.get()}, params));
  EXPECT_FALSE(PacketAnalyseTaskBySourceType({0, 6, {}, 1, nullptr}, params));
  Write(entry, POLLING_TASK_INFO{1, stream.get(), "a", "b"});
  EXPECT_EQ(Json::Write(entry), Line(R"({"Rules":null,"SourceType":"RemoteStream","TaskUserData":"b","UserData":"a",
      "RemoteStream":)" + remote + "}"));
  Json::Value other;
  Write(other, POLLING_TASK_INFO{7, nullptr, "a", "b"});
  EXPECT_EQ(Json::Write(other), Line(R"({"TaskUserData":"b","UserData":"a"})"));
}
