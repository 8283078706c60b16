// A cursor that reads words, numbers and addresses one after the other from its own copy of a text.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

bool IsVisibleChar(char c);
const char* MemFind(const char* data, int32_t dataLen, const char* s, int32_t sLen);  // null where there is none
const char* MemFindNoCase(const char* data, int32_t dataLen, const char* s, int32_t sLen);

class CStrParser {
 public:
  CStrParser() = default;
  explicit CStrParser(const char* text) { Attach(text); }
  CStrParser(const char* text, uint32_t length) { Attach(text, length); }

  int32_t Attach(const char* text);  // 0, or -1 for a null text
  int32_t Attach(const char* text, uint32_t length);

  const char* GetData() const { return m_data.c_str(); }
  int32_t GetSize() const { return int32_t(m_data.size()); }
  int32_t GetPos() const { return m_pos; }
  int32_t GetStatus() const { return m_status; }  // -1 after a number that could not be read
  void Reset() { m_pos = m_status = 0; }
  int32_t SetPos(int32_t pos);  // the nearest one that there is

  int32_t CountLines() const;
  char CurrentChar() const { return m_pos < GetSize() ? m_data[size_t(m_pos)] : '\0'; }
  char PrevChar() const { return m_pos > 0 ? m_data[size_t(m_pos) - 1] : '\0'; }
  int32_t LineEnd() const;  // where the line feed is, or the last character

  // These move to what they find and give its position, or -1.
  int32_t FindString(const char* s, int32_t from, int32_t to) { return Find(s, from, to, MemFind); }
  int32_t FindStringNoCase(const char* s, int32_t from, int32_t to) { return Find(s, from, to, MemFindNoCase); }
  int32_t Find(const char* s) { return FindString(s, m_pos, GetSize()); }
  int32_t FindNoCase(const char* s) { return FindStringNoCase(s, m_pos, GetSize()); }
  int32_t FindInLine(const char* s) { return FindString(s, m_pos, LineEnd() + 1); }
  int32_t CompareAt(const char* s) const;  // 0 when the text goes on with it
  int32_t CompareAtNoCase(const char* s) const;
  int32_t ExpectChar(char c);  // the position behind it, or -1

  // These give the number of characters passed over; -1, without a move, when what they look for does not come.
  int32_t SkipSpaces();
  int32_t SkipSpacesInLine();
  int32_t SkipToDigit();
  int32_t SkipToHexDigit();
  int32_t SkipToChar(char c);
  int32_t SkipToCharOfTable(const int32_t* table);  // 256 flags
  int32_t SkipToCharInLine(char c);
  int32_t SkipToCharOfTableInLine(const int32_t* table);  // or to the line feed
  int32_t SkipPastChar(char c);                           // stays on the last character of the text
  int32_t SkipLine() { return SkipPastChar('\n'); }
  int32_t NextLine();  // on a line feed that ends the text it stays, and gives its position

  // These copy what they pass over, as much as there is room for, and give its length.
  int32_t Advance(int32_t n, char* dst, int32_t dstSize);
  int32_t GetVisibleToken(char* dst, int32_t dstSize);
  int32_t GetUntilAnyOf(const char* delimiters, char* dst, int32_t dstSize);  // passes over the delimiter, too

  int32_t NumberEnd(int32_t from, int32_t last) const;  // the position of its last character, or -1
  int32_t GetInt();                                     // of a fraction, too, which is cut off
  uint32_t GetUInt();
  double GetDouble();
  float GetFloat() { return float(GetDouble()); }
  uint32_t GetHex();

  int32_t GetAddress(char* buf, int32_t size);  // "10.0.0.1", "[fe80::1]", "fe80::1" or "host", up to a port's colon

 private:
  using Finder = const char*(const char*, int32_t, const char*, int32_t);
  int32_t Find(const char* s, int32_t from, int32_t to, Finder* find);
  template <class Stop> int32_t Run(Stop stop) const;
  template <class Stop> int32_t SkipTo(Stop stop);
  template <class T> T ReadNumber(T otherwise);
  const char* Here() const { return m_data.c_str() + m_pos; }
  int32_t Remaining() const { return GetSize() - m_pos; }

  std::string m_data;
  int32_t m_pos = 0;
  int32_t m_status = 0;
};

}  // namespace Quorin
