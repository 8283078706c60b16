/*
 * Checks the customer cluster requests: setting and getting the rule, receiving results, searching
 * totals and details, and managing tasks. Several replies are written into arrays the caller owns,
 * so the caller must set both the pointer and the room before the reply is read. The number of
 * entries stored is then limited by that room, while totals such as Found are passed on as the
 * device reported them. Searches and tasks are checked one request at a time, with no state shared
 * between the classes.
 */
#include "zqprotocolstack/statistics/number_clusters.h"

#include "zqprotocolstack/check_request.h"

TEST(NumberClusters, Rule) {
  NET_CLUSTER_AREA_INFO areas[2] = {{.AreaID = 5, .ChannelsNum = 2, .Channels = {6, 7}, .AreaName = "a"}, {}};
  CSetClusterRule set;
  set.m_stuIn.AreaInfo = areas;
  // Only the first of the two areas is sent; the second element serves later as room for a reply.
  set.m_stuIn.AreaInfoNum.value = 1;
  // Both hours come before both minutes, so this means 8:30 to 18:15. DuplicateTime below has the
  // same order and runs from 1:03 to 2:04.
  set.m_stuIn.BusinessHour = {8, 18, 30, 15, {}};
  set.m_stuIn.DuplicateTimeNum = 1;
  set.m_stuIn.DuplicateTime[0] = {1, 2, 3, 4, {}};
  set.m_stuIn.GranularityInfo = {2, 9, {}};
  set.m_stuIn.Filter.ChannelRules[0] = {10, 11, 12, {}};
  set.m_stuIn.Filter.ChannelRulesNum = 1;
  set.m_stuIn.BatchRule = {13, 14, {}};
  const std::string hours = R"("BusinessHour":{"BusinessStart":8,"BusinessEnd":18,"BusinessStartMinute":30,
      "BusinessEndMinute":15},"DuplicateTime":[{"DuplicateStartHour":1,"DuplicateEndHour":2,"DuplicateStartMinute":3,
      "DuplicateEndMinute":4}])";
  // RuleType selects which group is written, although all groups are filled in above. BusinessHour
  // and DuplicateTime are the exception to one group per type: either name sends both.
  const std::pair<const char*, std::string> groups[] = {
      {"AreaInfo", R"("AreaInfo":[{"AreaID":5,"Channels":[6,7],"AreaName":"a"}])"},
      {"BatchRule", R"("BatchRule":{"AppearTimes":13,"AppearInterval":14})"},
      {"BusinessHour", hours},
      {"DuplicateTime", hours},
      {"GranularityInfo", R"("GranularityInfo":{"Granularity":"Hour","Cycle":9})"},
      {"Filter", R"("Filter":{"ChannelRules":[{"ChannelID":10,"ClusterRule":11,"BatchRule":12}]})"},
      {"Local", R"("Local":{"Enable":false})"},
  };
  for (const auto& [type, group] : groups) {
    std::strcpy(set.m_stuIn.RuleType, type);
    EXPECT_EQ(Call(set),
              "NumberStatCluster.setClusterRule " + Line(R"({"RuleType":")" + std::string(type) + "\"," + group + "}"));
  }
  // The match is case-sensitive, so "local" selects no group and only the channel is sent.
  // HasChannel makes channel 0 count as a real value.
  std::strcpy(set.m_stuIn.RuleType, "local");
  set.m_stuIn.HasChannel = true;
  EXPECT_EQ(Call(set), "NumberStatCluster.setClusterRule " + Line(R"({"RuleType":"local","Channel":0})"));
  EXPECT_TRUE(Accepts(set, R"({"result":true,"params":{"State":3}})"));
  EXPECT_EQ(set.m_stuOut.State, 3);

  const auto get = std::make_unique<CReqGetClusterRule>();
  // With nothing filled in, the params are null and not an empty object.
  EXPECT_EQ(Call(*get), "NumberStatCluster.getClusterRule null\n");
  get->m_stuIn = {.RuleType = "r", .Channels = {4, 5}, .ChannelsNum = 2, .HasFilter = {1}};
  EXPECT_EQ(Call(*get), "NumberStatCluster.getClusterRule " + Line(R"({"RuleType":"r","Filter":{"Channels":[4,5]}})"));
  get->m_stuOut.AreaInfo = areas;
  // The reply lists three areas but the caller offers room for two, so the third must be dropped
  // and AreaInfoNum must be 2.
  get->m_stuOut.AreaInfoRoom.value = 2;
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"AreaInfo":[{},{"AreaID":6,"AreaName":"b"},{}],)" + hours +
                                R"(,"GranularityInfo":{"Granularity":"Minute"},"Local":{"Enable":true}}})"));
  const NET_OUT_GET_CLUSTER_RULE& r = get->m_stuOut;
  EXPECT_EQ(
      Values(r.AreaInfoNum, areas[1].AreaID, areas[1].AreaName, r.BusinessHour.BusinessEndMinute, r.DuplicateTimeNum,
             r.DuplicateTime[0].DuplicateEndMinute, r.GranularityInfo.Granularity, r.Local.Enable),
      "2 6 b 15 1 4 1 1");
}

TEST(NumberClusters, Results) {
  CAttachClusterResult attach;
  EXPECT_EQ(Call(attach), "NumberStatCluster.attachClusterResult null\n");
  // Sixty details arrive and 50 are kept, both in Detail and in DetailExtern.
  EXPECT_TRUE(Accepts(attach, R"({"method":"NumberStatCluster.notifyClusterResult","params":{"SID":8,"Info":{
      "RuleType":"r","Detail":)" + ListOf(60, R"({"AreaID":4,"AreaName":"a","ClusterInfo":[{},{"TotalNum":5,
      "StartTime":"2024-01-31 08:05:09","TotalBatchNum":6}]})") +
                                  R"(,"CustomerBatchTotal":7,"Index":9}}})"));
  const NET_CLUSTER_RESULT_INFO& r = *attach.m_stuNotice.record;
  EXPECT_EQ(Values(attach.m_nSID, r.RuleType, r.DetailNum, r.DetailExternNum, r.CustomerBatchTotal, r.Index),
            "8 r 50 50 7 9");
  // One ClusterInfo entry is split over two parallel arrays: TotalNum and StartTime go to Detail,
  // TotalBatchNum to DetailExtern. The same pair of indexes, here 49 and 1, must be used in both.
  EXPECT_EQ(
      Values(r.Detail[49].AreaName, r.Detail[49].ClusterInfo[1].StartTime.Day, r.Detail[49].ClusterInfo[1].TotalNum,
             r.DetailExtern[49].ClusterInfoNum, r.DetailExtern[49].ClusterInfo[1].TotalBatchNum),
      "a 31 5 2 6");
  // This SID is above 2147483647, the signed 32-bit limit, so it must be written as unsigned.
  EXPECT_EQ(Call<CDetachClusterResult>({3000000000}),
            "NumberStatCluster.detachClusterResult " + Line(R"({"SID":3000000000})"));
}

TEST(NumberClusters, Searches) {
  EXPECT_EQ(Call<CStartFindNumberStatCluster>({.Date = {2024, 1, 2}, .RuleType = "r", .AreaIDNum = 1, .AreaID = {4}}),
            "NumberStatCluster.startFind " +
                Line(R"({"Condition":{"Date":"2024-01-02 00:00:00","RuleType":"r","AreaID":[4]}})"));
  CDoFindNumberStatCluster find;
  const auto details = std::make_unique<NET_CLUSTER_RESULT_DETAIL[]>(3);
  // InfoRoom limits what is stored, not the requested Count: with Count 2 and room for 3, three of
  // the four records are kept. Found stays at 1000.
  find.SetRequest({}, {.Token = 3, .BeginNumber = 1, .Count = 2}, {.Info = details.get(), .InfoRoom = {3}});
  EXPECT_EQ(Call(find), "NumberStatCluster.doFind " + Line(R"({"Token":3,"BeginNumber":1,"Count":2})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Found":1000,"BatchTotal":5,"Info":)" +
                                ListOf(4, R"({"AreaID":6,"ClusterInfo":[{"TotalNum":7}]})") + "}}"));
  EXPECT_EQ(Values(find.m_stuOut.Found, find.m_stuOut.BatchTotal, find.m_stuOut.InfoNum, details[2].AreaID,
                   details[2].ClusterInfo[0].TotalNum),
            "1000 5 3 6 7");

  // AreadID 0 is written, while Channel -1 means the channel is left out.
  NET_IN_START_FIND_DETAIL_CLUSTER in = {.ClusterDate = 1, .BatchID = 2, .StaffType = 3, .AreadID = 0, .Channel = -1};
  in.HasRealUTC = in.HasUTC = true;
  in.StartRealUTC = in.EndRealUTC = in.StartUTC = in.EndUTC = {2024, 1, 2, 3, 4, 5};
  // The two pairs of times are converted differently. The RealUTC fields are read as UTC, so
  // 2024-01-02 03:04:05 gives the fixed number 1704164645; the UTC fields go through
  // DateTimeToUtcSeconds, so their expected number is computed here.
  const std::string local = std::to_string(DateTimeToUtcSeconds(in.StartUTC));
  EXPECT_EQ(Call<CStartFindDetailNumberStatCluster>(in),
            "NumberStatCluster.startFindDetail " +
                Line(R"({"Condition":{"ClusterDate":1,"BatchID":2,"StaffType":3,"AreadID":0,"PtzPresetId":0,
                    "StartRealUTC":1704164645,"EndRealUTC":1704164645,"StartUTC":)" +
                     local + ",\"EndUTC\":" + local + "}}"));

  const auto detail = std::make_unique<CDoFindDetailNumberStatCluster>();
  const auto more = std::make_unique<NET_CLUSTER_DETAIL_RECORD_EX>();
  // The extra fields are stored through this pointer, which the caller has to set on a record
  // before the reply is read. The caller keeps ownership of the extension.
  detail->m_stuOut.ClusterDetail[1].Extension = more.get();
  EXPECT_TRUE(Accepts(*detail, R"({"result":true,"params":{"found":2000,"ClusterDetail":)" +
                                   ListOf(1500, R"({"RcNo":4,"TrackID":"t","EventTime":"2024-01-31 08:05:09.120",
      "ObjectUUID":{"uuid":"u"},"UTC":5,"HumanAttributes":{"Age":6,"Mask":7}})") +
                                   "}}"));
  const NET_CLUSTER_DETAIL_RECORD& d = detail->m_stuOut.ClusterDetail[1];
  // Of 1500 records 1024 are kept, while Found still says 2000. HumanAttributes is split in two:
  // Age goes to the plain struct and Mask to HumanAttributesEx.
  EXPECT_EQ(
      Values(detail->m_stuOut.Found, detail->m_stuOut.ClusterDetailNum, d.RcNo, d.TrackID, d.EventTime.Millisecond,
             more->uuid, more->UTC.Second, more->HumanAttributes.Age, more->HumanAttributesEx.Mask),
      "2000 1024 4 t 120 u 5 6 7");
}

TEST(NumberClusters, Tasks) {
  EXPECT_EQ(Call<CGetClusterState>({}), "NumberStatCluster.getClusterState null\n");
  CGetClusterState state;
  // The condition is left out while ClusterDate is unset, but -1 is a value to send.
  state.m_stuIn.ClusterDate = -1;
  EXPECT_EQ(Call(state), "NumberStatCluster.getClusterState " + Line(R"({"Condition":{"ClusterDate":-1}})"));
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"ClusterState":4,"DealTime":"2024-01-31 08:05:09.120",
      "RecordID":5}})"));
  EXPECT_EQ(Values(state.m_stuOut.ClusterState, state.m_stuOut.DealTime.Hour, state.m_stuOut.RecordID), "4 8 5");
  EXPECT_EQ(Call<CAddClusterStateTask>({.ClusterDate = 1, .TaskType = 2}),
            "NumberStatCluster.addTask " + Line(R"({"ClusterDate":1,"BeginDate":"0000-00-00 00:00:00",
                "EndDate":"0000-00-00 00:00:00","TaskType":2})"));

  // Each row holds the reported count, the caller's room and the expected number stored. With five
  // tasks in the list the smallest of the three limits wins: min(2, 10, 5) = 2, min(9, 10, 5) = 5
  // and min(9, 3, 5) = 3.
  for (const auto [count, room, expected] : {std::array{2, 10, 2}, {9, 10, 5}, {9, 3, 3}}) {
    NET_CLUSTER_STATE_TASK_INFO tasks[10] = {};
    CFindClusterStateTask find;
    find.m_stuOut = {sizeof find.m_stuOut, 0, tasks, room};
    EXPECT_EQ(find.Deserialize((R"({"result":true,"params":{"TaskCount":)" + std::to_string(count) + R"(,"TaskList":)" +
                                ListOf(5, R"({"TaskID":4,"TaskType":5})") + "}}")
                                   .c_str(),
                               0),
              0);
    EXPECT_EQ(Values(find.m_stuOut.TaskCount, find.m_stuOut.TaskListNum, tasks[1].TaskType),
              Values(count, expected, 5));
  }
  CRemoveClusterStateTask remove;
  remove.m_stuIn.TaskID = 4;
  EXPECT_EQ(Call(remove), "NumberStatCluster.removeTask " + Line(R"({"TaskID":4})"));
  // A refused removal returns nonzero but must still fill in the error text, so params are read
  // even when result is false.
  EXPECT_NE(remove.Deserialize(R"({"result":false,"params":{"ErrorMsg":"task is running"}})", 0), 0);
  EXPECT_STREQ(remove.m_stuOut.ErrorMsg, "task is running");
}
