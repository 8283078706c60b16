// Puts packets back into the order of their sequence numbers. Pass each packet that arrives to InsertSortedPacket, then
// call PopSortedPacket until it returns null.
// This header is for applications: the library itself doesn't use it.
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
  uint32_t newest = NoSequence;  // the sequence number of the newest packet so far
  uint32_t expected = 0;         // the sequence number of the next packet to pop; 0 before the first packet
  std::list<std::unique_ptr<SortPacketItem>> items;
};

// Returns 1 when the packet is the newest so far, 0 when it is late, or -1 when the function refuses it, for example as
// a duplicate. After -1, item still owns the packet.
int32_t InsertSortedPacket(std::unique_ptr<SortPacketItem>&& item, SortPacketList& list);

// Returns the next packet in order, or null when it hasn't arrived. Once 30 packets wait for a missing packet, the
// function gives up the missing packet: the next call returns the first of the 30. May drop packets that arrive late.
std::unique_ptr<SortPacketItem> PopSortedPacket(SortPacketList& list);

}  // namespace Quorin::DEV_IVIR
