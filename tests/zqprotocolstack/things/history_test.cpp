#include "zqprotocolstack/things/history.h"

#include "zqprotocolstack/check_request.h"

TEST(ThingsHistory, Notifications) {
  CReqThignsAttach attach;
  attach.SetRequest({}, {"d", "p", 2});
  EXPECT_EQ(Call(attach), "Things.attach " + Line(R"({"DeviceID":"d","ProductID":"p","Topics":["Events"]})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyThings","params":{"EventID":"e","DeviceID":"d","ProductID":"p",
      "EventTime":"2024-01-05 03:04:05.120","Topics":"Props","SID":5,"Data":{"b":[1,2],"a":"x"}}})"));
  const NET_NOTIFY_THINGS& r = attach.m_stuNotice;
  EXPECT_EQ(Values(r.EventID, r.DeviceID, r.ProductID, r.EventTime.Millisecond, r.Topics, r.SID, r.DataNum,
                   r.Data[0].name, r.Data[0].value, r.Data[1].name, r.Data[1].items[1].value),
            "e d p 120 1 5 2 a x b 2");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyThings","params":{}})"));
  EXPECT_EQ(r.DataNum, 0);
}

TEST(ThingsHistory, Search) {
  const auto start = std::make_unique<CReqThingsHistoryDataStart>();
  EXPECT_EQ(Call(*start), "Things.startHistoryData " + Line(R"({"Topics":[]})"));
  start->m_stuIn.TopicsNum = 1;
  std::strcpy(start->m_stuIn.Topics[0], "t");
  EXPECT_EQ(Call(*start), "Things.startHistoryData " + Line(R"({"Topics":["t"]})"));
  EXPECT_TRUE(Accepts(*start, R"({"result":true,"params":{"Token":1,"Count":2}})"));
  EXPECT_EQ(Values(start->m_stuOut.token, start->m_stuOut.totalCount), "1 2");

  const auto properties = std::make_unique<NET_THINGS_HISTORY_PROPERTY_INFO[]>(2);
  NET_THINGS_HISTORY_DATA_INFO records[2] = {};
  records[0].Data = properties.get();
  records[0].MaxDataNum = 2;
  CReqThingsHistoryDataDoFind find;
  find.SetRequest({}, {{0, 3, 4}, 5}, {0, 0, 2, records});
  EXPECT_EQ(Call(find), "Things.doHistoryData " + Line(R"({"Token":5,"Offset":3,"Count":4})"));
  const std::string record = R"({"result":true,"params":{"Data":[{"EventID":"a","EventTime":"2024-01-05 03:04:05.120",
      "DeviceID":"b","DevSN":"c","Order":6,"ProductID":"d","Data":"{\"x\":true,\"y\":7,\"z\":8}"})";
  EXPECT_TRUE(Accepts(find, record + "]}}"));
  const NET_THINGS_HISTORY_DATA_INFO& r = records[0];
  EXPECT_EQ(Values(find.m_stuOut.DataNum, r.EventID, r.EventTime.Millisecond, r.DeviceID, r.DevSN, r.Order, r.ProductID,
                   r.DataNum, r.Data[0].value, r.Data[1].name, r.Data[1].value),
            "1 a 120 b c 6 d 2 true y 7");
  EXPECT_EQ(find.Deserialize((record + ",{}]}}").c_str(), 0), 0);  // an event without properties
  EXPECT_EQ(Values(find.m_stuOut.DataNum, records[1].EventTime.Month, records[1].DataNum), "2 0 0");
}
