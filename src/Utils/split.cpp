/*
 * Cuts text at delimiters in two ways. SplitAtDelimiter takes one item at a time and works in the
 * caller's buffers, while Split returns all items at once and is the base of SplitToSlots and
 * CStrParse. CStrParse keeps the items of its last Parse, and GetItem walks through them with
 * m_next. TrimBlanks and CStrParse share Trimmed.
 */
#include "Utils/split.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>
#include <string_view>

#include "Utils/text.h"

namespace Quorin {

static const char Blanks[] = " \t\r\n";

static size_t LengthOf(const char* text, int32_t length) {
  return length > 0 ? strnlen(text, size_t(length)) : std::strlen(text);
}

// With "a:b:c" and ":", dst gets "a" and rest gets "b:c". Passing rest as src in the next call
// yields "b". Without a delimiter in the text, dst gets all of it and rest becomes empty.
int32_t SplitAtDelimiter(const char* src, char* dst, char* rest, const char* delimiter, int32_t length,
                         int32_t dstSize) {
  if (!src || !*src || !dst || !rest) return -1000;
  if (rest != src) {
    const size_t n = LengthOf(src, length);
    std::memmove(rest, src, n);
    rest[n] = 0;
  }
  const char* end = delimiter && *delimiter ? std::strstr(rest, delimiter) : nullptr;
  const size_t item = end ? size_t(end - rest) : std::strlen(rest);
  if (dstSize > 0) {
    const size_t copied = std::min(item, size_t(dstSize) - 1);
    std::memcpy(dst, rest, copied);
    dst[copied] = 0;
  }
  const char* next = end ? end + std::strlen(delimiter) : rest + item;
  // The source lies inside rest itself, so the regions can overlap, which memcpy doesn't allow.
  // The extra 1 moves the terminator along.
  std::memmove(rest, next, std::strlen(next) + 1);
  return 0;
}

static std::string_view Trimmed(std::string_view text) {
  // For text of nothing but blanks the search gives npos, which min turns into the full size. The
  // view is then empty, and on the next line npos + 1 wraps to 0.
  text.remove_prefix(std::min(text.find_first_not_of(Blanks), text.size()));
  return text.substr(0, text.find_last_not_of(Blanks) + 1);
}

int32_t TrimBlanks(char* text, int32_t length) {
  if (!text || !*text) return 0;
  const std::string_view all(text, LengthOf(text, length)), trimmed = Trimmed(all);
  std::memmove(text, trimmed.data(), trimmed.size());
  text[trimmed.size()] = 0;
  return int32_t(all.size() - trimmed.size());
}

std::vector<std::string> Split(std::string_view text, std::string_view delimiter) {
  std::vector<std::string> items;
  // "a&&b" gives end 1, then from 3 and end npos, which stops the loop after "b". A delimiter at
  // the very end leaves from equal to the size, which yields a last, empty item.
  for (size_t from = 0, end = 0; end != text.npos; from = end + delimiter.size()) {
    end = delimiter.empty() ? text.npos : text.find(delimiter, from);
    items.emplace_back(text.substr(from, end - from));
  }
  return items;
}

int32_t SplitToSlots(const char* src, int32_t srcLength, char* buffer, int32_t bufferSize, int32_t slotSize) {
  if (!src || !buffer || srcLength <= 0) return -1;
  if (slotSize <= 0) return 0;
  int32_t count = 0;
  for (const std::string& item : Split({src, size_t(srcLength)}, "&&")) {
    // Just whole slots count: a buffer of 100 with slots of 32 takes 3 items, and further items
    // are dropped.
    if (count >= bufferSize / slotSize) break;
    char* const slot = buffer + ptrdiff_t(count++) * slotSize;
    item.copy(slot, size_t(slotSize) - 1);
    slot[slotSize - 1] = 0;
  }
  return count;
}

CStrParse::CStrParse() : m_outOfRange("Access Violation! Possibly a fatal error, check your code.") {}

CStrParse::CStrParse(const std::string& text, const std::string& delimiter) : m_delimiter(delimiter) { Parse(text); }

bool CStrParse::Parse(const std::string& text) {
  const std::string all = text.c_str();  // a copy, since text may be an element of m_items
  const std::string delimiter = m_delimiter.c_str();
  m_next = 0;
  m_items.clear();
  if (all.empty() || delimiter.empty()) return false;
  m_items = Split(all, delimiter);
  // If the text ends in the delimiter, its last item is empty. Split misses that item when the delimiter at the end
  // differs in case ("axbX" with "x") or overlaps the one before ("a&&&" with "&&").
  if (!m_items.back().empty() && all.size() >= delimiter.size() &&
      !StrCaseCompare(&all[all.size() - delimiter.size()], delimiter.c_str()))
    m_items.emplace_back();
  if (m_trim)
    for (std::string& item : m_items) item = std::string(Trimmed(item));
  return true;
}

const std::string& CStrParse::GetItem(int32_t index) {
  // After Parse, GetItem(-1) returns item 0 and sets m_next to 1; GetItem(5) sets it to 6, so -1
  // then means item 6. An index out of range moves it as well.
  m_next = index < 0 ? m_next + 1 : uint64_t(index) + 1;
  return m_next > m_items.size() ? m_outOfRange : m_items[m_next - 1];
}

int64_t CStrParse::GetItemAsLong(int32_t index) { return std::strtol(GetItem(index).c_str(), nullptr, 10); }

}  // namespace Quorin
