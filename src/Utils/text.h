// Texts as devices and callers write and compare them: only the letters A to Z have two cases, whatever the process's
// locale.
#pragma once
#include <cstddef>
#include <cstdint>
#include <type_traits>

namespace Quorin {

int StrCaseCompare(const char* a, const char* b);                  // below, equal to or above 0
int StrNCaseCompare(const char* a, const char* b, size_t length);  // of so many characters at most

// "3.7" is 0x30007. What follows a second dot is ignored; a text without a dot gives 0. Below 0 for a part too long.
int32_t ParseVersionText(const char* text, int32_t length, uint32_t* version);

// Into a field, cut between characters where that is too short, and with zeros behind it, one at least. room is that of
// the text, which needs no zero byte when it fills it.
void CopyText(const char* from, char* to, size_t size, size_t room = size_t(-1));
template <class Text, size_t N> void CopyText(const Text& from, char (&to)[N]) {
  CopyText(from, to, N, std::is_array_v<Text> ? sizeof from : size_t(-1));
}

// Cuts off a character of which only the first bytes are there. The distance of the last lead byte from the end, 8 when
// there is none near it.
int32_t TrimUtf8Tail(char* text, int32_t length);

// These change the text in its place and return it.
char* StrToUpper(char* text);
char* StrToLower(char* text);
const char* StrReverse(char* text);

char* StrDuplicate(const char* text);  // for free()
char* IntToString(int32_t value, char* buffer, int32_t base);

// Cuts the text to the buffer, and returns the length of the whole.
[[gnu::format(printf, 3, 4)]] int FormatString(char* buffer, size_t size, const char* format, ...);

}  // namespace Quorin
