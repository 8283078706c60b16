// The time now, and times told by the local clock.
#pragma once
#include "Utils/times.h"

namespace Quorin {

// Since 1970, with summer time or as if there were none. Numbers beyond their range count on: month 13 is the next
// January.
int64_t LocalSeconds(const DateTime& t, bool hasSummerTime = true);
// The same without summer time.
int64_t LocalDateTimeToSeconds(int32_t year, int32_t month, int32_t day, int32_t hour, int32_t minute, int32_t second);

double SecondsSince(const char* text);  // "2024-01-05 03:04:05"
DateTimeEx CurrentUtcDateTimeEx();      // with microseconds in place of milliseconds, without the seconds since 1970

}  // namespace Quorin
