#include "Json/writer.h"

#include <array>
#include <charconv>

namespace Quorin::Json {

template <class Int> static void AppendInteger(Int number, std::string& out) {
  char digits[24];
  out.append(digits, std::to_chars(digits, digits + sizeof digits, number).ptr);
}
void valueToString(Value::Int64 number, std::string& out) { AppendInteger(number, out); }
void valueToString(Value::UInt64 number, std::string& out) { AppendInteger(number, out); }
void valueToString(bool on, std::string& out) { out += on ? "true" : "false"; }

// As printf("%#.16g") writes it with a point.
void valueToString(double number, std::string& out) {
  char text[32];
  const char* const end = std::to_chars(text, text + sizeof text, number, std::chars_format::scientific, 15).ptr;
  const char* digits = text + (text[0] == '-');
  const char* const mark = digits + 17;  // 1.234567890123456e+05
  int exponent = 16;
  if (end > mark && *mark == 'e') std::from_chars(mark + 1 + (mark[1] == '+'), end, exponent);
  if (exponent < -4 || exponent > 15) {
    out.append(text, size_t(end - text));
    return;
  }
  out.append(text, size_t(digits - text));
  if (exponent < 0) out.append("0.000", size_t(1 - exponent));
  out += digits[0];
  if (exponent < 0) {
    out.append(digits + 2, 15);
    return;
  }
  out.append(digits + 2, size_t(exponent));
  out += '.';
  out.append(digits + 2 + exponent, size_t(15 - exponent));
}

// What stands behind the backslash for each byte; 0 for those that are written as they are.
static constexpr auto Escapes = [] {
  std::array<char, 256> escapes = {};
  for (const char* pair : {"\bb", "\tt", "\nn", "\ff", "\rr", "\"\"", "//", "\\\\"})
    escapes[uint8_t(pair[0])] = pair[1];
  return escapes;
}();

void quotedText(const char* text, std::string& out) {
  out += '"';
  for (;;) {
    const char* plain = text;
    while (*plain && !Escapes[uint8_t(*plain)]) ++plain;
    out.append(text, size_t(plain - text));
    if (!*plain) break;
    out += '\\';
    out += Escapes[uint8_t(*plain)];
    text = plain + 1;
  }
  out += '"';
}

static void AppendScalar(const Value& value, std::string& out) {
  switch (value.type()) {
    case TypeInt: return valueToString(value.asInt64(), out);
    case TypeUInt: return valueToString(value.asUInt64(), out);
    case TypeReal: return valueToString(value.asDouble(), out);
    case TypeBool: return valueToString(value.asBool(), out);
    case TypeString: return quotedText(value.asText(), out);
    default: out += "null";
  }
}

bool CompactWriter::write(const Value& root) {
  out_.clear();
  writeNode(root);
  out_ += '\n';
  return true;
}

void CompactWriter::writeNode(const Value& value) {
  const char* comma = "";
  if (value.type() == TypeArray) {
    out_ += "[ ";
    for (Value::UInt i = 0, size = value.size(); i < size; ++i, comma = ", ") {
      out_ += comma;
      writeNode(value[Value::Int(i)]);
    }
    out_ += " ]";
  } else if (value.type() == TypeObject) {
    out_ += "{ ";
    for (auto member = value.begin(), end = value.end(); member != end; ++member, comma = ", ") {
      out_ += comma;
      quotedText(member.name(), out_);
      out_ += " : ";
      writeNode(*member);
    }
    out_ += " }";
  } else {
    AppendScalar(value, out_);
  }
}

std::string Write(const Value& root) {
  std::string text;
  CompactWriter(&text).write(root);
  return text;
}

constexpr size_t RightMargin = 74, IndentSize = 3;

bool StyledWriter::write(const Value& root) {
  out_.clear();
  indent_.clear();
  writeCommentBefore(root);
  writeNode(root);
  writeCommentsAfter(root);
  out_ += '\n';
  return true;
}

void StyledWriter::writeNode(const Value& value) {
  if (value.type() == TypeArray) return writeArray(value);
  if (value.type() != TypeObject) return AppendScalar(value, out_);
  if (!value.size()) return void(out_ += "{}");
  startLine();
  out_ += '{';
  indent_.append(IndentSize, ' ');
  for (auto member = value.begin(); member != value.end();) {
    const Value& content = *member;
    writeCommentBefore(content);
    startLine();
    quotedText(member.name(), out_);
    out_ += " : ";
    writeNode(content);
    if (++member != value.end()) out_ += ',';
    writeCommentsAfter(content);
  }
  indent_.resize(indent_.size() - IndentSize);
  startLine();
  out_ += '}';
}

void StyledWriter::writeArray(const Value& value) {
  const Value::UInt size = value.size();
  std::string line;
  if (!size) return void(out_ += "[]");
  if (onOneLine(value, line)) return void(out_ += line);
  startLine();
  out_ += '[';
  indent_.append(IndentSize, ' ');
  for (Value::UInt i = 0; i < size; ++i) {
    const Value& element = value[Value::Int(i)];
    writeCommentBefore(element);
    startLine();
    writeNode(element);
    if (i + 1 < size) out_ += ',';
    writeCommentsAfter(element);
  }
  indent_.resize(indent_.size() - IndentSize);
  startLine();
  out_ += ']';
}

bool StyledWriter::onOneLine(const Value& array, std::string& line) const {
  if (array.size() * size_t(3) >= RightMargin) return false;
  line = "[ ";
  for (Value::UInt i = 0; i < array.size(); ++i) {
    const Value& element = array[Value::Int(i)];
    if (element.size()) return false;
    if (i) line += ", ";
    if (element.type() == TypeArray) line += "[]";
    else if (element.type() == TypeObject) line += "{}";
    else AppendScalar(element, line);
  }
  line += " ]";
  return line.size() < RightMargin;
}

void StyledWriter::startLine() {
  if (!out_.empty() && out_.back() == ' ') return;  // indented already
  if (!out_.empty() && out_.back() != '\n') out_ += '\n';
  out_ += indent_;
}

static void AppendComment(const Value& value, CommentPlacement placement, std::string& out) {
  const std::string text = value.getCommentText(placement);
  for (size_t i = 0; i < text.size(); ++i) {
    if (text[i] != '\r') out += text[i];
    else if (i + 1 == text.size() || text[i + 1] != '\n') out += '\n';
  }
}

void StyledWriter::writeCommentBefore(const Value& value) {
  if (!value.hasCommentText(PlaceBefore)) return;
  AppendComment(value, PlaceBefore, out_);
  out_ += '\n';
}

void StyledWriter::writeCommentsAfter(const Value& value) {
  if (value.hasCommentText(PlaceSameLine)) {
    out_ += ' ';
    AppendComment(value, PlaceSameLine, out_);
  }
  if (value.hasCommentText(PlaceAfter)) {
    out_ += '\n';
    AppendComment(value, PlaceAfter, out_);
    out_ += '\n';
  }
}

std::string CompactJsonText(const char* text) {
  Value root;
  if (!text || !Parse(text, root)) return "";
  const Value& all = root;
  return Write(all.isArray() ? all[0] : all);
}

}  // namespace Quorin::Json
