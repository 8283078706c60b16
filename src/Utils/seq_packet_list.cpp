#include "Utils/seq_packet_list.h"

#include <algorithm>
#include <cstring>
#include <new>

#include "Utils/scoped_lock.h"

namespace Quorin {

static uint32_t Difference(SeqNum16 a, SeqNum16 b) { return std::max(a.Get(), b.Get()) - std::min(a.Get(), b.Get()); }
bool SeqNum16::IsFarApart(SeqNum16 a, SeqNum16 b) { return Difference(a, b) > 0xe000; }
bool SeqNum16::IsAfter(SeqNum16 a, SeqNum16 b) { return IsFarApart(a, b) ? a.value_ < b.value_ : a.value_ > b.value_; }
bool SeqNum16::IsBefore(SeqNum16 a, SeqNum16 b) { return IsAfter(b, a); }
uint32_t SeqNum16::Distance(SeqNum16 a, SeqNum16 b) {
  return IsFarApart(a, b) ? 0x10000 - Difference(a, b) : Difference(a, b);
}
SeqNum16 SeqNum16::Add(SeqNum16 a, SeqNum16 b) { return (a.value_ + b.value_) & 0xffff; }
SeqNum16 SeqNum16::Subtract(SeqNum16 a, SeqNum16 b) { return (a.value_ - b.value_) & 0xffff; }

void AppendSeqRun(std::list<SeqNum16>& runs, SeqNum16 seq) {
  if (seq.IsInvalid()) return;
  if (!runs.empty() && SeqNum16::Add(runs.back(), 1) == seq) runs.back() = seq;
  else runs.insert(runs.end(), 2, seq);
}

DataBlock::DataBlock(const void* source, uint32_t length, SeqNum16 seq) : seq(seq) {
  if (!source || !length) return;
  data.reset(new (std::nothrow) uint8_t[length]);
  if (data) std::memcpy(data.get(), source, length);
  this->length = length;
}

bool CSeqPacketList::Insert(std::unique_ptr<DataBlock>&& packet) {
  if (!packet || !packet->IsValid() || packet->seq.IsInvalid()) return false;
  const CScopedLock lock(mutex_);
  auto place = packets_.end();
  if (latest_.IsInvalid() || packet->seq > latest_) {
    latest_ = packet->seq;
  } else {
    while (place != packets_.begin() && packet->seq <= (*std::prev(place))->seq) {
      --place;
      if (packet->seq == (*place)->seq) return false;
    }
  }
  packets_.insert(place, std::move(packet));
  return true;
}

std::unique_ptr<DataBlock> CSeqPacketList::PopFront() {
  const CScopedLock lock(mutex_);
  if (packets_.empty()) return nullptr;
  std::unique_ptr<DataBlock> front = std::move(packets_.front());
  packets_.pop_front();
  return front;
}

uint32_t CSeqPacketList::GetSeq() const {
  const CScopedLock lock(mutex_);
  return latest_.Get();
}
uint32_t CSeqPacketList::GetFrontSeq() const {
  const CScopedLock lock(mutex_);
  return (packets_.empty() ? SeqNum16() : packets_.front()->seq).Get();
}

void CSeqPacketList::SetSeq(SeqNum16 seq) {
  const CScopedLock lock(mutex_);
  if (!seq.IsInvalid() && (latest_.IsInvalid() || latest_ < seq)) latest_ = seq;
}
void CSeqPacketList::DropThrough(SeqNum16 seq) {
  const CScopedLock lock(mutex_);
  while (!seq.IsInvalid() && !packets_.empty() && packets_.front()->seq <= seq) packets_.pop_front();
}
void CSeqPacketList::RaiseSeqAndDrop(SeqNum16 seq) {
  const CScopedLock lock(mutex_);
  SetSeq(seq);
  DropThrough(seq);
}
void CSeqPacketList::Clear() {
  const CScopedLock lock(mutex_);
  packets_.clear();
  latest_ = {};
}
size_t CSeqPacketList::Size() const {
  const CScopedLock lock(mutex_);
  return packets_.size();
}

}  // namespace Quorin
