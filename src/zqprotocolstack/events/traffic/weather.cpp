#include "zqprotocolstack/events/traffic/weather.h"

#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_FOG_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
  f("EventType", r.EventType, ",Real,Alarm");
  f["Fog"]("FogLevel", r.FogLevel, ",No,Blue,Yellow,Orange,Red");
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO& r) {
  MapTriggeredEvent(f, r);
  f("Visibility", r.Visibility);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO& r) {
  MapEvent(f, r);
  f.inRange("RoadLevel", r.RoadLevel, 0, 6, -1);
  f("DamageArea", r.DamageArea);
  f("DamageLength", r.DamageLength);
  f("PileID", r.PileID);
  f("PileDistance", r.PileDistance);
  f("PileName", r.PileName);
  f("LineName", r.LineName);
  f("RoadAttribute", r.RoadAttribute);
}

static void Map(Fields f, DEV_EVENT_GREEN_BELT_INFO& r) {
  MapEvent(f, r);
  f("Ratio", r.Ratio);
}

static void Map(Fields f, DEV_EVENT_ROAD_DAMAGE_INFO& r) {
  MapSceneEvent(f, r);
  if (r.ObjectsNum > 64) r.ObjectsNum = 64;
}

static void Map(Fields f, DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ObjectType", r.ObjectType);
  f("PresetId", r.PresetId);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO::Facility& r) {
  f("BoundingBox", r.BoundingBox);
  f("ObjectID", r.ObjectID);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO& r) {
  MapSceneEvent(f, r);
  f.plusOne("PictureType", r.PictureType);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO::Collapse& r) {
  f("BoundingBox", r.BoundingBox);
  f("ObjectID", r.ObjectID);
}

static void Map(Fields f, DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO& r) {
  MapSceneEvent(f, r);
  f("PictureType", r.PictureType, -1);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DisasterRegion", r.DisasterRegion, r.DisasterRegionNum);
  f("PresetId", r.PresetId);
  f("ObjectType", r.ObjectType);
}

extern const Rows<EventType> WeatherEvents = {
    {"FogDetection", TypeOf<DEV_EVENT_FOG_DETECTION_INFO>},
    {"TrafficVisibilityDetect", TypeOf<DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO>},
    {"RoadConditionsDetection", TypeOf<DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO>},
    {"GreenBelt", TypeOf<DEV_EVENT_GREEN_BELT_INFO>},
    {"RoadDamage", TypeOf<DEV_EVENT_ROAD_DAMAGE_INFO>},
    {"TrafficRainDetection", SceneOnly<DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO>},
    {"TrafficSnowDetection", SceneOnly<DEV_EVENT_TRAFFIC_SNOW_DETECTION_INFO>},
    {"TrafficFogDetection", SceneOnly<DEV_EVENT_TRAFFIC_FOG_DETECTION_INFO>},
    {"NaturalDisasterDetection", TypeOf<DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO>},
    {"TrafficFacilitiesAbnormal", TypeOf<DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO>},
    {"RoadSurfaceCollapse", TypeOf<DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO>},
    {"HighwayDisasterDetection", TypeOf<DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO>},
};

}  // namespace Quorin
