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

// What reads a part of the text begins at `at` and returns where it stopped, or null after an error. Values are read
// into `to`; those of a new array or object wait on a stack until their number is known.
//
// `like` are the keys of the last object in the same place, such as the element before. Mostly the next one has the
// same members in the same order, down to the blanks between them.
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
  const bool collects;  // comments
  std::string& messages;

  // The values hold a copy of the text, in which strings are decoded where they stand. Zeros behind it stop whoever
  // looks at many bytes at once.
  static constexpr size_t Zeros = 24;
  std::unique_ptr<Document, void (*)(Document*)> document{Document::create(source.size() * 3 + 512), Document::destroy};
  const char *const begin = document->copy(source, Zeros), *const end = begin + source.size();
  Value *stack = nullptr, *top = nullptr, *limit = nullptr;
  std::vector<Key> names;  // of the open objects that are unlike the last ones

  std::string comments;           // that wait for the next value
  const char* lastEnd = nullptr;  // of the last complete value

  ~Parser() { std::free(static_cast<void*>(stack)); }

  bool read(Value& root) {
    const char* const at = push(begin, 1, document->last);
    Value& read = *stack;
    if (collects) {
      if (at) skipComments(at);
      if (!comments.empty()) read.setCommentText(comments, PlaceAfter);
      for (const CommentPlacement placement : {PlaceBefore, PlaceSameLine, PlaceAfter})
        if (read.hasCommentText(placement)) root.setCommentText(read.getCommentText(placement), placement);
    }
    if (read.isContainer()) document.release()->root = read.data().node;
    root.swapContents(read);
    read.~Value();
    return at;
  }

  // ---- the stack ----

  const char* push(const char* at, int depth, Keys*& like) {
    return collects ? pushWithComments(at, depth, like) : pushValue(at, depth, like);
  }
  const char* pushWithComments(const char* at, int depth, Keys*& like) {
    at = skipComments(at);
    const std::string before = std::exchange(comments, "");
    lastEnd = pushValue(at, depth, like);
    if (!before.empty()) top[-1].setCommentText(before, PlaceBefore);
    return lastEnd;
  }
  [[gnu::noinline]] const char* pushValue(const char* at, int depth, Keys*& like) {
    alignas(Value) char read[sizeof(Value)];
    at = value(at, depth, like, read);
    push(read, 1);
    return at;
  }
  void push(const void* values, size_t count) {
    while (size_t(limit - top) < count) grow();
    std::memcpy(static_cast<void*>(top), values, count * sizeof(Value));
    top += count;
  }
  [[gnu::noinline]] void grow() {
    const size_t count = size_t(top - stack), room = count ? 2 * count : 64;
    void* const grown = std::realloc(static_cast<void*>(stack), room * sizeof(Value));
    if (!grown) throw std::bad_alloc();
    stack = static_cast<Value*>(grown);
    top = stack + count;
    limit = stack + room;
  }
  // Moves all but the first so many into a node.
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
                  Value::Storage textIs = Value::Static) {
    alignas(Value) char made[sizeof(Value)];  // which the compiler stores as two words
    new (made) Value(type, data, length, textIs);
    std::memcpy(to, made, sizeof made);
  }

  [[gnu::always_inline]] const char* value(const char* at, int depth, Keys*& like, void* to) {
    if (isDigit(*at)) return number(at, to);
    switch (*at) {
      case '{':
      case '[':
        if (depth > MaxDepth) return noValue(at, to, "Syntax error: nesting too deep.");
        return *at == '{' ? object(at, depth + 1, like, to) : array(at, depth + 1, like, to);
      case '"': {
        uint32_t length;
        const char* const behind = string(at, length, NoValue);
        if (behind) put(to, TypeString, {.text = at + 1}, length, Value::InDocument);
        else put(to, TypeNull, {.i = 0});
        return behind;
      }
      case 't':
        if (at[1] != 'r' || at[2] != 'u' || at[3] != 'e') return noValue(at, to);
        put(to, TypeBool, {.i = 1});
        return at + 4;
      case 'f':
        if (at[1] != 'a' || at[2] != 'l' || at[3] != 's' || at[4] != 'e') return noValue(at, to);
        put(to, TypeBool, {.i = 0});
        return at + 5;
      case 'n':
        if (at[1] != 'u' || at[2] != 'l' || at[3] != 'l') return noValue(at, to);
        put(to, TypeNull, {.i = 0});
        return at + 4;
      default: return *at == '-' ? otherNumber(at, to) : laterValue(at, depth, like, to);
    }
  }
  [[gnu::noinline]] const char* laterValue(const char* at, int depth, Keys*& like, void* to) {
    const char* const start = skipComments(at);
    return start != at ? value(start, depth, like, to) : noValue(at, to);
  }
  [[gnu::noinline]] const char* noValue(const char* at, void* to) { return noValue(at, to, NoValue); }
  [[gnu::noinline]] const char* noValue(const char* at, void* to, const std::string& message) {
    put(to, TypeNull, {.i = 0});
    return fail(message, at);
  }

  // ---- arrays and objects ----

  [[gnu::noinline]] const char* array(const char* at, int depth, Keys*& like, void* to) {
    const size_t first = size_t(top - stack);
    at = elements(at + 1, depth, like);
    Node* const node = pop(first);
    node->length = node->count;
    put(to, TypeArray, {.node = node});
    return at;
  }
  const char* elements(const char* at, int depth, Keys*& like) {
    at = skipBlanks(at);
    if (*at == ']') return at + 1;
    for (;;) {
      at = push(at, depth, like);
      if (!at) return nullptr;
      at = skipBlanks(at);
      if (*at == ']') return at + 1;
      if (*at != ',') return fail("Missing ',' or ']' in array declaration", at);
      at = skipBlanks(at + 1);
    }
  }

  // An object is taken for one like the last, until it differs.
  [[gnu::noinline]] const char* object(const char* at, int depth, Keys*& like, void* to) {
    if (!like) return newObject(at, depth, like, nullptr, to);
    Node* const node = Node::create(like->count, *document);
    node->keys = like;
    Value* next = node->first.values();
    for (Key *key = like->all(), *const last = key + like->count; key != last; ++key) {
      if (!isNext(at, *key)) return newObject(at, depth, like, node, to);
      ++node->count;
      at = value(at + key->beforeLength, depth, key->inside, next++);
      if (!at) return put(to, TypeObject, {.node = node}), nullptr;
    }
    const char* const close = skipBlanks(at);
    if (*close != '}') return newObject(at, depth, like, node, to);
    put(to, TypeObject, {.node = node});
    return close + 1;
  }

  bool isNext(const char* at, const Key& key) const {
    if (key.beforeLength > Zeros && size_t(end - at) < key.beforeLength) return false;
    return isSame(at, key.before, key.beforeLength);
  }

  // Goes on behind the members that `begun` has, if any.
  [[gnu::noinline]] const char* newObject(const char* at, int depth, Keys*& like, Node* begun, void* to) {
    const size_t first = size_t(top - stack), firstName = names.size();
    if (begun) {
      push(begun->first.values(), begun->count);
      names.insert(names.end(), like->all(), like->all() + begun->count);
    }
    at = members(at, depth, like, begun ? begun->count : 0);
    Node* const node = pop(first);
    if (node->count) {
      node->keys = Keys::create(node->count, *document);
      const bool areNew = node->keys->fill(&names[firstName], node->count);
      if (!areNew) node->eraseRepeated();
      else if (!collects) like = node->keys;
    }
    names.resize(firstName);
    put(to, TypeObject, {.node = node});
    return at;
  }

  // Pushes the members behind the first so many, and adds their keys to `names`.
  const char* members(const char* at, int depth, Keys* last, uint32_t count) {
    for (;; ++count) {
      const char* const start = at;
      if (count) {
        at = skipBlanks(at);
        if (*at == '}') return at + 1;
        if (*at != ',') return fail("Missing ',' or '}' in object declaration", at);
      }
      at = skipComments(at + 1);
      if (!count && *at == '}') return at + 1;
      if (*at != '"') return fail(NoName, at);
      const char* const text = at + 1;
      uint32_t length;
      at = string(at, length, NoName);
      if (!at) return nullptr;
      const Name name(document->copy({text, length}), length);
      const bool isPlain = at == text + length + 1;
      if (isPlain) const_cast<char&>(text[length]) = '"';  // as it was, for the next object
      at = skipBlanks(at);
      if (*at != ':') return fail("Missing ':' after object member name", at);
      at = skipBlanks(at + 1);

      const uint32_t place = last ? last->find(name) : Keys::NoPlace;
      Keys* inside = place != Keys::NoPlace ? last->all()[place].inside : nullptr;
      names.push_back({.name = name.text,
                       .length = length,
                       .mark = name.mark(),
                       .inside = inside,
                       .before = start,
                       .beforeLength = isPlain ? uint32_t(at - start) : ~0u});
      at = push(at, depth, inside);
      names.back().inside = inside;
      if (!at) return nullptr;
    }
  }

  // ---- numbers ----

  static bool isDigit(char c) { return c >= '0' && c <= '9'; }
  static bool isOfReal(char c) { return c == '.' || c == 'e' || c == 'E' || c == '+' || c == '-'; }

  [[gnu::always_inline]] const char* number(const char* at, void* to) {
    uint64_t n = 0;
    const char* c = at;
    for (unsigned digit; (digit = unsigned(*c) - '0') <= 9; ++c) n = n * 10 + digit;
    if (c - at > 18 || (*c != ',' && isOfReal(*c))) return otherNumber(at, to);
    put(to, TypeInt, {.u = n});
    return c;
  }
  [[gnu::noinline]] const char* otherNumber(const char* at, void* to) {
    const bool isNegative = *at == '-';
    const char* const digits = at + isNegative;
    uint64_t n = 0;
    const char* c = digits;
    for (; isDigit(*c); ++c) n = n * 10 + uint64_t(*c - '0');
    if (isOfReal(*c)) return *c == '.' ? decimal(at, digits, c, n, to) : real(at, to);
    if (c - digits > 19 && std::from_chars(digits, c, n).ec != std::errc()) return real(at, to);
    if (isNegative && n > uint64_t(1) << 63) return real(at, to);
    put(to, isNegative || n >> 63 == 0 ? TypeInt : TypeUInt, {.u = isNegative ? 0 - n : n});
    return c;
  }

  // With up to 15 digits both parts of the fraction are exact, and so is the result.
  const char* decimal(const char* at, const char* digits, const char* point, uint64_t n, void* to) {
    static constexpr double Powers[] = {1,   1e1, 1e2,  1e3,  1e4,  1e5,  1e6,  1e7,
                                        1e8, 1e9, 1e10, 1e11, 1e12, 1e13, 1e14, 1e15};
    const char* c = point + 1;
    for (; isDigit(*c); ++c) n = n * 10 + uint64_t(*c - '0');
    if (c - digits > 16 || c - digits < 2 || isOfReal(*c)) return real(at, to);
    const double value = double(n) / Powers[c - point - 1];
    put(to, TypeReal, {.d = digits == at ? value : -value});
    return c;
  }

  [[gnu::noinline]] const char* real(const char* at, void* to) {
    const char* last = at;
    while (isDigit(*last) || isOfReal(*last)) ++last;
    double n = 0;
    const std::errc error = std::from_chars(at, last, n).ec;
    if (error == std::errc::invalid_argument)
      return noValue(at, to, std::string("'").append(at, last) + "' is not a number.");
    if (error == std::errc::result_out_of_range) {  // infinite or nearly 0
      static const locale_t plain = newlocale(LC_ALL_MASK, "C", nullptr);
      n = strtod_l(at, nullptr, plain);
    }
    put(to, TypeReal, {.d = n});
    return last;
  }

  // ---- texts ----

  const char* string(const char* at, uint32_t& length, const char* unterminated) {
    const char* const close = behindPlain(at + 1);
    if (*close != '"') return otherString(at, close, length, unterminated);
    const_cast<char&>(*close) = 0;
    length = uint32_t(close - at - 1);
    return close + 1;
  }
  // Goes on where there is an escape, a zero or the end. A zero ends a text.
  [[gnu::noinline]] const char* otherString(const char* at, const char* from, uint32_t& length,
                                            const char* unterminated) {
    char* to = const_cast<char*>(from);
    while (*from != '"') {
      if (from == end) return fail(unterminated, at);
      if (!*from) *to++ = *from++;
      else if (from = escape(from, to, at, unterminated); !from) return nullptr;
      const size_t plain = size_t(behindPlain(from) - from);
      std::memmove(to, from, plain);
      to += plain;
      from += plain;
    }
    *to = 0;
    length = uint32_t(std::strlen(at + 1));
    return from + 1;
  }

  // Up to a quote, a backslash or a zero.
  static const char* behindPlain(const char* from) {
    static_assert(std::endian::native == std::endian::little);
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

  // Decodes an escape of the string at `start`.
  const char* escape(const char* at, char*& to, const char* start, const char* unterminated) {
    static constexpr char Codes[] = "\"/\\bfnrt", Bytes[] = "\"/\\\b\f\n\r\t";
    const char code = at[1];
    if (const char* known = code ? std::strchr(Codes, code) : nullptr) {
      *to++ = Bytes[known - Codes];
      return at + 2;
    }
    uint32_t unit, low;
    if (code == 'u' && hex(at + 2, unit)) {
      at += 6;
      if (unit >> 10 == 0xd800 >> 10 && at[0] == '\\' && at[1] == 'u' && hex(at + 2, low) &&
          low >> 10 == 0xdc00 >> 10) {
        unit = 0x10000 + ((unit & 0x3ff) << 10 | (low & 0x3ff));
        at += 6;
      }
      appendUtf8(unit, to);
      return at;
    }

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
  static bool hex(const char* digits, uint32_t& unit) {
    unit = 0;
    for (int i = 0; i < 4; ++i) {
      const int digit = hexDigit(digits[i]);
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

  [[gnu::always_inline]] static const char* skipBlanks(const char* at) {
    if (*at == ' ') ++at;  // mostly one or none
    return uint8_t(*at) > ' ' ? at : skipMoreBlanks(at);
  }
  [[gnu::noinline]] static const char* skipMoreBlanks(const char* at) {
    while (*at == ' ' || *at == '\n' || *at == '\r' || *at == '\t') ++at;
    return at;
  }
  [[gnu::always_inline]] const char* skipComments(const char* at) {
    at = skipBlanks(at);
    return *at == '/' ? behindComments(at) : at;
  }
  const char* behindComments(const char* at) {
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

  const char* skipComment(const char* const at) {
    const bool isBlock = at[1] == '*';
    if (!isBlock && at[1] != '/') return at;
    const std::string_view rest(at + 2, size_t(end - at) - 2);
    const size_t length = isBlock ? rest.find("*/") : std::min(rest.find_first_of("\r\n"), rest.size());
    if (length == rest.npos) return at;
    const char* const behind = std::min(rest.data() + length + 1 + isBlock, end);  // the line break is part of it
    if (!collects) return behind;

    document->changed = true;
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
    messages = "* " + place(where) + "\n  " + message + "\n";
    if (detail) messages += "See " + place(detail) + " for detail.\n";
    return nullptr;
  }
  std::string place(const char* where) const {
    const size_t at = size_t(where - begin);
    size_t line = 1, start = 0;
    for (size_t i = 0; i < at;) {
      const char now = source[i++];
      if (now == '\r' && i < source.size() && source[i] == '\n') ++i;
      if (now == '\r' || now == '\n') ++line, start = i;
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
