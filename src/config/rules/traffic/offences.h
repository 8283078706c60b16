// Analysis rules for offences of drivers, riders and pedestrians. Also the rules for changes of speed and for vehicles
// without a motor.
#pragma once
#include "config/rules/vehicles/driving.h"
#include "config/rules/vehicles/passages.h"

namespace Quorin {

struct TrafficNonMotorInMotorRouteRule {
  char Name[128];
  Bool8 Enable, SnapMotorcycle;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  RegionPoint Direction[2];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(TrafficNonMotorInMotorRouteRule) == 341320);

struct TrafficRunRedLightRule {  // also for "TrafficPedestrianRunRedLight"
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber, Direction;
  CountOrNone PreLineNum;
  RegionPoint PreLine[20];
  CountOrNone MiddleLineNum;
  RegionPoint MiddleLine[20];
  CountOrNone PostLineNum;
  RegionPoint PostLine[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(TrafficRunRedLightRule) == 341800);

// Also for "TrafficOverLine", "TrafficTurnLeft", "TrafficTurnRight", "TrafficCrossLane", "TrafficVehicleInRoute",
// "TrafficBacking" and "TrafficYellowInRoute".
struct TrafficWrongRouteRule {
  char Name[128];
  Bool8 Enable;
  uint8_t Sensitivity;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  CountOrNone DirectionNum;
  RegionPoint Direction[20];
  uint32_t DelayTime, SnapWhiteSolidLine, BackCarDisplacement;
};
static_assert(sizeof(TrafficWrongRouteRule) == 341644);

struct TrafficRetrogradeRule {
  char Name[128];
  Bool8 Enable, TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  uint32_t LaneNumber;
  Bool Legal;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t DirectionNum;
  RegionPoint Direction[20];
  int32_t MinDuration;
  uint32_t ReverseDisplacement;
};
static_assert(sizeof(TrafficRetrogradeRule) == 341644);

struct TrafficUTurnRule {  // "TrafficU-Turn"
  char Name[128];
  Bool8 Enable, TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t TriggerAngle;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
};
static_assert(sizeof(TrafficUTurnRule) == 341960);

struct TrafficOverSpeedRule {  // also for "TrafficUnderSpeed"
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  // SpeedLimit, SmallCarSpeedLimit, BigCarSpeedLimit and YellowSpeedLimit have the device's numbers in reverse order.
  uint32_t SpeedLimit[2];
  int32_t MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  Bool8 SpeedLimitForSize;
  int32_t SmallCarSpeedLimit[2];
  int32_t BigCarUnderSpeedMargin, BigCarOverSpeedMargin, UnderSpeedMargin, OverSpeedMargin;
  int32_t BigCarSpeedLimit[2], YellowSpeedLimit[2];
  Bool8 SnapMotorcycle, SnapNoPlateMotor;
};
static_assert(sizeof(TrafficOverSpeedRule) == 341364);

struct TrafficOverYellowLineRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity;
  Bool OverWhiteLine;
  uint32_t DelayTime;
};
static_assert(sizeof(TrafficOverYellowLineRule) == 341480);

struct PedestrainPriorityArea {
  int32_t PeopleTargets;
  int32_t PeopleDirection;  // bit 0 left, bit 1 right
  uint8_t Reserved[1024];
};

struct TrafficPedestrainPriorityRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t AreaConfigNum;
  PedestrainPriorityArea AreaConfig[8];
  int32_t SpeedLimit, FollowTime;
  ExactBool SnapMotorcycle;
  int32_t AlarmDistanceRate;
  uint32_t SnapPicHavePriCategory;
  int32_t MinDuration;
  uint32_t Sensitivity;
};
static_assert(sizeof(TrafficPedestrainPriorityRule) == 349592);

struct TrafficVehicleInBusRouteRule {
  char Name[128];
  Bool8 Enable;
  uint8_t CarTypeInBusLane, Sensitivity, Enclosure;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(TrafficVehicleInBusRouteRule) == 341472);

struct TrafficPedestrainRule : PresetFirst<Bool8> {  // also for "TrafficThrow"
  int32_t LaneNumber;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration;
  uint32_t RepeatAlarmTime;
};
static_assert(sizeof(TrafficPedestrainRule) == 341476);
void Map(Fields f, TrafficPedestrainRule& r);

struct TrafficPassNotInOrderRule : PresetFirst<Bool8> {
  int32_t LaneNumber, FollowTime;
};
static_assert(sizeof(TrafficPassNotInOrderRule) == 341308);

struct TrafficJamForbidIntoRule : PresetFirst<Bool> {
  int32_t LaneNumber, TriggerTime, FollowTime, DelayTime;
  int32_t EventOrigin;  // 0 or 1; 0 if missing, -1 any other
  int32_t JamForbidIntoLineNum;
  RegionPoint JamForbidIntoLine[20];
};
static_assert(sizeof(TrafficJamForbidIntoRule) == 341484);

struct TrafficNonMotorOverloadRule : TrafficDriverSmokingRule {};

struct TrafficNonMotorWithoutSafehatRule : PresetFirst<Bool8> {
  int32_t LaneNumber;
};
static_assert(sizeof(TrafficNonMotorWithoutSafehatRule) == 341304);

struct TrafficJamStopOnZebraCrossingRule : PresetFirst<Bool> {
  int32_t LaneNumber, JamStopDelay, SnapInterval;
  ExactBool SnapMotorcycle;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};
static_assert(sizeof(TrafficJamStopOnZebraCrossingRule) == 341480);

struct TrafficNonMotorHoldUmbrellaRule : PresetFirst<Bool8> {
  int32_t LaneNumber, SnapInterval;
  ExactBool SnapMotorcycle;
};
static_assert(sizeof(TrafficNonMotorHoldUmbrellaRule) == 341312);

struct TrafficSpeedChangeDetectionRule : PresetLast<Bool> {
  int32_t LaneNumber, MinDuration, SpeedThreshold;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficSpeedChangeDetectionRule) == 345408);

template <size_t Gap> struct LaneRegionRule : RegionRule<PresetLast<Bool>> {
  uint8_t Reserved1[Gap];
  uint32_t MinDuration, ReportInterval;
  int32_t Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
template <size_t Gap> void Map(Fields f, LaneRegionRule<Gap>& r) { MapRegionRule(f, r); }

using NonMotorEntryingRule = LaneRegionRule<132>;
static_assert(sizeof(NonMotorEntryingRule) == 346192);

using TrafficNonmotorDetectRule = TrafficBoardDetectRule;

}  // namespace Quorin
