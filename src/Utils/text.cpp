/*
 * Compares, copies, converts and formats C strings in memory that the caller provides, except that
 * StrDuplicate allocates its copy. Both comparisons and StrToLower rest on Lower. CopyText calls
 * TrimUtf8Tail after a cut, to remove a character that has lost its last bytes.
 */
#include "Utils/text.h"

#include <algorithm>
#include <bit>
#include <charconv>
#include <cstdarg>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <string>

namespace Quorin {

static int Lower(char c) { return c >= 'A' && c <= 'Z' ? c + ('a' - 'A') : static_cast<unsigned char>(c); }

int StrNCaseCompare(const char* a, const char* b, size_t length) {
  // Testing *a is enough to stop at the end of either string: if b ends first, the characters
  // differ.
  for (; length && *a && Lower(*a) == Lower(*b); --length, ++a, ++b) {}
  return length ? Lower(*a) - Lower(*b) : 0;
}

int StrCaseCompare(const char* a, const char* b) { return StrNCaseCompare(a, b, SIZE_MAX); }

int32_t ParseVersionText(const char* text, int32_t length, uint32_t* version) {
  if (!text || !version || length <= 0) return -1;
  *version = 0;
  const std::string all(text, size_t(length));
  const size_t dot = all.find('.');
  if (dot == std::string::npos) return 0;
  // Without a second dot, the count becomes a huge number, and substr stops at the end. "5.12.3"
  // gives "5" and "12", so the version is 0x5000C.
  const std::string major = all.substr(0, dot), minor = all.substr(dot + 1, all.find('.', dot + 1) - dot - 1);
  if (major.size() > 31) return -1;
  *version = uint32_t(std::atoi(major.c_str())) << 16;
  if (minor.size() > 31) return -1;
  *version |= uint32_t(std::atoi(minor.c_str()));
  return 0;
}

void CopyText(const char* from, char* to, size_t size, size_t fromSize) {
  if (!size) return;
  const size_t length = strnlen(from, std::min(fromSize, size - 1));
  std::memcpy(to, from, length);
  std::memset(to + length, 0, size - length);
  // The text is cut if it fills all but the last place and more follows. Testing length against
  // fromSize first keeps from[length] inside the source array.
  const bool isCut = length == size - 1 && length < fromSize && from[length];
  if (isCut) TrimUtf8Tail(to, int32_t(length));
}

int32_t TrimUtf8Tail(char* text, int32_t length) {
  if (!text || length < 0) return -1;
  const size_t size = std::strlen(text), n = length ? size_t(length) : size;
  if (n > size) return 0;
  for (size_t i = 0; i < 8 && i < n; ++i) {
    const uint8_t lead = uint8_t(text[n - 1 - i]);
    if (lead < 0xC0) continue;
    // How many bytes must follow lead. 0xFF isn't allowed in UTF-8: with 8, it always counts as incomplete.
    const size_t following = lead == 0xFF ? 8 : size_t(std::countl_one(lead)) - 1;
    // For 'a', 0xE4, 0xBD, the lead 0xE4 is found at i = 1 but needs 2 bytes after it. So both
    // bytes are zeroed, and the result is 1.
    if (i < following) std::memset(text + n - 1 - i, 0, i + 1);
    return int32_t(i);
  }
  return 8;
}

char* StrToUpper(char* text) {
  for (char* c = text; *c; ++c)
    if (*c >= 'a' && *c <= 'z') *c -= 'a' - 'A';
  return text;
}
char* StrToLower(char* text) {
  for (char* c = text; *c; ++c) *c = char(Lower(*c));
  return text;
}
const char* StrReverse(char* text) {
  if (!text) return "";
  std::reverse(text, text + std::strlen(text));
  return text;
}

char* StrDuplicate(const char* text) { return strdup(text); }

// The longest result is the minimum in base 2: a minus sign, 32 digits and the terminator make 34
// characters.
char* IntToString(int32_t value, char* buffer, int32_t base) {
  *std::to_chars(buffer, buffer + 34, value, base).ptr = 0;
  return buffer;
}

int FormatString(char* buffer, size_t size, const char* format, ...) {
  va_list args;
  va_start(args, format);
  const int length = std::vsnprintf(buffer, size, format, args);
  va_end(args);
  return length;
}

}  // namespace Quorin
