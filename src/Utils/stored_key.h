// Decrypts the key that is compiled into the library.
// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>

#include "Utils/settings.h"

namespace Quorin {

// Writes the key up to its first zero byte, cut to nLen bytes. The terminator may be missing, so the caller must zero
// the buffer first and pass less than its size as nLen. Returns 0, or -1 on failure and when the build has no stored
// key.
int32_t DecryptStoredKey(char* pKeyBuffer, int32_t nLen);
int32_t DecryptStoredKey(const StoredKey& stored, char* pKeyBuffer, int32_t nLen);  // decrypts `stored` instead

}  // namespace Quorin
