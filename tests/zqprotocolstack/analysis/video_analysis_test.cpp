#include "zqprotocolstack/analysis/video_analysis.h"

#include "Texts/dictionary.h"
#include "zqprotocolstack/analysis/training_tasks.h"
#include "zqprotocolstack/check_request.h"

static std::string Sent(CReqVideoAnalyse& request, uint32_t code, void* in) {
  int length;
  request.m_nSubType = code;
  request.m_pRecord = in;
  const char* text = request.Serialize(&length);
  if (!text) return "null";
  const Json::Value root = Tree(text);
  return std::string(root["method"].asText()) + " " + Json::Write(root["params"]);
}

static int Got(CReqVideoAnalyse& request, uint32_t code, void* out, const std::string& reply) {
  request.m_nSubType = code;
  request.m_pRecord = out;
  return request.Deserialize(reply.c_str(), 0);
}

TEST(VideoAnalysis, Calibration) {
  CReqVideoAnalyse request;
  using Request = CReqVideoAnalyse;
  const std::string service = "devVideoAnalyse.";
  EXPECT_EQ(Sent(request, Request::GetInternalOptions, nullptr), "null");
  NET_IN_TEST_CALIBRATE_WITH_SCREEN_POINTS points = {0, {1, 2}, {3, 4}, 1};
  EXPECT_EQ(Sent(request, Request::TestScreenPoints, &points),
            service + "testCalibrateWithScreenPoints " + Line(R"({"end":[3,4],"start":[1,2],"type":"Vertical"})"));
  EXPECT_EQ(Sent(request, 0xf0009, &points), " null\n");
  NET_OUT_TEST_CALIBRATE_WITH_SCREEN_POINTS length = {};
  EXPECT_EQ(Got(request, Request::TestScreenPoints, &length, R"({"result":true,"params":{"length":2.5}})"), 1);
  EXPECT_EQ(Values(length.dwSize, length.length, request.GetResult(), request.m_nReply), "16 2.5 0 1");
  NET_IN_TEST_CALIBRATE_WITH_METRIC_LENGTH metric = {0, {}, 1.5, {1, 2}, {3, 4}, 0};
  EXPECT_EQ(Sent(request, Request::TestMetricLength, &metric),
            service + "testCalibrateWithMetricLength " +
                Line(R"({"direction":[3,4],"length":1.5,"start":[1,2],"type":"Horizontal"})"));
  NET_OUT_TEST_CALIBRATE_WITH_METRIC_LENGTH end = {};
  EXPECT_EQ(Got(request, Request::TestMetricLength, &end, R"({"result":true,"params":{"end":[5,6]}})"), 1);
  EXPECT_EQ(Values(end.dwSize, end.end.y), "8 6");

  char key[4] = "k";
  NET_INTERNAL_OPTION options[2] = {{.Index = 1, .Key = key, .KeyLen = sizeof key, .Value = 5, .MaxValue = 9}};
  NET_IN_TUNE_INTERNAL_OPTIONS tune = {.nOptions = {1}, .pOptions = options};
  EXPECT_EQ(Sent(request, Request::TuneInternalOptions, &tune),
            service + "tuneInternalOptions " +
                Line(R"({"options":[{"Index":1,"Key":"k","MaxValue":9,"MinValue":0,"Value":5}]})"));
  NET_OUT_GET_INTERNAL_OPTIONS get = {.nMaxOptions = {2}, .pOptions = options};
  EXPECT_EQ(Got(request, Request::GetInternalOptions, &get,
                R"({"result":true,"params":{"options":[{"Key":"long","Value":6},{},{}]}})"),
            1);
  EXPECT_EQ(Values(get.nOptions, key, options[0].Value), "2 lon 6");

  NET_IN_SET_MODULE_STATE state = {sizeof state, 1, 2};
  const struct {
    uint32_t code;
    const char* result;
    int good, reply;
  } replies[] = {
      {Request::ResetInternalOptions, "0", 1, 1},    {Request::ResetInternalOptions, "-1", 1, 0},
      {Request::ResetInternalOptions, "true", 1, 1}, {Request::ResetInternalOptions, "\"no\"", 1, 1},
      {Request::SetModuleState, "null", 1, 1},       {Request::SetModuleState, "false", 1, 0},
      {Request::SetPtzPresetStatus, "null", 0, 0},   {0xf0001, "true", 0, 0},
  };
  for (const auto& r : replies) {
    EXPECT_EQ(Got(request, r.code, &state, std::string(R"({"result":)") + r.result + "}"), r.good)
        << r.code << r.result;
    EXPECT_EQ(request.m_nReply, r.reply) << r.code << r.result;
  }
  EXPECT_EQ(Sent(request, Request::SetModuleState, &state),  // methods without output leave the record as it is
            service + "setModuleState " + Line(R"({"index":2,"state":1})"));
}

TEST(VideoAnalysis, PresetStatus) {
  CReqVideoAnalyse request;
  const struct {
    int32_t pan, tilt, zoom;
    const char* position;
  } cases[] = {
      {2700, 900, 64, "[-0.5,-0.5,0.5]"}, {3601, 1801, 129, "[0,0,0]"}, {600, 0, 0, "[0.3333333432674408,-0.0,0.0]"}};
  for (const auto& c : cases) {
    NET_IN_SET_PTZ_PRESET_STATUS in = {.Pan = c.pan,
                                       .Tilt = c.tilt,
                                       .Zoom = c.zoom,
                                       .MoveStatus = 1,
                                       .Action = 7,
                                       .PresetID = 5,
                                       .FocusPosition = 0.5f,
                                       .ZoomStatus = 2};
    EXPECT_EQ(Sent(request, CReqVideoAnalyse::SetPtzPresetStatus, &in),
              "devVideoAnalyse.setPtzPresetStatus " +
                  Line(R"({"presetStatus":{"Action":"Unknown","Focus":{"FocusPosition":0.5,"Status":"Unknown"},
                      "IsEffectiveInTimeSection":false,"MoveStatus":"Moving","PresetID":5,"ZoomStatus":"Idle","Postion":)" +
                       std::string(c.position) + "}}"));
  }
}

TEST(VideoAnalysis, Object) {
  CReqVideoAnalyseInstance instance;
  EXPECT_FALSE(instance.SetChannel(-1));
  EXPECT_TRUE(instance.SetChannel(4) && instance.SetService("s"));
  EXPECT_EQ(Call(instance), "devVideoAnalyse.factory.instance " + Line(R"({"channel":4,"service":"s"})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":true})"));
  EXPECT_EQ(instance.GetObject(), 1u);
  EXPECT_EQ(Call<CReqVideoAnalyseDestroy>({}), "devVideoAnalyse.destroy null\n");

  constexpr uint32_t Type = 668;
  const auto room = std::make_unique<char[]>(1 << 20);
  NET_IN_GET_LAST_EVENT_INFO in = {.ClassName = 85, .EventName = Type};
  NET_OUT_GET_LAST_EVENT_INFO out = {.pEventInfo = room.get(), .nEventInfoLen = 1 << 20};
  CReqVideoAnalyseGetLastEventInfo get;
  int length;
  EXPECT_FALSE(get.Serialize(&length));
  get.SetRequest({}, {&in}, {&out});
  const std::string name = EventTypeCodeToName(Type);
  EXPECT_EQ(Call(get), "devVideoAnalyse.getLastEventInfo " +
                           Line(R"({"ClassName":"GasColor","OnlySendFrame":false,"EventName":")" + name + "\"}"));
  const std::string reply = R"({"result":true,"params":{"State":3,"EventInfo":{"Data":{"Name":"e"},"Code":")";
  EXPECT_TRUE(Accepts(get, reply + name + "\"}}}"));
  EXPECT_EQ(Values(out.State, out.nRetLen != 0), "3 1");
  EXPECT_EQ(get.Deserialize((reply + "Other\"}}}").c_str(), 0), ERR_DATA_INVALID);
}

TEST(VideoAnalysis, CheckAndCapabilities) {
  CReqCheckVideoCalibrateServer check;
  check.m_stuIn.CalibrateType = 5;
  check.m_stuIn.CheckPointNum = 1;
  check.m_stuIn.CheckPoint[0] = {1, 2};
  EXPECT_EQ(Call(check), "videoCalibrateServer.checkCalibrate " + Line(R"({"CalibrateType":"","Channel":0,
      "CheckParam":{"CheckPoint":[[1,2]],"DstChannel":0,"SrcChannel":0},"Class":""})"));
  EXPECT_TRUE(Accepts(check, R"({"result":true,"params":{"Class":"c","CalibrateType":"GroundMap","CheckResult":{
      "CoordinateHeigh":[3],"CoordinatePoint":[[4,5]],"Coordinate3DPoint":[[1.5,2.5,3.5]]}}})"));
  const NET_OUT_CHECK_CALIBRATE& r = check.m_stuOut;
  EXPECT_EQ(Values(r.Class, r.CalibrateType, r.CoordinateHeighNum, r.CoordinateHeigh[0], r.CoordinatePoint[0].y,
                   r.Coordinate3DPoint[0].z),
            "c 3 1 3 5 3.5");

  CReqRemoteVideoInAnalyse caps;
  EXPECT_EQ(Call(caps), "RemoteVideoInAnalyse.getCaps " + Line(R"({"channel":0})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{
      "SupportedScene":["FaceRecognition","OpenIntelli","normal"]}}})"));
  const int32_t* scenes = caps.m_stuOut.SupportedScene;
  EXPECT_EQ(Values(caps.m_stuOut.SupportedSceneNum, scenes[0], scenes[1], scenes[2]), "3 7 95 0");
}

TEST(TrainingTasks, Requests) {
  const std::string service = "TrainingTaskManager.";
  const auto tasks = std::make_unique<NET_TRAINING_TASK_INFO[]>(2);
  const auto labels = std::make_unique<NET_TRAINING_TASK_LABEL[]>(1);
  tasks[0].maxLabelNum = 1;
  tasks[0].pstuLabelList = labels.get();
  CReqTrainingTaskManagerfindTask find;
  find.m_stuIn = {.name = "n", .modelStoreId = 3, .begin = 1, .count = 2};
  find.m_stuOut.maxTaskNum = 2;
  find.m_stuOut.tasks = tasks.get();
  EXPECT_EQ(Call(find), service + "findTask " +
                            Line(R"({"begin":1,"condition":{"classifyId":0,"modelStoreId":3,"name":"n"},"count":2})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"total":9,"result":[{"id":5,"startTime":5000000000,
      "labelList":[{"markType":"m","properties":[{"property":"p","propertyValue":["a","b"]}]},{}],
      "maskTaskInfo":[{"id":6}],"errorMsg":"e"},{},{}]}})"));
  const NET_TRAINING_TASK_INFO& task = tasks[0];
  EXPECT_EQ(
      Values(find.m_stuOut.total, find.m_stuOut.taskNum, task.id, task.startTime, task.labelNum, labels[0].markType,
             labels[0].properties[0].propertyValue[1], task.maskTaskInfo[0].id, task.errorMsg),
      "9 2 5 5000000000 1 m b 6 e");
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"result":[{},{"labelList":[]}]}})", 0), ERR_DATA_INVALID);

  CAttachTrainTask attach;
  EXPECT_EQ(Call(attach), service + "attachTrainTaskInfo null\n");
  attach.m_stuIn.taskIdNum = -1;
  EXPECT_EQ(Tree(Sent(attach))["params"]["condition"]["taskId"].size(), 128u);
  const std::string notice = R"({"method":"client.notifyTrainTaskInfo","params":{"SID":6,"trainTaskInfo":)";
  EXPECT_TRUE(Accepts(attach, notice + R"({"taskId":5,"modelStatus":4}}})"));
  EXPECT_TRUE(Accepts(attach, notice + R"({"taskId":5,"modelStatus":4}}})"));
  EXPECT_EQ(
      Values(attach.GetResult(), attach.m_nSID, attach.m_stuNotice.value.taskId, attach.m_stuNotice.value.modelStatus),
      "1 6 5 4");
  EXPECT_EQ(Call<CDetachTrainTask>({6}), service + "detachTrainTaskInfo " + Line(R"({"SID":6})"));
}
