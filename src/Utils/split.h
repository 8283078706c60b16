// Lists in one text, as devices send them: "1:Gate:North&&2:Yard:South".
#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace Quorin {

// The first item goes to dst, what follows its delimiter to rest, which may be src itself. A length of 0 takes the
// whole text.
int32_t SplitAtDelimiter(const char* src, char* dst, char* rest, const char* delimiter, int32_t length,
                         int32_t dstSize);
// The number of blanks removed from both ends. A length cuts the text.
int32_t TrimBlanks(char* text, int32_t length);
// Items between "&&", each in its slot of a zeroed buffer; the number of those that fitted.
int32_t SplitToSlots(const char* src, int32_t srcLength, char* buffer, int32_t bufferSize, int32_t slotSize);

std::vector<std::string> Split(std::string_view text, std::string_view delimiter);  // an empty text is one empty item

class CStrParse {
 public:
  CStrParse();
  CStrParse(const std::string& text, const std::string& delimiter);
  virtual ~CStrParse() = default;

  bool Parse(const std::string& text);  // empty items keep their places
  void SetDelimiter(const std::string& delimiter) { m_delimiter = delimiter; }
  std::string GetDelimiter() const { return m_delimiter; }
  void SetTrim(bool trim) { m_trim = trim; }

  const std::string& GetItem(int32_t index);  // the next one for an index below 0
  int64_t GetItemAsLong(int32_t index);
  uint64_t Count() const { return m_items.size(); }

 private:
  std::string m_delimiter = ":";
  bool m_trim = true;
  uint64_t m_cursor = 0;  // behind the item last handed out
  std::vector<std::string> m_items;
  std::string m_outOfRange;
};

}  // namespace Quorin
