/*
 * Reads a copy of a text step by step from a current position, m_pos. Attach stores the text and
 * must come first; the other methods search, skip or compare from m_pos, or copy a piece and move
 * on. CountUntil measures a distance without moving, and SkipTo and Advance turn such a distance
 * into a move. The number readers find the extent of a number with NumberEnd and report success in
 * m_status, since their fallback values can also be real numbers. GetAddress combines these steps
 * for IPv4, IPv6 and host names.
 */
#include "Utils/text_cursor.h"

#include <algorithm>
#include <charconv>
#include <cstdio>
#include <cstring>
#include <functional>
#include <string_view>

#include "Utils/copy.h"
#include "Utils/hex.h"
#include "Utils/text.h"

namespace Quorin {

static bool IsSpace(char c) { return c == ' ' || (c >= '\t' && c <= '\r'); }
static bool IsDigit(char c) { return c >= '0' && c <= '9'; }
static bool IsHexDigit(char c) { return IsDigit(c) || (c >= 'A' && c <= 'F') || (c >= 'a' && c <= 'f'); }
static bool IsLetter(char c) { return (c >= 'A' && c <= 'Z') || (c >= 'a' && c <= 'z'); }
static bool IsInIPv4(char c) { return IsDigit(c) || c == '.'; }
static bool IsInIPv6(char c) { return IsHexDigit(c) || c == ':' || c == '.' || c == '%'; }
// The cast keeps bytes above 127 from becoming negative indexes, so a table needs 256 entries.
static bool IsFlagged(const int32_t* table, char c) { return table[uint8_t(c)] != 0; }

bool IsVisibleChar(char c) { return c >= 33 && c <= 126; }

template <class Same>
static const char* Search(const char* data, int32_t dataLen, const char* s, int32_t sLen, Same same) {
  if (!data || !s || dataLen <= 0 || sLen <= 0) return nullptr;
  const char* found = std::search(data, data + dataLen, s, s + sLen, same);
  // std::search returns the end when there is no match. As s isn't empty here, a real match can't
  // begin at the end.
  return found == data + dataLen ? nullptr : found;
}
const char* MemFind(const char* data, int32_t dataLen, const char* s, int32_t sLen) {
  return Search(data, dataLen, s, sLen, std::equal_to<char>());
}
const char* MemFindNoCase(const char* data, int32_t dataLen, const char* s, int32_t sLen) {
  // The length of 1 limits the comparison to these two characters, which have no terminator after
  // them.
  return Search(data, dataLen, s, sLen, [](char a, char b) { return !StrNCaseCompare(&a, &b, 1); });
}

int32_t CStrParser::Attach(const char* text) { return Attach(text, text ? uint32_t(std::strlen(text)) : 0); }

int32_t CStrParser::Attach(const char* text, uint32_t length) {
  Reset();
  // Positions are int32_t, so a longer text can't be addressed. A null or overlong text leaves the
  // parser empty with status -1.
  const bool isValid = text && length <= INT32_MAX;
  m_data = isValid ? std::string(text, length) : std::string();
  m_status = isValid ? 0 : -1;
  return m_status;
}

int32_t CStrParser::SetPos(int32_t pos) {
  // Clamps to the last character, not to the end behind it: in a text of 5 characters, 9 becomes
  // 4. The outer max gives 0 for an empty text, where GetSize() - 1 is -1.
  m_pos = std::max(std::min(pos, GetSize() - 1), 0);
  return m_pos;
}

int32_t CStrParser::CountLines() const { return int32_t(std::count(m_data.begin(), m_data.end(), '\n')); }

// Returns how many characters lie between the current position and the first character for which isEnd is true. If
// there is none, counts up to the end of the text.
template <class Predicate> int32_t CStrParser::CountUntil(Predicate isEnd) const {
  return int32_t(std::find_if(Here(), Here() + Remaining(), isEnd) - Here());
}

// Returns the distance moved, or -1 without moving if no character matches. A result of 0 means
// that the position was already on a match.
template <class Predicate> int32_t CStrParser::SkipTo(Predicate isEnd) {
  const int32_t n = CountUntil(isEnd);
  if (n == Remaining()) return -1;
  m_pos += n;
  return n;
}

int32_t CStrParser::LineEnd() const {
  // Gives the index of the line feed, or of the last character if the last line has none; for an
  // empty text that is -1.
  return std::min(m_pos + CountUntil([](char c) { return c == '\n'; }), GetSize() - 1);
}

// Searches from `from` up to but not including `to`, whatever the current position is. A match
// moves the position to its start; a failure leaves it alone.
int32_t CStrParser::Find(const char* s, int32_t from, int32_t to, Finder* find) {
  from = std::max(from, 0);
  to = std::min(to, GetSize());
  if (!s || from >= to) return -1;
  const char* found = find(GetData() + from, to - from, s, int32_t(std::strlen(s)));
  if (!found) return -1;
  m_pos = int32_t(found - GetData());
  return m_pos;
}

int32_t CStrParser::CompareAt(const char* s) const {
  const size_t length = std::strlen(s);
  // -1 can mean that too little text is left or that the text sorts lower, so 0 is the one result
  // to rely on for a match.
  return size_t(Remaining()) < length ? -1 : std::strncmp(Here(), s, length);
}

int32_t CStrParser::CompareAtNoCase(const char* s) const {
  const size_t length = std::strlen(s);
  return size_t(Remaining()) < length ? -1 : StrNCaseCompare(Here(), s, length);
}

int32_t CStrParser::ExpectChar(char c) {
  if (!Remaining() || *Here() != c) return -1;
  // Returns the new position, not a distance; it is at least 1, so it can't be mistaken for a
  // failure.
  return ++m_pos;
}

int32_t CStrParser::SkipSpaces() {
  return Advance(CountUntil([](char c) { return !IsSpace(c); }), nullptr, 0);
}
int32_t CStrParser::SkipSpacesInLine() {
  return Advance(CountUntil([](char c) { return !IsSpace(c) || c == '\r' || c == '\n'; }), nullptr, 0);
}
int32_t CStrParser::SkipToDigit() { return SkipTo(IsDigit); }
int32_t CStrParser::SkipToHexDigit() { return SkipTo(IsHexDigit); }
int32_t CStrParser::SkipToChar(char c) {
  return SkipTo([=](char at) { return at == c; });
}
int32_t CStrParser::SkipToCharOfTable(const int32_t* table) {
  return table ? SkipTo([=](char at) { return IsFlagged(table, at); }) : -1;
}
int32_t CStrParser::SkipToCharInLine(char c) {
  const int32_t n = CountUntil([=](char at) { return at == c || at == '\n'; });
  // If the line feed comes first, the position stays where it was. In "ab\nc", a search for 'c'
  // from the start returns -1.
  return n < Remaining() && Here()[n] == c ? Advance(n, nullptr, 0) : -1;
}
int32_t CStrParser::SkipToCharOfTableInLine(const int32_t* table) {
  return table ? SkipTo([=](char at) { return IsFlagged(table, at) || at == '\n'; }) : -1;
}

int32_t CStrParser::SkipPastChar(char c) {
  const int32_t from = m_pos;
  // SetPos stops at the last character. From the start of "a,b", skipping past ',' returns 2; in
  // "a," the position stays on the comma and the result is 1.
  return SkipToChar(c) < 0 ? -1 : SetPos(m_pos + 1) - from;
}

int32_t CStrParser::NextLine() {
  const int32_t n = SkipToChar('\n');
  if (n < 0) return -1;
  // No line follows a line feed at the very end, so the position stays on it. Otherwise it moves
  // to the first character of the next line: 3 in "ab\ncd".
  if (m_pos == GetSize() - 1) return m_pos;
  ++m_pos;
  return n + 1;
}

// Clamping n keeps the position within the text. The position moves by all of n even if dst is too
// small for the piece, and the result counts the characters passed, not those copied. With n = 0,
// dst becomes an empty string.
int32_t CStrParser::Advance(int32_t n, char* dst, int32_t dstSize) {
  n = std::clamp(n, 0, Remaining());
  if (dst && dstSize > 0) dst[n ? MemCopyBounded(Here(), n, dst, dstSize) : 0] = 0;
  m_pos += n;
  return n;
}

int32_t CStrParser::GetVisibleToken(char* dst, int32_t dstSize) {
  return Advance(CountUntil([](char c) { return !IsVisibleChar(c); }), dst, dstSize);
}

int32_t CStrParser::GetUntilAnyOf(const char* delimiters, char* dst, int32_t dstSize) {
  const std::string_view any = delimiters ? delimiters : "";
  const int32_t n = Advance(CountUntil([=](char c) { return any.find(c) != any.npos; }), dst, dstSize);
  // Steps over the delimiter without counting it: "ab,c" gives "ab", returns 2 and leaves the
  // position on 'c'. Without a match, the rest of the text is taken.
  if (Remaining()) ++m_pos;
  return n;
}

// Returns the index of the last character of the number, or -1 if no digit is there. "-12.5x"
// gives 4. A dot counts just when a digit follows, so "7." gives 0.
int32_t CStrParser::NumberEnd(int32_t from, int32_t last) const {
  if (from < 0 || last < from || last >= GetSize()) return -1;
  const char *at = GetData() + from, *end = GetData() + last + 1;
  if (*at == '-') ++at;
  const char* digits = at;
  at = std::find_if_not(at, end, IsDigit);
  if (at == digits) return -1;
  if (at != end && *at == '.' && at + 1 != end && IsDigit(at[1])) at = std::find_if_not(at + 1, end, IsDigit);
  return int32_t(at - GetData()) - 1;
}

template <class T> T CStrParser::ReadNumber(T otherwise) {
  m_status = -1;
  // Adding 1 turns the last index into an end behind the number, and turns -1 into 0, which the
  // test below reads as failure.
  const int32_t end = NumberEnd(m_pos, GetSize() - 1) + 1;
  T value;
  if (!end || std::from_chars(Here(), GetData() + end, value).ec != std::errc()) return otherwise;
  m_status = 0;
  // The position passes the whole number even if the type holds part of it: GetInt reads 12 from
  // "12.7" and skips ".7". On failure, such as overflow or a minus sign for GetUInt, it stays.
  m_pos = end;
  return value;
}

int32_t CStrParser::GetInt() { return ReadNumber<int32_t>(-1); }
uint32_t CStrParser::GetUInt() { return ReadNumber<uint32_t>(0); }
double CStrParser::GetDouble() { return ReadNumber<double>(-1); }

uint32_t CStrParser::GetHex() {
  m_status = Remaining() ? 0 : -1;
  uint32_t value = 0;
  // Each digit shifts the value by 4 bits, so of more than eight digits the last eight remain:
  // "123456789" gives 0x23456789.
  for (; Remaining() && IsHexDigit(*Here()); ++m_pos) value = value << 4 | HexCharToNibble(*Here());
  return value;
}

int32_t CStrParser::GetAddress(char* buf, int32_t size) {
  if (!buf || size < 7 || !Remaining()) return -1;
  // Zeroing first lets length() report -1 when nothing gets written below.
  std::memset(buf, 0, size_t(size));
  const auto length = [=] { return *buf ? int32_t(std::strlen(buf)) : -1; };

  const char* const textEnd = GetData() + GetSize();
  const int32_t blanks = CountUntil([](char c) { return !IsSpace(c); });
  // sscanf needs a terminated string; the short copy also keeps it from going through a long text.
  const std::string beginning(Here() + blanks, std::min<size_t>(Remaining() - blanks, 48));
  int a, b, c, d;
  const bool isIPv4 = std::sscanf(beginning.c_str(), "%d.%d.%d.%d", &a, &b, &c, &d) == 4;
  const bool isHostName = IsLetter(*std::find_if_not(Here() + blanks, textEnd, IsInIPv4));  // such as 10.0.0.1.example
  if (isIPv4 && !isHostName) {
    std::snprintf(buf, size_t(size), "%d.%d.%d.%d", a, b, c, d);
    m_pos += blanks;
    Advance(CountUntil([](char at) { return !IsInIPv4(at); }), nullptr, 0);
    return length();
  }

  const bool bracket = *Here() == '[';
  const char* const from = Here() + bracket;
  const char* end = std::find_if_not(from, textEnd, IsInIPv6);
  // The name of a network interface may contain any letters: "fe80::1%eth0".
  if (std::find(from, end, '%') != end)
    end = std::find_if(end, textEnd, [](char c) { return !IsVisibleChar(c) || c == ']' || c == ':'; });
  const int32_t n = int32_t(end - from);
  if (bracket) {
    // This test comes before any move, so a missing bracket leaves the position as it was.
    // "[::1]:554" gives "::1" and stops at the colon before the port.
    if (*end != ']') return -1;
    ++m_pos;
    Advance(n, buf, size);
    ++m_pos;
  } else if (std::count(from, end, ':') > 1) {  // a single colon stands before a port
    Advance(n, buf, size);
  } else {
    // What is left is a host name, or an address that isn't in a full form. It ends at a colon or
    // the first character that isn't visible: "host:80" gives "host".
    Advance(CountUntil([](char at) { return !IsVisibleChar(at) || at == ':'; }), buf, size);
  }
  return length();
}

}  // namespace Quorin
