#include "Json/reader.h"

#include <locale.h>

#include <algorithm>
#include <bit>
#include <charconv>
#include <cstdlib>
#include <memory>
#include <utility>
#include <vector>

#include "Json/node.h"

namespace Quorin::Json {

// Most functions of Parser get a pointer `at` into the text, and return a pointer to the text that follows what they
// have read or skipped, or null after an error. Functions with a parameter `void* to` store a value there: it is memory
// for a Value that doesn't exist yet. `stack` holds the values of an array or object until all of them are read and
// their count is known.
//
// `recentKeys` are the keys of an earlier object, such as the previous element of an array. The next object mostly has
// the same members in the same order, even with the same blanks between them. So readObject doesn't need the stack, and
// compares the whole text before each value (`, "Name" : `) with that of the earlier object. Where it differs,
// readOtherObject continues and reads name by name.
//
// For speed some functions exist twice: a short one for the usual case, and one for all other cases, with "Other" or
// "More" in its name.
struct Reader::Parser {
  using Document = Value::Document;
  using Key = Value::Key;
  using Keys = Value::Keys;
  using Node = Value::Node;
  using Bytes [[gnu::vector_size(16)]] = uint8_t;
  static constexpr int MaxDepth = 512;
  static constexpr const char* NoValue = "Syntax error: value, object or array expected.";
  static constexpr const char* NoName = "Missing '}' or object member name";

  const std::string_view source;
  const bool collectsComments;
  std::string& messages;

  // The document has a copy of the text. Strings are decoded in place, and their values point to them. Zeros follow the
  // text, since some functions read up to 24 bytes without looking for the end.
  static constexpr size_t Zeros = 24;
  std::unique_ptr<Document, void (*)(Document*)> document{Document::create(source.size() * 3 + 512), Document::destroy};
  const char *const begin = document->copy(source, Zeros), *const end = begin + source.size();
  Value *stack = nullptr, *top = nullptr, *limit = nullptr;  // top: end of the values, limit: end of the memory
  std::vector<Key> keys;  // keys of the members that readOtherObject has on the stack

  std::string comments;           // comments waiting for the next value; the root gets those at the end of the text
  const char* lastEnd = nullptr;  // the end of the last complete value; only set if collectsComments is true

  ~Parser() { std::free(static_cast<void*>(stack)); }

  bool read(Value& root) {
    const char* const at = pushValue(begin, 1, document->recentKeys);
    Value& value = *stack;
    if (collectsComments) {
      if (at) skipComments(at);
      if (!comments.empty()) value.setCommentText(comments, PlaceAfter);
      for (const CommentPlacement placement : {PlaceBefore, PlaceSameLine, PlaceAfter})
        if (value.hasCommentText(placement)) root.setCommentText(value.getCommentText(placement), placement);
    }
    if (value.isContainer()) document.release()->root = value.data().node;  // the value owns the document from now on
    root.swapContents(value);
    value.~Value();
    return at;
  }

  // ---- the stack ----

  // Reads a value and pushes it.
  const char* pushValue(const char* at, int depth, Keys*& recentKeys) {
    return collectsComments ? pushWithComments(at, depth, recentKeys) : pushWithoutComments(at, depth, recentKeys);
  }
  const char* pushWithComments(const char* at, int depth, Keys*& recentKeys) {
    at = skipComments(at);
    const std::string before = std::exchange(comments, "");
    lastEnd = pushWithoutComments(at, depth, recentKeys);
    if (!before.empty()) top[-1].setCommentText(before, PlaceBefore);
    return lastEnd;
  }
  [[gnu::noinline]] const char* pushWithoutComments(const char* at, int depth, Keys*& recentKeys) {
    alignas(Value) char value[sizeof(Value)];
    at = readValue(at, depth, recentKeys, value);
    push(value, 1);
    return at;
  }
  void push(const void* values, size_t count) {
    while (size_t(limit - top) < count) grow();
    std::memcpy(static_cast<void*>(top), values, count * sizeof(Value));
    top += count;
  }
  [[gnu::noinline]] void grow() {
    const size_t count = size_t(top - stack), capacity = count ? 2 * count : 64;
    void* const grown = std::realloc(static_cast<void*>(stack), capacity * sizeof(Value));
    if (!grown) throw std::bad_alloc();
    stack = static_cast<Value*>(grown);
    top = stack + count;
    limit = stack + capacity;
  }
  // Moves the values from the index `first` up to the top into a new node.
  Node* pop(size_t first) {
    const uint32_t count = uint32_t(top - stack - first);
    Node* const node = Node::create(count, *document);
    node->count = count;
    top = stack + first;
    if (count) std::memcpy(static_cast<void*>(node->first.values()), static_cast<void*>(top), count * sizeof(Value));
    return node;
  }

  // ---- values ----

  static void put(void* to, JsonType type, Value::Data data, uint32_t length = 0,
                  Value::Storage storage = Value::Static) {
    alignas(Value) char value[sizeof(Value)];  // with this detour g++ writes the Value as two words
    new (value) Value(type, data, length, storage);
    std::memcpy(to, value, sizeof value);
  }

  [[gnu::always_inline]] const char* readValue(const char* at, int depth, Keys*& recentKeys, void* to) {
    if (isDigit(*at)) return readNumber(at, to);
    switch (*at) {
      case '{':
      case '[':
        if (depth > MaxDepth) return failWithNull(at, to, "Syntax error: nesting too deep.");
        return *at == '{' ? readObject(at, depth + 1, recentKeys, to) : readArray(at, depth + 1, recentKeys, to);
      case '"': {
        uint32_t length;
        const char* const behind = readString(at, length, NoValue);
        if (behind) put(to, TypeString, {.text = at + 1}, length, Value::InDocument);
        else put(to, TypeNull, {.i = 0});
        return behind;
      }
      case 't':
        if (at[1] != 'r' || at[2] != 'u' || at[3] != 'e') return failWithNull(at, to);
        put(to, TypeBool, {.i = 1});
        return at + 4;
      case 'f':
        if (at[1] != 'a' || at[2] != 'l' || at[3] != 's' || at[4] != 'e') return failWithNull(at, to);
        put(to, TypeBool, {.i = 0});
        return at + 5;
      case 'n':
        if (at[1] != 'u' || at[2] != 'l' || at[3] != 'l') return failWithNull(at, to);
        put(to, TypeNull, {.i = 0});
        return at + 4;
      default: return *at == '-' ? readOtherNumber(at, to) : readValueBehindBlanks(at, depth, recentKeys, to);
    }
  }
  [[gnu::noinline]] const char* readValueBehindBlanks(const char* at, int depth, Keys*& recentKeys, void* to) {
    const char* const start = skipComments(at);
    return start != at ? readValue(start, depth, recentKeys, to) : failWithNull(at, to);
  }
  [[gnu::noinline]] const char* failWithNull(const char* at, void* to) { return failWithNull(at, to, NoValue); }
  [[gnu::noinline]] const char* failWithNull(const char* at, void* to, const std::string& message) {
    put(to, TypeNull, {.i = 0});
    return fail(message, at);
  }

  // ---- arrays and objects ----

  [[gnu::noinline]] const char* readArray(const char* at, int depth, Keys*& recentKeys, void* to) {
    const size_t first = size_t(top - stack);
    at = pushElements(at + 1, depth, recentKeys);
    Node* const node = pop(first);
    node->length = node->count;
    put(to, TypeArray, {.node = node});
    return at;
  }
  const char* pushElements(const char* at, int depth, Keys*& recentKeys) {
    at = skipBlanks(at);
    if (*at == ']') return at + 1;
    for (;;) {
      at = pushValue(at, depth, recentKeys);
      if (!at) return nullptr;
      at = skipBlanks(at);
      if (*at != ',') {
        if (*at == '/') at = skipMoreComments(at);
        if (*at == ']') return at + 1;
        if (*at != ',') return fail("Missing ',' or ']' in array declaration", at);
      }
      at = skipBlanks(at + 1);
    }
  }

  // Reads an object on the assumption that it has the members in recentKeys, in their order. If it hasn't,
  // readOtherObject reads the rest.
  [[gnu::noinline]] const char* readObject(const char* at, int depth, Keys*& recentKeys, void* to) {
    if (!recentKeys) return readOtherObject(at, depth, recentKeys, nullptr, to);
    Node* const node = Node::create(recentKeys->count, *document);
    node->keys = recentKeys;
    Value* next = node->first.values();
    for (Key *key = recentKeys->all(), *const last = key + recentKeys->count; key != last; ++key) {
      if (!beginsWithPrefix(at, *key)) return readOtherObject(at, depth, recentKeys, node, to);
      ++node->count;
      at = readValue(at + key->prefixLength, depth, key->recentKeys, next++);
      if (!at) {
        put(to, TypeObject, {.node = node});
        return nullptr;
      }
    }
    const char* const close = skipBlanks(at);
    if (*close != '}') return readOtherObject(at, depth, recentKeys, node, to);
    put(to, TypeObject, {.node = node});
    return close + 1;
  }

  bool beginsWithPrefix(const char* at, const Key& key) const {
    if (key.prefixLength > Zeros && size_t(end - at) < key.prefixLength) return false;
    return isSame(at, key.prefix, key.prefixLength);
  }

  // Reads an object, or the rest of it: `begun` has the members that readObject has read already. If `recentKeys` is
  // null, `begun` is null, too.
  [[gnu::noinline]] const char* readOtherObject(const char* at, int depth, Keys*& recentKeys, Node* begun, void* to) {
    const size_t first = size_t(top - stack), firstKey = keys.size();
    if (begun) {
      push(begun->first.values(), begun->count);
      keys.insert(keys.end(), recentKeys->all(), recentKeys->all() + begun->count);
    }
    at = pushMembers(at, depth, recentKeys, begun ? begun->count : 0);
    Node* const node = pop(first);
    if (node->count) {
      node->keys = Keys::create(node->count, *document);
      const bool areUnique = node->keys->fill(&keys[firstKey], node->count);
      if (!areUnique) node->eraseRepeated();
      else if (!collectsComments) recentKeys = node->keys;
    }
    keys.resize(firstKey);
    put(to, TypeObject, {.node = node});
    return at;
  }

  // Pushes the values of the members that follow, and appends their keys to `keys`. `count` is how many members the
  // object has already.
  const char* pushMembers(const char* at, int depth, Keys* recentKeys, uint32_t count) {
    for (;; ++count) {
      const char* const start = at;
      if (count) {
        at = skipBlanks(at);
        if (*at != ',') {
          if (*at == '/') at = skipMoreComments(at);
          if (*at == '}') return at + 1;
          if (*at != ',') return fail("Missing ',' or '}' in object declaration", at);
        }
      }
      at = skipComments(at + 1);
      if (!count && *at == '}') return at + 1;
      if (*at != '"') return fail(NoName, at);
      const char* const text = at + 1;
      uint32_t length;
      at = readString(at, length, NoName);
      if (!at) return nullptr;
      const Name name(document->copy({text, length}), length);
      // readString has replaced the closing quote by a zero. Restore it: a later object may be compared with this text.
      const bool hasEscapes = at != text + length + 1;
      if (!hasEscapes) const_cast<char&>(text[length]) = '"';
      at = skipBlanks(at);
      if (*at != ':') return fail("Missing ':' after object member name", at);
      at = skipBlanks(at + 1);

      // Devices send arrays of similar objects. If the earlier object has an object in this member, a new object there
      // probably has the same keys.
      const uint32_t place = recentKeys ? recentKeys->find(name) : Keys::NoPlace;
      Keys* contentKeys = place != Keys::NoPlace ? recentKeys->all()[place].recentKeys : nullptr;
      // If the name has escapes, readString has decoded them in place, so the text can't serve as a prefix any more.
      // The length ~0u makes beginsWithPrefix return false for any text.
      keys.push_back({.name = name.text,
                      .length = length,
                      .hash = name.hash(),
                      .recentKeys = contentKeys,
                      .prefix = start,
                      .prefixLength = hasEscapes ? ~0u : uint32_t(at - start)});
      at = pushValue(at, depth, contentKeys);
      keys.back().recentKeys = contentKeys;
      if (!at) return nullptr;
    }
  }

  // ---- numbers ----

  static bool isDigit(char c) { return c >= '0' && c <= '9'; }
  static bool isRealSymbol(char c) { return c == '.' || c == 'e' || c == 'E' || c == '+' || c == '-'; }

  // Reads an integer of up to 18 digits without a sign, and leaves other numbers to readOtherNumber.
  [[gnu::always_inline]] const char* readNumber(const char* at, void* to) {
    uint64_t n = 0;
    const char* c = at;
    for (unsigned digit; (digit = unsigned(*c) - '0') <= 9; ++c) n = n * 10 + digit;
    if (c - at > 18 || (*c != ',' && isRealSymbol(*c))) return readOtherNumber(at, to);
    put(to, TypeInt, {.u = n});
    return c;
  }
  [[gnu::noinline]] const char* readOtherNumber(const char* at, void* to) {
    const bool isNegative = *at == '-';
    const char* const digits = at + isNegative;
    uint64_t n = 0;
    const char* c = digits;
    for (; isDigit(*c); ++c) n = n * 10 + uint64_t(*c - '0');
    if (isRealSymbol(*c)) return *c == '.' ? readDecimal(at, digits, c, n, to) : readReal(at, to);
    // An integer that doesn't fit into 64 bits becomes a TypeReal.
    if (c - digits > 19 && std::from_chars(digits, c, n).ec != std::errc()) return readReal(at, to);
    if (isNegative && n > uint64_t(1) << 63) return readReal(at, to);
    put(to, isNegative || n >> 63 == 0 ? TypeInt : TypeUInt, {.u = isNegative ? 0 - n : n});
    return c;
  }

  // Reads a number like 12.34 as 1234 / 100, which is faster than readReal. With up to 15 digits, a double holds both
  // numbers exactly, so the quotient is the right double. `n` is the integer before the decimal point.
  const char* readDecimal(const char* at, const char* digits, const char* point, uint64_t n, void* to) {
    static constexpr double Powers[] = {1,   1e1, 1e2,  1e3,  1e4,  1e5,  1e6,  1e7,
                                        1e8, 1e9, 1e10, 1e11, 1e12, 1e13, 1e14, 1e15};
    const char* c = point + 1;
    for (; isDigit(*c); ++c) n = n * 10 + uint64_t(*c - '0');
    if (c - digits > 16 || c - digits < 2 || isRealSymbol(*c)) return readReal(at, to);
    const double value = double(n) / Powers[c - point - 1];
    put(to, TypeReal, {.d = digits == at ? value : -value});
    return c;
  }

  [[gnu::noinline]] const char* readReal(const char* at, void* to) {
    const char* last = at;
    while (isDigit(*last) || isRealSymbol(*last)) ++last;
    double n = 0;
    const std::errc error = std::from_chars(at, last, n).ec;
    if (error == std::errc::invalid_argument)
      return failWithNull(at, to, std::string("'").append(at, last) + "' is not a number.");
    if (error == std::errc::result_out_of_range) {  // strtod returns infinity or a number near 0 here
      static const locale_t plain = newlocale(LC_ALL_MASK, "C", nullptr);
      n = strtod_l(at, nullptr, plain);
    }
    put(to, TypeReal, {.d = n});
    return last;
  }

  // ---- strings ----

  // Decodes a string in place: afterwards its characters begin at `at + 1`, and a zero follows them. `unterminated` is
  // the error message when the closing quote is missing.
  const char* readString(const char* at, uint32_t& length, const char* unterminated) {
    const char* const close = skipPlain(at + 1);
    if (*close != '"') return readOtherString(at, close, length, unterminated);
    const_cast<char&>(*close) = 0;
    length = uint32_t(close - at - 1);
    return close + 1;
  }
  // Continues readString at `from`, where it has met an escape, a zero or the end of the text. If the string contains
  // a zero, its value ends before the zero.
  [[gnu::noinline]] const char* readOtherString(const char* at, const char* from, uint32_t& length,
                                                const char* unterminated) {
    char* to = const_cast<char*>(from);
    while (*from != '"') {
      if (from == end) return fail(unterminated, at);
      if (!*from) *to++ = *from++;
      else if (from = decodeEscape(from, to, at, unterminated); !from) return nullptr;
      const size_t plain = size_t(skipPlain(from) - from);
      std::memmove(to, from, plain);
      to += plain;
      from += plain;
    }
    *to = 0;
    length = uint32_t(std::strlen(at + 1));
    return from + 1;
  }

  // Returns the next quote, backslash or zero. Compares 16 bytes at once.
  static const char* skipPlain(const char* from) {
    static_assert(std::endian::native == std::endian::little, "countr_zero must count from the first byte");
    for (;; from += sizeof(Bytes)) {
      Bytes bytes;
      std::memcpy(&bytes, from, sizeof bytes);
      const auto special = (bytes == '"') | (bytes == '\\') | (bytes == 0);
      uint64_t found[2];
      std::memcpy(found, &special, sizeof found);
      if (found[0]) return from + std::countr_zero(found[0]) / 8;
      if (found[1]) return from + 8 + std::countr_zero(found[1]) / 8;
    }
  }

  // Decodes the escape at `at` in the string that begins at `start`, and advances `to` behind the result.
  const char* decodeEscape(const char* at, char*& to, const char* start, const char* unterminated) {
    static constexpr char Codes[] = "\"/\\bfnrt", Bytes[] = "\"/\\\b\f\n\r\t";
    const char code = at[1];
    if (const char* known = code ? std::strchr(Codes, code) : nullptr) {
      *to++ = Bytes[known - Codes];
      return at + 2;
    }
    uint32_t character, low;
    if (code == 'u' && readFourHexDigits(at + 2, character)) {
      at += 6;
      // A character above 0xffff takes two escapes, a surrogate pair: d800 to dbff, then dc00 to dfff.
      if (character >> 10 == 0xd800 >> 10 && at[0] == '\\' && at[1] == 'u' && readFourHexDigits(at + 2, low) &&
          low >> 10 == 0xdc00 >> 10) {
        character = 0x10000 + ((character & 0x3ff) << 10 | (low & 0x3ff));
        at += 6;
      }
      appendUtf8(character, to);
      return at;
    }

    // The escape is invalid. Find out which error to report.
    const char* close = at;
    while (close < end && *close != '"') close += *close == '\\' ? 2 : 1;
    if (close >= end) return fail(unterminated, start);
    if (code != 'u') return fail("Bad escape sequence in string", start, at + 2);
    if (close - at < 6) return fail("Bad unicode escape sequence in string: four digits expected.", start, at + 2);
    const char* bad = at + 2;
    while (hexDigit(*bad) >= 0) ++bad;
    return fail("Bad unicode escape sequence in string: hexadecimal digit expected.", start, bad + 1);
  }

  static int hexDigit(char c) {
    if (isDigit(c)) return c - '0';
    return (c | 32) >= 'a' && (c | 32) <= 'f' ? (c | 32) - 'a' + 10 : -1;
  }
  static bool readFourHexDigits(const char* digits, uint32_t& number) {
    number = 0;
    for (int i = 0; i < 4; ++i) {
      const int digit = hexDigit(digits[i]);
      if (digit < 0) return false;
      number = number << 4 | uint32_t(digit);
    }
    return true;
  }

  static void appendUtf8(uint32_t character, char*& to) {
    const auto append = [&](uint32_t byte) { *to++ = char(byte); };
    if (character < 0x80) return append(character);
    if (character < 0x800) {
      append(0xc0 | character >> 6);
    } else {
      if (character < 0x10000) {
        append(0xe0 | character >> 12);
      } else {
        append(0xf0 | character >> 18);
        append(0x80 | (character >> 12 & 0x3f));
      }
      append(0x80 | (character >> 6 & 0x3f));
    }
    append(0x80 | (character & 0x3f));
  }

  // ---- blanks and comments ----

  [[gnu::always_inline]] static const char* skipBlanks(const char* at) {
    if (*at == ' ') ++at;  // mostly there is one blank or none
    return uint8_t(*at) > ' ' ? at : skipMoreBlanks(at);
  }
  [[gnu::noinline]] static const char* skipMoreBlanks(const char* at) {
    while (*at == ' ' || *at == '\n' || *at == '\r' || *at == '\t') ++at;
    return at;
  }
  [[gnu::always_inline]] const char* skipComments(const char* at) {
    at = skipBlanks(at);
    return *at == '/' ? skipMoreComments(at) : at;
  }
  const char* skipMoreComments(const char* at) {
    while (*at == '/') {
      const char* const behind = skipComment(at);
      if (behind == at) break;
      at = skipBlanks(behind);
    }
    return at;
  }
  static bool breaksLine(const char* from, const char* to) {
    return std::string_view(from, size_t(to - from)).find_first_of("\r\n") != std::string_view::npos;
  }

  // Returns the position behind the comment that begins with the slash at `at`. Returns `at` if no comment begins
  // there, or if a block comment has no "*/".
  const char* skipComment(const char* const at) {
    const bool isBlock = at[1] == '*';
    if (!isBlock && at[1] != '/') return at;
    const std::string_view rest(at + 2, size_t(end - at) - 2);
    const size_t length = isBlock ? rest.find("*/") : std::min(rest.find_first_of("\r\n"), rest.size());
    if (length == rest.npos) return at;
    const char* const behind = std::min(rest.data() + length + 1 + isBlock, end);  // behind "*/", "\r" or "\n"
    if (!collectsComments) return behind;

    document->changed = true;  // values with comments own memory
    // A comment that begins and ends on the line of the last value belongs to that value. Any other comment waits in
    // `comments`.
    const std::string text(at, behind);
    if (lastEnd && !breaksLine(lastEnd, at) && !(isBlock && breaksLine(at, behind))) {
      top[-1].setCommentText(text, PlaceSameLine);
    } else {
      if (!comments.empty()) comments += '\n';
      comments += text;
    }
    return behind;
  }

  // ---- errors ----

  std::nullptr_t fail(const std::string& message, const char* where, const char* detail = nullptr) {
    messages = "* " + lineAndColumn(where) + "\n  " + message + "\n";
    if (detail) messages += "See " + lineAndColumn(detail) + " for detail.\n";
    return nullptr;
  }
  std::string lineAndColumn(const char* where) const {
    const size_t at = size_t(where - begin);
    size_t line = 1, start = 0;
    for (size_t i = 0; i < at;) {
      const char now = source[i++];
      if (now == '\r' && i < source.size() && source[i] == '\n') ++i;
      if (now == '\r' || now == '\n') {
        ++line;
        start = i;
      }
    }
    return "Line " + std::to_string(line) + ", Column " + std::to_string(at - start + 1);
  }
};

bool Reader::parse(std::string_view text, Value& root, bool collectComments) {
  messages_.clear();
  return Parser{text, collectComments, messages_}.read(root);
}

bool Reader::parseWithLength(const char* text, const int32_t& length, Value& root, bool collectComments) {
  return parse(text && length > 0 ? std::string_view(text, size_t(length)) : "", root, collectComments);
}

bool Reader::parseRange(const char* begin, const char* end, Value& root, bool collectComments) {
  return parse({begin, size_t(end - begin)}, root, collectComments);
}

bool Parse(const char* text, Value& root) {
  std::string messages;
  return Reader::Parser{text, false, messages}.read(root);
}

}  // namespace Quorin::Json
