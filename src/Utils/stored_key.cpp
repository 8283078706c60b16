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
  if (!pKeyBuffer) return LOG(LogError, "pKeyBuffer is NULL!"), -1;
  if (nLen <= 0) return LOG(LogError, "nLen is 0!"), -1;

  PBKDF2Input input;
  input.strContent.assign(stored.password, std::strlen(stored.password) + 1);  // with its terminator
  input.strSalt = Bytes(stored.salt);
  AesCipherParams params = {"", 2, 1, Bytes(stored.iv)};
  std::string enciphered, key;
  if (PBKDF2Algorithm().DeriveKey(input, params.key) || !CBase64Codec().Decode(stored.key, enciphered) ||
      !AesDecrypt(params, enciphered, key) || key.empty())
    return LOG(LogError, "Decrypt failed!"), -1;
  std::strncpy(pKeyBuffer, key.c_str(), std::min(key.size(), size_t(nLen)));
  return 0;
}

}  // namespace Quorin
