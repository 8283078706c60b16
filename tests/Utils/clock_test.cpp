/*
 * Checks conversions between calendar time and seconds, under a fixed time zone for local time and
 * against the system clock for UTC.
 */
#include "Utils/clock.h"

#include <cstdlib>
#include <ctime>

#include "check.h"

TEST(Clock, CountsLocalTime) {
  const char* const zone = std::getenv("TZ");
  const std::string before = zone ? zone : "";
  // Fixes a zone with summer time; the old one is restored at the end because the environment is
  // shared by the whole process.
  setenv("TZ", "CET-1CEST,M3.5.0,M10.5.0/3", 1);
  tzset();
  EXPECT_EQ(LocalDateTimeToSeconds(2024, 1, 5, 3, 4, 5), 1704420245);
  // Month 13 of 2023 rolls over into January 2024.
  EXPECT_EQ(LocalDateTimeToSeconds(2023, 13, 5, 3, 4, 5), 1704420245);
  EXPECT_EQ(LocalDateTimeToSeconds(2024, 7, 1, 12, 0, 0), 1719831600);  // 12:00 of the winter's clock
  // Unlike the conversion above, this one honours summer time, so noon is an hour earlier in UTC.
  EXPECT_NEAR(SecondsSince("2024-07-01 12:00:00"), double(std::time(nullptr) - 1719828000), 2);
  EXPECT_NEAR(SecondsSince("2024-01-05 03:04"), double(std::time(nullptr) - 1704420240), 2);
  if (zone) setenv("TZ", before.c_str(), 1);
  else unsetenv("TZ");
  tzset();
}

TEST(Clock, TellsUtc) {
  const DateTimeEx t = CurrentUtcDateTimeEx();
  const uint32_t seconds = UtcDateTimeToSeconds({t.Year, t.Month, t.Day, t.Hour, t.Minute, t.Second});
  EXPECT_NEAR(seconds, double(std::time(nullptr)), 2);
  // The field runs up to a million, not a thousand.
  EXPECT_TRUE(t.Millisecond >= 0 && t.Millisecond < 1000000);
  EXPECT_EQ(Values(t.UTC, t.Reserved), "0 0");
}
