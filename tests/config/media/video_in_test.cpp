#include "config/media/video_in.h"

#include "config/check_command.h"
#include "config/media/fish_eye.h"
#include "config/media/lens.h"
#include "config/media/matrix_tour.h"
#include "config/media/video_in_options.h"

TEST(VideoIn, Options) {
  Buffer<VideoInOptionsInfo> r("VideoInOptions", 2);
  const std::string options = R"({"Gain":300,"Mirror":5,"WhiteBalance":"StreetLamp","SignalFormat":"1080sF",
      "BacklightRegion":[1,2,3],"NormalOptions":{"BacklightRegion":[1,2,3,4,5]},"FishEye":{"Center":[10]},
      "NightOptions":{"SwitchMode":2,"WhiteBalance":"sunny"},"FlashControl":{"Mode":3,"Value":9}})";
  EXPECT_TRUE(r.parse(Reply(ListOf(3, options))));
  EXPECT_EQ(Values(r.length, r->gain, r->mirror, r->whiteBalance, r->signalFormat, r->backlightRegion.left),
            "1304 44 1 24 5 0");
  EXPECT_EQ(Values(r->normal.backlightRegion.bottom, r->fishEye.centerX, r->fishEye.centerY, r->night.switchMode),
            "4 10 0 2");
  r->switchMode = 1;
  r->signalFormat = 9;
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 2u);
  EXPECT_TRUE(Has(text[0], R"({"NightOptions":{"SwitchMode":1,"WhiteBalance":"Disable"},"FlashControl":"absent",
      "SignalFormat":"Inside","FishEye":{"Center":[10,0],"CalibrateMode":""}})"));
  EXPECT_FALSE(r.parse("not JSON"));
  EXPECT_EQ(Values(r.length, r->gain), "-1 0");
}

TEST(VideoIn, Exposure) {
  std::vector<ExposureProfile> profiles(3);
  profiles[0].speed = 7;
  Buffer<ExposureProfileList> r("VideoInExposure", 1, 0);
  EXPECT_FALSE(r.parse(Reply("[]")));
  r->maxCount = 3;
  r->profiles = profiles.data();
  EXPECT_TRUE(r.parse(Reply(ListOf(5, R"({"SlowShutter":true,"BacklightRegion":[1,2]})"))));
  EXPECT_EQ(Values(r.length, r->retCount, profiles[0].speed, profiles[2].slowShutter, profiles[2].backlightRegion.left),
            "16 3 0 1 0");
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
  EXPECT_EQ(Values(r->count.value, r->entries[0].modeValid, r->entries[1].mode, r->entries[1].regionCount.value,
                   r->entries[1].regions[7][0], r->entries[2].mode),
            "3 0 0 8 0 1");
  r->entries[1].regionCount.value = 1;
  r->count = 5u;  // empty entries at the end are left out
  EXPECT_EQ(r.pack(), Line(R"([null,{"Mode":"Average","Regions":[[0,1,2,3]]},{"Mode":"Partial"}])"));
}

TEST(VideoIn, Capabilities) {
  const auto caps = [](const std::string& of) { return R"({"params":{"caps":)" + of + "}}"; };
  Buffer<VideoInputCapsEx> r("devVideoInput.getCapsEx");
  EXPECT_TRUE(r.parse(caps(R"({"Defog":{},"KillShutLine":{"Support":false,"MinKillShutLine":3},
                               "VideoInColor":{"Support":true,"Brightness":true,"Hue":1}})")));
  EXPECT_EQ(Values(r.length, r->defogSupport, r->minKillShutLine, r->videoInColorSupport, r->brightness, r->hue),
            "56 0 3 1 1 0");
  EXPECT_TRUE(
      r.parse(caps(R"({"KillShutLine":{"MinKillShutLine":3},"VideoInColor":{"Support":1,"Brightness":true}})")));
  EXPECT_EQ(Values(r->minKillShutLine, r->brightness), "0 0");
  EXPECT_FALSE(r.parse(R"({"result":false})"));

  Buffer<FocusStatusInfo> focus("devVideoInput.getFocusStatus");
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
  EXPECT_EQ(Values(defog.length, defog[0].profileCount, defog[1].profiles[0].mode), "128 0 3");
  EXPECT_FALSE(defog.parse(Reply("[[],[],[]]")));  // no room for all
  for (const auto& [table, length] : {std::pair{"{}", 0}, {"[]", 0}, {"[7]", 0}, {"[null,{}]", 128}}) {
    EXPECT_TRUE(defog.parse(Reply(table)));
    EXPECT_EQ(defog.length, length) << table;
  }
  defog.size = 64;
  defog->profileCount = 7;
  EXPECT_EQ(Tree(defog.pack()).size(), 3u);

  Buffer<BacklightInfo> light("VideoInBacklight", 2);
  EXPECT_TRUE(light.parse(Reply(ListOf(3, R"([{"Mode":"Backlight","BacklightMode":"Region","BacklightRegion":[5,6],
                                               "Name":"12345678901234567890"}])"))));
  EXPECT_EQ(Values(light.length, light[1].profiles[0].name), "2064 123456789012345");
  EXPECT_EQ(Json::Write(Tree(light.pack())[1]), Line(R"([{"Mode":"Backlight","BacklightMode":"Region",
      "BacklightRegion":[5,6,0,0],"Name":"123456789012345"}])"));
}

TEST(VideoIn, FishEye) {
  Buffer<FishEyeInfo> r("FishEye", 2, 0);
  EXPECT_TRUE(r.parse(
      Reply(R"({"Position":{"Single":[{"WinID":1},{"WinID":2,"X":-3}],"Panorama":[],"Odd":[]},"CalibrateMode":2})")));
  EXPECT_EQ(Values(r.length, r->modeCount, r->modes[0].mode, r->modes[1].mode, r->modes[2].mode,
                   r->modes[2].windowCount, r->calibrateMode),
            "1352 3 0 3 6 2 0");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Position":{"":null,"Panorama":null},"CalibrateMode":"absent"})"));
  EXPECT_TRUE(r.parse(Reply(R"([{"Position":[1,2,3]},{},{}])")));
  EXPECT_EQ(Values(r.length, r->modeCount), "1352 0");
}

TEST(Lens, ZoomAndFocus) {
  Buffer<VideoInZoomInfo> zoom("VideoInZoom");
  EXPECT_FALSE(zoom.parse(Reply("{}")));
  EXPECT_TRUE(zoom.parse(R"({"result":1,"channel":4,"params":{"table":)" +
                         ListOf(40, R"({"Name":"Night","Speed":-1})") + "}}"));
  EXPECT_EQ(Values(zoom.length, zoom->channel, zoom->ProfileNum.value, zoom->Profiles[31].Name), "520 4 32 2");
  EXPECT_TRUE(Has(Tree(zoom.pack())[0], R"({"Name":"Night","Speed":"absent","ZoomLimit":0})"));
  zoom->ProfileNum.value = 33;
  EXPECT_EQ(zoom.pack(), "failed");
  zoom.size = 10;
  EXPECT_EQ(zoom.pack(), "null\n");

  Buffer<VideoInFocusInfo> focus("VideoInFocus");
  EXPECT_TRUE(focus.parse(Reply(R"([{"FocusLimitSelectMode":"Auto"},{"FocusLimitSelectMode":"auto"},{}])")));
  EXPECT_EQ(Values(focus->Profiles[0].FocusLimitSelectMode, focus->Profiles[1].FocusLimitSelectMode,
                   focus->Profiles[2].FocusLimitSelectMode),
            "1 2 0");
  EXPECT_TRUE(Has(Tree(focus.pack())[1], R"({"FocusLimitSelectMode":"absent"})"));
}

TEST(Lens, Lighting) {
  Buffer<LightingV2Info> r("Lighting_V2", 2);
  const std::string group = R"([{"LightType":"WhiteLight","NearLight":)" + ListOf(6, R"({"Light":1,"Angle":2})") + "}]";
  EXPECT_TRUE(r.parse(Reply("[" + group + "]")));
  EXPECT_EQ(Values(r.length, r->channel, r->GroupNum, r->Groups[0].UnitNum, r->Groups[0].Units[0].LightType,
                   r->Groups[0].Units[0].NearLightNum, r->Groups[0].Units[0].PercentOfMaxBrightness),
            "6184 0 1 1 2 4 0");
  EXPECT_TRUE(r.parse(R"({"result":true,"channel":-1,"params":{"table":)" + ListOf(3, "[" + group + "]") + "}}"));
  EXPECT_EQ(Values(r.length, r[1].channel, Tree(r.pack()).size()), "12368 1 2");
  r.size = 6185;
  EXPECT_TRUE(Has(Tree(r.pack())[0][0][0], R"({"LightType":"WhiteLight"})"));
  EXPECT_EQ(Parse(r.command, Reply("[]").c_str(), r.records.data(), r.size, nullptr), 0);
}

TEST(MatrixTour, LeavesGaps) {
  Buffer<MatrixTourInfo> r("SplitTour");
  EXPECT_TRUE(r.parse(R"({"SplitTour":{"SupportSplit":[1,null,4],"SplitTourInfo":[{"Enable":true,"TourPeriod ":30,
                          "SplitTourQueue":[{"ViewMode":2}]}]}})"));
  EXPECT_EQ(Values(r.length, r->SupportNum.value, r->Support[1], r->Support[2], r->Groups[0].TourPeriod),
            "584 2 0 4 30");
  EXPECT_EQ(r.pack(),
            Line(R"({"SplitTour":{"SupportSplit":[1,0],"SplitTourInfo":[{"Enable":1,"TourPeriod":30,"TourPeriod ":30,
                               "SplitTourQueue":[{"ViewMode":2,"ViewParam":0}]}]}})"));
  Buffer<MatrixTourInfo> spot("SpotMatrix");
  EXPECT_TRUE(spot.parse(R"({"SplitTour":{"SupportSplit":[1]},"SpotMatrix":{"SpotSupportMatrix":[3]}})"));
  EXPECT_EQ(spot.pack(), Line(R"({"SpotMatrix":{"SpotSupportMatrix":[3]}})"));
}
