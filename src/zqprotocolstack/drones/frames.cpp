#include "zqprotocolstack/drones/frames.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

constexpr uint8_t UAV_MESSAGE_VERSION = 254;  // the first byte of every frame

// The checksum of a frame includes a byte that isn't in the frame. This array has that byte for each message number.
constexpr uint8_t UAV_CRC_EXTRA[256] = {
    // clang-format off
     50, 124, 137,  25, 237, 217, 104, 119,  86, 241,   0,  89,   0,   0,   0,   0,
      0,  51, 102,  39, 214, 159, 220, 168,  24,  23, 170, 144,  67, 115,  39, 246,
    185, 104, 237, 244, 222, 212,   9, 254, 230,  28,  28, 132, 221, 232,  11, 153,
     41,  39,  78, 238, 254,   0,  15,   3,   0,   0,   0,   0,   0, 153, 183,  51,
     82, 118, 148,  21,   0, 243, 140,   0,   0,  38,  20, 158, 152, 143,   0,   0,
      0, 106,  49,  22, 143, 140,   5, 150,   0, 231, 183,  63,  54,   0,   0,   0,
      0,  84,   3,  47, 175, 102, 158, 208,  56,  93, 138, 108,  32, 185,  84,  34,
      0, 124, 237,   4,  76, 128,  56, 116, 134, 237, 203, 250,  87, 187, 220,  25,
    226,  46,  29, 223, 253,   6, 229, 203,   1, 195, 109, 168, 181, 103, 118,   0,
      0,   0,   0,  31, 178, 255, 134, 219, 208, 188,  84,  22,  19,  21, 157, 203,
    180,  90, 205, 127, 154,  21,  21, 144,   1, 234,  73, 181,  22,  83, 183, 138,
    234, 240,  47, 189,  52,  32, 229,  85,   0,   0,  72,   0,   0,   0,   0,  92,
     36,  71,  98,   0,   0,   0,   0, 197, 134, 205,  94, 128,  54,  63, 112, 201,
    221, 226, 238, 103, 235,  14,   0,  77,  50, 163, 115,  47,   0,   0,   0,   0,
      0,   0, 207,  71,  62,   1, 125, 247, 235,   0,   0,   0,   0,   0, 150,   0,
      0,  90, 104,   0,   0,   0,   0,   0,   8, 204,  49, 170,  44,  83,  46,   0,
    // clang-format on
};

// Returns the checksum of a frame: of the bytes from the second one to the end of the payload, and of the message's
// byte in UAV_CRC_EXTRA.
static uint16_t Checksum(const uint8_t* frame) {
  uint16_t sum = 0xffff;
  const auto accumulate = [&sum](uint8_t byte) {
    byte ^= uint8_t(sum);
    byte ^= uint8_t(byte << 4);
    sum = uint16_t(sum >> 8 ^ byte << 8 ^ byte << 3 ^ byte >> 4);
  };
  for (int i = 1; i < 6 + frame[1]; ++i) accumulate(frame[i]);
  accumulate(UAV_CRC_EXTRA[frame[5]]);
  return sum;
}

CUAVMessageBuilder::CUAVMessageBuilder(uint8_t messageId, uint8_t payloadLength) {
  const uint8_t head[] = {UAV_MESSAGE_VERSION, payloadLength, 0, 255, 3, messageId};
  std::memcpy(m_frame, head, sizeof head);
}
void CUAVMessageBuilder::Pack() {
  const uint16_t sum = Checksum(m_frame);
  std::memcpy(m_frame + 6 + m_frame[1], &sum, sizeof sum);
}

bool CUAVMessageParser::Parse(const uint8_t* message, int length) {
  if (!message || length < 6) {
    LOG(LogError, "m_pMessage is NULL or length < 6");
    return false;
  }
  if (message[0] != UAV_MESSAGE_VERSION) {
    LOG(LogError, "Error UAV Version. UAV_MESSAGE_VERSION != m_stProtocol.nVersion");
    return false;
  }
  const int payloadLength = message[1];
  if (UAVFrameLength(payloadLength) != length) {
    LOG(LogError, "Error UAV Message Length. %d + 7 != %d", payloadLength, length);
    return false;
  }
  const int sum = Checksum(message), sent = NumberAt<uint16_t>(message, 6 + payloadLength);
  if (sum != sent) {
    LOG(LogError, "Error UAV Message CRC. Gen/Get %d/%d", sum, sent);
    return false;
  }
  m_nMessageId = message[5];
  std::memset(m_payload, 0, sizeof m_payload);
  std::memcpy(m_payload, message + 6, size_t(payloadLength));
  return true;
}

bool FrameRequest::PacketParams(Json::Value& root) {
  root["params"]["length"] = m_nRequestLength;
  return !m_bMissing;
}
bool FrameRequest::ParseResult(const Json::Value& root) { return root["result"].asBool(); }

uint8_t* FrameRequest::NewFrames(const void* items, int count, int frameLength) {
  m_request.clear();
  m_pRequest = nullptr;
  if (count > 0 && items) m_pRequest = static_cast<uint8_t*>(m_request.allocate(size_t(count) * size_t(frameLength)));
  m_bMissing = count > 0 && !m_pRequest;
  return m_pRequest;
}
void FrameRequest::SetReplyCapacity(int64_t bytes) {
  m_reply.clear();
  m_pReply = bytes > 0 ? static_cast<uint8_t*>(m_reply.allocate(size_t(bytes))) : nullptr;
  m_nReplyCapacity = m_pReply ? int(bytes) : 0;
  m_nReplyLength = 0;
}

}  // namespace Quorin
