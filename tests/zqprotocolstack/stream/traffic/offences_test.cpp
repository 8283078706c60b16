#include "zqprotocolstack/stream/traffic/offences.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamOffences, Lanes) {
  const char* const speeds = R"("Speed":130,"SpeedLimit":[60,120],"Lane":3)";
  const auto fast = Structure<TrafficOverSpeed>("TrafficOverSpeed", speeds);
  EXPECT_EQ(Values(fast.Speed, fast.UpperLimit, fast.LowerLimit, fast.Lane), "130 120 60 3");
  const auto slow = Structure<TrafficUnderSpeed>("TrafficUnderSpeed", speeds);
  EXPECT_EQ(Values(slow.Speed, slow.UpperLimit, slow.LowerLimit, slow.Lane), "130 120 60 3");
  EXPECT_EQ(Structure<TrafficCrossLane>("TrafficCrossLane", "\"Lane\":-1").Lane, -1);
  EXPECT_EQ(Structure<TrafficOverYellowLine>("TrafficOverYellowLine", "\"RealUTC\":172800").RealUTC.Day, 3);
}
