#include "Utils/digest.h"

#include <cstdio>
#include <fstream>

#include "check.h"

TEST(Digest, WritesItsForms) {
  char hex[33] = {}, upper[33] = {}, password[9];
  Md5Hex("abc", 3, hex);
  Md5HexUpper("abc", 3, upper);
  MakeShortPasswordDigest(password, "abc");
  EXPECT_EQ(Values(hex, upper, password), "900150983cd24fb0d6963f7d28e17f72 900150983CD24FB0D6963F7D28E17F72 LkM7s2Ht");
}

TEST(Digest, ReadsFiles) {
  const std::string path = testing::TempDir() + "digest_test", bytes(5000, '\r');
  std::ofstream(path, std::ios::binary) << bytes;
  char ofFile[33] = {}, ofBytes[33] = {};
  EXPECT_TRUE(Md5FileHexUpper(path.c_str(), ofFile));
  Md5HexUpper(bytes.data(), bytes.size(), ofBytes);
  EXPECT_STREQ(ofFile, ofBytes);
  std::remove(path.c_str());
  EXPECT_FALSE(Md5FileHexUpper(path.c_str(), ofFile));
  EXPECT_FALSE(Md5FileHexUpper(testing::TempDir().c_str(), ofFile));  // opens, but can't be read
}
