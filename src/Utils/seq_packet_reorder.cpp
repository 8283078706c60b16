/*
 * Keeps next_, the number of the packet that is due, and a list of packets that came too early.
 * AcceptInOrder lets a packet that is due bypass the list, Push stores later ones, and Pop takes
 * from the front and moves next_ past what it returns.
 */
#include "Utils/seq_packet_reorder.h"

#include "Utils/scoped_lock.h"

namespace Quorin {

bool CSeqPacketReorder::AcceptInOrder(SeqNum16 seq) {
  const CScopedLock lock(mutex_);
  if (seq.IsInvalid()) return false;
  const bool first = next_.IsInvalid() && SeqNum16(packets_.GetSeq()).IsInvalid();
  if (!first && !(seq == next_)) return false;
  MarkDelivered(seq);
  return true;
}

void CSeqPacketReorder::MarkDelivered(SeqNum16 seq) {
  if (seq.IsInvalid()) return;
  next_ = SeqNum16::Add(seq, 1);
  packets_.RaiseSeqAndDrop(seq);
}

bool CSeqPacketReorder::Push(std::unique_ptr<DataBlock>&& packet) {
  if (!packet || !packet->IsValid() || packet->seq.IsInvalid()) return false;
  const CScopedLock lock(mutex_);
  const SeqNum16 seq = packet->seq, latest = packets_.GetSeq();
  if (!next_.IsInvalid() && seq < next_) return false;
  if (!latest.IsInvalid() && seq > latest && SeqNum16::Distance(seq, latest) > limits_.maximumGap) {
    packets_.Clear();
    // Making this packet the due one lets Pop return it without waiting for a full list.
    next_ = seq;
  }
  return packets_.Insert(std::move(packet));
}

std::unique_ptr<DataBlock> CSeqPacketReorder::Pop() {
  const CScopedLock lock(mutex_);
  if (!next_.IsInvalid()) packets_.DropThrough(SeqNum16::Subtract(next_, 1));
  const SeqNum16 front = packets_.GetFrontSeq();
  // If 5 is due and the front is 7, Pop waits until maximumBuffered packets are stored. Then it
  // returns 7, and Push refuses 5 and 6 from there on.
  if (front.IsInvalid() || (packets_.Size() < limits_.maximumBuffered && !(front == next_))) return nullptr;
  next_ = SeqNum16::Add(front, 1);
  return packets_.PopFront();
}

}  // namespace Quorin
