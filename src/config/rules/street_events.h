// Rules about parking, jams, accidents and dirt on streets.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct ParkingDetectionForDUVORule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given HasMinDuration, HasMaxVehicleNums, HasAlarmInterval;
  uint32_t MinDuration, MaxVehicleNums;
  ExactGiven HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint32_t AlarmInterval;
  uint8_t Reserved[4092];
};
static_assert(sizeof(ParkingDetectionForDUVORule) == 346056);

struct TrafficJamForDUVORule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  RegionPoint DetectLine[20];
  int32_t DetectLineNum;
  Given HasMinVehicleNums, HasBySpeed, HasByTimeAndNums, HasAlarmInterval;
  uint32_t MinVehicleNums;
  uint32_t Speed;       // at which traffic flows
  uint32_t Nums, Time;  // or as many vehicles in this time
  uint32_t AlarmInterval;
  ExactGiven HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficJamForDUVORule) == 346232);

struct TrafficAccidentForDUVORule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given HasMinDuration, HasAlarmInterval;
  uint32_t MinDuration;
  struct SizeFilter SizeFilter;
  ExactGiven HasSizeFilter;
  uint32_t AlarmInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficAccidentForDUVORule) == 346056);

struct TrafficFlowForDUVORule : RuleCommonPartC {
  RegionPoint DetectLine[2];
  int32_t Lane, Period;
  int32_t Direction;  // 1 left to right, 2 right to left
  int32_t MaxVehicleNums;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficFlowForDUVORule) == 345912);

struct StreetDirtPart : RuleCommonPartC {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t Interval;  // CleanTime or AlarmInterval
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
struct TruckNotCleanForDUVORule : StreetDirtPart {};
struct RoadOccupationByForeignObjectRule : StreetDirtPart {};
static_assert(sizeof(TruckNotCleanForDUVORule) == 346048);

}  // namespace Quorin
