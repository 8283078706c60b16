#include "zqprotocolstack/events/driving_in_out.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_CAR_DRIVING_IN_OUT_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f("FrameSequence", r.FrameSequence);
  f("DrivingDirection", r.DrivingDirection);
  f("GlobalScene", r.GlobalScene);
  f("ParkingImage", r.ParkingImage);
  f("ParkingNum", r.ParkingNum);
}

void Map(Fields f, DEV_EVENT_CAR_DRIVING_IN_INFO& r) {
  MapTriggeredEvent(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

extern const Rows<EventType> DrivingInOutEvents = {
    {635, TypeOf<DEV_EVENT_CAR_DRIVING_IN_OUT_INFO>},
    {816, TypeOf<DEV_EVENT_CAR_DRIVING_IN_INFO>},
    {817, TypeOf<DEV_EVENT_CAR_DRIVING_OUT_INFO>},
};

}  // namespace Quorin
