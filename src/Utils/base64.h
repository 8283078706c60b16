// Base64 encoding and decoding. The caller provides the buffers.
#pragma once
#include <cstdint>

namespace Quorin {

int32_t Base64EncodeLen(int32_t length);  // the buffer size for encoding `length` bytes, terminator included
// Writes a terminated string. Returns its size, terminator included.
int32_t Base64Encode(char* out, const char* bytes, int32_t length);

int32_t Base64DecodeLen(const char* text);  // the buffer size for decoding `text`, including the final zero byte
// Decodes up to the first character that isn't in the Base64 alphabet, such as "=". Writes the bytes and a zero byte
// behind them. Returns the number of bytes without that zero.
int32_t Base64Decode(char* out, const char* text);

}  // namespace Quorin
