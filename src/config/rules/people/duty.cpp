#include "config/rules/people/duty.h"

namespace Quorin {

static void Map(Fields f, LeaveDetectionRule& r) {
  constexpr int32_t Sentries = 2, Unknown = 255;
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  if (f.reading() || (r.Mode > 0 && r.Mode < Unknown))
    config("Mode", r.Mode, AnyCase(",ByPatrol,BySentry").readUnknownAs(Unknown).writeUnnamedAs(Sentries));
  config("TriggerMode", r.TriggerMode, r.TriggerModeNum,
         AnyCase("Unknown,NoPerson,Leave,Static,OutPersonLimit,NoMoving,OnTable").writeUnnamedAs(0));
  config.all("PersonLimit", r.PersonLimit);
}

template <class Rule> static Fields MapPost(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config.strict("MinDuration", r.MinDuration);
  config.strict("ReportInterval", r.ReportInterval);
  return config;
}

static void Map(Fields f, PatrolDetectionRule& r) {
  const Fields config = MapPost(f, r);
  config.orNull("SizeFilter", r.SizeFilter, r.HasSizeFilter);
  config.strict("PatrolTime", r.PatrolTime);
}

static bool Map(Fields f, TemplateRegion& r) {
  if (f.reading() && f.size() < 2) return false;
  Map(f, r.Points);
  return true;
}

static void Map(Fields f, OnDutyDetectionRule& r) {
  const Fields config = MapPost(f, r);
  config("TemplateRegion", r.TemplateRegion, r.TemplateRegionNum);
}

static void Map(Fields f, SleepDetectRule& r) { MapRegionRule(f, r); }
static void Map(Fields f, WalkAroundDetectRule& r) { MapRegionRule(f, r); }
static void Map(Fields f, PlayMobilephoneRule& r) { MapRegionRule(f, r)["SizeFilter"].create(); }

extern const Rows<RuleType> DutyRules = {
    {"LeaveDetection", TypeOf<LeaveDetectionRule>},     {"PatrolDetection", TypeOf<PatrolDetectionRule>},
    {"OnDutyDetection", TypeOf<OnDutyDetectionRule>},   {"SleepDetect", TypeOf<SleepDetectRule>},
    {"WalkAroundDetect", TypeOf<WalkAroundDetectRule>}, {"PlayMobilephone", TypeOf<PlayMobilephoneRule>},
};

}  // namespace Quorin
