// Puts packets into the order of their 16-bit sequence numbers, which begin anew after 65535.
#pragma once
#include <cstdint>
#include <iterator>

namespace Quorin::DEV_IVIR {

constexpr uint32_t NoSequence = 0x10000;  // stands for "no packet has arrived"

// Returns whether `sequence` comes before `other`. A sequence number that is more than 8191 back counts as later, since
// the sender may have begun to count anew.
inline bool IsBefore(uint32_t sequence, uint32_t other) {
  const uint16_t distance = uint16_t(other - sequence);
  return distance && distance <= 8191;
}

// Inserts a packet into a sorted list, and updates `newest`, the sequence number of the newest packet so far.
// sequenceOf returns the sequence number of a packet. Returns 1 when the packet is the newest, 0 when it is late,
// or -1 when the function refuses it as a duplicate.
template <class Items, class Item, class SequenceOf>
int32_t InsertInOrder(Items& items, Item&& item, uint32_t& newest, SequenceOf sequenceOf) {
  const uint32_t sequence = sequenceOf(item);
  if (sequence == newest) return -1;
  const bool isLate = newest != NoSequence && IsBefore(sequence, newest);
  auto place = items.end();
  if (isLate) {
    while (place != items.begin() && IsBefore(sequence, sequenceOf(*std::prev(place)))) --place;
    if (place != items.begin() && sequenceOf(*std::prev(place)) == sequence) return -1;
  } else {
    newest = sequence;
  }
  items.insert(place, std::forward<Item>(item));
  return !isLate;
}

}  // namespace Quorin::DEV_IVIR
