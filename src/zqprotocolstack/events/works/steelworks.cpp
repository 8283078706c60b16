/*
 * Turns the JSON of steelworks events into the records of steelworks.h. SteelworkEvents links
 * event names to record types: rows with SceneOnly have no Map function here, while those with
 * TypeOf use one that reads the shared members first and then the special ones. The scrap steel
 * and ladle hanging events start with MapEvent and read their regions, objects or scene image
 * themselves, whereas the others start with MapSceneEvent.
 */
#include "zqprotocolstack/events/works/steelworks.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_NEAR_OBJECT_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectObject", r.DetectObject, ",Person,Animal");
  f("NearObjectType", r.NearObjectType, ",MovingForklift,SiliconPackage,MovingSiliconPackage,PouringSiliconPackage");
  // The JSON name and the member names differ. The target is a pointer with a count, not an array
  // inside the record.
  f("Objects", r.pstObjectInfo, r.pstObjectInfoNum);
}

static void Map(Fields f, DEV_EVENT_TANK_CAPACITY_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CurrentRatio", r.CurrentRatio);
  f("TankStatus", r.TankStatus, ",Discharging,Charging,Idle");
}

static void Map(Fields f, DEV_EVENT_TANK_DUMPING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CurrentRatio", r.CurrentRatio);
}

// The text "null" is a name like the others and has code 1. Code 0 belongs to the empty name, so
// Enter is 2, Leave 3 and Both 4.
constexpr Names CrossingNames = ",null,Enter,Leave,Both";

static void Map(Fields f, SteelImage& r) {
  // 0 is the index of the first picture, so a missing index must become -1.
  f("IndexInData", r.IndexInData, -1);
  f("Width", r.Width);
  f("Height", r.Height);
  f("ImageID", r.ImageID);
}

static void Map(Fields f, DEV_EVENT_SCRAPSTEEL_DETECT_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  // In the scrap steel events "DetectRegion" is an object: its points are in "value" and the
  // crossing direction is in "cross". It is read here in two steps for that reason.
  f["DetectRegion"]("value", r.DetectRegion, r.DetectRegionNum);
  f["DetectRegion"]("cross", r.Cross, CrossingNames);
  f("PlateNum", r.PlateNum);
  f("PlateChannelCode", r.PlateChannelCode);
  f("OrgImage", r.OrgImage);
  f("RenderImage", r.RenderImage);
  // The results are nested in the JSON but lie flat in the record.
  const Fields scrapsteelResult = f["ScrapsteelResult"];
  scrapsteelResult("ScrapsteelState", r.ScrapsteelState);
  scrapsteelResult("ConsistConfidence", r.ConsistConfidence);
  scrapsteelResult("Similarity", r.Similarity);
  scrapsteelResult("ScrapsteelType", r.ScrapsteelType);
  scrapsteelResult("Statistics", r.Statistics, r.StatisticsNum);
}

static void Map(Fields f, DEV_EVENT_TORPEDO_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  // No count is passed, so the record does not tell how many of its 20 points were sent.
  f.all("DetectRegion", r.DetectRegion);
  const Fields torpedoInfo = f["TorpedoInfo"];
  torpedoInfo("TorpedoNumber", r.TorpedoNumber);
  torpedoInfo("Temp", r.Temp);
  torpedoInfo("TempUnit", r.TempUnit);
  torpedoInfo.strict("IsOverTemp", r.IsOverTemp);
  torpedoInfo.all("BoundingBox", r.BoundingBox);
  torpedoInfo("AlarmState", r.AlarmState);
}

static void Map(Fields f, DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f["DetectRegion"]("value", r.DetectRegion, r.DetectRegionNum);
  f["DetectRegion"]("cross", r.Cross, CrossingNames);
  f("OrgImage", r.OrgImage);
  f("RenderImage", r.RenderImage);
  f("Objects", r.Objects, r.ObjectsNum);
}

static void Map(Fields f, DEV_EVENT_LADLE_HANGING_DETECTION_INFO& r) {
  MapEvent(f, r);
  // MapEvent is used instead of MapSceneEvent, so object and scene image are read here, each only
  // if the JSON has it.
  f.ifPresent("Object", r.Object);
  f.ifPresent("SceneImage", r.SceneImage);
  f("LadleHangingState", r.LadleHangingState);
}

// TankOverflowDetection has no Map function of its own. Its record is derived from
// DEV_EVENT_TANK_DUMPING_DETECTION_INFO and can bind to the function for that type, which reads
// CurrentRatio.
extern const Rows<EventType> SteelworkEvents = {
    {"ValveAbnormal", SceneOnly<DEV_EVENT_VALVE_ABNORMAL_INFO>},
    {"DischargePortAbnormal", SceneOnly<DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO>},
    {"SiliconFireDetection", SceneOnly<DEV_EVENT_SILICON_FIRE_DETECTION_INFO>},
    {"LadleNoDetection", SceneOnly<DEV_EVENT_LADLE_NO_DETECTION_INFO>},
    {"NearObjectDetect", TypeOf<DEV_EVENT_NEAR_OBJECT_DETECT_INFO>},
    {"TankCapacityDetection", TypeOf<DEV_EVENT_TANK_CAPACITY_DETECTION_INFO>},
    {"TankDumpingDetection", TypeOf<DEV_EVENT_TANK_DUMPING_DETECTION_INFO>},
    {"TankOverflowDetection", TypeOf<DEV_EVENT_TANK_OVERFLOW_DETECTION_INFO>},
    {"ScrapsteelDetect", TypeOf<DEV_EVENT_SCRAPSTEEL_DETECT_INFO>},
    {"SiliconFirePutterDetection", SceneOnly<DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO>},
    {"TorpedoDetect", TypeOf<DEV_EVENT_TORPEDO_DETECT_INFO>},
    {"ScrapsteelDangerDetect", TypeOf<DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO>},
    {"LadleHangingDetection", TypeOf<DEV_EVENT_LADLE_HANGING_DETECTION_INFO>},
};

}  // namespace Quorin
