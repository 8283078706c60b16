// Analysis rules for what drivers do, for driver assistance, and for blind spots.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

struct TrafficWithoutSafeBeltRule : PresetFirst<Bool8> {
  int32_t LaneNumber;
  CountOrNone SeatsNum;
  int32_t Seats[8];  // 1 driver's seat, 2 front passenger's seat
};
static_assert(sizeof(TrafficWithoutSafeBeltRule) == 341340);

struct TrafficDriverSmokingRule : PresetFirst<Bool8> {  // also for "TrafficDriverCalling"
  int32_t LaneNumber;
};
static_assert(sizeof(TrafficDriverSmokingRule) == 341304);
void Map(Fields f, TrafficDriverSmokingRule& r);

struct DriveAlarmSpeeds {
  int32_t AlarmInterval, AlarmSpeed, AlarmReportSpeed;
  uint8_t Reserved[1024];
};
template <class Level> struct RoadAlarm {
  ExactBool Enable, VoiceBroadcastEnable;
  Level Sensitivity;
  DriveAlarmSpeeds Speeds;
};
struct RoadSignAlarm {
  ExactBool Enable;
  float Sensitivity;
  uint32_t AlarmInterval;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RoadAlarm<float>) == 1048 && sizeof(RoadSignAlarm) == 1036);

struct DriveAssistantRule : PresetLast<Bool> {
  int32_t WorkMode;
  RoadAlarm<int32_t> PressLineCfg;
  RoadAlarm<float> ForwardCollideCfg, TooCloseCfg;
  int32_t PicNums, PicInterval;
  RoadSignAlarm PedestrianOnZebraCfg, TrafficLightStateCfg, FrontCarGoCfg, PedestrianOnZebraDiscourtesyCfg,
      SpeedLimitPlateCfg;
  uint8_t Reserved[4092];
};
static_assert(sizeof(DriveAssistantRule) == 353728);

struct DriverAlarm {
  ExactBool Enable, VoiceBroadcastEnable;
  int32_t Time;  // in the JSON "LeaveTime", "InfraredBlockingTime", "SmokingTime" or "CameraOcclusionTime"
  DriveAlarmSpeeds Speeds;
};
struct DriverAlarmOfTwo {
  ExactBool Enable, VoiceBroadcastEnable;
  // The JSON names of Times are "EyesClosedTime" and "YawningTime" in FatigueCfg, and "BowDownTime" and
  // "GlanceRightAndLeftTime" in DistractCfg. CallingCfg uses only Times[1], for "CallingTime".
  int32_t Times[2];
  DriveAlarmSpeeds Speeds;
};
struct IdentityAlarm {
  ExactBool Enable, VoiceBroadcastEnable;
  int32_t AlarmInterval, AlarmSpeed;
  uint8_t Reserved[1016];
};

static_assert(sizeof(DriverAlarm) == 1048 && sizeof(DriverAlarmOfTwo) == 1052 && sizeof(IdentityAlarm) == 1032);

struct SubstitutionAlarm {
  ExactBool Enable, VoiceBroadcastEnable;
  uint8_t Reserved[1024];
};
struct BeltAlarm {
  ExactBool Enable;
  int32_t NobeltTime;
  DriveAlarmSpeeds Speeds;
};

struct DriveActionAnalyseRule : PresetLast<Bool> {
  int32_t Sensitivity, WorkMode, AlarmSpeed, GradeSpeed;
  DriverAlarmOfTwo FatigueCfg, DistractCfg, CallingCfg;
  DriverAlarm LeaveCfg, InfraredBlockingCfg, SmokingCfg, CameraOcclusionCfg;
  IdentityAlarm IdentityAnomalyCfg;
  SubstitutionAlarm SubstitutionDrivingCfg;
  BeltAlarm NobeltCfg;
  int32_t PicNums, PicInterval;
  uint8_t Reserved[4092];
};
static_assert(sizeof(DriveActionAnalyseRule) == 355872);

struct HandsOffSteeringWheelDetectionRule : PresetLast<Bool> {
  int32_t Sensitivity, WorkMode, Postion, AlarmSpeed, AlarmReportSpeed, MinDuration, ReportInterval, PicNums,
      PicInterval;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4092];
};
static_assert(sizeof(HandsOffSteeringWheelDetectionRule) == 345592);

struct BlindSpotLine {
  int32_t LineNum;
  RegionPoint Line[20];
};
struct BlindSpotDetectionRule : PresetLast<Bool> {
  int32_t Sensitivity, WorkMode, Postion;
  int32_t AlarmLinesNum;
  BlindSpotLine AlarmLines[5];
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4092];
};
static_assert(sizeof(BlindSpotDetectionRule) == 346392);

}  // namespace Quorin
