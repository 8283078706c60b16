// Analysis rules for forbidden parking, and for parking spaces.
#pragma once
#include "config/rules/traffic/offences.h"

namespace Quorin {

// Also for "TrafficParkingB", "TrafficParkingC", "TrafficParkingD" and "TrafficParkingManual".
struct TrafficParkingRule {
  char Name[128];
  Bool8 Enable, TrackEnable;
  uint8_t Sensitivity, ParkingNumThreshold;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber, Delay, ParkingAllowedTime, ReportTimes;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t ControlMoreAlerts, ReduceUnderreporting;
};
static_assert(sizeof(TrafficParkingRule) == 341488);

struct TrafficParkingOnYellowBoxRule : PresetFirst<Bool8> {
  int32_t LaneNumber, Interval1, Interval2, FollowTime;
};
static_assert(sizeof(TrafficParkingOnYellowBoxRule) == 341316);

struct TrafficParkingSpaceNoParkingRule : PresetFirst<Bool8> {
  int32_t LaneNumber, Delay;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t PlateSensitivity, NoPlateSensitivity, LightPlateSensitivity, LightNoPlateSensitivity;
};
static_assert(sizeof(TrafficParkingSpaceNoParkingRule) == 341488);

struct TrafficParkingSpaceParkingRule : TrafficParkingSpaceNoParkingRule {
  Bool ForbidParkingEnable;
};
static_assert(sizeof(TrafficParkingSpaceParkingRule) == 341492);

struct TrafficParkingSpaceOverLineRule {
  char Name[128];
  Bool8 Enable, AllowParkingSpaceParkingSnap;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t LaneNumber;
};
static_assert(sizeof(TrafficParkingSpaceOverLineRule) == 341304);

struct TrafficParkingSpaceDetectionRule {
  char Name[128];
  Bool8 Enable, TrackEnable;
  uint8_t Sensitivity;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber, Delay, ParkingAllowedTime, ReportTimes;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
};
static_assert(sizeof(TrafficParkingSpaceDetectionRule) == 341480);

struct ParkingLotSpace {
  int32_t ID;
  char Name[32];
  int32_t RegionNum;
  PlacedPoint Region[20];
  uint8_t Reserved[512];
};
static_assert(sizeof(ParkingLotSpace) == 712);

struct ParkingLotGroup {
  int32_t Direction;  // 1 horizontal, 2 vertical
  int32_t ParkingArrayNum;
  ParkingLotSpace ParkingArray[100];
  uint8_t Reserved[512];
};
static_assert(sizeof(ParkingLotGroup) == 71720);

struct ParkingLotStatusDetectionRule : PresetLast<Bool> {
  int32_t ReportInterval, ConfirmTime;
  Bool SubscribePicture;
  int32_t ParkingGroupNum;
  ParkingLotGroup ParkingGroup[100];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingLotStatusDetectionRule) == 7514340);

using FireLaneDetectionRule = LaneRegionRule<68>;
static_assert(sizeof(FireLaneDetectionRule) == 346128);

struct ParkingDetectionForDUVORule : RegionRule<PresetLast<Bool>> {  // also for "ParkingDetectionForVOKT"
  Given HasMinDuration, HasMaxVehicleNums, HasAlarmInterval;
  uint32_t MinDuration, MaxVehicleNums;
  ExactGiven HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint32_t AlarmInterval;
  uint8_t Reserved[4092];
};
static_assert(sizeof(ParkingDetectionForDUVORule) == 346056);

}  // namespace Quorin
