#include "zqprotocolstack/drones/dock.h"

#include "Json/value.h"
#include "Utils/copy.h"

namespace Quorin {

bool UnwrapData(Json::Value& root) {
  Json::Value &data = root["params"]["data"], parsed;
  data = Json::Parse(data.asText(), parsed) ? parsed : Json::Value();
  return true;
}

void WrapData(const Json::Value& root, char* data, int32_t size) {
  const Json::Value& sent = root["params"]["data"];
  if (!sent.isNull() && !sent.isString()) StringToBuffer(Json::Write(sent), data, size);
}

template <class T> static void MapMessage(Fields f, T& r) {
  f("topic", r.szTopic);
  f("tid", r.szTid);
  f("bid", r.szBid);
  f("timestamp", r.nTimestamp);
  f("gateway", r.szGateway);
  if constexpr (requires { r.szMethod; }) f("method", r.szMethod);
  f("data", r.szData);
}
void Map(Fields f, NET_UASDOCK_MESSAGE& r) { MapMessage(f, r); }
void Map(Fields f, NET_UASDOCK_PROPERTY& r) { MapMessage(f, r); }
void Map(Fields f, NET_NOTIFY_UASDOCKSTATUS& r) { MapMessage(f, r); }
void Map(Fields f, NET_NOTIFY_UASDOCKINFO& r) { MapMessage(f, r); }
void Map(Fields f, NET_NOTIFY_UASDOCKEVENTS& r) {
  MapMessage(f, r);
  f("need_reply", r.nNeedReply);
}

}  // namespace Quorin
