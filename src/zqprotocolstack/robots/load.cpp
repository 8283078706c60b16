#include "zqprotocolstack/robots/load.h"

#include <utility>

namespace Quorin {

static void Map(Fields f, NET_ROBOT_SHELF_STATE_INFO& r) {
  f.inRange("State", r.State, 0, 1, -1);
  f("Angle", r.Angle);
  f("PosX", r.PosX);
  f("PosY", r.PosY);
  f("ID", r.ID);
}
void Map(Fields f, NET_OUT_ROBOT_GETSHELFSTATE& r) { f("shelfState", r.shelfState); }

void Map(Fields f, NET_NOTIFY_SHELFSTATE& r) {
  f("shelfState", r.shelfState);
  f("SerialNumber", r.SerialNumber);
}
bool Map(Fields f, NET_NOTIFY_ROLLERSTATE& r) {
  f.ifPresent("SerialNumber", r.SerialNumber);
  f["rollerState"].ifPresent("LoadState", r.LoadState);
  return !f.isNull();
}
static int32_t ZeroOrOne(Fields f) { return !f.isNull() && uint32_t(f.asInt()) < 2 ? f.asInt() : -1; }
bool Map(Fields f, NET_NOTIFY_TIPPERSTATE& r) {
  if (f.isNull()) return false;
  r.TipperState = ZeroOrOne(f["TipperState"]);
  r.LoadState = ZeroOrOne(f["LoadState"]);
  f.ifPresent("SerialNumber", r.SerialNumber);
  return true;
}
bool Map(Fields f, NET_NOTIFY_FORKSTATE& r) {
  if (f.isNull()) return false;
  f("SerialNumber", r.SerialNumber);
  const Fields fork = f["ForkState"];
  fork("Hight", r.Hight);
  fork("Length", r.Length);
  fork("Angle", r.Angle);
  return true;
}
static void Map(Fields f, NET_ROBOT_LOCKER_INFO& r) {
  f("ID", r.ID);
  f("Load", r.Load);
}
bool Map(Fields f, NET_NOTIFY_LOCKERSSTATE& r) {
  if (f.isNull()) return false;
  f("SerialNumber", r.SerialNumber);
  f["State"]("LoadStatus", r.Lockers, r.LockerCount);
  return true;
}
bool Map(Fields f, NET_NOTIFY_ROBOTDEVSTATE& r) {
  if (f.isNull()) return false;
  f("SerialNumber", r.SerialNumber);
  const Fields state = f["State"];
  state["MotorStatus"].all("Speed", r.MotorSpeed);
  std::swap(r.MotorSpeed[0], r.MotorSpeed[2]);
  state["NetStatus"]("Connected", r.NetConnected);
  state["CameraStatus"]("Connected", r.CameraConnected);
  state["LaserStatus"]("Connected", r.LaserConnected);
  state["PressureSensor"]("Value", r.Pressure, r.PressureCount);
  return true;
}
void Map(Fields f, NET_NOTIFY_ROBOTWORKMODE& r) {
  f.ifPresent("SerialNumber", r.SerialNumber);
  f.ifPresent("Mode", r.Mode);
}

void Map(Fields f, NET_OUT_ROBOT_GETPALLETINFO& r) { f["palletInfo"]("angle", r.angle); }
bool Map(Fields f, NET_NOTIFY_PALLETINFO& r) {
  if (f.isNull()) return false;
  f("SerialNumber", r.SerialNumber);
  f("angle", r.angle);
  return true;
}

}  // namespace Quorin
