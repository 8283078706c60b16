/*
 * Round-trips driving rules: the first test compares whole results, the second only the members
 * named in the expected text.
 */
#include "config/rules/check_rule.h"

TEST(DrivingRules, Settings) {
  // Seat names are matched without regard to case and written in one spelling, so mainseat gives
  // MainSeat; the unknown Driver keeps its place as null. 314 doesn't accept 3.0 for its integer
  // LaneNumber and writes 0.
  CheckSettings({
      {312, R"({"LaneNumber":1,"Seats":["mainseat","Driver","SLAVESEAT"]})",
       R"({"LaneNumber":1,"Seats":["MainSeat",null,"SlaveSeat"]})"},
      {314, R"({"LaneNumber":3.0})", R"({"LaneNumber":0})"},
      {836, R"({"Sensitivity":1,"WorkMode":2,"Postion":3,"AlarmLines":[{"Line":[[4,5]]},{"Line":null}],
            "DetectRegion":[[6,7]]})"},
  });
}

TEST(DrivingRules, Alarms) {
  const std::string calling = R"({"CallingCfg":{"Enable":true,"VoiceBroadcastEnable":false,"CallingTime":1,
      "AlarmInterval":2,"AlarmSpeed":3,"AlarmReportSpeed":4},"SmokingCfg":{"SmokingTime":5},"NobeltCfg":{"NobeltTime":6},
      "FatigueCfg":{"EyesClosedTime":7,"YawningTime":8},"PicInterval":9})";
  EXPECT_TRUE(Has(Tree(EchoConfig(834, calling)), calling));
  const std::string ahead = R"({"TooCloseCfg":{"Sensitivity":0.5,"AlarmReportSpeed":1},"PicNums":2,
      "SpeedLimitPlateCfg":{"Enable":true,"Sensitivity":0.25,"AlarmInterval":4294967295}})";
  EXPECT_TRUE(Has(Tree(EchoConfig(833, ahead)), ahead));
  // An empty config still writes its region as null and PicInterval as 0.
  EXPECT_TRUE(Has(Tree(EchoConfig(835, "{}")), R"({"DetectRegion":null,"PicInterval":0})"));
}
