#include "config/rules/animals.h"

namespace Quorin {

void Map(Fields f, AnimalDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("ReportInterval", r.ReportInterval);
  config("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene");
}

static void Map(Fields f, BreedDetectRegion& r) {
  f.create();
  f.list(r.Points, r.PointNum);
}

void Map(Fields f, BreedDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("Sensitivity", r.Sensitivity);
  config("MinDuration", r.MinDuration);
  config("CameraHeight", r.CameraHeight);
  config("HeightMultiple", r.HeightMultiple);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, PigTempDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("Sensitivity", r.Sensitivity);
  config("MaxTempNum", r.MaxTempNum);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

void Map(Fields f, AnatomyTempDetectRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("HighEnable", r.HighEnable);
  config("LowEnable", r.LowEnable);
  config("HighThresholdTemp", r.HighThresholdTemp);
  config("LowThresholdTemp", r.LowThresholdTemp);
  config("IsAutoStudy", r.IsAutoStudy);
  config("HighAutoOffset", r.HighAutoOffset);
  config("LowAutoOffset", r.LowAutoOffset);
  config("Sensitivity", r.Sensitivity);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config("IsCaptureNormal", r.IsCaptureNormal);
  config["HumanTempParam"]("TempPickTime", r.TempPickTime);
}

extern const Rows<RuleType> AnimalRules = {
    {646, TypeOf<AnimalDetectionRule>},
    {649, TypeOf<BreedDetectionRule>},
    {651, TypeOf<PigTempDetectionRule>},
    {771, TypeOf<AnatomyTempDetectRule>},
};

}  // namespace Quorin
