#include "zqprotocolstack/events/traffic_driving.h"

#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

template <class T> static void MapBeltEvent(Fields f, T& r) {
  MapVehicleEvent(f, r);
  f("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("FrameSequence", r.FrameSequence);
  f("Source", r.Source);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO& r) {
  MapBeltEvent(f, r);
  f("MainSeat", r.MainSeat, SafeBeltStateNames);
  f("SlaveSeat", r.SlaveSeat, SafeBeltStateNames);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO& r) { MapBeltEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f("RuleID", r.RuleID);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f("SpeedNew", r.SpeedNew);
  f("SpeedOld", r.SpeedOld);
}

static void Map(Fields f, DEV_EVENT_FOLLOW_CAR_ALARM_INFO::Image& r) {
  f("GroupID", r.GroupID);
  f.inRange("Type", r.Type, 0, 1, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

void Map(Fields f, DEV_EVENT_FOLLOW_CAR_ALARM_INFO& r) {
  MapVehicleEvent(f, r);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

extern const Rows<EventType> TrafficDrivingEvents = {
    {312, TypeOf<DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO>},
    {845, TypeOf<DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO>},
    {846, TypeOf<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>},
    {847, TypeOf<DEV_EVENT_FOLLOW_CAR_ALARM_INFO>},
};

}  // namespace Quorin
