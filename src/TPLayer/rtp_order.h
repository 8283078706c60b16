// Puts RTP packets back into order, and finds out which of them form a frame.
#pragma once
#include <map>
#include <memory>
#include <mutex>
#include <vector>

#include "TPLayer/rtp_packet.h"
#include "TPLayer/sequence.h"

namespace Quorin::DEV_IVIR {

// A packet and what CSortRTPPacket has found out about it.
struct RTPSortEntry {
  explicit RTPSortEntry(int32_t packetSize) : packet(packetSize) {}

  bool ready = false;  // CSortRTPPacket has found the packet's frame complete
  CRTPPacket packet;
  uint32_t sequence = 0, timestamp = 0;  // all packets of a frame have the same timestamp
  int32_t isAudio = 0;                   // 1 audio, 0 video

  // Only for H.264:
  int32_t isNonIdr = 0;          // 1: the payload is a NAL unit of type 1, or a fragment of such a unit
  int32_t nalType = 0;           // the type of the NAL unit; 28: the payload is a fragment of a longer unit
  int32_t fragmentPosition = 0;  // 2 the first fragment of a unit, 1 the last, 0 any other

  int32_t frameBytes = 0;    // the length of the frame: the payloads and prefixes of all its packets
  int32_t framePackets = 0;  // how many packets the frame has
  int32_t frameIndex = 0;    // the index of this packet in the frame

  // Only for H.264: the start code that belongs before the payload and, for the first fragment of a NAL unit, also the
  // unit's header. prefixLength is 0 for the other fragments, and for packets that hold several NAL units.
  uint8_t prefix[8] = {};
  int32_t prefixLength = 0;

  const uint8_t* payload = nullptr;  // inside packet
  int32_t payloadLength = 0;
};

// A fixed number of packets that are allocated once and used again and again.
class CMemPool {
 public:
  CMemPool(int32_t packetSize, int32_t count);
  RTPSortEntry* Get();                           // returns null when all are in use
  void Release(const RTPSortEntry* entry);       // entry may be null
  RTPSortEntry* Find(const CRTPPacket* packet);  // returns null when the packet isn't in use

 private:
  using Entries = std::map<const CRTPPacket*, std::unique_ptr<RTPSortEntry>>;
  Entries used_, free_;
};

// For each datagram that arrives, get a packet with GetFreePacket, copy the datagram with CRTPPacket::Assign and call
// Insert. If Assign or Insert fails, call ReleasePacket. Then call Pop until it returns null, and ReleasePacket for
// each packet that it returned.
class CSortRTPPacket {
 public:
  // With payloadMode 0 the video is H.264. With any other value, the sender must set the marker bit in the last packet
  // of each video frame.
  explicit CSortRTPPacket(int32_t payloadMode) : payloadMode_(payloadMode) {}

  CRTPPacket* GetFreePacket();  // returns null when all packets are in use
  void ReleasePacket(const CRTPPacket* packet);
  // Returns 1 when the packet is the newest video or audio packet so far, 0 when it is late, or -1 when the function
  // refuses it, for example because the queue is full. After -1, the caller must release the packet.
  int32_t Insert(const CRTPPacket* packet);
  // Returns the next packet of a complete frame, or null when there is none. A frame counts as complete only after a
  // packet of a later frame has arrived; video and audio are independent of each other. An incomplete frame delays the
  // later frames until it is complete or dropped.
  //
  // Some gaps aren't noticed, such as a missing NAL unit. A packet that arrives late may be returned after packets of
  // later frames. A packet that the network repeats may be returned twice: some senders begin each stream with the same
  // sequence numbers and timestamps, so their new packets look like repeated ones.
  const RTPSortEntry* Pop();

 private:
  struct Queue {
    explicit Queue(size_t capacity) : capacity(capacity) { entries.reserve(capacity); }
    const size_t capacity;
    std::vector<RTPSortEntry*> entries;  // sorted by sequence
    uint32_t newest = NoSequence;        // the sequence number of the newest packet so far
  };

  // Fills in entry from the headers of its packet. Returns false when the packet can't be used.
  bool ReadHeaders(RTPSortEntry& entry) const;
  // Returns whether the first `count` packets, which have the same timestamp, seem to be a complete frame.
  bool IsComplete(const Queue& queue, size_t count) const;
  void Drop(Queue& queue, size_t count);  // removes and releases the first `count` packets
  RTPSortEntry* PopFrom(Queue& queue);

  const int32_t payloadMode_;
  std::mutex mutex_;
  CMemPool pool_{1548, 1100};
  Queue video_{1080}, audio_{20};  // the capacities in packets: enough for a video frame of 1000 packets
};

}  // namespace Quorin::DEV_IVIR
