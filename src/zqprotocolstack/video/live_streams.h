// Makes a device push a live stream to an address, stops the stream, and asks for the address.
#pragma once
#include "zqprotocolstack/video/record_stream.h"

namespace Quorin {

struct NET_IN_LIVESTREAM_PLAY {
  uint32_t dwSize;
  int32_t Channel, StreamType;
  char ForcedSSID[80], ClientIP[40];
  int32_t ClientPort;
};
static_assert(sizeof(NET_IN_LIVESTREAM_PLAY) == 136);
void Map(Fields f, NET_IN_LIVESTREAM_PLAY& r);

struct NET_IN_LIVESTREAM_TEARDOWN {
  uint32_t dwSize;
  char SSID[80];
};
static_assert(sizeof(NET_IN_LIVESTREAM_TEARDOWN) == 84);
void Map(Fields f, NET_IN_LIVESTREAM_TEARDOWN& r);
using NET_IN_LIVESTREAM_QUERY = NET_IN_LIVESTREAM_TEARDOWN;

struct NET_OUT_LIVESTREAM_QUERY {
  uint32_t dwSize;
  char ClientIP[40];
  int32_t ClientPort;
};
static_assert(sizeof(NET_OUT_LIVESTREAM_QUERY) == 48);
bool Map(Fields f, NET_OUT_LIVESTREAM_QUERY& r);

template <Key method, class In, class Out = NoRecord> class LiveStreamRequest
    : public ToMediaService<Request<method, In, Out>> {
 public:
  int32_t m_nDeviceError = 0;  // the error code that the device sent with a refusal

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CRequestPushLiveStream : LiveStreamRequest<"LiveStream.play", NET_IN_LIVESTREAM_PLAY> {};
struct CTeardownPushLiveStream : LiveStreamRequest<"LiveStream.teardown", NET_IN_LIVESTREAM_TEARDOWN> {};
struct CQueryPushLiveStream : LiveStreamRequest<"LiveStream.query", NET_IN_LIVESTREAM_QUERY, NET_OUT_LIVESTREAM_QUERY> {
};

}  // namespace Quorin
