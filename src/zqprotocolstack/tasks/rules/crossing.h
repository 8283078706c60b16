// Rules about lines and regions that objects cross.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_CROSS_LINE_DETECTION_RULE_INFO {
  uint8_t Reserved1[4];
  int32_t Direction;  // 0 left to right, 1 right to left, 2 both
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  uint8_t Reserved2[4];
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  int32_t TrackDuration;
  int32_t VehicleTypeNum, VehicleType[128];
  Given32 HasObjectFilter;
  ObjectFilterRecord ObjectFilter;
  int32_t Sensitivity;
};

struct NET_CROSS_REGION_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t Direction;  // 0 enter, 1 leave, 2 both
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t ActionNum;
  uint8_t Action[4];  // 0 appear, 1 disappear, 2 inside, 3 cross
  int32_t MinTargets, MaxTargets;
  uint32_t MinDuration;
  int32_t ReportInterval, TrackDuration;
  int32_t VehicleTypeNum, VehicleType[128];
  Given32 HasObjectFilter;
  ObjectFilterRecord ObjectFilter;
  int32_t Sensitivity;
};

struct NET_CROSS_FENCE_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t UpstairsLineNum;
  PointU16 UpstairsLine[20];
  int32_t DownstairsLineNum;
  PointU16 DownstairsLine[20];
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[16];
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both
  uint32_t TrackDuration, Sensitivity;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

}  // namespace Quorin
