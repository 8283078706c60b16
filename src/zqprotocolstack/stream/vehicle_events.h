// Where vehicles and drones are and what happens to them: accidents, fences, missions, weights, full car parks.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct RemoteDeviceGPS {
  int32_t Action, Index;
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RemoteDeviceGPS) == 1808);

struct VehicleTurnover {
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved1[3];
  DateTimeEx UTC;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved2[944];
};
static_assert(sizeof(VehicleTurnover) == 1800);
using VehicleCollision = VehicleTurnover;

struct VehicleConfirmInfo {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved2[3];
  char Info[128];
  uint8_t Reserved3[4];
};
static_assert(sizeof(VehicleConfirmInfo) == 920);

struct VehicleLargeAngle {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved2[3];
  int32_t Index;
};
static_assert(sizeof(VehicleLargeAngle) == 792);

struct RegisterOff {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved2[7];
};
static_assert(sizeof(RegisterOff) == 792);

struct Oil4GFlowRate {
  int32_t Action, Index;
  uint32_t FlowRate;
  uint8_t Reserved[512];
};
static_assert(sizeof(Oil4GFlowRate) == 524);

struct EnclosureEvent {
  uint8_t Reserved1[124];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  int32_t EnclosureNum;  // always 1
  struct Fence {
    int32_t Index, Action;
    DateTimeEx UTC;
    int32_t Type;  // 1 limit speed, 2 drive allow, 3 forbid drive, 4 load goods, 5 upload goods
    int32_t DetailNum;
    int32_t Detail[16];  // 1 drives in, 2 out, 3 too fast, 4 no longer
    int32_t DriverNo, EnclosureID;
    uint32_t Longitude;  // in millionths of a degree, as the next
    uint32_t Latitude;
    int32_t LimitSpeed, Speed;
    char DeviceID[32];
    int32_t StartEnclosureID, EndEnclosureID;
    DateTimeEx StartTime, EndTime;
    int32_t Mileage, TriggerCount, MultiTypeNum;
    char MultiType[16][32];
    GpsInfo* GPS;  // owned; null when it was not sent
    uint8_t Reserved[632];
  } Enclosure;
};
static_assert(sizeof(EnclosureEvent) == 2608);

struct MorvessaVehicleProhibited : ActionIndexTimeHead {
  uint8_t Reserved1[4];
  DateTime VehicleProhibitedStartTime, VehicleProhibitedEndTime;
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(MorvessaVehicleProhibited) == 1896);

struct NotClearCar : ActionIndexTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(NotClearCar) == 1068);

struct SOSAlert {
  int32_t Index, EventID;
  double PTS;
  DateTimeEx UTC;
  char PlateNumber[128];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(SOSAlert) == 1984);

struct GyroAbnormalAttitude : StreamEventHead {
  double GyroCurRoll, GyroCurPitch, GyroCurAccel;
  uint8_t Reserved[1024];
};
static_assert(sizeof(GyroAbnormalAttitude) == 1104);

struct ViolatingNoFlyTime : ActionTimePtsHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(ViolatingNoFlyTime) == 560);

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

struct TrafficFlowInfo {
  EventCommonInfo Common;
  int32_t Index;
  uint8_t Action;
  uint8_t Reserved1[3];
  uint32_t Lane, Count, Speed, OverPercent, MetersUints;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(TrafficFlowInfo) == 1240);

struct ParkingOverload : IndexActionTimeHead {
  int32_t EventID;
  char Name[128];
  uint32_t ParkingCapacity;  // up to 64, and of so many something is told
  uint32_t TotalParkingCount;
  struct Place {
    char ParkingNo[32], PlateNumber[5][64];
    int32_t PlateNumberNum;
    uint8_t Reserved[508];
  } ParkingInfo[64];
  uint8_t Reserved[2048];
};
static_assert(sizeof(ParkingOverload) == 57528);

struct EntranceCarStatInfo {
  int32_t Action, Index;
  char Name[128];
  DateTime StartTime, EndTime;
  uint32_t CarCount;
  int32_t StatDeviceType;  // 1 radar, 2 strobe, 3 camera
  uint8_t Reserved[1024];
};
static_assert(sizeof(EntranceCarStatInfo) == 1216);

struct JVDTInfo {
  uint32_t dwSize, GoodsWeight, SelfWeight, TotalWeight, StandardWeight, WeightScale;
  char CardNO[32];
};
static_assert(sizeof(JVDTInfo) == 56);

struct JVDTAlarm {
  uint32_t dwSize;
  int32_t Stopped;    // 0 only when it starts
  int32_t AlarmType;  // 0 high, 1 low, 2 weight
  uint32_t GoodsWeight, SelfWeight, TotalWeight, StandardWeight, WeightScale, MaxGoodsWeight, MinGoodsWeight,
      AlarmWeight;
  int32_t WeightChange, CheckTime;
};
static_assert(sizeof(JVDTAlarm) == 52);

}  // namespace Quorin::Stream
