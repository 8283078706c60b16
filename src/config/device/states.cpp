#include "config/device/states.h"

#include "Mapping/fields.h"

namespace Quorin {

static void Map(Fields f, MasterSlaveStateList::Entry& r) {
  f("target", r.Target);
  f("state", r.State, ",Master,Slave");
  f("BoardSlot", r.BoardSlot);
}
void Map(Fields f, MasterSlaveStateList& r) { f("statelist", r.List, r.Count); }

template <class Display> static void MapDisplay(Fields info, Display& r) {
  info("DisplayEnable", r.DisplayEnable);
  info("DisplayBlack", r.DisplayBlack);
  info("DisplayLock", r.DisplayLock);
  info("ImageControl", r.ImageControl);
}
void Map(Fields f, DisplayControlInfo& r) {
  f["info"]("CmdType", r.CmdType);
  MapDisplay(f["info"], r);
}
void Map(Fields f, DisplayStateInfo& r) { MapDisplay(f["info"], r); }

void Map(Fields f, OnlineStatusInfo& r) {
  f("status", r.Status, "Unknown,Open,Close,Abnormal,FakeLocked");
  f("onLineStatus", r.OnLineStatus, ",OnLine,OffLine");
}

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

void Map(Fields f, LiftSignalInfo& r) {
  const Fields info = f["info"];
  info("LevelSignal1", r.LevelSignal1);
  info("LevelSignal2", r.LevelSignal2);
  info("LevelSignal3", r.LevelSignal3);
  info("LiftStatus", r.LiftStatus);
}

void Map(Fields f, FlightInfo& r) {
  const Fields info = f["info"];
  info("Altitude", r.Altitude);
  info("Distance", r.Distance);
  info("HorizontalSpeed", r.HorizontalSpeed);
  info("VerticalSpeed", r.VerticalSpeed);
  info("RCLinkQuality", r.RCLinkQuality);
}

void Map(Fields f, StateCode& r) {
  const int32_t sent = f["state"].asInt();
  r.State = sent == 0 || sent == 1 ? 1 - sent : 2;
}

}  // namespace Quorin
