#include "zqprotocolstack/scada/points.h"

#include "zqprotocolstack/check_request.h"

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
  std::strcpy(get->m_stuIn.DeviceId, "d");
  std::strcpy(get->m_stuIn.ID[0], "a");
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
  std::strcpy(get->m_stuIn.DeviceId, "d");
  std::strcpy(get->m_stuIn.ID[0], "a");
  get->m_stuIn.IDNum = 1;
  EXPECT_EQ(Call(*get), "SCADA.getAttribute " + Line(R"({"condition":{"DeviceId":"d"}})"));
  get->m_stuIn.HasID = true;
  EXPECT_EQ(Call(*get), "SCADA.getAttribute " + Line(R"({"condition":{"DeviceId":"d","ID":["a"]}})"));
  get->m_stuOut.Info = info;
  get->m_stuOut.MaxInfoNum = 2;
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"info":[{"SignalName":"a","Unit":"b","Type":"YK","ID":"c",
      "StartDelay":1,"StopDelay":2,"Period":3,"Threshold":1.5,"AlarmWaveVal":2.5,"AbsoluteVal":3.5,"RelativeVal":4.5,
      "Status":5,"DisplayOptions":2,"Valid":true,"Delay":6,"Describe":"d"},{},{}]}})"));
  const NET_SCADA_ATTRIBUTE_INFO& r = info[0];
  EXPECT_EQ(Values(get->m_stuOut.InfoNum, r.SignalName, r.Unit, r.Type, r.ID, r.StartDelay, r.StopDelay, r.Period,
                   r.Threshold, r.AlarmWaveVal, r.AbsoluteVal, r.RelativeVal, r.Status, r.DisplayOption1,
                   r.DisplayOption2, r.Valid, r.Delay, r.Describe),
            "2 a b 5 c 1 2 3 1.5 2.5 3.5 4.5 5 0 1 1 6 d");
}
