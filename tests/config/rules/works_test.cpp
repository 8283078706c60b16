/*
 * Takes settings of rules for workplaces through reading and writing and checks what comes back.
 * The table compares complete settings, mostly flat ones. The tests after it deal with records
 * nested several levels deep, where parts that weren't sent are filled with defaults, and with
 * members that are written only for certain values.
 */
#include "config/rules/check_rule.h"

TEST(WorkRules, Settings) {
  // Missing parts are handled per rule: 13 leaves out a region that wasn't sent, while 659 writes
  // a null SizeFilter and completes its empty second condition with an empty WearType and a false
  // Exist. The RepeatAlarmTime of -5 in 13 becomes 0, and 272 reads a Sensitivity without writing
  // it back.
  CheckSettings({
      {12, R"({"DetectRegion":[[1,2]],"MinDuration":3,"OverlapThreshold":4,"RepeatAlarmEnable":true,"RepeatAlarmTime":5,
           "Sensitivity":6})"},
      {13, R"({"RepeatAlarmTime":-5})",
       R"({"MinDuration":0,"OverlapThreshold":0,"RepeatAlarmEnable":false,"RepeatAlarmTime":0,"Sensitivity":0})"},
      {272, R"({"MinDuration":1,"Sensitivity":2})", R"({"MinDuration":1})"},
      {614, R"({"DectRegionNumber":5,"DetectRegion":[[1,2]]})"},
      {643, R"({"EmptyPlaceDetect":{"Enable":true,"MinDuration":1},"Regions":[{"DetectRegion":[[2,3]],
           "GasPumpNozzleInfo":[{"NodeNumber":4,"OilType":"a","SurfaceNumber":5}],"MinDuration":6,"RegionName":"b"}],
           "SizeFilter":null})"},
      {659, R"({"DetectCond":[{"Description":{"WearType":"LowHanging"},"Exist":true},{}],"DetectRegion":[[1,2]]})",
       R"({"DetectCond":[{"Description":{"WearType":"LowHanging"},"Exist":true},{"Description":{"WearType":""},
           "Exist":false}],"DetectRegion":[[1,2]],"SizeFilter":null})"},
      {669, R"({"ChefHatEnable":true,"ChefClothesColors":["Red","white"],"ReportInterval":5,"DetectRegion":[[1,2]],
                "Sensitivity":-1,"MinDuration":6})",
       R"({"MaskEnable":false,"ChefHatEnable":true,"ChefClothesEnable":false,"ChefClothesColors":["Red",""],
           "ReportInterval":5,"DetectRegion":[[1,2]],"SizeFilter":null,"Sensitivity":4294967295,"MinDuration":6})"},
  });
}

TEST(WorkRules, Clothes) {
  // This is what a garment looks like when nothing usable was sent for it; the expected text below
  // needs it three times.
  const std::string none = R"({"Color":"","DetectColor":false,"Enable":false,"Weared":false})";
  // Colour names must match exactly: Yellow is kept for the helmet, but yellow is not recognised,
  // which leaves WorkVest the same as the garments that weren't sent.
  EXPECT_EQ(EchoConfig(622, R"({"WorkClothesDescription":[{"AlarmTime":4294967295,"Helmet":{"Enable":true,
                "Weared":true,"DetectColor":true,"Color":"Yellow"},"WorkVest":{"Color":"yellow"}}]})"),
            Line(R"({"DetectRegion":null,"WorkClothesDescription":[{"AlarmRepeatTime":0,"AlarmTime":4294967295,
                "Helmet":{"Color":"Yellow","DetectColor":true,"Enable":true,"Weared":true},"Sensitivity":0,
                "WorkClothes":)" +
                 none + R"(,"WorkPants":)" + none + R"(,"WorkVest":)" + none + "}]}"));

  const Json::Value stat = Tree(EchoConfig(628, R"({"DectRegionNumber":7,"RuleType":["SingleWorker","noworker"],
      "WorkStatDescription":[{"ConditionExpr":2,"TriggerNum":3,"StatInterval":4,"AlarmTime":5,"AlarmRepeatTime":6,
      "Sensitivity":8,"WorkClothesDescription":{"Helmet":{"Color":"Red"}}},{"ConditionExpr":4}]})"));
  // noworker isn't recognised and keeps its place as an empty string, so the list still has two
  // entries.
  EXPECT_TRUE(Has(stat, R"({"DectRegionNumber":7,"DetectRegion":null,"RuleType":["SingleWorker",""]})"));
  EXPECT_TRUE(Has(stat["WorkStatDescription"][0], R"({"ConditionExpr":2,"TriggerNum":3,"StatInterval":4,"AlarmTime":5,
      "AlarmRepeatTime":6,"Sensitivity":8,"WorkClothesDescription":{"Helmet":{"Color":"Red"}}})"));
  // A ConditionExpr of 2 was written for the first entry, but 4 is not: the key is missing, not
  // set to 0.
  EXPECT_FALSE(stat["WorkStatDescription"][1].isMember("ConditionExpr"));
}

TEST(WorkRules, Conveyors) {
  const std::string belt = R"({"DetectRegion":[[1,2]],"RuleType":"NonLoad","ComparetLine":[[3,4],[5,6]],
      "CoalRatioLevel":[{"CoalLevelMin":0.5,"CoalLevelMax":1.5,"AlarmOutMode":2}],"ArticleType":"AnchorRod",
      "AlarmLevelThreshold":[{"MinThreshold":7,"MaxThreshold":8,"MinCmpType":9,"MaxCmpType":10,"AlarmLevel":11,
      "AlarmRuleType":"NonLoad"}],"LoadingThreshold":9})";
  EXPECT_TRUE(Has(Tree(EchoConfig(848, belt)), belt));
  // The region is left out when it wasn't sent, yet the line is written with two zero points,
  // because its size is fixed.
  EXPECT_TRUE(Has(
      Tree(EchoConfig(848, R"({"CoalRatioLevel":[{"AlarmOutMode":3}]})")),
      R"({"DetectRegion":"absent","CoalRatioLevel":[{"CoalLevelMin":0.0,"CoalLevelMax":0.0}],"ComparetLine":[[0,0],[0,0]]})"));
}
