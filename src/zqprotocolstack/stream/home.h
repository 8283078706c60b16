// Alarm panels, and homes whose devices they guard: areas, zones, sirens, scenes.
#pragma once
#include "zqprotocolstack/stream/alarm_host.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct HomeSceneChange {
  char SceneID[32], Name[128];
  Bool Online;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HomeSceneChange) == 1188);

struct AreaArmModeChange : IndexEventTimeHead {
  int32_t TriggerMode;  // 1 keypad, 2 remote control, 3 user, 4 local, 5 timer, 6 key, 7 remote, 8 QMS, 9 ZAZAVE, 10
                        // TAVI
  int32_t User;         // 1 supervisor, 2 manager, 3 master, 4 user, 5 temporary, 6 duress, 7 patrol
  uint32_t ID;
  int32_t Mode;                 // 1 T, 2 p1, 3 p2, 4 P, 5 t, 6 D
  int32_t AreaInfoNum;          // at most 64
  AlarmAreaInfo* pstuAreaInfo;  // owned
  uint8_t Reserved[1016];
};
static_assert(sizeof(AreaArmModeChange) == 1088);

struct JablotronAlarm {
  int32_t Index, Action;
  uint8_t Reserved1[128];
  int32_t AlarmType;  // 1 intrusion, 2 fire, 3 panic, 4 armed, 5 disarmed, 6 PG
  uint32_t DefenceZone;
  TimeOfDay JablotronTimestamp;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(JablotronAlarm) == 1180);

struct PatrolStatus {
  DateTimeEx UTC;
  int32_t Status;  // 1 start, 2 end, 3 fail
  uint8_t Reserved[512];
};
static_assert(sizeof(PatrolStatus) == 552);

struct ZoneModuleLost {
  int32_t Type;  // 1 wired, 2 wireless
  uint32_t EventID;
  DateTimeEx UTC;
  int32_t ZonesNum, Zones[72];
  Bool8 Online;
  uint8_t Reserved[1027];
};
static_assert(sizeof(ZoneModuleLost) == 1364);

struct AreaAlarm : IndexEventTimeHead {
  char Name[128];
  int32_t DefenceAreaType;  // 1 immediate, 2 delay, 3 Delay2, 4 follow, 5 exitend, 6 fullday, 7 fire, 8 panic, 9
                            // robbery, 10 medical, 11 key
  int32_t AreaIndex;
  int32_t Means;  // 1 alarm, 2 tamper, 3 mask, 4 short
  uint8_t Reserved[1024];
};
static_assert(sizeof(AreaAlarm) == 1208);

struct ZoneOpen {
  int32_t Action;
  uint32_t EventID;
  DateTimeEx UTC;
  char Name[128];
  int32_t AreasNum, Areas[8], Index;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ZoneOpen) == 1236);

struct SystemTamper {
  int32_t Action;
  uint32_t EventID;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SystemTamper) == 1068);

}  // namespace Quorin::Stream
