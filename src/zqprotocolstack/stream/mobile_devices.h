// Devices that people carry: motion, battery, signal, what is connected to them.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct AlarmDrasticMotion : EventHeaderBlock {
  char UserID[32], UserName[128];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(AlarmDrasticMotion) == 3072);
void Map(Fields f, AlarmDrasticMotion& r);

struct BatteryAbnormalStateAlarm : EventHeaderBlock {
  char Name[128];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t Range[2], Current;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(BatteryAbnormalStateAlarm) == 3056);
void Map(Fields f, BatteryAbnormalStateAlarm& r);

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
void Map(Fields f, SorvikHeartbeat& r);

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
void Map(Fields f, SorvikAlarm& r);

struct BlueToothEvent : EventHeaderBlock {
  int32_t Status, Power, Result;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BlueToothEvent) == 2144);
void Map(Fields f, BlueToothEvent& r);

struct Aroud4GProbeSearch {
  int32_t Index, Action;
  char IMSI[20], IMEI[20];
  int32_t APN;  // 1 telecom, 2 mobile, 3 unicom, 0 another, -1 none
  int32_t Strength;
  DateTime Time;
  uint8_t Reserved[1020];
};
static_assert(sizeof(Aroud4GProbeSearch) == 1100);
void Map(Fields f, Aroud4GProbeSearch& r);

struct BlueToothHeadsetAlarm : ActionIndexTimeHead {
  uint32_t EventID;
  char Name[128], SN[32];
  uint8_t Reserved[256];
};
static_assert(sizeof(BlueToothHeadsetAlarm) == 464);
void Map(Fields f, BlueToothHeadsetAlarm& r);

}  // namespace Quorin::Stream
