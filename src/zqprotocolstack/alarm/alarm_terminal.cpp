#include "zqprotocolstack/alarm/alarm_terminal.h"

namespace Quorin {

void Map(Fields f, NET_IN_UNIFIEDINFOCOLLECT_TRIGGERALARM& r) {
  const Fields info = f["Info"];
  info.unlessEmpty("Name", r.Name);
  if (r.TriggerMode == 1) info("TriggerMode", r.TriggerMode, ",TAVI");
  if (r.AlarmType >= 1 && r.AlarmType <= 9)
    info("AlarmType", r.AlarmType, ",Fire,Duress,Robber,Medical,Emergency,Panic,Gas,Intrusion,Hold-up");
  info("EventHandler", r.EventHandler);
  info.all("GPS", r.GPS);
}

static void Map(Fields f, NET_UNIFIEDINFO_SIM_INFO& r) {
  f("Index", r.Index);
  f("Status", r.Status, ",Online,Offline");
  f("PINStatus", r.PINStatus, ",Exist,PINLock");
  f("PositionStatus", r.PositionStatus, ",Exist,Unexist");
}
bool Map(Fields f, NET_UNIFIEDINFO_STATUS_INFO& r) {
  if (!f.has("Status")) return false;
  const Fields status = f["Status"], power = status["Power"], net = status["Net"];
  power("BatteryPercent", r.BatteryPercent, -1);
  power.inRange("PowerType", r.PowerType, 0, 2, -1);
  constexpr Names ConnectionNames = ",Connect,Disconnect";
  net("WifiIntensity", r.WifiIntensity, -1);
  net("WifiSignal", r.WifiSignal);
  net("CellulSignal", r.CellulSignal);
  net("CellulIntensity", r.CellulIntensity, -1);
  net("EthState", r.EthState, ConnectionNames);
  net("3Gflux", r.Flux3G);
  net("3GfluxByTime", r.FluxByTime3G);
  net("WifiState", r.WifiState, ConnectionNames);
  net("CellularState", r.CellularState, ConnectionNames);
  net("SimInfo", r.SimInfo, r.SimInfoNum);
  status["System"]("Version", r.Version);
  status["Basic"].inRange("Tamper", r.Tamper, 0, 1, -1);
  return true;
}

}  // namespace Quorin
