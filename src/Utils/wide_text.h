// Between wide characters and bytes, by the locale of the calling thread or, where that fails, of its environment, or
// as UTF-8.
#pragma once
#include <cstddef>

namespace Quorin {

// The count is the room, and then what was written; without a destination, what is needed. No terminator behind a full
// destination. A text that can't be converted is empty.
void MultiByteToWide(wchar_t* to, const char* from, size_t& count);
void WideToMultiByte(char* to, const wchar_t* from, size_t& count);

}  // namespace Quorin
