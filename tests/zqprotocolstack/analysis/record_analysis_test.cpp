#include "zqprotocolstack/analysis/record_analysis.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/events/people/faces.h"
#include "zqprotocolstack/events/scenes/targets.h"

static const std::string Secondary = "RecordSecondaryAnalyse.";

TEST(RecordAnalysis, Tasks) {
  EXPECT_EQ(Call<CReqRecordSecondaryAnalyseFindTask>({}),
            Secondary + "startFind " + Line(R"({"condition":{"taskID":[0]}})"));
  CReqRecordSecondaryAnalyseFindTask start;
  start.m_stuIn.taskIDCount = 40;
  EXPECT_EQ(Tree(Sent(start))["params"]["condition"]["taskID"].size(), 32u);
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":7,"totalCount":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "7 8");

  CReqRecordSecondaryAnalyseDoFindTask find;
  find.m_stuIn = {{.beginNumber = 1, .count = 2}, 7};
  EXPECT_EQ(Call(find), Secondary + "doFind " + Line(R"({"beginNumber":1,"count":2,"token":7})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"list":[{"taskID":5,"path":"p","needSave":true,
      "state":"Analysing","startTime":"2024-01-02 03:04:05","rule":[{"Type":"FaceAttribute","config":{}},
      {"Type":"FaceAnalysis","config":{"similarity":80,"groupID":["a","b"]}}]},{"state":"analysing"},{}]}})"));
  const NET_RECORD_SECONDARY_ANALYSE_TASK_INFO& task = find.m_stuOut.items[0];
  EXPECT_EQ(Values(find.m_stuOut.count, task.taskID, task.path, task.needSave, task.state, task.startTime.Hour,
                   task.ruleCount, task.rules[0].type, task.rules[1].type, task.rules[1].config->groupID[1],
                   find.m_stuOut.items[1].state),
            "2 5 p 1 4 3 2 0 1 b 0");
  EXPECT_FALSE(task.rules[0].config);
  NET_RECORD_SECONDARY_ANALYSE_FACE_ANALYSIS_CONFIG config = {};
  const auto copy = std::make_unique<NET_RECORD_SECONDARY_ANALYSE_TASK_INFO>();
  copy->rules[1].config = &config;
  CopyRecordSecondaryAnalyseTaskInfo(&task, copy.get());
  EXPECT_EQ(Values(copy->path, config.similarity, copy->rules[1].config == &config), "p 80 1");
  EXPECT_EQ(Call<CReqRecordSecondaryAnalyseStopFindTask>({7}), Secondary + "stopFind " + Line(R"({"token":7})"));

  CReqRecordSecondaryAnalyseAttachTaskState attach;
  attach.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(attach), Secondary + "attachTaskState " + Line(R"({"proc":7})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyRecordSecondaryAnalyseState","params":{"list":[
      {"taskID":5,"state":"PauseAnalyse","name":"n","progress":50}]}})"));
  const NET_RECORD_SECONDARY_ANALYSE_TASK_STATE& state = attach.m_stuNotice.list[0];
  EXPECT_EQ(Values(attach.m_stuNotice.count, state.taskID, state.state, state.name, state.progress), "1 5 11 n 50");
  EXPECT_EQ(Call<CDetachSecondaryAnalyseTaskState>({7}), Secondary + "detachTaskState " + Line(R"({"proc":7})"));
}

TEST(RecordAnalysis, Results) {
  CAttachRecordSecondaryAnalyseResultStateCallinfo attach;
  attach.SetRequest({305, 7, 0}, {.eventCount = 2, .events = {5, 2}, .needData = {true}});
  const std::string filter = R"("filter":{"taskID":[0],"Events":["","FaceDetection"],"NeedData":true})";
  EXPECT_EQ(Call(attach), Secondary + "attachResultState " + Line("{\"proc\":7," + filter + "}"));
  EXPECT_EQ(Call<CDetachRecordSecondaryAnalyseResultState>({7, attach.m_stuIn}),
            Secondary + "detachResultState " + Line("{\"proc\":7," + filter + "}"));

  const std::string notice = R"({"method":"client.notifyRecordSecondaryAnalyseResult","params":{"info":{"taskID":5,
      "Time":"2024-01-02 03:04:05","Events":[
      {"Code":"FaceDetection","Action":"STOP","Data":{"Name":"f","EventID":3,"Object":{"Image":{"FilePath":"a"}}}},
      {"Code":"FaceRecognition","Data":{"Name":"r","Candidates":[{"Person":{"Name":"p"}}]}},
      {"Code":"HumanTrait","Action":"Start","Data":{"Name":"h"}},{"Code":"TrafficJunction","Data":{}},
      {"Code":"humantrait","Data":{}}]}}})";
  Json::Value root = Tree(notice);
  Mistreat(root, [&] { attach.Deserialize(Json::Write(root).c_str(), 0); });
  ASSERT_EQ(attach.Deserialize(notice.c_str(), 0), 0);
  const NET_OUT_RECORD_SECONDARY_ANALYSE_RESULT& r = attach.m_stuNotice.value;
  const auto& face = *static_cast<DEV_EVENT_FACEDETECT_INFO*>(r.events[0].structure);
  const auto& known = *static_cast<DEV_EVENT_FACERECOGNITION_INFO*>(r.events[1].structure);
  const auto& person = *static_cast<DEV_EVENT_HUMAN_TRAIT_INFO*>(r.events[2].structure);
  EXPECT_EQ(Values(r.taskID, r.time.Day, r.eventCount, face.Common.Name, face.Common.EventID, known.Name, person.Action,
                   r.events[3].code, r.events[4].code),
            "5 2 5 f 3 r 1 4 0");
  EXPECT_FALSE(r.events[3].structure || r.events[4].structure);
}

TEST(RecordAnalysis, Converters) {
  const auto tasks = std::make_unique<NET_RECORD_SECONDARY_ANALYSE_TASK_LIST>();
  NET_RECORD_SECONDARY_ANALYSE_FACE_ANALYSIS_CONFIG config = {.similarity = 80, .groupIDCount = 12};
  tasks->taskCount = 1;
  tasks->tasks[0].ruleCount = 2;
  tasks->tasks[0].rules[0] = {1, &config, {}};
  tasks->tasks[0].rules[1] = {2, &config, {}};
  Json::Value v;
  Write(v, *tasks);
  EXPECT_EQ(Json::Write(v), Line(R"({"list":[{"name":"","needSave":false,"path":"","rule":[{"Type":"FaceAnalysis",
      "config":{"groupID":["","","","","","","",""],"similarity":80}},{"Type":"FaceAttribute","config":null}]}]})"));

  NET_RECORD_SECONDARY_ANALYSE_REQUEST_RULE rule = {7, 2, 2, {0, 14}, {}};
  NET_RECORD_SECONDARY_ANALYSE_REQUEST request = {
      .check = {true}, .channel = 4, .ruleCount = {1}, .rules = &rule, .videoPath = "v"};
  v = {};
  Write(v, request);
  EXPECT_EQ(Json::Write(v), Line(R"({"channel":4,"check":true,"endTime":"0000-00-00 00:00:00","name":"",
      "rule":[{"class":"FaceRecognition","objectTypes":["Unknown",""],"type":"CrossLineDetection"}],"sourceName":"",
      "startTime":"0000-00-00 00:00:00","videoPath":"v"})"));

  NET_RECORD_SECONDARY_ANALYSE_REQUEST_RESULT result = {};
  Read(Tree(R"({"taskID":5,"repeat":[{"objectType":"Plate"}]})"), result);
  EXPECT_EQ(Values(result.taskID, result.errorCode, result.repeatCount, result.repeat[0].objectType), "5 -1 1 5");
  NET_RECORD_SECONDARY_ANALYSE_TASK_ID_LIST none = {};
  Json::Value all, nothing;
  Write(all, none);
  PacketRecordSecondaryAnalyseTaskIdListB({&nothing, Context{false}}, none);
  EXPECT_EQ(Json::Write(all) + Json::Write(nothing), Line(R"({"taskID":[0]})") + "null\n");
}
