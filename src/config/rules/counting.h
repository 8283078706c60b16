// Rules that count what crosses a line or is in a region.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct FlowStatRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t UpperLimit, Period;
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};
static_assert(sizeof(FlowStatRule) == 341472);

struct DuplicateRemove {  // whoever was counted does not count again
  Bool Enable;
  uint32_t Sensitivity;
  int32_t Type;
  Given32 HasTime;
  TimeOfDay BeginTime, EndTime;  // without seconds
};

struct NumberStatRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t UpperLimit, ReportInterval;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  int32_t Type;  // 0 in a region, 1 at an entrance, 2 neither
  RegionPoint Direction[2];
  int32_t RecordInterval, EnterThreshold, ExitThreshold, InsideThreshold;
  uint32_t PlanId;  // 0 none
  uint32_t AreaID;
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  uint32_t StayMinDuration;  // written from 1 to 1800
  AlarmLinkage RemoteEventHandler;
  struct TimeSection RemoteTimeSection[7][10];
  struct DuplicateRemove DuplicateRemove;
  uint8_t Reserved1[96];
  Bool AttrEnable;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(NumberStatRule) == 681956);

}  // namespace Quorin
