#include "zqprotocolstack/video/video_input_caps.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

TEST(VideoInputCaps, Caps) {
  CReqDevVideoInGetCaps caps;
  const NET_VIDEOIN_CAPS_INFO& r = caps.m_stuOut;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SignalType":["HDMI","KRELT","x"],"Gain":3,"SubAreas":
      [{"Rect":[1,2,3]},{"Rect":[1,2,3,4]}]}}})"));
  EXPECT_EQ(Values(r.dwSize, r.SignalType, r.Gain, r.SubAreasNum, r.SubAreas[0].Rect.left, r.SubAreas[1].Rect.bottom),
            "552 144 3 2 0 4");
  NET_OUT_GET_VIDEOIN_CAPS older = {.dwSize = sizeof older};
  older.caps.dwSize = offsetof(NET_VIDEOIN_CAPS_INFO, SubAreas);  // of a caller who knows no areas
  CopyVersion(&r, &older.caps);
  EXPECT_EQ(Values(older.caps.Gain, older.caps.SubAreas[1].Rect.bottom), "3 0");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{}}})"));
  EXPECT_EQ(Values(r.SubAreasNum, r.SubAreas[0].Rect.left, r.SubAreas[0].Rect.right), "1 0 8191");
}

// Asks for a set of capabilities and gives it.
template <class T> static T CapsOf(const std::string& name, const std::string& set) {
  const auto caps = std::make_unique<CReqDevVideoInGetCapsEx>();
  std::strcpy(caps->m_stuIn.Name, name.c_str());
  EXPECT_EQ(Call(*caps), "devVideoInput.getCapsEx " + Line("{\"Name\":\"" + name + "\"}"));
  T* r = static_cast<T*>(caps->GetCapsStruct());
  if (!r) return ADD_FAILURE() << name, T{};
  Json::Value all = ExploreRecord(*r), reply = Tree(R"({"result":true})");
  RecordRef(*r).clear();
  reply["params"]["caps"][name.c_str()] = all;
  Mistreat(reply, [&] { caps->Deserialize(Json::Write(reply).c_str(), 0); });
  RecordRef(*r).clear();
  const std::string text = R"({"result":true,"params":{"caps":{")" + name + "\":" + set + "}}}";
  EXPECT_EQ(caps->Deserialize(text.c_str(), 0), 0) << text;
  return *r;
}

TEST(VideoInputCaps, SmallSets) {
  const auto eye = CapsOf<NET_VIDEOIN_FISHEYE_CAPS>(
      "VideoInFishEye", R"({"MountMode":["WallMode","x","CeilMode"],"CalibrateMode":["Normal"],"EPtzCmd":["Stop"],
                            "Type":"ChipAndPlugin "})");
  EXPECT_EQ(Values(eye.dwSize, eye.MountModeNum, eye.MountMode[0], eye.MountMode[1], eye.MountMode[2],
                   eye.CalibrateMode[0], eye.EPtzCmd[0], eye.Type),
            "356 3 2 0 1 8 9 3");
  const auto image = CapsOf<NET_VIDEOIN_IMAGE_CONTROL_CAPS>("VideoImageControl", R"({"Flip":true,"Stable":2})");
  EXPECT_EQ(Values(image.Mirror, image.Flip, image.Stable), "0 1 2");
  const auto zoom = CapsOf<NET_VIDEOIN_ZOOM_CAPS>("VideoInZoom", R"({"SpeedRange":[1,7],"ZoomLimitRange":[2,8]})");
  EXPECT_EQ(Values(zoom.SpeedRange[1], zoom.ZoomLimitRange[0]), "7 2");
  const auto raw = CapsOf<NET_VIDEOIN_RAW_FRAME_TYPE_CAPS>("VideoInRawFrameType", R"({"List":["123456789",5]})");
  EXPECT_EQ(Values(raw.ListNum, raw.List[0], raw.List[1]), "2 1234567 ");
  EXPECT_TRUE(CapsOf<NET_VIDEOIN_MODE_CAPS>("VideoInMode", R"({"SwitchByDayNight":true})").SwitchByDayNight);

  CReqDevVideoInGetCapsEx other;
  std::strcpy(other.m_stuIn.Name, "videoInZoom");
  EXPECT_FALSE(other.GetCapsStruct());
  EXPECT_TRUE(Accepts(other, R"({"result":true,"params":{"caps":{"videoInZoom":{"Support":true}}}})"));
}

TEST(VideoInputCaps, ImageSets) {
  const auto exposure = CapsOf<NET_VIDEOIN_EXPOSURE_CAPS>(
      "VideoInExposure", R"({"Modes":["Manual","Shutter","x",5],"AntiFlicker":{"SupportList":["60Hz","50hz"]},
                             "Value1":[0.5,1],"Speed":{"ShutterNTSC":[30]},"SlowSpeed":{"Pal":[25]},"Iris":[3,4],
                             "RecoveryTime":5})");
  EXPECT_EQ(Values(exposure.ModesNum, exposure.Modes[0], exposure.Modes[1], exposure.Modes[2], exposure.Modes[3]),
            "4 4 8 9 3");
  EXPECT_EQ(Values(exposure.AntiFlicker[0], exposure.AntiFlicker[1], exposure.Value1[0], exposure.Speed.ShutterNTSC[0],
                   exposure.SlowSpeed.Pal[0], exposure.Iris[1], exposure.RecoveryTime),
            "2 3 0.5 30 25 4 1");
  const auto denoise = CapsOf<NET_VIDEOIN_DENOISE_CAPS>(
      "VideoInDenoise", R"({"2D":{"LevelRange":[1,2],"MaxRAWLevel":3},"DenoiseAlgorithm1":{"SnfLevelRange":[8,9]},
                            "3D":{"SupportTypes":["Manual","Manul"],"DenoiseGroup":[[4],[5,6],[7]],"3DAutoType":{"AutoLevel":[1,6]}}})");
  EXPECT_EQ(Values(denoise.TwoD.LevelRange[1], denoise.TwoD.MaxRAWLevel, denoise.ThreeD.SupportTypes[0],
                   denoise.ThreeD.SupportTypes[1], denoise.ThreeD.DenoiseGroupNum,
                   denoise.ThreeD.DenoiseGroup[1].Values[1], denoise.ThreeD.AutoLevel[1], denoise.SnfLevelRange[0]),
            "0 3 0 3 2 6 6 8");
  const auto backlight = CapsOf<NET_VIDEOIN_BACKLIGHT_CAPS>(
      "VideoInBacklight", R"({"Modes":["SSA"],"GlareInhibition":"Fpga","VideoInSceneLink":{"SupportV2":true}})");
  EXPECT_EQ(Values(backlight.Modes[0], backlight.GlareInhibitionNum, backlight.GlareInhibition[0], backlight.SupportV2),
            "5 1 2 1");
  const auto glare =
      CapsOf<NET_VIDEOIN_BACKLIGHT_CAPS>("VideoInBacklight", R"({"GlareInhibition":)" + ListOf(10, "\"Fpga\"") + "}");
  EXPECT_EQ(Values(glare.GlareInhibitionNum, glare.GlareInhibition[7]), "8 2");
  EXPECT_EQ(CapsOf<NET_VIDEOIN_WHITEBALANCE_CAPS>("VideoInWhiteBalance", R"({"Modes":["StreetLamp"]})").Modes[0], 23);
  const auto day = CapsOf<NET_VIDEOIN_DAYNIGHT_CAPS>("VideoInDayNight",
                                                     R"({"Type":["Mechanism"],"Modes":["IO"],"DelayRange":[2,10]})");
  EXPECT_EQ(Values(day.Type[0], day.Modes[0], day.DelayRange[1]), "2 7 10");
  const auto focus = CapsOf<NET_VIDEOIN_FOCUS_CAPS>("VideoInFocus", R"({"Focus":["AutoTrace"]})");
  EXPECT_EQ(Values(focus.Focus[0], focus.FocusLimitRangeNum, focus.FocusLimitRange[0], focus.FocusLimitRange[4]),
            "1 5 100 5000");
  EXPECT_EQ(CapsOf<NET_VIDEOIN_FOCUS_CAPS>("VideoInFocus", R"({"FocusLimitRange":[]})").FocusLimitRangeNum, 0);
  const auto sharp =
      CapsOf<NET_VIDEOIN_SHARPNESS_CAPS>("VideoInSharpness", R"({"Modes":["Manual"],"Restrain":{"Level":[1,9]}})");
  EXPECT_EQ(Values(sharp.Modes[0], sharp.RestrainLevel[1]), "2 9");
  const auto color = CapsOf<NET_VIDEOIN_COLOR_CAPS>(
      "VideoInColor", R"({"Gamma":true,"Style":{"SupportList":["Flamboyant"]},"GrayScale":{"Value":[5,[16,235]]}})");
  EXPECT_EQ(Values(color.Gamma, color.Style.SupportList[0], color.GrayScale.ValueNum, color.GrayScale.Value[0][0],
                   color.GrayScale.Value[1][1]),
            "1 3 2 0 235");
}

TEST(VideoInputCaps, LightSets) {
  const auto light = CapsOf<NET_VIDEOIN_LIGHTING_CONTROL_CAPS>("LightingControl", R"({"ConfigVersion":3,"LightType":2,
      "LightTypeComplex":["WhiteLight","PilotLight","x","x","x"],"DefaultMode":"Off","Modes":["DuskToDawn"],"Power":[1,2,3],
      "ModesComplex":{"InfraredLight":["Auto"],"WhiteLight":["Off"]},"LightTypeComplexDetail":{"FarLight":["LaserLight"]},
      "LinkingDetail":{"FilckerLighting":{"Ability":{"SupportIntelliScence":["OpenIntelli"]},"FilckerTimes":[1,8]},
                       "KeepLighting":{"LightType":["WhiteLight"]}},
      "Correction":{"Range":5},"AntiFillLightOverExposure":{"SupportedTargetMode":["Face"]},
      "BrightnessUpperLimit":{"LightType":["AIMixLight"],"LaserLight":["Auto"]}})");
  EXPECT_EQ(Values(light.ConfigVersion, light.LightType, light.LightTypeComplexNum, light.LightTypeComplex[1],
                   light.DefaultMode, light.Modes[0], light.Power[2], light.HasModesComplex),
            "0 3 3 5 5 9 3 1");
  EXPECT_EQ(Values(light.ModesComplex.InfraredLight[0], light.ModesComplex.WhiteLight[0],
                   light.LightTypeComplexDetail.FarLight[0], light.FilckerLighting.SupportIntelliScence[0],
                   light.FilckerLighting.FilckerTimes[1], light.KeepLighting.LightType[0], light.Correction.Range),
            "4 5 3 95 8 2 5");
  EXPECT_EQ(Values(light.AntiFillLightOverExposure.SupportedTargetMode[0], light.BrightnessUpperLimit.LightType[0],
                   light.BrightnessUpperLimit.LaserLight[0]),
            "3 4 2");
  EXPECT_EQ(CapsOf<NET_VIDEOIN_LIGHTING_CONTROL_CAPS>("LightingControl", R"({"LightType":-1})").LightType, 0);
  const auto fog =
      CapsOf<NET_VIDEOIN_DEFOG_CAPS>("VideoInDefog", R"({"Modes":["Auto"],"LightIntensity":{"Support":true}})");
  EXPECT_EQ(Values(fog.ModesNum, fog.Modes[0], fog.LightIntensitySupport), "1 3 1");
  const auto mix = CapsOf<NET_VIDEOIN_LIGHTING_MIX_CAPS>(
      "LightingMixSolution", R"({"LightingScheme":["AIMode"],"AIMixLightSwitchDelayRange":[3,4]})");
  EXPECT_EQ(Values(mix.LightingScheme[0], mix.AIMixLightSwitchDelayRange[1]), "5 4");
}
