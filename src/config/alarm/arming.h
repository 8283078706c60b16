// Arming: which inputs count when people are out, at home or asleep, and what it sets off.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct ArmLinkConfig {
  Bool MMSEnable, NeedReport;
  int32_t DestinationNum;
  uint8_t Destinations[8];
  Bool PersonAlarmEnable;
  int32_t AlarmOutChannels[256];
  CountOrNone AlarmOutNum;
  Bool VoiceEnable;
};
static_assert(sizeof(ArmLinkConfig) == 1056);

struct DefenceArmModeConfig {
  Bool EnableDefenceArm;
};

struct ActionCodeInfo {  // "SecurityAlarmsPrivacy"
  char Code[64];
  Bool Action;
};
static_assert(sizeof(ActionCodeInfo) == 68);

struct CommProfile {
  int32_t Type;  // 1 outdoors, 2 at home, 3 whole, 4 right now, 5 automatic, 6 forced, 7 sleeping, 8 custom
  int32_t AlarmInChannelCount, RetAlarmInChannelCount;
  int32_t* AlarmInChannels;  // the caller's own list: Count is its room, then what it holds; Ret is what was sent
};
static_assert(sizeof(CommProfile) == 24);

struct CommGlobalConfig {
  Bool AlarmEnable, ProfileEnable;
  int32_t CurrentProfile;  // its type
  CountOrNone ProfileCount;
  CommProfile Profiles[8];
};
static_assert(sizeof(CommGlobalConfig) == 208);

}  // namespace Quorin
