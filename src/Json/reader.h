// Reads JSON with comments. Any value may stand alone, and text behind it is ignored. Numbers are read loosely: 01 is
// 1, and of 1.2.3 it takes 1.2. Of members with one name the last holds.
#pragma once
#include <string>
#include <string_view>

namespace Quorin::Json {

class Value;

class Reader {
 public:
  // After an error the root holds what was read before it.
  bool parse(std::string_view text, Value& root, bool collectComments = false);
  bool parseWithLength(const char* text, const int32_t& length, Value& root, bool collectComments = false);
  bool parseRange(const char* begin, const char* end, Value& root, bool collectComments = false);

  std::string getFormattedErrorMessages() const { return messages_; }  // of the last parse: "" when it succeeded

 private:
  struct Parser;
  friend bool Parse(const char* text, Value& root);

  std::string messages_;
};

}  // namespace Quorin::Json
