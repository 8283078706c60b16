/*
 * Encrypts and decrypts through the OpenSSL functions that OpensslMgr holds. Sm4Encrypt and
 * Sm4Decrypt share Sm4, which picks the matching set of functions. Sm2PublicKeyEncrypt builds a
 * curve, a key from two coordinates and a context from that key, in this order, as each step needs
 * the one before. The OpenSSL objects sit in Owned pointers, so an early return frees them.
 * Results are built in a local string and reach `out` last, which keeps it unchanged on failure.
 */
#include "Utils/sm_cipher.h"

#include <algorithm>
#include <memory>

#include "Utils/hex.h"
#include "Utils/log.h"
#include "Utils/openssl_mgr.h"

namespace Quorin {

// One deleter serves all these types: the overload for the pointer's type picks the matching
// OpenSSL function. std::unique_ptr doesn't call it for null.
struct Free {
  void operator()(BIGNUM* p) const { OpensslMgr::Instance().BN_free(p); }
  void operator()(EC_GROUP* p) const { OpensslMgr::Instance().EC_GROUP_free(p); }
  void operator()(EC_KEY* p) const { OpensslMgr::Instance().EC_KEY_free(p); }
  void operator()(EVP_PKEY* p) const { OpensslMgr::Instance().EVP_PKEY_free(p); }
  void operator()(EVP_PKEY_CTX* p) const { OpensslMgr::Instance().EVP_PKEY_CTX_free(p); }
  void operator()(EVP_CIPHER_CTX* p) const { OpensslMgr::Instance().EVP_CIPHER_CTX_free(p); }
};
template <class T> using Owned = std::unique_ptr<T, Free>;

static uint8_t* Bytes(std::string& text) { return reinterpret_cast<uint8_t*>(text.data()); }
static const uint8_t* Bytes(const std::string& text) { return reinterpret_cast<const uint8_t*>(text.data()); }

static bool Sm4(const SmCipherContext& context, const std::string& in, std::string& out, bool encrypt) try {
  OpensslMgr& ssl = OpensslMgr::Instance();
  // OpenSSL gets bare pointers without lengths and reads 16 bytes from each, so shorter strings
  // must be stopped here.
  if (context.key.size() < 16 || context.iv.size() < 16) return false;
  const auto& start = encrypt ? ssl.EVP_EncryptInit_ex : ssl.EVP_DecryptInit_ex;
  const auto& update = encrypt ? ssl.EVP_EncryptUpdate : ssl.EVP_DecryptUpdate;
  const auto& finish = encrypt ? ssl.EVP_EncryptFinal_ex : ssl.EVP_DecryptFinal_ex;
  const Owned<EVP_CIPHER_CTX> ctx(ssl.EVP_CIPHER_CTX_new());
  if (start(ctx.get(), ssl.EVP_sm4_ofb(), nullptr, Bytes(context.key), Bytes(context.iv)) != 1) return false;
  const int length = int(in.size());
  if (length <= 0) {
    LOG(LogError, "strSourceLen=%d", length);
    return false;
  }
  std::string text(in.size() + 32, 0);
  int done = 0, rest = 0;
  if (update(ctx.get(), Bytes(text), &done, Bytes(in), length) != 1) return false;
  // The final call writes behind the `done` bytes that the update produced, and `rest` counts what
  // it adds. The sum is the true length, to which the larger buffer is cut.
  if (finish(ctx.get(), Bytes(text) + done, &rest) != 1) return false;
  text.resize(done + rest);
  // The input has been read completely by now, so `in` and `out` may be the same string.
  out.swap(text);
  return true;
} catch (const std::exception&) {  // memory is short
  return false;
}
bool Sm4Encrypt(const SmCipherContext& context, const std::string& plaintext, std::string& out) {
  return Sm4(context, plaintext, out, true);
}
bool Sm4Decrypt(const SmCipherContext& context, const std::string& ciphertext, std::string& out) {
  return Sm4(context, ciphertext, out, false);
}

static Owned<BIGNUM> Coordinate(const std::string& hex) {
  uint8_t bytes[32];
  // HexCharToNibble gives 0 for '0', so that digit needs its own test; any other character with
  // the value 0 counts as no digit.
  const bool isHex = std::all_of(hex.begin(), hex.end(), [](char c) { return c == '0' || HexCharToNibble(c); });
  // This must come before HexToBytes: 64 digits fill the 32 bytes exactly, and a longer string
  // would write past them.
  if (!isHex || hex.size() != 2 * sizeof bytes) return nullptr;
  HexToBytes(hex.data(), int32_t(hex.size()), bytes);
  OpensslMgr& ssl = OpensslMgr::Instance();
  Owned<BIGNUM> number(ssl.BN_new());
  ssl.BN_bin2bn(bytes, sizeof bytes, number.get());
  return number;
}

bool Sm2PublicKeyEncrypt(const std::string& x, const std::string& y, const std::string& plaintext,
                         std::string& out) try {
  OpensslMgr& ssl = OpensslMgr::Instance();
  const int namedCurve = ssl.OBJ_sn2nid("SM2");
  const int curve = namedCurve > 0 ? namedCurve : 958;  // tried when OpenSSL doesn't know the name
  const Owned<EC_GROUP> group(ssl.EC_GROUP_new_by_curve_name(curve));
  if (!group) {
    LOG(LogError, "group is NULL\n");
    return false;
  }
  const Owned<EC_KEY> key(ssl.EC_KEY_new());
  if (ssl.EC_KEY_set_group(key.get(), group.get()) != 1) {
    LOG(LogError, "EC_KEY_set_group failed\n");
    return false;
  }
  // A malformed coordinate arrives here as null, which OpenSSL refuses, so it ends in this error
  // too. The temporary numbers live until the call returns; the key keeps its own point.
  if (ssl.EC_KEY_set_public_key_affine_coordinates(key.get(), Coordinate(x).get(), Coordinate(y).get()) != 1) {
    LOG(LogError, "EC_KEY_set_public_key_affine_coordinates failed\n");
    return false;
  }
  const Owned<EVP_PKEY> pkey(ssl.EVP_PKEY_new());
  // "set1" takes a further reference to the key, so `key` and `pkey` must each release their own.
  if (ssl.EVP_PKEY_set1_EC_KEY(pkey.get(), key.get()) != 1) {
    LOG(LogError, "EVP_PKEY_set1_EC_KEY failed\n");
    return false;
  }
  const Owned<EVP_PKEY_CTX> ctx(ssl.EVP_PKEY_CTX_new(pkey.get(), nullptr));
  if (!ctx) {
    LOG(LogError, "EVP_PKEY_CTX_new failed\n");
    return false;
  }
  const int initialized = ssl.EVP_PKEY_encrypt_init(ctx.get());
  if (initialized != 1) {
    LOG(LogError, "EVP_PKEY_encrypt failed1, ret:%d\n", initialized);
    return false;
  }
  size_t length = 0;
  // With a null output, this call just reports how many bytes the result may need at most. The
  // second call writes the result and sets `length` to its real size, hence the resize after it.
  if (ssl.EVP_PKEY_encrypt(ctx.get(), nullptr, &length, Bytes(plaintext), plaintext.size()) != 1) {
    LOG(LogError, "EVP_PKEY_encrypt failed2\n");
    return false;
  }
  std::string text(length, 0);
  if (ssl.EVP_PKEY_encrypt(ctx.get(), Bytes(text), &length, Bytes(plaintext), plaintext.size()) != 1) {
    LOG(LogError, "EVP_PKEY_encrypt failed3\n");
    return false;
  }
  text.resize(length);
  out = BytesToHex(text);
  return true;
} catch (const std::exception&) {
  LOG(LogError, "malloc failed2\n");
  return false;
}

}  // namespace Quorin
