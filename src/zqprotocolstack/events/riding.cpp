/*
 * Fills the records for drivers without a seat belt and for people on motorcycles, and lists them
 * under codes 1024 and 1025; the motorcycle record gets its objects through MapSceneEvent.
 */
#include "zqprotocolstack/events/riding.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO& r) {
  MapEvent(f, r);
  f("DriverID", r.DriverID);
  f("GPS", r.GPS);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

void Map(Fields f, DEV_EVENT_RIDING_MOTOR_CYCLE_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

extern const Rows<EventType> RidingEvents = {
    {1024, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>},
    {1025, TypeOf<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>},
};

}  // namespace Quorin
