// What terminals in vehicles report of the vehicle and of themselves: cameras, tyres, fuel, loads, maintenance.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct VideoBlind : StreamEventHead {
  DateTimeEx StartTime;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(VideoBlind) == 2960);

struct VideoLoss {
  int32_t Action, Index;
  double PTS;
  uint8_t Reserved1[4];
  DateTimeEx UTC, StartTime;
  uint8_t Reserved2[4];
  GpsInfo GPS;
  int32_t ViFormat;  // 0 to 2, -1 unknown
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2040];
};
static_assert(sizeof(VideoLoss) == 2960);

struct TrafficVehiclePosition {
  int32_t Action;
  char Name[128];
  uint32_t ObjectID;
  char PlateNumber[128];
  int32_t Position;
  uint8_t OpenStrobeState;  // 1 close, 2 auto, 3 manual
  uint8_t Reserved1[3];
  uint32_t PlateConfidence;
  char PlateColor[32], PlateType[32];
  uint32_t VehicleConfidence, VehicleHeadDirection;
  int32_t VehicleDirection;   // 0 unknow, 1 head, 2 tail
  int32_t JunctionDirection;  // 1 obverse, 2 reverse
  uint8_t Reserved2[428];
};
static_assert(sizeof(TrafficVehiclePosition) == 784);

struct VehicleState : IndexActionTimeHead {
  int32_t Status;  // 1 vehicle park, 2 vehicle motion, 3 vehicle sport
  uint32_t OilTankage, CurrentFuel, ConsumptionOil, TotalUsedFuel, TotalDistance;
  int32_t ServiceDistance;
  int32_t CurrentGear;  // -1 unknown
  uint32_t Speed;
  char TaskID[64];
  GpsInfo GPS;
  uint32_t AlarmFlag;
  int32_t CoverStatus;  // 1, 2, or 0 for unknown, as the next
  int32_t LiftStatus, LoadStatus;
  uint8_t Reserved[1008];
};
static_assert(sizeof(VehicleState) == 1944);

struct MPTBaseConnect {
  int32_t Action;
  uint8_t Reserved[512];
};
static_assert(sizeof(MPTBaseConnect) == 516);

struct LatestShutDown {
  int32_t Reason;  // 1 battery low power, 2 lost power, 3 manual, 4 crash
  uint8_t Reserved[512];
};
static_assert(sizeof(LatestShutDown) == 516);

struct BatteryTemperature {
  int32_t Index;
  DateTimeEx UTC;
  float Temperature;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BatteryTemperature) == 1068);

struct TirePressureAlarm {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  uint32_t AlarmType;
  float HighLimit, LowLimit, CurValue;
  uint8_t Reserved[512];
};
static_assert(sizeof(TirePressureAlarm) == 584);

struct LawEnforcementInfo {
  int32_t Action;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char UserID[32], UserName[128];
  uint8_t Reserved2[8];
};
static_assert(sizeof(LawEnforcementInfo) == 952);

struct VehicleOilLevel : IndexActionTimeHead {
  float OilLevel;
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleOilLevel) == 1072);

struct VehicleLoad : IndexActionTimeHead {
  uint32_t ADValue;
  float Load;
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleLoad) == 1076);

struct IMSICheck : IndexActionTimeHead {
  char IMSI[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(IMSICheck) == 1100);

struct VehicleMaintaince : IndexActionTimeHead {
  char Maintainer[32], MaintainerID[32], Info[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleMaintaince) == 1388);

}  // namespace Quorin::Stream
