// Types of members that several legacy records have.
#pragma once
#include "Mapping/times.h"
#include "Mapping/types.h"

namespace Quorin {

using LegacySwitch = Flag<uint8_t, false, true>;  // 1 on, any other number off

using LegacyWeekSchedule = TimeSection[7][6];  // seven days with six time sections each
static_assert(sizeof(LegacyWeekSchedule) == 1176);

}  // namespace Quorin
