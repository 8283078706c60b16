#include "zqprotocolstack/diagnosis/video_diagnosis.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/operation.h"
#include "zqprotocolstack/stream/stream.h"

static const std::string Result = R"({"Channel":4,"Project":"p","Device":"camera","StartTime":"2024-01-02 03:04:05",
    "VideoStream":"Main","ResultType":"Real","CollectivityState":"Failed","FailedCause":"NoVideo","FrameRate":25,
    "FrameWidth":"352","ResultAddress":"a","BackPicAddress":["b","c"],"Detail":{"VideoDelay":{"Signal":1,"IFrame":3},
    "VideoLossDetection":{"State":"warning","PicUrl":"u"},"New":{"Value":1},"PTZMoving":{"Up":"NotMove","Down":"normal"},
    "VideoNoiseDetection":{"Value":7,"State":"Abnormal","Duration":8}}})";

TEST(VideoDiagnosis, Calls) {
  CReqVideoDiagnosis request;
  using Request = CReqVideoDiagnosis;
  request.SetRequestInfo({305, 7, 0});
  request.m_nAttachObject = 0x100000005;
  request.m_nProc = 6;
  request.m_nToken = 8;
  NET_DIAGNOSIS_TEXT_BUFFER checks[3] = {};
  char loss[] = "VideoLossDetection";
  checks[0].pBuffer = checks[2].pBuffer = loss;
  NET_IN_VIDEO_DIAGNOSIS_START_FIND find = {.VideoChannel = 4,
                                            .DetectionNum = 3,
                                            .Detection = checks,
                                            .Project = "p",
                                            .CollectivityStateNum = -1,
                                            .CollectivityState = {1, 7}};
  NET_IN_VIDEO_DIAGNOSIS_DO_FIND page = {.Count = 2, .BeginNumber = 3};
  const struct {
    uint32_t code;
    void* in;
    std::string method, params;
  } cases[] = {
      {Request::Attach, nullptr, "videoDiagnosisServer.attach", R"({"object":5,"proc":6})"},
      {Request::ManagerDetach, nullptr, "videoDiagnosisServerManager.detach", R"({"object":5,"proc":6})"},
      {Request::StartFind, &find, "videoDiagnosisServer.startFind", R"({"condition":{"Device":null,
          "StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00","VideoChannel":4,
          "Detection":["VideoLossDetection"],"Project":"p","CollectivityState":["Failed",""]}})"},
      {Request::StartFind, nullptr, "videoDiagnosisServer.startFind", R"({"condition":null})"},
      {Request::ManagerDoFind, &page, "videoDiagnosisServerManager.doFind", R"({"beginNumber":3,"count":2,"token":8})"},
      {Request::StopFind, nullptr, "videoDiagnosisServer.stopFind", R"({"token":8})"},
  };
  int length;
  for (const auto& c : cases) {
    request.m_nSubType = c.code;
    request.m_pRecord = c.in;
    EXPECT_EQ(request.Serialize(&length),
              Line(R"({"id":7,"method":")" + c.method + R"(","object":0,"session":305,"params":)" + c.params + "}"));
  }
}

TEST(VideoDiagnosis, Events) {
  COperation operation;
  operation.m_nCode = 0xe0001;
  operation.m_nSubType = CReqVideoDiagnosis::Attach;
  EXPECT_EQ(operation.Deserialize((R"({"params":{"result":)" + Result + "}}").c_str(), 0), 1);
  auto& request = static_cast<CReqVideoDiagnosis&>(*operation.m_pRequest);
  EXPECT_EQ(request.GetResult(), 1);
  Stream::EventRecord event;
  ASSERT_TRUE(request.TakeResult(event));
  EXPECT_EQ(Values(event.AlarmCode, event.StructureSize), "290 40");
  const auto& r = *static_cast<NET_REAL_DIAGNOSIS_RESULT*>(event.Structure);
  const NET_DIAGNOSIS_COMMON_INFO& c = *r.Common;
  EXPECT_EQ(Values(r.dwSize, c.dwSize, c.Channel, c.Project.pBuffer, c.Device.pBuffer, c.Device.dwBufferLen,
                   c.Task.pBuffer, c.StartTime.Hour, c.VideoStream, c.ResultType, c.CollectivityState, c.FailedCause,
                   c.FailedCauseText, c.FrameRate, c.FrameWidth, c.ResultAddress, c.BackPicAddress[1]),
            "40 1712 4 p camera 7  3 1 1 0 4 NoVideo 25 0 a c");
  std::string checks;
  const uint8_t* at = r.Checks;
  for (uint32_t i = 0; i < r.CheckNum; ++i) {
    const auto& header = *reinterpret_cast<const NET_DIAGNOSIS_RESULT_HEADER*>(at);
    const auto* numbers = reinterpret_cast<const int32_t*>(at + sizeof header);
    checks += Values(header.Name, header.RecordSize, "");
    if (header.RecordSize) checks += Values(numbers[0], numbers[1], numbers[2], numbers[3]);
    checks += ";";
    at += sizeof header + header.RecordSize;
  }
  EXPECT_EQ(checks,
            "New 0 ;PTZMoving 28 28 3 0 0;VideoDelay 16 16 1 0 3;VideoLossDetection 268 268 2 0 117;"
            "VideoNoiseDetection 272 272 7 3 8;");
  EXPECT_EQ(r.ChecksLen, 5 * 540u);
  request.FreeResult(&event);

  EXPECT_EQ(request.Deserialize("{}", 0), 1);  // left in the list
  EXPECT_EQ(request.Deserialize(R"({"result":true})", 0), 1);
  EXPECT_EQ(Values(request.GetResult(), request.m_nReply), "0 1");
  Json::Value notice;
  notice["params"]["result"] = Tree(Result);
  Mistreat(notice, [&] {
    request.Deserialize(Json::Write(notice).c_str(), 0);
    Stream::EventRecord other;
    if (request.TakeResult(other)) request.FreeResult(&other);
  });
  operation.m_nSubType = CReqVideoDiagnosis::Detach;
  EXPECT_EQ(operation.Deserialize("{}", 0), 0);
}

TEST(VideoDiagnosis, Search) {
  CReqVideoDiagnosis request;
  NET_OUT_VIDEO_DIAGNOSIS_START_FIND start = {};
  request.m_nSubType = CReqVideoDiagnosis::StartFind;
  request.m_pRecord = &start;
  EXPECT_EQ(request.Deserialize(R"({"result":true,"params":{"token":8,"totalCount":9}})", 0), 1);
  EXPECT_EQ(Values(request.m_nToken, start.TotalCount), "8 9");

  char device[4];
  NET_DIAGNOSIS_COMMON_INFO common = {.Device = {24, device, sizeof device}};
  NET_DIAGNOSIS_DETECTION_RESULT noise = {};
  NET_DIAGNOSIS_FIND_ITEM items[2] = {{.Common = &common}};
  items[0].Checks[8].Record = &noise;
  NET_OUT_VIDEO_DIAGNOSIS_DO_FIND found = {.MaxNum = 2, .Items = items};
  request.m_nSubType = CReqVideoDiagnosis::ManagerDoFind;
  request.m_pRecord = &found;
  const std::string reply = R"({"result":true,"params":{"found":10,"results":[)" + Result + ",{},{}]}}";
  Json::Value root = Tree(reply);
  Mistreat(root, [&] { request.Deserialize(Json::Write(root).c_str(), 0); });
  EXPECT_EQ(request.Deserialize(reply.c_str(), 0), 1);
  EXPECT_EQ(
      Values(found.RetNum, device, common.Channel, items[0].Checks[8].IsRead, items[0].Checks[11].IsRead, noise.Value),
      "2 cam 4 1 0 7");
}

TEST(VideoDiagnosis, Projects) {
  const std::string service = "videoDiagnosisServerManager.";
  EXPECT_EQ(Call<CReqStartRealTimeProject>({.ProjectInfo = "[1]"}),
            service + "startRealTimeProject " + Line(R"({"projectInfo":[1]})"));
  EXPECT_EQ(Call<CReqStartRealTimeProject>({.ProjectInfo = "["}), service + "startRealTimeProject null\n");
  EXPECT_EQ(Call<CReqStopRealTimeProject>({.ProjectNames = "a,b"}),
            service + "stopRealTimeProject " + Line(R"({"projectInfo":[{"Project":"a"},{"Project":"b"}]})"));
  EXPECT_EQ(Call<CReqStopRealTimeProject>({.ProjectNames = ""}), service + "stopRealTimeProject null\n");
  int length;
  EXPECT_FALSE(CReqStartRealTimeProject().Serialize(&length) || CReqStopRealTimeProject().Serialize(&length));

  const std::string platform = R"({"Info":{"IP":"10.0.0.1","PassWord":"p","Port":5,"Type":2,"UserName":"u"}})";
  CReqGetVideoDiagnosisPlatform get;
  EXPECT_EQ(Call(get), service + "getPlatform null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + platform + "}"));
  EXPECT_EQ(Call<CReqSetVideoDiagnosisPlatform>({get.m_stuOut.value}), service + "setPlatform " + Line(platform));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Info":{"Type":4}}})"));
  EXPECT_EQ(get.m_stuOut.value.Type, 0);
}
