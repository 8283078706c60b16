#include "Utils/stored_key.h"

#include "Utils/crypto_util.h"
#include "Utils/hex.h"
#include "Utils/pbkdf2.h"
#include "Utils/random.h"
#include "check.h"

TEST(Pbkdf2, DerivesKeys) {
  PBKDF2Algorithm algorithm;
  std::string key = "kept";
  EXPECT_EQ(algorithm.DeriveKey({10, 0, "password", "salt"}, key), -1);
  EXPECT_EQ(algorithm.DeriveKey({10, 500, "", "salt"}, key), -1);
  EXPECT_EQ(algorithm.DeriveKey({10, 500, "password", ""}, key), -1);
  algorithm.SetKeyLength(-1);
  EXPECT_EQ(algorithm.DeriveKey({10, 500, "password", "salt"}, key), -1);
  EXPECT_EQ(key, "kept");
  algorithm.SetKeyLength(20);
  EXPECT_EQ(algorithm.DeriveKey({10, 4096, "password", "salt"}, key), 0);
  EXPECT_EQ(BytesToHex(key), "C5E478D59288C841AA530DB6845C4C8D962893A0");
}

TEST(StoredKey, IsDeciphered) {
  const char* const salt = "000102030405060708090a0b0c0d0e0f";
  std::string derived, iv(16, 7), enciphered, base64;
  ASSERT_EQ(
      PBKDF2Algorithm().DeriveKey(
          {10, 500, std::string("abc\0", 4), std::string("\0\1\2\3\4\5\6\7\10\11\12\13\14\15\16\17", 16)}, derived),
      0);
  ASSERT_TRUE(AesEncrypt({derived, 2, 1, iv}, std::string("secret\0xyz", 10), enciphered));
  ASSERT_TRUE(CBase64Codec().Encode(enciphered, base64));
  const StoredKey stored = {"abc", salt, "07070707070707070707070707070707", base64.c_str()};

  const struct {
    int length;
    std::string buffer;
  } cases[] = {{12, std::string("secret\0\0\0\0..", 12)}, {3, "sec........."}};
  for (const auto& c : cases) {
    std::string buffer(12, '.');
    EXPECT_EQ(DecryptStoredKey(stored, buffer.data(), c.length), 0);
    EXPECT_EQ(buffer, c.buffer);
  }
  char buffer[16];
  EXPECT_EQ(DecryptStoredKey(stored, nullptr, 16), -1);
  EXPECT_EQ(DecryptStoredKey(stored, buffer, 0), -1);
  EXPECT_EQ(DecryptStoredKey(stored, buffer, -1), -1);
  EXPECT_EQ(DecryptStoredKey({"abc", salt, salt, ""}, buffer, 16), -1);
  EXPECT_EQ(DecryptStoredKey({"", "", "", ""}, buffer, 16), -1);
}

TEST(Random, MakesKeysOfTheRightLength) {
  const std::string key = GenerateRandomString(40);
  EXPECT_EQ(key.size(), 40u);
  EXPECT_NE(GenerateRandomString(40), key);
  EXPECT_EQ(GenerateRandomString(0), "");
  EXPECT_FALSE(RandomNumberGenerator().Generate(nullptr, 5));
  const struct { int flags, type, length; } cases[] = {{4, 1, 24}, {2, 2, 32}, {6, 3, 16}, {1, 2, 16}, {0, 1, 16}};
  for (const auto& c : cases) EXPECT_EQ(TruncateKeyForCipher(key, c.flags, c.type), key.substr(0, c.length));
  EXPECT_EQ(TruncateKeyForCipher("short", 2, 2), "short");
}
