// Alarms of alarm hosts, for example about arming, bypasses, areas and zones, emergency calls and tampering.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct ChassisIntrusionInfo {  // the alarm "ChassisIntruded"
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  DateTime UTC;
  int32_t Index;
  char ReaderID[32];
  uint8_t Reserved[4];
  char SN[32];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  int32_t DevType;  // 1 controller, 2 RS485 expansion module, 3 M-BUS expansion module, 4 keyboard, 5 siren
};
static_assert(sizeof(ChassisIntrusionInfo) == 148);

struct ArmModeChangeInfo {
  uint32_t dwSize;
  DateTime UTC;
  int32_t Mode;     // 0 disarmed, 1 armed, 3 partly armed, -1 any other or missing
  int32_t Profile;  // 1 outdoor, 2 at home, 3 whole, 4 right now
  uint32_t ID;
  int32_t TriggerMode;  // 1 network, 2 keyboard, 3 remote control
  char NetClientAddr[64];
  uint32_t UserCode;
};
static_assert(sizeof(ArmModeChangeInfo) == 112);

struct BypassModeInfo : SizedIndexTimeHead {  // the alarm "BypassModeChange"
  int32_t Type;                               // 1 alarm, 2 analog alarm
  Bool Extended;
  int32_t Mode;  // 1 bypassed, 2 normal, 3 isolated
  uint32_t ID;
  int32_t TriggerMode;  // 1 network, 2 keyboard, 3 remote control
};
static_assert(sizeof(BypassModeInfo) == 52);

struct EmergencyCallInfo {  // the alarm "RCEmergencyCall"
  uint32_t dwSize;
  int32_t Action;     // 0 start, 1 stop, otherwise -1
  int32_t AlarmType;  // 1 fire, 2 duress, 3 robber, 4 medical, 5 emergency, 6 panic
  DateTime UTC;
  int32_t Mode;  // 1 keyboard, 2 wireless control
  uint32_t ID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char DelayUploadSeq[128];
  int32_t VideoCount, PictureCount;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(EmergencyCallInfo) == 2256);

struct ALARM_SUBSYSTEM_STATUS_CHANGE_INFO : SizedIndexTimeHead {
  int32_t Status;  // 1 active, 2 inactive
};
static_assert(sizeof(ALARM_SUBSYSTEM_STATUS_CHANGE_INFO) == 36);

inline constexpr Names ArmedAreaTypeNames =
    ",Intime,Delay,Fullday,Follow,MedicalPanic,Fire,FulldaySound,FulldaySlient,Entrance1,Entrance2,Inside,Outside,"
    "PeopleDetect";

struct DefenceArmModeInfo {  // the alarm "DefenceArmModeChange"
  int32_t Mode;              // 1 armed, 2 disarmed
  int32_t Index;
  DateTimeEx UTC;
  int32_t TriggerMode;      // 1 network, 2 keyboard, 3 remote control
  int32_t DefenceAreaType;  // code of ArmedAreaTypeNames
  uint32_t ID, AlarmSubSystem;
  char Name[64], NetClientAddr[64];
  uint8_t Reserved[368];
};
static_assert(sizeof(DefenceArmModeInfo) == 556);

struct SubSystemStatusInfo {  // the alarm "AlarmSubSystemStatus"
  int32_t Status;             // 4 armed, 5 disarmed, 6 partly armed
  DateTimeEx UTC;
  char Name[64];
  int32_t Index;
  int32_t TriggerMode;  // 1 network, 2 keyboard, 3 remote control
  uint32_t ID;
  char NetClientAddr[64];
  uint8_t Reserved[440];
};
static_assert(sizeof(SubSystemStatusInfo) == 620);

struct AlarmAreaInfo {
  char Name[128];
  int32_t Index;
  uint8_t Reserved[64];
};
static_assert(sizeof(AlarmAreaInfo) == 196);
void Map(Fields f, AlarmAreaInfo& r);

// Reads the members about files that a device uploads later.
template <class Alarm> void MapUpload(Fields f, Alarm& r) {
  f("DelayUploadSeq", r.DelayUploadSeq);
  f["FilesInfo"]("VideoCount", r.VideoCount);
  f["FilesInfo"]("PictureCount", r.PictureCount);
}

struct AreaArmModeChange : IndexEventTimeHead {
  int32_t TriggerMode;  // 1 keypad, 2 remote control, 3 user, 4 local, 5 timer, 6 key, 7 remote, 8 QMS, 9 ZAZAVE,
                        // 10 TAVI
  int32_t User;         // 1 supervisor, 2 manager, 3 master, 4 user, 5 temporary, 6 duress, 7 patrol
  uint32_t ID;
  int32_t Mode;         // 1 "T", 2 "p1", 3 "p2", 4 "P", 5 "t", 6 "D"
  int32_t AreaInfoNum;  // at most 64
  AlarmAreaInfo* pstuAreaInfo;
  uint8_t Reserved[1016];
};
static_assert(sizeof(AreaArmModeChange) == 1088);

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
  int32_t DefenceAreaType;  // 1 immediate, 2 delay, 3 "Delay2", 4 follow, 5 "Exitend", 6 full day, 7 fire, 8 panic,
                            // 9 robbery, 10 medical, 11 key
  int32_t AreaIndex;
  int32_t Means;  // 1 alarm, 2 tampering, 3 masked, 4 short circuit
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

struct ArmState {
  int32_t Index, Action;
  uint8_t Reserved1[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t Status;  // 1 delayed, 2 armed, 3 disarmed
  uint8_t Reserved2[4];
};
static_assert(sizeof(ArmState) == 192);

struct AlarmDefenseChange {
  int32_t Index, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t DefenseStateNum;
  struct Area {
    int32_t State;  // 1 armed, 2 disarmed
    int32_t DefenseID;
    uint8_t Reserved[256];
  } DefenseState[10];
  int32_t SourceFlag;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(AlarmDefenseChange) == 4936);

struct ArmingFailure : ActionIndexTimeHead {
  int32_t Mode;  // 1 "T", 2 "p1", 3 "p2", 4 "P", 5 "t", 6 "D"
  uint8_t Reserved[1024];
};
static_assert(sizeof(ArmingFailure) == 1072);

struct ZoneModeChange : ActionIndexTimeHead {
  int32_t TriggerMode;  // 1 keypad, 2 remote control, 3 user, 4 local, 5 timer, 6 key, 7 remote, 8 QMS, 9 ZAZAVE,
                        // 10 TAVI
  char User[16];
  uint32_t ID, UserCode;
  int32_t StatusNum;
  struct Zone {
    int32_t Index, AreasNum, Areas[64];
    char Mode[32];
    uint8_t Reserved[64];
  } Status[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ZoneModeChange) == 93260);

}  // namespace Quorin::Stream
