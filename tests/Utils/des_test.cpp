#include "Utils/des.h"

#include "Utils/digest.h"
#include "Utils/hex.h"
#include "check.h"

static std::string Encrypted(const std::string& text, const std::string& key) {
  char out[256], back[256];
  int32_t length = 0;
  EXPECT_TRUE(DesEncrypt(out, text.data(), int32_t(text.size()), key.data(), int32_t(key.size()), &length));
  EXPECT_TRUE(DesDecrypt(back, out, length, key.data(), int32_t(key.size())));
  std::string padded = text;
  padded.resize((text.size() + 7) / 8 * 8);
  EXPECT_EQ(std::string(back, length), padded);
  return BytesToHex({out, size_t(length)});
}

TEST(Des, EnciphersWithOneKeyOrTwo) {
  EXPECT_EQ(Encrypted("hello", "12345678"), "7333DF43F79E63E5");
  EXPECT_EQ(Encrypted("hello", "12345678abcd"), "374D122F518E2ED2");
  EXPECT_EQ(Encrypted("hello you", "1234567812345678"), Encrypted("hello you", "12345678"));
  EXPECT_EQ(Encrypted("hello", "12345678abcdefghijkl"), Encrypted("hello", "12345678abcdefgh"));

  std::string all;  // long enough for every number in the tables to matter
  for (int i = 1; i < 249; ++i) all += char(i);
  const std::string digits = Encrypted(all, "12345678");
  char digest[33] = {};
  Md5Hex(digits.data(), uint32_t(digits.size()), digest);
  EXPECT_STREQ(digest, "40c13634fe0798aac6248a60620ca4be");

  int32_t length = 0;
  char block[8] = {};
  EXPECT_FALSE(DesEncrypt(block, block, 8, block, 0, &length));
  EXPECT_FALSE(DesDecrypt(block, block, 7, block, 8));
}
