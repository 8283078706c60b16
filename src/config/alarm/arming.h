// Arming: which alarm inputs are active when people are out, at home or asleep, and what the device does when it is
// armed. Also the switch and the code of "SecurityAlarmsPrivacy".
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
  // The caller sets the capacity of AlarmInChannels. Reading a profile replaces it with the count of stored channels.
  int32_t AlarmInChannelCount;
  int32_t RetAlarmInChannelCount;  // how many channels the device sent; 0 if the caller has no room for any
  int32_t* AlarmInChannels;        // the caller's array, with `AlarmInChannelCount` elements
};
static_assert(sizeof(CommProfile) == 24);

struct CommGlobalConfig {
  Bool AlarmEnable, ProfileEnable;
  int32_t CurrentProfile;  // the Type of the profile that is in use
  CountOrNone ProfileCount;
  CommProfile Profiles[8];
};
static_assert(sizeof(CommGlobalConfig) == 208);

}  // namespace Quorin
