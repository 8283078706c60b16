// Searches strings, and reads words, numbers and addresses one after the other from a copy of a string.
// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

bool IsVisibleChar(char c);                                                           // from '!' to '~'
const char* MemFind(const char* data, int32_t dataLen, const char* s, int32_t sLen);  // null if not found
const char* MemFindNoCase(const char* data, int32_t dataLen, const char* s, int32_t sLen);

class CStrParser {
 public:
  CStrParser() = default;
  explicit CStrParser(const char* text) { Attach(text); }
  CStrParser(const char* text, uint32_t length) { Attach(text, length); }

  int32_t Attach(const char* text);  // copies text and starts at its beginning; returns 0, or -1 on failure
  int32_t Attach(const char* text, uint32_t length);

  const char* GetData() const { return m_data.c_str(); }
  int32_t GetSize() const { return int32_t(m_data.size()); }
  int32_t GetPos() const { return m_pos; }
  // Returns -1 if the last call of Attach or of a function that reads a number has failed. Returns 0 otherwise, and
  // after Reset.
  int32_t GetStatus() const { return m_status; }
  void Reset() { m_pos = m_status = 0; }
  // Moves to pos, or to the first or last character if pos lies outside of the text. Returns the new position.
  int32_t SetPos(int32_t pos);

  int32_t CountLines() const;  // counts the line feeds
  char CurrentChar() const { return m_pos < GetSize() ? m_data[size_t(m_pos)] : '\0'; }
  char PrevChar() const { return m_pos > 0 ? m_data[size_t(m_pos) - 1] : '\0'; }
  int32_t LineEnd() const;  // the position of the line feed that ends the current line, or of the last character

  // The Find functions move to the string that they find, and return its position. If there is none, they return -1 and
  // don't move. The search ends before the position `to`.
  int32_t FindString(const char* s, int32_t from, int32_t to) { return Find(s, from, to, MemFind); }
  int32_t FindStringNoCase(const char* s, int32_t from, int32_t to) { return Find(s, from, to, MemFindNoCase); }
  int32_t Find(const char* s) { return FindString(s, m_pos, GetSize()); }
  int32_t FindNoCase(const char* s) { return FindStringNoCase(s, m_pos, GetSize()); }
  int32_t FindInLine(const char* s) { return FindString(s, m_pos, LineEnd() + 1); }

  int32_t CompareAt(const char* s) const;  // 0 if s begins at the current position
  int32_t CompareAtNoCase(const char* s) const;
  int32_t ExpectChar(char c);  // moves past c and returns the new position; -1 if the current character isn't c

  // The Skip functions return how many characters they skipped. If the character that they look for doesn't follow,
  // they return -1 and don't move.
  int32_t SkipSpaces();
  int32_t SkipSpacesInLine();
  int32_t SkipToDigit();
  int32_t SkipToHexDigit();
  int32_t SkipToChar(char c);
  int32_t SkipToCharOfTable(const int32_t* table);  // table: 256 flags, one for each character
  int32_t SkipToCharInLine(char c);
  int32_t SkipToCharOfTableInLine(const int32_t* table);  // stops at a line feed, too
  int32_t SkipPastChar(char c);                           // moves no further than to the last character
  int32_t SkipLine() { return SkipPastChar('\n'); }
  int32_t NextLine();  // like SkipLine, but returns the position of the line feed if that is the last character

  // Advance and GetVisibleToken copy the characters that they skip, cut to dstSize, and return how many they skipped.
  // dst may be null.
  int32_t Advance(int32_t n, char* dst, int32_t dstSize);
  int32_t GetVisibleToken(char* dst, int32_t dstSize);
  // Returns how many characters stand before the next delimiter, or before the end of the text if none follows. Copies
  // them to dst, cut to dstSize, and moves past the delimiter. dst may be null.
  int32_t GetUntilAnyOf(const char* delimiters, char* dst, int32_t dstSize);

  // Returns the position of the last digit of the number that begins at `from`, or -1. Ignores what follows the
  // position `last`.
  int32_t NumberEnd(int32_t from, int32_t last) const;

  // GetInt, GetUInt, GetDouble and GetFloat read a number like -12 or 3.75 at the current position and move past it. If
  // there is none, or if it is out of range, they don't move, and GetStatus returns -1. GetUInt then returns 0, the
  // others -1. GetInt and GetUInt drop the fraction.
  int32_t GetInt();
  uint32_t GetUInt();
  double GetDouble();
  float GetFloat() { return float(GetDouble()); }  // infinite when the number is too large for a float
  // Reads a hexadecimal number and moves past it. Returns 0 if there are no digits; of more than 8 digits only the last
  // 8 count. Afterwards GetStatus returns -1 if the call began at the end of the text, and 0 otherwise.
  uint32_t GetHex();

  // Reads an IP address or host name: "10.0.0.1", "[fe80::1]", "fe80::1%eth0" or "host". Stops before a port. Writes
  // the address to buf, without brackets and cut to size, and returns its length, or -1. size must be at least 7.
  int32_t GetAddress(char* buf, int32_t size);

 private:
  using Finder = const char*(const char*, int32_t, const char*, int32_t);
  int32_t Find(const char* s, int32_t from, int32_t to, Finder* find);
  template <class Predicate> int32_t CountUntil(Predicate isEnd) const;
  template <class Predicate> int32_t SkipTo(Predicate isEnd);
  template <class T> T ReadNumber(T otherwise);
  const char* Here() const { return m_data.c_str() + m_pos; }
  int32_t Remaining() const { return GetSize() - m_pos; }

  std::string m_data;
  int32_t m_pos = 0;
  int32_t m_status = 0;
};

}  // namespace Quorin
