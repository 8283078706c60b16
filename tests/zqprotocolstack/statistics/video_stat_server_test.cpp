#include "zqprotocolstack/statistics/video_stat_server.h"

#include "zqprotocolstack/check_request.h"

TEST(VideoStatServer, Statistics) {
  using namespace ReqVideoStatServer;
  CInstance instance;
  EXPECT_EQ(Call(instance), "videoStatServer.factory.instance " + Line(R"({"channel":-1})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);
  EXPECT_EQ(Call<CDestroy>({}), "videoStatServer.destroy null\n");

  CAttachStatistics attach;
  attach.m_stuIn = {.Granularity = 2, .RuleType = "r", .Cycle = 5, .MinStayTimeCount = 2, .MinStayTime = {3, 4}};
  const std::string condition = R"("Cycle":5,"MinStayTime":[3,4],"RuleType":"r","StartTime":"")";
  EXPECT_EQ(Call(attach),
            "videoStatServer.attachStatistics " + Line(R"({"condition":{"Granularity":"",)" + condition + "}}"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":8}})"));
  EXPECT_EQ(attach.m_stuOut.value, 8u);

  CNotifyStream notify;
  EXPECT_TRUE(Accepts(notify, R"({"method":"client.notifyVideoStatisticsStream","params":{"info":{"AreaID":70000,
      "Granularity":"Minute","EnteredSubtotal":3,"InsideSubtotal":{"Total":4,"ManStaySummary":[1,2,3,4,5,6,7,8,9]}}}})"));
  const NET_VIDEOSTATSERVER_STATISTICS_INFO& s = notify.m_stuOut.value;
  EXPECT_EQ(
      Values(s.AreaID, s.Granularity, s.EnteredSubtotal, s.InsideTotal, s.ManStaySummaryCount, s.ManStaySummary[7]),
      "4464 1 3 4 8 8");

  const auto areas = std::make_unique<CReqGetAreaInfo>();
  EXPECT_EQ(Call(*areas), "videoStatServer.getAreaInfo null\n");
  EXPECT_TRUE(Accepts(*areas, R"({"result":true,"params":{"Channel":4,"info":[{"AreaID":5,"Type":"NumberStat",
      "DetectRegion":[[1,2],[3,4]],"AreaName":"a"},{"Type":"numberstat"}]}})"));
  const NET_VIDEOSTATSERVER_AREA_INFO* a = areas->m_stuOut.Areas;
  EXPECT_EQ(Values(areas->m_stuOut.AreaCount, a->AreaID, a->Type, a->DetectRegion[1].y, a->AreaName, a[1].Type),
            "2 5 3 4 a 0");
  EXPECT_EQ(Call<CReqClearSectionStat>({}), "videoStatServer.clearSectionStat null\n");
}

TEST(VideoStatServer, HeatMaps) {
  using namespace ReqVideoStatServer;
  CAttachHeatMapProc attach;
  attach.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(attach), "videoStatServer.attachHeatMapProc " + Line(R"({"proc":310})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":8}})"));
  EXPECT_EQ(attach.m_nSID, 8u);

  NET_IN_VIDEOSTATSERVER_GETHEATMAP in = {.PlanID = 3, .emHeatMapType = 2};
  NET_OUT_VIDEOSTATSERVER_GETHEATMAP out = {};
  CGetHeatMap get;
  int length;
  EXPECT_FALSE(get.Serialize(&length));
  get.SetRequest({}, {8, &in}, {&out});
  EXPECT_EQ(Call(get), "videoStatServer.getHeatMap " + Line(R"({"SID":8,"condition":{"HeatMapType":"HumanStatistics",
      "PlanID":3,"StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00"}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"SID":8,"Token":9}})"));
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"SID":7,"Token":1}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(out.Token, 9u);
  in.emHeatMapType = 4;
  EXPECT_FALSE(get.Serialize(&length));

  CNotifyHeatMap notify;
  EXPECT_TRUE(Accepts(notify, R"({"method":"videoStatServer.notifyHeatMap",
                                  "params":{"Token":9,"HeatMapType":"HumanTrack"}})"));
  EXPECT_EQ(Values(notify.m_stuOut.Token, notify.m_stuOut.HeatMapType), "9 3");

  CReqAttachHeatMapMetaData people;
  EXPECT_EQ(Call(people), "videoStatServer.attachHeatMapMetaData null\n");
  people.m_stuIn.ConditionEnable = true;
  people.m_stuIn.OverY = 5;
  EXPECT_EQ(Call(people), "videoStatServer.attachHeatMapMetaData " +
                              Line(R"({"condition":{"OverPieceUpload":0,"OverTimeUpload":0,"OverX":0,"OverY":5}})"));
  EXPECT_TRUE(Accepts(people, R"({"method":"client.notifyHeatMapMetaData","params":{"SID":6,"Info":{"Channel":4,
      "MetaData":[{},{"ObjectID":3,"PersonY":-2}]}}})"));
  const NET_VIDEOSTATSERVER_HEATMAP_METADATA_RESULT& r = people.m_stuNotice;
  EXPECT_EQ(Values(people.GetResult(), people.m_nSID, r.Channel, r.MetaDataCount, r.pstuMetaDataInfo[1].PersonY),
            "1 6 4 2 -2");
  EXPECT_EQ(Call<CReqDetachHeatMapMetaData>({6}), "videoStatServer.detachHeatMapMetaData " + Line(R"({"SID":6})"));
}
