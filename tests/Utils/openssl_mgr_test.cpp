#include "Utils/openssl_mgr.h"

#include <thread>

#include "TPLayer/check_openssl.h"

static OpensslMgr& Ssl() { return OpensslMgr::Instance(); }

static void ExpectRefusals() {
  char buffer[8];
  EXPECT_EQ(Ssl().EVP_sha256(), nullptr);
  EXPECT_EQ(Ssl().EVP_Digest("", 0, nullptr, nullptr, nullptr, nullptr), -1);
  EXPECT_EQ(Ssl().ERR_get_error(), 0u);
  EXPECT_FALSE(Ssl().ERR_error_string_n(1, buffer, sizeof buffer));
  EXPECT_EQ(Ssl().BIO_ctrl_pending(nullptr), ~size_t(0));
  EXPECT_EQ(Ssl().GetSslErrorAndClear(nullptr, 0), -1);
}

TEST(OpensslMgr, RefusesUntilBothLibrariesAreLoaded) {
  Ssl().UnloadOpenssl();
  ExpectRefusals();
  const char* const cases[][2] = {{Libcrypto, nullptr}, {nullptr, Libssl}, {Libcrypto, "none"}, {"none", Libssl}};
  for (const auto& [crypto, ssl] : cases) {
    EXPECT_FALSE(Ssl().LoadOpenssl(crypto, ssl, "none", "none", "", ""));
    ExpectRefusals();
  }
  ASSERT_TRUE(LoadOpenssl());
  EXPECT_TRUE(LoadOpenssl());
  EXPECT_FALSE(Ssl().LoadOpenssl(Libcrypto, "none", nullptr, nullptr, "", ""));
  ExpectRefusals();
  EXPECT_TRUE(LoadOpenssl());
}

TEST(OpensslMgr, CallsOpenssl) {
  ASSERT_TRUE(LoadOpenssl());
  EXPECT_EQ(Ssl().EVP_MD_size(Ssl().EVP_sha256()), 32);
  EXPECT_EQ(Ssl().EVP_MD_size(nullptr), -1);
  EXPECT_NE(Ssl().ERR_error_string(1, nullptr), nullptr);

  uint8_t digest[32];
  unsigned length = 0;
  EXPECT_EQ(Ssl().EVP_Digest("abc", 3, digest, &length, Ssl().EVP_sha256(), nullptr), 1);
  EXPECT_EQ(Values(length, digest[0], digest[31]), "32 186 173");

  SSL_CTX* const context = Ssl().SSL_CTX_new(Ssl().SSLv23_client_method());
  SSL* const ssl = Ssl().SSL_new(context);
  ASSERT_TRUE(ssl);
  BIO* const bio = Ssl().BIO_new(Ssl().BIO_s_mem());
  EXPECT_TRUE(Ssl().SSL_set_bio(ssl, bio, bio));
  EXPECT_TRUE(Ssl().SSL_set_connect_state(ssl));
  EXPECT_EQ(Ssl().SSL_write(ssl, nullptr, 5), -1);
  EXPECT_EQ(Ssl().GetSslErrorAndClear(ssl, 1), 0);
  EXPECT_EQ(Ssl().SSL_connect(ssl), -1);  // ssl reads back what it has written itself
  EXPECT_EQ(Ssl().GetSslErrorAndClear(ssl, -1), 1);
  EXPECT_EQ(Ssl().ERR_get_error(), 0u);
  EXPECT_TRUE(Ssl().SSL_free(ssl));
  EXPECT_TRUE(Ssl().SSL_CTX_free(context));
}

TEST(OpensslMgr, KeepsTheVendorsLibrary) {
  char data[64] = {};
  Ssl().UnloadOpenssl();
  // libc.so.6 exists, but has none of the vendor's functions.
  ASSERT_TRUE(Ssl().LoadOpenssl(Libcrypto, Libssl, nullptr, "libc.so.6", "", ""));
  EXPECT_EQ(Ssl().aes_encrypt_cbc_pkcs7(data, 1, data, data, data, data), -1);
  ASSERT_TRUE(LoadOpenssl());
  EXPECT_EQ(Ssl().RSA_pub_PKCS1Padding_Encode(data, 1, data, data, data), -1);
}
