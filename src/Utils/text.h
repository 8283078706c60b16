// Texts compared as devices and callers compare them: letters A to Z alike in both cases, whatever the process's
// locale.
#pragma once
#include <cstddef>
#include <cstdint>

namespace Quorin {

int StrCaseCompare(const char* a, const char* b);                  // below, equal to or above 0
int StrNCaseCompare(const char* a, const char* b, size_t length);  // of so many characters at most

// "3.7" is 0x30007. What follows a second dot is ignored; a text without a dot gives 0. Below 0 for a part too long.
int32_t ParseVersionText(const char* text, int32_t length, uint32_t* version);

// Cuts off a character of which only the first bytes are there. The distance of the last lead byte from the end, 8 when
// there is none near it.
int32_t TrimUtf8Tail(char* text, int32_t length);

}  // namespace Quorin
