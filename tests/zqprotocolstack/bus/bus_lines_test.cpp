#include "zqprotocolstack/bus/bus_lines.h"

#include "zqprotocolstack/bus/bus_plans.h"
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
  EXPECT_TRUE(Has(Tree(Sent(list))["params"]["LinesiteInfos"][1], R"({"LineID":"b","Designation":""})"));
  list.m_stuIn.lines = nullptr;
  EXPECT_EQ(Call(list), "bus.dispatchLineInfo " + Line(R"({"LinesiteInfos":null})"));
}

TEST(BusPlans, Schedule) {
  BusScheduleInput in = {.LineID = "l", .Direction = 4, .StartTime = {2024, 1, 5, 3, 4, 5, 120, 0, 0}};
  in.CheckLocation = {.Id = 1,
                      .CycleType = 1,
                      .StartTime = "a",
                      .EndTime = "b",
                      .StartDate = "c",
                      .EndDate = "d",
                      .SiteLatitude = "e",
                      .SiteLongitude = "f",
                      .SiteNumber = "g",
                      .SiteRange = 2,
                      .TimeList = {{"h", "i", 3, {}}},
                      .TimeListNum = 1};
  const auto expected = [](const std::string& type) {
    return "bus.schedule " +
           Line(R"({"LineID":"l","Direction":"Disperse","StartTime":"2024-01-05 03:04:05.120","CheckLocation":{"Id":1,
                    "StartTime":"a","EndTime":"b","StartDate":"c","EndDate":"d","Site":{"Latitude":"e","Longitude":"f",
                    "SiteNumber":"g","SiteRange":2},"CycleType":)" +
                type + "}}");
  };
  EXPECT_EQ(Call<CReqBusScheduleInfo>(in), expected("1"));
  in.CheckLocation.CycleType = 2;
  EXPECT_EQ(Call<CReqBusScheduleInfo>(in), expected(R"(2,"TimeList":[{"StartTime":"h","EndTime":"i","Day":3}])"));
}

TEST(BusPlans, WorkPlan) {
  BusWaypointInfo waypoint = {"a", "b", "c", "d", 1, {1}, 2, {}};
  BusPlanSiteInfo site = {"e", "f", "g", 3, 4, {}};
  BusSiteAndTimeInfo siteAndTime = {5, 6, "h", "i", "j", {}, "k", "l", {}};
  BusCyclePlanInfo cycle = {{7, 8, 9, 1, &waypoint, &site, 1, {}, "m", "n", &siteAndTime}, 1, 10, 11, {}};
  BusLinePlanInfo lines[] = {{cycle, 1, 12, {}}, {{.OffsetDistance = 13, .nWaypointNum = 5}, 5, 14, {}}};
  BusWorkPlanInput in = {.plan = {.ID = "p",
                                  .StartTime = {2024, 1, 5, 3, 4, 5, 0, 0, 0},
                                  .DriverName = "q",
                                  .StartSite = "r",
                                  .EndSite = "s",
                                  .State = 1},
                         .StartDate = "t",
                         .EndDate = "u",
                         .CycleDays = 15,
                         .pstuLinePlan = lines,
                         .nLinePlanNum = 2,
                         .nCyclePlanNum = 1,
                         .pstuCyclePlan = &cycle,
                         .Id = 16};
  const std::string plan = R"({"Line":{"OffsetDistance":7,"LineType":8,"Id":9,
      "WaypointList":[{"Latitude":"a","Longitude":"b","StartTime":"c","EndTime":"d","SerialNumber":1,"IsSite":true,
                       "SiteRange":2}],
      "SiteList":[{"Latitude":"e","Longitude":"f","SiteNumber":"g","SiteRange":3,"SerialNumber":4}]},
      "SiteAndTime":[{"Site":{"SiteRange":5,"SerialNumber":6,"Latitude":"h","Longitude":"i","SiteNumber":"j"},
                      "StartTime":"k","EndTime":"l"}],"StartTime":"m","EndTime":"n",)";
  const struct {
    int32_t type;
    std::string list;
  } cases[] = {
      {1, ",\"LinePlan\":[" + plan + R"("Id":12},{"Line":{"OffsetDistance":13,"LineType":0,"Id":0},"StartTime":"",
                                         "EndTime":"","Id":14}])"},
      {2, ",\"CyclePlanList\":[" + plan + R"("Id":11,"DayNumber":10}])"},
      {3, ""},
  };
  for (const auto& c : cases) {
    in.PlanType = c.type;
    EXPECT_EQ(Call<CReqBusDispatchWorkPlan>(in),
              "bus.dispatchWorkPlan " + Line(R"({"plan":{"ID":"p","StartTime":"2024-01-05 03:04:05.0","DriverName":"q",
                  "StartSite":"r","EndSite":"s","State":"Running"},"StartDate":"t","EndDate":"u","CycleDays":15,"Id":16,
                  "PlanType":)" + std::to_string(c.type) +
                                             c.list + "}"));
  }
  CReqBusDispatchWorkPlan closed;
  closed.m_stuIn.plan.State = 2;
  EXPECT_TRUE(Has(Tree(Sent(closed)), R"({"params":{"plan":{"State":"Closure"}}})"));
}
