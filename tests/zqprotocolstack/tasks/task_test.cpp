#include "zqprotocolstack/tasks/task.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/tasks/changes.h"
#include "zqprotocolstack/tasks/rules/people.h"

template <class Task> static Json::Value Params(const Task& task) {
  Json::Value params;
  PacketTask(task, params);
  return params["Task"];
}

TEST(Tasks, Rules) {
  NET_CLIMB_DETECTION_RULE_INFO climb = {1, {{5, 6}}};
  const auto schedule = std::make_unique<ANALYSE_TASK_RULE_SCHEDULE>();
  schedule->TimeSection[1][0] = {1, 8, 0, 0, 18, 30, 0};
  schedule->TimeSectionNum[1] = 1;
  const auto task = std::make_unique<ANALYSE_TASK_PUSH_PICTURE_FILE>();
  EXPECT_TRUE(Has(Params(*task), R"({"Rules":null})"));

  ANALYSE_TASK_RULE* const rules = task->Rules.Rules;
  task->Rules.RulesNum = 3;
  static_cast<TaskRuleHead&>(rules[0]) = {1, 296, &climb};
  rules[0].ObjectTypesNum = 3;
  rules[0].ObjectTypes[1] = 13, rules[0].ObjectTypes[2] = 14;
  std::strcpy(rules[0].Name, "n");
  rules[0].HasEnable = true;
  rules[0].Enable = true;
  rules[0].EventHandler = schedule.get();
  static_cast<TaskRuleHead&>(rules[1]) = {96, 882, nullptr};
  static_cast<TaskRuleHead&>(rules[2]) = {0, 99999, &climb};
  EXPECT_EQ(Json::Write(Params(*task)["Rules"]), Line(R"([
      {"Class":"Normal","Config":{"DetectLine":[[5,6]]},"Enable":true,"Name":"n","ObjectTypes":["Unknown","Package",""],
       "Type":"ClimbDetection","EventHandler":{"TimeSection":[[],["1 08:00:00-18:30:00"],[],[],[],[],[],[]]}},
      {"Class":"","Config":null,"Name":"","Type":"DefectDetection"},{"Class":"","Config":null,"Name":"","Type":"All"}])"));

  task->Texts = {{1}, "[]", "no", nullptr};
  EXPECT_TRUE(Has(Params(*task), R"({"Rules":[],"Global":null,"Module":{"SizeFilter":{"CalibrateBoxs":null}}})"));
}

TEST(Tasks, Sources) {
  const auto stream = std::make_unique<ANALYSE_TASK_REMOTE_STREAM>();
  stream->Protocol = 2, stream->Port = 65535, stream->Channel = 3, stream->Subtype = 4;
  std::strcpy(stream->Path, "p"), std::strcpy(stream->IP, "i"), std::strcpy(stream->UserName, "u");
  std::strcpy(stream->Password, "w"), std::strcpy(stream->ChannelId, "c"), std::strcpy(stream->TaskUserData, "d");
  const std::string remote = R"({"Channel":3,"ChannelId":"c","IP":"i","Password":"w","Path":"p","Port":65535,
      "Protocol":"Tarvo3","Subtype":4,"UserName":"u"})";
  EXPECT_TRUE(Has(Params(*stream),
                  R"({"SourceType":"RemoteStream","IsStart":true,"TaskUserData":"d","RemoteStream":)" + remote + "}"));

  const auto video = std::make_unique<ANALYSE_TASK_REMOTE_VIDEO_FILE>();
  video->StartRule = 1, video->Protocol = 2, video->IsRepeat = 5;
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
  offline->Port = 80, offline->WidePort = 70000, offline->FileSize = 5000000000;
  EXPECT_TRUE(Has(Params(*offline), R"({"OffLineVideoFile":{"Port":80,"FileSize":5000000000,"isReportPTS":false}})"));
  offline->PortKind = 1;
  EXPECT_TRUE(Has(Params(*offline), R"({"OffLineVideoFile":{"Port":70000}})"));
  EXPECT_EQ(Json::Write(Params(ANALYSE_TASK_PUSH_PICTURE_FILE_BY_RULE{{}, 0, "d"})),
            Line(R"({"IsStart":true,"SourceType":"PushPictureFileByRule","TaskUserData":"d"})"));

  // The same sources for a task that exists, and in a list that a task goes round.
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

TEST(Tasks, Scene) {
  const auto task = std::make_unique<ANALYSE_TASK_LOCAL_STREAM>();
  ANALYSE_TASK_GLOBAL& global = task->Global;
  const auto area = std::make_unique<ANALYSE_TASK_OBJECT_AREA>();
  global.LanesNum = global.CalibrateAreaNum = 1;
  global.Lanes[0].Enable = 2;
  global.Lanes[0].LeftLineNum = 1;
  global.Lanes[0].LeftLine[0] = {-1, 2};
  global.Lanes[0].LeftLineType = 5, global.Lanes[0].RightLineType = 6;
  global.CalibrateArea[0].StaffsNum = 1;
  global.CalibrateArea[0].Staffs[0] = {{-3, 7}, {1, 2}, 1.5, 4};
  area->AreaNum = 1, area->Area[0] = {4000000000, 1}, area->Type = 2;
  global.ObjectArea = area.get();
  global.ObjectAreaNum = 1;
  task->Module.ExcludeRegionNum = 2;
  task->Module.ExcludeRegion[1] = {{1}, {{3, 4}}};
  EXPECT_TRUE(Has(Params(*task), R"({"Global":{
      "Lanes":[{"Enable":2,"LeftLine":[[-1,2]],"LeftLineType":"UpDottedDownSolid","Number":0,"RightLineType":""}],
      "CalibrateArea":[{"Staffs":[{"End":[1,2],"Length":1.5,"Start":[-3,7],"Type":"Cross"}]}],
      "ObjectArea":[{"Area":[[4000000000,1]],"Type":"LEDScreen"}]},"Module":{"ExcludeRegion":[null,[[3,4]]]}})"));
}

TEST(TaskChanges, AddAndRemove) {
  const auto tasks = std::make_unique<MULTI_ANALYSE_TASK_INFO[]>(2);
  tasks[0].SourceType = 7, tasks[1].SourceType = 1;
  tasks[1].IsStart = true, tasks[1].IsRepeat = 3, tasks[1].RemoteStream.Port = 70000;
  tasks[1].StreamInfo = {4, 5, 6};
  CAddMultiAnalyseTask add;
  int length;
  EXPECT_FALSE(add.Serialize(&length));
  add.SetRequest({}, {0, {2}, tasks.get()});
  const Json::Value sent = Tree(Sent(add))["params"]["Task"];
  EXPECT_TRUE(sent[0].isNull());
  EXPECT_TRUE(Has(sent[1], R"({"SourceType":"RemoteStream","IsStart":true,"SaveIntelliFrame":false,"IsRepeat":3,
      "TaskName":"","RemoteStream":{"Port":70000,"ChannelId":""},"Global":null,"Rules":null,
      "StreamInfo":{"FrameRate":6,"Height":5,"Width":4}})"));
  EXPECT_TRUE(
      Accepts(add, R"({"result":true,"params":{"TaskResult":[{"Result":true,"TaskID":9,"Path":"p","VirtualChannel":0},
      {"TaskID":10}]}})"));
  const ANALYSE_TASK_OPERATE_RESULT(&r)[128] = add.m_stuOut.TaskResult;
  EXPECT_EQ(Values(add.m_stuOut.TaskResultNum, r[0].Result, r[0].TaskID, r[0].Path, r[0].HasVirtualChannel, r[1].Result,
                   r[1].TaskID, r[1].HasVirtualChannel),
            "2 1 9 p 1 0 10 0");

  EXPECT_EQ(Call<CRemoveMultiAnalyseTask>({0, 2, {5, 6}}),
            "analyseTaskManager.removeMulti " + Line(R"({"TaskID":[5,6]})"));
  EXPECT_EQ(Call<CRemoveMultiAnalyseTask>({}), "analyseTaskManager.removeMulti " + Line("null"));
}

TEST(TaskChanges, Rules) {
  const NET_CLIMB_DETECTION_RULE_INFO climb = {1, {{5, 6}}};
  CReqUpdateAnalyseTaskRules update;
  update.m_stuIn.TaskID = 8;
  update.m_stuIn.RulesNum = 1;
  static_cast<TaskRuleHead&>(update.m_stuIn.Rules[0]) = {1, 296, &climb};
  update.m_stuIn.Rules[0].ObjectTypesNum = 1;
  std::strcpy(update.m_stuIn.Rules[0].ObjectTypes[0], "Human");
  EXPECT_EQ(Call(update), "analyseTaskManager.updateRules " + Line(R"({"TaskID":8,"Rules":[{"Class":"Normal",
      "Type":"ClimbDetection","Config":{"DetectLine":[[5,6]]},"ObjectTypes":["Human"]}]})"));
  update.m_stuIn.HasRulesText = true;
  update.m_stuIn.RulesText = "[1]";
  EXPECT_EQ(Call(update), "analyseTaskManager.updateRules " + Line(R"({"TaskID":8,"Rules":[1]})"));
  EXPECT_TRUE(Accepts(update, R"({"result":true})"));
}

TEST(TaskChanges, Pictures) {
  const auto in = std::make_unique<NET_IN_PUSH_ANALYSE_PICTURE_FILE>();
  in->TaskID = 1, in->FileCount = 2;
  in->Files[0] = {"f", 2, 3, -1, "s", "u"};
  in->FileExtras[0] = {"m", 4, 5, "c"};
  in->Files[1].ViewType = 6;
  CReqPushAnalysePictureFile push;
  push.SetRequest({}, *in);
  const Json::Value files = Tree(Sent(push))["params"]["Files"];
  EXPECT_EQ(Json::Write(files[0]),
            Line(R"({"FileID":"f","Offset":2,"Length":3,"Url":"u","ModelPath":"m","IndexInData":4,
      "PictureType":5,"CitizenIDNo":"c","XRayCustomInfo":{"SerialNumber":"s"}})"));
  EXPECT_TRUE(Has(files[1], R"({"XRayCustomInfo":{"SerialNumber":"","ViewType":6}})"));

  const auto file = std::make_unique<NET_PUSH_PICTURE_FILE_BY_RULE_INFO>();
  file->PicUrlCount = 1, file->DetectType = 2, file->RemoteStream.Port = 80;
  CReqPushAnalysePictureFileByRule byRule;
  EXPECT_EQ(Call(byRule), "analyseTaskManager.analysePushPictureFileByRule " + Line(R"({"TaskID":0,"Files":null})"));
  byRule.SetRequest({}, {0, 7, file.get(), 1, {}});
  EXPECT_EQ(Call(byRule),
            "analyseTaskManager.analysePushPictureFileByRule " + Line(R"({"TaskID":7,"Files":[{"FileID":"",
      "Offset":0,"Length":0,"UserDefineData":"","ModelUrl":"","DetectType":2,"PicUrl":[""],"Rules":null,"RemoteStream":{
      "Channel":0,"IP":"","Password":"","Path":"","Port":80,"Protocol":"","Subtype":0,"UserName":""}}]})"));
}
