// Rules about what people do in a room: walk, turn their back, write on the board, sleep, use a phone.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct WalkDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, Sensitivity;
  int32_t MaxHeight, MinHeight;
  uint32_t ReportInterval;
  uint8_t Reserved[4096];
};
static_assert(sizeof(WalkDetectionRule) == 345580);
using BackToDetectionRule = WalkDetectionRule;

struct WriteOnTheBoardDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, Sensitivity;
  int32_t MaxHeight, MinHeight;
  int32_t CloseUpMode;  // one more than the device's; 0 isn't sent
  int32_t Channel;
  int32_t StreamType;  // 1 main, 2 to 4 extra streams
  int32_t DesignedRegionNum;
  PlacedPoint DesignedRegion[2];
  uint8_t Reserved[4096];
};
static_assert(sizeof(WriteOnTheBoardDetectionRule) == 345608);

struct SleepDetectRule : RuleCommonPartC {
  uint32_t MinDuration, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity;
  uint8_t Reserved[4088];
};
static_assert(sizeof(SleepDetectRule) == 345564);

struct WalkAroundDetectRule : RuleCommonPartC {
  uint32_t MinDuration, ReportInterval, Sensitivity;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4096];
};
static_assert(sizeof(WalkAroundDetectRule) == 345572);

struct PlayMobilephoneRule : RuleCommonPartC {
  uint32_t MinDuration, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[3608];
};
static_assert(sizeof(PlayMobilephoneRule) == 345568);

}  // namespace Quorin
