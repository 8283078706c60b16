#include "zqprotocolstack/network/mobile_phone.h"

namespace Quorin {

void Map(Fields f, NET_IN_MOBILE_MANUAL_SEND_SMS& r) {
  f("ReceiverNum", r.ReceiverNum);
  f("SendMsg", r.SendMsg);
}
void Map(Fields f, NET_IN_MOBILE_MANUAL_MAKE_CALL& r) { f("ReceiverNum", r.ReceiverNum); }

void Map(Fields f, NET_IN_REG_SERVER_QUERY_NET& r) { f("RegID", r.szRegID); }
bool Map(Fields f, NET_OUT_REG_SERVER_QUERY_NET& r) {
  const Fields info = f["info"];
  const int32_t state = info.has("Celluar") ? info["Celluar"].asInt() : -1;
  r.nCellular = state == 0 || state == 1 ? state : -1;
  return !info.isNull();
}

void Map(Fields f, NET_MOBILE_INTERFACE& r) { f("name", r.name, ",3G,3G1,3G2,3G3"); }
void Map(Fields f, NET_SIM_CARD_IDS& r) {
  f("IMSI", r.IMSI);
  f("ICCID", r.ICCID);
}
void Map(Fields f, NET_SIM_CARD_STATE& r) { f("State", r.State, "Unknown,Unexist,Exist,Unmatch,Pinlock,Puklock"); }
void Map(Fields f, NET_MOBILE_STATE& r) { f.inRange("state", r.state, 0, 3, -1); }

void Map(Fields f, FluxCard& r) { f("card", r.Card, "3G,3G1,3G2,3G3"); }

static void Map(Fields f, FluxDayRecord& r) {
  f("DaySendFlux", r.DaySendFlux);
  f("DayRecvFlux", r.DayRecvFlux);
  f("Date", r.Date);
}
bool Map(Fields f, FluxInfo& r) {
  const Fields info = f["info"], records = info["Record"];
  info("TotalFlux", r.TotalFlux);
  info("SendFlux", r.SendFlux);
  info("RecvFlux", r.RecvFlux);
  info("LastMonthTotalFlux", r.LastMonthTotalFlux);
  if (!ReadWhole(info["Time"], r.Time)) return false;
  if (!records.isArray()) return true;
  records.list(r.Record, r.RecordNum);
  r.RecordNum = int32_t(records.size());
  return true;
}

}  // namespace Quorin
