#include "config/rules/people/wards.h"

namespace Quorin {

static void Map(Fields f, PrisonerRiseDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config.all("Direction", r.Direction);
  config.all("BedMiddleLine", r.BedMiddleLine);
  config("BedSide", r.BedSide);
}

static void Map(Fields f, GetOutBedDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.strict("MinDuration", r.MinDuration);
  config.strict("ReportInterval", r.ReportInterval);
  config.orNull("AssisDectLine", r.AssisDectLine, r.AssisDectLineNum);
}

static void Map(Fields f, StandUpDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config.orNull("Direction", r.Direction, r.DirectionNum);
  config["Region"]("Max", r.Max);
  config["Region"]("Min", r.Min);
}

static void Map(Fields f, WalkDetectionRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, WriteOnTheBoardDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config.plusOne("CloseUpMode", r.CloseUpMode);
  if (f.reading() && !config.has("CloseUpMode")) r.CloseUpMode = 1;
  const Fields closeUp = config["CloseUpParam"];
  closeUp("Channel", r.Channel);
  closeUp("StreamType", r.StreamType, ",Main,Extra1,Extra2,Extra3");
  closeUp("DesignedRegion", r.DesignedRegion, r.DesignedRegionNum);
}

static void Map(Fields f, AnatomyTempDetectRule& r) {
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  config("HighEnable", r.HighEnable);
  config("LowEnable", r.LowEnable);
  config("HighThresholdTemp", r.HighThresholdTemp);
  config("LowThresholdTemp", r.LowThresholdTemp);
  config("IsAutoStudy", r.IsAutoStudy);
  config("HighAutoOffset", r.HighAutoOffset);
  config("LowAutoOffset", r.LowAutoOffset);
  config("IsCaptureNormal", r.IsCaptureNormal);
  config["HumanTempParam"]("TempPickTime", r.TempPickTime);
}

extern const Rows<RuleType> WardRules = {
    {"PrisonerRiseDetection", TypeOf<PrisonerRiseDetectionRule>},
    {"GetOutBedDetection", TypeOf<GetOutBedDetectionRule>},
    {"StandUpDetection", TypeOf<StandUpDetectionRule>},
    {"WalkDetection", TypeOf<WalkDetectionRule>},
    {"BackToDetection", TypeOf<BackToDetectionRule>},
    {"WriteOnTheBoardDetection", TypeOf<WriteOnTheBoardDetectionRule>},
    {"AnatomyTempDetect", TypeOf<AnatomyTempDetectRule>},
};

}  // namespace Quorin
