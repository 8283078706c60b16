#pragma once
#include <cstdint>
#include <list>
#include <memory>

#include "TPLayer/sequence.h"

namespace Quorin::DEV_IVIR {

struct SortPacketItem {
  std::unique_ptr<char[]> data;
  int32_t length;
  uint32_t sequence;  // 1 to 65535; 0 only before them
};
// Numbered datagrams that arrive in any order: insert each of them, then pop until nothing comes.
struct SortPacketList {
  uint32_t newest = NoNumber, expected = 0;  // 0 until the first one has come
  std::list<std::unique_ptr<SortPacketItem>> items;
};

// 1 for the newest one, 0 for a late one, -1 for one that was there already: it stays with the caller.
int32_t InsertSortedPacket(std::unique_ptr<SortPacketItem>&& item, SortPacketList& list);
// The next one in order, or null. Once 30 are waiting, those that are missing are given up.
std::unique_ptr<SortPacketItem> PopSortedPacket(SortPacketList& list);

}  // namespace Quorin::DEV_IVIR
