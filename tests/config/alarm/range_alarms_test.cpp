/*
 * Checks alarms with a normal range, above all the temperature alarm. Its record starts with
 * dwSize, which the caller sets before parse and which tells how much of the record may be filled.
 * The tests cover the full size, a size of 0 and the smaller size of an older caller. The last
 * test covers a table that is wrapped in its own name.
 */
#include "config/alarm/range_alarms.h"

#include "config/check_command.h"

TEST(RangeAlarms, Temperature) {
  Buffer<TemperatureAlarmConfig> r("TemperatureAlarm", 2);
  r[0].dwSize = r[1].dwSize = sizeof r[0];
  EXPECT_TRUE(r.parse(Reply(
      R"([{"Normal":[10.5,40],"ReportInterval":3,"EventHandler":{"DB":["a"],"PtzLink":[["Zoom",1,2,3,4]]}},{"Normal":[1]},{}])")));
  // Two records of 580440 bytes are filled. The second range has one number instead of two, so its
  // minimum stays 0.
  EXPECT_EQ(Values(r.length, r[0].NormalMin, r[0].ReportInterval, r[0].EventHandler.DB[0], r[1].NormalMin),
            "1160880 10.5 3 a 0");
  const Json::Value back = Tree(r.pack());
  EXPECT_TRUE(Has(back[0], R"({"Normal":[10.5,40.0],"EventHandler":{"DB":["a"],"BeepEnable":false,
      "PtzLink":[["Zoom",1,2,3,4]]}})"));
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, 0);

  std::memset(&r[0], 0, r.size);  // callers may leave dwSize at 0
  EXPECT_TRUE(r.parse(Reply(R"([{"EventHandler":{"TimeSection":[["1 08:00:00-17:30:00"]]}}])")));
  TimeSectionEx& section = r->EventHandler.TimeSection[0][0];
  // Clears the section but keeps its size, to check that an empty section is still written in
  // full.
  section = {section.dwSize};
  EXPECT_STREQ(Tree(r.pack())[0]["EventHandler"]["TimeSection"][0][0].asText(), "0 00:00:00-00:00:00");
}

TEST(RangeAlarms, OlderRecord) {
  // The four bytes behind the 144 of the older record show whether reading goes beyond dwSize.
  char old[144 + 4];
  std::memset(old, 0x55, sizeof old);
  const uint32_t size = 144;
  std::memcpy(old, &size, sizeof size);
  int length = 0;
  EXPECT_EQ(Parse(*FindCommand("TemperatureAlarm"), Reply(R"([{"Name":"Rack","Normal":[1,2]}])").c_str(), old,
                  sizeof old, &length),
            1);
  // The byte at 144 still has its filler 0x55, which is 85, although sizeof old would have allowed
  // more.
  EXPECT_EQ(Values(length, old + offsetof(TemperatureAlarmConfig, Name), old[144]), "144 Rack 85");
}

TEST(RangeAlarms, FetchMoneyOverTime) {
  EXPECT_EQ(Json::Write(Echo("FetchMoneyOverTime", "{}")), Line(R"({"FetchMoneyOverTime":{"TimeLimit":0}})"));
  Buffer<FetchMoneyOverTimeConfig> r("FetchMoneyOverTime");
  // The table is also found directly under its own name, without "params" around it.
  EXPECT_TRUE(r.parse(R"({"FetchMoneyOverTime":{"TimeLimit":30}})"));
  EXPECT_EQ(Values(r.length, r->TimeLimit), "4 30");
}
