#include "zqprotocolstack/bus/bus_lines.h"

#include "zqprotocolstack/check_request.h"

TEST(BusLines, Check) {
  EXPECT_EQ(Call<CReqBusCheckLineInfo>({0, "l", "d", 7, 3, "n", "v"}),
            "bus.checkLine " + Line(R"({"lineInfo":{"LineID":"l","Designation":"d","Direction":"Unknown","SiteCount":3,
                                        "DirectionName":"n","Version":"v"}})"));
  CReqBusCheckLineInfo check;
  EXPECT_TRUE(Accepts(check, R"({"result":true,"params":{"checkResult":{"DeviceID":"d","LineID":"l",
                                 "RecvStatus":"updated"}}})"));
  EXPECT_EQ(Values(check.m_stuOut.DeviceID, check.m_stuOut.LineID, check.m_stuOut.RecvStatus), "d l 1");
}

TEST(BusLines, Dispatch) {
  BusPoint others[] = {{21, 22}, {23, 24}};
  const std::string section = "\"0 00:00:00-00:00:00\"";
  const std::string schedule = ListOf(8, ListOf(6, section)), points = R"({"Latitude":22,"Longitude":21},
      {"Latitude":24,"Longitude":23},{"Latitude":16,"Longitude":15})";
  const std::string expected = R"({"LineID":"l","SiteCount":1,"Direction":"Negative","SiteNum":2,"SiteID":"i",
      "SiteName":"short","AreaType":"Circle","GPSPoint":[{"Longitude":3,"Latitude ":4}],"Radius":5,"Speed":6,
      "DriverTime":7,"TicketPrice":8,"Designation":"d","DirectionName":"n","Version":"v","TimeSchedule":)" +
                               schedule + R"(,"InflexionInfos":{"LimitDistance":9,"LimitDuration":10,"PointArray":[)" +
                               points + "]}}";
  const auto request = std::make_unique<CReqBusDispatchLineInfo>();
  EXPECT_EQ(Call(*request), "bus.dispatchLineInfo " + Line(R"({"LinesiteInfos":null})"));
  BusLineInfo& r = request->m_stuIn.lines[0];
  request->m_stuIn.count = 1;
  r = {.LineID = "l",
       .SiteCount = 1,
       .Direction = 2,
       .SiteNum = 2,
       .SiteID = "i",
       .SiteName = "short",
       .AreaType = 1,
       .GPSPointNum = 1,
       .GPSPoint = {{3, 4}},
       .Radius = 5,
       .Speed = 6,
       .DriverTime = 7,
       .TicketPrice = 8,
       .Designation = "d",
       .DirectionName = "n",
       .Version = "v",
       .LongSiteName = "long",
       .LimitDistance = 9,
       .InflexionNum = 3,
       .Inflexions = {{11, 12}, {13, 14}, {15, 16}},
       .InflexionsEx = others,
       .InflexionsExNum = 2,
       .LimitDuration = 10};
  EXPECT_EQ(Call(*request), "bus.dispatchLineInfo " + Line("{\"LinesiteInfos\":[" + expected + "]}"));

  r.HasLongSiteName.value = 1;
  r.GPSPointNum = r.InflexionNum = r.InflexionsExNum = 0;
  const Json::Value plain = Tree(Sent(*request))["params"]["LinesiteInfos"][0];
  EXPECT_TRUE(Has(plain, R"({"SiteName":"long","GPSPoint":"absent","InflexionInfos":{"PointArray":[]}})"));
  request->m_stuIn.count = 40;
  EXPECT_EQ(Tree(Sent(*request))["params"]["LinesiteInfos"].size(), 32u);

  CReqBusDispatchLineInfoEx list;
  list.m_stuIn = {.count = 32, .lines = request->m_stuIn.lines};
  const Json::Value lines = Tree(Sent(list))["params"]["LinesiteInfos"];
  EXPECT_EQ(lines.size(), 32u);
  EXPECT_TRUE(Has(lines[0], R"({"SiteName":"long","TimeScheduleEx":)" + ListOf(8, ListOf(36, section)) + "}"));

  constexpr uint32_t length = offsetof(BusLineInfo, Designation);  // of an older caller's lines
  std::string older(2 * length, 0);
  for (uint32_t i = 0; i < 2; ++i) {
    std::memcpy(&older[i * length], &length, sizeof length);
    older[i * length + offsetof(BusLineInfo, LineID)] = char('a' + i);
  }
  list.m_stuIn = {.count = 2, .lines = reinterpret_cast<BusLineInfo*>(older.data())};
  EXPECT_TRUE(Has(Tree(Sent(list))["params"]["LinesiteInfos"][1],
                  R"({"LineID":"b","Designation":"absent","TimeScheduleEx":"absent"})"));
  list.m_stuIn.lines = nullptr;
  EXPECT_EQ(Call(list), "bus.dispatchLineInfo " + Line(R"({"LinesiteInfos":null})"));
}
