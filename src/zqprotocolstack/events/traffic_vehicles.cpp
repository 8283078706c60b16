/*
 * Fills the records for vehicles that stop, reverse or use a lane they should not, and for
 * pictures taken by hand. Most Maps hand over to MapVehicleEvent and add the few fields of their
 * own; passing out of order uses MapTrafficEvent instead. The manual picture is the richest, with
 * weights and parking spaces.
 */
#include "zqprotocolstack/events/traffic_vehicles.h"

#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

// Fills one entry of ParkingInfo. A missing channel becomes -1, so it cannot be mistaken for
// channel 0.
static void Map(Fields f, DEV_EVENT_TRAFFICMANUALSNAP_INFO::Parking& r) {
  f("Channel", r.Channel, -1);
  f("Status", r.Status);
  f("PlateNumber", r.PlateNumber);
  f("ParkingNo", r.ParkingNo);
}

void Map(Fields f, DEV_EVENT_TRAFFICMANUALSNAP_INFO& r) {
  MapVehicleEvent(f, r);
  f("SerialNo", r.SerialNo);
  // Reads the Object key into the owned full copy, next to the plain Object member of the record.
  f.ifPresent("Object", r.FullObject);
  f("OpenStrobeState", r.OpenStrobeState, StrobeStateNames);
  // The place in the list is the number stored: Head 1, Tail 2, VehBodySide 3. The spelling Unknow
  // is part of the names compared with the message.
  f("VehicleDirection", r.VehicleDirection, "Unknow,Head,Tail,VehBodySide");
  // The weights lie two levels down, under Custom and then WeighInfo.
  const Fields weight = f["Custom"]["WeighInfo"];
  weight("Rough", r.WeighInfo.Rough);
  weight("Tare", r.WeighInfo.Tare);
  weight("Net", r.WeighInfo.Net);
  f("ParkingInfo", r.ParkingInfo, r.ParkingInfoNum);
}

void Map(Fields f, DEV_EVENT_TRAFFICSTAY_INFO& r) { MapVehicleEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO& r) { MapVehicleEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO& r) {
  MapVehicleEvent(f, r);
  // Only a fallback: if MapVehicleEvent has already set the pointer, reading again could replace
  // it and lose the object it owns.
  if (!r.NonMotor) f("NonMotor", r.NonMotor);
}

void Map(Fields f, DEV_EVENT_TRAFFICBACKING_INFO& r) { MapVehicleEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO& r) {
  MapVehicleEvent(f, r);
  f("Interval1", r.Interval1);
  f("Interval2", r.Interval2);
  f("FollowTime", r.FollowTime);
}

void Map(Fields f, DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO& r) {
  // Must stay first: it gets just the fields, and MapVehicleEvent reads them next.
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

void Map(Fields f, DEV_EVENT_TRAFFICPASSNOTINORDER_INFO& r) {
  MapSignedGroup(f);
  MapTrafficEvent(f, r);
}

extern const Rows<EventType> TrafficVehicleEvents = {
    {280, TypeOf<DEV_EVENT_TRAFFICMANUALSNAP_INFO>},
    {282, TypeOf<DEV_EVENT_TRAFFICSTAY_INFO>},
    {283, TypeOf<DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO>},
    {292, TypeOf<DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO>},
    {293, TypeOf<DEV_EVENT_TRAFFICBACKING_INFO>},
    {298, TypeOf<DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO>},
    {315, TypeOf<DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO>},
    {316, TypeOf<DEV_EVENT_TRAFFICPASSNOTINORDER_INFO>},
};

}  // namespace Quorin
