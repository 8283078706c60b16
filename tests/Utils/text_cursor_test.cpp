#include "Utils/text_cursor.h"

#include <functional>

#include "check.h"

// Compares the result of each step, and the position after it.
TEST(TextCursor, Moves) {
  using P = CStrParser;
  static int32_t commas[256] = {};
  commas[int(',')] = 1;
  const struct {
    const char* text;
    int from;
    std::function<int(P&)> step;
    const char* expected;
  } cases[] = {
      {"ab", 0, [](P& p) { return p.SetPos(10); }, "1 1"},
      {"ab", 1, [](P& p) { return p.SetPos(-3); }, "0 0"},
      {"", 0, [](P& p) { return p.SetPos(3); }, "0 0"},
      {"a\nb\n", 0, [](P& p) { return p.CountLines(); }, "2 0"},
      {"a\nb", 0, [](P& p) { return p.LineEnd(); }, "1 0"},
      {"a\nb", 2, [](P& p) { return p.LineEnd(); }, "2 2"},
      {"xaBab", 0, [](P& p) { return p.Find("ab"); }, "3 3"},
      {"xaBab", 0, [](P& p) { return p.FindNoCase("ab"); }, "1 1"},
      {"xab", 2, [](P& p) { return p.Find("ab"); }, "-1 2"},
      {"xab", 0, [](P& p) { return p.FindString("ab", 0, 2); }, "-1 0"},
      {"xab", 0, [](P& p) { return p.Find(""); }, "-1 0"},
      {"a\nb", 0, [](P& p) { return p.FindInLine("b"); }, "-1 0"},
      {"xAb", 1, [](P& p) { return p.CompareAtNoCase("ab"); }, "0 1"},
      {"xab", 1, [](P& p) { return p.CompareAt("ab"); }, "0 1"},
      {"xab", 2, [](P& p) { return p.CompareAt("b1"); }, "-1 2"},
      {"ab", 1, [](P& p) { return p.ExpectChar('b'); }, "2 2"},
      {"ab", 1, [](P& p) { return p.ExpectChar('a'); }, "-1 1"},
      {" \n", 0, [](P& p) { return p.SkipSpaces(); }, "2 2"},
      {" \n", 0, [](P& p) { return p.SkipSpacesInLine(); }, "1 1"},
      {"xyf1", 0, [](P& p) { return p.SkipToDigit(); }, "3 3"},
      {"xyf1", 0, [](P& p) { return p.SkipToHexDigit(); }, "2 2"},
      {"xyf", 0, [](P& p) { return p.SkipToDigit(); }, "-1 0"},
      {"ab\nc:", 0, [](P& p) { return p.SkipToCharInLine(':'); }, "-1 0"},
      {"ab\nc:", 0, [](P& p) { return p.SkipToChar(':'); }, "4 4"},
      {"ab\nc,", 0, [](P& p) { return p.SkipToCharOfTable(commas); }, "4 4"},
      {"ab\nc,", 0, [](P& p) { return p.SkipToCharOfTableInLine(commas); }, "2 2"},
      {"ab", 0, [](P& p) { return p.SkipToCharOfTable(nullptr); }, "-1 0"},
      {"a\nb", 0, [](P& p) { return p.SkipLine(); }, "2 2"},
      {"ab\n", 0, [](P& p) { return p.SkipLine(); }, "2 2"},
      {"a\nb", 0, [](P& p) { return p.NextLine(); }, "2 2"},
      {"ab\n", 1, [](P& p) { return p.NextLine(); }, "2 2"},
      {"ab", 1, [](P& p) { return p.NextLine(); }, "-1 1"},
      {"12.x", 0, [](P& p) { return p.NumberEnd(0, 3); }, "1 0"},
      {"-.5", 0, [](P& p) { return p.NumberEnd(0, 2); }, "-1 0"},
      {"1.25.3", 0, [](P& p) { return p.NumberEnd(0, 5); }, "3 0"},
      {"12", 0, [](P& p) { return p.NumberEnd(0, 2); }, "-1 0"},
  };
  for (const auto& c : cases) {
    CStrParser cursor(c.text);
    cursor.SetPos(c.from);
    const int result = c.step(cursor);
    EXPECT_EQ(Values(result, cursor.GetPos()), c.expected) << c.text << " " << &c - cases;
  }
  CStrParser cursor("a\0b", 3);
  EXPECT_EQ(cursor.SkipToChar('b'), 2);
  EXPECT_EQ(Values(cursor.GetSize(), cursor.CurrentChar(), cursor.PrevChar()), "3 98 0");
  EXPECT_EQ(cursor.Attach(nullptr), -1);
  EXPECT_EQ(Values(cursor.GetSize(), cursor.GetInt(), cursor.SkipSpaces(), cursor.LineEnd()), "0 -1 0 -1");
}

TEST(TextCursor, ReadsNumbers) {
  const struct {
    const char *text, *i, *u, *d, *hex;  // value, status, position
  } cases[] = {
      {"42 x", "42 0 2", "42 0 2", "42 0 2", "66 0 2"},
      {"-7", "-7 0 2", "0 -1 0", "-7 0 2", "0 0 0"},
      {"3.75;", "3 0 4", "3 0 4", "3.75 0 4", "3 0 1"},
      {"1fZ", "1 0 1", "1 0 1", "1 0 1", "31 0 2"},
      {"x", "-1 -1 0", "0 -1 0", "-1 -1 0", "0 0 0"},
      {"4294967295", "-1 -1 0", "4294967295 0 10", "4.29497e+09 0 10", "2492887701 0 10"},
      {"", "-1 -1 0", "0 -1 0", "-1 -1 0", "0 -1 0"},
  };
  for (const auto& c : cases) {
    const auto read = [&](auto get) {
      CStrParser cursor(c.text);
      const auto value = (cursor.*get)();
      return Values(value, cursor.GetStatus(), cursor.GetPos());
    };
    EXPECT_EQ(read(&CStrParser::GetInt), c.i) << c.text;
    EXPECT_EQ(read(&CStrParser::GetUInt), c.u) << c.text;
    EXPECT_EQ(read(&CStrParser::GetDouble), c.d) << c.text;
    EXPECT_EQ(read(&CStrParser::GetHex), c.hex) << c.text;
  }
}

TEST(TextCursor, ReadsWordsAndAddresses) {
  char word[6];
  CStrParser cursor("key=1;x ,lengthy");
  const auto until = [&] {
    const int length = cursor.GetUntilAnyOf(",;", word, sizeof word);
    return Values(length, word, cursor.GetPos());
  };
  EXPECT_EQ(until(), "5 key=1 6");
  EXPECT_EQ(until(), "2 x  9");
  EXPECT_EQ(until(), "7 lengt 16");
  EXPECT_EQ(until(), "0  16");
  cursor.SetPos(4);
  EXPECT_EQ(cursor.GetVisibleToken(word, sizeof word), 3);
  EXPECT_EQ(Values(word, cursor.Advance(99, nullptr, 0)), "1;x 9");

  const std::pair<const char*, const char*> cases[] = {{"10.0.0.1:80", "8 10.0.0.1 :80"},
                                                       {" 10.0.0.1 x", "8 10.0.0.1  x"},
                                                       {"[fe80::1]:80", "7 fe80::1 :80"},
                                                       {"fe80::1 x", "7 fe80::1  x"},
                                                       {"fe80::1%eth0 x", "12 fe80::1%eth0  x"},
                                                       {"[fe80::1%eth0]:80", "12 fe80::1%eth0 :80"},
                                                       {"gate.example:80", "12 gate.example :80"},
                                                       {"10.0.0.1.home:80", "13 10.0.0.1.home :80"},
                                                       {"cafe:80", "4 cafe :80"},
                                                       {"[fe80::1", "-1  [fe80::1"},
                                                       {":80", "-1  :80"},
                                                       {"abcdefghijklmnopqrst:1", "15 abcdefghijklmno :1"}};
  for (const auto& [text, expected] : cases) {
    char address[16];
    CStrParser from(text);
    const int length = from.GetAddress(address, sizeof address);
    EXPECT_EQ(Values(length, address, from.GetData() + from.GetPos()), expected);
  }
  EXPECT_EQ(CStrParser("10.0.0.1").GetAddress(word, 6), -1);
}
