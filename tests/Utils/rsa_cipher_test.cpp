#include "Utils/rsa_cipher.h"

#include <cryptopp/integer.h>

#include "check.h"

TEST(RsaCipher, EnciphersBlockByBlock) {
  const struct {
    int selector;
    size_t length, digits;
  } cases[] = {{0, 0, 0}, {0, 117, 256}, {0, 200, 512}, {1, 86, 256}, {1, 200, 768}};
  for (const auto& c : cases) {
    CRsaCipher rsa(1024, c.selector);
    const std::string text(c.length, 'x');
    std::string hex = rsa.Encrypt(text);
    EXPECT_EQ(hex.size(), c.digits);
    EXPECT_EQ(hex.find_first_not_of("0123456789ABCDEF"), hex.npos);
    EXPECT_EQ(rsa.Encrypt(text) == hex, text.empty());  // the padding is random
    for (char& digit : hex) digit = char(std::tolower(digit));
    EXPECT_EQ(rsa.Decrypt(hex), text);
    if (text.empty()) continue;
    EXPECT_EQ(rsa.Decrypt(hex.substr(2)), "");
    hex[40] ^= 1;
    EXPECT_NE(rsa.Decrypt(hex), text);
  }
}

TEST(RsaCipher, GivesNothingForKeysThatAreNone) {
  using CryptoPP::Integer;
  const struct {
    int selector;
    Integer n;
  } cases[] = {{0, 0},
               {1, 1},
               {0, -5},
               {0, Integer::Power2(87) + 1},
               {0, -Integer::Power2(1023)},
               {1, Integer::Power2(327) + 1},
               {1, Integer::Power2(335) + 1}};
  for (const auto& c : cases) {
    CRsaCipher rsa(1024, c.selector);
    rsa.SetPublicKey(c.n, 65537);
    EXPECT_EQ(rsa.Encrypt("text"), "") << c.n;
  }
  CRsaCipher none(Integer(15), Integer(4), Integer(5), 0);
  EXPECT_EQ(none.Decrypt("00"), "");
}
