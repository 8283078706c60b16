/*
 * Keeps packets in a sorted list and hands one out only when its sequence number is the expected
 * one.
 */
#include "TPLayer/packet_order.h"

#include <utility>

namespace Quorin::DEV_IVIR {

int32_t InsertSortedPacket(std::unique_ptr<SortPacketItem>&& item, SortPacketList& list) {
  if (!item) return -1;
  if (!list.expected) list.expected = item->sequence;
  return InsertInOrder(list.items, std::move(item), list.newest, [](const auto& each) { return each->sequence; });
}

std::unique_ptr<SortPacketItem> PopSortedPacket(SortPacketList& list) {
  while (!list.items.empty()) {
    const uint32_t sequence = list.items.front()->sequence;
    if (sequence != list.expected && !IsBefore(sequence, list.expected)) {
      // With 5 expected and 30 packets from 7 on, expected becomes 7, and the next call pops it.
      if (list.items.size() >= 30) list.expected = sequence;
      return nullptr;
    }
    auto item = std::move(list.items.front());
    list.items.pop_front();
    if (sequence != list.expected) continue;  // it belongs before the expected packet: drop it
    // Skips 0, which InsertSortedPacket takes for a list without a first packet.
    list.expected = sequence < 65535 ? sequence + 1 : 1;
    return item;
  }
  return nullptr;
}

}  // namespace Quorin::DEV_IVIR
