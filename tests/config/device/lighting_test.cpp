#include "config/device/lighting.h"

#include "config/check_command.h"

TEST(Lighting, Channels) {
  Buffer<CFG_LIGHTING_INFO> r("Lighting", 3, 0);
  EXPECT_TRUE(r.parse(Reply(R"([[{"Mode":"Auto"}],[{"Mode":"Off"}]])")));
  EXPECT_EQ(Values(r.length, r[0].stuLightings[0].emMode, r[1].stuLightings[0].emMode), "19404 4 5");
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":4,"NearLight":[{"Enable":true,"Light":50}]}])")));
  EXPECT_EQ(Values(r.length, r[0].stuLightings[0].emMode, uint32_t(r[0].stuLightings[0].nNearLightCount)), "6468 4 1");
  EXPECT_FALSE(r.parse(Reply("[]")));
  r.size = sizeof(CFG_LIGHTING_INFO);
  EXPECT_EQ(
      r.pack(),
      Line(R"([{"Correction":0,"Mode":"Auto","NearLight":[{"Angle":0,"Enable":true,"Light":50}],"Sensitive":0}])"));
}
