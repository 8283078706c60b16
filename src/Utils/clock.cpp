#include "Utils/clock.h"

#include <sys/time.h>

#include <cstdio>
#include <ctime>

namespace Quorin {

static time_t Seconds(const DateTime& t, int daylightSaving) {
  tm parts = {.tm_sec = t.Second,
              .tm_min = t.Minute,
              .tm_hour = t.Hour,
              .tm_mday = t.Day,
              .tm_mon = int(t.Month - int64_t(1)),
              .tm_year = int(t.Year - int64_t(1900)),
              .tm_isdst = daylightSaving};
  return mktime(&parts);
}

int64_t LocalDateTimeToSeconds(int32_t year, int32_t month, int32_t day, int32_t hour, int32_t minute, int32_t second) {
  return Seconds({year, month, day, hour, minute, second}, 0);
}

double SecondsSince(const char* text) {
  DateTime t = {};
  if (text)
    std::sscanf(text, "%04d-%02d-%02d %02d:%02d:%02d", &t.Year, &t.Month, &t.Day, &t.Hour, &t.Minute, &t.Second);
  return std::difftime(std::time(nullptr), Seconds(t, -1));
}

DateTimeEx CurrentUtcDateTimeEx() {
  timeval now;
  gettimeofday(&now, nullptr);
  DateTimeEx t = UtcSecondsToDateTime(now.tv_sec);
  t.Millisecond = int32_t(now.tv_usec);
  t.UTC = 0;
  return t;
}

}  // namespace Quorin
