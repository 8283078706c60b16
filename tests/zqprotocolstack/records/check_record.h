// What the tests of shared records have in common.
#pragma once
#include "Mapping/arena.h"
#include "Mapping/fields.h"
#include "check.h"

// A record read from a text, after many broken ones. It is large, so it lies on the heap.
template <class T> struct Parsed {
  explicit Parsed(const std::string& text) : record(new T()) {
    Json::Value tree = Tree(text);
    Mistreat(tree, [&] { read(tree); });
    read(tree);
  }
  void read(const Json::Value& tree) {
    arena.clear();
    std::memset(static_cast<void*>(record.get()), 0, sizeof(T));
    Read(tree, *record, &arena);
  }
  T* operator->() { return record.get(); }
  T& operator*() { return *record; }

  std::unique_ptr<T> record;
  Arena arena;
};
