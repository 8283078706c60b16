#include "zqprotocolstack/events/traffic_offences.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType);
  const uint32_t violation = f["ViolationType"].asUInt();
  r.ViolationType[0] = violation & 1;
  r.ViolationType[1] = violation >> 1 & 1;
  f("GPS", r.GPS);
  MapUtcSeconds(f["StartTime"], r.StartTime);
  MapUtcSeconds(f["StopTime"], r.StopTime);
  f("MaximumSpeed", r.MaximumSpeed);
  f("AverageSpeed", r.AverageSpeed);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO& r) {
  MapViolation(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO& r) {
  MapGroup(f);
  MapViolation(f, r);
  f.ifPresent("StartParking", r.StartParking);
  f("TriggerType", r.TriggerType);
  f("AlarmInterval", r.AlarmInterval);
  f("ParkingAllowedTime", r.ParkingAllowedTime);
  f("ParkingDuration", r.ParkingDuration);
  f("PreAlarm", r.PreAlarm);
  MapPlate(f["TrafficCar"], r.TrafficCar, r.Object, r.Vehicle);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO& r) {
  MapViolation(f, r);
  f("Gps", r.Gps);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO& r) {
  MapViolation(f, r);
  const EventFileInfo all = r.FileInfo;
  r.FileInfo = {};
  if (f.has("CountInGroup")) r.FileInfo.CountInGroup = all.CountInGroup;
  if (f.has("IndexInGroup")) r.FileInfo.IndexInGroup = all.IndexInGroup;
  if (f.has("GroupID")) r.FileInfo.GroupID = all.GroupID;
}

void Map(Fields f, DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO& r) { MapViolation(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO& r) { MapViolation(f, r); }

extern const Rows<EventType> TrafficOffences = {
    {856, TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO>},
    {857, TypeOf<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>},
    {870, TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_OVER_LINE_INFO>},
    {892, TypeOf<DEV_EVENT_TRAFFIC_PARKING_BACKING_INFO>},
    {906, TypeOf<DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO>},
    {1033, TypeOf<DEV_EVENT_TRAFFIC_LARGE_CAR_TURN_RIGHT_NO_STOP_INFO>},
    {1077, TypeOf<DEV_EVENT_TRAFFIC_RUN_A_STOP_SIGN_INFO>},
    {1129, TypeOf<DEV_EVENT_TRAFFIC_NOT_AFTER_HORIZONTAL_PEOPLE_INFO>},
    {1136, TypeOf<DEV_EVENT_TRAFFIC_GO_STRAIGHT_INFO>},
    {1158, TypeOf<DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO>},
    {1159, TypeOf<DEV_EVENT_TRAFFIC_U_RUN_RED_LIGHT_INFO>},
    {1160, TypeOf<DEV_EVENT_TRAFFIC_LEFT_WRONG_ROUTE_INFO>},
    {1161, TypeOf<DEV_EVENT_TRAFFIC_RIGHT_WRONG_ROUTE_INFO>},
    {1162, TypeOf<DEV_EVENT_TRAFFIC_STRAIGHT_WRONG_ROUTE_INFO>},
    {1163, TypeOf<DEV_EVENT_TRAFFIC_U_WRONG_ROUTE_INFO>},
    {1185, TypeOf<DEV_EVENT_TRAFFIC_STRAIGHT_RUN_RED_LIGHT_INFO>},
    {1186, TypeOf<DEV_EVENT_TRAFFIC_LEFT_RUN_RED_LIGHT_INFO>},
    {1187, TypeOf<DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO>},
    {1195, TypeOf<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_PEOPLE_SUCCESS_INFO>},
};

}  // namespace Quorin
