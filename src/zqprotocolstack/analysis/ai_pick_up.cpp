#include "zqprotocolstack/analysis/ai_pick_up.h"

namespace Quorin {

void Map(Fields f, NET_OUT_GET_AI_PICKUP_DEVICE_INFO& r) {
  f("CPUMainVer", r.CPUMainVer);
  f("CPUExtraVer", r.CPUExtraVer);
  f("CPUAiVer", r.CPUAiVer);
  f("MAC", r.MAC);
  f("IP", r.IP);
}

}  // namespace Quorin
