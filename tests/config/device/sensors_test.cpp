#include "config/device/sensors.h"

#include "config/check_command.h"

TEST(Sensors, Iot) {
  Buffer<CFG_IOT_SNAP_HANDLE_INFO> r("IOT_SnapHandle");
  EXPECT_TRUE(r.parse(R"({"result":false,"params":{"table":{"Enable":true,"SnapNum":3}}})"));
  EXPECT_EQ(Values(r.length, r->nSnapNum), "8 3");
  EXPECT_FALSE(r.parse(R"({"result":1,"params":{"table":{}}})"));
  EXPECT_FALSE(r.parse(R"({"result":false})"));  // the device refuses
}
