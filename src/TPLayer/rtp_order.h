// Packets of RTP that arrive in any order, put together to frames.
#pragma once
#include <map>
#include <memory>
#include <mutex>
#include <vector>

#include "TPLayer/rtp_packet.h"
#include "TPLayer/sequence.h"

namespace Quorin::DEV_IVIR {

struct RTPSortEntry {
  explicit RTPSortEntry(int32_t packetSize) : packet(packetSize) {}

  bool ready = false;  // its frame is whole
  CRTPPacket packet;
  uint32_t sequence = 0, timestamp = 0;  // the packets of a frame have one timestamp
  int32_t isAudio = 0, isNonIdr = 0;
  int32_t nalType = 0, fragmentPosition = 0;  // of H.264: 28 is a fragment, whose position is 2 first, 0 or 1 last
  int32_t frameBytes = 0, framePackets = 0, frameIndex = 0;
  uint8_t prefix[8] = {};  // what a stream of H.264 has before the payload
  int32_t prefixLength = 0;
  const uint8_t* payload = nullptr;
  int32_t payloadLength = 0;
};

// Packets that are made once and used again and again.
class CMemPool {
 public:
  CMemPool(int32_t packetSize, int32_t count);
  RTPSortEntry* Get();                           // null when all are in use
  void Release(const RTPSortEntry* entry);       // may be null
  RTPSortEntry* Find(const CRTPPacket* packet);  // among those in use

 private:
  using Entries = std::map<const CRTPPacket*, std::unique_ptr<RTPSortEntry>>;
  Entries used_, free_;
};

// For each packet: GetFreePacket, Assign, Insert. Then Pop until nothing comes, and ReleasePacket after use.
class CSortRTPPacket {
 public:
  explicit CSortRTPPacket(int32_t payloadMode) : payloadMode_(payloadMode) {}  // 0 for H.264

  CRTPPacket* GetFreePacket();  // null when 1100 are in use
  void ReleasePacket(const CRTPPacket* packet);
  int32_t Insert(const CRTPPacket* packet);  // below 0: refused, and to be released
  const RTPSortEntry* Pop();                 // the next packet of a frame that is whole, or null

 private:
  struct Queue {
    explicit Queue(size_t capacity) : capacity(capacity) { entries.reserve(capacity); }
    const size_t capacity;
    std::vector<RTPSortEntry*> entries;
    uint32_t newest = NoNumber;
  };

  bool Describe(RTPSortEntry& entry) const;
  bool IsWhole(const Queue& queue, size_t count) const;  // the first frame, which has so many packets
  void Drop(Queue& queue, size_t count);
  RTPSortEntry* Take(Queue& queue);

  const int32_t payloadMode_;
  std::mutex mutex_;
  CMemPool pool_{1548, 1100};
  Queue video_{1080}, audio_{20};  // frames of up to 1.5 MB
};

}  // namespace Quorin::DEV_IVIR
