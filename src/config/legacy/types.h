// What the records of older callers have in common.
#pragma once
#include "Mapping/times.h"
#include "Mapping/types.h"

namespace Quorin {

using LegacySwitch = Flag<uint8_t, false, true>;

using LegacyWeekSchedule = TimeSection[7][6];  // from Sunday on
static_assert(sizeof(LegacyWeekSchedule) == 1176);

}  // namespace Quorin
