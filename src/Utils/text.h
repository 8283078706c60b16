// Texts compared as devices and callers compare them: letters A to Z alike in both cases, whatever the process's
// locale.
#pragma once
#include <cstddef>

namespace Quorin {

int StrCaseCompare(const char* a, const char* b);                  // below, equal to or above 0
int StrNCaseCompare(const char* a, const char* b, size_t length);  // of so many characters at most

}  // namespace Quorin
