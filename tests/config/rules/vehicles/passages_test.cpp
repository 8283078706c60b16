/*
 * Runs rules about passing vehicles through reading and writing. The table lists whole settings,
 * and the two tests after it pick single values out of larger written trees.
 */
#include "config/rules/check_rule.h"

TEST(PassageRules, Settings) {
  // In 24 a SpeedLimit with one number isn't a full pair and gives [0,0], while the stray 7 among
  // the points and the null among the trigger modes are dropped and the rest moves up. 514 doesn't
  // echo PlanId.
  CheckSettings({
      {23, R"({"Direction":1,"FlowLimit":2,"Lane":3,"MiddleLine":[[4,5]],"PostLine":[[6,7]],"PreLine":[[8,9]],
           "SpeedLimit":[30,80],"TriggerMode":["a","b"]})"},
      {24, R"({"SpeedLimit":[30],"DetectLine1":[7,[1,2]],"MetricDistance":0.5,"TriggerMode":["a",null,"b"]})",
       R"({"DetectLine1":[[1,2]],"Direction":0,"Lane":0,"MetricDistance":0.5,"SpeedLimit":[0,0],"SpeedWeight":0,
           "TriggerMode":["a","b"]})"},
      {288, R"({"DetectLine":[[1,2]],"Direction":["Obverse","Reverse"],"LaneNumber":3})"},
      {514, R"({"PlanId":3})", R"({"DetectRegion":null,"SizeFilter":null})"},
      {665, R"({"DetectRegion":[[1,2],[3,4]]})"},
      {778,
       R"({"LaneNumber":1,"SnapTruckByPlateColor":2,"SnapNoPlateMotor":3,"TruckType":["LargeTruck","Tractor","?"]})",
       R"({"LaneNumber":1,"SnapTruckByPlateColor":2,"SnapNoPlateMotor":3,"TruckType":["LargeTruck","Tractor",""]})"},
      {779, R"({"LaneNumber":1,"SnapMotorcycle":true})"},
      {819, R"({"DetectRegion":[[1,2]],"MinDuration":3,"Sensitivity":4,"VehicleType":["Taxi","Police"]})"},
      {819, R"({"VehicleType":"Taxi"})", R"({"DetectRegion":null,"MinDuration":0,"Sensitivity":0})"},
      {822, R"({"MinDuration":-5,"Sensitivity":4294967295})",
       R"({"DetectRegion":null,"MinDuration":0,"Sensitivity":-1})"},
      {826, R"({"DetectRegion":[[1,2]],"CleanTime":3})"},
  });
}

TEST(PassageRules, ControlledTraffic) {
  const Json::Value config = Tree(EchoConfig(21, R"({"PlateNumber":"even","VehicleSizes":["a","b","c","d","e"],
      "TimeSchedule":[[],["?",5,"1 08:00:00-18:30:00"]]})"));
  // Five sizes were sent and the fifth is cut off; a PlateTypes that wasn't sent is not written at
  // all.
  EXPECT_TRUE(Has(config, R"({"PlateNumber":"Even","VehicleSizes":["a","b","c","d"],"PlateTypes":"absent"})"));
  // The "?" and the 5 in front of it don't shift this period: it stays in row 1, slot 2, where it
  // was sent.
  EXPECT_STREQ(config["TimeSchedule"][1][2].asText(), "1 08:00:00-18:30:00");
  // Rows and slots that weren't sent are filled in with a zero period, here up to row 6, slot 5.
  EXPECT_STREQ(config["TimeSchedule"][6][5].asText(), "0 00:00:00-00:00:00");
}

TEST(PassageRules, ComparedVehicles) {
  // LinkGroup is copied into links, so it outlives the temporary tree it is taken from.
  const Json::Value links = Tree(
      EchoConfig(664, R"({"LinkGroup":[{"GroupID":"G","Similarity":300,"EventHandler":{"Delay":4}}]})"))["LinkGroup"];
  // Similarity is kept in one byte: 300 - 256 = 44.
  EXPECT_TRUE(Has(links[0], R"({"GroupID":"G","Similarity":44,"EventHandler":{"Delay":4}})"));
}
