// What rules about a region share: how their structures begin, and what their settings say of it.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

template <class Rule> Fields MapRegionEvent(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  return config;
}

struct PreservationRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t MinDuration;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};
static_assert(sizeof(PreservationRule) == 341468);
void Map(Fields f, PreservationRule& r);

// Two numbers, which are read only together.
template <class Number> void MapPair(Fields f, Number& first, Number& second) {
  if (f.reading() ? f.size() < 2 : f.isUnknown(&first)) return;
  Map(f[0], first);
  Map(f[1], second);
}

// The common members, and those that all of these rules have in "Config".
template <class Rule> Fields MapStereo(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  f("TrackEnable", r.TrackEnable);
  config("Sensitivity", r.Sensitivity);
  config("MaxHeight", r.MaxHeight);
  config("MinHeight", r.MinHeight);
  return config;
}

struct StereoRulePart {  // how their structures begin
  char Name[128];
  Bool Enable;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};

template <class Rule> Fields MapLastingStereo(Fields f, Rule& r) {
  const Fields config = MapStereo(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  return config;
}

struct StereoFallDetectionRule : StereoRulePart {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t MinDuration, ReportInterval, Sensitivity, MaxHeight, MinHeight;
  uint8_t Reserved[512];
};
static_assert(sizeof(StereoFallDetectionRule) == 342000);
void Map(Fields f, StereoFallDetectionRule& r);

Fields MapRegion(Fields f, auto& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  return config;
}

template <class Rule> Fields MapLasting(Fields f, Rule& r) {
  const Fields config = MapRegion(f, r);
  config("MinDuration", r.MinDuration);
  config("TrackDuration", r.TrackDuration);
  config("Sensitivity", r.Sensitivity);
  return config;
}

struct CityRulePart : RuleCommonPartB {  // how their structures begin
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};

void MapSentUnsigned(Fields config, const char* key, uint32_t& number);

struct ActivityAnalyseRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint8_t Reserved[4096];
};
static_assert(sizeof(ActivityAnalyseRule) == 345560);
void Map(Fields f, ActivityAnalyseRule& r);

template <class Rule> Fields MapBehaviour(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("MinDuration", r.MinDuration);
  config("Sensitivity", r.Sensitivity);
  return config;
}

template <class Rule> Fields MapSensitiveRegion(Fields f, Rule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("Sensitivity", r.Sensitivity);
  return config;
}

template <class Rule> void MapFiltered(Fields f, Rule& r) {
  const Fields config = MapSensitiveRegion(f, r);
  config("MinDuration", r.MinDuration);
  config("ReportInterval", r.ReportInterval);
  config("SizeFilter", r.SizeFilter, r.HasSizeFilter);
}

struct RegionRulePart : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};

template <size_t Gap> struct LaneRegionRule : RegionRulePart {
  uint8_t Reserved1[Gap];
  uint32_t MinDuration, ReportInterval;
  int32_t Sensitivity;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};

using NonMotorEntryingRule = LaneRegionRule<132>;
void Map(Fields f, NonMotorEntryingRule& r);

struct TrafficNonmotorDetectRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t MinDuration, Sensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficNonmotorDetectRule) == 345568);
void Map(Fields f, TrafficNonmotorDetectRule& r);

struct StreetDirtPart : RuleCommonPartC {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t Interval;  // CleanTime or AlarmInterval
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};

void MapDirt(Fields f, StreetDirtPart& r, const char* interval);

}  // namespace Quorin
