/*
 * Fills the records of what devices in vehicles report, and ties twelve event codes to eleven
 * record types. Each Map starts with MapEvent for the shared fields and goes on to its own.
 * Records that differ in little share a template: MapMismatch serves the three about papers that
 * do not fit, MapTerminalAlarm the two that carry a device status and an alarm level.
 */
#include "zqprotocolstack/events/vehicle_reports.h"

namespace Quorin {

// On gives 1 and another text gives 2, so there is no separate number for a text that is not
// known.
static constexpr Names OnNames = Names("On").from(1).unknown(2);

void Map(Fields f, DEV_EVENT_VEHICLEACC_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  // Guarded because OnNames turns what is not On into 2: a field that was not sent must not be
  // taken for off. The value already in the record stays.
  f.ifPresent("Status", r.Status, OnNames);
  f.ifPresent("ConstantElectricStatus", r.ConstantElectricStatus, OnNames);
}

void Map(Fields f, DEV_EVENT_VEHICLETURNOVER_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO& r) {
  MapEvent(f, r);
  f("ForwardCollideFlag", r.ForwardCollideFlag);
  f("ForwardCollideReportFlag", r.ForwardCollideReportFlag);
  f("ForwardCollideTime", r.ForwardCollideTime);
  f("TooCloseFlag", r.TooCloseFlag);
  f("TooCloseReportFlag", r.TooCloseReportFlag);
  f("DepartureState", r.DepartureState);
  f("DepartureReportState", r.DepartureReportState);
  f("DepartureLaneType", r.DepartureLaneType);
  f("SolidLaneChangeFlag", r.SolidLaneChangeFlag);
  f("SolidLaneChangeReportFlag", r.SolidLaneChangeReportFlag);
  f("ImageInfo", r.ImageInfo);
  f("FrontCarGoFlag", r.FrontCarGoFlag);
  f("PedestrianOnZebraFlag", r.PedestrianOnZebraFlag);
  f("PedestrianOnZebraDiscourtesyFlag", r.PedestrianOnZebraDiscourtesyFlag);
  f("TrafficLightStateFlag", r.TrafficLightStateFlag);
  f("TrafficSignsHighSpeed", r.TrafficSignsHighSpeed);
  f("TrafficSignsLowSpeed", r.TrafficSignsLowSpeed);
  f("ForwardCollideObjectType", r.ForwardCollideObjectType);
}

void Map(Fields f, DEV_EVENT_POSITION_SNAP_INFO& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  // Number and name come from the nested Preset object, though they lie flat in the record.
  f["Preset"]("PresetID", r.PresetID);
  f["Preset"]("PresetName", r.PresetName);
  f("GPS", r.GPS);
  // Takes the array as a whole, since the record has no count beside its three numbers.
  f.all("Absposition", r.Absposition);
  f("PresetGPS", r.PresetGPS);
  f("OperationMileage", r.OperationMileage);
}

static void Map(Fields f, DriverIdentity& r) {
  f("FaceID", r.FaceID);
  f("Organization", r.Organization);
}
static void Map(Fields f, CardIdentity& r) {
  f("CardID", r.CardID);
  f("Organization", r.Organization);
}
static void Map(Fields f, VehicleIdentity& r) { f("Organization", r.Organization); }

// The three mismatch records differ in which two of the three identities they hold. Each requires
// test asks whether T has the member; as r depends on T, a member that is not there drops the line
// at compile time and does not break the build. For DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO the
// driver and the vehicle are read and the card is skipped.
template <class T> static void MapMismatch(Fields f, T& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  if constexpr (requires { r.DriverInfo; }) f("DriverInfo", r.DriverInfo);
  if constexpr (requires { r.CardInfo; }) f("CardInfo", r.CardInfo);
  if constexpr (requires { r.VehicleInfo; }) f("VehicleInfo", r.VehicleInfo);
}
void Map(Fields f, DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO& r) { MapMismatch(f, r); }
void Map(Fields f, DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO& r) { MapMismatch(f, r); }
void Map(Fields f, DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO& r) { MapMismatch(f, r); }

void Map(Fields f, DEV_EVENT_PASSENGER_FLOW_ALARM_INFO& r) {
  MapEvent(f, r);
  // Comes after MapEvent, so what is read here is what stands in the record.
  f("UTC", r.UTC);
  f("AlarmType", r.AlarmType);
  f("Time", r.Time);
  f("GPS", r.GPS);
  f("CarNo", r.CarNo);
  f("PassengerNum", r.PassengerNum);
}

void Map(Fields f, DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO& r) {
  MapEvent(f, r);
  // Card, station and trip are objects of their own in the message, while the record keeps their
  // fields side by side.
  const Fields card = f["CardInfo"], station = f["StationInfo"], trip = f["TripInfo"];
  card("CardID", r.CardID);
  MapTimeWithMs(card["SwipeTime"], r.SwipeTime);
  station("SiteName", r.SiteName);
  // The empty first name keeps 0 free, so Signin is 1, Signout 2 and Normal 3.
  station("SiteType", r.SiteType, ",Signin,Signout,Normal");
  MapTimeWithMs(trip["StartTime"], r.StartTime);
  MapTimeWithMs(trip["EndTime"], r.EndTime);
  f.ifPresent("GPS", r.GPS);
}

template <class T> static void MapTerminalAlarm(Fields f, T& r) {
  MapEvent(f, r);
  f("DeviceStatus", r.DeviceStatus);
  f("AlarmLevel", r.AlarmLevel);
}
void Map(Fields f, DEV_EVENT_FREQUENT_CHANGE_LANE_INFO& r) {
  MapTerminalAlarm(f, r);
  f("LineType", r.LineType);
}
void Map(Fields f, DEV_EVENT_PYROTECHNIC_DETECTION_INFO& r) { MapTerminalAlarm(f, r); }

// 305 and 306 share one record type, so the type does not tell which of the two came. Whoever
// needs to know has to keep the code with the record.
extern const Rows<EventType> VehicleReports = {
    {304, TypeOf<DEV_EVENT_VEHICLEACC_INFO>},
    {305, TypeOf<DEV_EVENT_VEHICLETURNOVER_INFO>},
    {306, TypeOf<DEV_EVENT_VEHICLETURNOVER_INFO>},
    {1090, TypeOf<DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO>},
    {1095, TypeOf<DEV_EVENT_POSITION_SNAP_INFO>},
    {1096, TypeOf<DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO>},
    {1097, TypeOf<DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO>},
    {1098, TypeOf<DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO>},
    {1107, TypeOf<DEV_EVENT_PASSENGER_FLOW_ALARM_INFO>},
    {1108, TypeOf<DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO>},
    {1144, TypeOf<DEV_EVENT_FREQUENT_CHANGE_LANE_INFO>},
    {1145, TypeOf<DEV_EVENT_PYROTECHNIC_DETECTION_INFO>},
};

}  // namespace Quorin
