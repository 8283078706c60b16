#include "config/rules/check_rule.h"

TEST(BehaviourRules, KeepTheirSettings) {
  const std::pair<uint32_t, const char*> rules[] = {
      {667, R"({"DetectRegion":[[1,2]],"MaxHeight":-1,"MinDuration":2,"MinHeight":3,"ReportInterval":4,
          "Sensitivity":5})"},
      {668, R"({"CloseUpMode":2,"CloseUpParam":{"Channel":1,"DesignedRegion":[[1,2],[3,4]],"StreamType":"Extra3"},
          "DetectRegion":null,"MaxHeight":1,"MinDuration":2,"MinHeight":3,"Sensitivity":5})"},
      {670, R"({"DetectRegion":null,"MinDuration":2,"ReportInterval":4,"Sensitivity":5})"},
      {671, R"({"DetectRegion":[[1,2]],"MinDuration":2,"ReportInterval":4,"Sensitivity":5})"},
      {768, R"({"DetectRegion":null,"MinDuration":2,"ReportInterval":4,"Sensitivity":5,"SizeFilter":null})"},
      {660, R"({"DetectLine":[[1,2]],"Direction":"Both","ObjectFilter":{"MoveSpeedFilter":{"Enable":true,
          "SpeedLimitType":"SpeedAbove","SpeedValue":60},"Type":["Vehicle"]},"SizeFilter":null})"},
      {661, R"({"Action":["Cross",""],"AlarmType":"Shield","DetectRegion":[[1,2]],"Direction":"Leave",
          "ObjectFilter":{"MoveSpeedFilter":{"Enable":false,"SpeedLimitType":"","SpeedValue":0}},
          "SizeFilter":null})"},
      {653, R"({"Color":"White","DetectRegion":[[1,2]],"Sensitivity":1,"SizeFilter":null,"TrackEnable":true,
          "TrackLineLevel":2,"TrackPointNum":3})"},
      {663, R"({"ConfirmTime":1,"ParkingGroup":[{"Direction":"Vertical","ParkingArray":[{"ID":1,"Name":"A",
          "Region":[[1,2],[0,0],[5,6]]}]}],"ReportInterval":2,"SubscribePicture":true})"},
  };
  for (const auto& [type, config] : rules) EXPECT_EQ(EchoConfig(type, config), Line(config)) << type;
}

TEST(BehaviourRules, MendWhatTheyRead) {
  const std::tuple<uint32_t, const char*, const char*> cases[] = {
      {660, R"({"Direction":"both","ObjectFilter":{"Type":["Human","Car","Vehicle"]}})",
       R"({"Direction":"absent","ObjectFilter":{"Type":["Human","Vehicle"]}})"},
      {663, R"({"ParkingGroup":[{"ParkingArray":[{"Region":[[1,2],null,[5],7]}]}]})",
       R"({"ParkingGroup":[{"Direction":"","ParkingArray":[{"ID":0,"Name":"","Region":[[1,2],[0,0],[5,0],[0,0]]}]}]})"},
      {668, "{}", R"({"CloseUpMode":0})"},
  };
  for (const auto& [type, sent, written] : cases) EXPECT_TRUE(Has(Tree(EchoConfig(type, sent)), written)) << type;

  const Json::Value links = Tree(
      EchoConfig(664, R"({"LinkGroup":[{"GroupID":"G","Similarity":300,"EventHandler":{"Delay":4}}]})"))["LinkGroup"];
  EXPECT_TRUE(Has(links[0], R"({"GroupID":"G","Similarity":44,"EventHandler":{"Delay":4}})"));
}

TEST(BehaviourRules, WorkClothes) {
  const std::string none = R"({"Color":"","DetectColor":false,"Enable":false,"Weared":false})";
  EXPECT_EQ(EchoConfig(622, R"({"WorkClothesDescription":[{"AlarmTime":4294967295,"Helmet":{"Enable":true,
                "Weared":true,"DetectColor":true,"Color":"Yellow"},"WorkVest":{"Color":"yellow"}}]})"),
            Line(R"({"DetectRegion":null,"WorkClothesDescription":[{"AlarmRepeatTime":0,"AlarmTime":4294967295,
                "Helmet":{"Color":"Yellow","DetectColor":true,"Enable":true,"Weared":true},"Sensitivity":0,
                "WorkClothes":)" +
                 none + R"(,"WorkPants":)" + none + R"(,"WorkVest":)" + none + "}]}"));

  const Json::Value stat = Tree(EchoConfig(628, R"({"DectRegionNumber":7,"RuleType":["SingleWorker","noworker"],
      "WorkStatDescription":[{"ConditionExpr":2,"TriggerNum":3,"StatInterval":4,"AlarmTime":5,"AlarmRepeatTime":6,
      "Sensitivity":8,"WorkClothesDescription":{"Helmet":{"Color":"Red"}}},{"ConditionExpr":4}]})"));
  EXPECT_TRUE(Has(stat, R"({"DectRegionNumber":7,"DetectRegion":null,"RuleType":["SingleWorker",""]})"));
  EXPECT_TRUE(Has(stat["WorkStatDescription"][0], R"({"ConditionExpr":2,"TriggerNum":3,"StatInterval":4,"AlarmTime":5,
      "AlarmRepeatTime":6,"Sensitivity":8,"WorkClothesDescription":{"Helmet":{"Color":"Red"}}})"));
  EXPECT_FALSE(stat["WorkStatDescription"][1].isMember("ConditionExpr"));
}
