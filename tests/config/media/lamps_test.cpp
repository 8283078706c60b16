#include "config/media/lamps.h"

#include "config/check_command.h"

TEST(Lamps, Modes) {
  EXPECT_EQ(Json::Write(Echo("Floodlight", R"({"Mode":"Linkage"})")), Line(R"({"Mode":"Linkage"})"));
  EXPECT_TRUE(Echo("AirFan", R"({"Mode":"close"})").isNull());
  EXPECT_EQ(Echo("LightGlobal", ListOf(20, R"({"Enable":true})")).size(), 16u);
  EXPECT_TRUE(
      Has(Echo("StroboscopicLamp", ListOf(10, R"({"Mode":300,"Port":[1,2]})"))[7], R"({"Mode":44,"Port":[1,2]})"));
}

TEST(Lamps, LightsOfChannels) {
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
