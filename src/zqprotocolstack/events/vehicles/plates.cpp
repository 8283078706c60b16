#include "zqprotocolstack/events/vehicles/plates.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO& r) { MapNumberedEvent(f, r); }

static void MapSnapTime(Fields f, Json::Name seconds, Json::Name milliseconds, DateTimeEx& r) {
  if (f.isNull()) return;
  Map(f[seconds], r);
  r.Millisecond = int32_t(f[milliseconds].asUInt());
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO& r) {
  MapVehicleEvent(f, r);
  f("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  f("PlateInfo", r.PlateInfo);
  MapSnapTime(f["SnapTimeInfo"], "FrontUTC", "FrontUTCMS", r.FrontUTC);
  MapSnapTime(f["SnapTimeInfo"], "BackUTC", "BackUTCMS", r.BackUTC);
}

static void Map(Fields f, DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Vehicle", r.Vehicle);
  f.ifPresent("Object", r.Object);
  f("Lane", r.Lane);
  f("Sequence", r.Sequence);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO& r) {
  MapViolation(f, r);
  f("TriggerType", r.TriggerType, -1);
  f("Sequence", r.Sequence, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_TRUST_CAR_INFO& r) {
  MapViolation(f, r);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Allowed);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO& r) {
  MapViolation(f, r);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Blocked);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO& r) {
  MapViolation(f, r);
  f("Sequence", r.Sequence, -1);
  f("TriggerType", r.TriggerType, -1);
}

extern const Rows<EventType> PlateEvents = {
    {310, TypeOf<DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO>},
    {361, TypeOf<DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO>},
    {541, TypeOf<DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO>},
    {779, TypeOf<DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO>},
    {863, ViolationOnly<DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO>},
    {864, ViolationOnly<DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO>},
    {865, ViolationOnly<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>},
    {1110, TypeOf<DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO>},
    {1146, TypeOf<DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO>},
    {1177, TypeOf<DEV_EVENT_TRAFFIC_TRUST_CAR_INFO>},
    {1178, TypeOf<DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO>},
    {1216, TypeOf<DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO>},
};

}  // namespace Quorin
