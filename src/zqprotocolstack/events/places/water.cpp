#include "zqprotocolstack/events/places/water.h"

namespace Quorin {

template <class T> static void MapSurface(Fields f, T& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  if constexpr (requires { r.EventType; }) f("EventType", r.EventType, ",Real,Alarm");
  if constexpr (requires { r.OriginalImage; }) f("OriginalImage", r.OriginalImage);
}

static void Map(Fields f, DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO& r) {
  MapSurface(f, r);
  f("ExistFloatingObject", r.ExistFloatingObject);
  f("CurrentRatio", r.CurrentRatio);
  f("AlarmThreshold", r.AlarmThreshold);
  f["Mask"]("ColNum", r.Mask.ColNum);
  f["Mask"]("Offset", r.Mask.Offset);
  f["Mask"]("Length", r.Mask.Length);
  f("DetectSenceType", r.DetectSenceType, ",Nomal,Bubble");
}

static void Map(Fields f, DEV_EVENT_SHIP_DETECTION_INFO& r) {
  MapSurface(f, r);
  f("Direction", r.Direction, ",Enter,Leave,Appear,Disappear");
  f("Action", r.ShipAction, ",Inside,Cross,Appear,Disappear");
  f("Track", r.Track);
  if (!f.has("Object")) f("Object", r.Object);  // sets the defaults of its members: some are not 0
  f("ExistShip", r.ExistShip);
}

void Map(Fields f, WaterRuler& r) {
  f("RulerColor", r.RulerColor, "Other,Blue,Red");
  f("RulerNum", r.RulerNum);
  f("WaterLevel", r.WaterLevel);
  f("HighLevel", r.HighLevel);
  f("LowLevel", r.LowLevel);
}

static void Map(Fields f, DEV_EVENT_WATER_LEVEL_DETECTION_INFO& r) {
  MapSurface(f, r);
  f("ObjectUUID", r.ObjectUUID);
  f("Status", r.Status);
  f("WaterRuler", r.WaterRuler);
  f("Manual", r.Manual);
  f("ChannelName", r.ChannelName);
  f("DetectMethod", r.DetectMethod);
  f("AlarmLevel", r.AlarmLevel);
}

void Map(Fields f, DEV_EVENT_WATER_STAGE_MONITOR_INFO& r) {
  MapSceneEvent(f, r);
  f.upTo("SceneType", r.SceneType, 4);
  f("Mark", r.Mark);
  f("CrossPoint", r.CrossPoint);
  f["Mask"]("ColNum", r.Mask.ColNum);
  f["Mask"]("Offset", r.Mask.Offset);
  f["Mask"]("Length", r.Mask.Length);
}

static void Map(Fields f, DEV_EVENT_SEWAGE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UTC", r.UTCSeconds);
  f("OriginalImage", r.OriginalImage);
}

static void Map(Fields f, DEV_EVENT_WATER_COLOR_DETECTION_INFO& r) {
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

static void Map(Fields f, DEV_EVENT_WATER_SPEED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("EventType", r.EventType, ",Real,Alarm");
  f("WaterSpeed", r.WaterSpeed, r.WaterSpeedNum);
  f.inRange("Status", r.Status, 1, 3, 0);
  f("OriginalImage", r.OriginalImage);
}

static void Map(Fields f, DEV_EVENT_SPRAY_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("EventType", r.EventType);
  f("FluidType", r.FluidType);
}

static void Map(Fields f, DEV_EVENT_WATERLOGGED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("AlarmRatio", r.AlarmRatio);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_WADING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectRegion", r.WholeRegion, r.WholeRegionNum);
  f("AlarmRatio", r.AlarmRatio);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f("AlarmStatus", r.AlarmStatus);
}

static void Map(Fields f, DEV_EVENT_GATE_HEIGHT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("GateHeight", r.GateHeight);
}

extern const Rows<EventType> WaterEvents = {
    {"FloatingObjectDetection", TypeOf<DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO>},
    {"ShipDetection", TypeOf<DEV_EVENT_SHIP_DETECTION_INFO>},
    {"WaterLevelDetection", TypeOf<DEV_EVENT_WATER_LEVEL_DETECTION_INFO>},
    {"SewageDetection", TypeOf<DEV_EVENT_SEWAGE_DETECTION_INFO>},
    {"WaterColorDetection", TypeOf<DEV_EVENT_WATER_COLOR_DETECTION_INFO>},
    {"WaterSpeedDetection", TypeOf<DEV_EVENT_WATER_SPEED_DETECTION_INFO>},
    {"SprayDetect", TypeOf<DEV_EVENT_SPRAY_DETECT_INFO>},
    {"FishingDetection", SceneOnly<DEV_EVENT_FISHING_DETECTION_INFO>},
    {"DrainingDetection", SceneOnly<DEV_EVENT_DRAINING_DETECTION_INFO>},
    {"WaterloggedDetection", TypeOf<DEV_EVENT_WATERLOGGED_DETECTION_INFO>},
    {"WadingDetection", TypeOf<DEV_EVENT_WADING_DETECTION_INFO>},
    {"GateHeightDetection", TypeOf<DEV_EVENT_GATE_HEIGHT_DETECTION_INFO>},
};

}  // namespace Quorin
