#include "zqprotocolstack/tasks/rules/traffic.h"

namespace Quorin {

static void Map(Fields f, NET_TRAFFIC_ACCIDENT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("ZoomStayTime", r.ZoomStayTime);
  f("VehicleDelayTime", r.VehicleDelayTime);
  f("PersonDelayTime", r.PersonDelayTime);
  f("MaxDelayTime", r.MaxDelayTime);
  f("VehicleNumberThreshold", r.VehicleNumberThreshold);
  f("WanderTime", r.WanderTime);
  f("RepeatTime", r.RepeatTime);
  f("RelateHuman", r.RelateHuman);
}

static void Map(Fields f, NET_TRAFFIC_JAM_RULE_INFO& r) {
  MapRegionRule(f, r);
  f["SizeFilter"].create();
  f("JamLineMargin", r.JamLineMargin);
  f("JamLineMarginEnd", r.JamLineMarginEnd);
  f("Delay", r.Delay);
  f("Interval", r.Interval);
  f("ReportTimes", r.ReportTimes);
  f("VehicleNumberThreshold", r.VehicleNumberThreshold);
  f("DiscontinuousTimeThreshold", r.DiscontinuousTimeThreshold);
}

static void Map(Fields f, NET_TRAFFIC_RETROGRADE_RULE_INFO& r) {
  MapRegionRule(f, r);
  f["SizeFilter"].create();
  f.all("Direction", r.Direction);
  f("Legal", r.Legal);
  f("PositionDistinctness", r.PositionDistinctness);
  f("SnapNonMotor", r.SnapNonMotor);
  f("SnapNoPlateMotor", r.SnapNoPlateMotor);
  f("SnapPlateMotor", r.SnapPlateMotor);
  f("SnapBicycle", r.SnapBicycle);
  f("DurationTime", r.DurationTime);
  f("ReverseDisplacement", r.ReverseDisplacement);
}

static void Map(Fields f, TrafficLimits& r) {
  Map(f[0], r.Lower);
  Map(f[1], r.Upper);
}

static void Map(Fields f, NET_TRAFFIC_OVER_SPEED_RULE_INFO& r) {
  MapSettings(f, r);
  f("SpeedLimit", r.SpeedLimit);
  f("YellowSpeedLimit", r.YellowSpeedLimit);
  f("SpeedLimitForSize", r.SpeedLimitForSize);
  f("SmallCarSpeedLimit", r.SmallCarSpeedLimit);
  f("BigCarSpeedLimit", r.BigCarSpeedLimit);
  f("OverSpeedMargin", r.OverSpeedMargin);
  f("BigCarOverSpeedMargin", r.BigCarOverSpeedMargin);
  f("UnderSpeedMargin", r.UnderSpeedMargin);
  f("BigCarUnderSpeedMargin", r.BigCarUnderSpeedMargin);
  f("VoiceBroadcastEnable", r.VoiceBroadcastEnable);
}

static void Map(Fields f, NET_TRAFFIC_PARKING_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("Delay", r.Delay);
  f("ReportTimes", r.ReportTimes);
  f("ParkingAllowedTime", r.ParkingAllowedTime);
  f("ParkingNumThreshold", r.ParkingNumThreshold);
  f("DectRegionNumber", r.DectRegionNumber);
  f("ShadeSnap", r.ShadeSnap);
  f("ControlMoreAlerts", r.ControlMoreAlerts);
  f("ReduceUnderreporting", r.ReduceUnderreporting);
}

template <class Switch> static void Map(Fields f, LaneCrossing<Switch>& r) {
  MapRegionRule(f, r);
  f["SizeFilter"].create();
  f.all("Direction", r.Direction);
  f("AreaTrigEnable", r.AreaTrigEnable);
  f("ContinueCrossLaneEnable", r.ContinueCrossLaneEnable);
  f("SnapNoPlateMotor", r.SnapNoPlateMotor);
}
static void Map(Fields f, TrafficBackingRule& r) {
  Map<int32_t>(f, r);
  f("SizeFilter", r.SizeFilter);
}

static void Map(Fields f, NET_TRAFFIC_OVER_YELLOW_LINE_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("AreaTrigEnable", r.AreaTrigEnable);
}

static void Map(Fields f, NET_TRAFFIC_FLOW_STAT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("Period", r.Period);
}

static void Map(Fields f, NET_TRAFFIC_PEDESTRAIN_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("Interval", r.Interval);
  f("SnapObjectType", r.SnapObjectType);
}

static void Map(Fields f, NET_TRAFFIC_ROAD_BLOCK_RULE_INFO& r) { MapRegionRule(f, r); }

static void Map(Fields f, NET_FOG_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f("AlarmFogLevel", r.AlarmFogLevel, ",No,Blue,Yellow,Orange,Red");
  f("RealDataUpload", r.RealDataUpload);
  f("RealUpdateInterval", r.RealUpdateInterval);
}

static void Map(Fields f, NET_SIGNAL_LIGHT_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("AnomalySecond", r.AnomalySecond);
}
static void Map(Fields f, LightBlockingRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, NET_TRAFFIC_WEATHER_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f("Confidence", r.Confidence);
  f("DisarmAlarmSnapFlag", r.DisarmAlarmSnapFlag);
  f("DisappearThresholdSecond", r.DisappearThresholdSecond);
}

static void Map(Fields f, NET_SIGNAL_LIGHT_SKEW_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f["SizeFilter"].create();
  f("AnomalySecond", r.AnomalySecond);
}

extern const Rows<RuleType> TaskTrafficRules = {
    {"TrafficAccident", TypeOf<NET_TRAFFIC_ACCIDENT_RULE_INFO>},
    {"TrafficJam", TypeOf<NET_TRAFFIC_JAM_RULE_INFO>},
    {"TrafficRetrograde", TypeOf<NET_TRAFFIC_RETROGRADE_RULE_INFO>},
    {"TrafficOverSpeed", TypeOf<NET_TRAFFIC_OVER_SPEED_RULE_INFO>},
    {"TrafficUnderSpeed", TypeOf<NET_TRAFFIC_OVER_SPEED_RULE_INFO>},
    {"TrafficParking", TypeOf<NET_TRAFFIC_PARKING_RULE_INFO>},
    {"TrafficCrossLane", TypeOf<NET_TRAFFIC_CROSS_LANE_RULE_INFO>},
    {"TrafficOverYellowLine", TypeOf<NET_TRAFFIC_OVER_YELLOW_LINE_RULE_INFO>},
    {"TrafficFlowStat", TypeOf<NET_TRAFFIC_FLOW_STAT_RULE_INFO>},
    {"TrafficBacking", TypeOf<TrafficBackingRule>},
    {"TrafficPedestrain", TypeOf<NET_TRAFFIC_PEDESTRAIN_RULE_INFO>},
    {"TrafficThrow", TypeOf<NET_TRAFFIC_PEDESTRAIN_RULE_INFO>},
    {"TrafficRoadBlock", TypeOf<NET_TRAFFIC_ROAD_BLOCK_RULE_INFO>},
    {"TrafficRoadConstruction", TypeOf<NET_TRAFFIC_ROAD_BLOCK_RULE_INFO>},
    {"FogDetection", TypeOf<NET_FOG_DETECTION_RULE_INFO>},
    {"SignalLightOnDetection", TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},
    {"SignalLightFlashYellowDetection", TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},
    {"SignalLightNotBrightEnoughDetection", TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},
    {"SignalLightBlockingDetection", TypeOf<LightBlockingRule>},
    {"SingleColorLightAlwaysOnDetection", TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},
    {"LEDScreenNotLightUpDetection", TypeOf<LightBlockingRule>},
    {"SignalLightOffDetection", TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},
    {"TrafficRainDetection", TypeOf<NET_TRAFFIC_WEATHER_DETECTION_RULE_INFO>},
    {"TrafficSnowDetection", TypeOf<NET_TRAFFIC_WEATHER_DETECTION_RULE_INFO>},
    {"TrafficFogDetection", TypeOf<NET_TRAFFIC_WEATHER_DETECTION_RULE_INFO>},
    {"SignalLightSkewDetection", TypeOf<NET_SIGNAL_LIGHT_SKEW_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
