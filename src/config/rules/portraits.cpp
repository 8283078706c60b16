#include "config/rules/portraits.h"

namespace Quorin {

static void Map(Fields f, ViolentThrowRegion& r) {
  f("RegionName", r.RegionName);
  f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, ViolentThrowDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("Regions", r.Regions, r.RegionsNum);
  config("Sensitivity", r.Sensitivity);
}

void Map(Fields f, AnythingDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("Sensitivity", r.Sensitivity);
  if (f.reading()) r.snapObjRectEnable = config["snapObjRectEnable"].asInt() != 0;
  else config["snapObjRectEnable"].store(int32_t(bool(r.snapObjRectEnable)));
}

static void Map(Fields f, PortraitSnapBlock& r) {
  f("SnapEnable", r.SnapEnable);
  f("Sensitivity", r.Sensitivity);
  f("MinQuality", r.MinQuality);
  f("FeatureEnable", r.FeatureEnable);
  f.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  f("FeatureList", r.FeatureList, r.FeatureListNum, ",Sex,Age,Emotion,Glasses,Eye,Mouth,Mask,Beard,Attractive");
  f("FeatureFilter", r.FeatureFilter);
}

void Map(Fields f, PortraitDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  const Fields face = config["Face"], body = config["Body"];
  Map(face, r.Face);
  if (f.reading()) face("BodyEnable", r.Face.BodyEnable);  // some devices send it so
  face.ifPresent("FaceEnable", r.Face.BodyEnable);
  Map(body, r.Body);
  body("BodyEnable", r.Body.BodyEnable);
  config("MinDuration", r.MinDuration);
  config("TriggerTargets", r.TriggerTargets);
  config("ReportInterval", r.ReportInterval);
  config("FilterUnAliveEnable", r.FilterUnAliveEnable);
  config("SnapThreshold", r.SnapThreshold);
  config("LiveSensitivity", r.LiveSensitivity);
}

static void Map(Fields f, AttitudeRegion& r) {
  f("Enable", r.Enable);
  f("RegionId", r.RegionId);
  f("RegionType", r.RegionType);
  f("RegionDirect", r.RegionDirect);
  f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, GenealAttitudeRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  if (f.reading()) config("Sensitivity", r.Sensitivity);
  else config["Sensitivity"].store(uint32_t(r.Sensitivity));
  config("RateEnable", r.RateEnable);
  config("AttitudeType", r.AttitudeType,
         ",OneHand,Akimbo,HandSonHead,HandSonChest,HitWall,Bend,Sitting,Standing,SitDown,StandUp,OnTable,LookBack,"
         "Delivery,GazeAround,HandDownPeep,PickUp,HandUp,Write,WaveHand,HandPoseOk,Victory,Good,Help,"
         "TouchCulturalRelic");
  config("RegionInfo", r.RegionInfo, r.RegionInfoNum);
}

extern const Rows<RuleType> PortraitRules = {
    {637, TypeOf<ViolentThrowDetectionRule>},
    {818, TypeOf<PortraitDetectionRule>},
    {831, TypeOf<AnythingDetectRule>},
    {908, TypeOf<GenealAttitudeRule>},
};

}  // namespace Quorin
