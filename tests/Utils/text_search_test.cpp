#include "Utils/text_search.h"

#include "check.h"

TEST(TextSearch, ExtractsBetweenMarks) {
  const struct {
    const char* text;
    int32_t size;
    const char *rest, *value;
  } cases[] = {
      {"]a=[x]y]", 4, "x]y]", "x"}, {"a=[xyz]", 4, "xyz]", "xyz"}, {"a=[wxyz]", 4, nullptr, ""},  // one too long
      {"a=[x", 4, nullptr, "old"},  {"a=x]", 4, nullptr, "old"},   {"a=[x]", 0, nullptr, "old"}};
  for (const auto& c : cases) {
    char value[] = "old";
    EXPECT_EQ(Values(ExtractBetween(c.text, "=[", "]", value, c.size), value), Values(c.rest, c.value));
  }
}

TEST(TextSearch, FindsParts) {
  EXPECT_EQ(Values(FindLastOccurrence("a,b,c", ","), FindLastOccurrence("aaa", "aa"), FindLastOccurrence("a", ","),
                   FindLastOccurrence("a", ""), FindLastOccurrence(nullptr, "a")),
            ",c aaa null null null");
  EXPECT_EQ(Values(FindModuleName("viderovu.dll"), FindModuleName("C:\\/viderovu.dll"), FindModuleName("viderovu.dl"),
                   FindModuleName(nullptr)),
            "0 4 -1 -1");
  EXPECT_EQ(Values(IsSuccessText("successed"), IsSuccessText("Success"), IsSuccessText(nullptr)), "1 0 0");
}
