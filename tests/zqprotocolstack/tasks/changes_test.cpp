#include "zqprotocolstack/tasks/changes.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/tasks/rules/people.h"

TEST(TaskChanges, AddAndRemove) {
  const auto tasks = std::make_unique<MULTI_ANALYSE_TASK_INFO[]>(2);
  tasks[0].SourceType = 7;
  tasks[1].SourceType = 1;
  tasks[1].IsStart = true;
  tasks[1].IsRepeat = 3;
  tasks[1].RemoteStream.Port = 70000;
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
  in->TaskID = 1;
  in->FileCount = 2;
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
  file->PicUrlCount = 1;
  file->DetectType = 2;
  file->RemoteStream.Port = 80;
  CReqPushAnalysePictureFileByRule byRule;
  EXPECT_EQ(Call(byRule), "analyseTaskManager.analysePushPictureFileByRule " + Line(R"({"TaskID":0,"Files":null})"));
  byRule.SetRequest({}, {0, 7, file.get(), 1, {}});
  EXPECT_EQ(Call(byRule),
            "analyseTaskManager.analysePushPictureFileByRule " + Line(R"({"TaskID":7,"Files":[{"FileID":"",
      "Offset":0,"Length":0,"UserDefineData":"","ModelUrl":"","DetectType":2,"PicUrl":[""],"Rules":null,"RemoteStream":{
      "Channel":0,"IP":"","Password":"","Path":"","Port":80,"Protocol":"","Subtype":0,"UserName":""}}]})"));
}
