// Bytes as strings of hexadecimal digits, two for each byte.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

uint8_t HexCharToNibble(char digit);               // 0 for a character that isn't a hexadecimal digit
char NibbleToHexChar(uint8_t nibble, bool upper);  // uses only the low 4 bits
inline char HexDigitOfNibble(uint8_t n, bool upper) { return n < 16 ? NibbleToHexChar(n, upper) : 0; }
inline char HexDigitLower(uint8_t n) { return n < 10 ? '0' + n : 'a' + n - 10; }

// Returns the number of bytes written. If `length` is odd, ignores the last digit.
int32_t HexToBytes(const char* text, int32_t length, void* out);

// Returns the number of digits written. Writes no terminator.
int32_t BytesToHex(const void* bytes, int32_t length, bool upper, char* out);
std::string BytesToHex(const std::string& bytes);  // in upper case
// Writes a terminated string in lower case. Returns 0, or 1 when a pointer is null or size is below 2 * count + 1.
int32_t BytesToHexLower(const void* bytes, uint32_t count, char* buffer, uint32_t size);
// Writes the digits to `out`, in place of its old contents. Returns false when data is null or len is below 1.
bool BytesToHexString(const void* data, int32_t len, bool upper, std::string& out);
void AppendHexLower(const void* data, int32_t len, std::string& out);

}  // namespace Quorin
