#include "Utils/md5.h"

#include "check.h"

static std::string Hex(Utils::CMd5& md5) {
  char text[34] = {};
  text[32] = '|';  // stays
  md5.hex(text);
  return text;
}

TEST(Md5, DigestsOneTextAfterTheOther) {
  const std::string empty = "d41d8cd98f00b204e9800998ecf8427e|", abc = "900150983cd24fb0d6963f7d28e17f72|";
  Utils::CMd5 md5;
  EXPECT_EQ(Hex(md5), empty);
  for (const char* letter : {"a", "b", "c"}) md5.update(letter, 1);
  EXPECT_EQ(Hex(md5), abc);
  md5.update(nullptr, 5);
  md5.update("x", 0);
  EXPECT_EQ(Hex(md5), abc);
  md5.update("abc", 3);
  EXPECT_EQ(Hex(md5), abc);
  md5.update("x", 1);
  md5.init();
  EXPECT_EQ(Hex(md5), empty);

  md5.final(nullptr);
  md5.hex(nullptr);
}
