// MD5 digests in the forms that requests send. The texts get no terminator unless it says so.
#pragma once
#include <cstdint>

namespace Quorin {

void Md5Bytes(const void* data, uint32_t length, uint8_t* out);  // 16 bytes
void Md5Hex(const void* data, uint32_t length, char* out);       // 32 digits
void Md5HexUpper(const void* data, uint32_t length, char* out);  // the same in upper case
bool Md5FileHexUpper(const char* path, char* out);               // false for a file that can't be read
void MakeShortPasswordDigest(char* out, const char* text);       // 8 letters and digits and a terminator

}  // namespace Quorin
