#include "zqprotocolstack/tasks/rules/check_task_rule.h"
#include "zqprotocolstack/tasks/rules/scenes.h"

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
