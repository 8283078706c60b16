/*
 * Checks that traffic flow rules come back from reading and writing as listed, and that one rule
 * can't be mapped without a usable Direction. The table rows give a type, the settings sent and,
 * when they differ, the settings expected back. The second test works below that level and calls
 * the mapping found in RuleTypes directly on a record.
 */
#include "config/rules/traffic/flow.h"

#include "config/rules/check_rule.h"

TEST(FlowRules, Settings) {
  // A row with two entries expects its input back unchanged. Number types differ between rules: a
  // MinDuration of 3000000000, too large for a signed 32-bit field, survives in 22, while in 625
  // 4294967295 comes back as -1.
  CheckSettings({
      {22, R"({"DetectRegion":[[1,2]],"LaneNumber":-3,"MaxDelayTime":4,"MinDuration":3000000000,"PersonDelayTime":6,
           "VehicleDelayTime":7,"VehicleNumberThreshold":8,"ZoomEnable":true,"ZoomStayTime":9})"},
      {302, R"({"DetectRegion":[[1,2]],"LaneNumber":3,"MinDuration":4,"RepeatAlarmTime":5})"},
      {303, R"({"Delay":1,"DetectRegion":null,"DiscontinuousTimeThreshold":2,"Interval":3,"JamLineMargin":4,
           "LaneNumber":5,"ReportTimes":6,"Sensitivity":7})"},
      {539, R"({"DetectRegion":[[1,2]],"MinDuration":3,"Sensitivity":4})"},
      {625, R"({"DetectRegion":[[1,2]],"MinDuration":4294967295,"Sensitivity":-3,"LaneNumber":4,"ZoomEnable":true,
                "RepeatAlarmTime":5})",
       R"({"DetectRegion":[[1,2]],"MinDuration":-1,"Sensitivity":-3,"LaneNumber":4,"ZoomEnable":true,
           "RepeatAlarmTime":5})"},
      {644, R"({"AlarmInterval":1,"CongestionAlarmEnable":true,"CongestionDuration":2,"CongestionThreshold":3,
          "DetectRegion":[[1,2]],"QueueAlarmEnable":false,"QueueLengthThreshold":4})"},
      {645, R"({"AlarmInterval":1,"DetectRegion":null,"LimitAlarmEnable":true,"VehicleThreshold":3})"},
      {806, "{}", R"({"DetectRegion":null,"DetectLine":null})"},
      {806, R"({"DetectRegion":[[1,2]],"DetectLine":[[3,4]],"MinVehicleNums":5,"AlarmInterval":6,
                "MaxVehicleFlow":{"BySpeed":{"Speed":7},"ByTimeAndNums":{"Nums":8,"Time":9}}})"},
      {807, R"({"DetectRegion":[[1,2]],"MinDuration":3,"AlarmInterval":4})"},
      {825, R"({"DetectLine":[[1,2]],"Lane":3,"Period":4,"Direction":"RightToLeft","MaxVehicleNums":5})",
       R"({"DetectLine":[[1,2],[0,0]],"Lane":3,"Period":4,"Direction":"RightToLeft","MaxVehicleNums":5})"},
      {827, R"({"DetectRegion":[[1,2]],"AlarmInterval":3})"},
  });
}

TEST(FlowRules, SpilledMaterialNeedsADirection) {
  auto r = std::make_unique<SpilledMaterialDetectionRule>();
  const RuleContext context(false);
  // The record's own Direction is the loop counter, so the mapping must leave the field alone for
  // the loop to try 0 and then 1. It has to return false for 0 and true for 1.
  for (r->Direction = 0; r->Direction < 2; ++r->Direction) {
    Json::Value text;
    EXPECT_EQ(RuleTypes().find(584)->record.map(Fields(&text, context), r.get()), r->Direction == 1);
  }
}
