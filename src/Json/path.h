#pragma once
#include <string>
#include <vector>

#include "Json/value.h"

namespace Quorin::Json {

// The way to a value inside another one, such as ValuePath("a.b[2]"). A "%" in place of a name or an index stands for
// the next argument behind the path: ValuePath("%[%]", name, index). An invalid path is not reported: "a[" means
// "a[0]", and a "%" whose argument is missing or of the wrong kind is ignored.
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

  // Returns the value, or Value::sharedNull() when it is missing.
  const Value& resolve(const Value& root) const;
  // Returns a copy of the value, or of `fallback` when it is missing. If an array has later elements, but not this one,
  // returns null instead of `fallback`.
  Value resolveOr(const Value& root, const Value& fallback) const;
  // Returns the value. If it is missing, creates it, and also the arrays and objects on the way to it. These replace
  // values of other types.
  Value& make(Value& root) const;

 private:
  std::vector<Step> steps_;
};

}  // namespace Quorin::Json
