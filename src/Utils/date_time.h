// Compares, calculates, packs, parses and formats dates and times.
#pragma once
#include <string>

#include "Utils/times.h"

namespace Quorin {

struct PackedDateTime {
  uint32_t Second : 6, Minute : 6;
  uint32_t Hour : 5;  // 24 stands for 23:59:59, whatever Minute and Second are
  uint32_t Day : 5, Month : 4;
  uint32_t Year : 6;  // since 2000
};
static_assert(sizeof(PackedDateTime) == 4);

struct CompactTimeSection {
  uint8_t Enable;  // set by the caller; ParseCompactTimeSection leaves it unchanged
  uint8_t BeginHour, BeginMinute, BeginSecond, EndHour, EndMinute, EndSecond;
};
static_assert(sizeof(CompactTimeSection) == 7);

bool IsDateSet(const DateTime& a, const DateTime& b);  // whether year, month and day are set (not 0) in both times
inline bool IsTimeRangeSet(DateTime start, DateTime end) { return IsDateSet(start, end); }

bool TimeIsAfter(const DateTime& a, const DateTime& b);
bool TimeIsNotBefore(const DateTime& a, const DateTime& b);
bool TimeIsEqual(const DateTime& a, const DateTime& b);
inline bool TimeIsBefore(const DateTime& a, const DateTime& b) { return TimeIsAfter(b, a); }
inline bool TimeIsNotAfter(const DateTime& a, const DateTime& b) { return TimeIsNotBefore(b, a); }
bool TimeBufferIsNotAfter(const void* a, const void* b);  // a and b point to a DateTime each, aligned or not
bool PackedTimeIsNotBefore(const PackedDateTime* a, const PackedDateTime* b);

uint32_t GetDaysInMonth(const DateTime& t, uint32_t month);  // 28 to 31, for the year of t; 0 for an invalid month
// Returns `to` minus `from` in seconds, for local times that are less than 68 years apart. Takes summer time into
// account.
int32_t SecondsBetween(const DateTime& from, const DateTime& to);
DateTime AddSecondsToTime(const DateTime& t, uint32_t seconds);  // ignores summer time: each day has 24 hours
void PackDateTime(const DateTime& t, PackedDateTime* packed);

// The Parse functions return 0, or -1 when a pointer is null or length is below 1. Otherwise length doesn't matter:
// text must have a terminator. When a number is missing in the text, they also return -1, except ParseTimeString, which
// returns 0.
int32_t ParsePackedTimeString(const char* text, int32_t length, PackedDateTime* t);        // "2024-05-07 08:30:05"
int32_t ParseCompactTimeSection(const char* text, int32_t length, CompactTimeSection* t);  // "8:00:00-18:30:00"
int32_t ParseTimeString(const char* text, int32_t length, DateTime* t);                    // "2024-05-07 08:30:05"
std::string FormatTimeString(const DateTime& t);                                           // "2024-5-7 8:30:5"

}  // namespace Quorin
