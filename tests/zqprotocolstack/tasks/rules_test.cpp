#include "Mapping/arena.h"
#include "Mapping/registry.h"
#include "check.h"
#include "zqprotocolstack/tasks/rules/scenes.h"
#include "zqprotocolstack/tasks/rules/works.h"

static Json::Value Config(uint32_t type, const void* rule) {
  Json::Value config;
  const Context context{false};
  PacketTaskRuleByType(Fields(&config, context), type, rule);
  return config;
}
// The settings that are written of a rule with those that were read.
static std::string Echo(uint32_t type, const std::string& config) {
  const RecordType& record = TaskRuleTypes().find(type)->record;
  Arena arena;
  const Context context{true, &arena};
  void* const rule = arena.allocate(record.size);
  record.map(Fields(Tree(config), context), rule);
  return Json::Write(Config(type, rule));
}

TEST(TaskRules, Echo) {
  const struct {
    uint32_t type;
    const char* config;
  } cases[] = {
      {2,
       R"({"DetectLine":[[1,2],[3,-4]],"Direction":"Both","ObjectFilter":{"Type":["Human","Vehicle"]},"Sensitivity":5,
          "SizeFilter":null,"TrackDuration":6,"TriggerPosition":["TopCenter"]})"},
      {3, R"({"Action":["Inside","Cross"],"DetectRegion":[[1,2]],"Direction":"Leave","MaxTargets":2,"MinDuration":3,
          "MinTargets":1,"ReportInterval":4,"Sensitivity":5,"SizeFilter":null,"TrackDuration":6})"},
      {5, R"({"DetectRegion":null,"MinDuration":1,"Sensitivity":2,"TrackDuration":3,"TriggerPosition":null})"},
      {6, R"({"DetectObject":"HangingPackage","DetectRegion":null,"MinDuration":1,"ReportInterval":2,"RuleType":"r",
          "Sensitivity":3,"TrackDuration":4,"TriggerPosition":null,"TriggerTargetsNumber":5})"},
      {12, R"({"DetectRegion":[[1,2]],"MinDuration":1,"RepeatAlarmTime":2,"SceneType":"Forest","Sensitivity":3})"},
      {12, R"({"DetectRegion":null,"MinDuration":0,"RepeatAlarmTime":0,"Sensitivity":0})"},
      {16, R"({"AreaID":1,"Direction":[[1,2],[3,4]],"EnterThreshold":2,"ExitThreshold":3,"InsideThreshold":4,
           "ReportInterval":5,"StayMinDuration":1800,"Type":"Entrance","UpperLimit":6})"},
      {19, R"({"DetectType":["Cover","NoVideoData"],"MinDuration":1,"Sensitivity":2,"Threshold":[3,4]})"},
      {262, R"({"BigCarOverSpeedMargin":[1,2],"BigCarSpeedLimit":[3,4],"BigCarUnderSpeedMargin":[5,6],"LaneNumber":-1,
            "MinDuration":7,"OverSpeedMargin":[8,9],"SmallCarSpeedLimit":[60,120],"SnapMotorcycle":true,
            "SpeedLimit":[10,11],"SpeedLimitForSize":false,"UnderSpeedMargin":[12,13],"VoiceBroadcastEnable":true,
            "YellowSpeedLimit":[14,15]})"},
      {264, R"({"ControlMoreAlerts":1,"DectRegionNumber":2,"Delay":3,"DetectRegion":[[1,2]],"LaneNumber":4294967295,
            "ParkingAllowedTime":4,"ParkingNumThreshold":5,"ReduceUnderreporting":6,"ReportTimes":7,"Sensitivity":8,
            "ShadeSnap":9,"SnapMotorcycle":true,"ZoomEnable":true})"},
      {526, R"({"AreaID":1,"DetectRegion":null,"DetectType":2,"ManNumAlarmEnable":true,"MaxHeight":3,"MinDuration":4,
            "MinHeight":5,"PersonNum":[6,7],"PlanId":8,"ReportInterval":9,"Sensitivity":10,"StayDetectEnable":true,
            "StayMinDuration":11,"Threshold":12})"},
      {599, R"({"AlarmInterval":1,"AlarmThreshold":0.5,"DataUpload":true,"DetectRegion":[[1,2]],"UpdateInterval":2})"},
      {627,
       R"({"Direction":1,"Objects":[{"Enable":true,"Grade":1,"Name":"Knife","Upload":{"Enable":true,"Similarity":2}},
            {"Enable":false,"Grade":0,"Name":"","Upload":{"Enable":false,"Similarity":0}}],"Scheme":12,"Sensitivity":3,
            "ViewType":1})"},
      {630, R"({"AbstractType":3,"FeatureVersions":["a","b"]})"},
      {656, R"({"DetectCond":[{"Exist":true,"Description":{"Color":["==","Red"]}},{"Exist":true}],
            "DetectRegion":[[1,2]],"SizeFilter":null})"},
      {659, R"({"DetectCond":[{"Exist":false,"Description":{"WearType":"MissBackup"}}],"MinDuration":1,
            "ReportInterval":2,"Sensitivity":3,"SizeFilter":null})"},
      {669, R"({"ChefClothesColors":["Red",""],"ChefClothesEnable":1,"ChefHatEnable":5,"MaskEnable":0,
            "ReportInterval":2})"},
      {781, R"({"CalibrateLine":[[-3,7],[1,2]],"DetectRegion":[[1,2]],"SceneTypes":4000000000})"},
      {783, R"({"DetectRegion":null,"ExcludeRegion":[null,[[1,2],[3,4]]],"MinDuration":1,"ReportInterval":4294967296,
            "Sensitivity":2})"},
      {841, R"({"AlarmCycle":1,"AlarmPicNum":2,"AlarmThresHold":3,"DetectRegionNumber":4,"MaxReportInterval":5,
            "MinDuration":6,"Regions":[{"DetectRegion":null,"RegionType":0}],"ReportInterval":7,
            "RuleType":"ConstructionSite","Sensitivity":8,"ShopAddress":"","SnapObjRectEnable":true,"TrackDuration":9,
            "SizeFilter":{"AreaCalibrateBoxs":null,"BySize":true,"CalibrateBoxs":null,"RatioCalibrateBoxs":null}})"},
      {921, R"({"AlarmType":1,"Direction":"","FuncType":2,"MaxStringLength":3,"MinDuration":4,"MinStringLength":5,
            "Number":{"DetectType":6,"LowerLimit":0.5,"UpperLimit":1.5,"Validbit":7},"ObjStableSecond":8,
            "RecogRegion":[[[1,2],[3,4]],[[5,6],[7,8]]],"RegionID":[9],"RepeatedReport":10,"ReportInterval":11,
            "Sensitivity":12,"Type":0})"},
      {925, R"({"AlgoPackId":1,"RuleType":"WanderDetection","Type":"t"})"},
      {925, R"({"AlgoPackId":1,"RuleType":"StayDetection","Type":"t","RuleConfig":{"AreaID":4294967296,
            "DetectObject":"o","ExcludeRegion":[[[1,2]]],"FeatureFilter":[""],"LinkedSchemeDetectDuration":2,
            "MinDuration":3,"ReportInterval":4,"Sensitivity":5,"SizeFilter":{"AreaCalibrateBoxs":null,
            "CalibrateBoxs":null,"RatioCalibrateBoxs":null},"TrackDuration":6,"TriggerTargetsNumber":7,"WaitTime":8}})"},
      {1051, R"({"AlarmInterval":1,"DetectRegion":null,"MinDuration":2,"Sensitivity":3})"},
      {1054, R"({"AlarmInterval":1,"AnomalySecond":30,"DetectRegion":null,"MinDuration":2,"Sensitivity":3})"},
      {1055,
       R"({"DetectRegion":null,"MinDuration":1,"ObjectFilterType":[null,"a"],"ReportInterval":2,"Sensitivity":3})"},
      {1188, R"({"DetectRegionNum":1,"MultiDetectRegion":[{"DetectRegion":[[1,65535]],"DetectRegionID":2}]})"},
      {1202, R"({"MosaicAreaInformation":[{"MosaicArea":[1,2,3,4],"MosaicTime":[{"EndTimeStamp":{"UTC":1,"UTCMS":2},
             "StartTimeStamp":{"UTC":3,"UTCMS":4}}]}],"MosaicTargetInformation":[{"MosaicTargetType":"Unknow"},
             {"MosaicMode":0,"MosaicTargetType":"Plate","ObjectIDs":[5]}],"UsageType":[6],
             "VideoStartTime":{"UTC":7,"UTCMS":8}})"},
      {1221, R"({"AlarmInterval":1,"AnomalySecond":2,"MinDuration":3,"SizeFilter":null})"},
  };
  for (const auto& c : cases) EXPECT_EQ(Echo(c.type, c.config), Line(c.config)) << c.type;
}

TEST(TaskRules, Unwritten) {
  const auto vehicles = std::make_unique<NET_VEHICLE_DETECT_RULE_INFO>();
  vehicles->Regions.ExcludeRegionNum = 2;
  EXPECT_TRUE(Has(Config(575, vehicles.get()), R"({"ExcludeRegion":"absent"})"));
  const int rule = 0;
  EXPECT_TRUE(Config(4, &rule).isNull());
  EXPECT_TRUE(Config(2, nullptr).isNull());
}

TEST(TaskRules, Crossing) {
  const auto line = std::make_unique<NET_CROSS_LINE_DETECTION_RULE_INFO>();
  line->Direction = 3;
  line->DetectLineNum = -1;
  line->VehicleTypeNum = 3;
  line->VehicleType[0] = 56, line->VehicleType[1] = 58;
  const Json::Value config = Config(2, line.get());
  EXPECT_EQ(config["DetectLine"].size(), 20u);
  EXPECT_TRUE(Has(config, R"({"Direction":"absent","VehicleType":["Non-Motor","",""],"TriggerPosition":null})"));
}

// Cars that back up share the structure of those that cross lanes.
TEST(TaskRules, Backing) {
  const std::string config = R"({"ZoomEnable":2,"SizeFilter":{"BySize":true}})";
  EXPECT_TRUE(Has(Tree(Echo(266, config)), R"({"ZoomEnable":true,"SizeFilter":{"BySize":true}})"));
  EXPECT_TRUE(Has(Tree(Echo(293, config)), R"({"ZoomEnable":2,"SizeFilter":{"BySize":true}})"));
  EXPECT_TRUE(Has(Tree(Echo(266, "{}")), R"({"SizeFilter":null})"));
  EXPECT_TRUE(Has(Tree(Echo(293, "{}")), R"({"SizeFilter":{"CalibrateBoxs":null}})"));
}

TEST(TaskRules, Clothes) {
  const auto rule = std::make_unique<NET_WORK_CLOTHES_DETECTION_RULE_INFO>();
  const auto groups = std::make_unique<LinkGroupWithCutout[]>(2);
  NET_MULTI_COLOR_INFO colors = {{1}, 1, {5}};
  NET_CLOTHES_DETAIL_INFO detail = {7, {{0}, 2, {1, 30}}, 8, 1, {2}, 9, 1, {6}};
  groups[1].CutoutPolicy = 1;
  rule->WorkClothesDescriptionNum = 1;
  NET_WORK_CLOTHES_DESCRIPTION& r = rule->WorkClothesDescription[0];
  r.Helmet.Colors = &colors;
  r.WorkClothes.Detail = &detail;
  r.WorkClothes.LinkGroup = groups.get();
  r.WorkClothes.LinkGroupNum = 2;
  const Json::Value written = Config(622, rule.get())["WorkClothesDescription"][0], &clothes = written["WorkClothes"];
  EXPECT_TRUE(Has(written, R"({"Helmet":{"Color":"","DetectColor":false,"DetectMultiColor":true,"Enable":false,
      "MultiColor":["Red"],"Weared":false},"WorkVest":{"MultiColor":"absent"}})"));
  EXPECT_TRUE(Has(clothes, R"({"ColorLegal":7,"MultiColor":["White","Lightgreen"],"MultiType":["ShortSleeve"],
      "Texture":["Joint"],"TextureLegal":9,"TypeLegal":8})"));
  EXPECT_TRUE(Has(clothes["LinkGroup"][0], R"({"CutoutPolicy":"absent","Similarity":0})"));
  EXPECT_TRUE(Has(clothes["LinkGroup"][1], R"({"CutoutPolicy":0})"));
}

TEST(TaskRules, Compliance) {
  const auto rule = std::make_unique<NET_HUMAN_TRAIT_RULE_INFO>();
  NET_COMPLIANT_INFO& r = rule->Compliant;
  NET_HUMAN_COMPLIANT_FORMAT& human = r.CompliantFormat.Human;
  const auto written = [&] { return Config(533, rule.get())["Compliant"]; };
  r.CompliantType = 4;
  EXPECT_EQ(Json::Write(written()), Line(R"({"CompliantEnable":false,"CompliantType":4})"));
  r.CompliantEnable = 1;
  EXPECT_TRUE(Has(written(), R"({"CompliantFormat":{"Boat":{"BoatType":{"Enable":false}},"Human":"absent"}})"));

  NET_AGE_DESC ages[] = {{2, {18, 60}, {}}, {0, {1, 2}, {}}};
  r.CompliantFormat.HasHuman = true;
  human.Age = {1, 2, {2}, ages, {}};
  human.Sex = {1, 2, {0, 2}, {}};
  human.Emotion.Enable = 2;
  human.Glasses = {1, 2, {0, 3}, {1}, {}};
  human.CoatColor = {1, 2, {0, 40}, {}};
  human.Vest = {1, -1, {-1, 0}, {}};
  EXPECT_TRUE(Has(written()["CompliantFormat"]["Human"], R"({
      "Age":{"Desc":[{"Name":"Adult","Range":[18,60]},{"Name":"","Range":[1,2]}],"Enable":true,"ShowList":["Adult"]},
      "Sex":{"Enable":true,"ShowList":[null,"Female"]},"Emotion":{"Enable":true,"ShowList":"absent"},
      "Glasses":{"Enable":true,"HasGlasses":true,"ShowList":[0,3]},"CoatColor":{"ShowList":["",""]},
      "Vest":{"ShowList":[null,0]},"HoldBaby":{"Enable":false}})"));

  r.CompliantFormat.HasVehicle = r.CompliantFormat.HasNonMotor = true;
  r.CompliantFormat.Vehicle.PlateColor = {1, 2, {0, 8}, {}};
  r.CompliantFormat.NonMotor.NumOfCycling = {1, 3, {}};
  EXPECT_TRUE(Has(written()["CompliantFormat"], R"({"Vehicle":{"PlateColor":{"ShowList":["","ShadowGreen"]}},
      "NonMotor":{"NumOfCycling":{"Enable":true,"ShowList":3}}})"));
}
