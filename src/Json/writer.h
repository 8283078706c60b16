#pragma once
#include <string>

#include "Json/value.h"

namespace Quorin::Json {

// Each appends to the text. Reals have 16 digits and always a point, whatever the process's locale.
void valueToString(Value::Int64 number, std::string& out);
void valueToString(Value::UInt64 number, std::string& out);
inline void valueToString(Value::Int number, std::string& out) { valueToString(Value::Int64(number), out); }
inline void valueToString(Value::UInt number, std::string& out) { valueToString(Value::UInt64(number), out); }
void valueToString(double number, std::string& out);
void valueToString(bool on, std::string& out);
void quotedText(const char* text, std::string& out);

// One line with a newline. Comments are left out.
class CompactWriter {
 public:
  explicit CompactWriter(std::string* out) : out_(*out) {}
  bool write(const Value& root);  // true

 private:
  void writeNode(const Value& value);
  void writeMembers(Value::Node& object);
  void writeNamed(Value::Node& object);
  static void makeHeads(Value::Node& object);
  void writeText(std::string_view text);
  template <size_t N> void writeMark(const char (&mark)[N]);
  char* room(size_t size);
  void flush();

  std::string& out_;
  char buffer_[1000], *end_ = buffer_;  // of what is still to be added
};

// The text in that form; of an array just the first element. "" for what is no JSON.
std::string CompactJsonText(const char* text);

// Indented lines with comments; short arrays stand on one line.
class StyledWriter {
 public:
  explicit StyledWriter(std::string* out) : out_(*out) {}
  bool write(const Value& root);  // true

 private:
  void writeNode(const Value& value);
  void writeArray(const Value& value);
  bool onOneLine(const Value& array, std::string& line) const;
  void startLine();
  void writeCommentBefore(const Value& value);
  void writeCommentsAfter(const Value& value);

  std::string& out_;
  std::string indent_;
};

}  // namespace Quorin::Json
