// Rules of analysis tasks about road traffic, for example about speed, parking, jams, accidents, weather and traffic
// lights.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct TrafficRegion {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
};

struct NET_TRAFFIC_ACCIDENT_RULE_INFO : TrafficRegion {
  int32_t LaneNumber;
  uint32_t MinDuration;
  int32_t ZoomEnable;
  uint32_t ZoomStayTime, VehicleDelayTime, PersonDelayTime, MaxDelayTime, VehicleNumberThreshold, WanderTime,
      RepeatTime;
  int32_t RelateHuman;
};

struct NET_TRAFFIC_JAM_RULE_INFO : TrafficRegion {
  uint32_t JamLineMargin, JamLineMarginEnd;
  int32_t LaneNumber;
  uint32_t Delay, Interval, Sensitivity, ReportTimes, VehicleNumberThreshold;
  ExactBool ZoomEnable;
  NET_SIZE_FILTER_INFO SizeFilter;
  Given32 HasSizeFilter;
  uint32_t DiscontinuousTimeThreshold;
};

struct NET_TRAFFIC_RETROGRADE_RULE_INFO : TrafficRegion {
  uint8_t Reserved[4];
  Point16 Direction[2];
  int32_t MinDuration;
  uint32_t LaneNumber;
  ExactBool Legal;
  uint32_t PositionDistinctness, Sensitivity;
  ExactBool ZoomEnable, SnapMotorcycle;
  uint32_t SnapNonMotor, SnapNoPlateMotor;
  int32_t SnapPlateMotor;
  uint32_t SnapBicycle, DurationTime;
  NET_SIZE_FILTER_INFO SizeFilter;
  Given32 HasSizeFilter;
  uint32_t ReverseDisplacement;
};

struct TrafficLimits {
  int32_t Upper, Lower;
};

struct NET_TRAFFIC_OVER_SPEED_RULE_INFO {  // also for "TrafficUnderSpeed"
  TrafficLimits SpeedLimit;
  int32_t MinDuration;
  ExactBool SnapMotorcycle;
  TrafficLimits YellowSpeedLimit;
  int32_t LaneNumber;
  ExactBool SpeedLimitForSize;
  TrafficLimits SmallCarSpeedLimit, BigCarSpeedLimit, OverSpeedMargin, BigCarOverSpeedMargin, UnderSpeedMargin,
      BigCarUnderSpeedMargin;
  ExactBool VoiceBroadcastEnable;
};

struct NET_TRAFFIC_PARKING_RULE_INFO : TrafficRegion {
  uint32_t LaneNumber, Delay, ReportTimes, ParkingAllowedTime, Sensitivity, ParkingNumThreshold;
  ExactBool ZoomEnable, SnapMotorcycle;
  uint32_t DectRegionNumber, ShadeSnap, ControlMoreAlerts, ReduceUnderreporting;
};

template <class Switch> struct LaneCrossing : TrafficRegion {
  int32_t LaneNumber;
  Point16 Direction[2];
  uint32_t Sensitivity;
  Switch AreaTrigEnable, ContinueCrossLaneEnable, ZoomEnable, SnapMotorcycle;
  uint32_t DelayTime;
  NET_SIZE_FILTER_INFO SizeFilter;
  Given32 HasSizeFilter;  // ignored in a TrafficBackingRule, which always writes SizeFilter
  Switch SnapNoPlateMotor;
};
using NET_TRAFFIC_CROSS_LANE_RULE_INFO = LaneCrossing<ExactBool>;
using TrafficBackingRule = LaneCrossing<int32_t>;  // its flags are written as numbers

struct NET_TRAFFIC_OVER_YELLOW_LINE_RULE_INFO : TrafficRegion {
  int32_t LaneNumber;
  ExactBool AreaTrigEnable;
  uint32_t Sensitivity;
  ExactBool SnapMotorcycle;
  uint32_t DelayTime;
};

struct NET_TRAFFIC_FLOW_STAT_RULE_INFO : TrafficRegion {
  int32_t DetectLineNum;
  Point16 DetectLine[20];
  int32_t LaneNumber;
  uint32_t Period;
};

struct NET_TRAFFIC_PEDESTRAIN_RULE_INFO : TrafficRegion {  // also for "TrafficThrow"
  int32_t LaneNumber, MinDuration, Interval;
  ExactBool SnapMotorcycle, ZoomEnable;
  uint32_t RepeatAlarmTime, SnapObjectType, DelayTime, Sensitivity;
};

struct NET_TRAFFIC_ROAD_BLOCK_RULE_INFO : TrafficRegion {  // also for "TrafficRoadConstruction"
  uint32_t MinDuration, Sensitivity;
  int32_t LaneNumber;
  ExactBool ZoomEnable;
  uint32_t RepeatAlarmTime;
};

struct NET_FOG_DETECTION_RULE_INFO {
  int32_t AlarmFogLevel;  // 1 none, 2 blue, 3 yellow, 4 orange, 5 red
  uint32_t AlarmInterval;
  int32_t RealDataUpload;
  uint32_t RealUpdateInterval;
};

// This record is for "SignalLightOnDetection", "SignalLightFlashYellowDetection",
// "SignalLightNotBrightEnoughDetection", "SingleColorLightAlwaysOnDetection" and "SignalLightOffDetection".
struct NET_SIGNAL_LIGHT_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration, AlarmInterval, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t AnomalySecond;
};
// This record is for "SignalLightBlockingDetection" and "LEDScreenNotLightUpDetection". AnomalySecond is not written.
struct LightBlockingRule : NET_SIGNAL_LIGHT_DETECTION_RULE_INFO {};

// This record is for "TrafficRainDetection", "TrafficSnowDetection" and "TrafficFogDetection".
struct NET_TRAFFIC_WEATHER_DETECTION_RULE_INFO : TaskRuleRegion<PointU16> {
  uint32_t MinDuration, ReportInterval, Sensitivity, Confidence, DisarmAlarmSnapFlag, DisappearThresholdSecond;
};

struct NET_SIGNAL_LIGHT_SKEW_DETECTION_RULE_INFO : TaskRuleRegion<PointU16> {
  uint32_t MinDuration, AlarmInterval, AnomalySecond;
  Given32 HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

}  // namespace Quorin
