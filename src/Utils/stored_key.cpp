/*
 * Derives an AES key from the stored password and salt with PBKDF2, and decrypts the Base64 text
 * of the stored key with it. The shorter overload passes BuiltInKey to the other one.
 */
#include "Utils/stored_key.h"

#include <algorithm>
#include <cstring>

#include "Utils/crypto_util.h"
#include "Utils/hex.h"
#include "Utils/log.h"
#include "Utils/pbkdf2.h"
#include "Utils/settings.h"

namespace Quorin {

static std::string Bytes(const char* hex) {
  std::string bytes(std::strlen(hex) / 2, 0);
  HexToBytes(hex, int32_t(std::strlen(hex)), bytes.data());
  return bytes;
}

int32_t DecryptStoredKey(char* pKeyBuffer, int32_t nLen) { return DecryptStoredKey(BuiltInKey, pKeyBuffer, nLen); }

int32_t DecryptStoredKey(const StoredKey& stored, char* pKeyBuffer, int32_t nLen) {
  if (!pKeyBuffer) {
    LOG(LogError, "pKeyBuffer is NULL!");
    return -1;
  }
  if (nLen <= 0) {
    LOG(LogError, "nLen is 0!");
    return -1;
  }

  PBKDF2Input input;
  input.strContent.assign(stored.password, std::strlen(stored.password) + 1);  // the terminator is part of the password
  input.strSalt = Bytes(stored.salt);
  AesCipherParams params = {"", 2, 1, Bytes(stored.iv)};
  std::string encrypted, key;
  // The order matters: AesDecrypt needs both the derived key in params and the decoded bytes, and
  // || stops at the first step that fails.
  if (PBKDF2Algorithm().DeriveKey(input, params.key) || !CBase64Codec().Decode(stored.key, encrypted) ||
      !AesDecrypt(params, encrypted, key) || key.empty()) {
    LOG(LogError, "Decrypt failed!");
    return -1;
  }
  // The count is at most key.size(), so strncpy doesn't reach the terminator of the key.
  std::strncpy(pKeyBuffer, key.c_str(), std::min(key.size(), size_t(nLen)));
  return 0;
}

}  // namespace Quorin
