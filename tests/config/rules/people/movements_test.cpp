#include "config/rules/people/movements.h"

#include "config/rules/check_rule.h"

TEST(MovementRules, Settings) {
  CheckSettings({
      {10, R"({"Distance":3,"MinDuration":1,"Sensitivity":2})"},
      {275,
       R"({"DetectRegion":null,"Direction":[[1,2],[3,4]],"Sensitivity":5,"SizeFilter":null,"TriggerPosition":null})"},
      {296, R"({"DetectLine":[[1,2]],"MinDuration":3,"SizeFilter":null})"},
      {375, R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinDuration":4,"MinHeight":5,"ReportInterval":6,
           "Sensitivity":7})"},
      {567, R"({"ActionType":"SingleFight","DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"Sensitivity":5})"},
      {569, R"(null)",
       R"({"DetectRegion":null,"MaxHeight":0,"MinDuration":0,"MinHeight":0,"ReportInterval":0,"Sensitivity":0})"},
      {571, R"({"DetectRegion":null,"MinDuration":1,"ReportInterval":2,"Sensitivity":3})"},
      {572, R"({"DetectMode":"Both","DetectRegion":null,"MinDuration":1,"Sensitivity":2,"TrackDuration":3})"},
      {602,
       R"({"DetectRegion":[[1,2]],"MinDuration":3,"RelateFace":true,"ReportInterval":4,"Sensitivity":5,"SizeFilter":null})"},
      {603, R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5})"},
      {637, R"({"Regions":[{"RegionName":"a","DetectRegion":[[1,2]]}],"Sensitivity":3})"},
      {653, R"({"Color":"White","DetectRegion":[[1,2]],"Sensitivity":1,"SizeFilter":null,"TrackEnable":true,
          "TrackLineLevel":2,"TrackPointNum":3})"},
      {908, R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5,"RateEnable":6,
            "AttitudeType":"TouchCulturalRelic","RegionInfo":[{"Enable":true,"RegionId":7,"RegionType":8,
            "RegionDirect":9,"DetectRegion":null}]})"},
  });
}

TEST(MovementRules, Rioters) {
  const std::string bare = R"({"AreaPercent":0,"CompositeMode":0,"DetectModes":null,"ExcludeRegion":null,
      "MinDetectRect":[[0,0],[0,0]],"MinDuration":0,"ReportInterval":0,"RioterThreshold":0,"Sensitivity":0,
      "TrackDuration":0,"PatrolLinkage":{"Enable":false,"PatrolType":"","Preset":{"ArriveTimeout":0}}})";
  const std::string full = R"({"AreaPercent":1,"CompareMode":"a","CompositeMode":2,"DetectModes":[3,4],
      "DetectRegion":[[1,-2],[5,6]],"ExcludeRegion":[null,[[7,8]]],"MinDetectRect":[[9,10],[11,12]],"MinDuration":13,
      "PatrolLinkage":{"Enable":true,"PatrolType":"Preset",
                       "Preset":{"ArriveTimeout":14,"List":[{"Index":15,"StayTime":16},{"Index":17,"StayTime":18}]}},
      "ReportInterval":3000000000,"RioterSecondThreshold":20,"RioterThreshold":21,"SecondCompareMode":"b",
      "Sensitivity":22,"TrackDuration":23})";

  auto r = std::make_unique<RioterDetectionRule>();
  ReadRule(11, *r, "{}");
  EXPECT_EQ(WriteConfig(11, *r), Line(bare));
  ReadRule(11, *r, R"({"Config":)" + full + "}");  // without an array for the presets
  EXPECT_TRUE(
      Has(Tree(WriteConfig(11, *r)), R"({"PatrolLinkage":{"PatrolType":"Preset","Preset":{"List":"absent"}}})"));

  PatrolPreset presets[3] = {};
  r->PatrolLinkage.List = presets;
  r->PatrolLinkage.ListCapacity = 2;
  ReadRule(11, *r, R"({"TrackEnable":true,"Config":)" + full + "}");
  EXPECT_EQ(Values(r->TrackEnable, r->PatrolLinkage.ListNum, r->ExcludeRegion[1].Points[0].Point.y), "1 2 8");
  EXPECT_EQ(WriteConfig(11, *r), Line(full));

  // Invalid points are skipped, a rectangle of three points is ignored, and arrays are cut to their capacity.
  ReadRule(11, *r,
           R"({"Config":{"DetectRegion":[[1,2],null,[3],[5,6]],"MinDetectRect":[[1,1],[2,2],[3,3]],
      "PatrolLinkage":{"Preset":{"List":[{},{},{"Index":9}]}},"ExcludeRegion":)" +
               ListOf(25, "[[1,2]]") + "}}");
  EXPECT_EQ(Values(r->DetectRegionNum, r->DetectRegion[1].x, r->MinDetectRect[1].y), "2 5 12");
  EXPECT_EQ(Values(r->ExcludeRegionNum, r->PatrolLinkage.ListNum, presets[2].Index), "20 2 0");
}

TEST(MovementRules, FightModes) {
  auto r = std::make_unique<FightDetectionRule>();
  const std::tuple<const char*, int32_t, const char*> modes[] = {
      {"\"byaudio\"", 2, "\"ByAudio\""}, {"\"Radar\"", 255, "\"absent\""}, {"\"\"", 0, "\"absent\""}};
  for (const auto& [sent, code, written] : modes) {
    ReadRule(14, *r, R"({"Config":{"DetectMode":)" + std::string(sent) + "}}");
    EXPECT_EQ(r->DetectMode, code);
    EXPECT_TRUE(Has(Tree(WriteConfig(14, *r)), R"({"DetectMode":)" + std::string(written) + "}"));
  }
  r->DetectMode = 7;
  EXPECT_TRUE(Has(Tree(WriteConfig(14, *r)), R"({"DetectMode":"Both"})"));
}

TEST(MovementRules, Runs) {
  auto run = std::make_unique<RunDetectionRule>();
  ReadRule(274, *run, R"({"TrackEnable":true,"Config":{"DetectRegion":[[1,2]],"Sensitivity":3,"TriggerSpeed":4,
      "MinDuration":5,"DetectType":["fastrun",null,"AbruptSlowdown"],"TriggerPosition":["TopCenter"]}})");
  EXPECT_TRUE(run->TrackEnable);
  EXPECT_EQ(WriteConfig(274, *run), Line(R"({"DetectRegion":[[1,2]],"DetectType":["FastRun","AbruptSlowdown"],
      "MinDuration":5,"Sensitivity":3,"SizeFilter":null,"TriggerPosition":["TopCenter"],"TriggerSpeed":4})"));
}
