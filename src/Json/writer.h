#pragma once
#include <string>

#include "Json/value.h"

namespace Quorin::Json {

// valueToString appends a value to out, as JSON text. A floating-point number is written with 16 significant digits
// and a decimal point, whatever the locale of the process. Infinity and NaN are written as words such as "inf", which
// are no JSON.
void valueToString(Value::Int64 number, std::string& out);
void valueToString(Value::UInt64 number, std::string& out);
inline void valueToString(Value::Int number, std::string& out) { valueToString(Value::Int64(number), out); }
inline void valueToString(Value::UInt number, std::string& out) { valueToString(Value::UInt64(number), out); }
void valueToString(double number, std::string& out);
void valueToString(bool on, std::string& out);
void quotedText(const char* text, std::string& out);  // appends the text with quotes and escapes

// Writes a value on a single line that ends in a newline. Comments are left out.
class CompactWriter {
 public:
  explicit CompactWriter(std::string* out) : out_(*out) {}
  bool write(const Value& root);  // replaces the contents of out; always returns true

 private:
  void writeNode(const Value& value);
  void writeMembers(Value::Node& object);
  void writeMembersOneByOne(Value::Node& object);
  static void makePrefixes(Value::Node& object);
  void writeText(std::string_view text);
  template <size_t N> void writeLiteral(const char (&text)[N]);
  // Flushes buffer_ if it has no space for `size` more characters. Returns a pointer to the place for them.
  char* reserve(size_t size);
  void flush();

  std::string& out_;
  char buffer_[1000], *end_ = buffer_;  // characters that aren't in out_ yet, and their end
};

// Converts JSON text to the form of CompactWriter. If the text is an array, converts only its first element, and an
// empty array to null. Returns "" when the text is invalid, or `text` is a null pointer.
std::string CompactJsonText(const char* text);

// Writes a value on indented lines, with its comments. A short array stands on a single line, unless it contains a
// non-empty array or object. Comments in such a line are left out.
class StyledWriter {
 public:
  explicit StyledWriter(std::string* out) : out_(*out) {}
  bool write(const Value& root);  // replaces the contents of out; always returns true

 private:
  void writeNode(const Value& value);
  void writeArray(const Value& value);
  // Writes the array to `line` and returns true. Returns false when the line would be too long, or when the array
  // contains a non-empty array or object.
  bool writeOnOneLine(const Value& array, std::string& line) const;
  void startLine();
  void writeCommentBefore(const Value& value);
  void writeCommentsAfter(const Value& value);

  std::string& out_;
  std::string indent_;
};

}  // namespace Quorin::Json
