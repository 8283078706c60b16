#include "config/device/enclosures.h"

#include "config/check_command.h"

TEST(Enclosures, Schedules) {
  Buffer<EnclosureTimeScheduleInfo> r("EnclosureTimeSchedule");
  EXPECT_TRUE(
      r.parse(Reply(R"({"Enclosure":{"EnclosureID":7,"TimeSchedule":[["1 08:00:00-09:00:00"]]},"Version":"2"})")));
  EXPECT_EQ(Values(r.length, r->EnclosureNum.value, r->Enclosures[0].EnclosureID,
                   r->Enclosures[0].TimeSchedule[0][0].EndHour),
            "172612 1 7 9");
  EXPECT_EQ(Tree(r.pack())["Enclosure"][0]["TimeSchedule"].size(), 8u);
  EXPECT_TRUE(r.parse(Reply(R"({"Version":"3"})")));
  EXPECT_EQ(Values(r->EnclosureNum.value, r->Version), "0 3");
  EXPECT_EQ(r.pack(), "null\n");

  Buffer<StandingTimeInfo> standing("StandingTime", 3);
  EXPECT_TRUE(standing.parse(Reply(ListOf(3, R"({"Enable":true,"Interval":5})"))));
  EXPECT_EQ(Values(standing.length, standing[2].Interval), "36 5");
}
