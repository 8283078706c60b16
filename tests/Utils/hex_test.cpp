#include "Utils/hex.h"

#include "Utils/byte_order.h"
#include "check.h"

TEST(Hex, WritesDigits) {
  std::string text = "old";
  EXPECT_TRUE(BytesToHexString("\x01\xaf", 2, true, text));
  AppendHexLower("\x01\xaf", 2, text);
  AppendHexLower(nullptr, 2, text);
  EXPECT_EQ(text, "01AF01af");
  EXPECT_FALSE(BytesToHexString("", 0, true, text));
  EXPECT_FALSE(BytesToHexString(nullptr, 1, true, text));

  char buffer[] = "-----";
  EXPECT_EQ(BytesToHexLower("\x01\xaf", 2, buffer, 4), 1);
  EXPECT_STREQ(buffer, "-----");
  EXPECT_EQ(BytesToHexLower("\x01\xaf", 2, buffer, 5), 0);
  EXPECT_STREQ(buffer, "01af");
  EXPECT_EQ(Values(HexDigitOfNibble(15, true), HexDigitOfNibble(10, false), HexDigitOfNibble(16, true)), "70 97 0");
}

TEST(ByteOrder, PutsAndGets) {
  const struct {
    bool little;
    std::vector<uint8_t> four, two;
    int16_t ff7f;
  } cases[] = {{true, {4, 3, 2, 0x81}, {4, 3}, 32767}, {false, {0x81, 2, 3, 4}, {3, 4}, -129}};
  for (const auto& c : cases) {
    std::vector<uint8_t> four(4), two(2);
    PutUInt32(0x81020304, four.data(), c.little);
    PutUInt16(0x81020304, two.data(), c.little);
    EXPECT_EQ(four, c.four);
    EXPECT_EQ(two, c.two);
    EXPECT_EQ(GetUInt32(four.data(), c.little), 0x81020304);
    const uint8_t bytes[] = {0xff, 0x7f};
    EXPECT_EQ(GetInt16(bytes, c.little), c.ff7f);
  }
}
