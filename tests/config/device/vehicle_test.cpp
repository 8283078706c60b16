#include "config/device/vehicle.h"

#include "config/check_command.h"

TEST(Vehicle, ReadAndWritten) {
  const struct {
    const char *command, *sent, *back;
  } cases[] = {
      {"FlashLight", R"({"Enable":2,"Brightness":5})", R"({"Enable":false,"Brightness":5})"},
      {"JVDTSet", R"({"MaxGoodsWeight":-1,"CheckTime":-1})", R"({"MaxGoodsWeight":4294967295,"CheckTime":-1})"},
      {"Oil4GFlow", R"({"FlowRateMax":5})", R"({"FlowRateMax":5,"FlowRateMode":0})"},
      {"VideoWidget4GFlow", R"({"Rect":[1,2]})", R"({"Rect":[1,2,0,0],"EncodeBlend":false})"},
  };
  for (const auto& c : cases) EXPECT_TRUE(Has(Echo(c.command, c.sent), c.back)) << c.command << c.sent;
  EXPECT_TRUE(Has(Echo("VoiceAlert", R"([{"Time":"7:5","Text":"Slow"}])")[0], R"({"Time":"07:05","Text":"Slow"})"));
  EXPECT_TRUE(Has(Echo("TimeSpeedLimit", R"([{"EndDay":{"Month":3},"DayTime":"1 06:00:00-18:00:00"}])")[0],
                  R"({"EndDay":{"Month":3,"Day":0},"DayTime":"1 06:00:00-18:00:00"})"));
}

TEST(Vehicle, SpeedLimitsKeepWhatIsAbsent) {
  Buffer<TimeSpeedLimitConfig> r("TimeSpeedLimit");
  EXPECT_TRUE(r.parse(Reply(ListOf(20, R"({"DaySpeedLimit":80})"))));
  EXPECT_EQ(Values(r.length, r->Count, r->Entries[15].DaySpeedLimit, r->Entries[0].NightSpeedLimit),
            "900 16 80 1431655765");
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(Values(r.length, r->Count), "900 0");
  EXPECT_EQ(r.pack(), "null\n");
}

TEST(Vehicle, CANFilter) {
  int32_t pids[3] = {};
  Buffer<CanFilterTable> r("CANFilter", 1, 0);
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, 0);
  r->MaxFilterNum = 2;
  const std::string filters = ListOf(3, R"({"ResponseTimeout":9,"Filter":{"PID":[1,2,3,4,5],"Policy":"White"}})");
  EXPECT_FALSE(r.parse(Reply(filters)));  // PIDs is null
  EXPECT_EQ(r.length, 0);
  for (CanFilterInfo& filter : r->Filters) {
    filter.PIDs = pids;
    filter.MaxPIDNum = 3;
  }
  EXPECT_TRUE(r.parse(Reply(filters)));
  EXPECT_EQ(
      Values(r.length, r->RetFilterNum, r->Filters[1].RetPIDNum, r->Filters[1].Policy, r->Filters[2].Policy, pids[2]),
      "520 3 5 2 0 3");
  int32_t others[2];
  r->Filters[1].PIDs = others;
  r->Filters[1].MaxPIDNum = 2;
  EXPECT_TRUE(r.parse(Reply(filters)));
  EXPECT_TRUE(r.parse(Reply(R"([{"Filter":{"PID":[9]}}])")));  // empties the other elements
  const Json::Value written = Tree(r.pack());
  EXPECT_EQ(Json::Write(written[0]["Filter"]["PID"]) + Json::Write(written[1]["Filter"]["PID"]),
            Line("[9,0,0]") + Line("[0,0]"));
  EXPECT_TRUE(r.parse(Reply(filters)));
  r->MaxFilterNum = 1;
  r->Filters[0].Policy = 0;
  EXPECT_EQ(r.pack(), Line(R"([{"Filter":{"PID":[1,2,3],"Policy":null},"RequestTimeout":0,"ResponseTimeout":9}])"));
}

TEST(Vehicle, OilMass) {
  Buffer<CFG_OIL_MASS_INFO> oil("OilMassInfo", 1, 0);
  EXPECT_TRUE(oil.parse(Reply(R"({"LowOil":10})")));
  EXPECT_EQ(Values(oil.length, oil->nLowOil), "-1 10");
}
