// What rules about a region share: how their structures begin, and what their settings say of it.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

template <class Head, class Count = int32_t> struct RegionRule : Head {
  Count DetectRegionNum;
  RegionPoint DetectRegion[20];
};

// As MapSettings, for rules that send null when there is no region.
template <class Rule> Fields MapRegionRule(Fields f, Rule& r) {
  const Fields config = MapSettings(f, r);
  config["DetectRegion"].create();
  return config;
}

struct StereoRulePart {  // how rules of cameras with two lenses begin
  char Name[128];
  Bool Enable;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};

struct PreservationRule {  // also "ElectroSparkDetection", and the beginning of some others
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
inline void Map(Fields f, PreservationRule& r) { MapSettings(f, r); }

}  // namespace Quorin
