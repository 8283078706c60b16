// This header is for applications: the library itself doesn't use it.
#pragma once
#include <deque>
#include <memory>

#include "TPLayer/rtp_order.h"
#include "TPLayer/udp_client.h"

namespace Quorin::DEV_IVIR {

// Receives video and audio frames, one packet in each call. A thread of the pool calls it. frameBytes and framePackets
// describe the whole frame, frameIndex is the packet's index in it. user1 and user2 come from SetCallback. All other
// pointers are valid only during the call.
//
// In an H.264 stream, the prefix belongs before the payload. But a packet that holds several NAL units (types 24 to 27)
// comes as it was sent, without a prefix: the callback must take it apart.
using RTPFrameCallback = void (*)(const CRTPPacket* packet, int32_t isAudio, int32_t isNonIdr, int32_t frameBytes,
                                  int32_t framePackets, int32_t frameIndex, const uint8_t* prefix, int32_t prefixLength,
                                  const uint8_t* payload, int32_t payloadLength, void* user1, void* user2);

// Sends and receives media with RTP. It accepts packets from any sender.
//
// To send media, cut it into packets with Packetize. Then set the sequence number, timestamp and SSRC of each packet,
// take its bytes with CRTPPacket::Detach and pass them to Send.
class CRTPTransmitter : public TPUDPClient, public ITPListener {
 public:
  CRTPTransmitter(TPPollThreadPool* pool, int32_t payloadMode);  // payloadMode 0: the video is H.264
  ~CRTPTransmitter() override { Finish(this); }

  void SetCallback(RTPFrameCallback callback, void* user1, void* user2);  // call it before Start
  // Opens the socket. With a remote address and port, also sends an empty RTP packet there. remoteIp may be null, as
  // for TPUDPClient::Open. Returns 0, or -1 on failure.
  int32_t Start(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort);
  int32_t Stop() { return Close(); }

  using Packets = std::deque<std::unique_ptr<CRTPPacket>>;
  // Cuts the data into RTP packets and appends them to `packets`. Type 0 is video, 1 audio. H.264 data must be a single
  // NAL unit behind the start code 0 0 0 1. Returns 0, or -1 when H.264 data has no start code or nothing behind it.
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
