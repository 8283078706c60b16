#include "zqprotocolstack/events/vehicles/passengers.h"

#include "zqprotocolstack/events/check_event.h"

TEST(PassengerEvents, Passengers) {
  const auto passengers = Structure<DEV_EVENT_PASSENGER_FLOW_ALARM_INFO>(
      1107, R"({"UTC":3600,"Time":"2024-05-06 07:08:09","CarNo":"12345678901234","PassengerNum":60})");
  EXPECT_EQ(Values(passengers->UTC.Hour, passengers->Time.Minute, passengers->CarNo, passengers->PassengerNum),
            "1 8 12345678901 60");
  const auto bus = Structure<DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO>(
      1108,
      R"({"CardInfo":{"CardID":"c","SwipeTime":"2024-05-06 07:08:09.123"},"TripInfo":{"EndTime":"2025-01-01 00:00:00.1"},
          "StationInfo":{"SiteName":"s","SiteType":"Signout"}})");
  EXPECT_EQ(Values(bus->CardID, bus->SwipeTime.Millisecond, bus->SiteName, bus->SiteType, bus->EndTime.Year),
            "c 123 s 2 2025");
}
