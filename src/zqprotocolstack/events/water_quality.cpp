#include "zqprotocolstack/events/water_quality.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

constexpr Names WaterColorNames =
    ",Black,Red,Green,Yellow,Silver,Gray,White,Maroon,Purple,Fuchsia,Lime,Olive,Navy,Blue,Teal,Aqua,Orange,Pink,Brown,"
    "Darkviolet,Dimgray,Whitesmoke,Darkorange,Mistyrose,Tomato,Gold,Darkolivegreen,Chartreuse,Greenyellow,Forestgreen,"
    "Seagreen,Deepskyblue,Cyan,Lightgreen,Orangered";

void Map(Fields f, DEV_EVENT_SEWAGE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UTC", r.UTCSeconds);
  f("OriginalImage", r.OriginalImage);
}

void Map(Fields f, DEV_EVENT_WATER_COLOR_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UTC", r.UTCSeconds);
  f("WaterColor", r.WaterColor, WaterColorNames);
  f("OriginalImage", r.OriginalImage);
}

static void Map(Fields f, DEV_EVENT_WATER_SPEED_DETECTION_INFO::Flow& r) {
  f("Speed", r.Speed);
  f("Distance", r.Distance);
  f("StartPoint", r.StartPoint);
  f("EndPoint", r.EndPoint);
  f.all("PhysicalCoordinates", r.PhysicalCoordinates);
}

void Map(Fields f, DEV_EVENT_WATER_SPEED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("EventType", r.EventType, ",Real,Alarm");
  f("WaterSpeed", r.WaterSpeed, r.WaterSpeedNum);
  f.inRange("Status", r.Status, 1, 3, 0);
  f("OriginalImage", r.OriginalImage);
}

void Map(Fields f, DEV_EVENT_SPRAY_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("EventType", r.EventType);
  f("FluidType", r.FluidType);
}

void Map(Fields f, DEV_EVENT_LEAKAGE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Ratio", r.Ratio);
  f("Image", r.Image, r.ImageNum);
}

void Map(Fields f, DEV_EVENT_FISHING_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_DRAINING_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_GAS_TANK_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  if (!f.has("Object")) r.Object = r.Objects[0];
  else if (!f.has("Objects")) r.Objects[0] = r.Object, r.ObjectsNum = 1;
  f.inRange("Level", r.Level, 0, 2, -1);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_WATERLOGGED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("AlarmRatio", r.AlarmRatio);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

void Map(Fields f, DEV_EVENT_WADING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectRegion", r.WholeRegion, r.WholeRegionNum);
  f("AlarmRatio", r.AlarmRatio);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f("AlarmStatus", r.AlarmStatus);
}

void Map(Fields f, DEV_EVENT_GAS_CLOUD_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
}

extern const Rows<EventType> WaterQualityEvents = {
    {866, TypeOf<DEV_EVENT_SEWAGE_DETECTION_INFO>},       {867, TypeOf<DEV_EVENT_WATER_COLOR_DETECTION_INFO>},
    {891, TypeOf<DEV_EVENT_WATER_SPEED_DETECTION_INFO>},  {904, TypeOf<DEV_EVENT_SPRAY_DETECT_INFO>},
    {910, TypeOf<DEV_EVENT_LEAKAGE_DETECTION_INFO>},      {912, TypeOf<DEV_EVENT_FISHING_DETECTION_INFO>},
    {1031, TypeOf<DEV_EVENT_DRAINING_DETECTION_INFO>},    {1069, TypeOf<DEV_EVENT_GAS_TANK_DETECTION_INFO>},
    {1130, TypeOf<DEV_EVENT_WATERLOGGED_DETECTION_INFO>}, {1135, TypeOf<DEV_EVENT_WADING_DETECTION_INFO>},
    {1212, TypeOf<DEV_EVENT_GAS_CLOUD_DETECTION_INFO>},
};

}  // namespace Quorin
