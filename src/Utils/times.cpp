#include "Utils/times.h"

#include <ctime>

namespace Quorin {

DateTimeEx UtcSecondsToDateTime(int64_t seconds) {
  const time_t time = seconds;
  tm t = {};
  gmtime_r(&time, &t);
  return {t.tm_year + 1900, t.tm_mon + 1, t.tm_mday, t.tm_hour, t.tm_min, t.tm_sec, 0, uint32_t(seconds), 0};
}

// convert is mktime for a local time, and timegm for UTC. Returns 0 for times before 1970 in UTC.
static uint32_t ToSeconds(const DateTime& t, time_t (*convert)(tm*)) {
  tm parts = {.tm_sec = t.Second, .tm_min = t.Minute, .tm_hour = t.Hour, .tm_mday = t.Day, .tm_isdst = -1};
  if (__builtin_sub_overflow(t.Month, 1, &parts.tm_mon) || __builtin_sub_overflow(t.Year, 1900, &parts.tm_year))
    return 0;
  const time_t seconds = convert(&parts);
  return seconds > 0 ? uint32_t(seconds) : 0;
}
uint32_t DateTimeToUtcSeconds(const DateTime& local) { return ToSeconds(local, mktime); }
uint32_t UtcDateTimeToSeconds(const DateTime& utc) { return ToSeconds(utc, timegm); }

bool IsSet(const DateTime& t) { return t.Year || t.Month || t.Day || t.Hour || t.Minute || t.Second; }

}  // namespace Quorin
