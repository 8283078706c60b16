// Compares dates and times, calculates with them and reads and writes them as texts with plain numbers.
#pragma once
#include <string>

#include "Utils/times.h"

namespace Quorin {

struct PackedDateTime {
  uint32_t Second : 6, Minute : 6;
  uint32_t Hour : 5;  // 24 is the end of the day
  uint32_t Day : 5, Month : 4;
  uint32_t Year : 6;  // since 2000
};
static_assert(sizeof(PackedDateTime) == 4);

struct CompactTimeSection {
  uint8_t Enable;  // its owner's
  uint8_t BeginHour, BeginMinute, BeginSecond, EndHour, EndMinute, EndSecond;
};
static_assert(sizeof(CompactTimeSection) == 7);

// Whether both have a date.
bool IsDateSet(const DateTime& a, const DateTime& b);
inline bool IsTimeRangeSet(DateTime start, DateTime end) { return IsDateSet(start, end); }

bool TimeIsAfter(const DateTime& a, const DateTime& b);
bool TimeIsNotBefore(const DateTime& a, const DateTime& b);
bool TimeIsEqual(const DateTime& a, const DateTime& b);
inline bool TimeIsBefore(const DateTime& a, const DateTime& b) { return TimeIsAfter(b, a); }
inline bool TimeIsNotAfter(const DateTime& a, const DateTime& b) { return TimeIsNotBefore(b, a); }
bool TimeBufferIsNotAfter(const void* a, const void* b);  // two DateTime at any address
bool PackedTimeIsNotBefore(const PackedDateTime* a, const PackedDateTime* b);

uint32_t GetDaysInMonth(const DateTime& year, uint32_t month);  // 0 for none of the twelve
int32_t SecondsBetween(const DateTime& from, const DateTime& to);
DateTime AddSecondsToTime(const DateTime& t, uint32_t seconds);
void PackDateTime(const DateTime& t, PackedDateTime* packed);

// These read up to the text's end and give 0, or -1 without a text, a length above 0 or a place for the result.
int32_t ParsePackedTimeString(const char* text, int32_t length, PackedDateTime* t);        // -1 if a number lacks, too
int32_t ParseCompactTimeSection(const char* text, int32_t length, CompactTimeSection* t);  // the same
int32_t ParseTimeString(const char* text, int32_t length, DateTime* t);

std::string FormatTimeString(const DateTime& t);  // "2024-5-7 8:30:5"

}  // namespace Quorin
