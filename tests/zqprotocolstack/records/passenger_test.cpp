/*
 * Checks that a departure time written with slashes gives the right day and minute.
 */
#include "zqprotocolstack/records/passenger.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(Passenger, Departure) {
  Parsed<PassengerInfo> passenger(R"({"DepartureTime":"2024/03/01 08:15:00"})");
  EXPECT_EQ(Values(passenger->DepartureTime.Day, passenger->DepartureTime.Minute), "1 15");
}
