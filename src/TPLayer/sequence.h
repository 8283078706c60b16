// The order of packets with 16-bit numbers, which begin again after the last one.
#pragma once
#include <cstdint>
#include <iterator>

namespace Quorin::DEV_IVIR {

constexpr uint32_t NoNumber = 0x10000;  // before the first one has come

// Whether a number belongs a little before another one. What lies further back begins the numbers anew.
inline bool IsBefore(uint32_t number, uint32_t other) {
  const uint16_t distance = uint16_t(other - number);
  return distance && distance <= 8191;
}

// Puts an item where it belongs among others in order: 1 for the newest one, 0 for a late one, -1 for one that was
// there.
template <class Items, class Item, class NumberOf>
int32_t InsertInOrder(Items& items, Item&& item, uint32_t& newest, NumberOf numberOf) {
  const uint32_t number = numberOf(item);
  if (number == newest) return -1;
  const bool late = newest != NoNumber && IsBefore(number, newest);
  auto place = items.end();
  if (late) {
    while (place != items.begin() && IsBefore(number, numberOf(*std::prev(place)))) --place;
    if (place != items.begin() && numberOf(*std::prev(place)) == number) return -1;
  } else {
    newest = number;
  }
  items.insert(place, std::forward<Item>(item));
  return !late;
}

}  // namespace Quorin::DEV_IVIR
