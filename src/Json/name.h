#pragma once
#if __cplusplus <= 201703L
#error Quorin needs C++20: compile with -std=c++20
#endif
#include <cstddef>
#include <cstdint>

namespace Quorin::Json {

// The name of a member, with its hash. For a string literal the compiler computes the hash.
struct Name {
  template <size_t N> consteval Name(const char (&text)[N]) : Name(text, uint32_t(__builtin_strlen(text)), true) {}
  template <size_t N> Name(char (&text)[N]) : Name(static_cast<const char*>(text)) {}
  template <class Text>
  requires requires(const Text& text) { *text; }
  Name(const Text& text) : Name(text, text ? uint32_t(__builtin_strlen(text)) : 0, false) {}
  template <class String>
  requires requires(const String& text) { text.c_str(); }
  Name(const String& text) : Name(text.c_str()) {}

  constexpr Name(decltype(nullptr)) : Name(nullptr, 0, false) {}  // no name

  constexpr Name(const char* text, uint32_t length, bool isLiteral = false)
      : text(text), length(length), hashAndLiteral(hashOf(text, length) | isLiteral) {}

  // Hashes the length, the first four and the last four characters. The result is even: its lowest bit is free for
  // isLiteral.
  static constexpr uint32_t hashOf(const char* text, uint32_t length) {
    uint32_t first = 0, last = 0;
    for (uint32_t i = 0; i < 4 && i < length; ++i) {
      first = first << 8 | uint8_t(text[i]);
      last = last << 8 | uint8_t(text[length - 1 - i]);
    }
    return ((first ^ last * 0x9e3779b1) + length) * 0x85ebca6b << 1;
  }
  uint32_t hash() const { return hashAndLiteral & ~1u; }

  // The highest eight bits of the hash are the name's group: the slot of Value::Keys::slots where the search for it
  // begins.
  static constexpr uint32_t Groups = 256;
  static constexpr uint32_t groupOf(uint32_t hash) { return hash >> 24; }
  constexpr uint32_t group() const { return groupOf(hashAndLiteral); }

  // Returns whether the name was created from a string literal, or from another constant array. Such a text never
  // changes, so names with the same address are equal.
  bool isLiteral() const { return hashAndLiteral & 1; }

  const char* text;
  uint32_t length, hashAndLiteral;
};

}  // namespace Quorin::Json
