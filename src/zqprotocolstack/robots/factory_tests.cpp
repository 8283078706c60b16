#include "zqprotocolstack/robots/factory_tests.h"

namespace Quorin {

void Map(Fields f, NET_OUT_ROBOTFACTORYTESTER_GETPREVENTFALLINGINFO& r) { f("value", r.Value, r.Count); }
void Map(Fields f, NET_IN_ROBOTFACTORYTESTER_CONTROLLIGHT& r) {
  f("mask", r.mask);
  f("intervalTime", r.intervalTime);
  f("color", r.color);
}
void Map(Fields f, NET_IN_ROBOTFACTORYTESTER_CONTROLVOICE& r) { f("voiceId", r.voiceId); }

static void Map(Fields f, NET_ROBOT_USB_INFO& r) {
  f("Pid", r.Pid);
  f("Vid", r.Vid);
}
void Map(Fields f, NET_OUT_ROBOTFACTORYTESTER_GETUSBLIST& r) { f("infos", r.Devices, r.Count); }
bool Map(Fields f, NET_NOTIFY_KEYINFO& r) {
  f["keyInfo"]("KeyId", r.KeyId);
  f["keyInfo"]("Action", r.Action);
  return !f.isNull();
}

}  // namespace Quorin
