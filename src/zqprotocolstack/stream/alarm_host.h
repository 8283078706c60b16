// Alarm hosts: their inputs and areas, what is armed, calls for help, power and housing.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/event_handler.h"

namespace Quorin::Stream {

struct AlarmAreaInfo {
  char Name[128];
  int32_t Index;
  uint8_t Reserved[64];
};
static_assert(sizeof(AlarmAreaInfo) == 196);
void Map(Fields f, AlarmAreaInfo& r);

struct AlarmLocalInfo {
  uint32_t dwSize;
  int32_t Index;
  int32_t Stopped;  // 0 only when it starts, here and below
  DateTime UTC;
  int32_t SenseMethod;
  EventHandlerInfo EventHandler;
  int32_t DefenceAreaType;
  uint8_t Reserved1[4];
  char Name[32];
  int32_t AlarmCount;
  GpsInfo GPS;
  char UserID[32], UserName[128], SN[32];
  Bool ExAlarmIn;
  int32_t AreasNum, Areas[64];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  char DelayUploadSeq[128];
  int32_t VideoCount, PictureCount;
  int32_t AreaInfoNum;
  AlarmAreaInfo* AreaInfo;
  uint8_t Reserved4[424];
};
static_assert(sizeof(AlarmLocalInfo) == 3912);
void Map(Fields f, AlarmLocalInfo& r);

struct BypassModeInfo {
  uint32_t dwSize;
  int32_t Index;
  DateTime UTC;
  int32_t Type;  // 1 alarm, 2 analog alarm
  Bool Extended;
  int32_t Mode;  // 1 bypassed, 2 normal, 3 isolated
  uint32_t ID;
  int32_t TriggerMode;  // 1 network, 2 keyboard, 3 remote control, here and below
};
static_assert(sizeof(BypassModeInfo) == 52);
void Map(Fields f, BypassModeInfo& r);

struct ChassisIntrusionInfo {
  uint32_t dwSize;
  int32_t Stopped;
  DateTime UTC;
  int32_t Index;
  char ReaderID[32];
  uint8_t Reserved[4];
  char SN[32];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  int32_t DevType;
};
static_assert(sizeof(ChassisIntrusionInfo) == 148);
void Map(Fields f, ChassisIntrusionInfo& r);

struct EmergencyCallInfo {
  uint32_t dwSize;
  int32_t Action;     // 0 start, 1 stop, -1 another
  int32_t AlarmType;  // 1 fire, 2 duress, 3 robber, 4 medical, 5 emergency, 6 panic
  DateTime UTC;
  int32_t Mode;  // 1 keyboard, 2 remote control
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
void Map(Fields f, EmergencyCallInfo& r);

struct ArmModeChangeInfo {
  uint32_t dwSize;
  DateTime UTC;
  int32_t Mode;     // 0 disarmed, 1 armed, 3 armed in part, -1 another
  int32_t Profile;  // 1 outdoor, 2 at home, 3 whole, 4 right now
  uint32_t ID;
  int32_t TriggerMode;
  char NetClientAddr[64];
  uint32_t UserCode;
};
static_assert(sizeof(ArmModeChangeInfo) == 112);
void Map(Fields f, ArmModeChangeInfo& r);

struct SubSystemStatusInfo {
  int32_t Status;  // 4 armed, 5 disarmed, 6 armed in part
  DateTimeEx UTC;
  char Name[64];
  int32_t Index;
  int32_t TriggerMode;
  uint32_t ID;
  char NetClientAddr[64];
  uint8_t Reserved[440];
};
static_assert(sizeof(SubSystemStatusInfo) == 620);
void Map(Fields f, SubSystemStatusInfo& r);

struct DefenceArmModeInfo {
  int32_t Mode;  // 1 armed, 2 disarmed
  int32_t Index;
  DateTimeEx UTC;
  int32_t TriggerMode;
  int32_t DefenceAreaType;  // other numbers than those of a local alarm
  uint32_t ID, AlarmSubSystem;
  char Name[64], NetClientAddr[64];
  uint8_t Reserved[368];
};
static_assert(sizeof(DefenceArmModeInfo) == 556);
void Map(Fields f, DefenceArmModeInfo& r);

struct PowerFaultInfo {
  uint32_t dwSize;
  int32_t PowerType;  // 0 main, 1 backup
  int32_t Fault;      // -1 unknown
  DateTime UTC;
  int32_t Stopped;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(PowerFaultInfo) == 1104);
void Map(Fields f, PowerFaultInfo& r);

}  // namespace Quorin::Stream
