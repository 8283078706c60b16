#include "Utils/text.h"

#include "check.h"

TEST(Texts, HoldVersions) {
  const std::string lengthy(32, '1');
  const std::pair<std::string, std::string> cases[] = {
      {"3.7", "0 196615"},      {"3.7.9", "0 196615"},       {"3", "0 0"}, {"3.", "0 196608"}, {"", "-1 5"},
      {lengthy + ".1", "-1 0"}, {"1." + lengthy, "-1 65536"}};
  for (const auto& [text, expected] : cases) {
    uint32_t version = 5;
    const int result = ParseVersionText(text.c_str(), int(text.size()), &version);
    EXPECT_EQ(Values(result, version), expected) << text;
  }
}

TEST(Texts, EndWithWholeCharacters) {
  const struct {
    const char* text;
    int length, result;
    const char* left;
  } cases[] = {{"ab\xE4\xBD", 0, 1, "ab"},     {"ab\xE4", 0, 0, "ab"},   {"ab\xC3\xA9", 0, 1, "ab\xC3\xA9"},
               {"abcdefgh", 0, 8, "abcdefgh"}, {"a\xC3\xA9", 2, 0, "a"}, {"a\xC3", 9, 0, "a\xC3"},
               {"a\xC3", -1, -1, "a\xC3"}};
  for (const auto& c : cases) {
    std::string text = c.text;
    EXPECT_EQ(TrimUtf8Tail(text.data(), c.length), c.result) << c.text;
    EXPECT_STREQ(text.c_str(), c.left);
  }
}

TEST(Text, ComparesWithoutCase) {
  EXPECT_EQ(StrCaseCompare("VideoAnalyseRule", "videoanalyserule"), 0);
  EXPECT_EQ(StrNCaseCompare("Alarm", "AlarmLocal", 5), 0);
  EXPECT_LT(StrNCaseCompare("Alarm", "AlarmLocal", 6), 0);
  EXPECT_GT(StrCaseCompare("\xc3", "c"), 0);
}

TEST(Text, ChangesAndFormats) {
  char text[40] = "aZ-5\xe4";
  EXPECT_STREQ(StrToUpper(text), "AZ-5\xe4");
  EXPECT_STREQ(StrToLower(text), "az-5\xe4");
  EXPECT_STREQ(StrReverse(text),
               "\xe4"
               "5-za");
  EXPECT_STREQ(StrReverse(nullptr), "");
  for (const auto& [value, base, expected] : std::vector<std::tuple<int, int, const char*>>{
           {0, 10, "0"}, {1234, 10, "1234"}, {INT32_MIN, 10, "-2147483648"}, {255, 16, "ff"}})
    EXPECT_STREQ(IntToString(value, text, base), expected);
  EXPECT_EQ(FormatString(text, 4, "%s", "0123456789"), 10);
  EXPECT_STREQ(text, "012");
  char* copy = StrDuplicate(text);
  EXPECT_STREQ(copy, "012");
  free(copy);
}
