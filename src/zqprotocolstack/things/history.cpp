#include "zqprotocolstack/things/history.h"

#include "Json/value.h"

namespace Quorin {

static constexpr const char* TopicNames = "*,Props,Events";

void Map(Fields f, ThingsTopic& r) {
  f("DeviceID", r.DeviceID);
  f("ProductID", r.ProductID);
  f["Topics"][0].name(r.Topic, TopicNames);
}
bool Map(Fields f, NET_NOTIFY_THINGS& r) {
  const Fields data = f["Data"];
  f("EventID", r.EventID);
  f("DeviceID", r.DeviceID);
  f("ProductID", r.ProductID);
  MapTimeWithMs(f["EventTime"], r.EventTime);
  f("Topics", r.Topics, TopicNames);
  f("SID", r.SID);
  const uint32_t members = data.isObject() ? data.size() : 0;
  r.Data = members ? static_cast<NET_THINGS_NOTIFY_PROPERTY_INFO*>(data.allocate(members * sizeof *r.Data)) : nullptr;
  ReadMembers(data, r.Data, int32_t(members), r.DataNum);
  return r.Data || !members;
}

void Map(Fields f, NET_IN_THINGS_STARTHISTORYDATA& r) { f.orEmptyList("Topics", r.Topics, r.TopicsNum); }

static void Map(Fields f, NET_THINGS_HISTORY_DATA_INFO& r) {
  f.preserve(r.MaxDataNum, r.Data);
  f("EventID", r.EventID);
  MapTimeWithMs(f["EventTime"], r.EventTime);
  f("DeviceID", r.DeviceID);
  f("DevSN", r.DevSN);
  f("Order", r.Order);
  f("ProductID", r.ProductID);
  Json::Value data;
  if (Json::Parse(f["Data"].asText(), data)) ReadMembers(Fields(data, f.context()), r.Data, r.MaxDataNum, r.DataNum);
}
void Map(Fields f, NET_OUT_THINGS_DOHISTORYDATA& r) { f.callersArray("Data", r.Data, r.MaxDataNum, r.DataNum); }

}  // namespace Quorin
