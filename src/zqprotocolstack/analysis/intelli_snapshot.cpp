#include "zqprotocolstack/analysis/intelli_snapshot.h"

namespace Quorin {

void Map(Fields f, NET_IN_MANUAL_SNAP_BY_EVENT& r) {
  f("Channel", r.Channel);
  const Fields info = f["Info"];
  info("PresetID", r.PresetID);
  info("EventCode", r.EventCode, "ShopSignAbnormal,ChangeDetection");
  info("Times", r.Times);
}

}  // namespace Quorin
