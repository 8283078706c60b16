#include "config/rules/people/movements.h"

namespace Quorin {

static void Map(Fields f, TailDetectionRule& r) { MapSettings(f, r)("Distance", r.Distance); }

static bool Map(Fields f, ExcludedPoint& r) { return Map(f, r.Point); }
static void Map(Fields f, ExcludedRegion& r) { f.list(r.Points, r.PointsNum); }

static void Map(Fields f, PatrolPreset& r) {
  f("Index", r.Index);
  f("StayTime", r.StayTime);
}

static void Map(Fields f, RulePatrolLinkage& r) {
  f("Enable", r.Enable);
  f("PatrolType", r.PatrolType, ",Preset");
  const Fields preset = f["Preset"];
  preset.callersArrayWithAdded("List", r.List, r.ListCapacity, r.ListNum);
  preset("ArriveTimeout", r.ArriveTimeout);
}

static void Map(Fields f, RioterDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config("AreaPercent", r.AreaPercent);
  config.exactly("MinDetectRect", r.MinDetectRect);
  config("RioterThreshold", r.RioterThreshold);
  config.orNull("DetectModes", r.DetectModes, r.DetectModesNum);
  config.unlessEmpty("CompareMode", r.CompareMode);
  config("CompositeMode", r.CompositeMode);
  if (f.reading() || r.CompositeMode) config("RioterSecondThreshold", r.RioterSecondThreshold);
  config.unlessEmpty("SecondCompareMode", r.SecondCompareMode);
  config.orNull("ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
  config("PatrolLinkage", r.PatrolLinkage);
}

static void MapFightMode(Fields config, int32_t& mode) {
  constexpr int32_t Both = 3, Unknown = 255;
  if (config.reading() || (mode > 0 && mode < Unknown))
    config("DetectMode", mode, AnyCase(",ByVideo,ByAudio,Both").readUnknownAs(Unknown).writeUnnamedAs(Both));
}

static void Map(Fields f, FightDetectionRule& r) { MapFightMode(MapSettings(f, r), r.DetectMode); }

static void Map(Fields f, RunDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  config("TriggerSpeed", r.TriggerSpeed);
  config("DetectType", r.DetectType, r.DetectTypeNum,
         AnyCase("FastRun,AbruptSpeedup,AbruptSlowdown").omitUnnamed().skipNulls());
}

static void Map(Fields f, RetrogradeDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  config.orNull("Direction", r.Direction, r.DirectionNum);
}

static void Map(Fields f, ClimbDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
}

static void Map(Fields f, TumbleDetectionRule& r) { MapSettings(f, r); }

static void Map(Fields f, StereoFightDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  if (f.reading() || r.ActionType) config("ActionType", r.ActionType, ",DrasticMotion,SingleFight,MultiFight");
}

void Map(Fields f, StereoFallDetectionRule& r) { MapRegionRule(f, r); }
static void Map(Fields f, BannerDetectionRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, NormalFightDetectionRule& r) { MapFightMode(MapRegionRule(f, r), r.DetectMode); }

static void Map(Fields f, PhoneCallDetectRule& r) {
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  config("RelateFace", r.RelateFace);
}

static void Map(Fields f, SmokingDetectRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, ViolentThrowRegion& r) {
  f("RegionName", r.RegionName);
  f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, ViolentThrowDetectionRule& r) { MapSettings(f, r)("Regions", r.Regions, r.RegionsNum); }

static void Map(Fields f, HighTossDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("Sensitivity", r.Sensitivity);
  config("TrackEnable", r.TrackEnable);
  config("TrackPointNum", r.TrackPointNum);
  config("TrackLineLevel", r.TrackLineLevel);
  config("Color", r.Color, ",Red,Yellow,Blue,Green,Black,White");
}

static void Map(Fields f, DistressDetectionRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, AttitudeRegion& r) {
  f("Enable", r.Enable);
  f("RegionId", r.RegionId);
  f("RegionType", r.RegionType);
  f("RegionDirect", r.RegionDirect);
  f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, GenealAttitudeRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  MapOtherSigned(config, "Sensitivity", r.Sensitivity);
  config("RateEnable", r.RateEnable);
  config("AttitudeType", r.AttitudeType, AttitudeTypeNames);
  config("RegionInfo", r.RegionInfo, r.RegionInfoNum);
}

extern const Rows<RuleType> MovementRules = {
    {"TailDetection", TypeOf<TailDetectionRule>},
    {"RioterDetection", TypeOf<RioterDetectionRule>},
    {"FightDetection", TypeOf<FightDetectionRule>},
    {"RunDetection", TypeOf<RunDetectionRule>},
    {"RetrogradeDetection", TypeOf<RetrogradeDetectionRule>},
    {"ClimbDetection", TypeOf<ClimbDetectionRule>},
    {"TumbleDetection", TypeOf<TumbleDetectionRule>},
    {"StereoFightDetection", TypeOf<StereoFightDetectionRule>},
    {"StereoFallDetection", TypeOf<StereoFallDetectionRule>},
    {"BannerDetection", TypeOf<BannerDetectionRule>},
    {"NormalFightDetection", TypeOf<NormalFightDetectionRule>},
    {"PhoneCallDetect", TypeOf<PhoneCallDetectRule>},
    {"SmokingDetect", TypeOf<SmokingDetectRule>},
    {"ViolentThrowDetection", TypeOf<ViolentThrowDetectionRule>},
    {"HighTossDetection", TypeOf<HighTossDetectionRule>},
    {"DistressDetection", TypeOf<DistressDetectionRule>},
    {"GenealAttitude", TypeOf<GenealAttitudeRule>},
};

}  // namespace Quorin
