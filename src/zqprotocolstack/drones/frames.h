// MAVLink frames (version 1). They follow the JSON text of requests, replies and notifications as bytes.
#pragma once
#include <bit>
#include <cstring>

#include "zqprotocolstack/request.h"

namespace Quorin {

// The numbers in a payload are little-endian and may be unaligned. A struct with the same numbers in the same order can
// be copied to and from a payload if it has no padding between them.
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
  uint8_t* GetPayload() { return m_frame + 6; }  // initially zeros; the caller sets the payload before Pack
  void Pack();                                   // adds the checksum
  const uint8_t* GetFrame() const { return m_frame; }
  int GetFrameLength() const { return UAVFrameLength(m_frame[1]); }

 private:
  uint8_t m_frame[UAVFrameLength(255)] = {};
};

class CUAVMessageParser {
 public:
  bool Parse(const uint8_t* message, int length);  // returns false and logs why when the frame is damaged
  int GetMessageId() const { return m_nMessageId; }
  const uint8_t* GetPayload() const { return m_payload; }  // 255 bytes: the payload, then zeros

 private:
  int m_nMessageId = 0;
  uint8_t m_payload[255] = {};
};

// A request that has frames, or whose reply has frames. The caller sends the frames of a request after its JSON text.
// If frames follow the reply's text, the caller copies them to the reply buffer, as far as its capacity reaches, and
// calls SetReplyLength.
class FrameRequest : public IREQ {
 public:
  const uint8_t* GetRequestFrames() const { return m_pRequest; }
  int GetRequestLength() const { return m_nRequestLength; }
  uint8_t* GetReplyBuffer() const { return m_pReply; }
  int GetReplyCapacity() const { return m_nReplyCapacity; }
  // `length` is the size in bytes of all frames that the drone sent, even if the reply buffer is smaller.
  void SetReplyLength(int length) { m_nReplyLength = length; }

 protected:
  using IREQ::IREQ;
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

  // Creates one frame for each item. `write` fills the payload for an item, or returns false to leave out the item.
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
  void ClearFrames() { m_nRequestLength = 0; }
  void SetReplyCapacity(int64_t bytes);

  bool m_bMissing = false;  // if true, the request lacks frames, and Serialize returns null
  int m_nReplyLength = 0;   // may exceed GetReplyCapacity()

 private:
  uint8_t* NewFrames(const void* items, int count, int frameLength);

  uint8_t *m_pRequest = nullptr, *m_pReply = nullptr;
  int m_nRequestLength = 0, m_nReplyCapacity = 0;
  Arena m_request, m_reply;
};

}  // namespace Quorin
