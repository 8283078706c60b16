#include "Utils/split.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <string_view>

#include "Utils/text.h"

namespace Quorin {

static const char Blanks[] = " \t\r\n";

static size_t LengthOf(const char* text, int32_t length) {
  return length > 0 ? strnlen(text, static_cast<size_t>(length)) : strlen(text);
}

int32_t SplitAtDelimiter(const char* src, char* dst, char* rest, const char* delimiter, int32_t length,
                         int32_t dstSize) {
  if (!src || !*src || !dst || !rest) return -1000;
  if (rest != src) {
    const size_t n = LengthOf(src, length);
    memmove(rest, src, n);
    rest[n] = 0;
  }
  const char* end = delimiter && *delimiter ? strstr(rest, delimiter) : nullptr;
  const size_t item = end ? static_cast<size_t>(end - rest) : strlen(rest);
  if (dstSize > 0) {
    const size_t kept = std::min(item, static_cast<size_t>(dstSize) - 1);
    memcpy(dst, rest, kept);
    dst[kept] = 0;
  }
  const char* next = end ? end + strlen(delimiter) : rest + item;
  memmove(rest, next, strlen(next) + 1);
  return 0;
}

int32_t TrimBlanks(char* text, int32_t length) {
  if (!text || !*text) return 0;
  const std::string_view all(text, LengthOf(text, length));
  const size_t lead = std::min(all.find_first_not_of(Blanks), all.size());
  const size_t end = all.find_last_not_of(Blanks) + 1;  // 0 where all are blanks
  const size_t kept = end > lead ? end - lead : 0;
  const size_t removed = all.size() - kept;
  memmove(text, text + lead, kept);
  text[kept] = 0;
  return static_cast<int32_t>(removed);
}

int32_t SplitToSlots(const char* src, int32_t srcLength, char* buffer, int32_t bufferSize, int32_t slotSize) {
  if (!src || !buffer || srcLength <= 0) return -1;
  if (slotSize <= 0) return 0;
  const std::string_view all(src, static_cast<size_t>(srcLength));
  int32_t count = 0;
  for (size_t from = 0; count < bufferSize / slotSize; ++count) {
    const size_t end = all.find("&&", from);
    const std::string_view item = all.substr(from, end - from).substr(0, static_cast<size_t>(slotSize) - 1);
    char* slot = buffer + static_cast<ptrdiff_t>(count) * slotSize;
    memcpy(slot, item.data(), item.size());
    slot[slotSize - 1] = 0;
    if (end == std::string_view::npos) return count + 1;
    from = end + 2;
  }
  return count;
}

CStrParse::CStrParse() : m_outOfRange("Access Violation! Possibly a fatal error, check your code.") {}

CStrParse::CStrParse(const std::string& text, const std::string& delimiter) : m_delimiter(delimiter) { Parse(text); }

bool CStrParse::Parse(const std::string& text) {
  m_cursor = 0;
  m_items.clear();
  m_text = text;
  const std::string_view all = m_text.c_str(), delimiter = m_delimiter.c_str();
  if (all.empty() || delimiter.empty()) return false;
  for (size_t from = 0; from < all.size();) {
    const size_t end = std::min(all.find(delimiter, from), all.size());
    std::string_view item = all.substr(from, end - from);
    if (m_trim) {
      item.remove_prefix(std::min(item.find_first_not_of(Blanks), item.size()));
      item = item.substr(0, item.find_last_not_of(Blanks) + 1);
    }
    m_items.emplace_back(item);
    from = end + delimiter.size();
  }
  if (all.size() >= delimiter.size() && !StrCaseCompare(all.data() + all.size() - delimiter.size(), delimiter.data()))
    m_items.emplace_back();
  return true;
}

const std::string& CStrParse::GetItem(int32_t index) {
  m_cursor = index < 0 ? m_cursor + 1 : static_cast<uint64_t>(index) + 1;
  return m_cursor > m_items.size() ? m_outOfRange : m_items[m_cursor - 1];
}

int64_t CStrParse::GetItemAsLong(int32_t index) { return strtol(GetItem(index).c_str(), nullptr, 10); }

}  // namespace Quorin
