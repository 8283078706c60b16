/*
 * Reads vehicle measurements from JSON and checks number ranges and list limits.
 */
#include "zqprotocolstack/records/vehicle.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(Vehicle, Measured) {
  Parsed<WeighAndRadarInfo> r(R"({"MeasureTemper":{"LeftTemperature":36.5,"TemperatureUnit":"centigrade"},
      "RadarFreeStream":{"ABSTime":5000000000}})");
  // 5000000000 does not fit in 32 bits, so radarAbsTime has to be wider.
  EXPECT_EQ(Values(r->leftTemperature, r->temperatureUnit, r->radarAbsTime), "36.5 -1 5000000000");
  Parsed<AxleWeightInfo> axles(R"({"AxleNum":3,"AxleWeightInfo":[1,2,3,4],"AxleLengthInfo":[5,6,7]})");
  // AxleNum bounds both lists: for 3 axles the fourth weight is dropped, and of the lengths only 3
  // - 1 = 2 are kept.
  EXPECT_EQ(Values(axles->axleNum, axles->axleWeights[2], axles->axleWeights[3], axles->axleLengths[1],
                   axles->axleLengths[2]),
            "3 3 0 6 0");
  Parsed<VehicleMeasureInfo> measured(R"({"Dir":-1,"VehType":10})");
  EXPECT_EQ(Values(measured->Dir, measured->VehType), "2 0");
}
