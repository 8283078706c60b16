/*
 * Reads a mobile dial configuration and writes it back, checking that keys missing from the input
 * stay out of the output.
 */
#include "zqprotocolstack/records/mobile_dial.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(MobileDial, BothWays) {
  Parsed<MobileDialConfig> r(R"({"Enable":true,"APN":"mine","AuthMode":"PAP","3GFluxTactic":1,"WorkMode":"LTE",
      "TimeSection":[["1 08:00:00-18:30:00"]],"SIM2":{"APN":"CMNET"}})");
  // "mine" has no code of its own, so APN is 0 and APNText keeps the text.
  EXPECT_EQ(Values(r->Enable, r->AccessPoint.APN, r->AccessPoint.APNText, r->FluxTactic, r->WorkMode,
                   r->TimeSection[0][0].EndMinute, r->SIM2.AccessPoint.APN),
            "1 0 mine 2 14 30 2");
  EXPECT_TRUE(Has(TreeOf(*r), R"({"Enable":true,"APN":"mine","AuthMode":"PAP","3GFluxTactic":1,"WorkMode":"LTE",
      "Index":"absent","Day3GFluxTactic":"absent","SIM2":{"APN":"CMNET","AuthMode":"absent"}})"));
}
