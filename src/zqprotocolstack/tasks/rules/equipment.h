// Rules that read meters and texts, and that check signal lights and electrical equipment.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_DIAL_RECOGNITION_RULE_INFO {
  int32_t Type;  // 1 pressing plate, 2 knife switch, 3 pointer meter, 4 oil meter ... 13 dial switch
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t KinfeOpenAngleThreshold, KinfeClossAngleThreshold;
};

struct NET_ELECTRIC_FAULT_DETECT_RULE_INFO {
  Bool AirborneDetectEnable, NestDetectEnable, DialDetectEnable, LeakageDetectEnable, DoorDetectEnable,
      RespiratorDetectEnable, SmokingDetectEnable, InsulatorDetectEnable, CoverPlateDetectEnable,
      PressingPlateDetectEnable, MetalCorrosion;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  Bool WearDetectEnable;
};

struct NET_SIGNAL_LIGHT_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration, AlarmInterval, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t AnomalySecond;
};
struct LightBlockingRule : NET_SIGNAL_LIGHT_DETECTION_RULE_INFO {};  // without AnomalySecond

struct NET_SIGNAL_LIGHT_SKEW_DETECTION_RULE_INFO : TaskRuleRegion<PointU16> {
  uint32_t MinDuration, AlarmInterval, AnomalySecond;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

struct NET_OCR_DETECTION_RULE_INFO : TaskRuleRegion<PointU16> {
  int32_t Type;       // 0 numbers
  uint32_t Validbit;  // of numbers, as the next three
  int32_t DetectType;
  float UpperLimit, LowerLimit;
  uint8_t Reserved2[128];
  uint32_t MinDuration, ReportInterval, RepeatedReport;
  int32_t FuncType, AlarmType;
  uint32_t MinStringLength, MaxStringLength, Sensitivity;
  int32_t DetectLineNum;
  PointU16 DetectLine[20];
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both
  uint32_t ObjStableSecond;
  uint32_t RecogRegionNum, RecogRegionPointNum;  // which all regions have
  PointU16 RecogRegion[50][20];
  int32_t RegionIDNum;
  uint32_t RegionID[50];
};

}  // namespace Quorin
