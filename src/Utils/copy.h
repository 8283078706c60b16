// Copies that stop at the end of the caller's buffer. Null pointers and sizes below 1 copy nothing.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

void SafeStrCopy(const char* text, char* to, int32_t size);            // terminated, zeros to the end
void StringToBuffer(const std::string& text, char* to, int32_t size);  // the same
void* CopyMin(const void* from, int32_t length, void* to, int32_t size);
inline std::string CopyString(const std::string& text) { return text; }
void* CopyBytes(void* to, const void* from, size_t length);  // one after the other: a copy into what is read repeats it

// These give the number of characters or bytes copied, at most size - 1, and write no terminator.
int32_t StrCopyBounded(const char* text, int32_t length, char* to, int32_t size);  // zeros behind a text's end
int32_t MemCopyBounded(const void* from, int32_t length, void* to, int32_t size);

}  // namespace Quorin
