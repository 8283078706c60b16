#include "zqprotocolstack/things/locks_and_sockets.h"

namespace Quorin {

void Map(Fields f, NET_IN_SMARTLOCK_SETUSERIDTONAME& r) {
  f("SN", r.SN);
  if (r.Type >= 1 && r.Type <= 3) f("Type", r.Type);
  f("UserID", r.UserID);
  f("Name", r.Name);
}

void Map(Fields f, NET_IN_SMARTLOCK_GETUSERIDREGISTERINFO& r) {
  f("SN", r.SN);
  f("offset", r.offset);
  f["count"].store(32);  // the capacity of RegisterInfo, into which the reply is read
}
static void Map(Fields f, NET_SMARTLOCK_USER_INFO& r) {
  f.upTo("Type", r.Type, 3);
  f("UserID", r.UserID);
  f("Name", r.Name);
}
bool Map(Fields f, NET_OUT_SMARTLOCK_GETUSERIDREGISTERINFO& r) {
  if (f.isNull()) return false;
  f("total", r.total);
  f("RegisterInfo", r.RegisterInfo, r.RegisterInfoNum);
  return true;
}

void Map(Fields f, NET_POWER_SOCKET_QUERY& r) { f("SN", r.SN); }
bool Map(Fields f, NET_POWER_SOCKET_STATE_INFO& r) {
  if (!f.has("info")) return false;
  const Fields info = f["info"];
  info("OnOrOff", r.OnOrOff);
  info("Power", r.Power);
  info("EQTotal", r.EQTotal);
  info("EQToday", r.EQToday);
  info.all("EQMonth", r.EQMonth);
  return true;
}
void Map(Fields f, NET_POWER_SOCKET_CONTROL& r) {
  f("SN", r.SN);
  f["Cmd"].store(r.On ? "On" : "Off");
  f("Delay", r.Delay);
}

void Map(Fields f, OnlineStatusInfo& r) {
  f("status", r.Status, "Unknown,Open,Close,Abnormal,FakeLocked");
  f("onLineStatus", r.OnLineStatus, ",OnLine,OffLine");
}

}  // namespace Quorin
