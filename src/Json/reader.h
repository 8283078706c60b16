// Reads JSON text, which may contain comments, but not between a name and its colon, nor in an empty array. The text
// may be any value, not only an array or an object. Text behind the value is no error. Numbers need not be strict JSON:
// 01 is read as 1, and 1.2.3 as 1.2. When an object has two members of the same name, the last one counts.
#pragma once
#include <string>
#include <string_view>

namespace Quorin::Json {

class Value;

class Reader {
 public:
  // Reads the text into root. If collectComments is true, stores comments in the values, but for each value only one of
  // those that follow it on its line. Returns false when the text is invalid: root may then hold a part of it.
  bool parse(std::string_view text, Value& root, bool collectComments = false);
  bool parseWithLength(const char* text, const int32_t& length, Value& root, bool collectComments = false);
  bool parseRange(const char* begin, const char* end, Value& root, bool collectComments = false);

  // Returns where and why the last call of parse failed, or "" when it succeeded.
  std::string getFormattedErrorMessages() const { return messages_; }

 private:
  struct Parser;
  friend bool Parse(const char* text, Value& root);

  std::string messages_;
};

}  // namespace Quorin::Json
