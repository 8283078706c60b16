#include "zqprotocolstack/tasks/queries.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/tasks/params.h"

TEST(TaskQueries, Capabilities) {
  CReqAnalyseTaskManagerCaps caps;
  EXPECT_FALSE(Accepts(caps, R"({"result":true,"params":null})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SourceTypes":["RemoteStream","x"],
      "RemoteStream":{"Protocols":["RTSP","Onvif"]},"RemotePictureFile":{"Protocols":["RabbitMQ"]},
      "CompressionTypes":["H.265","x"],"Rules":[{"Class":"Traffic","Types":["CrossLineDetection","x"],"RuleMaxNum":[1,2],
      "SupportISD":[false,true],"TotalRuleMaxNum":3,"AlgorithmLibVersion":"v"}]}}})"));
  const NET_OUT_ANALYSE_TASK_MANAGER_CAPS& r = *caps.GetCaps();
  EXPECT_EQ(Values(r.SourceTypeCount, r.SourceTypes[0], r.SourceTypes[1], r.RemoteStreamProtocolCount,
                   r.RemoteStreamProtocols[1], r.RemotePictureFileProtocolCount, r.CompressionTypeCount,
                   r.CompressionTypes[0], r.CompressionTypes[1]),
            "2 1 0 2 4 0 2 8 0");
  EXPECT_EQ(Values(r.RuleCount, r.Rules[0].Class, r.Rules[0].TypesNum, r.Rules[0].Types[0].value,
                   r.Rules[0].Types[1].value, r.RuleLimits[0].RuleMaxNum[1], r.RuleLimits[0].SupportISD[1],
                   r.RuleLimits[0].TotalRuleMaxNum, r.RuleLimits[0].AlgorithmLibVersion),
            "1 2 2 2 0 2 1 3 v");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SourceTypes":["RemotePictureFile"],
      "RemotePictureFile":{"Protocols":["RabbitMQ"]}}}})"));
  EXPECT_EQ(Values(r.RemotePictureFileProtocolCount, r.RemotePictureFileProtocols[0]), "1 1");
}

static const char States[] = R"([{"TaskID":3,"State":"Removed","Code":9,"TaskUserData":"u","VideoAnalysisProcess":50,
    "Url":"l","Class":"Normal","SourceType":"RemoteVideoFile","ChipId":6,"Files":[{"FileName":"f","CaseCode":"c"}]},
    {"State":"finish","Code":10,"SourceType":"PushPictureFileByRule"}])";

TEST(TaskQueries, States) {
  CReqAttachAnalyseTaskState attach;
  attach.SetRequest({}, {0, {5, 6}, 2, {}});
  EXPECT_EQ(Call(attach), "analyseTaskManager.attachTaskState " + Line(R"({"TaskID":[5,6]})"));
  EXPECT_TRUE(Accepts(
      attach, R"({"method":"client.notifyTaskState","params":{"SID":1,"States":)" + std::string(States) + "}}"));
  const NET_ANALYSE_TASK_STATE_INFO(&r)[64] = attach.m_stuNotice.States;
  EXPECT_EQ(Values(attach.m_stuNotice.StateCount, r[0].TaskID, r[0].State, r[0].Code, r[0].TaskUserData,
                   r[0].VideoAnalysisProcess, r[0].Url, r[0].Class, r[0].SourceType, r[0].ChipId, r[0].FileCount,
                   r[0].Files[0].fileName),
            "2 3 6 9 u 50 l 1 3 6 1 f");
  EXPECT_EQ(Values(r[1].State, r[1].Code, r[1].SourceType, r[1].FileCount), "0 1 0 0");
  EXPECT_EQ(Call<CReqDetachAnalyseTaskState>({1}), "analyseTaskManager.detachTaskState " + Line(R"({"SID":1})"));

  const auto list = std::make_unique<NET_TASK_STATE_LIST>();  // has fewer values of State and Code
  Arena arena;
  Read(Tree(R"({"Tasks":)" + std::string(States) + "}"), *list, &arena);
  EXPECT_EQ(Values(list->TasksNum, list->Tasks[0].State, list->Tasks[0].Code, list->Tasks[0].Url), "2 0 1 l");
}

TEST(TaskQueries, Tasks) {
  CReqQueryAnalyseTask query;
  EXPECT_EQ(Call(query), "analyseTaskManager.query " + Line(R"({"TaskIDs":[]})"));
  EXPECT_TRUE(Accepts(query, R"({"result":true,"params":{"Tasks":[{"TaskID":5,"IsStart":true,"TaskUserData":"u",
      "SourceType":"s","TaskName":"n","RemoteStream":{"IP":"i"},"Rules":[{"Type":"SignalLightNotBrightEnoughDetection","Name":"r"}]}]}})"));
  const NET_ANALYSE_TASK_DETAIL& r = query.m_stuOut.Tasks[0];
  EXPECT_EQ(Values(query.m_stuOut.TasksNum, r.TaskID, r.IsStart, r.TaskUserData, r.SourceType, r.TaskName,
                   r.RemoteStream.ip, r.RulesNum, r.Rules[0].eventTypeCode, r.Rules[0].name),
            "1 5 1 u s n i 1 1050 r");
}

TEST(TaskQueries, PollingTasks) {
  const auto tasks = std::make_unique<NET_POLLING_TASK_INFO[]>(2);
  CReqQueryPollingTaskList list;
  list.SetRequest({}, {0, 1, {4}}, {0, tasks.get(), 0, 2});
  EXPECT_EQ(Call(list), "analyseTaskManager.queryPollingTaskList " + Line(R"({"TaskIDs":[4]})"));
  EXPECT_TRUE(
      Accepts(list, R"({"result":true,"params":{"Tasks":[{"TaskID":1,"Interval":2,"ConcurrentNum":3,"IsStart":true,
      "LoopProgress":4,"ChannelProgress":5,"ChannelNum":6,"TaskName":"n","ChannelList":[7,8],
      "TimeSection":[[],["1 08:00:00-18:30:00"]],"RuleList":[{"RuleType":"SignalLightNotBrightEnoughDetection","OpenCode":"o"}]},{},{}]}})"));
  EXPECT_FALSE(Accepts(list, R"({"result":true})"));  // changes nothing
  const NET_POLLING_TASK_INFO& r = tasks[0];
  EXPECT_EQ(Values(list.m_stuOut.TasksNum, r.TaskID, r.Interval, r.LoopCount, r.ConcurrentNum, r.IsStart,
                   r.LoopProgress, r.ChannelProgress, r.ChannelNum, r.TaskName, r.ChannelListNum, r.ChannelList[1]),
            "2 1 2 -1 3 1 4 5 6 n 2 8");
  EXPECT_EQ(Values(r.TimeSectionNum[0], r.TimeSectionNum[1], r.TimeSectionNum[2], r.TimeSection[1][0].EndMinute,
                   r.RuleListNum, r.RuleList[0].RuleTypeCode, r.RuleList[0].OpenCode),
            "0 1 0 30 1 1050 o");

  const auto sources = std::make_unique<NET_POLLING_TASK_SOURCE_INFO[]>(1);
  CReqQueryPollingTaskDetail detail;
  detail.SetRequest({}, {0, 4}, {0, {}, 0, 1, sources.get(), 0, {}});
  EXPECT_EQ(Call(detail), "analyseTaskManager.queryPollingTaskDetail " + Line(R"({"TaskID":4})"));
  EXPECT_TRUE(
      Accepts(detail, R"({"result":true,"params":{"Tasks":{"TaskID":5,"InfoList":[{"UserData":"u","SourceType":"s",
      "TaskUserData":"t","RemoteStream":{"Path":"p"},"Rules":[{},{}]},{}]}}})"));
  EXPECT_EQ(Values(detail.m_stuOut.TaskID, detail.m_stuOut.InfoListNum, sources[0].UserData, sources[0].SourceType,
                   sources[0].TaskUserData, sources[0].RemoteStream.Path, sources[0].RulesNum),
            "5 1 u s t p 2");
}
