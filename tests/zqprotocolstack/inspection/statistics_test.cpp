#include "zqprotocolstack/inspection/statistics.h"

#include "zqprotocolstack/check_request.h"

TEST(InspectionStatistics, Calls) {
  const std::string ack = R"({"SID":7,"StatisticsInfoID":8,"UUID":"me"})", condition = R"({"Condition":{"UUID":"me"}})";
  const std::string massAck = R"({"AckInfo":{"StatisticsInfoID":8,"UUID":"me"}})";
  EXPECT_EQ(Call<CReqXRayAttachAlarmStatistics>({0, "me"}), "XRayManager.attachStatistics " + Line(R"({"UUID":"me"})"));
  CReqXRayAttachAlarmStatistics attach;
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":4000000000}})"));
  EXPECT_EQ(Call<CReqXRayAckStatistics>({7, 8, "me"}), "XRayManager.ackStatistics " + Line(ack));
  EXPECT_EQ(Call<CReqXRayDetachStatistics>({attach.m_stuOut.value, "me"}),
            "XRayManager.detachStatistics " + Line(R"({"SID":4000000000,"UUID":"me"})"));
  EXPECT_EQ(Call<CReqAttachXRayMassStatistics>({0, "me"}), "XRayManager.attachMassStatistics " + Line(condition));
  EXPECT_EQ(Call<CReqAckXRayMassStatistics>({8, "me"}), "XRayManager.ackMassStatistics " + Line(massAck));
  EXPECT_EQ(Call<CReqDetachXRayMassStatistics>({7, "me"}),
            "XRayManager.detachMassStatistics " + Line(R"({"SID":7,"Condition":{"UUID":"me"}})"));
  EXPECT_EQ(Call<CReqSecurityGateAttachAlarmStatistics>({0, "me"}),
            "SecurityGateAlarmManager.attachStatistics " + Line(R"({"UUID":"me"})"));
  EXPECT_EQ(Call<CReqSecurityGateAckAlarmStatistics>({7, 8, "me"}),
            "SecurityGateAlarmManager.ackStatistics " + Line(ack));
  EXPECT_EQ(Call<CReqAttachSecurityGateAlarmMassStatistics>({0, "me"}),
            "SecurityGateAlarmManager.attachMassStatistics " + Line(condition));
  EXPECT_EQ(Call<CReqAckSecurityGateAlarmMassStatistics>({8, "me"}),
            "SecurityGateAlarmManager.ackMassStatistics " + Line(massAck));
  EXPECT_EQ(Call<CReqDetachSecurityGateAlarmMassStatistics>({{7, "me"}}),
            "SecurityGateAlarmManager.detachStatistics " + Line(R"({"Condition":{"SID":7,"UUID":"me"}})"));

  const DateTime from = {2024, 1, 2, 3, 4, 5}, to = {2025, 1, 2, 3, 4, 5};
  const std::string period =
      Line(R"({"Condition":{"StartTime":"2024-01-02 03:04:05","EndTime":"2025-01-02 03:04:05","Granularity":6}})");
  EXPECT_EQ(Call<CReqStartFindXRayPackageStatistics>({0, from, to, 6}),
            "XRayPackageStatisticsFind.startFind " + period);
  EXPECT_EQ(Call<CReqStartFindSecurityGateStatistics>({0, from, to, 6}),
            "SecurityGateStatisticsFind.startFind " + period);
  EXPECT_EQ(Call<CReqFindNextXRayPackageStatistics>({7, 8}),
            "XRayPackageStatisticsFind.findNext " + Line(R"({"Token":7,"Count":8})"));
  EXPECT_EQ(Call<CReqFindNextSecurityGateStatistics>({0, 3000000000, -1}),
            "SecurityGateStatisticsFind.findNext " + Line(R"({"Token":3000000000,"Count":-1})"));
}

TEST(InspectionStatistics, ReadsNotificationsAboutPackages) {
  CReqNotifyXRayPackageStatistics single;
  const std::string counts = R"("TotalCount":9,"StatisticsByGrade":[{"Grade":2,"Count":3},{"Grade":3,"Count":4}],
      "StatisticsByType":[{"Type":"Gun","Count":5},{"Type":"Toy","Count":6}])";
  EXPECT_TRUE(Accepts(single, R"({"method":"x","params":{"UUID":")" + std::string(40, 'u') +
                                  R"(","NeedAck":true,"StatisticsInfoID":7,"StartTime":"2024-01-02 03:04:05.6",)" +
                                  counts + "}}"));
  const auto& one = single.m_stuOut.Info;
  EXPECT_EQ(Values(single.m_stuOut.NeedAck, one.UUID, one.StatisticsInfoID, one.StartTime.Millisecond, one.TotalCount),
            "1 " + std::string(35, 'u') + " 7 6 9");
  EXPECT_EQ(Values(one.GradeCount, one.StatisticsByGrade[0].Grade, one.StatisticsByGrade[1].Grade), "2 2 -1");
  EXPECT_EQ(Values(one.TypeCount, one.StatisticsByType[0].Type, one.StatisticsByType[0].TypeName), "2 3 ");
  EXPECT_EQ(Values(one.StatisticsByType[1].Type, one.StatisticsByType[1].TypeName, one.StatisticsByType[1].Count),
            "0 Toy 6");

  CReqNotifyMassPackageStatistics mass;
  EXPECT_TRUE(Accepts(mass, R"({"params":{"Info":{"UUID":"me","NeedAck":2,"StatisticsInfoID":7,"StatiticsType":0,
                                "StatisticsInfos":[{"EndTime":"2024-01-02 03:04:05",)" +
                                counts + "},{}]}}}"));
  const auto& all = mass.m_stuOut.value.Info;
  EXPECT_EQ(Values(mass.m_stuOut.value.NeedAck, all.UUID, all.StatisticsInfoID, all.StatisticsType, all.InfoCount),
            "0 me 7 1 2");
  EXPECT_EQ(Values(all.Infos[0].EndTime.Second, all.Infos[0].TypeCount, all.Infos[0].StatisticsByType[0].Count),
            "5 2 5");
}

TEST(InspectionStatistics, ReadsNotificationsAboutGates) {
  const std::string counts = R"("InNormalCount":1,"InAlarmCount":2,"OutNormalCount":3,"OutAlarmCount":4,
      "TempNormalCount":5,"TempAlarmCount":6,"ClassifyResultStatistics":[{"ObjectType":7,"InCount":8,"OutCount":9}])";
  const auto numbers = [](const GateCounts& r, int32_t count, const NET_GATE_CLASSIFY_STATISTICS* all) {
    return Values(r.InNormalCount, r.InAlarmCount, r.OutNormalCount, r.OutAlarmCount, r.TempNormalCount,
                  r.TempAlarmCount, count, all->ObjectType, all->InCount, all->OutCount);
  };
  CReqSecurityGateNotifyAlarmStatistics single;
  EXPECT_TRUE(Accepts(single, R"({"params":{"UUID":"me","EndTime":"2024-01-02 03:04:05.6",)" + counts + "}}"));
  const auto& one = single.m_stuOut.Info;
  EXPECT_EQ(Values(one.UUID, one.EndTime.Millisecond), "me 6");
  EXPECT_EQ(numbers(one.Counts, one.ClassifyCount, one.Classify), "1 2 3 4 5 6 1 7 8 9");

  CReqNotifyMassGateAlarmStatistics mass;
  EXPECT_TRUE(Accepts(mass, R"({"params":{"Info":{"NeedAck":1,"StatisticsInfos":[{)" + counts + "}]}}}"));
  const auto& all = mass.m_stuOut.value.Info;
  EXPECT_EQ(Values(mass.m_stuOut.value.NeedAck, all.StatisticsType, all.StatisticsCount), "1 0 1");
  EXPECT_EQ(numbers(all.Statistics->Counts, all.Statistics->ClassifyCount, all.Statistics->Classify),
            "1 2 3 4 5 6 1 7 8 9");

  const auto next = std::make_unique<CReqFindNextSecurityGateStatistics>();
  EXPECT_TRUE(Accepts(*next, R"({"result":true,"params":{"Found":130,"StatisticsList":[{)" + counts + "},{}]}}"));
  const auto& found = *next->m_stuOut.record;
  EXPECT_EQ(Values(found.Found, found.StatisticsCount), "130 2");
  EXPECT_EQ(
      numbers(found.StatisticsList[0].Counts, found.StatisticsList[0].ClassifyCount, found.StatisticsList[0].Classify),
      "1 2 3 4 5 6 1 7 8 9");
}

TEST(InspectionStatistics, FindsPackagesIntoTheCallersArray) {
  std::vector<NET_XRAY_PACKAGE_STATISTICS_PERIOD_INFO> records(2);
  CReqFindNextXRayPackageStatistics next;
  next.SetRequest({}, {7, 8}, {sizeof next.m_stuOut, 2, records.data()});
  EXPECT_TRUE(
      Accepts(next, R"({"result":true,"params":{"ResultList":[{"TotalCount":5,"StatisticsByGrade":[{"Grade":1}]},
                                {"StatisticsByType":[{"Type":"Knife","Count":6}]},{}]}})"));
  EXPECT_EQ(Values(next.m_stuOut.RetCount, records[0].TotalCount, records[0].GradeCount, records[0].ByGrade[0].Grade),
            "2 5 1 1");
  EXPECT_EQ(Values(records[1].TypeCount, records[1].ByType[0].Type, records[1].ByType[0].Count), "1 1 6");

  CReqStartFindXRayPackageStatistics start;
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":7,"Total":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "7 8");
}

TEST(InspectionStatistics, OlderForm) {
  Json::Value condition;
  Write(condition, NET_XRAY_STATISTICS_CONDITION{{}, 2, {5, 6}, {2024, 1, 2, 3, 4, 5}});
  EXPECT_EQ(Json::Write(condition), Line(R"({"channels":[5,6],"condition":{"StartTime":"2024-01-02 03:04:05",
                                             "EndTime":"0000-00-00 00:00:00"}})"));
  const auto packs = std::make_unique<NET_XRAY_PACK_STATISTICS>();
  Read(Tree(R"({"packinfo":[{"TotalNum":1,"GradePack":[2,3,4],"TypeNum":{"Unknow":5,"Ivory":6},"Channel":7}]})"),
       *packs);
  const NET_XRAY_PACK_INFO& pack = packs->PackInfo[0];
  EXPECT_EQ(
      Values(packs->PackInfoCount, pack.TotalNum, pack.GradePack[2], pack.TypeNum[0], pack.TypeNum[18], pack.Channel),
      "1 1 4 5 6 7");
}
