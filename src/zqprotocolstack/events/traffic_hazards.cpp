/*
 * Fills the records of road and sight hazards and lists their types by event number. Each Map
 * first runs a shared mapper that suits its record (vehicle, scene or triggered event), then reads
 * the few fields peculiar to that event. The two road work records share MapRoadWork, and the
 * table at the end ties the numbers to the types.
 */
#include "zqprotocolstack/events/traffic_hazards.h"

namespace Quorin {

// A template, because the shared mappers are handed the full record type and not just
// RoadWorkHead. MapGroup gets f alone, so it runs before MapVehicleEvent, which is given both f
// and r.
template <class T> static void MapRoadWork(Fields f, T& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f["Object"]("BoundingBox", r.BoundingBox);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO& r) {
  MapRoadWork(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("RoadconeList", r.RoadconeList, r.RoadconeListNum);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO& r) { MapRoadWork(f, r); }

void Map(Fields f, DEV_EVENT_FOG_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
  // The empty first name takes place 0, so Real is 1 and Alarm is 2. FogLevel below counts the
  // same way: Orange is 4.
  f("EventType", r.EventType, ",Real,Alarm");
  f["Fog"]("FogLevel", r.FogLevel, ",No,Blue,Yellow,Orange,Red");
}

void Map(Fields f, DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO& r) {
  MapTriggeredEvent(f, r);
  f("Visibility", r.Visibility);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO& r) {
  MapTriggeredEvent(f, r);
  // Keeps 0 or 1 and turns anything else into -1; a sent 2 is stored as -1. It comes after the
  // shared mapper so that this value is the one that stays.
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
  f("Objects", r.Objects, r.ObjectsNum);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_FLOW_OVER_INFO& r) {
  MapVehicleEvent(f, r);
  f("VehicleNums", r.VehicleNums);
}

void Map(Fields f, DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO& r) { MapVehicleEvent(f, r); }

extern const Rows<EventType> TrafficHazardEvents = {
    {625, TypeOf<DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO>},
    {626, TypeOf<DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO>},
    {776, TypeOf<DEV_EVENT_FOG_DETECTION_INFO>},
    {802, TypeOf<DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO>},
    {823, TypeOf<DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO>},
    {827, TypeOf<DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO>},
    {828, TypeOf<DEV_EVENT_TRAFFIC_FLOW_OVER_INFO>},
};

}  // namespace Quorin
