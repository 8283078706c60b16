#include "zqprotocolstack/events/traffic_bans.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICBAN_INFO::Place& r) {
  r.Longitude = GpsDmsToDouble(f["Longitude"]);
  r.Latitude = GpsDmsToDouble(f["Latitude"]);
  f("Altitude", r.Altitude);
  f("Speed", r.Speed);
  f("Bearing", r.Bearing);
}

void Map(Fields f, DEV_EVENT_TRAFFICWAITINGAREA_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f.strict("Lane", r.Lane);
  f.strict("Sequence", r.Sequence);
}

void Map(Fields f, DEV_EVENT_TRAFFICBAN_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  MapUtcSeconds(f["StartParking"], r.StartParking);
  f("AlarmInterval", r.AlarmInterval);
  f("ParkingAllowedTime", r.ParkingAllowedTime);
  f.inRange("PreAlarm", r.PreAlarm, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

extern const Rows<EventType> TrafficBanEvents = {
    {564, TypeOf<DEV_EVENT_TRAFFICWAITINGAREA_INFO>},
    {565, TypeOf<DEV_EVENT_TRAFFICBAN_INFO>},
    {785, TypeOf<DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO>},
};

}  // namespace Quorin
