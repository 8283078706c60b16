#include "config/device/cabin_led.h"

#include "config/check_record.h"

TEST(CabinLed, Schedules) {
  CabinLedSchedule schedule = {0, 5, {{1, 8, 0, 0, 12, 0, 0}, {0, 1, 0, 0, 2, 0, 0}, {2, 13, 0, 0, 14, 0, 0}}};
  EXPECT_EQ(Written(schedule), Line(R"({"index":5,"TimeSection":["1 08:00:00-12:00:00","2 13:00:00-14:00:00"]})"));
  CabinLedSections sections = {};
  EXPECT_TRUE(Refuses(R"({"TimeSection":[]})", sections));
  EXPECT_TRUE(Refuses(R"({"timeSection":["1 08:00:00-12:00:00","none"]})", sections));
  EXPECT_EQ(sections.TimeSections[0].EndHour, 12);
  EXPECT_FALSE(Refuses(R"({"timeSection":)" + ListOf(10, R"("1 08:00:00-12:00:00")") + "}", sections));
  std::string actions;
  for (int32_t action : {0, 1, 8, 9, 10}) actions += Written(CabinLedAction{0, action});
  EXPECT_EQ(actions,
            "null\n" + Line(R"({"action":0})") + Line(R"({"action":7})") + Line(R"({"action":255})") + "null\n");
}
