#pragma once
#include <string>
#include <vector>

#include "Json/value.h"

namespace Quorin::Json {

// Reaches a value inside a document: ValuePath("a.b[2]"). In the text "%" stands for the next of the given steps:
// ValuePath("%[%]", name, index). What is malformed is left out.
class ValuePath {
 public:
  struct Step {
    enum Kind { None, Index, Name };
    Step() {}
    Step(Value::UInt index) : index(index), kind(Index) {}
    Step(const char* name) : key(name), kind(Name) {}
    Step(const std::string& name) : key(name), kind(Name) {}

    std::string key;
    Value::UInt index = 0;
    Kind kind = None;
  };
  ValuePath(const std::string& path, const Step& a = {}, const Step& b = {}, const Step& c = {}, const Step& d = {},
            const Step& e = {});

  const Value& resolve(const Value& root) const;  // the shared null when it is not there
  Value resolveOr(const Value& root, const Value& fallback) const;
  Value& make(Value& root) const;  // creates what is missing

 private:
  std::vector<Step> steps_;
};

}  // namespace Quorin::Json
