#include "config/traffic/radar.h"

#include <cstring>

#include "Texts/dictionary.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, RadarSpeedConfig& r) {
  f("Angle", r.Angle);
  f("LowSpeedTrigger", r.LowSpeedTrigger);
  f("SpeedLimitForSize", r.SpeedLimitForSize);
  f("Name", r.Name);
  f("Sensitivity", r.Sensitivity);
  f("DetectMode", r.DetectMode, -1);
  f.all("SmallCarTriggerSpeed", r.SmallCar.Trigger);
  f.all("SmallCarSpeedLimit", r.SmallCar.Limit);
  if (f.writing() && !r.SpeedLimitForSize) return;
  f.all("MediumCarTriggerSpeed", r.MediumCar.Trigger);
  f.all("MediumCarSpeedLimit", r.MediumCar.Limit);
  f.all("BigCarTriggerSpeed", r.BigCar.Trigger);
  f.all("BigCarSpeedLimit", r.BigCar.Limit);
}

static void Map(Fields f, RadarSpeedMeasureConfig& r) {
  f("SpeedMeasureLimit", r.SpeedMeasureLimit);
  f("SpeedUpperLimit", r.SpeedUpperLimit);
}

static void Map(Fields f, TrafficSnapMosaicConfig& r) {
  f("Enable", r.Enable);
  f("PicCompressRate", r.PicCompressRate);
  f("UploadNormalSnap", r.UploadNormalSnap);
}

static void Map(Fields f, SnapshotRuleEntry& r) {
  const Fields type = f["RuleType"], types = f["SnapShotType"];
  if (f.reading()) {
    r.RuleType = int32_t(EventTypeNameToCode(type.asText()));
    if (!r.RuleType) r.RuleType = -1;
  } else if (r.RuleType != -1) {
    const char* name = EventTypeCodeToName(uint32_t(r.RuleType));
    const bool hasNoName = std::strcmp(name, "All") == 0;  // some event types have only a name for their rules
    type.store(hasNoName ? GetRuleTypeName(uint32_t(r.RuleType)) : name);
  }
  f("RepeatInterval", r.RepeatInterval);
  for (int i = 0; i < 4; ++i) types[i].name(r.SnapShotTypes[i], ",Near,Far");
  f.all("SingleInterval", r.SingleIntervals);
}
static void Map(Fields f, PresetSnapshotEntry& r) {
  f("PresetID", r.PresetID);
  f("SnapShotWithRule", r.Rules, r.RuleNum);
}
static void Map(Fields f, SceneSnapShotWithRuleConfig& r) {
  f.createList();
  f.list(r.Presets, r.PresetNum);
}

extern const Rows<Command> RadarCommands = {
    TableRow<RadarSpeedConfig>("TarvoRadar", Holds::Many),
    TableRow<RadarSpeedMeasureConfig>("RadarSpeedMeasure"),
    TableRow<TrafficSnapMosaicConfig>("TrafficSnapMosaic", Holds::Many),
    TableRow<SceneSnapShotWithRuleConfig>("SceneSnapShotWithRule"),
};

}  // namespace Quorin
