#include "config/rules/people/faces.h"

#include "config/rules/check_rule.h"

TEST(FaceRules, Settings) {
  CheckSettings({
      {26, R"({"HumanFaceTypes":["a",null,"b"],"FeatureList":["Age","age","Mask"],"FaceBeautification":{"EeLevel":1}})",
       R"({"HumanFaceTypes":["a","b"],"FeatureList":["Age","","Mask"],"FeatureEnable":false,"FaceBeautification":{
           "BeautyLevel":0,"BlackEdge":0,"Brightness":0,"EeLevel":1,"Enable":false,"ModelType":0,"Saturation":0,
           "WhiteEdge":0},"MinDuration":0,"ReportInterval":0,"Sensitivity":0})"},
      {279,
       R"({"Accuracy":1,"Areas":["Eyebrow","Mouth"],"Important":3,"MaxCandidate":4,"Mode":"Auto","Similarity":5})"},
      {579, R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5,"TriggerTargets":6})"},
  });
}

TEST(FaceRules, Analysis) {
  auto r = std::make_unique<FaceAnalysisRule>();
  const Json::Value bare = Tree(WriteConfig(535, *r));
  EXPECT_EQ(bare.size(), 6u);
  EXPECT_TRUE(Has(bare, R"({"Sensitivity":0,"FeatureEnable":false,"FeatureFilter":false,"MinQuality":0,
      "StrangerMode":{"Enable":false,"Color":""},"FaceBeautification":{"Enable":false,"BeautyLevel":0}})"));

  ReadRule(
      535, *r,
      R"({"Config":{"LinkGroup":)" +
          ListOf(25, R"({"GroupID":")" + std::string(80, 'g') + R"(","Similarity":300,"EventHandler":{"Delay":4}})") +
          R"(,"StrangerMode":{"Color":"123456789","ShowPlate":true},"FeatureFilter":true,
      "MinQuality":-1,"FeatureList":["Sex","sex","Attractive"],"SizeFilter":{"BySize":true}}})");
  EXPECT_EQ(Values(r->LinkGroupNum, std::strlen(r->LinkGroup[19].GroupID), r->FeatureList[2]), "20 63 9");
  const Json::Value back = Tree(WriteConfig(535, *r));
  EXPECT_TRUE(
      Has(back, R"({"FeatureEnable":false,"FeatureFilter":true,"MinQuality":0,"FeatureList":["Sex","","Attractive"],
      "SizeFilter":{"BySize":true},"StrangerMode":{"Color":"1234567","ShowPlate":true}})"));
  EXPECT_TRUE(Has(back["LinkGroup"][19], R"({"Similarity":44,"EventHandler":{"Delay":4}})"));
}

TEST(FaceRules, Comparison) {
  auto r = std::make_unique<FaceCompareRule>();
  EXPECT_EQ(Tree(WriteConfig(580, *r)).size(), 1u);
  ReadRule(580, *r, R"({"Config":{"LinkGroup":[{"Color":"red"}]}})");
  EXPECT_TRUE(Has(Tree(WriteConfig(580, *r))["LinkGroup"][0], R"({"Color":"red","ShowTitle":false})"));
}
