/*
 * Reads events about number plates and listed vehicles from JSON into the structs of the header.
 * PlateEvents maps each name to a handler: TypeOf for structs with a Map overload here,
 * ViolationOnly for three that need no fields beyond the shared ones. The overloads delegate the
 * common part to a shared mapper and then add the rest.
 */
#include "zqprotocolstack/events/vehicles/plates.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO& r) { MapNumberedEvent(f, r); }

// If "BackPlateColor" is present, the front colour is copied first and an unknown name leaves that
// copy in place: with front code 2 and an unknown back name, both become 2. If the key is missing,
// BackPlateColor isn't touched. The front colour must therefore be read first.
void Map(Fields f, FrontBackPlates& r) {
  f("FrontPlateNumber", r.FrontPlateNumber);
  f("BackPlateNumber", r.BackPlateNumber);
  f("FrontPlateColor", r.FrontPlateColor, PlateColorNames.ignoreUnknown());
  if (!f.has("BackPlateColor")) return;
  r.BackPlateColor = r.FrontPlateColor;
  f("BackPlateColor", r.BackPlateColor, PlateColorNames.ignoreUnknown());
}

// Joins a time and its milliseconds, which have separate keys, in one DateTimeEx. If the object is
// missing, r stays as it was.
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
  // Gets only the fields and not r, so it has to run before MapVehicleEvent reads them into the
  // struct.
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
  // The default -1 keeps a missing value apart from a real 0.
  f("TriggerType", r.TriggerType, -1);
  f("Sequence", r.Sequence, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_TRUST_CAR_INFO& r) {
  MapViolation(f, r);
  // Same key and record type as in "TrafficSuspiciousCar"; only the last argument says which kind
  // of list is read.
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
    {"TrafficRestrictedPlate", TypeOf<DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO>},
    {"TrafficComparePlate", TypeOf<DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO>},
    {"VehicleSuspiciousCar", TypeOf<DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO>},
    {"TrafficPlateOcclusion", TypeOf<DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO>},
    {"TrafficBrigandageCar", ViolationOnly<DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO>},
    {"TrafficCounterfeitPlateCar", ViolationOnly<DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO>},
    {"TrafficFakePlateCar", ViolationOnly<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>},
    {"TrafficPlateAbnormal", TypeOf<DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO>},
    {"TrafficStrangeCar", TypeOf<DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO>},
    {"TrafficTrustCar", TypeOf<DEV_EVENT_TRAFFIC_TRUST_CAR_INFO>},
    {"TrafficSuspiciousCar", TypeOf<DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO>},
    {"TrafficNotInAllowList", TypeOf<DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO>},
};

}  // namespace Quorin
