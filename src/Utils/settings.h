// Secrets that are compiled into the library. Their values are the settings QUORIN_... in CMakeLists.txt.
#pragma once

namespace Quorin {

extern const char FixedIV[17];  // an initialisation vector that devices use, too: sixteen digits

struct StoredKey {
  const char* password;
  const char *salt, *iv;  // in hexadecimal digits
  const char* key;        // encrypted, in Base64
};
extern const StoredKey BuiltInKey;  // `key` is empty when the build has no stored key

}  // namespace Quorin
