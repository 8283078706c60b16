/*
 * Reads the JSON of alarms about water, rain, animals and grain into fixed records. Each Map
 * starts with MapEvent or MapSceneEvent for the common part and then reads its own keys, while the
 * small Map overloads for Group and Place serve the entries of a list. Names become codes through
 * comma-separated lists, and numbers outside their range fall back to 0. WaterAlarms ties the
 * event names to the records.
 */
#include "zqprotocolstack/stream/places/water.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// The leading comma leaves place 0 empty, so "Real" gives 1 and "Alarm" gives 2. Four Map
// functions share this list, so a change in its order changes all of their codes.
constexpr Names EventTypeNames = ",Real,Alarm";

static void Map(Fields f, FloatingObjectDetection& r) {
  MapSceneEvent(f, r);
  f("ExistFloatingObject", r.ExistFloatingObject);
  f("EventType", r.EventType, EventTypeNames);
  f("CurrentRatio", r.CurrentRatio);
  f("AlarmThreshold", r.AlarmThreshold);
}

static void Map(Fields f, WaterLevelDetection& r) {
  MapSceneEvent(f, r);
  f("ObjectUUID", r.ObjectUUID);
  f("EventType", r.EventType, EventTypeNames);
  f("Status", r.Status);
  f("WaterRuler", r.WaterRuler);
  f("Manual", r.Manual);
  f("ChannelName", r.ChannelName);
  f("DetectMethod", r.DetectMethod);
}

static void Map(Fields f, BreedDetection& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  f("Class", r.Class, RuleClassNames);
  f("BreedStallNum", r.BreedStallNum);
  f("Objects", r.Objects, r.ObjectsNum);
  f("BreedStallTemp", r.BreedStallTemp);
}

static void Map(Fields f, RainFallMsg& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("EventType", r.EventType, EventTypeNames);
  f("RainLevel", r.RainLevel);
  // 1 and 2 are kept; a 3 gives 0, as does a missing status.
  f.inRange("Status", r.Status, 1, 2, 0);
}

// Reads one entry of ObjectList; the Map for AnimalDetection below relies on this overload.
static void Map(Fields f, AnimalDetection::Group& r) {
  f("BoundingBox", r.BoundingBox);
  f("Point", r.Point);
  f("ObjectID", r.ObjectID);
  f("ObjectNumber", r.ObjectNumber);
}
static void Map(Fields f, AnimalDetection& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  // The record has no image struct; just the offset and length are lifted out of SceneImage to its
  // top level.
  f["SceneImage"]("Offset", r.Offset);
  f["SceneImage"]("Length", r.Length);
  const Fields animals = f["ObjectsStatistics"];
  animals("AnimalsAmount", r.AnimalsAmount);
  // Two limits apply: the sent amount and the 32 places of AnimalTypes. With an amount of 40 the
  // loop fills entries 0 to 31 and AnimalsAmount stays 40, so readers have to apply the limit of
  // 32 again. The index is below 32, so the cast to int loses nothing.
  for (uint32_t i = 0; i < r.AnimalsAmount && i < 32; ++i) Map(animals["AnimalTypes"][int(i)], r.AnimalTypes[i]);
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
  f("ObjectList", r.ObjectList, r.ObjectListNum);
}

static void Map(Fields f, WaterSpeedDetection::Place& r) {
  f("Speed", r.Speed);
  f("Distance", r.Distance);
  f("StartPoint", r.StartPoint);
  f("EndPoint", r.EndPoint);
  // Fills a fixed array of three floats; unlike WaterSpeed, it has no count beside it.
  f.all("PhysicalCoordinates", r.PhysicalCoordinates);
}
static void Map(Fields f, WaterSpeedDetection& r) {
  MapSceneEvent(f, r);
  f("EventType", r.EventType, EventTypeNames);
  f("WaterSpeed", r.WaterSpeed, r.WaterSpeedNum);
  f.inRange("Status", r.Status, 1, 3, 0);
  f("OriginalImage", r.OriginalImage);
  // Value and SecSpeedValue come from the nested WaterFlow object but are stored at the top level
  // of the record.
  f["WaterFlow"]("Value", r.Value);
  f["WaterFlow"]("SecSpeedValue", r.SecSpeedValue);
}

static void Map(Fields f, WaterQualityDetection& r) {
  MapEvent(f, r);
  f("UploadInfo", r.UploadInfo);
  // The JSON sends a list of names; each is stored as its code in WaterDataTypeNames, with the
  // length in AlarmTypeNum.
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, WaterDataTypeNames);
}

static void Map(Fields f, HumanAnimalCoexistence& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("RuleId", r.RuleId);
  f("PresetID", r.PresetID);
  // 0 is both a valid type and the fallback, so a sent 3 ends up the same as a sent 0.
  f.inRange("AlarmType", r.AlarmType, 0, 2, 0);
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
}

static void Map(Fields f, GrainHeightDetection& r) {
  MapSceneEvent(f, r);
  f("Value", r.Value);
  // Read as a plain number, not through EventTypeNames as in the water alarms above.
  f("EventType", r.EventType);
}

// The last three rows use EventOnly, as their records have no fields beyond the header and
// Reserved. If one gains a field of its own, it needs a Map and TypeOf.
extern const Rows<AlarmType> WaterAlarms = {
    {"FloatingObjectDetection", TypeOf<FloatingObjectDetection>},
    {"WaterLevelDetection", TypeOf<WaterLevelDetection>},
    {"BreedDetection", TypeOf<BreedDetection>},
    {"RainFallMsg", TypeOf<RainFallMsg>},
    {"AnimalDetection", TypeOf<AnimalDetection>},
    {"WaterSpeedDetection", TypeOf<WaterSpeedDetection>},
    {"WaterQualityDetection", TypeOf<WaterQualityDetection>},
    {"HumanAnimalCoexistence", TypeOf<HumanAnimalCoexistence>},
    {"GrainHeightDetection", TypeOf<GrainHeightDetection>},
    {"LowWaterLevelAlarm", EventOnly<LowWaterLevelAlarm>},
    {"NoWater", EventOnly<NoWater>},
    {"CompleteFillWater", EventOnly<CompleteFillWater>},
};

}  // namespace Quorin::Stream
