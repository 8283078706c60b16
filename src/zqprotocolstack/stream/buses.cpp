#include "zqprotocolstack/stream/buses.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, SchoolBusSwipeCard& r) {
  MapEvent(f, r);
  f["CardInfo"]("CardID", r.CardID);
  f["CardInfo"]("SwipeTime", r.SwipeTime);
  f["StationInfo"]("SiteName", r.SiteName);
  f["StationInfo"]("SiteType", r.SiteType, ",Signin,Signout,Normal");
  MapTimeWithMs(f["TripInfo"]["StartTime"], r.StartTime);
  MapTimeWithMs(f["TripInfo"]["EndTime"], r.EndTime);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, SiteOverTimeAlarm& r) {
  MapEvent(f, r);
  f("DepartureID", r.DepartureID);
  f("TerminusID", r.TerminusID);
  MapUtcSeconds(f["StartTimeUTC"], r.StartTimeUTC);
  MapUtcSeconds(f["EndTimeUTC"], r.EndTimeUTC);
  f("TimeLimit", r.TimeLimit);
  f("DriveTime", r.DriveTime);
}

void Map(Fields f, TicketInfoReport& r) {
  MapEvent(f, r);
  Map(f, r.Passenger);
}

void Map(Fields f, PreventFreeRide& r) {
  MapEvent(f, r);
  f("DeviceID", r.DeviceID);
  f.inRange("ExceptionType", r.ExceptionType, 0, 2, -1);
  f("GetOnBusPeople", r.GetOnBusPeople);
  f("GetOffBusPeople", r.GetOffBusPeople);
  f("InputNumber", r.InputNumber);
  f("OutputNumber", r.OutputNumber);
}

extern const Rows<AlarmType> BusAlarms = {
    {13385, TypeOf<TicketInfoReport>},
    {13453, TypeOf<PreventFreeRide>},
    {13531, TypeOf<SiteOverTimeAlarm>},
    {13541, TypeOf<SchoolBusSwipeCard>},
};

}  // namespace Quorin::Stream
