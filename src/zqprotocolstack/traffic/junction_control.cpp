#include "zqprotocolstack/traffic/junction_control.h"

#include "Mapping/mask.h"
#include "Texts/dictionary.h"

namespace Quorin {

void Map(Fields f, NET_IN_OPEN_STROBE& r) {
  const Fields info = f["info"];
  info("plateNumber", r.plateNumber);
  info("openType", r.openType, ",Normal,Test,Manual");
  info("location", r.location);
  info("customParkNo", r.customParkNo);
  info("isAutoOpen", r.isAutoOpen);
  info("isTrustCar", r.isTrustCar);
  info("entryOrExitType", r.entryOrExitType);
  info.unlessEmpty("key", r.key);
}

void Map(Fields f, NET_IN_CLOSE_STROBE& r) {
  f["info"]("location", r.location);
  f["info"].unlessEmpty("customParkNo", r.customParkNo);
  f["info"].unlessEmpty("key", r.key);
}

void Map(Fields f, NET_IN_FORBID_OPEN_STROBE& r) { f["info"]("time", r.time); }

void Map(Fields f, NET_IN_FORCE_BREAKING& r) {
  f["info"]("laneMask", r.laneMask);
  f["info"]["breakingType"].store(GetRuleTypeName(uint32_t(r.breakingType)));
  f["info"]("lastRecognized", r.lastRecognized);
}

void Map(Fields f, NET_IN_FORCE_TRAFFIC_LIGHT_STATE& r) {
  MapMask(f["direction"], r.direction, "Straight,TurnLeft,TurnRight,U-Turn");
}

}  // namespace Quorin
