// Bytes as texts of two hexadecimal digits each.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

uint8_t HexCharToNibble(char digit);  // 0 for what is no digit
char NibbleToHexChar(uint8_t nibble, bool upper);
inline char HexDigitOfNibble(uint8_t n, bool upper) { return n < 16 ? NibbleToHexChar(n, upper) : 0; }
inline char HexDigitLower(uint8_t n) { return n < 10 ? '0' + n : n + 87; }

int32_t HexToBytes(const char* text, int32_t length, void* out);  // the number of bytes; an odd last digit is ignored
int32_t BytesToHex(const void* bytes, int32_t length, bool upper, char* out);  // the number of digits; no terminator
std::string BytesToHex(const std::string& bytes);                              // in upper case
int32_t BytesToHexLower(const void* bytes, uint32_t count, char* buffer, uint32_t size);  // terminated; 1 if too small
bool BytesToHexString(const void* data, int32_t len, bool upper, std::string& out);       // false without bytes
void AppendHexLower(const void* data, int32_t len, std::string& out);

}  // namespace Quorin
