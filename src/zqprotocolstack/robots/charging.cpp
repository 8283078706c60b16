#include "zqprotocolstack/robots/charging.h"

namespace Quorin {

constexpr Names EM_ROBOT_CHARGING_STATE = ",Idle,Docked,InCharging,Fault,Offline,Porrect,InitNotFinish";
constexpr Names EM_ROBOT_CHARGING_MODE = ",Auto,Manual";

void Map(Fields f, NET_OUT_ROBOTCHARGINGSTATION_GETCHARGINGINFO& r) {
  f["PowerOutput"]("Voltage", r.Voltage);
  f["PowerOutput"]("Current", r.Current);
  f("Mode", r.Mode, EM_ROBOT_CHARGING_MODE);
  f("State", r.State, EM_ROBOT_CHARGING_STATE);
  f("ErrorCode", r.ErrorCode);
}
void Map(Fields f, NET_IN_ROBOTCHARGINGSTATION_ACKCHARGINGDOCK& r) { f("Ack", r.Ack, "UnknownDevice,OK"); }

bool Map(Fields f, NET_NOTIFY_ROBOTCHARGINGSTATE& r) {
  f.ifPresent("ErrorCode", r.ErrorCode);
  f.ifPresent("SerialNumber", r.SerialNumber);
  f.ifPresent("State", r.State, EM_ROBOT_CHARGING_STATE);
  return !f["State"].isNull();
}
bool Map(Fields f, NET_NOTIFY_ROBOTCHARGINGMODE& r) {
  f.ifPresent("SerialNumber", r.SerialNumber);
  f.ifPresent("Mode", r.Mode, EM_ROBOT_CHARGING_MODE);
  return !f["Mode"].isNull();
}
bool Map(Fields f, NET_NOTIFY_ROBOTCHARGINGPOWER& r) {
  f.ifPresent("SerialNumber", r.SerialNumber);
  f["PowerOutput"].ifPresent("Voltage", r.Voltage);
  f["PowerOutput"].ifPresent("Current", r.Current);
  return !f.isNull();
}

}  // namespace Quorin
