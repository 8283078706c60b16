#include "zqprotocolstack/devices/light_projector.h"

namespace Quorin {

void Map(Fields f, NET_IN_LIGHT_ADJUST_BRIGHT& r) { f("Level", r.Level); }
bool Map(Fields f, NET_IN_PROJECTOR_INSTANCE& r) {
  if (!r.DeviceID || !r.DeviceID[0]) return false;
  f["DeviceID"].store(r.DeviceID);
  return true;
}

}  // namespace Quorin
