#include "zqprotocolstack/scada/history.h"

#include "zqprotocolstack/check_request.h"

TEST(History, History) {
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
