// Splits strings like "1:Gate:North&&2:Yard:South", in which devices send lists, and removes blanks from both ends of
// strings.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace Quorin {

// Splits src at the first delimiter: copies what stands before it to dst, cut to dstSize, and what follows it to rest.
// rest must have room for all of src and a terminator, or be src itself. If length is above 0 and rest isn't src, only
// the first `length` characters of src count. Returns 0, or -1000 when src is empty or when src, dst or rest is null.
int32_t SplitAtDelimiter(const char* src, char* dst, char* rest, const char* delimiter, int32_t length,
                         int32_t dstSize);

// Removes spaces, tabs and line breaks from both ends of text, and returns how many. A length above 0 cuts text to that
// length first.
int32_t TrimBlanks(char* text, int32_t length);

// Splits src at each "&&", and copies the items to consecutive slots of slotSize characters in the buffer, cut to
// slotSize - 1 characters. Returns how many items were copied, or -1 on failure. The caller must zero the buffer first:
// a short item gets no terminator.
int32_t SplitToSlots(const char* src, int32_t srcLength, char* buffer, int32_t bufferSize, int32_t slotSize);

// Returns the items between the delimiters. For an empty text, returns one empty item.
std::vector<std::string> Split(std::string_view text, std::string_view delimiter);

// Splits a string and removes blanks from both ends of the items, unless SetTrim has turned that off.
class CStrParse {
 public:
  CStrParse();
  CStrParse(const std::string& text, const std::string& delimiter);
  virtual ~CStrParse() = default;

  bool Parse(const std::string& text);  // returns false, without items, when text or the delimiter is empty
  void SetDelimiter(const std::string& delimiter) { m_delimiter = delimiter; }
  std::string GetDelimiter() const { return m_delimiter; }
  void SetTrim(bool trim) { m_trim = trim; }  // whether Parse removes blanks

  // An index below 0 stands for the index of the last call plus 1, or for 0 in the first call after Parse. An index
  // that is too large returns an empty string, or an error message if the object was created without arguments.
  const std::string& GetItem(int32_t index);
  int64_t GetItemAsLong(int32_t index);
  uint64_t Count() const { return m_items.size(); }

 private:
  std::string m_delimiter = ":";
  bool m_trim = true;
  uint64_t m_next = 0;  // the index that GetItem uses next when its argument is below 0
  std::vector<std::string> m_items;
  std::string m_outOfRange;
};

}  // namespace Quorin
