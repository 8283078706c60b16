// Rules with groups of parking spaces or of vehicles, and the one about things thrown from above.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct ParkingLotSpace {
  int32_t ID;
  char Name[32];
  int32_t RegionNum;
  PlacedPoint Region[20];
  uint8_t Reserved[512];
};
// The sum is 4 for ID, 32 for Name, 4 for RegionNum, 160 for 20 points and 512 reserved bytes.
static_assert(sizeof(ParkingLotSpace) == 712);

struct ParkingLotGroup {
  int32_t Direction;  // 1 horizontal, 2 vertical
  int32_t ParkingArrayNum;
  ParkingLotSpace ParkingArray[100];
  uint8_t Reserved[512];
};
static_assert(sizeof(ParkingLotGroup) == 71720);

struct ParkingLotStatusDetectionRule : RuleCommonPartC {
  int32_t ReportInterval, ConfirmTime;
  Bool SubscribePicture;
  int32_t ParkingGroupNum;
  // Held by value: 100 groups of 71720 bytes are 7172000 bytes, so one rule takes about 7.5 MB.
  // Keep it off the stack, since a local variable of this size can overflow a typical thread
  // stack.
  ParkingLotGroup ParkingGroup[100];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingLotStatusDetectionRule) == 7514340);

struct VehicleCompareLinkGroup {
  Bool Enable;
  char GroupID[64];
  uint8_t Similarity;
  char Color[32];
  Bool ShowTitle, ShowPlate;
  uint8_t Reserved[512];
  AlarmLinkage EventHandler;
};
static_assert(sizeof(VehicleCompareLinkGroup) == 337776);

struct VehicleCompareRule : RuleCommonPartC {
  CountOrNone LinkGroupNum;
  // Twenty groups of 337776 bytes come to 6755520, almost all of it in their EventHandler members.
  // This rule also belongs on the heap.
  VehicleCompareLinkGroup LinkGroup[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleCompareRule) == 7097848);

struct HighTossDetectionRule : RuleCommonPartB {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  uint32_t Sensitivity;
  Bool TrackEnable;
  uint32_t TrackPointNum, TrackLineLevel;
  int32_t Color;
  uint8_t Reserved[3592];
};
static_assert(sizeof(HighTossDetectionRule) == 345560);

}  // namespace Quorin
