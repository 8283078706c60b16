/*
 * Fills the records of fire, smoke, flame, fire equipment and fire passage events from JSON.
 * FireEvents leads from an event name or numeric code to the record type, whose Map overload does
 * the reading. Each overload first calls a shared mapping, MapSceneEvent, MapEvent or
 * MapViolation, and then adds its own keys. Fire and smoke share a further step, MapFire, for the
 * keys they have in common.
 */
#include "zqprotocolstack/events/works/fire.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// A template because the fire and smoke records are different types with equally named fields.
template <class T> static void MapFire(Fields f, T& r) {
  MapSceneEvent(f, r);
  f.ifPresent("Vehicle", r.Vehicle);
  // The limits are inclusive and the last argument replaces a number outside them. Since 0 is a
  // valid trigger type, -1 marks the unusable case: 2 stays 2, while 3 becomes -1.
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
}

static void Map(Fields f, DEV_EVENT_FIRE_INFO& r) {
  MapFire(f, r);
  // The test also stores its result in HasPosition, so a reader can tell a position of zeros from
  // a missing one.
  if (f.has("Position", r.HasPosition)) f.all("Position", r.Position);
  f.ifPresent("Object", r.FullObject);
  f["Custom"]("GPS", r.GPS);
}

static void Map(Fields f, DEV_EVENT_SMOKE_INFO& r) {
  MapFire(f, r);
  f("RuleID", r.Common.RuleID);
  // Two spellings of the key are accepted. The correct one takes precedence, and the other is
  // tried when it is absent.
  f.exactly(f.has("Position") ? "Position" : "Postion", r.Position);
  f("GPS", r.GPS);
  f("SmokeColor", r.SmokeColor, r.SmokeColorNum, ",White,Black,Red,Yellow,Other");
  // Smoke keeps two positions apart: the top-level "GPS" in GPS and the one inside "Custom" in
  // CustomGPS. The fire record has the latter in its GPS field.
  f["Custom"]("GPS", r.CustomGPS);
}

static void Map(Fields f, DEV_EVENT_FIRE_DOOR_DETECTION_INFO& r) {
  MapEvent(f, r);
  // This overload starts from MapEvent and not from MapSceneEvent, so the class, object and scene
  // image are read explicitly.
  f("Class", r.Class, RuleClassNames);
  // Valid states start at 1, which leaves 0 for a number out of range; a 3 is stored as 0.
  f.inRange("FireDoorStatus", r.FireDoorStatus, 1, 2, 0);
  f.ifPresent("Object", r.Object);
  f("SceneImage", r.SceneImage);
}

static void Map(Fields f, DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO::Fitting& r) {
  f("Category", r.Category, EquipmentNames);
  f("Num", r.Num);
}

static void Map(Fields f, DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f.ifPresent("Object", r.Object);
  f("SceneImage", r.SceneImage);
  f["ObjectInfo"]("AlertNum", r.AlertNum);
  f["ObjectInfo"]("CategoryInfo", r.CategoryInfo, r.CategoryInfoNum);
}

static void Map(Fields f, DEV_EVENT_FLAME_EXTINGUISH_INFO& r) {
  MapEvent(f, r);
  f("PresetId", r.PresetId);
  f("ObjectId", r.ObjectId);
  f("GPS", r.GPS);
  f.all("Position", r.Position);
  f("ThermoHFOV", r.ThermoHFOV);
  f("ThermoVFOV", r.ThermoVFOV);
  f("LocaleTime", r.LocaleTime);
}

// Reads the same keys as the extinguished-flame event, plus the bounding box and the temperature.
static void Map(Fields f, DEV_EVENT_FLAME_OVER_SIZE_INFO& r) {
  MapEvent(f, r);
  f("PresetId", r.PresetId);
  f("ObjectId", r.ObjectId);
  f("BoundingBox", r.BoundingBox);
  f("GPS", r.GPS);
  f.all("Position", r.Position);
  f("ThermoHFOV", r.ThermoHFOV);
  f("ThermoVFOV", r.ThermoVFOV);
  f("LocaleTime", r.LocaleTime);
  f("Temperature", r.Temperature);
}

static void Map(Fields f, DEV_EVENT_QY_FIRE_DETECTION_INFO& r) {
  MapViolation(f, r);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f.exactly("PtzPosition", r.PtzPosition);
  f.exactly("Distance", r.Distance);
}

static void Map(Fields f, DEV_EVENT_QY_SMOG_DETECTION_INFO& r) {
  MapViolation(f, r);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Preset 0 counts as no preset, so its name is wiped over the full array. This has to come after
  // MapSceneEvent, or a name filled in there would remain.
  if (!r.PresetID) std::memset(r.PresetName, 0, sizeof r.PresetName);
  f.inRange("Level", r.Level, 0, 2, -1);
}

static void Map(Fields f, DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  if (!r.PresetID) std::memset(r.PresetName, 0, sizeof r.PresetName);
  f("AlarmNum", r.AlarmNum);
  // A plain 0 is a valid answer, so anything other than 0 or 1 is stored as -1.
  f.inRange("PreAlarm", r.PreAlarm, 0, 1, -1);
  f("ParkingDuration", r.ParkingDuration);
  f.exactly("Position", r.Position);
}

// A key may be a name or a number; the last four events are found by their numeric codes.
extern const Rows<EventType> FireEvents = {
    {"FireDetection", TypeOf<DEV_EVENT_FIRE_INFO>},
    {"SmokeDetection", TypeOf<DEV_EVENT_SMOKE_INFO>},
    {"FireDoorDetection", TypeOf<DEV_EVENT_FIRE_DOOR_DETECTION_INFO>},
    {"FireExtinguisherDetection", TypeOf<DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO>},
    {"FireAwayFromManDetection", SceneOnly<DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO>},
    {"FlameExtinguish", TypeOf<DEV_EVENT_FLAME_EXTINGUISH_INFO>},
    {"FlameOverSize", TypeOf<DEV_EVENT_FLAME_OVER_SIZE_INFO>},
    {"FlameUnderSize", TypeOf<DEV_EVENT_FLAME_UNDER_SIZE_INFO>},
    {0x1000001, TypeOf<DEV_EVENT_QY_FIRE_DETECTION_INFO>},
    {0x1000002, TypeOf<DEV_EVENT_QY_SMOG_DETECTION_INFO>},
    {0x1000003, TypeOf<DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO>},
    {0x1000004, TypeOf<DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO>},
};

}  // namespace Quorin
