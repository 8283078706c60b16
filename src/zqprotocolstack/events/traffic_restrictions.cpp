#include "zqprotocolstack/events/traffic_restrictions.h"

namespace Quorin {

template <class T> static void MapNumberedEvent(Fields f, T& r) {
  MapVehicleEvent(f, r);
  if constexpr (requires { r.TriggerType; }) f("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("FrameSequence", r.FrameSequence);
  f("Source", r.Source);
}

template <class T> static void MapDriverEvent(Fields f, T& r) {
  MapNumberedEvent(f, r);
  f("DriverID", r.DriverID);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

void Map(Fields f, DEV_EVENT_TRAFFICNOPASSING_INFO& r) { MapNumberedEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO& r) { MapNumberedEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFICOVERSTOPLINE_INFO& r) {
  MapNumberedEvent(f, r);
  f("TrafficLightObject", r.TrafficLightObject);
}

void Map(Fields f, DEV_EVENT_TRAFFICDRIVERSMOKING_INFO& r) { MapDriverEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICDRIVERCALLING_INFO& r) { MapDriverEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO& r) { MapNumberedEvent(f, r); }

extern const Rows<EventType> TrafficRestrictionEvents = {
    {273, TypeOf<DEV_EVENT_TRAFFICNOPASSING_INFO>},     {310, TypeOf<DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO>},
    {311, TypeOf<DEV_EVENT_TRAFFICOVERSTOPLINE_INFO>},  {313, TypeOf<DEV_EVENT_TRAFFICDRIVERSMOKING_INFO>},
    {314, TypeOf<DEV_EVENT_TRAFFICDRIVERCALLING_INFO>}, {355, TypeOf<DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO>},
};

}  // namespace Quorin
