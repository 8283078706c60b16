// String functions. Those that change or ignore case do so only for the letters A to Z.
#pragma once
#include <cstddef>
#include <cstdint>
#include <type_traits>

namespace Quorin {

// These functions compare strings, ignore case, and return a number like strcmp: below 0, 0 or above 0. StrNCaseCompare
// compares at most length characters.
int StrCaseCompare(const char* a, const char* b);
int StrNCaseCompare(const char* a, const char* b, size_t length);

// Converts a version like "3.7" to a number: 0x30007. Ignores a second dot and what follows it. Without a dot the
// version is 0. Returns 0, or -1 on failure.
int32_t ParseVersionText(const char* text, int32_t length, uint32_t* version);

// Copies the string `from` to an array of `size` characters and fills the rest with zeros. A string that doesn't fit
// with a terminator is cut, but not inside a UTF-8 character. fromSize is the size of the array that holds the string:
// if the string fills that array, it needs no terminator. CopyText(from, to) takes the size of each argument that is an
// array.
void CopyText(const char* from, char* to, size_t size, size_t fromSize = size_t(-1));
template <class Text, size_t N> void CopyText(const Text& from, char (&to)[N]) {
  CopyText(from, to, N, std::is_array_v<Text> ? sizeof from : size_t(-1));
}

// If the first `length` bytes of text end in an incomplete UTF-8 character, overwrites that character with zeros.
// length 0 means the whole string. Returns how many of these bytes follow the last one that begins a multi-byte
// character, or 8 if none of the last 8 bytes does. Returns -1 if text is null or length is below 0, and 0 if length is
// beyond the end of text.
int32_t TrimUtf8Tail(char* text, int32_t length);

// These functions change `text` in place and return it. StrReverse returns "" for null.
char* StrToUpper(char* text);
char* StrToLower(char* text);
const char* StrReverse(char* text);

char* StrDuplicate(const char* text);                          // the caller must free() the copy
char* IntToString(int32_t value, char* buffer, int32_t base);  // base 2 needs a buffer of 34 characters

// Does what snprintf does: cuts the string to the buffer and returns the length of the whole string.
[[gnu::format(printf, 3, 4)]] int FormatString(char* buffer, size_t size, const char* format, ...);

}  // namespace Quorin
