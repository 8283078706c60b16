// What the tests of records share that no command converts.
#pragma once
#include "check.h"

template <class T> std::string Again(const std::string& text) { return Written(*ReadNew<T>(text)); }
template <class T> bool Refuses(const std::string& text, T& r) {
  const Json::Value from = Tree(text);
  const Context context{true};
  return !MapAny<T>(Fields(from, context), &r);
}
