#include "config/rules/abnormality.h"

namespace Quorin {

void Map(Fields f, VideoAbnormalDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectType", r.DetectType, r.DetectTypeNum, AnyCase(VideoAbnormalNames).omitOthers().skipNulls());
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  config("Threshold", r.Threshold, r.ThresholdNum);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, AudioAbnormalDetectionRule& r) {
  f("Name", r.Name);
  f("Enable", r.Enable);
  MapRuleType(f);
  MapRuleHandler(f, "EventHandler", r.EventHandler, r.TimeSection);
  const Fields config = f["Config"];
  config("Decibel", r.Decibel);
  config("Frequency", r.Frequency);
  config("MinDuration", r.MinDuration);
}

void Map(Fields f, ElevatorAbnormalRule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config("Sensitivity", r.Sensitivity);
  config.all("Direction", r.Direction);
  config("AbnormalAction", r.AbnormalAction, r.AbnormalActionNum, Names("Stop,Reverse").from(1).omitOthers());
}

extern const Rows<RuleType> AbnormalityRules = {
    {19, TypeOf<VideoAbnormalDetectionRule>},
    {294, TypeOf<AudioAbnormalDetectionRule>},
    {573, TypeOf<ElevatorAbnormalRule>},
};

}  // namespace Quorin
