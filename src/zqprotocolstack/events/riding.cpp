#include "zqprotocolstack/events/riding.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO& r) {
  MapEvent(f, r);
  f("DriverID", r.DriverID);
  f("GPS", r.GPS);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

void Map(Fields f, DEV_EVENT_RIDING_MOTOR_CYCLE_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

extern const Rows<EventType> RidingEvents = {
    {1024, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>},
    {1025, TypeOf<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>},
};

}  // namespace Quorin
