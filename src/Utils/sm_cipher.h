// SM4 for texts and SM2 for the key of such a text. Both are OpenSSL's: they fail until it is loaded.
#pragma once
#include <string>

#include "Utils/settings.h"

namespace Quorin {

struct SmCipherContext {
  std::string key, iv = FixedIV;  // 16 bytes each; further ones are ignored
};

// In output feedback mode, without padding: the output is as long as the input. On failure it stays as it is. All texts
// under one key have the same key stream, which two of them give away: take a new key for each.
bool Sm4Encrypt(const SmCipherContext& context, const std::string& plaintext, std::string& out);
bool Sm4Decrypt(const SmCipherContext& context, const std::string& ciphertext, std::string& out);

// The public key is a point, x and y of 64 hexadecimal digits each. The output is in upper-case hexadecimal digits.
bool Sm2PublicKeyEncrypt(const std::string& x, const std::string& y, const std::string& plaintext, std::string& out);

}  // namespace Quorin
