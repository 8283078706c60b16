// Copies strings and bytes. The functions with the parameter `size` never write past the end of the destination, and
// copy nothing when a pointer is null or a size is below 1.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

// Copies up to size - 1 bytes and fills the rest of the destination with zeros. A UTF-8 character that doesn't fit
// whole is left out.
void SafeStrCopy(const char* text, char* to, int32_t size);
// Does what SafeStrCopy does, for a std::string.
void StringToBuffer(const std::string& text, char* to, int32_t size);

// Copies min(length, size) bytes. Returns `to`.
void* CopyMin(const void* from, int32_t length, void* to, int32_t size);

inline std::string CopyString(const std::string& text) { return text; }

// Copies one byte after the other. So a copy from a buffer to its second byte fills the buffer with its first byte.
// Returns `to`.
void* CopyBytes(void* to, const void* from, size_t length);

// Writes min(length, size - 1) characters; if `text` is shorter, fills the rest of them with zeros. Adds no terminator.
// Returns the number of characters written.
int32_t StrCopyBounded(const char* text, int32_t length, char* to, int32_t size);
// Copies min(length, size - 1) bytes. Returns their number.
int32_t MemCopyBounded(const void* from, int32_t length, void* to, int32_t size);

}  // namespace Quorin
