// Alarm inputs, such as the contacts of a device or extension box, alarms from the network and events of other devices.
// Also whether sensors have two or four states.
#pragma once
#include "Mapping/fields.h"
#include "config/alarm/linkage.h"

namespace Quorin {

struct AlarmInConfig {  // "Alarm"
  int32_t Channel;      // the channel in the reply; not written
  Bool Enable;
  char Name[64];
  int32_t SensorType;  // 0 normally closed or missing, 1 normally open or any other
  AlarmLinkageWithTimeSection EventHandler;
  Given32 IDPresent;  // set by reading, ignored by writing
  char ID[128];
  int32_t Pole;
  int32_t SenseMethod;    // code of SenseMethodNames; -1 any other or missing
  int32_t EnableControl;  // 0 normal, 1 always enabled, 2 disabled once, 3 always disabled
  int32_t DisableDelay;
  // 1 to 6 are the codes of ZoneTypeNames, 7 fire, 8 all day with sound, 9 all day silent, 10 first entrance,
  // 11 second entrance, 12 inside, 13 outside, 14 people detection, 15 robbery (not for extension boxes)
  int32_t DefenceAreaType;
  int32_t EnableDelay;
  int32_t Slot, Level1;  // -1 if missing
  Given Level2Present;
  int32_t Level2, DoorNotClosedTimeout;
};
static_assert(sizeof(AlarmInConfig) == 338580);

// An input of an extension box. Slot, Level1, Level2 and DoorNotClosedTimeout are not used. The schedule is in
// EventHandler.Linkage.Schedule, not in EventHandler.TimeSection. A missing SenseMethod reads as 0.
struct ExAlarmConfig : AlarmInConfig {};

struct NetAlarmConfig {
  int32_t Channel;  // not used
  Bool Enable;
  char Name[64];
  int32_t SensorType;  // 0 normally closed or missing, 1 normally open or any other
  AlarmLinkageWithTimeSection EventHandler;
};
static_assert(sizeof(NetAlarmConfig) == 338404);

struct CFG_LOCAL_EXT_ALARM_INFO {  // "LocalExtAlarm"
  Bool bEnable;
  int32_t emSensorType;  // 0 normally closed, 1 normally open
  char szName[64];
  AlarmLinkage stuEventHandler;
};
static_assert(sizeof(CFG_LOCAL_EXT_ALARM_INFO) == 337224);

inline constexpr Names ZoneTypeNames = Names("Intime,Delay,Fullday,Follow,Medical,Panic").from(1);

struct SensorModeConfig {
  int32_t SensorMode;  // 1 two states, 2 four states
};

struct CFG_REMOTE_EVENT_INFO {  // "RemoteEvent"
  uint32_t dwSize;
  ExactIntBool bEnable;
  char szDevice[64], szCode[64];
  int32_t nIndex;
  Given32 bSensorType;
  int32_t emSensorType;  // 0 normally closed, 1 normally open
  AlarmLinkageEx stuEventHandler;
};
static_assert(sizeof(CFG_REMOTE_EVENT_INFO) == 580440);

}  // namespace Quorin
