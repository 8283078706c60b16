/*
 * Covers lamps, lighting and wipers, from JSON into records and back. A lighting reply may
 * describe one channel or several, and the nesting of its table decides how many records are
 * filled. When Lighting is packed with room for a single record, the outer channel list goes away.
 */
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
  // Two channels are sent, yet the length covers all three records of 6468 bytes; the flat list
  // below fills one.
  EXPECT_EQ(Values(r.length, r[0].stuLightings[0].emMode, r[1].stuLightings[0].emMode), "19404 4 5");
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":4,"NearLight":[{"Enable":true,"Light":50}]}])")));
  EXPECT_EQ(Values(r.length, r[0].stuLightings[0].emMode, uint32_t(r[0].stuLightings[0].nNearLightCount)), "6468 4 1");
  EXPECT_FALSE(r.parse(Reply("[]")));
  // The failed parse left the earlier lights in place, so they can still be packed.
  r.size = sizeof(CFG_LIGHTING_INFO);
  EXPECT_EQ(
      r.pack(),
      Line(R"([{"Correction":0,"Mode":"Auto","NearLight":[{"Angle":0,"Enable":true,"Light":50}],"Sensitive":0}])"));
}

TEST(Wipers, Schedule) {
  Buffer<RainBrushInfo> r("RainBrush");
  // Eight days are sent for seven. The first section, a bare 7, is no time text and ends up
  // disabled; the second is accepted although its end has no seconds.
  const std::string week = ListOf(8, R"([7,"1 08:00:00-17:30"])");
  EXPECT_TRUE(r.parse(Reply(
      R"({"Enable":true,"RainBrushTour":{"Times":3},"RainBrushCycle":{"Unit":"Hour"},"TimeSchedule":)" + week + "}")));
  const TimeSection* day = r->TimeSchedule[6];
  EXPECT_EQ(Values(day[0].Enable, day[1].Enable, day[1].EndHour, day[1].EndMinute, r->CycleUnit), "0 1 17 30 Hour");
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"Enable":true,"RainBrushTour":{"Times":3,"Period":0}})"));
  EXPECT_EQ(Values(text["TimeSchedule"][6][5].asText()), "0 00:00:00-00:00:00");
}

TEST(Wipers, Mode) {
  Buffer<CFG_RAIN_BRUSH_MODE_INFO> r("RainBrushMode", 2);
  // The mode auto returns as Auto. EnableMode must be a number: 1 gives 2, while true gives 0 and
  // is not written. A missing Port is held as -2, which keeps it apart from port 0.
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":"auto","EnableMode":1,"Port":0},{"EnableMode":true,"Sensitivity":-3},{}])")));
  EXPECT_EQ(Values(r.length, r[0].emMode, r[0].emEnableMode, r[1].emEnableMode, r[1].nPort), "32 3 2 0 -2");
  EXPECT_EQ(r.pack(),
            Line(R"([{"EnableMode":1,"Mode":"Auto","Port":0,"Sensitivity":0},{"Mode":"Unknown","Sensitivity":0}])"));
}

TEST(Lamps, LightingV2) {
  Buffer<LightingV2Info> r("Lighting_V2", 2);
  const std::string group = R"([{"LightType":"WhiteLight","NearLight":)" + ListOf(6, R"({"Light":1,"Angle":2})") + "}]";
  EXPECT_TRUE(r.parse(Reply("[" + group + "]")));
  EXPECT_EQ(Values(r.length, r->channel, r->GroupNum, r->Groups[0].UnitNum, r->Groups[0].Units[0].LightType,
                   r->Groups[0].Units[0].NearLightNum, r->Groups[0].Units[0].PercentOfMaxBrightness),
            "6184 0 1 1 2 4 0");
  // Cuts the opening brace off the reply text to put channel -1 in front of its members.
  const std::string all = R"({"channel":-1,)" + Reply(ListOf(3, "[" + group + "]")).substr(1);
  for (const std::string& reply : {Reply("[[],[" + group + "],[]]"), all}) {
    EXPECT_TRUE(r.parse(reply));
    EXPECT_EQ(Values(r.length, r[1].channel, Tree(r.pack()).size()), "12368 1 2");
  }
  // One byte more than a record of 6184; the result is still nested by channel, group and light.
  r.size = 6185;
  EXPECT_TRUE(Has(Tree(r.pack())[0][0][0], R"({"LightType":"WhiteLight"})"));
  EXPECT_EQ(Parse(r.command, Reply("[]").c_str(), r.records.data(), r.size, nullptr), 0);
}
