#include "zqprotocolstack/stream/water.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/inspection/water_data.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

constexpr Names EventTypeNames = ",Real,Alarm";

static void Map(Fields f, WaterSpeedDetection::Place& r) {
  f("Speed", r.Speed);
  f("Distance", r.Distance);
  f("StartPoint", r.StartPoint);
  f("EndPoint", r.EndPoint);
  f.all("PhysicalCoordinates", r.PhysicalCoordinates);
}
void Map(Fields f, WaterSpeedDetection& r) {
  MapEvent(f, r);
  f("EventType", r.EventType, EventTypeNames);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("WaterSpeed", r.WaterSpeed, r.WaterSpeedNum);
  f.inRange("Status", r.Status, 1, 3, 0);
  f("OriginalImage", r.OriginalImage);
  f("SceneImage", r.SceneImage);
  f["WaterFlow"]("Value", r.Value);
  f["WaterFlow"]("SecSpeedValue", r.SecSpeedValue);
}

void Map(Fields f, WaterLevelDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("ObjectUUID", r.ObjectUUID);
  f("EventType", r.EventType, EventTypeNames);
  f("Status", r.Status);
  const Fields ruler = f["WaterRuler"];
  ruler("RulerColor", r.WaterRuler.RulerColor, "Other,Blue,Red");
  ruler("RulerNum", r.WaterRuler.RulerNum);
  ruler("WaterLevel", r.WaterRuler.WaterLevel);
  ruler("HighLevel", r.WaterRuler.HighLevel);
  ruler("LowLevel", r.WaterRuler.LowLevel);
  f("Manual", r.Manual);
  f("ChannelName", r.ChannelName);
  f("DetectMethod", r.DetectMethod);
}

void Map(Fields f, FloatingObjectDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("ExistFloatingObject", r.ExistFloatingObject);
  f("EventType", r.EventType, EventTypeNames);
  f("CurrentRatio", r.CurrentRatio);
  f("AlarmThreshold", r.AlarmThreshold);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, WaterQualityDetection& r) {
  MapEvent(f, r);
  f("UploadInfo", r.UploadInfo);
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, WaterDataTypeNames);
}

void Map(Fields f, RainFallMsg& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("EventType", r.EventType, EventTypeNames);
  f("RainLevel", r.RainLevel);
  f.inRange("Status", r.Status, 1, 2, 0);
}

extern const Rows<AlarmType> WaterAlarms = {
    {13378, TypeOf<FloatingObjectDetection>}, {13379, TypeOf<WaterLevelDetection>},   {13445, TypeOf<RainFallMsg>},
    {13455, TypeOf<WaterSpeedDetection>},     {13467, TypeOf<WaterQualityDetection>},
};

}  // namespace Quorin::Stream
