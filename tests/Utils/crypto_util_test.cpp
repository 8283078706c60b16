/*
 * Checks encryption of texts and pictures with AES and SM4, and the wrapping of the session key
 * with a device's public key. EncryptData yields the cipher's name, the wrapped key as salt and
 * the Base64 content; the test unwraps the salt with the private key and decrypts the content with
 * a second object. Failures must leave the output as it was. The SM4 and picture cases load
 * OpenSSL before they create a cipher.
 */
#include "Utils/crypto_util.h"

#include <cryptopp/integer.h>

#include "TPLayer/check_openssl.h"
#include "Utils/rsa_cipher.h"

// A device's key pair.
static const std::string N = "ED6FCF96BC0059D3AAA301A5D4EDC365ED99BE688B7C7775826C35ECF9D22418BCD7C00F9B1F4EABD2A15D957"
                             "34E272A1612194148609500"
                             "C52FE5F05961296C2C34D9E369C54AFAC419FF029BE8E0C84859ECA5C10FF513DC880678C18248BF29D14B186"
                             "6561021B0022DBD46ACE67D"
                             "F99157A39460AB147797532D3D00C8D1",
                         E = "10001",
                         D = "061ACAD6904CDE02602FC2BA15C86B2EB2B6323C13E2065C42173027C0A09387034BF4C731F0D31FFDD1624B9"
                             "6645B036CFFD82062910123"
                             "BCEE27564FA5FCDF9B7030B999EF538904480252C7010C86F1B49D22360BECBDE06015FCCDE1EBA4FC7745F34"
                             "D16929CEA399941D336249D"
                             "B0A80D29690AC76002CB597ECCCA1A75";
static std::string Unwrapped(const std::string& salt, int selector) {
  // The appended h makes Crypto++ read the digits as hexadecimal.
  const auto number = [](const std::string& hex) { return CryptoPP::Integer((hex + "h").c_str()); };
  return CRsaCipher(number(N), number(D), number(E), selector).Decrypt(salt);
}

TEST(CryptoUtil, EnciphersWithAes) {
  const std::string key = "0123456789abcdef", text = "twenty letters long.";
  // The 20 letters are padded to two blocks, 32 bytes, which makes 44 Base64 characters. Padding 1
  // fills with zeros that remain after decryption, hence length 32, while padding 2 is removed
  // again and gives 20. Flag 4 wins over the others, as 7 shows, and also changes the selector
  // needed to unwrap the key. A key of 32 characters turns 128 into 256.
  const struct {
    int flags;
    std::string key;
    int padding;
    const char* cipher;
    int mode, selector;
    size_t digits, length;
  } cases[] = {
      {0, key, 1, "AES-128", 0, 0, 44, 32},        {1, key, 2, "AES-128", 0, 0, 44, 20},
      {2, key, 1, "RPAC-128", 1, 0, 44, 32},       {7, key, 1, "ROAE-128", 0, 1, 44, 32},
      {4, key + key, 2, "ROAE-256", 0, 1, 44, 20},
  };
  for (const auto& c : cases) {
    CCryptoUtilAES util(c.flags);
    util.SetKey(c.key);
    util.SetPadding(c.padding);
    util.SetCipherMode(2);  // has no effect: the flags choose the mode
    CipherTextParts parts, again;
    ASSERT_TRUE(util.EncryptData(text, N, E, parts));
    EXPECT_EQ(Values(parts.cipher.c_str(), parts.content.size()), Values(c.cipher, c.digits));
    EXPECT_EQ(Unwrapped(parts.salt, c.selector), c.key);
    // An empty text succeeds with empty content, and the salt is the same as before for the same
    // key.
    ASSERT_TRUE(util.EncryptData("", N, E, again));
    EXPECT_EQ(again.content, "");
    EXPECT_EQ(again.salt, parts.salt);

    // Built without flags, this object does follow SetCipherMode, so the mode has to match the one
    // the flags chose above.
    CCryptoUtilAES peer;
    peer.SetKey(c.key);
    peer.SetPadding(c.padding);
    peer.SetCipherMode(c.mode);
    std::string back;
    ASSERT_TRUE(peer.DecryptData(parts.content, back));
    std::string padded = text;
    padded.resize(c.length);
    EXPECT_EQ(back, padded);
  }
}

TEST(CryptoUtil, FailsWithoutTouchingTheOutput) {
  CCryptoUtilAES util(4);
  CipherTextParts parts = {"kept", "", ""};
  util.SetKey("0123456789abcdef");
  EXPECT_FALSE(util.EncryptData("text", "", E, parts));
  EXPECT_FALSE(util.EncryptData("text", "FFFF", E, parts));  // a modulus too short to encrypt anything
  EXPECT_FALSE(util.EncryptData("text", "", "", parts));
  // Ten bytes are no AES key length; 16, 24 or 32 are needed.
  util.SetKey("0123456789");
  EXPECT_FALSE(util.EncryptData("text", N, E, parts));
  EXPECT_EQ(parts.salt, "kept");

  std::string out = "kept";
  util.SetKey("0123456789abcdef");
  EXPECT_FALSE(util.DecryptData("", out));
  EXPECT_FALSE(util.DecryptData("YWJj", out));  // not a whole block
  util.SetPadding(2);
  EXPECT_FALSE(util.DecryptData("YWJjZGVmZ2hpamtsbW5vcA==", out));  // without the padding of PKCS #7
  util.SetCipherMode(2);
  util.SetIV("fedcba9876543210");
  EXPECT_FALSE(util.DecryptRawEx("bytes", out));  // OFB can't be padded
  // Padding 1 is allowed with OFB, so what fails now is the IV, which has to fill a block of 16
  // bytes.
  util.SetPadding(1);
  util.SetIV("short");
  EXPECT_FALSE(util.DecryptRawEx("bytes", out));
  EXPECT_EQ(out, "kept");
}

TEST(CryptoUtil, DeciphersPictures) {
  ASSERT_TRUE(LoadOpenssl());
  for (int algorithm : {0, 1}) {
    const std::unique_ptr<CCryptoUtil> util(CreateCryptoUtil(algorithm, 1));
    util->SetKey("0123456789abcdef");
    util->SetIV("fedcba9876543210");
    util->SetCipherMode(2);
    std::string out, back;
    // OFB combines the data with a key stream, so decrypting plain bytes encrypts them and a
    // second pass restores them. The length stays at 23, and both passes must start from the same
    // IV.
    EXPECT_TRUE(util->DecryptRaw("a picture of some bytes", out));
    EXPECT_EQ(out.size(), 23u);
    EXPECT_TRUE(util->DecryptRawEx(out, back));
    EXPECT_EQ(back, "a picture of some bytes");
    EXPECT_FALSE(util->DecryptRawEx("", back));
  }
  // Only algorithms 0 and 1 exist; others give a null pointer.
  EXPECT_EQ(CreateCryptoUtil(2, 1), nullptr);
}

TEST(CryptoUtil, EnciphersWithSm4) {
  ASSERT_TRUE(LoadOpenssl());
  CCryptoUtilSM util(2);
  util.SetKey("0123456789abcdef");
  CipherTextParts parts;
  ASSERT_TRUE(util.EncryptData("text", "24bc58e4449202f7805b3ecb9c924eb6c64e8f8e4b2dc021924c56698747bac8",
                               "b0eb9a9cb82127e730fc8f868371ac273f5ecdd53ee079ddf644e75350614957", parts));
  EXPECT_EQ(parts.cipher, "SM4_OFB_NOPADDING");
  std::string back;
  // The same object decrypts its own output, so key and settings must survive EncryptData.
  EXPECT_TRUE(util.DecryptData(parts.content, back));
  EXPECT_EQ(back, "text");
  util.SetKey2("");
  EXPECT_FALSE(util.EncryptData("text", "12", "34", parts));
}

TEST(CryptoUtil, DeciphersATextInOneCall) {
  std::string out, text;
  ASSERT_TRUE(AesEncrypt({"0123456789abcdef", 1}, "sixteen letters!", out));
  std::string base64;
  // AesEncrypt returns raw bytes, while AesDecryptText expects Base64.
  ASSERT_TRUE(CBase64Codec().Encode(out, base64));
  EXPECT_TRUE(AesDecryptText(base64, text, "0123456789abcdef", 2));
  EXPECT_EQ(text, "sixteen letters!");
  EXPECT_FALSE(AesDecryptText("", text, "0123456789abcdef", 2));
}
