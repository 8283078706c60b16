// Puts packets into the order of their 16-bit sequence numbers, which begin anew after 65535.
#pragma once
#include <cstdint>
#include <iterator>

namespace Quorin::DEV_IVIR {

constexpr uint32_t NoSequence = 0x10000;  // stands for "no packet has arrived"

// Returns whether `sequence` comes before `other`, by at most 8191 packets. A sequence number that is further back
// counts as later: the sender has begun to count anew.
inline bool IsBefore(uint32_t sequence, uint32_t other) {
  const uint16_t distance = uint16_t(other - sequence);
  return distance && distance <= 8191;
}

// Inserts a packet into a sorted list, and updates `newest`: the sequence number of the packet that was sent last, of
// those that have arrived. sequenceOf returns the sequence number of a packet. Returns 1 when the packet is the newest,
// and 0 when a later one has arrived before it. Returns -1 and inserts nothing when it repeats the newest packet or one
// in the list.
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
