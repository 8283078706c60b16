#include "zqprotocolstack/events/traffic/hazards.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICACCIDENT_INFO& r) {
  MapSceneEvent(f, r);
  f["TrafficCar"]("MachineName", r.MachineName);
  f["TrafficCar"]("RoadwayNo", r.RoadwayNo);
  f["TrafficCar"]("PlateNumber", r.PlateNumber);
  f["TrafficCar"]("Category", r.Category);
  f.ifPresent("CommInfo", r.CommInfo);
  f["Custom"]("GPS", r.GPS);
  f("Lane", r.Lane);
}

static void Map(Fields f, DEV_EVENT_TRAFFICTHROW_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  const Fields car = f["TrafficCar"];
  car("MachineName", r.MachineName);
  car("RoadwayNo", r.RoadwayNo);
  car("PlateNumber", r.PlateNumber);
  car("Category", r.Category);
  f("SecondEvaluation", r.SecondEvaluation);
}

static void Map(Fields f, DEV_EVENT_ROAD_CONSTRUCTION_INFO& r) {
  MapSceneEvent(f, r);
  f.all("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("Track", r.Track, r.TrackNum);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Any");
}

template <class T> static void MapRoadWork(Fields f, T& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f["Object"]("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO& r) {
  MapRoadWork(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("RoadconeList", r.RoadconeList, r.RoadconeListNum);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO& r) { MapRoadWork(f, r); }
static void Map(Fields f, DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO& r) { MapTriggeredEvent(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO& r) {
  MapTriggeredEvent(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
  f("Objects", r.Objects, r.ObjectsNum);
}

void Map(Fields f, NET_DEV_EVENT_COLLISION_CONFLICT_INFO& r) {
  MapSceneEvent(f, r);
  f.all("Position", r.Position);
  f.all("GPSPosition", r.GPSPosition);
  f("LeftTime", r.LeftTime);
  f("Type", r.Type);
  f("ConflictLevel", r.ConflictLevel);
  f("Confidence", r.Confidence);
}

extern const Rows<EventType> HazardEvents = {
    {"TrafficAccident", TypeOf<DEV_EVENT_TRAFFICACCIDENT_INFO>},
    {"TrafficThrow", TypeOf<DEV_EVENT_TRAFFICTHROW_INFO>},
    {"RoadConstruction", TypeOf<DEV_EVENT_ROAD_CONSTRUCTION_INFO>},
    {"RoadBlock", TypeOf<DEV_EVENT_ROAD_BLOCK_INFO>},
    {"SpilledMaterialDetection", TypeOf<DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO>},
    {"TrafficRoadBlock", TypeOf<DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO>},
    {"TrafficRoadConstruction", TypeOf<DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO>},
    {"TrafficRoadAlert", TypeOf<DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO>},
    {"TrafficRearendAccident", TypeOf<DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO>},
    {"RoadOccupationByForeignObject", VehicleOnly<DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO>},
    {"RoadObstacleDetection", SceneOnly<DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO>},
    {"CollisionConflict", TypeOf<NET_DEV_EVENT_COLLISION_CONFLICT_INFO>},
};

}  // namespace Quorin
