// Alarms about vehicles, drones and mobile terminals, for example about their positions, driving and flying at
// forbidden times, missions and shutdowns.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/police_vehicle.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct RegisterOff {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved2[7];
};
static_assert(sizeof(RegisterOff) == 792);

struct MorvessaVehicleProhibited : ActionIndexTimeHead {
  uint8_t Reserved1[4];
  DateTime VehicleProhibitedStartTime, VehicleProhibitedEndTime;
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(MorvessaVehicleProhibited) == 1896);

struct ViolatingNoFlyTime : ActionTimePtsHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(ViolatingNoFlyTime) == 560);

struct GyroAbnormalAttitude : StreamEventHead {
  double GyroCurRoll, GyroCurPitch, GyroCurAccel;
  uint8_t Reserved[1024];
};
static_assert(sizeof(GyroAbnormalAttitude) == 1104);

struct RemoteDeviceGPS {
  int32_t Action, Index;
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RemoteDeviceGPS) == 1808);

struct MissionConfirm {
  uint32_t dwSize;
  char Title[256], ID[256], Comment[256];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  int32_t Answer;  // 1 yes, 2 no
  uint8_t Reserved2[4];
};
static_assert(sizeof(MissionConfirm) == 1560);

struct DeviceMsgNotify {
  uint32_t dwSize;
  char Msg[256];
  uint8_t Reserved[4];
  GpsInfo GPS;
};
static_assert(sizeof(DeviceMsgNotify) == 1040);

struct GpsNotAligned : ActionTimeHead {
  DateTimeEx StartTime;
  uint8_t Reserved[988];
};
static_assert(sizeof(GpsNotAligned) == 1064);

struct TrafficVehiclePosition {
  int32_t Action;
  char Name[128];
  uint32_t ObjectID;
  char PlateNumber[128];
  int32_t Position;
  uint8_t OpenStrobeState;  // state of the barrier: 1 closed, 2 automatic, 3 manual
  uint8_t Reserved1[3];
  uint32_t PlateConfidence;
  char PlateColor[32], PlateType[32];
  uint32_t VehicleConfidence, VehicleHeadDirection;
  int32_t VehicleDirection;   // 0 unknown, 1 head, 2 tail
  int32_t JunctionDirection;  // 1 forwards, 2 backwards
  uint8_t Reserved2[428];
};
static_assert(sizeof(TrafficVehiclePosition) == 784);

struct MPTBaseConnect {
  int32_t Action;
  uint8_t Reserved[512];
};
static_assert(sizeof(MPTBaseConnect) == 516);

struct LatestShutDown {
  int32_t Reason;  // 1 low battery, 2 power failure, 3 manual, 4 crash
  uint8_t Reserved[512];
};
static_assert(sizeof(LatestShutDown) == 516);

struct LawEnforcementInfo {
  int32_t Action;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char UserID[32], UserName[128];
  uint8_t Reserved2[8];
};
static_assert(sizeof(LawEnforcementInfo) == 952);

struct IMSICheck : IndexActionTimeHead {
  char IMSI[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(IMSICheck) == 1100);

struct DisassemblyAlarm : ActionTimeHead {
  GpsInfo GPS;
};
static_assert(sizeof(DisassemblyAlarm) == 816);

struct SleepControlStatus : IndexActionTimeHead {
  int32_t DevStatus;  // the number in the JSON (1 or 2), otherwise 0
  int32_t SleepMode;  // 1 by time, 2 by short message, 3 by time section, 4 by movement
};
static_assert(sizeof(SleepControlStatus) == 52);

struct RemoteDisassemblyAlarm : IndexActionTimeHead {
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[512];
};
static_assert(sizeof(RemoteDisassemblyAlarm) == 1336);

struct AlarmZolGPS {
  int32_t Index, Action;
  double PTS;
  uint32_t EventID;
  DateTimeEx UTC;
  GpsInfo GPS;
  int32_t ControlledType;  // 1 focal, 2 guaranteed, 3 followed, 4 other
  char PlateNumber[64];
  uint8_t Reserved[1028];
};
static_assert(sizeof(AlarmZolGPS) == 1928);

struct AlarmCutLine : PtsNameHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(AlarmCutLine) == 696);

struct PoliceAlert : PoliceAlertInfo {
  uint8_t Reserved[1020];
};
static_assert(sizeof(PoliceAlert) == 2280);

struct PoliceRecordPlace {
  char Url[256];
};
struct PoliceVehicleData : PoliceRecordPlace, PoliceVehicleRecord {
  PoliceAlert* Alert;  // null if "PoliceVehicleData" is missing
};
static_assert(sizeof(PoliceVehicleData) == 2120);

struct VehicleTriggerMode {
  int32_t Index, Action;
  uint8_t Reserved1[1064];
  DateTimeEx StartTime, StopTime;
  PoliceVehicleData Data;
  uint8_t Reserved2[1304];
};
static_assert(sizeof(VehicleTriggerMode) == 4568);

struct PoliceVehicleDataPush {
  int32_t Index, Action;
  uint8_t Reserved1[1064];
  PoliceVehicleData Data;
  uint8_t Reserved2[1304];
};
static_assert(sizeof(PoliceVehicleDataPush) == 4496);

}  // namespace Quorin::Stream
