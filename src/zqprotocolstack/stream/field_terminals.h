// Terminals in the field and the power of what they watch: supplies, switches, sensors, readers, tours of guards.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct OverVoltage : StreamEventHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(OverVoltage) == 568);

struct UnderVoltage : StreamEventHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1532];
};
static_assert(sizeof(UnderVoltage) == 1632);

struct AlarmBox {
  int32_t Action;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID, AlarmBoxIndex, AlarmIndex;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(AlarmBox) == 1088);

struct AlarmOutput : ActionTimeHead {
  int32_t Index;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(AlarmOutput) == 84);

struct ProfileAlarmTransmit : SizedStopTimeHead {
  int32_t SenseMethod;  // of SensorTypeNames, here and below
  char UserID[128];
  int32_t DevSrcType;  // 1 digit, 2 analog, 3 smart lock
  int32_t AlarmType;   // 1 prevent remove, 2 lower power, 3 key, 4 duress, 5 battery lost, 6 PSTN break line, 7
                       // emergency help, 8 alarm in
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char SN[32], SnapURL[128];
  Bool HasRealUTCEx;  // the same again, as the next
  uint8_t Reserved1[4];
  DateTimeEx RealUTCEx;
  uint8_t Reserved2[1020];
  int32_t Percent;
  uint8_t Reserved3[128];
  int32_t AlarmInChannel;
  uint8_t Reserved4[128];
  double Value;
  char Unit[32];
  uint8_t Reserved5[128];
  int32_t VideoLinkChannel;
  uint8_t Reserved6[1148];
};
static_assert(sizeof(ProfileAlarmTransmit) == 3024);

struct SensorAbnormal {
  int32_t Stopped;  // 0 only when it starts, here and below
  int32_t Index;
  DateTimeEx UTC;
  int32_t Status;  // 1 short, 2 break, 3 intruded, 4 mask, 5 normal, 6 offline, 7 alarm, 8 fault
  int32_t SenseMethod;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1144];
};
static_assert(sizeof(SensorAbnormal) == 1240);

struct PollingAlarm {
  DateTimeEx Time;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char PollingID[64], SN[64];
  int32_t SupplyLight;  // 0 to 2, or -1 for unknown, as the next
  int32_t Keyboard, Card, Screen, Voice, Camera;
  uint8_t Reserved[824];
};
static_assert(sizeof(PollingAlarm) == 1052);

struct GuardDetect {
  uint32_t dwSize;
  int32_t Stopped;
  uint8_t Reserved[4];
  int32_t IDNum, ID[64];
  DateTime UTC;
};
static_assert(sizeof(GuardDetect) == 296);

struct GuardInfoUpdate {
  uint32_t dwSize;
  int32_t Type;  // 1 on guard, 2 off guard
  int32_t IDNum, ID[64];
  DateTime UTC;
};
static_assert(sizeof(GuardInfoUpdate) == 292);

struct PowerSwitcherAlarm {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  int32_t PowerVoltage, PowerCurrent, PowerValue, SwitchOn, PowerState;
  int32_t InterfaceType;  // 1 A, 2 B, 3 C
  uint8_t Reserved[1020];
};
static_assert(sizeof(PowerSwitcherAlarm) == 1216);

struct BatteryPower {
  uint32_t dwSize;
  uint8_t Reserved[4];
  DateTime UTC;
  int32_t Percent;
  float Voltage;
  Bool Charging;
};
static_assert(sizeof(BatteryPower) == 44);

struct SCADADevAlarm : SizedIndexTimeHead {
  char DevName[64], Desc[256];
  int32_t Action;  // 0 pulse, 1 start, 2 stop, -1 another
  char ID[32], DeviceId[32], FSUID[32], PointName[64];
  int32_t AlarmFlag;
  int32_t DevType;  // 1 leakage, 2 TH controller, 3 UPS, 4 switching power, 5 electric meter, 6 commercial power, 7
                    // battery, 8 aircondition, 9 access, 10 smoking sensor, 11 infrared, 12 chemical, 13 perimeter, 14
                    // door magnetism, 15 distance, 16 wind sensor, 17 location, 18 atmosphere, 19 solar power
  uint32_t DevStatus;
};
static_assert(sizeof(SCADADevAlarm) == 528);

struct RFIDInfo {
  int32_t Stopped, Index;
  DateTimeEx UTC;
  int32_t RFIDNum;
  char RFID[10][12];
};
static_assert(sizeof(RFIDInfo) == 168);

struct FlowMeterInfo {
  uint32_t dwSize;
  float InstantRate, InstantFlow, TotalFlow, CurDayFlow;
  uint32_t CurDayWorkingTime, TotalWorktingTime;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  float CurTemp;
  uint8_t Reserved2[4];
};
static_assert(sizeof(FlowMeterInfo) == 816);

}  // namespace Quorin::Stream
