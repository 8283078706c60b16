// Alarm panels: zones, tests, faults of their lines, users and devices.
#pragma once
#include "zqprotocolstack/stream/alarm_host.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct ZoneModeChange : ActionIndexTimeHead {
  int32_t TriggerMode;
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
void Map(Fields f, ZoneModeChange& r);

struct PSTNPeriodicTest : ActionIndexTimeHead {
  uint8_t Reserved[1024];
};
using ATSFault = PSTNPeriodicTest;
static_assert(sizeof(PSTNPeriodicTest) == 1068);
void Map(Fields f, PSTNPeriodicTest& r);

struct ARCOffline : ActionIndexTimeHead {
  char Detail[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ARCOffline) == 1196);
void Map(Fields f, ARCOffline& r);

struct RFJamming : ActionIndexTimeHead {
  char Name[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RFJamming) == 1324);
void Map(Fields f, RFJamming& r);

struct ArmingFailure : ActionIndexTimeHead {
  int32_t Mode;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ArmingFailure) == 1072);
void Map(Fields f, ArmingFailure& r);

struct WifiFailure : ActionTimeHead {
  char SN[32], Name[64];
  int32_t ErrorCode, AreaInfoNum;
  AlarmAreaInfo AreaInfo[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(WifiFailure) == 13712);
void Map(Fields f, WifiFailure& r);

struct OverTemperatureAlarm : ActionIndexTimeHead {
  char SN[32], Name[64];
  int32_t Type, AreaInfoNum;
  AlarmAreaInfo AreaInfo[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(OverTemperatureAlarm) == 13716);
void Map(Fields f, OverTemperatureAlarm& r);

struct PhoneCalling {
  uint32_t dwSize;
  int32_t Index, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char NetcardName[16], Phonenum[32];
};
static_assert(sizeof(PhoneCalling) == 1160);
void Map(Fields f, PhoneCalling& r);

struct ManualTest : ActionIndexTimeHead {
  struct AreaInfo {
    char Name[128];
    int32_t Index;
    uint8_t Reserved[28];
  };
  struct FilesInfo {
    int32_t PictureCount, VideoCount;
    uint8_t Reserved[32];
  };
  char SN[32], Name[32], AreaName[128], MachineName[256], AlarmId[128], FilePath[256], DelayUploadSeq[64], Model[32],
      DevType[32], SenseMethod[32];
  int32_t FileType;
  DateTimeEx RealUTC;
  Bool HasRealUTC;
  AreaInfo* pstuAreaInfo;  // owned, as the next; null when there was none
  FilesInfo* pstuFilesInfo;
  uint8_t Reserved[168];
};
static_assert(sizeof(ManualTest) == 1264);
void Map(Fields f, ManualTest& r);

struct DeviceModified : ActionIndexTimeHead {
  char User[32];
  int32_t Type;        // 1 add, 2 delete, 3 modify, here and below
  int32_t DeviceType;  // 1 card
  uint8_t Reserved[1024];
};
static_assert(sizeof(DeviceModified) == 1108);
void Map(Fields f, DeviceModified& r);

struct UserModified {
  int32_t Action, Index;
  char User[128];
  int32_t Type;
  int32_t UserType;  // 1 keypad
  uint8_t Reserved[1024];
};
static_assert(sizeof(UserModified) == 1168);
void Map(Fields f, UserModified& r);

}  // namespace Quorin::Stream
