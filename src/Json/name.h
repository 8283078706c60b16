#pragma once
#include <cstdint>

namespace Quorin::Json {

// A text that lives longer than the values and members made from it: they use it in place.
struct StaticText {
  constexpr explicit StaticText(const char* text) : text(text) {}
  const char* text;
};

// The name of a member. The compiler knows the length of a literal.
struct Name {
  [[gnu::always_inline]] constexpr Name(const char* text)
      : text(text), length(text ? uint32_t(__builtin_strlen(text)) : 0) {}
  constexpr Name(StaticText name) : Name(name.text) { isStatic = true; }
  template <class String>
  requires requires(const String& name) { name.c_str(); }
  Name(const String& name) : Name(name.c_str()) {}

  const char* text;
  uint32_t length;
  bool isStatic = false;
};

}  // namespace Quorin::Json
