#include "config/rules/classroom.h"

namespace Quorin {

template <class Rule> static Fields MapBehaviour(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  return config;
}

void Map(Fields f, WalkDetectionRule& r) {
  const Fields config = MapBehaviour(f, r);
  config("MaxHeight", r.MaxHeight);
  config("MinHeight", r.MinHeight);
  config("ReportInterval", r.ReportInterval);
}

void Map(Fields f, WriteOnTheBoardDetectionRule& r) {
  const Fields config = MapBehaviour(f, r);
  config("MaxHeight", r.MaxHeight);
  config("MinHeight", r.MinHeight);
  config.plusOne("CloseUpMode", r.CloseUpMode);
  if (f.reading() && !config.has("CloseUpMode")) r.CloseUpMode = 1;
  const Fields closeUp = config["CloseUpParam"];
  closeUp("Channel", r.Channel);
  closeUp("StreamType", r.StreamType, ",Main,Extra1,Extra2,Extra3");
  closeUp("DesignedRegion", r.DesignedRegion, r.DesignedRegionNum);
}

void Map(Fields f, SleepDetectRule& r) { MapBehaviour(f, r)("ReportInterval", r.ReportInterval); }

void Map(Fields f, WalkAroundDetectRule& r) { MapBehaviour(f, r)("ReportInterval", r.ReportInterval); }

void Map(Fields f, PlayMobilephoneRule& r) {
  const Fields config = MapBehaviour(f, r);
  config("ReportInterval", r.ReportInterval);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

extern const Rows<RuleType> ClassroomRules = {
    {666, TypeOf<WalkDetectionRule>}, {667, TypeOf<BackToDetectionRule>},  {668, TypeOf<WriteOnTheBoardDetectionRule>},
    {670, TypeOf<SleepDetectRule>},   {671, TypeOf<WalkAroundDetectRule>}, {768, TypeOf<PlayMobilephoneRule>},
};

}  // namespace Quorin
