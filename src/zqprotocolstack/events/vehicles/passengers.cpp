/*
 * Reads events about passenger vehicles from JSON into the structs of the header. PassengerEvents
 * picks the struct by the event's name, and its Map overload calls MapEvent or MapSceneEvent
 * before it adds the fields of its own.
 */
#include "zqprotocolstack/events/vehicles/passengers.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_UNATTENDED_DETENTION_INFO& r) {
  MapEvent(f, r);
  f("PlateNumber", r.PlateNumber);
  f("SN", r.SN);
}

static void Map(Fields f, DEV_EVENT_ILLEGAL_CARRIAGE_INFO& r) {
  MapSceneEvent(f, r);
  f("Vehicle", r.Vehicle, r.VehicleNum);
  f("BusDoorStatus", r.BusDoorStatus);
  f("IsTrunk", r.IsTrunk);
}

static void Map(Fields f, DEV_EVENT_PASSENGER_FLOW_ALARM_INFO& r) {
  MapEvent(f, r);
  f("UTC", r.UTC);
  f("AlarmType", r.AlarmType);
  f("Time", r.Time);
  f("CarNo", r.CarNo);
  f("PassengerNum", r.PassengerNum);
}

static void Map(Fields f, DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO& r) {
  MapEvent(f, r);
  // The card, the station and the trip are separate objects in the JSON but share one flat struct.
  const Fields card = f["CardInfo"], station = f["StationInfo"], trip = f["TripInfo"];
  card("CardID", r.CardID);
  MapTimeWithMs(card["SwipeTime"], r.SwipeTime);
  station("SiteName", r.SiteName);
  station("SiteType", r.SiteType, ",Signin,Signout,Normal");
  MapTimeWithMs(trip["StartTime"], r.StartTime);
  MapTimeWithMs(trip["EndTime"], r.EndTime);
}

// "NotClearCar" and "OverLoad" have no Map of their own here, as their structs add nothing to
// VehicleNotice.
extern const Rows<EventType> PassengerEvents = {
    {"NotClearCar", TypeOf<DEV_EVENT_NOT_CLEAR_CAR_INFO>},
    {"OverLoad", TypeOf<DEV_EVENT_OVER_LOAD_INFO>},
    {"UnattendedDetention", TypeOf<DEV_EVENT_UNATTENDED_DETENTION_INFO>},
    {"IllegalCarriage", TypeOf<DEV_EVENT_ILLEGAL_CARRIAGE_INFO>},
    {"PassengerFlowAlarm", TypeOf<DEV_EVENT_PASSENGER_FLOW_ALARM_INFO>},
    {"SchoolBusSwipeCard", TypeOf<DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO>},
};

}  // namespace Quorin
