#include "config/rules/scenes/crossings.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, EnableTimeRange& r) {
  f("StartTime", r.StartTime);
  f("StopTime", r.StopTime);
  f("Enable", r.Enable);
}

template <class Rule> static void MapRemote(Fields f, Rule& r) {
  MapRuleHandler(f, "RemoteEventHandler", r.RemoteEventHandler, r.RemoteTimeSection);
  if (f.writing() && RuleOf(f).withHandler) {
    if (r.TimeSectionNull) f["EventHandler"]["TimeSection"].storeNull();
    if (r.RemoteTimeSectionNull) f["RemoteEventHandler"]["TimeSection"].storeNull();
  }
  f["Config"]("FeatureEnable", r.FeatureEnable);
  f["Config"].orNull("AbsoluteTime", r.AbsoluteTime, r.AbsoluteTimeNum);
}

static void Map(Fields f, CrossLineDetectionRule& r) {
  MapLineCrossing(f, r);
  MapRemote(f, r);
}

static void Map(Fields f, CrossRegionDetectionRule& r) {
  f["Config"]["Action"].createList();
  MapRegionCrossing(f, r)("AlarmType", r.AlarmType, ",Alarm,Warning,Shield");
  MapRemote(f, r);
}

static void Map(Fields f, CrossFenceDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config("Direction", r.Direction, AnyCase("LeftToRight,RightToLeft,Both").omitUnnamed());
  config.orNull("UpstairsLine", r.UpstairsLine, r.UpstairsLineNum);
  config.orNull("DownstairsLine", r.DownstairsLine, r.DownstairsLineNum);
}

static void MapDirection(Fields config, int32_t& direction, Names names) {
  if (config.reading() || direction) config("Direction", direction, names);
}

static void Map(Fields f, MoveSpeedFilter& r) {
  f("Enable", r.Enable);
  f("SpeedLimitType", r.SpeedLimitType, ",SpeedBelow,SpeedAbove,SpeedEqual");
  f("SpeedValue", r.SpeedValue);
}

static void Map(Fields f, RadarObjectFilter& r) {
  constexpr Names types = ",Human,Vehicle";
  if (f.reading()) {
    f("Type", r.Type, r.TypeNum, types);
  } else {  // writing skips unknown types, whose code is 0
    int32_t known[16];
    int32_t* const end = r.Type + std::min(uint32_t(r.TypeNum), 16u);
    int32_t count = int32_t(std::remove_copy(r.Type + 0, end, known + 0, 0) - known);
    f("Type", known, count, types);
  }
  f("MoveSpeedFilter", r.MoveSpeedFilter);
}

static void Map(Fields f, RadarLineDetectionRule& r) {
  const Fields config = MapSettings(f, r);
  config["SizeFilter"].create();
  config.orNull("DetectLine", r.DetectLine, r.DetectLineNum);
  config("ObjectFilter", r.ObjectFilter);
  MapDirection(config, r.Direction, ",LeftToRight,RightToLeft,Both");
}

static void Map(Fields f, RadarRegionDetectionRule& r) {
  const Fields config = MapRegionRule(f, r);
  config["SizeFilter"].create();
  config("ObjectFilter", r.ObjectFilter);
  MapDirection(config, r.Direction, ",Enter,Leave,Both");
  if (f.reading() || r.AlarmType) config("AlarmType", r.AlarmType, ",Alarm,Warning,Shield");
  config("Action", r.Action, r.ActionNum, Names(",Appear,Disappear,Inside,Cross"));
}

extern const Rows<RuleType> CrossingRules = {
    {"CrossLineDetection", TypeOf<CrossLineDetectionRule>},
    {"CrossRegionDetection", TypeOf<CrossRegionDetectionRule>},
    {"CrossFenceDetection", TypeOf<CrossFenceDetectionRule>},
    {"RadarLineDetection", TypeOf<RadarLineDetectionRule>},
    {"RadarRegionDetection", TypeOf<RadarRegionDetectionRule>},
};

}  // namespace Quorin
