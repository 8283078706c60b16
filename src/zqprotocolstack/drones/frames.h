// The MAVLink frames (version 1) that travel as bytes behind the text of requests to drones and of their notifications.
#pragma once
#include <bit>
#include <cstring>

#include "zqprotocolstack/request.h"

namespace Quorin {

// A payload's numbers are little-endian and lie at any offset. A record that begins with them in their order can be
// copied as it is.
static_assert(std::endian::native == std::endian::little);
template <class T> T NumberAt(const uint8_t* payload, int offset) {
  T number;
  std::memcpy(&number, payload + offset, sizeof number);
  return number;
}

constexpr int UAVFrameLength(int payloadLength) { return payloadLength + 8; }

class CUAVMessageBuilder {
 public:
  CUAVMessageBuilder(uint8_t messageId, uint8_t payloadLength);
  uint8_t* GetPayload() { return m_frame + 6; }  // zeros so far
  void Pack();                                   // completes the frame around it
  const uint8_t* GetFrame() const { return m_frame; }
  int GetFrameLength() const { return UAVFrameLength(m_frame[1]); }

 private:
  uint8_t m_frame[UAVFrameLength(255)] = {};
};

class CUAVMessageParser {
 public:
  bool Parse(const uint8_t* message, int length);  // false, and a line in the log, for what is no sound frame
  int GetMessageId() const { return m_nMessageId; }
  const uint8_t* GetPayload() const { return m_payload; }  // 255 bytes, with zeros after those that were sent

 private:
  int m_nMessageId = 0;
  uint8_t m_payload[255] = {};
};

// A request that tells the length of its frames, which the caller sends after the text. What follows the reply's text
// the caller puts into the reply buffer, and tells its length.
class FrameRequest : public IREQ {
 public:
  const uint8_t* GetRequestFrames() const { return m_pRequest; }
  int GetRequestLength() const { return m_nRequestLength; }
  uint8_t* GetReplyBuffer() const { return m_pReply; }
  int GetReplyCapacity() const { return m_nReplyCapacity; }
  void SetReplyLength(int length) { m_nReplyLength = length; }  // without it the reply has no frames

 protected:
  using IREQ::IREQ;
  bool PacketParams(Json::Value& root) override;  // nothing is sent without the frames that were wanted
  bool ParseResult(const Json::Value& root) override;

  // A frame for each item that write(payload, item) can fill.
  template <class T, class Write>
  void SetFrames(const T* items, int count, uint8_t messageId, uint8_t payloadLength, Write write) {
    uint8_t* frame = NewFrames(items, count, UAVFrameLength(payloadLength));
    m_nRequestLength = 0;
    for (int i = 0; frame && i < count; ++i) {
      CUAVMessageBuilder builder(messageId, payloadLength);
      if (!write(builder.GetPayload(), items[i])) continue;
      builder.Pack();
      std::memcpy(frame + m_nRequestLength, builder.GetFrame(), size_t(builder.GetFrameLength()));
      m_nRequestLength += builder.GetFrameLength();
    }
  }
  void SetReplyCapacity(int64_t bytes);

  bool m_bMissing = false;
  int m_nReplyLength = 0;  // as sent, also when not all of it fits

 private:
  uint8_t* NewFrames(const void* items, int count, int frameLength);

  uint8_t *m_pRequest = nullptr, *m_pReply = nullptr;
  int m_nRequestLength = 0, m_nReplyCapacity = 0;
  Arena m_request, m_reply;
};

}  // namespace Quorin
