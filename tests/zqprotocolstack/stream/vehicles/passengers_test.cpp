#include "zqprotocolstack/stream/vehicles/passengers.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamPassengers, Tickets) {
  const auto tickets = Structure<TicketStatistic>("TicketStatistic", R"("Time":"2024-05-06 07:08:09",
      "Count":{"Normal":3,"Driver":4},"Price":{"Subsidy":5})");
  EXPECT_EQ(Values(tickets.dwSize, tickets.Time.Hour, tickets.NormalCount, tickets.DriverCount, tickets.NormalPrice,
                   tickets.SubsidyPrice),
            "840 7 3 4 0 5");
  const auto card = Structure<PassengerCardCheck>("PassengerCardCheck", R"("EventConfirm":true,"CardNum":"c")");
  EXPECT_EQ(Values(card.EventConfirm, card.CardNum, card.UTCSeconds), "1 c 86400");
  const auto pupil = Structure<SchoolBusSwipeCard>("SchoolBusSwipeCard", R"("CardInfo":{"CardID":"c"},
      "StationInfo":{"SiteType":"Normal"},"TripInfo":{"EndTime":"2024-05-06 07:08:09.123"})");
  EXPECT_EQ(Values(pupil.CardID, pupil.SiteType, pupil.EndTime.Millisecond), "c 3 123");
  const auto late = Structure<SiteOverTimeAlarm>("SiteOverTimeAlarm", R"("EndTimeUTC":86400,"DriveTime":7)");
  EXPECT_EQ(Values(late.StartTimeUTC.Year, late.EndTimeUTC.Day, late.DriveTime), "0 2 7");
  const auto ticket = Structure<TicketInfoReport>("TicketInfoReport", R"("Flag":2,"CitizenID":"i","ScheduleID":"s")");
  EXPECT_EQ(Values(ticket.Passenger.Flag, ticket.Passenger.CitizenID, ticket.Passenger.ScheduleID), "2 i s");
  const auto rider = Structure<PreventFreeRide>("PreventFreeRide", R"("ExceptionType":3,"OutputNumber":4)");
  EXPECT_EQ(Values(rider.ExceptionType, rider.OutputNumber), "-1 4");
}

TEST(StreamPassengers, Trains) {
  const char* const open = R"("State":"Open","CarriageNumber":3)";
  const auto cab = Structure<SubWayCabCover>("SubWayCabCover", open);
  EXPECT_EQ(Values(cab.Stopped, cab.State, cab.CarriageNumber), "1 1 3");
  const auto door = Structure<SubWayPECESwitch>("SubWayPECESwitch", open);
  EXPECT_EQ(Values(door.Index, door.State, door.CarriageNumber), "9 1 3");
  for (const auto& [data, state] : {std::pair{R"("State":"open")", -1}, {"", -1}, {R"("State":"Close")", 0}})
    EXPECT_EQ(Structure<SubWayCabCover>("SubWayCabCover", data).State, state);
  EXPECT_EQ(Structure<SubWayDoorState>("SubWayDoorState", R"("State":"UnLock")").State, 3);
}
