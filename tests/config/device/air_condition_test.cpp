#include "config/device/air_condition.h"

#include "config/check_command.h"

TEST(AirCondition, ReadAndWritten) {
  const char* sent = R"([{"Mode":"cold","State":"OPEN","Comm":{"Address":[7]}},{"Mode":"Warm"}])";
  const Json::Value back = Echo("AirCondition", sent);
  EXPECT_TRUE(Has(back[0], R"({"Mode":"Cold","State":"Open","WindMode":"","Comm":{"Address":[7]}})"));
  EXPECT_TRUE(Has(back[1], R"({"Mode":"","State":"Close","Comm":"absent"})"));

  Buffer<CFG_AIR_CONDITION_INFO> r("AirCondition");
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(Values(r.length, r->nAirConditionNum), "4164 1431655765");
  EXPECT_FALSE(r.parse(Reply("null")));
}
