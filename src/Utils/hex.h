// Bytes as texts of two hexadecimal digits each.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

uint8_t HexCharToNibble(char digit);  // 0 for what is no digit
char NibbleToHexChar(uint8_t nibble, bool upper);

int32_t HexToBytes(const char* text, int32_t length, void* out);  // the number of bytes; an odd last digit is ignored
int32_t BytesToHex(const void* bytes, int32_t length, bool upper, char* out);  // the number of digits; no terminator
std::string BytesToHex(const std::string& bytes);                              // in upper case

}  // namespace Quorin
