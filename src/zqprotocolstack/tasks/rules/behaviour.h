// Rules about what people do, and how many of them do it.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

// Base of the records that begin with their region. Other records here declare the same two names
// themselves, at another place or in another order, and still go through the same helpers, so keep
// the names alike. DetectRegionNum may not exceed 20, the size of the array.
struct BehaviourRegion {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};

// Callers pass these records as untyped pointers, and only the event code tells which type is
// behind one. The order and widths of the fields are therefore a contract with the caller: keep
// the Reserved bytes, and do not reorder.
struct NET_RIOTER_DETECTION_RULE_INFO : BehaviourRegion {
  int32_t DetectModesNum;
  uint8_t DetectModes[64];
  RegionPoint MinDetectRect[2];
  int32_t RioterThreshold;
  uint32_t MinDuration;
  uint8_t Reserved[4];
  int32_t Sensitivity, TrackDuration;
};

// Serves the event codes 5 and 278, so a change for one of them also affects the other.
struct NET_LEFT_DETECTION_RULE_INFO : BehaviourRegion {  // of things and of cars
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  int32_t MinDuration, TrackDuration;
  // Belongs to SizeFilter and tells whether the caller has given one.
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t Sensitivity;
};

// Serves the event codes 6 and 7.
struct NET_STAY_DETECTION_RULE_INFO : BehaviourRegion {
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  int32_t TriggerTargetsNumber;
  uint32_t MinDuration;
  int32_t ReportInterval, TrackDuration;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  // Free text, whereas DetectObject below is a code that is turned into a name.
  char RuleType[32];
  int32_t DetectObject;  // 1 a hanging package
  uint32_t Sensitivity;
};

struct NET_MOVE_DETECTION_RULE_INFO : BehaviourRegion {
  int32_t TriggerPositionNum;
  uint8_t TriggerPosition[8];
  int32_t TriggerSpeed, Sensitivity;
  uint32_t MinDuration;
  int32_t TrackDuration;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t DetectTypeNum, DetectType[8];  // 1 fast, 2 suddenly faster, 3 suddenly slower
};

// Has both a region and a line, each with its own count and room for 20 points.
struct NET_NUMBER_STAT_RULE_INFO {
  int32_t UpperLimit, ReportInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4];
  int32_t Type;  // 0 a region, 1 an entrance
  RegionPoint Direction[2];
  int32_t EnterThreshold, ExitThreshold, InsideThreshold;
  uint32_t AreaID;
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
  uint32_t StayMinDuration;  // 1 to 1800
};

struct NET_MAN_NUM_DETECTION_RULE_INFO {
  uint32_t Threshold;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, ReportInterval;
  int32_t DetectType, Sensitivity, MaxHeight, MinHeight;
  uint32_t AreaID, PlanId;
  Bool StayDetectEnable;
  int32_t StayMinDuration;
  Bool ManNumAlarmEnable;
  // Has no count: both numbers are sent each time.
  uint32_t PersonNum[2];
};

// Takes its region from the shared template and not from BehaviourRegion, so the two bases cannot
// be swapped without checking the layout.
struct NET_REGION_NUM_STAT_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration;
  int32_t snapObjRectEnable, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  int32_t StatMode;  // 0 at intervals, 1 at changes
  uint32_t AreaID;
};

struct NET_STEREO_FIGHT_DETECTION_RULE_INFO : BehaviourRegion {
  int32_t Sensitivity, MaxHeight, MinHeight;
  int32_t ActionType;  // 1 drastic motion, 2 a single fight, 3 a brawl
};

struct NET_CLIMB_DETECTION_RULE_INFO {
  int32_t DetectLineNum;
  RegionPoint DetectLine[20];
};

// Serves the event codes 569, 602 and 603. It has no members beyond those that MapRegionRule is
// given to handle.
struct NET_PERSON_BEHAVIOUR_RULE_INFO {
  uint32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity, ReportInterval;
};

// Here the points come before their count, the reverse of BehaviourRegion, which is why that base
// is not used.
struct NET_LEAVE_DETECTION_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t Sensitivity, MinDuration, ReportInterval;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t PersonLimit[2];
};

struct NET_SLEEP_DETECT_RULE_INFO {
  uint8_t Reserved[4];
  int32_t RuleTypeNum;
  // Up to 16 texts of 32 bytes each; RuleTypeNum says how many are in use.
  char RuleType[16][32];
  int32_t DetectRegionNum;
  // These points are of another type than in the other records of this header, so code that copies
  // regions between records must convert them.
  PointU16 DetectRegion[20];
  uint32_t MinDuration, ReportInterval, Sensitivity;
  int32_t TriggerMode;  // 1 nobody, 2 left, 3 static, 4 too few or too many, 5 no motion, 6 on the table, 7 asleep
  NET_SIZE_FILTER_INFO SizeFilter;
  ExactGiven HasSizeFilter;
};

}  // namespace Quorin
