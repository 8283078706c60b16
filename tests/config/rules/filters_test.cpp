#include "config/rules/filters.h"

#include "check.h"

static std::string Echo(const std::string& text, bool whole = false) {
  SizeFilter r = {};
  Read(Tree(text), r);
  r.bIntegerSize = whole;
  Json::Value back;
  Write(back, r);
  return Json::Write(back);
}

TEST(Filters, Size) {
  const std::string full = R"({"AreaCalibrateBoxs":[{"CenterPoint":[1,2],"Ratio":0.5}],"ByArea":true,"ByRatio":false,
      "BySize":true,"CalibrateBoxs":null,"MaxArea":4.5,"MaxAreaSize":[5.5,6.5],"MaxRatio":0.1,"MaxRatioSize":[7.5,8.5],
      "MaxSize":[9.5,10.5],"MeasureMode":"CalibratedPixel","MinArea":11.5,"MinAreaSize":[12.5,13.5],"MinRatio":0.2,
      "MinRatioSize":[14.5,15.5],"MinSize":[16.5,17.5],"RatioCalibrateBoxs":null,"Type":"ByArea"})";
  EXPECT_EQ(Echo(full), Line(full));

  const std::string none = R"("AreaCalibrateBoxs":null,"CalibrateBoxs":null,"RatioCalibrateBoxs":null})";
  const std::pair<const char*, const char*> cases[] = {
      {"{}", "{"},
      {R"({"MinArea":30,"MinRatio":1})", R"({"MinArea":30.0,"MinRatio":1.0,)"},
      {R"({"MeasureMode":"metric","Type":"?"})", R"({"MeasureMode":"Metric","Type":"ByLength",)"},
      {R"({"MinSize":[5],"MaxSize":[12.7,-3]})", R"({"MinSize":[0,0],"MaxSize":[12,0],)"},
      {R"({"ByArea":1,"MinAreaSize":[5]})", R"({"ByArea":true,"MinAreaSize":[5,0],)"},
  };
  for (const auto& [sent, written] : cases) EXPECT_EQ(Echo(sent, true), Line(written + none)) << sent;

  SizeFilter r = {};
  const std::string box = R"({"CenterPoint":[3,4],"Ratio":2})";
  Read(Tree(R"({"CalibrateBoxs":[null,)" + box + R"(],"AreaCalibrateBoxs":)" + ListOf(12, box) + "}"), r);
  EXPECT_EQ(Values(r.nCalibrateBoxCount, r.stuCalibrateBoxs[0].nCenterY, r.nAreaCalibrateBoxCount), "1 4 10");
}

TEST(Filters, VehicleTypes) {
  const std::pair<const char*, int32_t> names[] = {
      {"tractor", 54}, {"NON-MOTOR", 2}, {"", 0}, {"Boat", 0}, {"MixedNewEnergyLargeCar", 64}};
  const Context reading{true}, writing{false};
  for (const auto& [name, code] : names) {
    int32_t read = 7;
    MapVehicleType(Fields(Json::Value(name), reading), read);
    EXPECT_EQ(read, code) << name;
  }
  for (int32_t code : {-1, 20, 65}) {
    Json::Value name;
    MapVehicleType(Fields(&name, writing), code);
    EXPECT_STREQ(name.asText(), code == 20 ? "Tractor" : "");
  }
}
