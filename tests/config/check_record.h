// What the tests of records share that no command converts.
#pragma once
#include "Mapping/fields.h"
#include "check.h"

template <class T> std::unique_ptr<T> ReadNew(const std::string& text) {
  auto r = std::make_unique<T>();
  Read(Tree(text), *r);
  return r;
}
template <class T> std::string Written(const T& r) {
  Json::Value v;
  Write(v, r);
  return Json::Write(v);
}
template <class T> std::string Again(const std::string& text) { return Written(*ReadNew<T>(text)); }
template <class T> bool Refuses(const std::string& text, T& r) {
  const Json::Value from = Tree(text);
  const Context context{true};
  return !MapAny<T>(Fields(from, context), &r);
}
