// Base64 between bytes and texts in the caller's buffers, which the length functions measure.
#pragma once
#include <cstdint>

namespace Quorin {

int32_t Base64EncodeLen(int32_t length);                             // terminator included
int32_t Base64Encode(char* out, const char* bytes, int32_t length);  // the characters written, terminator included
int32_t Base64DecodeLen(const char* text);                           // terminator included

// The number of bytes written, not counting the zero behind them. The first character that is no Base64 ends the text.
int32_t Base64Decode(char* out, const char* text);

}  // namespace Quorin
