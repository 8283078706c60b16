// The locks in the lanes of a car park.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names LaneLockStateNames = ",LockRise,LockDown,LockError";

struct LaneLockState {
  uint32_t Lane;
  int32_t State;         // code of LaneLockStateNames
  int32_t VoltageState;  // read, but not written
  uint8_t Reserved[252];
};
struct LaneLockStateRecord {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t StateListNum;
  LaneLockState StateList[6];
  int32_t ControlType;  // 1 normal, 2 manual; written, but not read
};
static_assert(sizeof(LaneLockStateRecord) == 1596);
void Map(Fields f, LaneLockStateRecord& r);

}  // namespace Quorin
