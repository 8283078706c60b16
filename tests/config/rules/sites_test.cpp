/*
 * Feeds rule settings as JSON through EchoConfig, which reads them into the record of the given
 * rule type and writes that record out again, and compares the outcome with the text expected.
 * Small rules sit in tables of type, input and output; nested or larger ones have a test body of
 * their own. Where the result is compared with Line, an added or lost member fails the test,
 * whereas Has on a parsed Tree looks only at the members it is given. The cases share no state, so
 * their order doesn't matter.
 */
#include "config/rules/check_rule.h"

TEST(SiteRules, Settings) {
  // The inputs pin down how values that don't fit are stored. Type 669 has an unsigned
  // Sensitivity, so -1 comes back as 4294967295; type 822 turns 4294967295 into -1 for the same
  // key, and its MinDuration of -5 becomes 0 instead of wrapping. A name that isn't known leaves
  // an empty string in its place, so ["Red","white"] keeps two entries. A plain string where a
  // list belongs, as in the second 819 case, is dropped together with its key.
  const struct {
    uint32_t type;
    const char *read, *written;  // null: the same
  } cases[] = {
      {665, R"({"DetectRegion":[[1,2],[3,4]]})", nullptr},
      {769, R"({"HumanDetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4})",
       R"({"DetectRegion":null,"HumanDetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4})"},
      {669, R"({"ChefHatEnable":true,"ChefClothesColors":["Red","white"],"ReportInterval":5,"DetectRegion":[[1,2]],
                "Sensitivity":-1,"MinDuration":6})",
       R"({"MaskEnable":false,"ChefHatEnable":true,"ChefClothesEnable":false,"ChefClothesColors":["Red",""],
           "ReportInterval":5,"DetectRegion":[[1,2]],"SizeFilter":null,"Sensitivity":4294967295,"MinDuration":6})"},
      {778,
       R"({"LaneNumber":1,"SnapTruckByPlateColor":2,"SnapNoPlateMotor":3,"TruckType":["LargeTruck","Tractor","?"]})",
       R"({"LaneNumber":1,"SnapTruckByPlateColor":2,"SnapNoPlateMotor":3,"TruckType":["LargeTruck","Tractor",""]})"},
      {779, R"({"LaneNumber":1,"SnapMotorcycle":true})", nullptr},
      {822, R"({"MinDuration":-5,"Sensitivity":4294967295})",
       R"({"DetectRegion":null,"MinDuration":0,"Sensitivity":-1})"},
      {625, R"({"DetectRegion":[[1,2]],"MinDuration":4294967295,"Sensitivity":-3,"LaneNumber":4,"ZoomEnable":true,
                "RepeatAlarmTime":5})",
       R"({"DetectRegion":[[1,2]],"MinDuration":-1,"Sensitivity":-3,"LaneNumber":4,"ZoomEnable":true,
           "RepeatAlarmTime":5})"},
      {819, R"({"DetectRegion":[[1,2]],"MinDuration":3,"Sensitivity":4,"VehicleType":["Taxi","Police"]})", nullptr},
      {819, R"({"VehicleType":"Taxi"})", R"({"DetectRegion":null,"MinDuration":0,"Sensitivity":0})"},
      {787, "{}", R"({"DetectRegion":null,"MaxHeight":0,"MinHeight":0,"MinDuration":0,"ReportInterval":0,
                      "Sensitivity":0})"},
      {791, R"({"DetectRegion":[[1,2]],"MaxHeight":3,"MinHeight":4,"MinDuration":5,"ReportInterval":6,"Sensitivity":7,
                "ActionType":["Climb","Follow"]})",
       nullptr},
  };
  // The type is printed with a mismatch, and EXPECT_EQ lets the loop go on to the remaining cases.
  // Line takes the line breaks and indentation of the raw strings out of the comparison.
  for (const auto& c : cases) EXPECT_EQ(EchoConfig(c.type, c.read), Line(c.written ? c.written : c.read)) << c.type;
}

TEST(StreetRules, Settings) {
  // Optional members follow their own rules here: an empty 806 yields just two nulls, while 805
  // keeps an AlarmInterval of 0 that was sent, so a zero is told apart from a missing key. 825 has
  // a line of two points, and a single [1,2] is filled up with [0,0]. In 837 topcenter is matched
  // without regard to case and written as TopCenter, but left is no known action and becomes an
  // empty string.
  const struct {
    uint32_t type;
    const char *read, *written;  // null: the same
  } cases[] = {
      {805, R"({"MaxVehicleNums":3})", R"({"DetectRegion":null,"MaxVehicleNums":3})"},
      {805, R"({"DetectRegion":[[1,2]],"MinDuration":3,"MaxVehicleNums":4,"AlarmInterval":0})", nullptr},
      {806, "{}", R"({"DetectRegion":null,"DetectLine":null})"},
      {806, R"({"DetectRegion":[[1,2]],"DetectLine":[[3,4]],"MinVehicleNums":5,"AlarmInterval":6,
                "MaxVehicleFlow":{"BySpeed":{"Speed":7},"ByTimeAndNums":{"Nums":8,"Time":9}}})",
       nullptr},
      {807, R"({"DetectRegion":[[1,2]],"MinDuration":3,"AlarmInterval":4})", nullptr},
      {825, R"({"DetectLine":[[1,2]],"Lane":3,"Period":4,"Direction":"RightToLeft","MaxVehicleNums":5})",
       R"({"DetectLine":[[1,2],[0,0]],"Lane":3,"Period":4,"Direction":"RightToLeft","MaxVehicleNums":5})"},
      {826, R"({"DetectRegion":[[1,2]],"CleanTime":3})", nullptr},
      {827, R"({"DetectRegion":[[1,2]],"AlarmInterval":3})", nullptr},
      {780, R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5})", nullptr},
      {837, R"({"DetectRegion":[[1,2]],"Action":["TakenAway","left"],"TriggerPosition":["topcenter"],"MinDuration":3,
                "TrackDuration":4,"ReportInterval":5,"Sensitivity":6})",
       R"({"DetectRegion":[[1,2]],"Action":["TakenAway",""],"TriggerPosition":["TopCenter"],"MinDuration":3,
           "TrackDuration":4,"ReportInterval":5,"Sensitivity":6})"},
      {840, R"({"DetectRegion":[[1,2]],"MinDuration":3,"TrackDuration":4,"DetectRegionNumber":5,"Sensitivity":6,
                "ReportInterval":7})",
       nullptr},
      {846, R"({"LaneNumber":1,"MinDuration":-2,"SpeedThreshold":3})", nullptr},
      {1093, R"({"DetectRegion":[[1,2]],"MinAlarmSecond":3,"RepeatAlarmSecond":4,"Sensitivity":5,"CameraDeep":6,
                 "Temperature":7,"FishType":[8,9],"NumEnable":1,"ActualQuantity":10,"LowFish":-11})",
       nullptr},
  };
  for (const auto& c : cases) EXPECT_EQ(EchoConfig(c.type, c.read), Line(c.written ? c.written : c.read)) << c.type;
}

TEST(PeopleRules, Settings) {
  const std::string thrown = R"({"Regions":[{"RegionName":"a","DetectRegion":[[1,2]]}],"Sensitivity":3})";
  EXPECT_EQ(EchoConfig(637, thrown), Line(thrown));
  // The record holds this switch as on or off: 7 counts as on and comes back as 1, with
  // Sensitivity filled in as 0.
  EXPECT_EQ(EchoConfig(831, R"({"snapObjRectEnable":7})"), Line(R"({"Sensitivity":0,"snapObjRectEnable":1})"));
  const std::string attitude = R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5,
      "RateEnable":6,"AttitudeType":"TouchCulturalRelic","RegionInfo":[{"Enable":true,"RegionId":7,"RegionType":8,
      "RegionDirect":9,"DetectRegion":null}]})";
  EXPECT_EQ(EchoConfig(908, attitude), Line(attitude));
  // Either key inside Face turns on the same switch, and the result is written as FaceEnable
  // alone. The separate BodyEnable under Body stays false, so the two must not be mixed up.
  for (const char* key : {"BodyEnable", "FaceEnable"}) {
    const std::string face = EchoConfig(
        818, R"({"Face":{"FeatureList":["Sex","Beard"],")" + std::string(key) + R"(":true},"Body":{"MinQuality":4}})");
    EXPECT_TRUE(Has(Tree(face), R"({"Face":{"FaceEnable":true,"BodyEnable":"absent","FeatureList":["Sex","Beard"]},
        "Body":{"BodyEnable":false,"MinQuality":4}})"));
  }
}

TEST(DrivingRules, Settings) {
  // The null Line keeps its entry, so the list still has two elements afterwards.
  const std::string blind = R"({"Sensitivity":1,"WorkMode":2,"Postion":3,"AlarmLines":[{"Line":[[4,5]]},{"Line":null}],
      "DetectRegion":[[6,7]]})";
  EXPECT_EQ(EchoConfig(836, blind), Line(blind));
  const std::string calling = R"({"CallingCfg":{"Enable":true,"VoiceBroadcastEnable":false,"CallingTime":1,
      "AlarmInterval":2,"AlarmSpeed":3,"AlarmReportSpeed":4},"SmokingCfg":{"SmokingTime":5},"NobeltCfg":{"NobeltTime":6},
      "FatigueCfg":{"EyesClosedTime":7,"YawningTime":8},"PicInterval":9})";
  EXPECT_TRUE(Has(Tree(EchoConfig(834, calling)), calling));
  // 0.5 and 0.25 are exact in binary floating point, so storing them as float or double can't
  // alter them; 4294967295 is the largest unsigned 32-bit value.
  const std::string ahead = R"({"TooCloseCfg":{"Sensitivity":0.5,"AlarmReportSpeed":1},"PicNums":2,
      "SpeedLimitPlateCfg":{"Enable":true,"Sensitivity":0.25,"AlarmInterval":4294967295}})";
  EXPECT_TRUE(Has(Tree(EchoConfig(833, ahead)), ahead));
  EXPECT_TRUE(Has(Tree(EchoConfig(835, "{}")), R"({"DetectRegion":null,"PicInterval":0})"));
}

TEST(ConveyerRule, Settings) {
  const std::string belt = R"({"DetectRegion":[[1,2]],"RuleType":"NonLoad","ComparetLine":[[3,4],[5,6]],
      "CoalRatioLevel":[{"CoalLevelMin":0.5,"CoalLevelMax":1.5,"AlarmOutMode":2}],"ArticleType":"AnchorRod",
      "AlarmLevelThreshold":[{"MinThreshold":7,"MaxThreshold":8,"MinCmpType":9,"MaxCmpType":10,"AlarmLevel":11,
      "AlarmRuleType":"NonLoad"}],"LoadingThreshold":9})";
  EXPECT_TRUE(Has(Tree(EchoConfig(848, belt)), belt));
  // With only AlarmOutMode sent, DetectRegion is left out instead of being written as null, the
  // levels start at 0.0, and the line still has two points, both [0,0].
  EXPECT_TRUE(Has(
      Tree(EchoConfig(848, R"({"CoalRatioLevel":[{"AlarmOutMode":3}]})")),
      R"({"DetectRegion":"absent","CoalRatioLevel":[{"CoalLevelMin":0.0,"CoalLevelMax":0.0}],"ComparetLine":[[0,0],[0,0]]})"));
}

TEST(ObjectRules, Settings) {
  const std::string appear = R"({"DetectRegion":[[1,2]],"FilterObjectList":["NonMotor"],"MovingTargetFilterEnable":true,
      "SizeFilter":{"Type":"ByWidth","MeasureMode":"Metric","ByRatio":true,"MinSize":[3,4],"MaxArea":0.5,
      "AreaCalibrateBoxs":[{"CenterPoint":[5,6],"Ratio":1.5}],"RatioCalibrateBoxs":null,"FarMaxSize":[7,8]},
      "AlgName":"a","AlarmId":9})";
  EXPECT_TRUE(Has(Tree(EchoConfig(1120, appear)), appear));
  const std::string state = R"({"DetectRegion":null,"DetectMode":1,"Sensitivity":-2,"MinDuration":3,"ReportInterval":4,
      "AlgId":5,"AlarmId":6,"LinkGroup":[{"GroupID":"g","Enable":true,"Similarity":7}]})";
  EXPECT_EQ(EchoConfig(1121, state), Line(state));
}
