/*
 * Checks how the abilities of video and audio analysis are read into large fixed records. One long
 * reply serves two commands: the first keeps object types as text, the second as codes. Lists are
 * checked by position, because some keep a place for an unknown name and others skip it. Scenes
 * and rules are members of JSON objects, so their order in the record is that of their sorted
 * names and not that of the reply. The last test covers smaller commands with replies of their
 * own.
 */
#include "config/analysis/analysis_caps.h"

#include "Texts/dictionary.h"
#include "config/check_command.h"

// Contains an unknown name "x" or a null in several lists on purpose, to show what happens to the
// elements after it.
static const std::string Supported = R"({"SupportedScene":["Normal",null],"SupportedRules":["CrossLineDetection","x"],
    "MaxExcludeRegions":[4,8],"SupportedVideoChannelType":["digital","Both","x"],"DisplayCameraAngle":"Mode",
    "SupportedSpecialDetectRegionProperty":["RegularBlink"],"SupportedComp":[["A","B"]],
    "SupportedSceneSubType":{"Normal":["Sub"]},"NumberStatMult":[{"SupportedRules":[{"QueueDetection":{"MaxRules":3}}]}],
    "SupportedScenes":{"Normal":{"SupportedObjectTypes":["Human"],"VehicleTypeSplit":["Standard"],
        "SupportedCalibrateParams":{"Any":{"HorizontalStaffs":[10,2]},"Vertical":{}},
        "SupportedModuleParams":{"SizeFilter":{"MeasureMode":{"Metric":true}}},
        "SupportedRules":{
          "CrossLineDetection":{"SupportedObjectTypes":["Human","x"],"FeatureList":["Sex","HasMask"],"FeatureSupport":2,
              "SupportedHumanFaceTypes":["HideEye"],"LinkClassType":[{"Type":"NumberStat"}]},
          "FaceBodyDetect":{"SupportedObjectTypes":["Human"],"BodyFeatureList":["MaskColor"],"SupportMinRegion":false}}},
      "AnatomyTempDetect":{"SupportedFaceDetectParams":{"FaceDetectTypes":["Thermal"]}},
      "StereoBehavior":{"OnlyFindLastEvtList":["x","CrossLineDetection"]},
      "NumberStat":{"AccurateNumberStat":{"Channels":[1,2],"Direction":["Exit"],"Granularity":["Hour"]}}}})";
// The full and the dynamic scenes stand beside "caps" and not inside it.
static const std::string CapsReply = R"({"result":true,"params":{"caps":)" + Supported + R"(,
    "full":{"SupportedScene":["A"]},"dynamicCaps":{"SupportedScene":["x","Normal"]}}})";

TEST(AnalysisCaps, Scenes) {
  Buffer<VideoAnalyseCaps> r("devVideoAnalyse.getCaps");
  ASSERT_TRUE(r.parse(CapsReply));
  const AnalyseCapsHead& head = r->Head;
  const uint32_t crossing = EventTypeNameToCode("CrossLineDetection");
  // Unknown entries are counted: the rule "x" keeps the second place with the code 0.
  EXPECT_EQ(Values(r.length, head.SupportedSceneNum, head.RuleNum, head.Rules[0] == crossing, head.Rules[1]),
            "60287920 2 2 1 0");
  // A pair is stored in reverse, so [4,8] becomes 8 and 4, and the single limit stays 0. The 6
  // time sections are a default, as the reply has none.
  EXPECT_EQ(Values(head.MaxExcludeRegions, head.ExcludeRegionPair[0], head.ExcludeRegionPair[1], head.SceneNum,
                   head.SupportedTimeSectionNum, head.VideoChannelTypeMask, head.SpecialRegionProperties[0]),
            "0 8 4 4 6 5 2");
  EXPECT_EQ(Values(r->NumberStat.Accurate.Channels[1], r->NumberStat.Accurate.Directions[0], r->Comps[0].Names[1],
                   r->NumberStatMult[0].Rules[0].QueueDetection, r->FullScenes[0], r->DynamicScenes[1]),
            "2 2 B 3 A 1");

  // The sorted names are AnatomyTempDetect, Normal, NumberStat and StereoBehavior, so "Normal" has
  // index 1 although it was sent first.
  const SceneCaps& scene = r->Scenes[1];
  const SceneModuleCaps& module = scene.Module;
  // The subtype "Sub" comes from "SupportedSceneSubType" outside the scene and is matched by the
  // scene's name.
  EXPECT_EQ(Values(scene.Name, scene.ObjectTypes[0], scene.VehicleTypeSplit[0], module.SubTypes[0], module.Metric),
            "Normal Human 2 Sub 1");
  // Here the order does not follow the names: "Vertical" comes first and "Any" second. The pair
  // [10,2] is reversed too, so 10 is at index 1.
  EXPECT_EQ(
      Values(module.CalibrateAreaNum, module.CalibrateAreas[0].Type, module.CalibrateAreas[1].HorizontalStaffs[1]),
      "2 3 10");
  // The list of events drops the unknown "x", so the crossing moves to index 0. This differs from
  // the list of rules above.
  EXPECT_EQ(
      Values(r->Scenes[0].Detail.FaceDetectParams.FaceDetectTypes[0], r->Scenes[3].Detail.OnlyFindLastEvtList.EventNum,
             r->Scenes[3].Detail.OnlyFindLastEvtList.Events[0] == crossing),
      "2 1 1");
  const RuleCaps &rule = scene.Rules[0], &faces = scene.Rules[1];
  // "FeatureList" is split by kind, with "Sex" checked among the face attributes and "HasMask"
  // among the wear features at its place in the list. SupportMinRegion is 1 because a missing
  // member counts as true.
  EXPECT_EQ(Values(rule.Type == crossing, rule.ObjectTypes[1], rule.FaceAttributes[0], rule.WearFeatures[1],
                   rule.HasFeatures, rule.FeatureSupport, rule.LinkClassTypes[0].Type, rule.SupportMinRegion),
            "1 x 1 1 0 2 9 1");
  // For this rule the object types are not taken over, although "Human" was sent.
  EXPECT_EQ(Values(faces.ObjectTypeNum, faces.FaceBodyDetect.BodyFeatures[0], faces.SupportMinRegion), "0 23 0");
}

TEST(AnalysisCaps, ScenesWithCodes) {
  Buffer<VideoAnalyseCapsEx> r("devVideoAnalyse.getCapsEx");
  ASSERT_TRUE(r.parse(CapsReply));
  const RuleCapsEx& rule = r->Scenes[1].Rules[0];
  // As codes, "Human" is 2 and the unknown "x" is 0, but both are counted.
  EXPECT_EQ(Values(r.length, rule.ObjectTypeNum, rule.ObjectTypes[0], rule.ObjectTypes[1], rule.HumanFaceTypes[0],
                   r->DynamicSceneNum),
            "24127096 2 2 0 2 2");
  Json::Value reply = Tree(CapsReply);
  // Reads many damaged forms of the reply. No result is compared; reading just has to get through
  // them.
  Mistreat(reply["params"]["caps"], [&] { r.parse(Json::Write(reply)); });
}

TEST(AnalysisCaps, SmallerQuestions) {
  // Builds a reply without "result", which the audio and mode questions accept.
  const auto reply = [](const char* member, const char* value) {
    return R"({"params":{")" + std::string(member) + "\":" + value + "}}";
  };
  Buffer<AudioAnalyseCaps> audio("devAudioAnalyse.getCaps");
  EXPECT_FALSE(audio.parse(R"({"params":{}})"));
  EXPECT_TRUE(audio.parse(reply("caps", R"({"SupportedRules":{"CrossLineDetection":{},"x":{}}})")));
  EXPECT_EQ(Values(audio.length, audio->RuleNum, audio->Rules[0]), "516 2 2");

  Buffer<AnalyseModeCaps> mode("intelli.getCaps.AnalyseMode");
  EXPECT_TRUE(mode.parse(reply("caps", R"({"AnalyseMode":"picfilestream"})")));
  EXPECT_EQ(mode->AnalyseMode, 2);

  Buffer<VideoAnalyseWholeInfo> whole("VideoAnalyseWhole");
  EXPECT_FALSE(whole.parse(reply("table", "{}")));
  EXPECT_TRUE(whole.parse(Reply(R"({"VideoChannelType":"anolog"})")));
  EXPECT_EQ(whole.pack(), Line(R"({"VideoChannelType":"Anolog"})"));
  // A code without a name gives null for the whole table, not an object with an empty member.
  whole->VideoChannelType = 7;
  EXPECT_EQ(whole.pack(), "null\n");
}
