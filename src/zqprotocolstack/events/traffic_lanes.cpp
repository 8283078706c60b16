/*
 * Fills the records of vehicles in the wrong lane or over a line and lists their types by event
 * number. The shared mappers do the work: MapTrafficEvent for most, MapVehicleEvent for crossing
 * lanes and for pedestrian priority. The latter record also takes one time of its own.
 */
#include "zqprotocolstack/events/traffic_lanes.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFICOVERLINE_INFO& r) { MapTrafficEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICWRONGROUTE_INFO& r) { MapTrafficEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICCROSSLANE_INFO& r) { MapVehicleEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO& r) { MapTrafficEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO& r) { MapTrafficEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO& r) { MapTrafficEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO& r) {
  MapVehicleEvent(f, r);
  // Read after the shared mapper, as the one field that this record has beyond the common ones.
  f("InitialUTC", r.InitialUTC);
}

// A const at namespace scope would be private to its file; extern makes the table visible to
// others.
extern const Rows<EventType> TrafficLaneEvents = {
    {257, TypeOf<DEV_EVENT_TRAFFICOVERLINE_INFO>},           {265, TypeOf<DEV_EVENT_TRAFFICWRONGROUTE_INFO>},
    {266, TypeOf<DEV_EVENT_TRAFFICCROSSLANE_INFO>},          {267, TypeOf<DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO>},
    {268, TypeOf<DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO>},  {270, TypeOf<DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO>},
    {271, TypeOf<DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO>},
};

}  // namespace Quorin
