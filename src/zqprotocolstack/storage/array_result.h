// A record whose list is read into the caller's array.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

template <Key key, class Item> struct ArrayResult {
  uint32_t dwSize;
  int32_t capacity;
  Item* items;
  int32_t count;
};
template <Key key, class Item> void Map(Fields f, ArrayResult<key, Item>& r) {
  f.callersArray(key.name, r.items, r.capacity, r.count);
}

}  // namespace Quorin
