// MD5 digests of data, strings and files. Only MakeShortPasswordDigest writes a terminator.
#pragma once
#include <cstdint>

namespace Quorin {

void Md5Bytes(const void* data, uint32_t length, uint8_t* out);  // 16 bytes
void Md5Hex(const void* data, uint32_t length, char* out);       // 32 lower-case digits
void Md5HexUpper(const void* data, uint32_t length, char* out);  // 32 upper-case digits
bool Md5FileHexUpper(const char* path, char* out);          // 32 upper-case digits; false if the file can't be read
void MakeShortPasswordDigest(char* out, const char* text);  // 8 letters and digits, and a terminator

}  // namespace Quorin
