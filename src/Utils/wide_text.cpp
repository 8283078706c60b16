#include "Utils/wide_text.h"

#include <clocale>
#include <cstdlib>
#include <initializer_list>

namespace Quorin {

template <class To, class From, class Function>
static void Convert(To* to, const From* from, size_t& count, Function function) {
  constexpr size_t failed = -1;
  if (!from) return;
  size_t written = function(to, from, count);
  for (const char* const name : {"", "C.UTF-8"}) {  // "" is the locale of the environment
    if (written != failed) break;
    if (const locale_t locale = newlocale(LC_CTYPE_MASK, name, nullptr)) {
      const locale_t before = uselocale(locale);
      written = function(to, from, count);
      uselocale(before);
      freelocale(locale);
    }
  }
  if (written == failed) {
    if (to && count) *to = 0;
    written = 0;
  }
  count = written;
}

void MultiByteToWide(wchar_t* to, const char* from, size_t& count) { Convert(to, from, count, std::mbstowcs); }
void WideToMultiByte(char* to, const wchar_t* from, size_t& count) { Convert(to, from, count, std::wcstombs); }

}  // namespace Quorin
