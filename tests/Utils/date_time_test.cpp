#include "Utils/date_time.h"

#include "check.h"

namespace {

DateTime At(const char* text) {
  DateTime t = {};
  EXPECT_EQ(ParseTimeString(text, 1, &t), 0);
  return t;
}

TEST(DateTimes, AreOrdered) {
  const char* const times[] = {"2022-12-31 23:59:59", "2023-5-1 23:59:59", "2023-5-2 0:0:0", "2023-5-2 0:1:0"};
  for (const char* a : times) {
    for (const char* b : times) {
      const DateTime x = At(a), y = At(b);
      const int order = std::strcmp(a, b);
      EXPECT_EQ(Values(TimeIsBefore(x, y), TimeIsNotAfter(x, y), TimeIsEqual(x, y), TimeIsNotBefore(x, y),
                       TimeIsAfter(x, y), TimeBufferIsNotAfter(&x, &y)),
                Values(order<0, order <= 0, order == 0, order >= 0, order> 0, order <= 0))
          << a << ", " << b;
    }
  }
  EXPECT_TRUE(IsDateSet(At("2023-5-1 0:0:0"), At("2023-5-2 0:0:0")));
  EXPECT_FALSE(IsTimeRangeSet(At("2023-5-1 0:0:0"), At("0-0-0 8:0:0")));
}

TEST(DateTimes, GrowBySeconds) {
  const struct {
    const char* from;
    uint32_t seconds;
    const char* to;
  } cases[] = {
      {"2023-1-31 23:59:59", 1, "2023-2-1 0:0:0"},     {"2023-12-31 23:59:30", 45, "2024-1-1 0:0:15"},
      {"2024-2-28 12:0:0", 86400, "2024-2-29 12:0:0"}, {"2023-2-28 12:0:0", 86400, "2023-3-1 12:0:0"},
      {"2023-6-15 1:2:3", 0, "2023-6-15 1:2:3"},       {"2023-12-1 0:0:0", 366 * 86400, "2024-12-1 0:0:0"},
      {"1900-2-28 0:0:0", 86400, "1900-3-1 0:0:0"},    {"2000-2-28 0:0:0", 86400, "2000-2-29 0:0:0"},
  };
  for (const auto& c : cases) EXPECT_EQ(FormatTimeString(AddSecondsToTime(At(c.from), c.seconds)), c.to) << c.from;
  EXPECT_EQ(Values(GetDaysInMonth({}, 0), GetDaysInMonth({}, 13)), "0 0");
  EXPECT_EQ(SecondsBetween(At("2024-1-1 0:0:10"), At("2024-1-2 0:0:0")), 86390);
  EXPECT_EQ(SecondsBetween(At("2024-1-2 0:0:0"), At("2024-1-1 0:0:10")), -86390);
}

TEST(DateTimes, ArePacked) {
  const auto pack = [](const char* text) {
    PackedDateTime packed;
    PackDateTime(At(text), &packed);
    return packed;
  };
  const auto word = [](const PackedDateTime& packed) {
    uint32_t bits;
    std::memcpy(&bits, &packed, sizeof bits);
    return bits;
  };
  EXPECT_EQ(word(pack("2063-5-7 8:30:6")), 63u << 26 | 5 << 22 | 7 << 17 | 8 << 12 | 30 << 6 | 6);
  EXPECT_EQ(word(pack("2064-0-0 0:0:0")), 0u);
  const PackedDateTime end = pack("2024-5-7 24:0:0"), last = pack("2024-5-7 23:59:59"), next = pack("2024-5-8 0:0:0");
  EXPECT_TRUE(PackedTimeIsNotBefore(&end, &last) && PackedTimeIsNotBefore(&last, &end));
  EXPECT_FALSE(PackedTimeIsNotBefore(&end, &next));

  PackedDateTime read = next;
  EXPECT_EQ(ParsePackedTimeString("2024-05-07 23:59", 16, &read), -1);
  EXPECT_EQ(word(read), word(next));
  EXPECT_EQ(ParsePackedTimeString("2024-05-07 23:59:59", 19, &read), 0);
  EXPECT_EQ(word(read), word(last));
}

TEST(DateTimes, AreReadFromTexts) {
  const std::pair<const char*, const char*> cases[] = {
      {"2024-05-07 08:30:05", "2024-5-7 8:30:5"},
      {"2024-05-07", "2024-5-7 2024:2024:2024"},
      {"2024-5 8:30", "2024-2024-5 8:8:30"},
      {"", "0-0-0 0:0:0"},
  };
  for (const auto& [text, expected] : cases) EXPECT_EQ(FormatTimeString(At(text)), expected) << text;
  DateTime t;
  EXPECT_EQ(
      Values(ParseTimeString(nullptr, 1, &t), ParseTimeString("2024", 0, &t), ParseTimeString("2024", 4, nullptr)),
      "-1 -1 -1");

  CompactTimeSection s = {7};
  EXPECT_EQ(ParseCompactTimeSection("8:00-18:30", 10, &s), -1);
  EXPECT_EQ(ParseCompactTimeSection("8:01:02-18:30:59", 16, &s), 0);
  EXPECT_EQ(Values(s.Enable, s.BeginHour, s.BeginMinute, s.BeginSecond, s.EndHour, s.EndMinute, s.EndSecond),
            "7 8 1 2 18 30 59");
}

}  // namespace
