/*
 * Fills two fire lane events through the shared scene mapper, to which the lane event adds its
 * states, vehicle and non-motor, and lists both under their codes 804 and 842.
 */
#include "zqprotocolstack/events/fire_lanes.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_FIRE_LINE_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_FIRE_LANE_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
  f("MoveState", r.MoveState, ",Enter,Leave");
  f("OilCapState", r.OilCapState, ",Open,Close");
  f.ifPresent("Vehicle", r.Vehicle);
  f.ifPresent("NonMotor", r.NonMotor);
  r.HasNonMotor = f.has("NonMotor");
}

extern const Rows<EventType> FireLaneEvents = {
    {804, TypeOf<DEV_EVENT_FIRE_LANE_DETECTION_INFO>},
    {842, TypeOf<DEV_EVENT_FIRE_LINE_DETECTION_INFO>},
};

}  // namespace Quorin
