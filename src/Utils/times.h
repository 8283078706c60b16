// Records for dates and times, and their conversion from and to seconds since 1970 (UTC).
#pragma once
#include <cstdint>

namespace Quorin {

struct DateTime {
  int32_t Year, Month, Day, Hour, Minute, Second;
};

struct CalendarDate {
  uint32_t Year, Month, Day;
};

struct TimeOfDay {
  int32_t Hour, Minute, Second;
};

struct DateTimeMs {
  int32_t Year, Month, Day, Hour, Minute, Second, Millisecond;
};

struct DateTimeEx {
  int32_t Year, Month, Day, Hour, Minute, Second, Millisecond;
  uint32_t UTC;  // the same time in seconds since 1970, or 0 if not set
  int32_t Reserved;
};
static_assert(sizeof(DateTimeEx) == 36);

DateTimeEx UtcSecondsToDateTime(int64_t seconds);      // returns a time in UTC
uint32_t DateTimeToUtcSeconds(const DateTime& local);  // 0 for times before 1970 in UTC
uint32_t UtcDateTimeToSeconds(const DateTime& utc);    // 0 for times before 1970
bool IsSet(const DateTime& t);                         // whether any member isn't 0

}  // namespace Quorin
