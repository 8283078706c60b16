// Lines and regions that a camera watches with the help of a radar.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct MoveSpeedFilter {
  ExactBool Enable;
  int32_t SpeedLimitType;  // 1 below, 2 above, 3 equal
  int32_t SpeedValue;
};
static_assert(sizeof(MoveSpeedFilter) == 12);

struct RadarObjectFilter {
  struct MoveSpeedFilter MoveSpeedFilter;
  uint8_t Reserved[500];
  int32_t Type[16];  // 1 humans, 2 vehicles
  int32_t TypeNum;
};
static_assert(sizeof(RadarObjectFilter) == 580);

struct RadarLineDetectionRule : RuleCommonPartC {
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  RadarObjectFilter ObjectFilter;
  uint8_t Reserved1[992];
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both
  struct SizeFilter SizeFilter;
  Given32 HasSizeFilter;
  uint8_t Reserved[4092];
};
static_assert(sizeof(RadarLineDetectionRule) == 347616);

struct RadarRegionDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  RadarObjectFilter ObjectFilter;
  uint8_t Reserved1[992];
  int32_t Direction;   // 1 enter, 2 leave, 3 both
  int32_t AlarmType;   // 1 alarm, 2 warning, 3 shield
  int32_t Action[16];  // 1 appear, 2 disappear, 3 inside, 4 cross
  int32_t ActionNum;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};
static_assert(sizeof(RadarRegionDetectionRule) == 347696);

}  // namespace Quorin
