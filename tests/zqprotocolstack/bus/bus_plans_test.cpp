#include "zqprotocolstack/bus/bus_plans.h"

#include "zqprotocolstack/check_request.h"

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
