#include "config/media/lamps.h"

#include "config/check_command.h"

TEST(Lamps, Modes) {
  EXPECT_EQ(Json::Write(Echo("Floodlight", R"({"Mode":"Linkage"})")), Line(R"({"Mode":"Linkage"})"));
  EXPECT_TRUE(Echo("AirFan", R"({"Mode":"close"})").isNull());
  EXPECT_EQ(Echo("LightGlobal", ListOf(20, R"({"Enable":true})")).size(), 16u);
  EXPECT_TRUE(
      Has(Echo("StroboscopicLamp", ListOf(10, R"({"Mode":300,"Port":[1,2]})"))[7], R"({"Mode":44,"Port":[1,2]})"));
}
