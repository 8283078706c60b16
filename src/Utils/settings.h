// What a build of the library is given: see the settings of CMakeLists.txt.
#pragma once

namespace Quorin {

extern const char FixedIV[17];  // sixteen digits that devices know too

struct StoredKey {
  const char* password;
  const char *salt, *iv;  // 16 bytes each, in hexadecimal digits
  const char* key;        // enciphered, in Base64
};
extern const StoredKey BuiltInKey;  // all empty when there is none

}  // namespace Quorin
