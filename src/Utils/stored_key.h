// The key that a build of the library carries in enciphered form.
#pragma once
#include <cstdint>

#include "Utils/settings.h"

namespace Quorin {

// 0, or -1 on failure, also when the build carries none. The key is cut to the buffer and has no terminator.
int32_t DecryptStoredKey(char* pKeyBuffer, int32_t nLen);
int32_t DecryptStoredKey(const StoredKey& stored, char* pKeyBuffer, int32_t nLen);

}  // namespace Quorin
