/*
 * Carries RTP media over a UDP socket. For sending, Packetize only builds the packets; numbering
 * and sending them is left to the caller. For receiving, OnData copies each datagram into a pooled
 * packet, lets CSortRTPPacket sort it and passes all packets that have become ready to the
 * callback.
 */
#include "TPLayer/rtp_transmitter.h"

#include <algorithm>
#include <cstring>
#include <new>

namespace Quorin::DEV_IVIR {

constexpr int32_t LargestPacket = 1548, LargestPayload = 1400, LargestFragment = LargestPayload - 2;

CRTPTransmitter::CRTPTransmitter(TPPollThreadPool* pool, int32_t payloadMode)
    : TPUDPClient(pool, LargestPacket + 1, this),  // longer packets are cut to this size, and Assign refuses them
      payloadMode_(payloadMode), received_(std::make_shared<CSortRTPPacket>(payloadMode)) {}

void CRTPTransmitter::SetCallback(RTPFrameCallback callback, void* user1, void* user2) {
  callback_ = callback;
  user1_ = user1;
  user2_ = user2;
}

int32_t CRTPTransmitter::Start(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort) {
  SetLocalAddress(localIp, std::max(localPort, 0));
  if (Create(remoteIp, remotePort)) return -1;
  // The first byte states version 2, and the other 11 are 0: a bare header. Insert refuses such a
  // packet, as it has no payload.
  const char emptyPacket[12] = {char(0x80)};
  // Send the packet before StartReceiving: from then on the callback may delete this object.
  if (remoteIp && remotePort) Send(0, emptyPacket, sizeof emptyPacket);
  return StartReceiving();
}

int32_t CRTPTransmitter::Packetize(int32_t type, const void* data, int32_t length, Packets& packets) const {
  const bool isH264 = !payloadMode_ && !type;
  const auto* from = static_cast<const uint8_t*>(data);
  const auto add = [&](const uint8_t* header, int32_t headerLength, const uint8_t* bytes, int32_t count, bool last) {
    uint8_t payload[LargestPayload];
    std::copy_n(header, headerLength, payload);
    std::copy_n(bytes, count, payload + headerLength);
    auto packet = std::make_unique<CRTPPacket>(LargestPacket);
    packet->SetPayloadType(type == 1 ? 8 : 96);
    packet->SetMarker(last);
    if (!packet->SetPayload(payload, headerLength + count)) throw std::bad_alloc();  // the packet has no buffer
    packets.push_back(std::move(packet));
  };
  if (!data || length <= 0) return isH264 ? -1 : 0;
  if (isH264) {
    // Five bytes are the start code and the unit's header. The length is tested first because
    // memcmp reads four bytes.
    if (length < 5 || std::memcmp(data, "\0\0\0\1", 4)) return -1;
    from += 4;
    length -= 4;
    if (length > LargestPayload) {  // cut the unit into fragments: in each, two bytes replace the unit's header
      // A unit of 3000 bytes with the header 0x65 leaves 2999 bytes, cut into 1398, 1398 and 203.
      // Their two-byte headers are 0x7c 0x85, 0x7c 0x05 and 0x7c 0x45. At least 1400 bytes are
      // left here, so there are two or more fragments, and none is both first and last.
      const uint8_t unitHeader = *from++;
      --length;
      for (uint8_t firstFlag = 0x80; length > 0; firstFlag = 0) {
        const int32_t count = std::min(length, LargestFragment);
        const bool last = count == length;
        const uint8_t lastFlag = last ? 0x40 : 0;
        const uint8_t header[] = {uint8_t((unitHeader & 0x60) | 28), uint8_t((unitHeader & 31) | firstFlag | lastFlag)};
        add(header, 2, from, count, last);
        from += count;
        length -= count;
      }
      return 0;
    }
  }
  // Also sends an H.264 unit that fits into one packet, with its header but without the start
  // code. Other data of 3000 bytes becomes 1400, 1400 and 200, with the marker on the last.
  while (length > 0) {
    const int32_t count = std::min(length, LargestPayload);
    add(nullptr, 0, from, count, count == length);
    from += count;
    length -= count;
  }
  return 0;
}

int32_t CRTPTransmitter::OnData(void*, int32_t, char* data, int32_t length) {
  // The callback may delete this object. So copy the members first, and use only the copies afterwards.
  const auto received = received_;
  const SocketRef socket = GetSocket();
  const auto callback = callback_;
  void *const user1 = user1_, *const user2 = user2_;
  CRTPPacket* const packet = socket ? received->GetFreePacket() : nullptr;
  if (!packet) return 0;
  if (!packet->Assign(data, length) || received->Insert(packet) < 0) {
    // Without this, each refused datagram would keep a packet of the pool in use.
    received->ReleasePacket(packet);
    return 0;
  }
  // Tests closed before each Pop, since the callback may have closed the socket.
  while (const RTPSortEntry* const each = socket->closed ? nullptr : received->Pop()) {
    if (callback)
      callback(&each->packet, each->isAudio, each->isNonIdr, each->frameBytes, each->framePackets, each->frameIndex,
               each->prefix, each->prefixLength, each->payload, each->payloadLength, user1, user2);
    // The local shared_ptr keeps the pool alive here even if the callback has deleted this object.
    received->ReleasePacket(&each->packet);
  }
  return 0;
}

}  // namespace Quorin::DEV_IVIR
