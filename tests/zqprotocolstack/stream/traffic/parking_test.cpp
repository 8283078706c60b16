#include "zqprotocolstack/stream/traffic/parking.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamParking, Times) {
  const auto parked =
      Structure<TrafficParkingTimeout>("TrafficParkingTimeout", R"("InParkTime":0,"OutParkTime":86400)");
  EXPECT_EQ(Values(parked.InParkTime.Year, parked.OutParkTime.Day), "1970 2");
  const auto standing = Structure<VehicleStandingOverTime>("VehicleStandingOverTime", R"("Time":"2020-1-2 3:4:5",
      "EnclosureStatus":3)");
  EXPECT_EQ(Values(standing.dwSize, standing.Time.Second, standing.UTCSeconds, standing.EnclosureStatus),
            "904 5 86400 0");
}
