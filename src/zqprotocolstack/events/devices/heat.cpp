/*
 * Fills the records of thermal camera events from JSON. The two records of a measured temperature
 * rule share MapTemperatureAlarm from the header for the alarm and MapFlatPoints for the outline,
 * while the other events read their fields one by one. In every event's Map, MapEvent or
 * MapSceneEvent comes first. The table at the end joins event names to record types, and its
 * EventOnly row has no Map here.
 */
#include "zqprotocolstack/events/devices/heat.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, NET_FIREWARNING_INFO& r) {
  f("PresetId", r.PresetId);
  f("BoundingBox", r.BoundingBox);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("Temperature", r.Temperature);
  f("Distance", r.Distance);
  // Both objects use the same keys. GPS goes to the flat fields of the record and FiringGPS to the
  // nested struct, so neither overwrites the other.
  const Fields gps = f["GPS"], fire = f["FiringGPS"];
  gps("Longitude", r.Longitude);
  gps("Latitude", r.Latitude);
  // The same number is stored twice, as a float and as a double; the double keeps digits that the
  // float rounds away.
  gps("Altitude", r.Altitude);
  gps("Altitude", r.AltitudeEx);
  fire("Longitude", r.FiringGPS.Longitude);
  fire("Latitude", r.FiringGPS.Latitude);
  fire("Altitude", r.FiringGPS.Altitude);
  f.all("Postion", r.Postion);
  f("ThermoHFOV", r.ThermoHFOV);
  f("ThermoVFOV", r.ThermoVFOV);
  f("FSID", r.FSID);
  f.inRange("FireType", r.FireType, 0, 2, -1);
}

static void Map(Fields f, DEV_EVENT_FIREWARNING_INFO& r) {
  MapEvent(f, r);
  // This FSID belongs to the event as a whole; every entry of Info has one of its own.
  f("FSID", r.FSID);
  f("PicType", r.PicType, ",None,Overview,Detail");
  f("IsLeaveFireDetect", r.IsLeaveFireDetect);
  f("Info", r.Info, r.InfoNum);
}

static void Map(Fields f, DEV_EVENT_HOTSPOTWARNING_INFO& r) {
  MapEvent(f, r);
  f("Point", r.Point);
  f("HotSpotValue", r.HotSpotValue);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("Threshold", r.Threshold);
}

void MapFlatPoints(Fields f, Point16 (&points)[20], int32_t& count) {
  // Two numbers make a point, so an odd last number is dropped: 5 numbers give 2 points. The limit
  // of 20 keeps the loop inside the array, so 50 numbers give 20 points, not 25. An empty array
  // gives 0, and points from count onwards are not touched.
  count = f.size() / 2 < 20 ? f.size() / 2 : 20;
  for (int i = 0; i < count; ++i) points[i] = {int16_t(f[2 * i].asInt()), int16_t(f[2 * i + 1].asInt())};
}

static void Map(Fields f, DEV_EVENT_HEAT_IMAGING_TEMPER_INFO& r) {
  MapSceneEvent(f, r);
  MapTemperatureAlarm(f, r);
  // "Coordinate" is read twice: here as a single point, and below as the whole list of up to 20.
  f("Coordinate", r.FirstCoordinate);
  f("Channel", r.DataChannel);
  MapFlatPoints(f["Coordinate"], r.Coordinate, r.CoordinateNum);
  r.Kind = 1;
  f("Name", r.LongName);
  f("SlopePeriod", r.SlopePeriod);
  f("SlopeMutation", r.SlopeMutation);
}

static void Map(Fields f, DEV_EVENT_COLD_SPOT_WARNING_INFO& r) {
  MapEvent(f, r);
  f("Point", r.Point);
  f("ColdSpotValue", r.ColdSpotValue);
  f("TemperatureUnit", r.TemperatureUnit, ",Centigrade,Fahrenheit");
  f("Threshold", r.Threshold);
}

static void Map(Fields f, DEV_EVENT_HEAT_IMAGING_TEMPER_INFO_INFO& r) {
  MapSceneEvent(f, r);
  MapTemperatureAlarm(f, r);
  f("Channel", r.DataChannel);
  MapFlatPoints(f["Coordinate"], r.Coordinate, r.CoordinateNum);
  f("SlopePeriod", r.SlopePeriod);
  f("SlopeMutation", r.SlopeMutation);
}

// MapTemperatureAlarm can't be used here, since this record has no Threshold, SequenceNum or
// extreme values and the template would not compile. Its points are PointU16, which MapFlatPoints
// does not accept either.
static void Map(Fields f, DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO& r) {
  MapSceneEvent(f, r);
  f("Channel", r.DataChannel);
  f("AlarmId", r.AlarmId);
  f("Value", r.Value);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("Coordinate", r.Coordinate, r.CoordinateNum);
  f("AlarmCondition", r.AlarmCondition, AlarmConditionNames);
  f("Result", r.Result, RadiometryResultNames);
}

static void Map(Fields f, DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  f("Channel", r.DataChannel);
  f("AlarmCondition", r.AlarmCondition, AlarmConditionNames);
  // The unit stays text in this record, unlike the codes that the other Maps here store, so it has
  // to be compared as a string.
  f("TemperatureUnit", r.TemperatureUnit);
  f("RuleId1", r.RuleId1);
  f("RuleId2", r.RuleId2);
  f("DiffValue", r.DiffValue);
}

extern const Rows<EventType> HeatEvents = {
    {"FireWarning", TypeOf<DEV_EVENT_FIREWARNING_INFO>},
    {"HotSpotWarning", TypeOf<DEV_EVENT_HOTSPOTWARNING_INFO>},
    {"HeatImagingTemper", TypeOf<DEV_EVENT_HEAT_IMAGING_TEMPER_INFO>},
    {"ColdSpotWarning", TypeOf<DEV_EVENT_COLD_SPOT_WARNING_INFO>},
    {"HeatImagingTemperInfo", TypeOf<DEV_EVENT_HEAT_IMAGING_TEMPER_INFO_INFO>},
    {"PreHeatImagingTemper", TypeOf<DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO>},
    {"BetweenRulesTemperDiffAlarm", TypeOf<DEV_EVENT_BETWEEN_RULES_TEMPER_DIFF_ALARM_INFO>},
    {"InfraredTemperatureDetection", EventOnly<DEV_EVENT_INFRARED_TEMPERATURE_DETECTION_INFO>},
};

}  // namespace Quorin
