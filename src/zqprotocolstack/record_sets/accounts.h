// Small record sets of intercom and access devices: alarms, Bluetooth accounts, contacts, and video streams of other
// devices.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names NewerSensorNames =
    Names(
        "VideoMotion,PIRCam,IntercomSiren,SingleChannel,Curtain,Relay,WallSwitch,LEDKeypad,Keypad,LCDKeypad,Smoke,"
        "ProRepeater,GlassBreak,OutDoorPIRCam,MultiIOTransmitter,MultiIOTransmitterP,CarbonMonoxideAlarm")
        .from(66)
        .orMinusOne();

// Record set 13, "AlarmRecord".
struct AlarmRecordInfo {
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime;  // in UTC when read, in local time when written
  int32_t Channel;
  int32_t SenseMethod;  // code of SensorTypeNames or NewerSensorNames; -1 any other or missing
  char RoomNumber[32];
  int32_t ReadFlag;  // 0 or 1; 2 any other or missing
  char Notes[128];
};
static_assert(sizeof(AlarmRecordInfo) == 204);
void Map(Fields f, AlarmRecordInfo& r);

// Record set 22, "AccessBlueTooth". Search condition: AccessBlueToothCondition.
struct AccessBlueToothInfo {
  uint32_t dwSize;
  int32_t RecNo;
  char UserName[128], UserPassword[128], Mac[32], Note[128];
};
static_assert(sizeof(AccessBlueToothInfo) == 424);
void Map(Fields f, AccessBlueToothInfo& r);

// Record set 32, "HttpPlanContact".
struct HttpPlanContactInfo {
  uint32_t dwSize;
  int32_t RecNo;
  char IP_SIP[64], UserName[64], Password[64], URL[128];
};
static_assert(sizeof(HttpPlanContactInfo) == 328);
void Map(Fields f, HttpPlanContactInfo& r);

// Record set 33, "RtspRingMonitor".
struct RtspRingMonitorInfo {
  uint32_t dwSize;
  int32_t RecNo;
  char DeviceNumber[32], DeviceName[64], URL[128], UserName[64], Password[64];
  int32_t Display;
  uint32_t UTC;
};
static_assert(sizeof(RtspRingMonitorInfo) == 368);
void Map(Fields f, RtspRingMonitorInfo& r);

}  // namespace Quorin
