/*
 * Leaves the conversion of local times to mktime and reads the system clock for the current time.
 * LocalSeconds does the work for the other two functions that start from a local time.
 */
#include "Utils/clock.h"

#include <sys/time.h>

#include <cstdio>
#include <ctime>

namespace Quorin {

int64_t LocalSeconds(const DateTime& t, bool hasSummerTime) {
  tm parts = {.tm_sec = t.Second,
              .tm_min = t.Minute,
              .tm_hour = t.Hour,
              .tm_mday = t.Day,
              .tm_mon = int(t.Month - int64_t(1)),  // in 64 bits: INT32_MIN - 1 would overflow
              .tm_year = int(t.Year - int64_t(1900)),
              .tm_isdst = hasSummerTime ? -1 : 0};  // -1: mktime finds out whether t is in summer time
  return mktime(&parts);
}

int64_t LocalDateTimeToSeconds(int32_t year, int32_t month, int32_t day, int32_t hour, int32_t minute, int32_t second) {
  return LocalSeconds({year, month, day, hour, minute, second}, false);
}

double SecondsSince(const char* text) {
  DateTime t = {};
  // Fields that sscanf doesn't reach stay 0, so "2024-01-05" counts from midnight. A time in the
  // future gives a negative result.
  if (text)
    std::sscanf(text, "%04d-%02d-%02d %02d:%02d:%02d", &t.Year, &t.Month, &t.Day, &t.Hour, &t.Minute, &t.Second);
  return double(std::time(nullptr) - LocalSeconds(t));
}

DateTimeEx CurrentUtcDateTimeEx() {
  timeval now;
  gettimeofday(&now, nullptr);
  DateTimeEx t = UtcSecondsToDateTime(now.tv_sec);
  // Half a second is stored as 500000, not as 500.
  t.Millisecond = int32_t(now.tv_usec);
  t.UTC = 0;
  return t;
}

}  // namespace Quorin
