#include "zqprotocolstack/scada/subscriptions.h"

#include "zqprotocolstack/check_request.h"

TEST(ScadaSubscriptions, Alarms) {
  CReqSCADAAlarmAttach attach;
  attach.SetRequestInfo({5, 7, 0});
  EXPECT_EQ(Call(attach), "SCADA.alarmAttach " + Line(R"({"proc":5})"));
  const auto notice = std::make_unique<CReqSCADAAlarmNotify>();
  EXPECT_TRUE(Accepts(*notice, R"({"method":"client.notifyAlarmInfo","params":{"info":[null,{"DeviceId":"a","ID":"b",
      "AlarmFlag":true,"AlarmTime":"2024-01-05 03:04:05","AlarmLevel":1,"SerialNo":2,"AlarmDesc":"c","SignalName":"d",
      "EventValue":1.5}]}})"));
  const NET_NOTIFY_ALARMINFO& all = notice->m_stuOut;
  const NET_SCADA_ALARM_INFO& r = all.Info[1];
  EXPECT_EQ(Values(all.InfoNum, all.Info[0].dwSize, r.DeviceId, r.ID, r.AlarmFlag, r.AlarmTime.Day, r.AlarmLevel,
                   r.SerialNo, r.AlarmDesc, r.SignalName, all.Extra[1].EventValue),
            "2 376 a b 1 5 1 2 c d 1.5");
  EXPECT_NE(notice->Deserialize(R"({"method":"client.notifyData","params":{}})", 0), 0);
  EXPECT_EQ(all.InfoNum, 2);
  EXPECT_NE(notice->Deserialize(R"({"method":"client.notifyAlarmInfo","params":{"info":5}})", 0), 0);
}

TEST(ScadaSubscriptions, Data) {
  const auto attach = std::make_unique<CAttachSCADAData>();
  EXPECT_EQ(Call(*attach), "SCADA.attachData null\n");
  EXPECT_TRUE(Accepts(*attach, R"({"method":"client.notifyData","params":{"SID":7,"DeviceId":"d","Info":[{"ID":"a",
      "Time":1704423845,"Status":1,"Type":"b","Unit":"c","SetupVal":1.5,"MeasuredVal":2.5,"Address":"e"}]}})"));
  const NET_SCADA_DATA_INFO& r = attach->m_stuNotice.Info[0];
  EXPECT_EQ(Values(attach->m_nSID, attach->m_stuNotice.DeviceId, attach->m_stuNotice.InfoNum, r.ID, r.Time.Day,
                   r.Status, r.Type, r.Unit, r.SetupVal, r.MeasuredVal, r.Address),
            "7 d 1 a 5 1 b c 1.5 2.5 e");
}

static std::string told;
static void TakePoints(uint64_t first, uint64_t second, const NET_NOTIFY_POINTINFO* points, uint32_t size,
                       uint64_t user) {
  const NET_SCADA_POINT_INFO* r = points->Info;
  told = Values(first, second, size, user, points->InfoNum, points->Info[255].dwSize, r[0].DevName, r[0].Type,
                r[0].PointName, r[0].ValueFloat, r[0].FSUID, r[0].ID, r[0].DeviceId, r[0].RecordTime.Millisecond,
                r[1].Type, r[1].Value, r[1].ValueFloat);
}
TEST(ScadaSubscriptions, Points) {
  CReqSCADAPointInfoAttach attach;
  attach.SetRequest({3, 7, 9}, {0, TakePoints, 2, 6}, 4, 5);
  EXPECT_EQ(Sent(attach), Line(R"({"id":7,"method":"SCADA.attach","params":{"proc":7,"type":"YC"},"session":3})"));
  attach.m_stuIn.Type = 4;
  EXPECT_TRUE(Has(Tree(Sent(attach)), R"({"params":{"type":"UNKOWN"}})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(attach.GetResult(), 1);
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyPointInfo","params":{"info":[{"DevName":"a","Type":"YC",
      "PointName":"b","Value":2.5,"FSUID":"c","ID":"d","DeviceId":"e","RecordTime":"2024-01-05 03:04:05.120"},
      {"Type":"YX","value":2.7}]}})"));
  EXPECT_EQ(told, "4 5 95240 6 2 372 a 2 b 2.5 c d e 120 3 2 0");
  EXPECT_EQ(attach.GetResult(), 2);
  EXPECT_EQ(attach.Deserialize(R"({"result":false})", 0), ERR_DATA_INVALID);
}
