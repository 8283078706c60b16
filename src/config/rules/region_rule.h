// What many analysis rules have in common, above all those that watch a region: the first members of their structs, and
// a function that maps them.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

template <class Head, class Count = int32_t> struct RegionRule : Head {
  Count DetectRegionNum;
  RegionPoint DetectRegion[20];
};

// Like MapSettings, but writes "DetectRegion" as null if there is no region.
template <class Rule> Fields MapRegionRule(Fields f, Rule& r) {
  const Fields config = MapSettings(f, r);
  config["DetectRegion"].create();
  return config;
}

struct StereoRulePart {  // the first members of many rules for stereo cameras
  char Name[128];
  Bool Enable;
  Bool8 TrackEnable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};

struct PreservationRule {  // also for "ElectroSparkDetection", and the first members of some other rules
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
