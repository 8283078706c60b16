#include "config/traffic/radar.h"

#include "config/command.h"
#include "zqprotocolstack/events/dictionary.h"

namespace Quorin {

// The low speeds count only where a low speed triggers.
static void MapSpeeds(Fields trigger, Fields limit, RadarSpeeds& r, bool lowTrigger, bool lowLimit) {
  if (lowTrigger) Map(trigger[0], r.Trigger[0]);
  if (lowLimit) Map(limit[0], r.Limit[0]);
  Map(trigger[1], r.Trigger[1]);
  Map(limit[1], r.Limit[1]);
}

static void Map(Fields f, RadarSpeedConfig& r) {
  f("Angle", r.Angle);
  f("LowSpeedTrigger", r.LowSpeedTrigger);
  f("SpeedLimitForSize", r.SpeedLimitForSize);
  f("Name", r.Name);
  f("Sensitivity", r.Sensitivity);
  f("DetectMode", r.DetectMode, -1);
  const bool low = r.LowSpeedTrigger;
  MapSpeeds(f["SmallCarTriggerSpeed"], f["SmallCarSpeedLimit"], r.SmallCar, low, low);
  if (!r.SpeedLimitForSize) return;
  MapSpeeds(f["MediumCarTriggerSpeed"], f["MediumCarSpeedLimit"], r.MediumCar, false, low);
  MapSpeeds(f["BigCarTriggerSpeed"], f["BigCarSpeedLimit"], r.BigCar, false, low);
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
  if (f.reading()) r.RuleType = int32_t(EventTypeNameToCode(type.asText()));
  else type.store(EventTypeCodeToName(uint32_t(r.RuleType)));
  f("RepeatInterval", r.RepeatInterval);
  for (int i = 0; i < 4; ++i) types[i].name(r.SnapShotTypes[i], ",Near,Far");
  f.all("SingleInterval", r.SingleIntervals);
}
static void Map(Fields f, PresetSnapshotEntry& r) {
  f("PresetID", r.PresetID);
  f("SnapShotWithRule", r.Rules, r.RuleNum);
}
static void Map(Fields f, SceneSnapShotWithRuleConfig& r) { f.list(r.Presets, r.PresetNum); }

extern const Rows<Command> RadarCommands = {
    TableRow<RadarSpeedConfig>("TarvoRadar", Holds::Many),
    TableRow<RadarSpeedMeasureConfig>("RadarSpeedMeasure"),
    TableRow<TrafficSnapMosaicConfig>("TrafficSnapMosaic", Holds::Many),
    TableRow<SceneSnapShotWithRuleConfig>("SceneSnapShotWithRule"),
};

}  // namespace Quorin
