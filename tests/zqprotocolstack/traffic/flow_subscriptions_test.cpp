#include "zqprotocolstack/traffic/flow_subscriptions.h"

#include "zqprotocolstack/check_request.h"

TEST(FlowSubscriptions, Lanes) {
  CAttachVehicleInOutAnalyseProc real;
  EXPECT_EQ(Call(real), "trafficFlowStat.attachRealFlow null\n");
  EXPECT_TRUE(Accepts(
      real, R"({"Name":"n","PTS":0.5,"UTC":86400,"UTCMS":250,"Sequence":1,"FrameSequence":2,"RadarInstallAngle":3,
      "ObjectList":[{"ObjectID":4},{}],"FlowPackets":)" +
                ListOf(12, R"({"Lane":5})") + R"(,"params":{"SID":6}})"));
  const NET_REAL_FLOW_INFO& r = real.m_stuNotice;
  EXPECT_EQ(Values(real.m_nSID, r.szName, r.dbPTS, r.stuUTC.Day, r.stuUTC.Millisecond, r.stuUTC.UTC, r.nSequence,
                   r.nFrameSequence, r.dbRadarInstallAngle, r.nObjectNum, r.pstuObjects->ObjectID, r.nLaneNum,
                   r.stuLanes[7].Lane),
            "6 n 0.5 2 250 86400 1 2 3 2 4 8 5");

  const auto instant = std::make_unique<CAttachTrafficInstantFlowStat>();
  instant->m_stuIn.nChannel = 2;
  EXPECT_EQ(Call(*instant), "trafficFlowStat.attachInstantFlow " + Line(R"({"filter":{"Channel":2}})"));
  EXPECT_TRUE(Accepts(*instant,
                      R"({"method":"client.notifyInstantFlow","params":{"info":[{"Channel":2,"FlowPackets":[{"Lane":3}],
      "InstantFlowInfo":{"PTS":4,"Sequence":5,"UTC":86400,"UTCMS":6,"PeriodByMili":7}}]}})"));
  const NET_INSTANT_FLOW_ITEM& i = instant->m_stuNotice.stuItems[0];
  EXPECT_EQ(Values(instant->m_stuNotice.nItemNum, i.nChannel, i.nLaneNum, i.stuLanes[0].Lane, i.dbPTS, i.nSequence,
                   i.stuUTC.Day, i.stuUTC.Millisecond, i.nPeriodByMili),
            "1 2 1 3 4 5 2 6 7");

  const auto period = std::make_unique<CAttachTrafficFlowPeriodStat>();
  EXPECT_TRUE(
      Accepts(*period, R"({"method":"client.notifyFlowStatInfoEx","params":{"info":{"Channel":2,"TrafficFlowStatData":
      {"Data":{"Name":"n","Sequence":3,"FlowStates":[{"Lane":4}]}}}}})"));
  const DEV_EVENT_TRAFFIC_FLOW_STAT_INFO& s = period->m_stuNotice.stuStat;
  EXPECT_EQ(Values(s.Channel, s.Name, s.Sequence, s.FlowStatesNum), "2 n 3 1");
}

TEST(FlowSubscriptions, Areas) {
  const auto area = std::make_unique<CAttachAreaFlow>();
  EXPECT_TRUE(Accepts(*area, R"({"method":"client.notifyAreaFlow","params":{"info":{"FlowPackets":
      [{"AreaID":1,"AreaMask":2,"NonMotorNum":3,"PedNum":4}],"AreaFlowInfo":{"PTS":5,"Sequence":6,"UTC":86400}}}})"));
  const NET_AREA_FLOW_INFO& r = area->m_stuNotice;
  EXPECT_EQ(Values(r.nAreaNum, r.stuAreas[0].nAreaID, r.stuAreas[0].nAreaMask, r.stuAreas[0].nNonMotorNum,
                   r.stuAreas[0].nPedNum, r.nPTS, r.nSequence, r.stuUTC.Day),
            "1 1 2 3 4 5 6 2");

  const auto period = std::make_unique<CReqAttachTrafficAreaPeriodFlowStat>();
  EXPECT_EQ(Call(*period), "trafficFlowStat.attachAreaPeriodFlow " + Line(R"({"filter":{"Channel":0}})"));
  EXPECT_TRUE(Accepts(*period, R"({"params":{"SID":1,"info":[{"Channel":2,"FlowPackets":[{"AreaID":3,"ObjectNum":4,
      "ObjectSpaceOcpRatio":0.5,"ReportTimeIntv":5}],"AreaFlowInfo":{"PTS":6,"UTC":7,"UTCMS":8,"PeriodByMili":9}}]}})"));
  const NET_AREA_STAT_FLOW_CHANNEL& c = period->m_stuNotice.stuChannels[0];
  const NET_AREA_STAT_FLOW_AREA& a = c.stuAreas[0];
  EXPECT_EQ(
      Values(period->GetResult(), period->m_nSID, period->m_stuNotice.nChannelNum, c.nChannel, c.nAreaNum, a.nAreaID,
             a.nObjectNum, a.fObjectSpaceOcpRatio, a.nReportPeriod, c.nPTS, c.nUTC, c.nUTCMS, c.nPeriodByMili),
      "1 1 1 2 1 3 4 0.5 5 6 7 8 9");
  EXPECT_EQ(period->Deserialize(R"({"params":{"info":[]}})", 0), 0);
  EXPECT_EQ(period->m_nSID, 1u);  // stays
  EXPECT_NE(period->Deserialize(R"({"result":false,"error":{"code":5,"message":"busy"}})", 0), 0);
  EXPECT_EQ(Values(period->m_stuOut.dwSize, period->m_stuOut.nErrorCode, period->m_stuOut.szErrorMsg), "72 5 busy");
  EXPECT_EQ(period->Deserialize(R"({"result":true,"params":{"SID":2}})", 0), 0);
  EXPECT_EQ(period->m_stuOut.nErrorCode, 0);
}
