#pragma once
#if __cplusplus <= 201703L
#error Quorin needs C++20: compile with -std=c++20
#endif
#include <cstddef>
#include <cstdint>

namespace Quorin::Json {

// The name of a member and what a look-up needs to know of it, for a literal from the compiler.
struct Name {
  template <size_t N> consteval Name(const char (&text)[N]) : Name(text, uint32_t(__builtin_strlen(text)), true) {}
  template <size_t N> Name(char (&text)[N]) : Name(static_cast<const char*>(text)) {}
  template <class Text>
  requires requires(const Text& text) { *text; }
  Name(const Text& text) : Name(text, text ? uint32_t(__builtin_strlen(text)) : 0, false) {}
  template <class String>
  requires requires(const String& text) { text.c_str(); }
  Name(const String& text) : Name(text.c_str()) {}

  constexpr Name(decltype(nullptr)) : Name(nullptr, 0, false) {}  // none

  constexpr Name(const char* text, uint32_t length, bool isLiteral = false)
      : text(text), length(length), markAndLiteral(markOf(text, length) | isLiteral) {}

  // An even number. Names with different ones differ.
  static constexpr uint32_t markOf(const char* text, uint32_t length) {
    uint32_t first = 0, last = 0;
    for (uint32_t i = 0; i < 4 && i < length; ++i) {
      first = first << 8 | uint8_t(text[i]);
      last = last << 8 | uint8_t(text[length - 1 - i]);
    }
    return ((first ^ last * 0x9e3779b1) + length) * 0x85ebca6b << 1;
  }
  uint32_t mark() const { return markAndLiteral & ~1u; }
  static constexpr uint32_t Groups = 256;
  static constexpr uint32_t groupOf(uint32_t mark) { return mark >> 24; }
  constexpr uint32_t group() const { return groupOf(markAndLiteral); }
  bool isLiteral() const { return markAndLiteral & 1; }  // its text stays where it is

  const char* text;
  uint32_t length, markAndLiteral;
};

}  // namespace Quorin::Json
