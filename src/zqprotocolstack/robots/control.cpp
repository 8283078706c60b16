#include "zqprotocolstack/robots/control.h"

namespace Quorin {

void Map(Fields f, NET_IN_ROBOT_CONTROL& r) { f("Actions", r.Actions, r.ActionsNum); }
void Map(Fields f, NET_OUT_ROBOT_GETBLOCKINFO& r) { f("BlockInfos", r.BlockInfos, r.BlockInfosNum); }

static void Map(Fields f, NET_ROBOT_NET_DEVICE_INFO& r) {
  f("Name", r.Name);
  f("Class", r.Class);
  f("Type", r.Type);
  f("IP", r.IP);
  f("Port", r.Port);
  f("SerialNo", r.SerialNo);
}
bool Map(Fields f, NET_OUT_ROBOT_GETNETDEVICES& r) {
  f.callersArray("Devices", r.Devices, r.MaxCount, r.RetCount);
  return r.Devices && r.MaxCount > 0;
}

void Map(Fields f, NET_IN_ROBOT_SETWORKMODE& r) { f("Mode", r.Mode); }
bool Map(Fields f, NET_OUT_ROBOT_GETWORKMODE& r) {
  f("Mode", r.Mode);
  return !f["Mode"].isNull();
}
void Map(Fields f, NET_OUT_ROBOT_GETENVINFO& r) {
  f("Humiture", r.Humiture);
  f("Temperature", r.Temperature);
}
void Map(Fields f, NET_OUT_ROBOT_GETARMPOSEINFO& r) {
  f("x", r.x);
  f("y", r.y);
  f("z", r.z);
  f("rx", r.rx);
  f("ry", r.ry);
  f("rz", r.rz);
}

void Map(Fields f, NET_IN_ROBOT_LIGHTCONTROL& r) {
  f("LightType", r.LightType);
  f("Operation", r.Operation, ",On,Off,Flicker");
}
void Map(Fields f, NET_IN_ROBOT_CONFIRMINELEVATOR& r) {
  f("ID", r.ID);
  f("State", r.State);
}

}  // namespace Quorin
