#include "config/rules/scenes/targets.h"

namespace Quorin {

static void Map(Fields f, VideoAbnormalDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config("DetectType", r.DetectType, r.DetectTypeNum, AnyCase(VideoAbnormalNames).omitUnnamed().skipNulls());
  config("Threshold", r.Threshold, r.ThresholdNum);
}

static void Map(Fields f, AudioAbnormalDetectionRule& r) {
  f("Name", r.Name);
  f("Enable", r.Enable);
  WriteRuleHead(f);
  MapRuleHandler(f, "EventHandler", r.EventHandler, r.TimeSection);
  const Fields config = f["Config"];
  config("Decibel", r.Decibel);
  config("Frequency", r.Frequency);
  config("MinDuration", r.MinDuration);
}

static void Map(Fields f, LeTrackRule& r) { MapRuleCommon(f, r); }
static void Map(Fields f, HumanTraitRule& r) { MapHumanTrait(f, r); }

static void Map(Fields f, NonMotorDetectRule& r) {
  MapRuleCommon(f, r).orNull("FeatureList", r.FeatureList, r.FeatureListNum, NonMotorFeatureNames.omitUnnamed());
}

static void Map(Fields f, VehicleDetectRule& r) { MapRuleCommon(f, r)("SnapThreshold", r.SnapThreshold); }

static void Map(Fields f, PortraitSnapBlock& r) {
  f("SnapEnable", r.SnapEnable);
  f("Sensitivity", r.Sensitivity);
  f("MinQuality", r.MinQuality);
  f("FeatureEnable", r.FeatureEnable);
  f.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  f("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
  f("FeatureFilter", r.FeatureFilter);
}

static void Map(Fields f, PortraitDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  const Fields face = config["Face"], body = config["Body"];
  Map(face, r.Face);
  if (f.reading()) face("BodyEnable", r.Face.BodyEnable);  // used if "FaceEnable" is missing
  face.ifPresent("FaceEnable", r.Face.BodyEnable);
  Map(body, r.Body);
  body("BodyEnable", r.Body.BodyEnable);
  config("TriggerTargets", r.TriggerTargets);
  config("FilterUnAliveEnable", r.FilterUnAliveEnable);
  config("SnapThreshold", r.SnapThreshold);
  config("LiveSensitivity", r.LiveSensitivity);
}

static void Map(Fields f, AnythingDetectRule& r) {
  const Fields config = MapSettings(f, r);
  if (f.reading()) r.snapObjRectEnable = config["snapObjRectEnable"].asInt() != 0;
  else config["snapObjRectEnable"].store(int32_t(bool(r.snapObjRectEnable)));
}

extern const Rows<RuleType> TargetRules = {
    {"VideoAbnormalDetection", TypeOf<VideoAbnormalDetectionRule>},
    {"AudioAbnormalDetection", TypeOf<AudioAbnormalDetectionRule>},
    {"LeTrack", TypeOf<LeTrackRule>},
    {"HumanTrait", TypeOf<HumanTraitRule>},
    {"NonMotorDetect", TypeOf<NonMotorDetectRule>},
    {"VehicleDetect", TypeOf<VehicleDetectRule>},
    {"PortraitDetection", TypeOf<PortraitDetectionRule>},
    {"AnythingDetect", TypeOf<AnythingDetectRule>},
};

}  // namespace Quorin
