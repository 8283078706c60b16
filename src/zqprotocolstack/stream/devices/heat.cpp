#include "zqprotocolstack/stream/devices/heat.h"

#include "config/media/thermometry.h"
#include "zqprotocolstack/events/devices/heat.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, HeatImagingTemperAlarmInfo& r) {
  MapSceneEvent(f, r);
  MapTemperatureAlarm(f, r);
  f("Coordinate", r.Coordinate);
  f("Channel", r.Channel);
  r.Edge = EdgeOf(f);
  MapFlatPoints(f["Coordinate"], r.Points, r.PointsNum);
}

static void Map(Fields f, FireWarningInfo& r) {
  MapEvent(f, r);
  f("PresetId", r.PresetId);
  r.Edge = EdgeOf(f);
  f("BoundingBox", r.BoundingBox);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("Temperature", r.Temperature);
  f("Distance", r.Distance);
  const Fields gps = f["GPS"];
  gps("Longitude", r.Longitude);
  gps("Latitude", r.Latitude);
  f("IsLeaveFireDetect", r.IsLeaveFireDetect);
}

static void Map(Fields f, BetweenRulesTemperDiffAlarm& r) {
  MapSceneEvent(f, r);
  f("Channel", r.Channel);
  f("AlarmCondition", r.AlarmCondition, AlarmConditionNames);
  f("RuleId1", r.RuleId1);
  f("RuleId2", r.RuleId2);
  f("DiffValue", r.DiffValue);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
}

static void MapSpot(Fields f, HotSpotWarning& r, const char* value) {
  MapEvent(f, r);
  f("Point", r.Point);
  f(value, r.Value);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
}
static void Map(Fields f, HotSpotWarning& r) { MapSpot(f, r, "HotSpotValue"); }
static void Map(Fields f, ColdSpotWarning& r) { MapSpot(f, r, "ColdSpotValue"); }

static void Map(Fields f, FireWarningDetails& r) {
  MapEvent(f, r);
  f("Info", r.Info, r.InfoNum);
}

extern const Rows<AlarmType> HeatAlarms = {
    {"HeatImagingTemper", TypeOf<HeatImagingTemperAlarmInfo>},
    {"FireWarning", TypeOf<FireWarningInfo>},
    {"BetweenRulesTemperDiffAlarm", TypeOf<BetweenRulesTemperDiffAlarm>},
    {"HotSpotWarning", TypeOf<HotSpotWarning>},
    {"ColdSpotWarning", TypeOf<ColdSpotWarning>},
    {"FireWarningInfo", TypeOf<FireWarningDetails>},
    {"InfraredTemperatureDetection", EventOnly<InfraredTemperatureDetection>},
};

}  // namespace Quorin::Stream
