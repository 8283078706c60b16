// Alarms of police terminals, Bluetooth headsets and other mobile devices, for example about falls, sudden motions,
// batteries, the transfer of recordings, and signing in and out.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct AlarmFalling {
  uint32_t dwSize;
  uint8_t Action;
  uint8_t Reserved1[3];
  char UserID[32], UserName[128];
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(AlarmFalling) == 2008);

struct PoliceCheck : SizedEventHead {
  int32_t Action;
  char ID[32], Name[32];
  int32_t Type;  // 1 signing in, 2 signing out
  GpsInfo GPS;
  char Comment[1024];
};
static_assert(sizeof(PoliceCheck) == 1928);

struct PoliceRecordProgress {
  int32_t Action, Index;
  uint32_t TotalSize, Transfer;
  uint8_t Reserved[1024];
};
static_assert(sizeof(PoliceRecordProgress) == 1040);

struct PolicePlugin {
  int32_t Action, Index;
  uint32_t State;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(PolicePlugin) == 1068);

struct BlueToothHeadsetAlarm : ActionIndexTimeHead {
  uint32_t EventID;
  char Name[128], SN[32];
  uint8_t Reserved[256];
};
static_assert(sizeof(BlueToothHeadsetAlarm) == 464);

struct SorvikAlarm {
  int32_t Action, Index;
  char Name[128];
  uint32_t EventID;
  DateTimeEx RealUTC;
  char DeviceID[64];
  uint32_t FileType;
  char FileUrl[2][256];
  DateTimeMs AlarmTime;
  uint8_t Reserved1[8];
  uint32_t SignalStrength, Power, SDTotal, SDFree;
  double Temperature, Longitude, Latitude;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(SorvikAlarm) == 1856);

struct BatteryAbnormalStateAlarm : EventHeaderBlock {
  char Name[128];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t Range[2], Current;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(BatteryAbnormalStateAlarm) == 3056);

struct AlarmDrasticMotion : EventHeaderBlock {
  char UserID[32], UserName[128];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(AlarmDrasticMotion) == 3072);

struct SorvikHeartbeat : EventHeaderBlock {
  uint32_t Gps;
  char DeviceID[64];
  double Longitude, Latitude, Temperature;
  uint32_t SignalStrength, Power, SDTotal, SDFree;
  double Altitude;
  char Model[64], IccId[64], Firmware[64], CameraCode[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SorvikHeartbeat) == 2504);

}  // namespace Quorin::Stream
