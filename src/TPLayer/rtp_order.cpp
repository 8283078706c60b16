/*
 * Sorts RTP packets by sequence number in one queue for video and one for audio, and hands them
 * out frame by frame. Insert reads a pooled packet's headers into its entry and queues the entry.
 * Pop examines the frame at the front of a queue, marks all its entries ready at once and returns
 * one of them in each call. The queues hold plain pointers: the pool owns the entries, in use or
 * free. One mutex guards the pool and both queues, and the private functions rely on their caller
 * to hold it.
 */
#include "TPLayer/rtp_order.h"

#include <algorithm>
#include <utility>

namespace Quorin::DEV_IVIR {

// FragmentUnit is a nalType, the others are values of fragmentPosition.
enum { FragmentUnit = 28, FirstFragment = 2, MiddleFragment = 0, LastFragment = 1 };

CMemPool::CMemPool(int32_t packetSize, int32_t count) {
  while (count-- > 0) {
    auto entry = std::make_unique<RTPSortEntry>(packetSize);
    // A packet without a buffer has length 0 and is left out, so the pool may hold fewer than
    // count.
    if (entry->packet.GetLength()) free_.emplace(&entry->packet, std::move(entry));
  }
}
RTPSortEntry* CMemPool::Get() {
  if (free_.empty()) return nullptr;
  // Moves the map's node, so the entry keeps its address and nothing is allocated.
  return used_.insert(free_.extract(free_.begin())).position->second.get();
}
void CMemPool::Release(const RTPSortEntry* entry) {
  if (entry) free_.insert(used_.extract(&entry->packet));
}
RTPSortEntry* CMemPool::Find(const CRTPPacket* packet) {
  const auto found = used_.find(packet);
  return found == used_.end() ? nullptr : found->second.get();
}

CRTPPacket* CSortRTPPacket::GetFreePacket() {
  const std::lock_guard lock(mutex_);
  RTPSortEntry* const entry = pool_.Get();
  return entry ? &entry->packet : nullptr;
}
void CSortRTPPacket::ReleasePacket(const CRTPPacket* packet) {
  const std::lock_guard lock(mutex_);
  pool_.Release(pool_.Find(packet));
}

bool CSortRTPPacket::ReadHeaders(RTPSortEntry& entry) const {
  const CRTPPacket& packet = entry.packet;
  // The header's fields may claim more than has arrived: 12 bytes with a CSRC count of 2 claim a
  // header of 20.
  if (packet.GetHeaderLength() > packet.GetLength()) return false;
  // The entry may have served an earlier packet. If ready stayed true, PopFrom would return the
  // packet without checking its frame.
  entry.ready = false;
  entry.sequence = packet.GetSequenceNumber();
  entry.timestamp = packet.GetTimestamp();
  entry.isAudio = packet.GetPayloadType() < 96;
  entry.isNonIdr = entry.nalType = entry.fragmentPosition = entry.prefixLength = 0;
  entry.payload = packet.GetPayload();
  entry.payloadLength = packet.GetPayloadLength();
  if (entry.isAudio || payloadMode_) return entry.payloadLength > 0;

  const uint8_t* const bytes = entry.payload;
  if (entry.payloadLength < 1) return false;
  entry.nalType = bytes[0] & 31;
  const bool isFragment = entry.nalType == FragmentUnit;
  if (isFragment && entry.payloadLength < 2) return false;
  // The unit's type is in byte 0 of a whole unit, but in byte 1 of a fragment.
  entry.isNonIdr = (bytes[isFragment] & 31) == 1;
  if (isFragment) {
    entry.fragmentPosition = bytes[1] >> 6;
    entry.payload += 2;
    entry.payloadLength -= 2;
  }
  if (entry.nalType < 24 || (isFragment && entry.fragmentPosition == FirstFragment)) {
    // Rebuilds the unit's header from both bytes of a fragment: 0x7c 0x85 gives 0x60 | 5 = 0x65. A
    // whole unit still has its header in the payload, so there prefixLength leaves out the fifth
    // byte.
    const uint8_t prefix[] = {0, 0, 0, 1, uint8_t((bytes[0] & 0x60) | (bytes[isFragment] & 31))};
    std::copy(std::begin(prefix), std::end(prefix), entry.prefix);
    entry.prefixLength = 4 + isFragment;
  }
  return true;
}

int32_t CSortRTPPacket::Insert(const CRTPPacket* packet) {
  const std::lock_guard lock(mutex_);
  RTPSortEntry* const entry = pool_.Find(packet);
  if (!entry || !ReadHeaders(*entry)) return -1;
  Queue& queue = entry->isAudio ? audio_ : video_;
  if (queue.entries.size() == queue.capacity) return -1;
  return InsertInOrder(queue.entries, entry, queue.newest, [](const RTPSortEntry* each) { return each->sequence; });
}

bool CSortRTPPacket::IsComplete(const Queue& queue, size_t count) const {
  const auto& entries = queue.entries;
  // The cast handles the wrap: from 65535 to 0 the difference is 1, too. Needs i > 0.
  const auto follows = [&](size_t i) { return uint16_t(entries[i]->sequence - entries[i - 1]->sequence) == 1; };
  // In audio, the last packet of a frame may lack the marker (RFC 3551). So take a single packet for a frame.
  if (entries[0]->isAudio && count == 1) return true;
  if (payloadMode_ || entries[0]->isAudio) {
    for (size_t i = 0; i < count; ++i) {
      const bool isLast = i + 1 == count;
      if ((i && !follows(i)) || entries[i]->packet.GetMarker() != isLast) return false;
    }
    return true;
  }
  bool isInsideUnit = false;  // the last fragment of the current unit is still to come
  // Only fragments of the same unit must follow each other without a gap. For i = 0, isInsideUnit
  // is false, so follows isn't called.
  for (size_t i = 0; i < count; ++i) {
    const RTPSortEntry& entry = *entries[i];
    const bool isFragment = entry.nalType == FragmentUnit;
    if (isFragment && (entry.fragmentPosition == MiddleFragment || entry.fragmentPosition == LastFragment)) {
      if (!isInsideUnit || !follows(i)) return false;
      isInsideUnit = entry.fragmentPosition != LastFragment;
    } else if (isInsideUnit) {
      return false;
    } else {
      isInsideUnit = isFragment && entry.fragmentPosition == FirstFragment;
    }
  }
  return !isInsideUnit;
}

void CSortRTPPacket::Drop(Queue& queue, size_t count) {
  const auto begin = queue.entries.begin(), end = begin + ptrdiff_t(count);
  std::for_each(begin, end, [this](const RTPSortEntry* each) { pool_.Release(each); });
  queue.entries.erase(begin, end);
}

RTPSortEntry* CSortRTPPacket::PopFrom(Queue& queue) {
  auto& entries = queue.entries;
  // A ready entry in front belongs to a frame that has passed the check, so the frame isn't
  // checked again.
  while (!entries.empty() && !entries[0]->ready) {
    const uint32_t timestamp = entries[0]->timestamp;
    if (entries.back()->timestamp == timestamp) {
      // More packets of this frame may come. Drop the frame only when at most one place in the queue is left.
      if (entries.size() + 1 >= queue.capacity) Drop(queue, entries.size());
      return nullptr;
    }
    const auto end = std::find_if(entries.begin(), entries.end(),
                                  [timestamp](const RTPSortEntry* each) { return each->timestamp != timestamp; });
    const size_t count = size_t(end - entries.begin());
    if (!IsComplete(queue, count)) {
      // Packets may still be missing: wait until 17 packets of later frames have arrived or the queue is full.
      if (entries.size() <= count + 16 && entries.size() < queue.capacity) return nullptr;
      Drop(queue, count);
      // The next frame is in front now and may be complete already.
      continue;
    }
    // Two fragments with 1398 and 601 bytes give 5 + 1398 + 601 = 2004: the start code and a unit
    // of 2000 bytes.
    int32_t bytes = 0, index = 0;
    for (auto each = entries.begin(); each != end; ++each) bytes += (*each)->prefixLength + (*each)->payloadLength;
    for (auto each = entries.begin(); each != end; ++each) {
      (*each)->ready = true;
      (*each)->frameBytes = bytes;
      (*each)->framePackets = int32_t(count);
      (*each)->frameIndex = index++;
    }
  }
  if (entries.empty()) return nullptr;
  RTPSortEntry* const first = entries[0];
  // The entry leaves the queue but stays in use in the pool until ReleasePacket.
  entries.erase(entries.begin());
  return first;
}

const RTPSortEntry* CSortRTPPacket::Pop() {
  const std::lock_guard lock(mutex_);
  const RTPSortEntry* const entry = PopFrom(video_);
  // Audio gets its turn only when no video packet can be returned.
  return entry ? entry : PopFrom(audio_);
}

}  // namespace Quorin::DEV_IVIR
