#include "zqprotocolstack/video/live_streams.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_LIVESTREAM_PLAY& r) {
  f("ForcedSSID", r.ForcedSSID);
  f["LiveDesc"]("Channel", r.Channel);
  f["LiveDesc"]("StreamType", r.StreamType);
  const Fields transport = f["TransportDesc"];
  transport["Type"].store("tcp");
  transport["Mode"].store("port");
  transport("ClientIP", r.ClientIP);
  transport("ClientPort", r.ClientPort);
}
void Map(Fields f, NET_IN_LIVESTREAM_TEARDOWN& r) { f("SSID", r.SSID); }
bool Map(Fields f, NET_OUT_LIVESTREAM_QUERY& r) {
  const Fields transport = f["TransportDesc"];
  if (!transport["ClientIP"].isString()) return false;
  transport("ClientIP", r.ClientIP);
  transport("ClientPort", r.ClientPort);
  return true;
}

template <Key method, class In, class Out>
bool LiveStreamRequest<method, In, Out>::ParseResult(const Json::Value& root) {
  if (!root["result"].asBool()) m_nDeviceError = root["error"]["code"].asInt();
  return Request<method, In, Out>::ParseResult(root);
}
template class LiveStreamRequest<"LiveStream.play", NET_IN_LIVESTREAM_PLAY>;
template class LiveStreamRequest<"LiveStream.teardown", NET_IN_LIVESTREAM_TEARDOWN>;
template class LiveStreamRequest<"LiveStream.query", NET_IN_LIVESTREAM_QUERY, NET_OUT_LIVESTREAM_QUERY>;

}  // namespace Quorin
