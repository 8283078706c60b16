// Dates and times as plain numbers.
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
  uint32_t UTC;
  int32_t Reserved;
};
static_assert(sizeof(DateTimeEx) == 36);

// Seconds since 1970; times before are 0. Devices tell UTC and are told seconds of the local time.
DateTimeEx UtcSecondsToDateTime(int64_t seconds);
uint32_t DateTimeToUtcSeconds(const DateTime& local);
uint32_t UtcDateTimeToSeconds(const DateTime& utc);
bool IsSet(const DateTime& t);  // any of its numbers

}  // namespace Quorin
