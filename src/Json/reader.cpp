#include "Json/reader.h"

#include <locale.h>

#include <algorithm>
#include <bit>
#include <charconv>
#include <cstdlib>
#include <memory>

#include "Json/node.h"

namespace Quorin::Json {

// Values are filled on a stack. Once an array or object is complete, its entries move from there into their node.
struct Reader::Parser {
  using Document = Value::Document;
  using Entry = Value::Entry;
  using Node = Value::Node;
  static constexpr int MaxDepth = 512;
  static constexpr const char* NoValue = "Syntax error: value, object or array expected.";

  const char *const begin, *const end;  // where a zero byte stands
  const bool collects, hasZeros;
  std::string& messages;

  const char* at = begin;
  std::unique_ptr<Document, void (*)(Document*)> document{Document::create(size_t(end - begin) * 3 + 512),
                                                          Document::destroy};
  char* texts = static_cast<char*>(document->allocate(size_t(end - begin) + 16));  // decoding makes none longer
  std::unique_ptr<Entry, void (*)(void*)> stack{nullptr, std::free};
  size_t top = 0, room = 0;

  std::string comments;           // that wait for the next value
  const char* lastEnd = nullptr;  // of the last complete value
  size_t last = 0;

  bool read(Value& root) {
    const bool good = value(push({{}, nullptr, 0, 0}), 1);
    Value& read = slot(0);
    if (collects) {
      skipComments();
      attachComments(0, PlaceAfter);
      for (const CommentPlacement placement : {PlaceBefore, PlaceSameLine, PlaceAfter})
        if (read.hasCommentText(placement)) root.setCommentText(read.getCommentText(placement), placement);
    }
    if (read.isContainer()) document.release()->root = read.data().node;
    root.swapContents(read);
    read.~Value();
    return good;
  }

  size_t push(const Entry& entry) {
    if (top == room) {
      room = room ? 2 * room : 64;
      void* const grown = std::realloc(static_cast<void*>(stack.get()), room * sizeof(Entry));
      if (!grown) throw std::bad_alloc();
      (void)stack.release();
      stack.reset(static_cast<Entry*>(grown));
    }
    new (stack.get() + top) Entry(entry);
    return top++;
  }
  Value& slot(size_t i) { return stack.get()[i].value; }

  // ---- values ----

  bool value(size_t to, int depth) {
    skipComments();
    if (collects) attachComments(to, PlaceBefore);
    const bool good = content(to, depth);
    lastEnd = at;
    last = to;
    return good;
  }

  bool content(size_t to, int depth) {
    switch (*at) {
      case '{':
      case '[': return depth > MaxDepth ? fail("Syntax error: nesting too deep.", at) : container(to, depth);
      case '"': {
        const char* text = texts;
        uint32_t length = 0;
        if (!string(length, NoValue)) return false;
        store(to, TypeString).text = text;
        slot(to).length_ = length;
        slot(to).textIs_ = Value::InDocument;
        return true;
      }
      case 't': return word("true") ? store(to, TypeBool).i = 1, true : fail(NoValue, at);
      case 'f': return word("false") ? store(to, TypeBool).i = 0, true : fail(NoValue, at);
      case 'n': return word("null") || fail(NoValue, at);
      default: return *at == '-' || isDigit(*at) ? number(to) : fail(NoValue, at);
    }
  }
  Value::Data& store(size_t to, JsonType type) {
    slot(to).type_ = type;
    return slot(to).data();
  }

  bool word(const char* expected) {
    const char* c = at;
    while (*expected && *c == *expected) ++c, ++expected;
    if (*expected) return false;
    at = c;
    return true;
  }

  bool container(size_t to, int depth) {
    const size_t first = top;
    const bool isObject = *at++ == '{';
    bool repeats = false;
    const bool good = isObject ? members(first, depth, repeats) : elements(first, depth);
    const uint32_t count = uint32_t(top - first);
    Node* const node = Node::create(count, document.get());
    std::memcpy(static_cast<void*>(node->first.entries()), static_cast<void*>(stack.get() + first),
                count * sizeof(Entry));
    node->first.used = node->count = count;
    if (!isObject) node->size = count;
    if (repeats) node->eraseRepeated();
    top = first;
    store(to, isObject ? TypeObject : TypeArray).node = node;
    return good;
  }

  bool members(size_t first, int depth, bool& repeats) {
    uint64_t seen = 0;  // one bit for several names
    for (;;) {
      skipComments();
      if (*at == '}' && top == first) return ++at, true;
      constexpr const char* NoName = "Missing '}' or object member name";
      if (*at != '"') return fail(NoName, at);
      const char* const name = texts;
      uint32_t length = 0;
      if (!string(length, NoName)) return false;
      skipBlanks();
      if (*at != ':') return fail("Missing ':' after object member name", at);
      ++at;
      const Entry member = {{}, name, length, Entry::markOf(name, length)};
      const uint64_t bit = uint64_t(1) << (member.mark * 0x9e3779b1 >> 26);
      if (seen & bit && !repeats)
        repeats = top - first > 32 ||
                  std::any_of(stack.get() + first, stack.get() + top, [&](const Entry& e) { return e.is(member); });
      seen |= bit;
      if (!value(push(member), depth + 1)) return false;
      skipBlanks();
      if (*at == '}') return ++at, true;
      if (*at != ',') return fail("Missing ',' or '}' in object declaration", at);
      ++at;
    }
  }

  bool elements(size_t first, int depth) {
    skipBlanks();
    if (*at == ']') return ++at, true;
    for (;;) {
      if (!value(push({{}, nullptr, uint32_t(top - first), 0}), depth + 1)) return false;
      skipBlanks();
      if (*at == ']') return ++at, true;
      if (*at != ',') return fail("Missing ',' or ']' in array declaration", at);
      ++at;
    }
  }

  // ---- numbers ----

  static bool isDigit(char c) { return c >= '0' && c <= '9'; }

  bool number(size_t to) {
    const char* const start = at;
    const bool isNegative = *at == '-';
    at += isNegative;
    const char* const digits = at;
    uint64_t n = 0;
    while (isDigit(*at)) n = n * 10 + uint64_t(*at++ - '0');
    if (*at == '.' || *at == 'e' || *at == 'E' || *at == '+' || *at == '-') return real(to, start);
    const bool fits = at - digits < 20 || std::from_chars(digits, at, n).ec == std::errc();
    if (!fits || (isNegative && n > uint64_t(1) << 63)) return real(to, start);
    store(to, isNegative || n >> 63 == 0 ? TypeInt : TypeUInt).u = isNegative ? 0 - n : n;
    return true;
  }

  bool real(size_t to, const char* start) {
    while (isDigit(*at) || *at == '.' || *at == 'e' || *at == 'E' || *at == '+' || *at == '-') ++at;
    double n = 0;
    const std::errc error = std::from_chars(start, at, n).ec;
    if (error == std::errc::invalid_argument)
      return fail(std::string("'").append(start, at) + "' is not a number.", start);
    if (error == std::errc::result_out_of_range) {  // infinite or nearly 0
      static const locale_t plain = newlocale(LC_ALL_MASK, "C", nullptr);
      n = strtod_l(start, nullptr, plain);
    }
    store(to, TypeReal).d = n;
    return true;
  }

  // ---- texts ----

  // Decodes the string that begins here to the end of the texts.
  bool string(uint32_t& length, const char* unterminated) {
    const char* const start = at;
    const char* from = start + 1;
    char* to = texts;
    for (;;) {
      from = copyPlain(from, to);
      if (*from == '"') break;
      if (from == end) return fail(unterminated, start);
      if (!escape(from, to, start, unterminated)) return false;
    }
    *to = 0;
    length = uint32_t(hasZeros || from - start > to - texts + 1 ? std::strlen(texts) : size_t(to - texts));
    texts = to + 1;
    at = from + 1;
    return true;
  }

  // Copies up to a quote or backslash, eight bytes at once while there are so many.
  const char* copyPlain(const char* from, char*& to) const {
    static_assert(std::endian::native == std::endian::little);
    constexpr uint64_t Ones = 0x0101010101010101, Highs = Ones << 7;
    for (; end - from >= 8; from += 8, to += 8) {
      uint64_t bytes;
      std::memcpy(&bytes, from, 8);
      std::memcpy(to, &bytes, 8);
      const uint64_t quotes = bytes ^ Ones * '"', slashes = bytes ^ Ones * '\\';
      const uint64_t found = (((quotes - Ones) & ~quotes) | ((slashes - Ones) & ~slashes)) & Highs;
      if (!found) continue;
      const int plain = std::countr_zero(found) / 8;
      to += plain;
      return from + plain;
    }
    while (from < end && *from != '"' && *from != '\\') *to++ = *from++;
    return from;
  }

  bool escape(const char*& from, char*& to, const char* start, const char* unterminated) {
    static constexpr char Codes[] = "\"/\\bfnrt", Bytes[] = "\"/\\\b\f\n\r\t";
    const char code = from[1];
    const char* const known = code ? std::strchr(Codes, code) : nullptr;
    if (known) {
      *to++ = Bytes[known - Codes];
      from += 2;
      return true;
    }
    uint32_t unit, low;
    if (code == 'u' && hex(from + 2, unit)) {
      from += 6;
      if (unit >> 10 == 0xd800 >> 10 && from[0] == '\\' && from[1] == 'u' && hex(from + 2, low) &&
          low >> 10 == 0xdc00 >> 10) {
        unit = 0x10000 + ((unit & 0x3ff) << 10 | (low & 0x3ff));
        from += 6;
      }
      appendUtf8(unit, to);
      return true;
    }

    const char* close = start + 1;
    while (close < end && *close != '"') close += *close == '\\' ? 2 : 1;
    if (close >= end) return fail(unterminated, start);
    if (code != 'u') return fail("Bad escape sequence in string", start, from + 2);
    if (close - from < 6) return fail("Bad unicode escape sequence in string: four digits expected.", start, from + 2);
    const char* bad = from + 2;
    while (std::isxdigit(uint8_t(*bad))) ++bad;
    return fail("Bad unicode escape sequence in string: hexadecimal digit expected.", start, bad + 1);
  }

  static bool hex(const char* digits, uint32_t& unit) {
    unit = 0;
    for (int i = 0; i < 4; ++i) {
      const char c = digits[i];
      const int digit = isDigit(c) ? c - '0' : (c | 32) >= 'a' && (c | 32) <= 'f' ? (c | 32) - 'a' + 10 : -1;
      if (digit < 0) return false;
      unit = unit << 4 | uint32_t(digit);
    }
    return true;
  }

  static void appendUtf8(uint32_t unit, char*& to) {
    const auto next = [&](uint32_t byte) { *to++ = char(byte); };
    if (unit < 0x80) return next(unit);
    if (unit < 0x800) {
      next(0xc0 | unit >> 6);
    } else {
      if (unit < 0x10000) next(0xe0 | unit >> 12);
      else next(0xf0 | unit >> 18), next(0x80 | (unit >> 12 & 0x3f));
      next(0x80 | (unit >> 6 & 0x3f));
    }
    next(0x80 | (unit & 0x3f));
  }

  // ---- blanks and comments ----

  void skipBlanks() {
    while (*at == ' ' || *at == '\n' || *at == '\r' || *at == '\t') ++at;
  }
  void skipComments() {
    for (skipBlanks(); *at == '/' && skipComment();) skipBlanks();
  }
  static bool breaksLine(const char* from, const char* to) {
    return std::string_view(from, size_t(to - from)).find_first_of("\r\n") != std::string_view::npos;
  }

  bool skipComment() {
    const char* const start = at;
    const bool isBlock = at[1] == '*';
    if (!isBlock && at[1] != '/') return false;
    const std::string_view rest(at + 2, size_t(end - at) - 2);
    const size_t length = isBlock ? rest.find("*/") : std::min(rest.find_first_of("\r\n"), rest.size());
    if (length == rest.npos) return false;
    at = std::min(rest.data() + length + 1 + isBlock, end);  // with the line break
    if (!collects) return true;

    document->changed = true;
    const std::string text(start, at);
    if (lastEnd && !breaksLine(lastEnd, start) && !(isBlock && breaksLine(start, at))) {
      slot(last).setCommentText(text, PlaceSameLine);
    } else {
      if (!comments.empty()) comments += '\n';
      comments += text;
    }
    return true;
  }

  void attachComments(size_t to, CommentPlacement placement) {
    if (comments.empty()) return;
    slot(to).setCommentText(comments, placement);
    comments.clear();
  }

  // ---- errors ----

  bool fail(const std::string& message, const char* where, const char* detail = nullptr) {
    messages = "* " + place(where) + "\n  " + message + "\n";
    if (detail) messages += "See " + place(detail) + " for detail.\n";
    return false;
  }
  std::string place(const char* where) const {
    int line = 1;
    const char* start = begin;
    for (const char* c = begin; c < where;) {
      const char now = *c++;
      if (now == '\r' && c < end && *c == '\n') ++c;
      if (now == '\r' || now == '\n') ++line, start = c;
    }
    return "Line " + std::to_string(line) + ", Column " + std::to_string(where - start + 1);
  }
};

// A zero byte stands at the end.
bool Reader::parseTerminated(const char* begin, const char* end, Value& root, bool collectComments) {
  messages_.clear();
  const bool hasZeros = std::memchr(begin, 0, size_t(end - begin));
  return Parser{begin, end, collectComments, hasZeros, messages_}.read(root);
}

bool Reader::parse(const std::string& text, Value& root, bool collectComments) {
  return parseTerminated(text.c_str(), text.c_str() + text.size(), root, collectComments);
}

bool Reader::parseWithLength(const char* text, const int32_t& length, Value& root, bool collectComments) {
  return parse(text && length > 0 ? std::string(text, size_t(length)) : "", root, collectComments);
}

bool Reader::parseRange(const char* begin, const char* end, Value& root, bool collectComments) {
  return parse(std::string(begin, end), root, collectComments);
}

bool Parse(const char* text, Value& root) {
  return Reader().parseTerminated(text, text + std::strlen(text), root, false);
}

}  // namespace Quorin::Json
