#include "Utils/split.h"

#include "check.h"

static std::string Items(CStrParse& list) {
  std::string all;
  for (uint64_t i = 0; i < list.Count(); ++i) all += "[" + list.GetItem(int(i)) + "]";
  return all;
}

TEST(Split, KeepsEmptyItems) {
  const struct {
    const char *text, *delimiter, *items;
  } cases[] = {
      {"a:b:c", ":", "[a][b][c]"},
      {"a::b", ":", "[a][][b]"},
      {":a", ":", "[][a]"},
      {"a:", ":", "[a][]"},
      {":", ":", "[][]"},
      {"a", ":", "[a]"},
      {"", ":", ""},
      {"a", "", ""},
      {" a\t: \r\n:b c ", ":", "[a][][b c]"},
      {"1:x&&2&&", "&&", "[1:x][2][]"},
      {"axbX", "x", "[a][bX][]"},
      {"a&&&", "&&", "[a][&][]"},
  };
  for (const auto& c : cases) {
    CStrParse list(c.text, c.delimiter);
    EXPECT_EQ(Items(list), c.items) << c.text;
    EXPECT_EQ(list.GetItem(9), "");
  }
  CStrParse list;
  list.SetTrim(false);
  EXPECT_TRUE(list.Parse(" a : b"));
  EXPECT_EQ(Items(list), "[ a ][ b]");
  list.SetDelimiter("&&");
  EXPECT_TRUE(list.Parse("1:a long name:2&&3"));
  list.SetDelimiter(":");
  EXPECT_TRUE(list.Parse(list.GetItem(0)));
  EXPECT_EQ(Items(list), "[1][a long name][2]");
}

TEST(Split, HandsOutOneItemAfterTheOther) {
  const std::string beyond = "Access Violation! Possibly a fatal error, check your code.";
  CStrParse list;
  EXPECT_TRUE(list.Parse("1:b"));
  EXPECT_EQ(list.GetItem(-1), "1");
  EXPECT_EQ(list.GetItem(1), "b");
  EXPECT_EQ(list.GetItem(-1), beyond);
  EXPECT_EQ(list.GetItemAsLong(0), 1);
  EXPECT_EQ(list.GetItem(-1), "b");
  EXPECT_EQ(list.GetItemAsLong(5), 0);
  EXPECT_FALSE(list.Parse(""));
  EXPECT_EQ(list.GetItem(-1), beyond);
}

TEST(Split, CutsItemsOffBuffers) {
  char text[] = "a&&long&&&&c", item[4];
  std::string items;
  while (!SplitAtDelimiter(text, item, text, "&&", 0, sizeof item)) items += Values(item, text) + "|";
  EXPECT_EQ(items, "a long&&&&c|lon &&c| c|c |");
  char rest[8];
  EXPECT_EQ(SplitAtDelimiter("a,b,c", item, rest, ",", 3, sizeof item), 0);
  EXPECT_EQ(Values(item, rest), "a b");
  EXPECT_EQ(SplitAtDelimiter("a", nullptr, rest, ",", 0, 4), -1000);

  const struct {
    const char* text;
    int length;
    const char* trimmed;
  } blanks[] = {{"  ab\t\r", 0, "4 ab"}, {" \n ", 0, "3 "}, {"a b", 0, "0 a b"}, {" abc", 3, "1 ab"}, {"", 0, "0 "}};
  for (const auto& c : blanks) {
    std::string to = c.text;
    const int removed = TrimBlanks(to.data(), c.length);
    EXPECT_EQ(Values(removed, to.c_str()), c.trimmed);
  }
}

TEST(Split, FillsSlots) {
  const struct {
    const char* text;
    int size, count;
    std::string slots;
  } cases[] = {{"a&&bb&&ccc", 9, 3, "a..bb.cc."},
               {"a&&bb&&ccc", 8, 2, "a..bb...."},
               {"a&&", 9, 2, "a........"},
               {"a", 2, 0, "........."},
               {"", 9, -1, "........."}};
  for (const auto& c : cases) {
    std::string slots(9, '\0');
    EXPECT_EQ(SplitToSlots(c.text, int(strlen(c.text)), slots.data(), c.size, 3), c.count) << c.text;
    for (char& b : slots) b = b ? b : '.';
    EXPECT_EQ(slots, c.slots);
  }
}
