// What the tests of drones share.
#pragma once
#include <algorithm>

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/drones/frames.h"

using Bytes = std::vector<uint8_t>;

// A payload: its numbers one after another.
template <class... T> Bytes Payload(T... numbers) {
  Bytes bytes;
  const auto add = [&bytes](auto number) {
    const auto* p = reinterpret_cast<const uint8_t*>(&number);
    bytes.insert(bytes.end(), p, p + sizeof number);
  };
  (add(numbers), ...);
  return bytes;
}
inline Bytes Frame(int message, const Bytes& payload) {
  CUAVMessageBuilder builder(uint8_t(message), uint8_t(payload.size()));
  std::memcpy(builder.GetPayload(), payload.data(), payload.size());
  builder.Pack();
  return {builder.GetFrame(), builder.GetFrame() + builder.GetFrameLength()};
}
inline Bytes operator+(Bytes a, const Bytes& b) {
  a.insert(a.end(), b.begin(), b.end());
  return a;
}
inline Bytes Frames(const FrameRequest& request) {
  return {request.GetRequestFrames(), request.GetRequestFrames() + request.GetRequestLength()};
}
// Puts a reply's frames where they belong, as far as there is room.
inline void Receive(FrameRequest& request, const Bytes& frames) {
  std::copy_n(frames.begin(), std::min(frames.size(), size_t(request.GetReplyCapacity())), request.GetReplyBuffer());
  request.SetReplyLength(int(frames.size()));
}
