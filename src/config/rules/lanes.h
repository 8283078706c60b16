// Rules about vehicles that do what their lane forbids.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct TrafficWrongRouteRule {
  char Name[128];
  Bool8 Enable;
  // One byte, so at most 255, whereas TrafficOverYellowLineRule has a uint32_t of this name.
  // Copying from there can cut off high bits: 256 would turn into 0.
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

struct TrafficVehicleInBusRouteRule {
  char Name[128];
  Bool8 Enable;
  // With Enable and TrackEnable, five one-byte members follow Name. They end at offset 133, and
  // three bytes of padding bring ObjectTypeNum to 136.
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

// Has no TrackEnable. Adding a member of that name would make MapLane start mapping it without any
// change there, besides altering the size.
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

struct TrafficUTurnRule {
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

struct TrafficRetrogradeRule {
  char Name[128];
  Bool8 Enable, TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  uint32_t LaneNumber;
  // Standing before EventHandler, this pushes the members after it further back than in
  // TrafficWrongRouteRule. Both structs are 341644 bytes, so the size checks cannot tell them
  // apart, yet a cast between them would misread the regions.
  Bool Legal;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  // A plain int32_t, where the other rules here that have a region use CountOrNone, so do not
  // carry over code that relies on that type.
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t DirectionNum;
  RegionPoint Direction[20];
  int32_t MinDuration;
  uint32_t ReverseDisplacement;
};
static_assert(sizeof(TrafficRetrogradeRule) == 341644);

struct TrafficNonMotorInMotorRouteRule {
  char Name[128];
  Bool8 Enable, SnapMotorcycle;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  // No count goes with these two points, so a shorter array cannot be marked as such and code that
  // fills the rule has to set both.
  RegionPoint Direction[2];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(TrafficNonMotorInMotorRouteRule) == 341320);

}  // namespace Quorin
