#include "zqprotocolstack/access/recharging.h"

#include "Json/value.h"
#include "Mapping/binary.h"

namespace Quorin {

static void Map(Fields f, NET_RECHARGE_EVENT_INFO& r) {
  f.plusOne("queryType", r.queryType);
  if (uint32_t(r.queryType) > 2) r.queryType = 0;
  f("cardNo", r.cardNo);
  f("userID", r.userID);
  MapTimeWithMs(f["localTime"], r.localTime);
  f("amount", r.amount);
  const Fields photo = f["photoData"];
  const int32_t capacity = int32_t(std::strlen(photo.asText()));
  r.photoData = capacity ? static_cast<uint8_t*>(f.allocate(size_t(capacity))) : nullptr;
  r.photoLength = 0;
  if (r.photoData) GetJsonBase64Binary(photo, r.photoData, capacity, r.photoLength);
}
void Map(Fields f, NET_NOTIFY_RECHARGEBUSINESS& r) {
  const int32_t type = f["businessType"].asInt();
  r.businessType = type == 0 || type == 1 ? type + 1 : 0;
  f("businessID", r.businessID);
  r.event = nullptr;
  if (r.businessType) f("event", r.event);
  if (r.event && r.businessType == 1) r.event->amount = 0;
}
bool ParseRechargeBusinessNotify(NET_NOTIFY_RECHARGEBUSINESS& notice, const char* json, Arena& arena) {
  Json::Value root;
  if (!json || !Json::Parse(json, root)) return false;
  Read(root["params"], notice, &arena);
  return true;
}

static void MapAnswer(Fields f, Json::Name key, NET_IN_RECHARGEBUSINESS_SETQUERYRESULT& r) {
  f("businessID", r.businessID);
  const Fields result = f[key];
  result["result"].store(r.errorCode == 0);
  result("errorCode", r.errorCode);
  result("cardNo", r.cardNo);
  result("userID", r.userID);
  result("balance", r.balance);
}
void Map(Fields f, NET_IN_RECHARGEBUSINESS_SETQUERYRESULT& r) { MapAnswer(f, "queryResult", r); }
void Map(Fields f, NET_IN_RECHARGEBUSINESS_SETRECHARGERESULT& r) { MapAnswer(f, "rechargeResult", r); }

}  // namespace Quorin
