// Puts numbered packets that arrive in any order back into the order in which they were sent. Pass each packet that
// arrives to InsertSortedPacket, then call PopSortedPacket until it returns null.
#pragma once
#include <cstdint>
#include <list>
#include <memory>

#include "TPLayer/sequence.h"

namespace Quorin::DEV_IVIR {

struct SortPacketItem {
  std::unique_ptr<char[]> data;
  int32_t length;
  uint32_t sequence;  // 1 to 65535, then 1 again; the first packet may have 0
};

struct SortPacketList {
  uint32_t newest = NoSequence;  // the number of the packet that was sent last, of those that have arrived
  uint32_t expected = 0;         // the sequence number of the next packet to pop; 0 before the first packet
  std::list<std::unique_ptr<SortPacketItem>> items;
};

// Returns 1 when the packet is the newest, and 0 when a later one has arrived before it. Returns -1 when item is null,
// or when it repeats the newest packet or one in the list: then item still owns the packet.
int32_t InsertSortedPacket(std::unique_ptr<SortPacketItem>&& item, SortPacketList& list);

// Returns the next packet in order, or null when it hasn't arrived. Once 30 packets wait for a missing packet, the
// function gives up the missing packet: the next call returns the first of the 30. Drops packets that arrive too
// late.
std::unique_ptr<SortPacketItem> PopSortedPacket(SortPacketList& list);

}  // namespace Quorin::DEV_IVIR
