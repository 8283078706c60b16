// Converts between strings of wide characters and of bytes. The encoding is that of the calling thread's locale. If the
// conversion fails, it is tried again with the locale of the environment, and then with UTF-8.
#pragma once
#include <cstddef>

namespace Quorin {

// count is the capacity of `to`, and receives how many elements were written, or how many are needed if `to` is null.
// The elements are bytes for WideToMultiByte, and wide characters for MultiByteToWide. The terminator isn't counted,
// and it is missing if the string is cut or fills `to`. If the conversion fails, the result is an empty string. If
// `from` is null, nothing changes.
void MultiByteToWide(wchar_t* to, const char* from, size_t& count);
void WideToMultiByte(char* to, const wchar_t* from, size_t& count);

}  // namespace Quorin
