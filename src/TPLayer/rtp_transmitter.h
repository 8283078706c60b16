#pragma once
#include <deque>
#include <memory>

#include "TPLayer/rtp_order.h"
#include "TPLayer/udp_client.h"

namespace Quorin::DEV_IVIR {

// A packet of a frame that has come. What it points to is valid during the call. The prefixes and payloads together are
// the stream of H.264, but a packet that holds several units (types 24 to 27) comes as it was sent, without a prefix.
using RTPFrameCallback = void (*)(const CRTPPacket* packet, int32_t isAudio, int32_t isNonIdr, int32_t frameBytes,
                                  int32_t framePackets, int32_t frameIndex, const uint8_t* prefix, int32_t prefixLength,
                                  const uint8_t* payload, int32_t payloadLength, void* user1, void* user2);

// Sends and receives media with RTP. Packets may come from anybody. To send: Packetize, give each packet its number,
// timestamp and source, Detach its bytes and Send them.
class CRTPTransmitter : public TPUDPClient, public ITPListener {
 public:
  CRTPTransmitter(TPPollThreadPool* pool, int32_t payloadMode);  // 0 for H.264
  ~CRTPTransmitter() override { Finish(this); }

  void SetCallback(RTPFrameCallback callback, void* user1, void* user2);                            // before Start
  int32_t Start(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort);  // 0, or -1
  int32_t Stop() { return Close(); }

  // Type 0 is video, 1 audio. -1 for H.264 without a start code.
  using Packets = std::deque<std::unique_ptr<CRTPPacket>>;
  int32_t Packetize(int32_t type, const void* data, int32_t length, Packets& packets) const;

  int32_t OnData(void* engineId, int32_t connId, char* data, int32_t length) override;
  int32_t OnSendDone(void*, int32_t, int32_t, int32_t, int32_t) override { return 0; }
  int32_t OnDisconnect(void*, int32_t) override { return 0; }

 private:
  const int32_t payloadMode_;
  const std::shared_ptr<CSortRTPPacket> received_;
  RTPFrameCallback callback_ = nullptr;
  void *user1_ = nullptr, *user2_ = nullptr;
};

}  // namespace Quorin::DEV_IVIR
