// Encrypts strings with SM4 and SM2, and decrypts strings with SM4. These functions fail unless OpensslMgr has loaded
// OpenSSL.
#pragma once
#include <string>

#include "Utils/settings.h"

namespace Quorin {

struct SmCipherContext {
  std::string key, iv = FixedIV;  // 16 bytes each; further bytes are ignored
};

// These functions use SM4 in output feedback mode (OFB) without padding: `out` gets as many bytes as the input has. On
// failure and for an empty input, they return false and leave `out` unchanged. Use a new key for every text: two
// ciphertexts with the same key and iv can often be decrypted without the key.
bool Sm4Encrypt(const SmCipherContext& context, const std::string& plaintext, std::string& out);
bool Sm4Decrypt(const SmCipherContext& context, const std::string& ciphertext, std::string& out);

// x and y are the coordinates of the public key, with 64 hexadecimal digits each. `out` receives upper-case hexadecimal
// digits. On failure, returns false and leaves `out` unchanged.
bool Sm2PublicKeyEncrypt(const std::string& x, const std::string& y, const std::string& plaintext, std::string& out);

}  // namespace Quorin
