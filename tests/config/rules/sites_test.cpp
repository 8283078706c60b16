#include "config/rules/check_rule.h"

TEST(SiteRules, Settings) {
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
  for (const auto& c : cases) EXPECT_EQ(EchoConfig(c.type, c.read), Line(c.written ? c.written : c.read)) << c.type;
}
