// Puts packets that arrive out of order back into the order of their sequence numbers.
// This header is for applications: the library itself doesn't use it.
#pragma once
#include "Utils/seq_packet_list.h"

namespace Quorin {

struct ReorderLimits {
  // If the number of a packet exceeds the latest number by more than this, the waiting packets are dropped, and the
  // sequence continues with that packet.
  uint32_t maximumGap = 0x1fff;
  // When this many packets are waiting, Pop returns the earliest of them, even if packets before it are missing.
  uint32_t maximumBuffered = 30;
};

// For each packet that arrives, call AcceptInOrder. If it returns true, use the packet at once; otherwise Push it. Then
// call Pop until it returns null, and use those packets. Several threads may call these functions at the same time.
// While SetLimits or MarkDelivered runs, no other thread may use the object.
class CSeqPacketReorder {
 public:
  void SetLimits(const ReorderLimits& limits) { limits_ = limits; }
  bool AcceptInOrder(SeqNum16 seq);
  // If Push returns false, the packet stays with the caller: it is invalid, too late or already there.
  bool Push(std::unique_ptr<DataBlock>&& packet);
  std::unique_ptr<DataBlock> Pop();
  void MarkDelivered(SeqNum16 seq);  // drops the packets up to and including seq, and continues after it

 private:
  SeqNum16 next_;  // the number of the next packet to use
  std::recursive_mutex mutex_;
  ReorderLimits limits_;
  CSeqPacketList packets_;
};

}  // namespace Quorin
