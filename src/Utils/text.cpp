#include "Utils/text.h"

namespace Quorin {

static int Lower(char c) { return c >= 'A' && c <= 'Z' ? c + ('a' - 'A') : static_cast<unsigned char>(c); }

int StrCaseCompare(const char* a, const char* b) {
  while (*a && Lower(*a) == Lower(*b)) ++a, ++b;
  return Lower(*a) - Lower(*b);
}

}  // namespace Quorin
