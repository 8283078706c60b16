/*
 * Checks the settings of video inputs: exposure, metering, capabilities, focus, defog, backlight,
 * day and night, and the input's description. Many tables come either as a flat list of profiles
 * for one channel or as a list of lists for several, and the tests cover both shapes. They also
 * fix what happens when more channels or profiles arrive than fit, which differs between the
 * tables.
 */
#include "config/media/video_in.h"

#include "config/check_command.h"

TEST(VideoIn, Exposure) {
  std::vector<ExposureProfile> profiles(3);
  // A leftover that the reply does not mention; it must be 0 after the parse.
  profiles[0].speed = 7;
  Buffer<ExposureProfileList> r("VideoInExposure", 1, 0);
  // Refused because no profiles are linked and maxCount is still 0.
  EXPECT_FALSE(r.parse(Reply("[]")));
  r->maxCount = 3;
  r->profiles = profiles.data();
  EXPECT_FALSE(r.parse(Reply("[[{}],[{}]]")));  // of all channels
  EXPECT_TRUE(r.parse(Reply(ListOf(5, R"({"SlowShutter":true,"BacklightRegion":[1,2]})"))));
  EXPECT_EQ(Values(r.length, r->retCount, profiles[0].speed, profiles[2].slowShutter, profiles[2].backlightRegion.left),
            "16 3 0 1 0");
  // Far above maxCount: packing has to fail instead of reading past the three profiles.
  r->retCount = 1000;
  EXPECT_TRUE(r.parse(Reply("{}")));  // no list changes nothing
  EXPECT_EQ(r->retCount, 1000u);
  EXPECT_EQ(r.pack(), "failed");
  r->retCount = 1;
  EXPECT_EQ(Tree(r.pack()).size(), 1u);
}

TEST(VideoIn, Metering) {
  Buffer<VideoInMeteringInfo> r("VideoInMetering");
  EXPECT_TRUE(
      r.parse(Reply(R"([{},{"Mode":"average","Regions":)" + ListOf(10, "[-5,1,2,3]") + R"(},{"Mode":"Spot"}])")));
  // 10 regions are cut to 8, and the negative coordinate is raised to 0. "Spot" is stored as 1,
  // which is written as "Partial".
  EXPECT_EQ(Values(r->count.value, r->entries[0].modeValid, r->entries[1].mode, r->entries[1].regionCount.value,
                   r->entries[1].regions[7][0], r->entries[2].mode),
            "3 0 0 8 0 1");
  r->entries[1].regionCount.value = 1;
  // The first entry has no valid mode but stands before used ones, so it is written as null to
  // keep their places.
  r->count = 5u;  // empty entries at the end are left out
  EXPECT_EQ(r.pack(), Line(R"([null,{"Mode":"Average","Regions":[[0,1,2,3]]},{"Mode":"Partial"}])"));
}

TEST(VideoIn, Capabilities) {
  const auto caps = [](const std::string& of) { return R"({"params":{"caps":)" + of + "}}"; };
  Buffer<VideoInputCapsEx> r("devVideoInput.getCapsEx");
  EXPECT_TRUE(r.parse(caps(R"({"Defog":{},"KillShutLine":{"Support":false,"MinKillShutLine":3},
                               "VideoInColor":{"Support":true,"Brightness":true,"Hue":1}})")));
  // An empty "Defog" means not supported. The minimum is read even when Support is false, but Hue
  // has to be a boolean, so the number 1 gives 0.
  EXPECT_EQ(Values(r.length, r->defogSupport, r->minKillShutLine, r->videoInColorSupport, r->brightness, r->hue),
            "56 0 3 1 1 0");
  EXPECT_TRUE(
      r.parse(caps(R"({"KillShutLine":{"MinKillShutLine":3},"VideoInColor":{"Support":1,"Brightness":true}})")));
  // Without "Support" the minimum is dropped, and a Support of 1 instead of true does not open the
  // color section. The 3 and 1 from the parse before are gone.
  EXPECT_EQ(Values(r->minKillShutLine, r->brightness), "0 0");
  EXPECT_FALSE(r.parse(R"({"result":false})"));

  Buffer<FocusStatusInfo> focus("devVideoInput.getFocusStatus");
  // Unlike the capabilities above, the focus status is refused when "result" is missing.
  EXPECT_FALSE(focus.parse(R"({"params":{"status":{"Focus":0.5}}})"));
  EXPECT_TRUE(
      focus.parse(R"({"result":true,"params":{"status":{"Focus":0.5,"Status":"AUTOFOCUS","ResetResult":"Failed"}}})"));
  EXPECT_EQ(Values(focus.length, focus->focus, focus->status, focus->resetResult), "304 0.5 1 2");
}

TEST(VideoIn, DefogAndBacklightOfOneOrManyChannels) {
  Buffer<DefogInfo> defog("VideoInDefog", 2);
  EXPECT_TRUE(defog.parse(Reply(R"([{"Mode":"Auto","CamDefogEnable":true}])")));
  EXPECT_EQ(Values(defog.length, defog->profileCount, defog->profiles[0].mode), "64 1 2");
  EXPECT_TRUE(defog.parse(Reply(R"([[],[{"Mode":"Manul"}]])")));
  // Two inner lists are two channels, 2 * 64 = 128 bytes.
  EXPECT_EQ(Values(defog.length, defog[0].profileCount, defog[1].profiles[0].mode), "128 0 3");
  EXPECT_FALSE(defog.parse(Reply("[[],[],[]]")));  // no room for all
  // Tables without a usable channel are accepted with length 0. In the last one the null takes a
  // channel's place, so the length covers two.
  for (const auto& [table, length] : {std::pair{"{}", 0}, {"[]", 0}, {"[7]", 0}, {"[null,{}]", 128}}) {
    EXPECT_TRUE(defog.parse(Reply(table)));
    EXPECT_EQ(defog.length, length) << table;
  }
  defog.size = 64;
  // More than a record holds; packing stops at its three profiles.
  defog->profileCount = 7;
  EXPECT_EQ(Tree(defog.pack()).size(), 3u);

  Buffer<BacklightInfo> light("VideoInBacklight", 2);
  // Three channels for two records are cut here, not refused as with defog. The name is cut to 15
  // characters and the region filled up with zeros.
  EXPECT_TRUE(light.parse(Reply(ListOf(3, R"([{"Mode":"Backlight","BacklightMode":"Region","BacklightRegion":[5,6],
                                               "Name":"12345678901234567890"}])"))));
  EXPECT_EQ(Values(light.length, light[1].profiles[0].name), "2064 123456789012345");
  EXPECT_EQ(Json::Write(Tree(light.pack())[1]), Line(R"([{"Mode":"Backlight","BacklightMode":"Region",
      "BacklightRegion":[5,6,0,0],"Name":"123456789012345"}])"));
}

TEST(VideoIn, DayNight) {
  Buffer<VideoInDayNight> r("VideoInDayNight", 2);
  EXPECT_TRUE(r.parse(
      Reply("[" + ListOf(3, R"({"Type":"Mechanism","Delay":4})") + R"(,[{"Type":"mechanism"},{"Delay":3},{}]])")));
  EXPECT_EQ(Values(r[0].Profiles[2].Type, r[0].Profiles[2].Delay, r[1].Profiles[0].Type), "2 4 0");
  EXPECT_EQ(Tree(r.pack())[1].size(), 2u);  // empty profiles at the end are none
  // An unknown mode is written as an empty name, not left out.
  r[0].Profiles[1].Mode = 9;
  EXPECT_TRUE(Has(Tree(r.pack())[0][1], R"({"Type":"Mechanism","Mode":"","Delay":4,"Sensitivity":0})"));
}

TEST(VideoIn, Description) {
  Buffer<VideoInChannel> r("VideoIn", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"SignalType":"KRELT","LineType":"x"},{},{}])")));
  // 1431655765 is 0x55555555, the buffer's starting content: a field that was not sent is left
  // alone.
  EXPECT_EQ(Values(r.length, r[0].signalType, r[0].upperOutputChannel), "2872 8 1431655765");
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"SignalType":"KRELT","LineType":"absent","RegisterWay":"absent"})"));
}
