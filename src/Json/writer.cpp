#include "Json/writer.h"

#include <algorithm>
#include <array>
#include <charconv>
#include <cmath>
#include <cstring>
#include <utility>

#include "Json/node.h"

namespace Quorin::Json {

template <class Int> static void AppendInteger(Int number, std::string& out) {
  char digits[24];
  out.append(digits, std::to_chars(digits, digits + sizeof digits, number).ptr);
}
void valueToString(Value::Int64 number, std::string& out) { AppendInteger(number, out); }
void valueToString(Value::UInt64 number, std::string& out) { AppendInteger(number, out); }
void valueToString(bool on, std::string& out) { out += on ? "true" : "false"; }

// Writes what printf("%#.16g") writes in a locale whose decimal separator is a point. Returns the end.
static char* WriteReal(char* to, double number) {
  if (std::signbit(number)) {
    *to++ = '-';
    number = -number;
  }
  // For an integer of up to 16 digits, write the digits, a decimal point, and zeros to make 16 digits in all.
  if (number < 1e16 && number == double(int64_t(number))) {
    char* const point = std::to_chars(to, to + 16, int64_t(number)).ptr;
    *point = '.';
    return std::fill_n(point + 1, to + 16 - point, '0');
  }

  char digits[32];  // such as 1.234567890123456e+05
  const char* const end = std::to_chars(digits, digits + sizeof digits, number, std::chars_format::scientific, 15).ptr;
  const char* const e = digits + 17;  // where the "e" stands, except in "inf" and "nan"
  int exponent = 16;                  // without an "e": copy the characters as they are
  if (end > e && *e == 'e') std::from_chars(e + 1 + (e[1] == '+'), end, exponent);
  if (exponent < -4 || exponent > 15) return std::copy(std::as_const(digits), end, to);

  // Write the number without an exponent, by moving the decimal point.
  if (exponent < 0) to = std::copy_n("0.000", 1 - exponent, to);
  *to++ = digits[0];
  if (exponent < 0) return std::copy_n(digits + 2, 15, to);
  to = std::copy_n(digits + 2, exponent, to);
  *to++ = '.';
  return std::copy_n(digits + 2 + exponent, 15 - exponent, to);
}
void valueToString(double number, std::string& out) {
  char text[32];
  out.append(text, WriteReal(text, number));
}

// For each byte, the character that follows the backslash in its escape, or 0 when the byte is written as it is.
// Control characters without a short escape are also written as they are.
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
  writeLiteral("\n");
  flush();
  return true;
}

void CompactWriter::flush() {
  out_.append(buffer_, end_);
  end_ = buffer_;
}
inline char* CompactWriter::reserve(size_t size) {
  if (size > size_t(buffer_ + sizeof buffer_ - end_)) flush();
  return end_;
}
template <size_t N> void CompactWriter::writeLiteral(const char (&text)[N]) {
  std::memcpy(reserve(N - 1), text, N - 1);
  end_ += N - 1;
}

// Writes the text with escapes and returns the end. The buffer must have space for twice the length of text.
static char* WriteEscaped(char* to, std::string_view text) {
  for (const char c : text) {
    const char escape = Escapes[uint8_t(c)];
    if (escape) *to++ = '\\';
    *to++ = escape ? escape : c;
  }
  return to;
}
void CompactWriter::writeText(std::string_view text) {
  for (size_t length; !text.empty(); text.remove_prefix(length)) {
    length = std::min(text.size(), sizeof buffer_ / 2);
    end_ = WriteEscaped(reserve(2 * length), text.substr(0, length));
  }
}

// Prefixes of up to 32 bytes are always copied as 32 bytes: that takes fewer instructions than copying their exact
// length. So makePrefixes allocates 32 more bytes after each prefix.
constexpr uint32_t ShortPrefix = 32;

void CompactWriter::makePrefixes(Value::Node& object) {
  using Prefix = Value::Keys::Prefix;
  const uint32_t size = object.size();
  Prefix* const prefixes = static_cast<Prefix*>(object.document.allocate(size * sizeof(Prefix)));
  for (uint32_t i = 0; i < size; ++i) {
    const uint32_t place = object.ordered(i);
    const Value::Key& key = object.keys->all()[place];
    char* const text = static_cast<char*>(object.document.allocate(2 * key.length + 7 + ShortPrefix));
    char* const end = WriteEscaped(std::copy_n(", \"", 3, text), {key.name, key.length});
    prefixes[i] = {text, uint32_t(std::copy_n("\" : ", 4, end) - text), place};
  }
  object.keys->prefixes = prefixes;
}

// Writes each name anew, instead of storing the texts of all names as makePrefixes does. This is for objects from which
// members are erased: storing new texts after each change would fill the memory of the document.
void CompactWriter::writeMembersOneByOne(Value::Node& object) {
  for (uint32_t i = 0, size = object.size(); i < size; ++i) {
    const uint32_t place = object.ordered(i);
    const Value::Key& key = object.keys->all()[place];
    if (i) writeLiteral(", ");
    writeLiteral("\"");
    writeText({key.name, key.length});
    writeLiteral("\" : ");
    writeNode(object.at(place));
  }
}

void CompactWriter::writeMembers(Value::Node& object) {
  object.ordered(0);  // if the object shares its Keys with one that has more members, it gets Keys of its own here
  if (object.hasErased) return writeMembersOneByOne(object);
  if (!object.keys->prefixes) makePrefixes(object);
  const Value::Keys::Prefix* prefix = object.keys->prefixes;
  for (uint32_t i = 0, size = object.size(); i < size; ++i, ++prefix) {
    const uint32_t skipped = i ? 0 : 2, length = prefix->length - skipped;  // the first member has no ", " before it
    if (length > ShortPrefix) {
      flush();
      out_.append(prefix->text + skipped, length);
    } else {
      std::memcpy(reserve(ShortPrefix), prefix->text + skipped, ShortPrefix);
      end_ += length;
    }
    writeNode(object.at(prefix->place));
  }
}

void CompactWriter::writeNode(const Value& value) {
  switch (value.type()) {
    case TypeArray:
      writeLiteral("[ ");
      for (Value::UInt i = 0, size = value.size(); i < size; ++i) {
        if (i) writeLiteral(", ");
        writeNode(value[Value::Int(i)]);
      }
      return writeLiteral(" ]");
    case TypeObject:
      writeLiteral("{ ");
      if (value.size()) writeMembers(*value.node());
      return writeLiteral(" }");
    case TypeInt: end_ = std::to_chars(reserve(32), buffer_ + sizeof buffer_, value.data().i).ptr; return;
    case TypeUInt: end_ = std::to_chars(reserve(32), buffer_ + sizeof buffer_, value.data().u).ptr; return;
    case TypeReal: end_ = WriteReal(reserve(32), value.data().d); return;
    case TypeBool: return value.data().i ? writeLiteral("true") : writeLiteral("false");
    case TypeString:
      writeLiteral("\"");
      writeText(value.asView());
      return writeLiteral("\"");
    default: writeLiteral("null");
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
  if (!value.size()) {
    out_ += "{}";
    return;
  }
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
  std::string line = "[]";
  if (!size || writeOnOneLine(value, line)) {
    out_ += line;
    return;
  }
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

bool StyledWriter::writeOnOneLine(const Value& array, std::string& line) const {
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
  if (!out_.empty() && out_.back() == ' ') return;  // the value follows its indentation or its name on the same line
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
    // If the comment ends in a space, startLine would mistake that for indentation, and not begin a new line.
    if (out_.back() == ' ') out_ += '\n';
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
  const Value& read = root;
  return Write(read.isArray() ? read[0] : read);
}

}  // namespace Quorin::Json
