/*
 * Checks the list of sense method names: letter case is ignored, and an unknown name or a number
 * becomes -1 but keeps its place. At most 16 codes are kept, and a value that is not a list gives
 * a count of 0.
 */
#include "config/alarm/sense_method.h"

#include "check.h"

TEST(SenseMethod, ReadInAnyCase) {
  SenseMethodList r;
  Read(Tree(R"(["doormagnetism","lockTongue","Lock",7])"), r);
  EXPECT_EQ(Values(r.Count, r.Codes[0], r.Codes[1], r.Codes[2], r.Codes[3]), "4 0 46 -1 -1");
  Read(Tree(ListOf(20, R"("Oil")")), r);
  EXPECT_EQ(Values(r.Count, r.Codes[15]), "16 18");
  Read(Tree(R"("Oil")"), r);
  EXPECT_EQ(r.Count, 0);
}
