#include "Utils/sm_cipher.h"

#include "TPLayer/check_openssl.h"
#include "Utils/hex.h"

static const std::string Text = "a text of more than one block";

TEST(SmCipher, EnciphersWithSm4) {
  ASSERT_TRUE(LoadOpenssl());
  std::string out, back;
  EXPECT_TRUE(Sm4Encrypt({"0123456789abcdef"}, Text, out));
  EXPECT_EQ(out.size(), Text.size());
  EXPECT_TRUE(Sm4Decrypt({"0123456789abcdef", FixedIV}, out, back));
  EXPECT_EQ(back, Text);

  EXPECT_FALSE(Sm4Encrypt({"0123456789abcdef"}, "", back));
  EXPECT_FALSE(Sm4Encrypt({"0123456789abcde"}, Text, back));
  EXPECT_FALSE(Sm4Decrypt({"0123456789abcdef", "short"}, out, back));
  OpensslMgr::Instance().UnloadOpenssl();
  EXPECT_FALSE(Sm4Encrypt({"0123456789abcdef"}, Text, back));
  EXPECT_EQ(back, Text);

  // The example in the standard of SM4: a block, encrypted with itself as the key. In OFB mode, that block is the iv.
  ASSERT_TRUE(LoadOpenssl());
  std::string key(16, 0);
  HexToBytes("0123456789ABCDEFFEDCBA9876543210", 32, key.data());
  EXPECT_TRUE(Sm4Encrypt({key, key}, std::string(16, 0), out));
  EXPECT_EQ(BytesToHex(out), "681EDF34D206965E86B3E94F536E4246");
}

// Decrypts the hexadecimal digits with the private key, as a device does.
static std::string Deciphered(const std::string& hex) {
  uint8_t key[138], out[64] = {};
  HexToBytes(
      "308187020100301306072a8648ce3d020106082a811ccf5501822d046d306b0201010420cd2542795fd6c806b573f870b7367be8f60ae402"
      "135b24a2b023d01ef1addccea1440342000424bc58e4449202f7805b3ecb9c924eb6c64e8f8e4b2dc021924c56698747bac8b0e99b112ae5"
      "87d318e5ffc643a0fcd4d0bc9d33d111b75dae793cebebb5d6d2",
      2 * sizeof key, key);
  std::string text(hex.size() / 2, 0);
  HexToBytes(hex.data(), int32_t(hex.size()), text.data());

  void* const library = dlopen(Libcrypto, RTLD_LAZY);
  const auto read = reinterpret_cast<EVP_PKEY* (*)(void*, const uint8_t**, long)>(dlsym(library, "d2i_AutoPrivateKey"));
  const auto init = reinterpret_cast<int (*)(EVP_PKEY_CTX*)>(dlsym(library, "EVP_PKEY_decrypt_init"));
  const auto decrypt =
      reinterpret_cast<int (*)(EVP_PKEY_CTX*, void*, size_t*, const void*, size_t)>(dlsym(library, "EVP_PKEY_decrypt"));
  const uint8_t* from = key;
  OpensslMgr& ssl = OpensslMgr::Instance();
  EVP_PKEY* const pkey = read(nullptr, &from, sizeof key);
  EVP_PKEY_CTX* const context = ssl.EVP_PKEY_CTX_new(pkey, nullptr);
  size_t length = sizeof out;
  EXPECT_EQ(init(context), 1);
  EXPECT_EQ(decrypt(context, out, &length, text.data(), text.size()), 1);
  ssl.EVP_PKEY_CTX_free(context);
  ssl.EVP_PKEY_free(pkey);
  dlclose(library);
  return {reinterpret_cast<char*>(out), length};
}

TEST(SmCipher, EnciphersAKeyWithSm2) {
  const std::string x = "24bc58e4449202f7805b3ecb9c924eb6c64e8f8e4b2dc021924c56698747bac8",
                    y = "B0E99B112AE587D318E5FFC643A0FCD4D0BC9D33D111B75DAE793CEBEBB5D6D2";
  ASSERT_TRUE(LoadOpenssl());
  std::string out, kept = "kept";
  EXPECT_TRUE(Sm2PublicKeyEncrypt(x, y, "0123456789abcdef", out));
  EXPECT_EQ(out.find_first_not_of("0123456789ABCDEF"), out.npos);
  EXPECT_EQ(Deciphered(out), "0123456789abcdef");

  for (const std::string& wrong : {x, y.substr(2), y + "00", std::string(64, 'g'), std::string()})
    EXPECT_FALSE(Sm2PublicKeyEncrypt(x, wrong, "0123456789abcdef", kept)) << wrong;
  OpensslMgr::Instance().UnloadOpenssl();
  EXPECT_FALSE(Sm2PublicKeyEncrypt(x, y, "0123456789abcdef", kept));
  EXPECT_EQ(kept, "kept");
}
