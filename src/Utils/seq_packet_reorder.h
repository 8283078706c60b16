// Hands out packets in the order of their numbers, though they arrive in another.
#pragma once
#include "Utils/seq_packet_list.h"

namespace Quorin {

struct ReorderLimits {
  uint32_t maximumGap = 0x1fff;   // a packet further ahead begins the stream anew
  uint32_t maximumBuffered = 30;  // with so many waiting, missing ones are given up
};

// For each packet: use it at once if AcceptInOrder says so, else Push it. Then Pop until nothing comes.
class CSeqPacketReorder {
 public:
  void SetLimits(const ReorderLimits& limits) { limits_ = limits; }  // before other threads use it
  bool AcceptInOrder(SeqNum16 seq);
  bool Push(std::unique_ptr<DataBlock>&& packet);  // a packet that is refused stays with the caller
  std::unique_ptr<DataBlock> Pop();
  void MarkDelivered(SeqNum16 seq);  // takes no lock

 private:
  SeqNum16 next_;
  std::recursive_mutex mutex_;
  ReorderLimits limits_;
  CSeqPacketList packets_;
};

}  // namespace Quorin
