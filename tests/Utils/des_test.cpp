#include "Utils/des.h"

#include "Utils/hex.h"
#include "check.h"

static std::string Encrypted(const std::string& text, const std::string& key) {
  char out[64], back[64];
  int32_t length = 0;
  EXPECT_TRUE(DesEncrypt(out, text.data(), int32_t(text.size()), key.data(), int32_t(key.size()), &length));
  EXPECT_TRUE(DesDecrypt(back, out, length, key.data(), int32_t(key.size())));
  std::string padded = text;
  padded.resize((text.size() + 7) / 8 * 8);
  EXPECT_EQ(std::string(back, length), padded);
  return BytesToHex({out, size_t(length)});
}

TEST(Des, EnciphersWithOneKeyOrTwo) {
  EXPECT_EQ(Encrypted("hello", "12345678"), "1C0D46225F7C77C0");
  EXPECT_EQ(Encrypted("hello", "12345678abcd"), "3221B5CBD0FDCF62");
  EXPECT_EQ(Encrypted("hello you", "1234567812345678"), Encrypted("hello you", "12345678"));
  EXPECT_EQ(Encrypted("hello", "12345678abcdefghijkl"), Encrypted("hello", "12345678abcdefgh"));

  int32_t length = 0;
  char block[8] = {};
  EXPECT_FALSE(DesEncrypt(block, block, 8, block, 0, &length));
  EXPECT_FALSE(DesDecrypt(block, block, 7, block, 8));
}
