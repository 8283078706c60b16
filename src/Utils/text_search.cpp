#include "Utils/text_search.h"

#include <cstring>

#include "Utils/text.h"

namespace Quorin {

const char* ExtractBetween(const char* text, const char* startMark, const char* endMark, char* dst, int32_t dstSize) {
  if (!text || !startMark || !endMark || !dst) return nullptr;
  const char* begin = std::strstr(text, startMark);
  if (!begin) return nullptr;
  begin += std::strlen(startMark);
  const char* end = std::strstr(begin, endMark);
  if (!end || dstSize < 1) return nullptr;
  std::memset(dst, 0, dstSize);
  if (end - begin >= dstSize) return nullptr;
  std::memcpy(dst, begin, end - begin);
  return begin;
}

const char* FindLastOccurrence(const char* text, const char* pattern) {
  if (!text || !pattern || !*pattern) return nullptr;
  const char* last = nullptr;
  while ((text = std::strstr(text, pattern))) {
    last = text;
    text += std::strlen(pattern);
  }
  return last;
}

int32_t FindModuleName(const char* text) {
  const char* found = text ? std::strstr(text, "viderovu.dll") : nullptr;
  return found ? int32_t(found - text) : -1;
}

bool IsSuccessText(const char* text) { return text && StrCaseCompare(text, "Successed") == 0; }

}  // namespace Quorin
