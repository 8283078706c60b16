#include "config/rules/vehicles/driving.h"

namespace Quorin {

static void Map(Fields f, TrafficWithoutSafeBeltRule& r) {
  MapSettings(f, r)("Seats", r.Seats, r.SeatsNum, AnyCase("MainSeat,SlaveSeat").from(1).omitUnnamed());
}

void Map(Fields f, TrafficDriverSmokingRule& r) { MapRuleCommon(f, r).strict("LaneNumber", r.LaneNumber); }

template <class Alarm> static void MapSwitches(Fields f, Alarm& r) {
  f("Enable", r.Enable);
  f("VoiceBroadcastEnable", r.VoiceBroadcastEnable);
}

static void MapSpeeds(Fields f, DriveAlarmSpeeds& r) {
  f("AlarmInterval", r.AlarmInterval);
  f("AlarmSpeed", r.AlarmSpeed);
  f("AlarmReportSpeed", r.AlarmReportSpeed);
}

template <class Level> static void Map(Fields f, RoadAlarm<Level>& r) {
  MapSwitches(f, r);
  f("Sensitivity", r.Sensitivity);
  MapSpeeds(f, r.Speeds);
}

static void Map(Fields f, RoadSignAlarm& r) {
  f("Enable", r.Enable);
  f("Sensitivity", r.Sensitivity);
  f("AlarmInterval", r.AlarmInterval);
}

static void Map(Fields f, DriveAssistantRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("WorkMode", r.WorkMode);
  config("PressLineCfg", r.PressLineCfg);
  config("ForwardCollideCfg", r.ForwardCollideCfg);
  config("TooCloseCfg", r.TooCloseCfg);
  config("PicNums", r.PicNums);
  config("PicInterval", r.PicInterval);
  config("PedestrianOnZebraCfg", r.PedestrianOnZebraCfg);
  config("TrafficLightStateCfg", r.TrafficLightStateCfg);
  config("FrontCarGoCfg", r.FrontCarGoCfg);
  config("PedestrianOnZebraDiscourtesyCfg", r.PedestrianOnZebraDiscourtesyCfg);
  config("SpeedLimitPlateCfg", r.SpeedLimitPlateCfg);
}

static void Map(Fields f, IdentityAlarm& r) {
  MapSwitches(f, r);
  f("AlarmInterval", r.AlarmInterval);
  f("AlarmSpeed", r.AlarmSpeed);
}

static void MapAlarm(Fields f, DriverAlarm& r, const char* time) {
  MapSwitches(f, r);
  f(time, r.Time);
  MapSpeeds(f, r.Speeds);
}

static void MapAlarm(Fields f, DriverAlarmOfTwo& r, const char* first, const char* second) {
  MapSwitches(f, r);
  if (first) f(first, r.Times[0]);
  f(second, r.Times[1]);
  MapSpeeds(f, r.Speeds);
}

static void Map(Fields f, BeltAlarm& r) {
  f("Enable", r.Enable);
  f("NobeltTime", r.NobeltTime);
  MapSpeeds(f, r.Speeds);
}

static void Map(Fields f, DriveActionAnalyseRule& r) {
  const Fields config = MapSettings(f, r);
  config("WorkMode", r.WorkMode);
  config("AlarmSpeed", r.AlarmSpeed);
  config("GradeSpeed", r.GradeSpeed);
  MapAlarm(config["FatigueCfg"], r.FatigueCfg, "EyesClosedTime", "YawningTime");
  MapAlarm(config["DistractCfg"], r.DistractCfg, "BowDownTime", "GlanceRightAndLeftTime");
  MapAlarm(config["CallingCfg"], r.CallingCfg, nullptr, "CallingTime");
  MapAlarm(config["LeaveCfg"], r.LeaveCfg, "LeaveTime");
  MapAlarm(config["InfraredBlockingCfg"], r.InfraredBlockingCfg, "InfraredBlockingTime");
  MapAlarm(config["SmokingCfg"], r.SmokingCfg, "SmokingTime");
  MapAlarm(config["CameraOcclusionCfg"], r.CameraOcclusionCfg, "CameraOcclusionTime");
  config("IdentityAnomalyCfg", r.IdentityAnomalyCfg);
  MapSwitches(config["SubstitutionDrivingCfg"], r.SubstitutionDrivingCfg);
  config("NobeltCfg", r.NobeltCfg);
  config("PicNums", r.PicNums);
  config("PicInterval", r.PicInterval);
}

static void Map(Fields f, HandsOffSteeringWheelDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("WorkMode", r.WorkMode);
  config("Postion", r.Postion);
  config("AlarmSpeed", r.AlarmSpeed);
  config("AlarmReportSpeed", r.AlarmReportSpeed);
  config("PicNums", r.PicNums);
  config("PicInterval", r.PicInterval);
}

static void Map(Fields f, BlindSpotLine& r) { f.orNull("Line", r.Line, r.LineNum); }

static void Map(Fields f, BlindSpotDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("WorkMode", r.WorkMode);
  config("Postion", r.Postion);
  config.orNull("AlarmLines", r.AlarmLines, r.AlarmLinesNum);
}

extern const Rows<RuleType> DrivingRules = {
    {"TrafficWithoutSafeBelt", TypeOf<TrafficWithoutSafeBeltRule>},
    {"TrafficDriverSmoking", TypeOf<TrafficDriverSmokingRule>},
    {"TrafficDriverCalling", TypeOf<TrafficDriverSmokingRule>},
    {"DriveAssistant", TypeOf<DriveAssistantRule>},
    {"DriveActionAnalyse", TypeOf<DriveActionAnalyseRule>},
    {"HandsOffSteeringWheelDetection", TypeOf<HandsOffSteeringWheelDetectionRule>},
    {"BlindSpotDetection", TypeOf<BlindSpotDetectionRule>},
};

}  // namespace Quorin
