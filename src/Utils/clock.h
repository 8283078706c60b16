// Converts local times to seconds since 1970, and returns the current time and how long ago a local time was.
#pragma once
#include "Utils/times.h"

namespace Quorin {

// Returns the seconds since 1970 (UTC) at the local time t. If hasSummerTime is false, t is in standard time all year.
// Month 13 is the January of the next year.
int64_t LocalSeconds(const DateTime& t, bool hasSummerTime = true);
// Does what LocalSeconds does if hasSummerTime is false.
int64_t LocalDateTimeToSeconds(int32_t year, int32_t month, int32_t day, int32_t hour, int32_t minute, int32_t second);

double SecondsSince(const char* text);  // seconds from a local time like "2024-01-05 03:04:05" until now
DateTimeEx CurrentUtcDateTimeEx();      // Millisecond holds the microseconds; UTC is 0

}  // namespace Quorin
