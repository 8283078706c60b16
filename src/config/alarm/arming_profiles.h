// The arming profiles of an alarm panel: which of its inputs count when people are out, at home or asleep.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CommProfile {
  int32_t Type;  // a code of CommProfileNames
  int32_t AlarmInChannelCount, RetAlarmInChannelCount;
  int32_t* AlarmInChannels;  // the caller's own list: Count is its room, then what it holds; Ret is what was sent
};
static_assert(sizeof(CommProfile) == 24);

struct CommGlobalConfig {
  Bool AlarmEnable, ProfileEnable;
  int32_t CurrentProfile;
  CountOrNone ProfileCount;
  CommProfile Profiles[8];
};
static_assert(sizeof(CommGlobalConfig) == 208);

}  // namespace Quorin
