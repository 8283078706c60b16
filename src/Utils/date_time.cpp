#include "Utils/date_time.h"

#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <utility>

#include "Utils/clock.h"

namespace Quorin {

// Combines three numbers into one, so that dates and times can be compared: 2024, 5, 7 becomes 20240507.
static int32_t SortKey(int32_t a, int32_t b, int32_t c) {
  return int32_t(uint32_t(a) * 10000 + uint32_t(b) * 100 + uint32_t(c));
}
static std::pair<int32_t, int32_t> SortKey(const DateTime& t) {
  return {SortKey(t.Year, t.Month, t.Day), SortKey(t.Hour, t.Minute, t.Second)};
}

bool IsDateSet(const DateTime& a, const DateTime& b) {
  return a.Year && a.Month && a.Day && b.Year && b.Month && b.Day;
}

bool TimeIsAfter(const DateTime& a, const DateTime& b) { return SortKey(a) > SortKey(b); }
bool TimeIsNotBefore(const DateTime& a, const DateTime& b) { return SortKey(a) >= SortKey(b); }
bool TimeIsEqual(const DateTime& a, const DateTime& b) { return SortKey(a) == SortKey(b); }

bool TimeBufferIsNotAfter(const void* a, const void* b) {
  DateTime times[2];
  std::memcpy(&times[0], a, sizeof(DateTime));
  std::memcpy(&times[1], b, sizeof(DateTime));
  return !TimeIsAfter(times[0], times[1]);
}

static DateTime Unpack(const PackedDateTime& t) {
  const int32_t year = 2000 + t.Year, month = t.Month, day = t.Day;
  if (t.Hour == 24) return {year, month, day, 23, 59, 59};
  return {year, month, day, int32_t(t.Hour), int32_t(t.Minute), int32_t(t.Second)};
}
bool PackedTimeIsNotBefore(const PackedDateTime* a, const PackedDateTime* b) {
  return TimeIsNotBefore(Unpack(*a), Unpack(*b));
}

uint32_t GetDaysInMonth(const DateTime& t, uint32_t month) {
  static constexpr uint8_t Days[] = {31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
  if (month - 1 > 11) return 0;
  const uint32_t year = t.Year;
  const bool isLeapYear = (year % 4 == 0 && year % 100) || year % 400 == 0;
  return Days[month - 1] + (month == 2 && isLeapYear);
}

int32_t SecondsBetween(const DateTime& from, const DateTime& to) {
  return int32_t(LocalSeconds(to) - LocalSeconds(from));
}

DateTime AddSecondsToTime(const DateTime& t, uint32_t seconds) {
  const uint32_t second = t.Second + seconds, minute = t.Minute + second / 60, hour = t.Hour + minute / 60;
  uint32_t year = t.Year, month = t.Month, day = t.Day + hour / 24;
  DateTime result = {t.Year, t.Month, 0, int32_t(hour % 24), int32_t(minute % 60), int32_t(second % 60)};
  for (uint32_t days = GetDaysInMonth(result, month); day > days; days = GetDaysInMonth(result, month)) {
    day -= days;
    if (++month > 12) {
      month -= 12;
      ++year;
    }
    result.Year = int32_t(year);
  }
  result.Month = int32_t(month);
  result.Day = int32_t(day);
  return result;
}

void PackDateTime(const DateTime& t, PackedDateTime* packed) {
  packed->Second = uint32_t(t.Second);
  packed->Minute = uint32_t(t.Minute);
  packed->Hour = uint32_t(t.Hour);
  packed->Day = uint32_t(t.Day);
  packed->Month = uint32_t(t.Month);
  packed->Year = uint32_t(t.Year) - 2000;
}

int32_t ParsePackedTimeString(const char* text, int32_t length, PackedDateTime* packed) {
  if (!text || length <= 0 || !packed) return -1;
  DateTime t;
  if (std::sscanf(text, "%d-%d-%d %d:%d:%d", &t.Year, &t.Month, &t.Day, &t.Hour, &t.Minute, &t.Second) < 6) return -1;
  PackDateTime(t, packed);
  return 0;
}

int32_t ParseCompactTimeSection(const char* text, int32_t length, CompactTimeSection* t) {
  if (!text || length <= 0 || !t) return -1;
  int n[6];
  if (std::sscanf(text, "%d:%d:%d-%d:%d:%d", &n[0], &n[1], &n[2], &n[3], &n[4], &n[5]) < 6) return -1;
  *t = {t->Enable, uint8_t(n[0]), uint8_t(n[1]), uint8_t(n[2]), uint8_t(n[3]), uint8_t(n[4]), uint8_t(n[5])};
  return 0;
}

// Removes the last separator and everything behind it from text, and returns the number that stood there. Without a
// separator, returns the number at the beginning of text and leaves text unchanged.
static int32_t TakeLastNumber(std::string& text, char separator) {
  const size_t end = text.rfind(separator);
  if (end == std::string::npos) return std::atoi(text.c_str());
  const int32_t number = std::atoi(text.c_str() + end + 1);
  text.resize(end);
  return number;
}

int32_t ParseTimeString(const char* text, int32_t length, DateTime* t) {
  if (!text || length <= 0 || !t) return -1;
  std::string date = text, time = date;
  if (const size_t blank = date.rfind(' '); blank != std::string::npos) {
    time.erase(0, blank + 1);
    date.resize(blank);
  }
  for (int32_t* number : {&t->Day, &t->Month, &t->Year}) *number = TakeLastNumber(date, '-');
  for (int32_t* number : {&t->Second, &t->Minute, &t->Hour}) *number = TakeLastNumber(time, ':');
  return 0;
}

std::string FormatTimeString(const DateTime& t) {
  char text[63];
  std::snprintf(text, sizeof text, "%d-%d-%d %d:%d:%d", t.Year, t.Month, t.Day, t.Hour, t.Minute, t.Second);
  return text;
}

}  // namespace Quorin
