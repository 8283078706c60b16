#include "zqprotocolstack/stream/vehicles/passengers.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, SubWayEmerHandle& r) {
  MapEvent(f, r);
  f("State", r.State);
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, TicketStatistic& r) {
  MapEvent(f, r);
  f("Time", r.Time);
  const Fields count = f["Count"], price = f["Price"];
  count("Normal", r.NormalCount);
  count("Discount", r.DiscountCount);
  count("Subsidy", r.SubsidyCount);
  count("Driver", r.DriverCount);
  price("Normal", r.NormalPrice);
  price("Discount", r.DiscountPrice);
  price("Subsidy", r.SubsidyPrice);
}

static void Map(Fields f, PassengerCardCheck& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  f("CardNum", r.CardNum);
  f("UTC", r.UTCSeconds);
}

static void Map(Fields f, SubWayDoorState& r) {
  MapEvent(f, r);
  f("State", r.State, ",Lost,Isolation,UnLock,Normal");
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, SubWayPECESwitch& r) {
  MapEvent(f, r);
  f("State", r.State, Names("Close,Open").readUnknownAs(-1));
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, SubWayFireAlarm& r) {
  MapEvent(f, r);
  f("State", r.State);
}

static void Map(Fields f, SubWayCabCover& r) {
  MapEvent(f, r);
  f("State", r.State, Names("Close,Open").readUnknownAs(-1));
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, SubWayPECUCall& r) {
  MapEvent(f, r);
  f("State", r.State);
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, TicketInfoReport& r) {
  MapEvent(f, r);
  Map(f, r.Passenger);
}

static void Map(Fields f, OverLoad& r) {
  MapEvent(f, r);
  f("EnteredTotal", r.EnteredTotal);
  f("ExitedTotal", r.ExitedTotal);
  f("InsideTotal", r.InsideTotal);
}

static void Map(Fields f, PreventFreeRide& r) {
  MapEvent(f, r);
  f("DeviceID", r.DeviceID);
  f.inRange("ExceptionType", r.ExceptionType, 0, 2, -1);
  f("GetOnBusPeople", r.GetOnBusPeople);
  f("GetOffBusPeople", r.GetOffBusPeople);
  f("InputNumber", r.InputNumber);
  f("OutputNumber", r.OutputNumber);
}

static void Map(Fields f, SiteOverTimeAlarm& r) {
  MapEvent(f, r);
  f("DepartureID", r.DepartureID);
  f("TerminusID", r.TerminusID);
  MapUtcSeconds(f["StartTimeUTC"], r.StartTimeUTC);
  MapUtcSeconds(f["EndTimeUTC"], r.EndTimeUTC);
  f("TimeLimit", r.TimeLimit);
  f("DriveTime", r.DriveTime);
}

static void Map(Fields f, SchoolBusSwipeCard& r) {
  MapEvent(f, r);
  f["CardInfo"]("CardID", r.CardID);
  f["CardInfo"]("SwipeTime", r.SwipeTime);
  f["StationInfo"]("SiteName", r.SiteName);
  f["StationInfo"]("SiteType", r.SiteType, ",Signin,Signout,Normal");
  MapTimeWithMs(f["TripInfo"]["StartTime"], r.StartTime);
  MapTimeWithMs(f["TripInfo"]["EndTime"], r.EndTime);
}

extern const Rows<AlarmType> PassengerAlarms = {
    {"NotClearCar", EventOnly<NotClearCar>},
    {"TicketStatistic", TypeOf<TicketStatistic>},
    {"PassengerCardCheck", TypeOf<PassengerCardCheck>},
    {"SubWayDoorState", TypeOf<SubWayDoorState>},
    {"SubWayPECESwitch", TypeOf<SubWayPECESwitch>},
    {"SubWayFireAlarm", TypeOf<SubWayFireAlarm>},
    {"SubWayEmerHandle", TypeOf<SubWayEmerHandle>},
    {"SubWayCabCover", TypeOf<SubWayCabCover>},
    {"SubWayDeraObst", TypeOf<SubWayDeraObst>},
    {"SubWayPECUCall", TypeOf<SubWayPECUCall>},
    {"TicketInfoReport", TypeOf<TicketInfoReport>},
    {"ClearCar", EventOnly<ClearCar>},
    {"OverLoad", TypeOf<OverLoad>},
    {"PreventFreeRide", TypeOf<PreventFreeRide>},
    {"SiteOverTimeAlarm", TypeOf<SiteOverTimeAlarm>},
    {"SchoolBusSwipeCard", TypeOf<SchoolBusSwipeCard>},
};

}  // namespace Quorin::Stream
