#include "zqprotocolstack/parking/lane_locks.h"

namespace Quorin {

static void Map(Fields f, LaneLockState& r) {
  f("Lane", r.Lane);
  f("State", r.State, LaneLockStateNames);
  if (f.reading()) f("VoltageState", r.VoltageState);
}
void Map(Fields f, LaneLockStateRecord& r) {
  f("StateList", r.StateList, r.StateListNum);
  if (f.writing()) f("ControlType", r.ControlType, ",Normal,Manual");
}

}  // namespace Quorin
