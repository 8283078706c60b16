#include "Json/path.h"

namespace Quorin::Json {

ValuePath::ValuePath(const std::string& path, const Step& a, const Step& b, const Step& c, const Step& d,
                     const Step& e) {
  const Step* const given[] = {&a, &b, &c, &d, &e};
  size_t next = 0;
  const auto addGiven = [&](Step::Kind kind) {
    if (next < 5 && given[next]->kind == kind) steps_.push_back(*given[next]);
    ++next;
  };
  for (const char* c = path.c_str(); *c;) {
    if (*c == '[') {
      if (*++c == '%') {
        addGiven(Step::Index);
        ++c;
      } else {
        Value::UInt index = 0;
        for (; *c >= '0' && *c <= '9'; ++c) index = index * 10 + Value::UInt(*c - '0');
        steps_.push_back(index);
      }
      if (*c == ']') ++c;
    } else if (*c == '%') {
      addGiven(Step::Name);
      ++c;
    } else if (*c == '.') {
      ++c;
    } else {
      const std::string rest = c, name = rest.substr(0, rest.find_first_of("[."));
      steps_.push_back(name);
      c += name.size();
    }
  }
}

const Value& ValuePath::resolve(const Value& root) const {
  const Value* at = &root;
  for (const Step& step : steps_) at = step.kind == Step::Index ? &(*at)[Value::Int(step.index)] : &(*at)[step.key];
  return *at;
}

Value ValuePath::resolveOr(const Value& root, const Value& fallback) const {
  const Value* at = &root;
  for (const Step& step : steps_) {
    const bool isThere = step.kind == Step::Index ? at->isArray() && at->hasIndex(step.index) : at->isMember(step.key);
    if (!isThere) return fallback;
    at = step.kind == Step::Index ? &(*at)[Value::Int(step.index)] : &(*at)[step.key];
  }
  return *at;
}

Value& ValuePath::make(Value& root) const {
  Value* at = &root;
  for (const Step& step : steps_) at = step.kind == Step::Index ? &(*at)[Value::Int(step.index)] : &(*at)[step.key];
  return *at;
}

}  // namespace Quorin::Json
