// Alarms of alarm hosts, for example about their connections, tests and temperature, and about changes of their users
// and devices.
#pragma once
#include "zqprotocolstack/stream/devices/alarm_inputs.h"

namespace Quorin::Stream {

struct AlarmPeriodicTest : EventHeaderBlock {
  uint8_t Reserved[1020];
};
static_assert(sizeof(AlarmPeriodicTest) == 2128);
using DelayUploadKeepLive = AlarmPeriodicTest;

struct PSTNReportFailure {
  DateTimeEx UTC;
};
static_assert(sizeof(PSTNReportFailure) == 36);

using PSTNBreakLine = AlarmInputSourceSignal;

struct NoGSMField : ActionTimeHead {
  int32_t FaultType;  // 1 GSM module, 2 SIM card
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(NoGSMField) == 1108);

struct RFJamming : ActionIndexTimeHead {
  char Name[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RFJamming) == 1324);

struct UserModified {
  int32_t Action, Index;
  char User[128];
  int32_t Type;      // 1 add, 2 delete, 3 modify
  int32_t UserType;  // 1 keypad
  uint8_t Reserved[1024];
};
static_assert(sizeof(UserModified) == 1168);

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
  AreaInfo* pstuAreaInfo;    // null if missing
  FilesInfo* pstuFilesInfo;  // null if missing
  uint8_t Reserved[168];
};
static_assert(sizeof(ManualTest) == 1264);

struct DeviceModified : ActionIndexTimeHead {
  char User[32];
  int32_t Type;        // 1 add, 2 delete, 3 modify
  int32_t DeviceType;  // 1 card
  uint8_t Reserved[1024];
};
static_assert(sizeof(DeviceModified) == 1108);

struct PSTNPeriodicTest : ActionIndexTimeHead {
  uint8_t Reserved[1024];
};
using ATSFault = PSTNPeriodicTest;
static_assert(sizeof(PSTNPeriodicTest) == 1068);

struct ARCOffline : ActionIndexTimeHead {
  char Detail[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ARCOffline) == 1196);

struct WifiFailure : ActionTimeHead {
  char SN[32], Name[64];
  int32_t ErrorCode, AreaInfoNum;
  AlarmAreaInfo AreaInfo[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(WifiFailure) == 13712);

struct OverTemperatureAlarm : ActionIndexTimeHead {
  char SN[32], Name[64];
  int32_t Type, AreaInfoNum;
  AlarmAreaInfo AreaInfo[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(OverTemperatureAlarm) == 13716);

}  // namespace Quorin::Stream
