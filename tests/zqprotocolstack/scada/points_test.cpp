#include "zqprotocolstack/scada/points.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/scada/history.h"

TEST(ScadaPoints, Values) {
  CReqSCADAGetByID get;
  get.SetRequest({}, {0, "d", {2}, {"a", "b"}, {1}, 0, 0, 0});
  EXPECT_EQ(Call(get), "SCADA.get " + Line(R"({"condition":{"DeviceId":"d","ID":["a","b"],"IsHandle":true}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":[null,
      {"Type":"yc","ID":"a","MeasuredVal":2.5,"SetupVal":3,"Status":6,"RecordTime":"2024-01-05 03:04:05","PointName":"n"},
      {"Type":"ALL","MeasuredVal":0.4,"SetupVal":4,"Status":7}]}})"));
  const auto values = [&](int i) {
    const NET_SCADA_POINT_VALUE_INFO& r = get.m_stuOut.items[i];
    return Values(r.Type, r.MeasuredVal, r.MeasuredFloat, r.SetupVal, r.SetupFloat, r.Status);
  };
  EXPECT_EQ(get.m_stuOut.count, 2);
  EXPECT_EQ(values(0), "2 2 2.5 3 3 6");
  EXPECT_EQ(values(1), "0 0 0.4 4 4 -1");
  const NET_SCADA_POINT_VALUE_INFO& r = get.m_stuOut.items[0];
  EXPECT_EQ(Values(r.dwSize, r.ID, r.RecordTime.Day, r.PointName), "148 a 5 n");

  CReqSCADASetByID set;
  set.SetRequest({}, {0, "d", {3}, {{0, 5, "a", 1, 2.5}, {0, 4, "b", 1, 2.5}, {0, 1, "c", 1, 2.5}}});
  EXPECT_EQ(Call(set), "SCADA.set " + Line(R"({"DeviceId":"d","points":[{"Type":"YK","ID":"a","SetupVal":1},
      {"Type":"YT","ID":"b","SetupVal":2.5},{"Type":"All","ID":"c","SetupVal":null}]})"));
  EXPECT_TRUE(Accepts(set, R"({"result":true,"params":{"state":{"Success":["a","b"],"Fail":["c"]}}})"));
  EXPECT_EQ(Values(set.m_stuOut.SuccessNum, set.m_stuOut.Success[1], set.m_stuOut.FailNum, set.m_stuOut.Fail[0]),
            "2 b 1 c");
  EXPECT_NE(set.Deserialize(R"({"result":true,"params":{}})", 0), 0);
}

TEST(ScadaPoints, Thresholds) {
  const auto get = std::make_unique<CReqSCADAGetThreshold>();
  std::strcpy(get->m_stuIn.DeviceId, "d"), std::strcpy(get->m_stuIn.ID[0], "a");
  get->m_stuIn.IDNum = 1;
  EXPECT_EQ(Call(*get), "SCADA.getThreshold " + Line(R"({"condition":{"DeviceId":"d","ID":["a"]}})"));
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"info":[
      {"Type":"YT","ID":"a","Threshold":1.5,"AbsoluteVal":2.5,"RelativeVal":3.5,"Status":4},null]}})"));
  EXPECT_EQ(Values(get->m_stuOut.count, get->m_stuOut.items[0].Type, get->m_stuOut.items[1].Status), "2 4 -1");
  const auto set = std::make_unique<CReqSCADASetThreshold>();
  set->SetRequest({}, {0, "d", {2}, get->m_stuOut.items});
  EXPECT_EQ(Call(*set), "SCADA.setThreshold " + Line(R"({"DeviceId":"d","points":[{"ID":"a","Threshold":1.5,
      "AbsoluteVal":2.5,"RelativeVal":3.5,"Status":4},{"ID":"","Threshold":0.0,"AbsoluteVal":0.0,"RelativeVal":0.0}]})"));
}

TEST(ScadaPoints, Attributes) {
  NET_SCADA_ATTRIBUTE_INFO info[2] = {};
  const auto get = std::make_unique<CReqSCADAGetAttributeInfo>();
  std::strcpy(get->m_stuIn.DeviceId, "d"), std::strcpy(get->m_stuIn.ID[0], "a");
  get->m_stuIn.IDNum = 1;
  EXPECT_EQ(Call(*get), "SCADA.getAttribute " + Line(R"({"condition":{"DeviceId":"d"}})"));
  get->m_stuIn.HasID = true;
  EXPECT_EQ(Call(*get), "SCADA.getAttribute " + Line(R"({"condition":{"DeviceId":"d","ID":["a"]}})"));
  get->m_stuOut.Info = info, get->m_stuOut.MaxInfoNum = 2;
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"info":[{"SignalName":"a","Unit":"b","Type":"YK","ID":"c",
      "StartDelay":1,"StopDelay":2,"Period":3,"Threshold":1.5,"AlarmWaveVal":2.5,"AbsoluteVal":3.5,"RelativeVal":4.5,
      "Status":5,"DisplayOptions":2,"Valid":true,"Delay":6,"Describe":"d"},{},{}]}})"));
  const NET_SCADA_ATTRIBUTE_INFO& r = info[0];
  EXPECT_EQ(Values(get->m_stuOut.InfoNum, r.SignalName, r.Unit, r.Type, r.ID, r.StartDelay, r.StopDelay, r.Period,
                   r.Threshold, r.AlarmWaveVal, r.AbsoluteVal, r.RelativeVal, r.Status, r.DisplayOption1,
                   r.DisplayOption2, r.Valid, r.Delay, r.Describe),
            "2 a b 5 c 1 2 3 1.5 2.5 3.5 4.5 5 0 1 1 6 d");
}

TEST(ScadaPoints, History) {
  CReqStartFindSCADA start;
  start.SetRequest({}, {0, {2024, 1, 5, 3, 4, 5}, {0}, {2024, 1, 6, 3, 4, 5}, "d", "a", {1}, {"b"}});
  EXPECT_EQ(Call(start), "SCADA.startFind " + Line(R"({"condition":{"StartTime":"2024-01-05 03:04:05","EndTime":null,
      "DeviceId":"d","ID":"a","IDs":["b"]}})"));
  start.m_stuIn.HasEndTime = true;
  EXPECT_TRUE(Has(Tree(Sent(start)), R"({"params":{"condition":{"EndTime":"2024-01-06 03:04:05"}}})"));
  EXPECT_NE(start.Deserialize(R"({"result":false,"params":{"token":1,"totalCount":2}})", 0), 0);
  EXPECT_EQ(Values(start.GetToken(), start.GetTotalCount()), "1 2");

  CReqDoFindSCADA find;
  find.SetRequest({}, {1, 2, 3});
  EXPECT_EQ(Call(find), "SCADA.doFind " + Line(R"({"count":1,"token":2,"beginNumber":3})"));
  EXPECT_TRUE(
      Accepts(find, R"({"result":true,"params":{"found":3,"info":[{"Type":"YT","ID":"a","SetupVal":1.5,"Status":9,
      "RecordTime":"2024-01-05 03:04:05"},{"Type":"YX","MeasuredVal":2},{"Type":"yk","SetupVal":3},{}]}})"));
  const ScadaRecord* r = find.m_stuOut.items;
  EXPECT_EQ(Values(find.m_stuOut.count, r[0].Type, r[0].ID, r[0].SetupFloat, r[0].Status, r[0].RecordTime.Day,
                   r[1].MeasuredVal, r[2].Type, r[2].SetupVal),
            "3 4 a 1.5 9 5 2 0 0");
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"found":0}})", 0), 0);
  EXPECT_NE(find.Deserialize(R"({"result":true,"params":{"found":1}})", 0), 0);
  CReqStopFindSCADA stop;
  EXPECT_EQ(Call(stop), "SCADA.stopFind " + Line(R"({"token":-1})"));
}
