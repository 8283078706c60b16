#include "zqprotocolstack/events/riding.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO& r) {
  MapEvent(f, r);
  f("DriverID", r.DriverID);
  f("GPS", r.GPS);
  const PictureNotificationHeader* const header = EventOf(f).Header;
  if (!header) return;
  r.RelatingVideoInfoNum = header->RelatingVideoInfoNum;
  std::copy(std::begin(header->RelatingVideoInfo), std::end(header->RelatingVideoInfo), r.RelatingVideoInfo);
}

void Map(Fields f, DEV_EVENT_RIDING_MOTOR_CYCLE_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f["SceneImage"].natural("IndexInData", r.SceneImageIndexInData, -1);
}

extern const Rows<EventType> RidingEvents = {
    {1024, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>},
    {1025, TypeOf<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>},
};

}  // namespace Quorin
