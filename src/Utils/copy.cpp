/*
 * Copies text and bytes, mostly into buffers whose size limits the copy. In those functions, the
 * checks for sizes below 1 come before the casts to size_t, where a negative number would turn
 * into a huge one.
 */
#include "Utils/copy.h"

#include <algorithm>
#include <cstring>

#include "Utils/text.h"

namespace Quorin {

void SafeStrCopy(const char* text, char* to, int32_t size) {
  if (text && to && size > 0) CopyText(text, to, size_t(size));
}

void StringToBuffer(const std::string& text, char* to, int32_t size) { SafeStrCopy(text.c_str(), to, size); }

void* CopyMin(const void* from, int32_t length, void* to, int32_t size) {
  const int32_t n = std::min(length, size);
  return from && to && n > 0 ? std::memcpy(to, from, size_t(n)) : to;
}

void* CopyBytes(void* to, const void* from, size_t length) {
  // This must stay a forward loop: memmove would preserve an overlapping source, and memcpy
  // doesn't allow overlap.
  for (size_t i = 0; i < length; ++i) static_cast<char*>(to)[i] = static_cast<const char*>(from)[i];
  return to;
}

int32_t StrCopyBounded(const char* text, int32_t length, char* to, int32_t size) {
  if (!text || !to || length <= 0 || size <= 0) return 0;
  const int32_t n = std::min(length, size - 1);
  std::strncpy(to, text, size_t(n));
  // The zeros that strncpy adds count too: "abc" with length 8 and size 6 returns 5.
  return n;
}

int32_t MemCopyBounded(const void* from, int32_t length, void* to, int32_t size) {
  if (!from || !to || length <= 0 || size <= 0) return 0;
  // Unlike CopyMin, this leaves the last byte free: of 16 bytes, a buffer of 16 gets only 15.
  const int32_t n = std::min(length, size - 1);
  std::memcpy(to, from, size_t(n));
  return n;
}

}  // namespace Quorin
