#include "zqprotocolstack/events/traffic/pedestrians.h"

#include <algorithm>

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO& r) {
  MapVehicleEvent(f, r);
  f("InitialUTC", r.InitialUTC);
}

static void Map(Fields f, DEV_EVENT_TRAFFICPEDESTRAIN_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f["TrafficCar"]("MachineName", r.MachineName);
  f["TrafficCar"]("RoadwayNo", r.RoadwayNo);
  f["Vehicle"]("Category", r.VehicleCategory);
  f("Objects", r.Objects, r.ObjectsNum);
  f("HumanList", r.HumanList, r.HumanListNum);
  r.ObjectsNum = std::min(r.ObjectsNum, 100);
  r.HumanListNum = std::min(r.HumanListNum, 100);
}

static void Map(Fields f, DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_PEDESTRIAN_JUNCTION_INFO& r) {
  MapVehicleEvent(f, r);
  r.GroupID = int32_t(r.FileInfo.GroupID);
  r.CountInGroup = r.FileInfo.CountInGroup;
  r.IndexInGroup = r.FileInfo.IndexInGroup;
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO& r) {
  MapViolation(f, r);
  f("ViolationSnapSource", r.ViolationSnapSource);
  f.plusOne("DSTTune", r.DSTTune);
  f("TimeZone", r.TimeZone);
  f("Sequence", r.Sequence, -1);
}

extern const Rows<EventType> PedestrianEvents = {
    {"TrafficPedestrainPriority", TypeOf<DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO>},
    {"TrafficPedestrain", TypeOf<DEV_EVENT_TRAFFICPEDESTRAIN_INFO>},
    {"TrafficPedestrianRunRedLight", TypeOf<DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO>},
    {"PedestrianJunction", TypeOf<DEV_EVENT_PEDESTRIAN_JUNCTION_INFO>},
    {"TrafficPeopleInMotorRoute", TypeOf<DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO>},
    {"TrafficPeopleInNonMotorRoute", TypeOf<DEV_EVENT_TRAFFIC_PEOPLE_IN_NON_MOTOR_ROUTE_INFO>},
};

}  // namespace Quorin
