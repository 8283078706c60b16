#include "Utils/text.h"

#include <cstdint>

namespace Quorin {

static int Lower(char c) { return c >= 'A' && c <= 'Z' ? c + ('a' - 'A') : static_cast<unsigned char>(c); }

int StrNCaseCompare(const char* a, const char* b, size_t length) {
  for (; length && *a && Lower(*a) == Lower(*b); --length) ++a, ++b;
  return length ? Lower(*a) - Lower(*b) : 0;
}

int StrCaseCompare(const char* a, const char* b) { return StrNCaseCompare(a, b, SIZE_MAX); }

}  // namespace Quorin
