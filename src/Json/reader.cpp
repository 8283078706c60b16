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

// Values come on a stack. Once an array or object is complete, its values move from there into their node.
//
// What reads a part of the text begins at `at` and returns where it stopped, or null after an error. `like` is the
// value that stood in the same place of the list's last element: mostly the new one has the same members in the same
// order and many of the same texts, so that is what is looked for first.
struct Reader::Parser {
  using Document = Value::Document;
  using Key = Value::Key;
  using Keys = Value::Keys;
  using Node = Value::Node;
  using Bytes [[gnu::vector_size(16)]] = uint8_t;
  static constexpr int MaxDepth = 512;
  static constexpr const char* NoValue = "Syntax error: value, object or array expected.";
  static constexpr const char* NoName = "Missing '}' or object member name";

  const char *const begin, *const end;  // where a zero byte stands
  const bool collects, hasZeros;        // comments; in the text itself
  std::string& messages;

  std::unique_ptr<Document, void (*)(Document*)> document{Document::create(size_t(end - begin) * 3 + 512),
                                                          Document::destroy};
  char* texts = static_cast<char*>(document->allocate(size_t(end - begin) + 2 * sizeof(Bytes)));  // decoded
  Value *stack = nullptr, *top = nullptr, *limit = nullptr;
  std::vector<Key> names;     // of the open objects that are unlike the last ones
  bool areNamesPlain = true;  // without escapes

  std::string comments;           // that wait for the next value
  const char* lastEnd = nullptr;  // of the last complete value
  size_t last = 0;

  ~Parser() { std::free(static_cast<void*>(stack)); }

  bool read(Value& root) {
    makeRoom();
    const char* const at = value(begin, 1, nullptr);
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

  void makeRoom() {
    if (top == limit) grow();
  }
  void push(JsonType type, Value::Data data, uint32_t length = 0, Value::Storage textIs = Value::Static) {
    new (top++) Value(type, data, length, textIs);
  }
  void grow() {
    const size_t count = size_t(top - stack), room = count ? 2 * count : 64;
    void* const grown = std::realloc(static_cast<void*>(stack), room * sizeof(Value));
    if (!grown) throw std::bad_alloc();
    stack = static_cast<Value*>(grown);
    top = stack + count;
    limit = stack + room;
  }

  // ---- values ----

  // Pushes one, null after an error. There has to be room for it.
  [[gnu::always_inline]] const char* value(const char* at, int depth, const Value* like) {
    return collects ? valueWithComments(at, depth, like) : plainValue(at, depth, like);
  }
  [[gnu::noinline]] const char* valueWithComments(const char* at, int depth, const Value* like) {
    at = skipComments(at);
    const std::string before = std::exchange(comments, "");
    const size_t to = size_t(top - stack);
    at = plainValue(at, depth, like);
    if (!before.empty()) stack[to].setCommentText(before, PlaceBefore);
    lastEnd = at;
    last = to;
    return at;
  }

  [[gnu::always_inline]] const char* plainValue(const char* at, int depth, const Value* like) {
    switch (*at) {
      case '{':
      case '[':
        if (depth <= MaxDepth) return container(at, depth, like);
        fail("Syntax error: nesting too deep.", at);
        break;
      case '"': {
        if (like && like->textIs_ == Value::InDocument && isNext(at, like->data_.text, like->length_)) {
          push(TypeString, like->data_, like->length_, Value::InDocument);
          return at + like->length_ + 2;
        }
        const char* const text = texts;
        uint32_t length;
        const char* const behind = string(at, length, NoValue);
        if (!behind) break;
        push(TypeString, {.text = text}, length, behind - at == length + 2 ? Value::InDocument : Value::Decoded);
        return behind;
      }
      case 't':
        if (at[1] != 'r' || at[2] != 'u' || at[3] != 'e') return noValue(at);
        push(TypeBool, {.i = 1});
        return at + 4;
      case 'f':
        if (at[1] != 'a' || at[2] != 'l' || at[3] != 's' || at[4] != 'e') return noValue(at);
        push(TypeBool, {.i = 0});
        return at + 5;
      case 'n':
        if (at[1] != 'u' || at[2] != 'l' || at[3] != 'l') return noValue(at);
        push(TypeNull, {.i = 0});
        return at + 4;
      default: return isDigit(*at) || *at == '-' ? number(at) : laterValue(at, depth, like);
    }
    push(TypeNull, {.i = 0});
    return nullptr;
  }
  [[gnu::noinline]] const char* laterValue(const char* at, int depth, const Value* like) {
    const char* const start = skipComments(at);
    return start != at ? plainValue(start, depth, like) : noValue(at);
  }
  [[gnu::noinline]] const char* noValue(const char* at) { return noValue(at, NoValue); }
  [[gnu::noinline]] const char* noValue(const char* at, const std::string& message) {
    push(TypeNull, {.i = 0});
    return fail(message, at);
  }

  [[gnu::noinline]] const char* container(const char* at, int depth, const Value* like) {
    const size_t first = size_t(top - stack), firstName = names.size();
    const bool isObject = *at == '{';
    Node* const likeNode = like ? like->node() : nullptr;
    Keys* keys = likeNode && likeNode->keys && !likeNode->keys->erased ? likeNode->keys : nullptr;
    bool repeats = false;
    if (isObject) at = members(at + 1, depth + 1, likeNode ? likeNode->first.values() : nullptr, keys, repeats);
    else at = elements(at + 1, depth + 1, likeNode && likeNode->count ? likeNode->first.values() : nullptr);

    Value* const values = stack + first;
    const uint32_t count = uint32_t(top - values);
    Node* const node = Node::create(count, *document);
    node->count = count;
    std::memcpy(static_cast<void*>(node->first.values()), static_cast<void*>(values), count * sizeof(Value));
    top = values;
    if (!isObject) node->length = count;
    else if (keys && keys->count == count) node->keys = keys, keys->isShared = true;
    else if (count) node->keys = newKeys(keys ? keys->all() : &names[firstName], count);
    names.resize(firstName);
    if (repeats) node->eraseRepeated();
    push(isObject ? TypeObject : TypeArray, {.node = node});
    return at;
  }
  Keys* newKeys(const Key* from, uint32_t count) {
    Keys* const keys = Keys::create(count, *document);
    for (uint32_t i = 0; i < count; ++i) keys->add(from[i]);
    return keys;
  }

  // `expected` are the keys of the object before, null once there was another one.
  const char* members(const char* at, int depth, const Value* like, Keys*& expected, bool& repeats) {
    const Key* key = expected ? expected->all() : nullptr;
    const Key* const lastKey = expected ? key + expected->count : nullptr;
    uint64_t seen = 0;
    at = skipComments(at);
    if (*at == '}') return at + 1;
    for (uint32_t i = 0;; ++i) {
      if (*at != '"') {
        at = skipComments(at);
        if (*at != '"') return fail(NoName, at);
      }
      if (key != lastKey && areNamesPlain && isNext(at, key->name, key->length)) {
        at += key++->length + 2;
      } else {
        if (expected) names.insert(names.end(), expected->all(), expected->all() + i);
        expected = nullptr;
        key = lastKey;
        like = nullptr;
        at = name(at, names.size() - i, seen, repeats);
        if (!at) return nullptr;
      }
      // The blanks are those that devices write.
      if (at[0] == ' ' && at[1] == ':' && at[2] == ' ') {
        at += 3;
      } else {
        at = skipBlanks(at);
        if (*at != ':') return fail("Missing ':' after object member name", at);
        ++at;
      }
      makeRoom();
      at = value(at, depth, like);
      if (!at) return nullptr;
      if (like) ++like;
      if (at[0] == ',' && at[1] == ' ') {
        at += 2;
        continue;
      }
      at = skipBlanks(at);
      if (*at == '}') return at + 1;
      if (*at != ',') return fail("Missing ',' or '}' in object declaration", at);
      ++at;
    }
  }

  // Whether this plain string stands here.
  bool isNext(const char* at, const char* text, uint32_t length) const {
    return size_t(end - at) > length + 1 && at[length + 1] == '"' && isSame(at + 1, text, length);
  }

  // Adds a name to those of its object, which begin at `first`, and tells when it is there already. `seen` has a bit
  // for each, which some of them share.
  [[gnu::noinline]] const char* name(const char* at, size_t first, uint64_t& seen, bool& repeats) {
    const char* const start = at;
    Key key = {texts, 0, 0};
    at = string(at, key.length, NoName);
    if (!at) return nullptr;
    if (at - start != key.length + 2) areNamesPlain = false;
    key.mark = Name::markOf(key.name, key.length);

    const auto bit = [](const Key& key) { return uint64_t(1) << (key.mark * 0x9e3779b1 >> 26); };
    if (!seen)
      for (size_t i = first; i < names.size(); ++i) seen |= bit(names[i]);
    if (seen & bit(key) && !repeats)
      repeats = names.size() - first > 32 ||
                std::any_of(names.begin() + first, names.end(), [&](const Key& other) { return other.is(key); });
    seen |= bit(key);
    names.push_back(key);
    return at;
  }

  const char* elements(const char* at, int depth, const Value* like) {
    at = skipBlanks(at);
    if (*at == ']') return at + 1;
    for (bool isFirst = true;; isFirst = false) {
      makeRoom();
      at = value(at, depth, isFirst ? like : top - 1);
      if (!at) return nullptr;
      at = skipBlanks(at);
      if (*at == ']') return at + 1;
      if (*at != ',') return fail("Missing ',' or ']' in array declaration", at);
      ++at;
    }
  }

  // ---- numbers ----

  static bool isDigit(char c) { return c >= '0' && c <= '9'; }
  static bool isOfReal(char c) { return c == '.' || c == 'e' || c == 'E' || c == '+' || c == '-'; }

  [[gnu::noinline]] const char* number(const char* at) {
    const bool isNegative = *at == '-';
    const char* const digits = at + isNegative;
    uint64_t n = 0;
    const char* c = digits;
    for (; isDigit(*c); ++c) n = n * 10 + uint64_t(*c - '0');
    if (isOfReal(*c)) return *c == '.' ? decimal(at, digits, c, n) : real(at);
    if (c - digits > 19 && std::from_chars(digits, c, n).ec != std::errc()) return real(at);
    if (isNegative && n > uint64_t(1) << 63) return real(at);
    push(isNegative || n >> 63 == 0 ? TypeInt : TypeUInt, {.u = isNegative ? 0 - n : n});
    return c;
  }

  // With up to 15 digits both parts of the fraction are exact, and so is the result.
  [[gnu::noinline]] const char* decimal(const char* at, const char* digits, const char* point, uint64_t n) {
    static constexpr double Powers[] = {1,   1e1, 1e2,  1e3,  1e4,  1e5,  1e6,  1e7,
                                        1e8, 1e9, 1e10, 1e11, 1e12, 1e13, 1e14, 1e15};
    const char* c = point + 1;
    for (; isDigit(*c); ++c) n = n * 10 + uint64_t(*c - '0');
    if (c - digits > 16 || c - digits < 2 || isOfReal(*c)) return real(at);
    const double value = double(n) / Powers[c - point - 1];
    push(TypeReal, {.d = digits == at ? value : -value});
    return c;
  }

  [[gnu::noinline]] const char* real(const char* at) {
    const char* last = at;
    while (isDigit(*last) || isOfReal(*last)) ++last;
    double n = 0;
    const std::errc error = std::from_chars(at, last, n).ec;
    if (error == std::errc::invalid_argument)
      return noValue(at, std::string("'").append(at, last) + "' is not a number.");
    if (error == std::errc::result_out_of_range) {  // infinite or nearly 0
      static const locale_t plain = newlocale(LC_ALL_MASK, "C", nullptr);
      n = strtod_l(at, nullptr, plain);
    }
    push(TypeReal, {.d = n});
    return last;
  }

  // ---- texts ----

  // Decodes a string to the end of the texts, where there is room for it: none grows.
  const char* string(const char* const at, uint32_t& length, const char* unterminated) {
    char* to = texts;
    const char* from = copyPlain(at + 1, to);
    while (*from != '"') {
      if (from == end) return fail(unterminated, at);
      from = escape(from, to, at, unterminated);
      if (!from) return nullptr;
      from = copyPlain(from, to);
    }
    *to = 0;
    const bool mayEndEarly = hasZeros || from - at != to - texts + 1;
    length = uint32_t(mayEndEarly ? std::strlen(texts) : size_t(to - texts));
    texts = to + 1;
    return from + 1;
  }

  // Copies up to a quote or backslash, many bytes at once while there are so many.
  const char* copyPlain(const char* from, char*& to) const {
    static_assert(std::endian::native == std::endian::little);
    for (; end - from >= int(sizeof(Bytes)); from += sizeof(Bytes), to += sizeof(Bytes)) {
      Bytes bytes;
      std::memcpy(&bytes, from, sizeof bytes);
      std::memcpy(to, &bytes, sizeof bytes);
      const auto special = (bytes == '"') | (bytes == '\\');
      uint64_t found[2];
      std::memcpy(found, &special, sizeof found);
      if (!(found[0] | found[1])) continue;
      const int first = std::countr_zero(found[0]);
      const int plain = (first + (first == 64 ? std::countr_zero(found[1]) : 0)) / 8;
      to += plain;
      return from + plain;
    }
    while (from < end && *from != '"' && *from != '\\') *to++ = *from++;
    return from;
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

    const char* close = start + 1;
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
    while (uint8_t(*at) <= ' ' && (*at == ' ' || *at == '\n' || *at == '\r' || *at == '\t')) ++at;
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
      stack[last].setCommentText(text, PlaceSameLine);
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
  return Parser{begin, end, collectComments, begin + std::strlen(begin) < end, messages_}.read(root);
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
