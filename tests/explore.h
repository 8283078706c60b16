// Finds out which members the Map functions read, so that a test can try all of them.
#pragma once
#include "Mapping/arena.h"
#include "check.h"

// While this object lives, the Map functions add to a tree whatever they look for and don't find: members, elements,
// and the last name of each enumeration. Callers' records get the arrays that they lack, with three elements.
class Filling : Explorer {
 public:
  Filling(Json::Value& tree, Arena& memory) : memory_(memory) {
    markAll(tree);
    current = this;
  }
  Filling(const Filling&) = delete;
  ~Filling() { current = nullptr; }

 private:
  // Reading calls the functions below only for values that have a comment.
  static Json::Value& mark(Json::Value& value) {
    if (!value.hasCommentText(Json::PlaceBefore)) value.setCommentText("", Json::PlaceBefore);
    return value;
  }
  static void markAll(Json::Value& value) {
    mark(value);
    for (Json::Value& each : value) markAll(each);
  }

  const Json::Value& member(const Json::Value& object, Json::Name key) override {
    return mark(const_cast<Json::Value&>(object)[key]);
  }
  const Json::Value& element(const Json::Value& array, int index) override {
    return mark(const_cast<Json::Value&>(array)[index]);
  }
  void name(const Json::Value& value, const Names& names) override {
    if (value.isString()) return;
    const char* const comma = std::strrchr(names.all, ',');
    const_cast<Json::Value&>(value) = comma ? comma + 1 : names.all;
  }
  void callersArray(const void* items, const void* capacity, size_t itemSize) override {
    int32_t count;
    std::memcpy(&count, capacity, sizeof count);
    if (count <= 0) {
      count = 3;
      std::memcpy(const_cast<void*>(capacity), &count, sizeof count);
    }
    void* const array = memory_.allocate(size_t(count) * itemSize);
    std::memcpy(const_cast<void*>(items), &array, sizeof array);
  }

  Arena& memory_;
};

// Puts a list in the place of each null, so that reading finds a value there.
inline void FillNulls(Json::Value& v) {
  if (v.isNull()) v[0] = 0;
  for (const char* name : v.getMemberNames()) FillNulls(v[name]);
  for (int i = 0; v.type() == Json::TypeArray && i < int(v.size()); ++i) FillNulls(v[i]);
}
inline Json::Value Shortened(const Json::Value& v) {  // a few elements of a list stand for all
  Json::Value few = v.type() == Json::TypeArray || v.type() == Json::TypeObject ? Json::Value() : v;
  for (const char* name : v.getMemberNames()) few[name] = Shortened(v[name]);
  for (int i = 0; v.type() == Json::TypeArray && i < int(v.size()) && i < 8; ++i) few[i] = Shortened(v[i]);
  return few;
}

// Returns a tree with every member that read(tree) looks for. `read` needs a Filling. What stays null is filled, and
// read again, until no new member is found.
template <class Read> Json::Value Explore(Read read) {
  Json::Value tree;
  for (std::string last; last != Json::Write(tree);) {
    last = Json::Write(tree);
    read(tree);
    FillNulls(tree);
  }
  return Shortened(tree);
}
