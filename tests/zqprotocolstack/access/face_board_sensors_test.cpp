#include "zqprotocolstack/access/face_board_sensors.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

TEST(FaceBoardSensors, Caps) {
  NET_FACE_BOARD_CAPS r = {};
  Read(
      Tree(
          R"({"caps":{"HasBattery":true,"Temperatures":[],"OSDTemperatureUnit":["Kelvin","x"],"WaterLevelDetect":true}})"),
      r);
  EXPECT_EQ(Values(r.HasBattery, r.PowerVoltageDetect, r.SupportTemperatures, r.SupportOSDTemperatureUnit, r.UnitCount,
                   r.Units[0], r.Units[1], r.SupportDevStateLight, r.WaterLevelDetect),
            "1 0 1 1 2 2 0 0 1");
}

TEST(FaceBoardSensors, Sensors) {
  const auto written = [](const auto& record) {
    Json::Value to;
    Write(to, record);
    return Json::Write(to);
  };
  EXPECT_EQ(written(BoardPart{0, 8}), Line(R"({"type":"CPU"})"));
  EXPECT_EQ(written(BoardPlace{0, 4}), Line(R"({"type":"Power"})"));
  EXPECT_EQ(written(BoardProcessor{0, 0}), Line(R"({"type":"CPU"})"));
  EXPECT_EQ(written(BoardProcessor{0, 1}), Line(R"({"type":""})"));
  const auto commands = std::make_unique<BoardCommands>();
  commands->Count = 1, commands->Commands[0] = {1, 2, {}};
  EXPECT_EQ(written(*commands), Line(R"({"Info":[{"TypeId":1,"Cmd":2}]})"));

  const auto values = std::make_unique<BoardValues>();
  Read(Tree(R"({"info":{"CPU":[1.5],"Power":)" + ListOf(70, "2.5") + "}}"), *values);
  EXPECT_EQ(Values(values->Count, values->Parts[0].Type, values->Parts[0].ValueCount, values->Parts[0].Values[63],
                   values->Parts[1].Type, values->Parts[1].Values[0]),
            "2 2 64 2.5 8 1.5");
  BoardNumbers numbers;
  Read(Tree(R"({"info":{"CPU":[5,null,7],"Power":[8]}})"), numbers);
  EXPECT_EQ(Values(numbers.CPU.Count, numbers.CPU.Values[0], numbers.CPU.Values[1], numbers.CPU.Values[2],
                   numbers.Power.Values[0], numbers.Cabinet.Count),
            "3 5 -1 7 8 0");
  const auto matrix = std::make_unique<BoardMatrix>();
  Read(Tree(R"({"info":{"Value":[[1.5],[2.5,3.5]]}})"), *matrix);
  EXPECT_EQ(Values(matrix->ListCount, matrix->Lists[1].ValueCount, matrix->Lists[1].Values[1]), "2 2 3.5");
  BoardWeather weather;
  Read(Tree(R"({"info":{"WindSpeed":1,"WindDirection":2,"Humidity":3,"Temperture":4,"AirPressure":5,"SunBathe":6}})"),
       weather);
  EXPECT_EQ(Values(weather.WindSpeed, weather.WindDirection, weather.Humidity, weather.Temperture, weather.AirPressure,
                   weather.SunBathe),
            "1 2 3 4 5 6");
}

TEST(FaceBoardSensors, Versions) {
  const auto from = std::make_unique<NET_OUT_GET_POWER_STATE>(), to = std::make_unique<NET_OUT_GET_POWER_STATE>();
  SetSizes(LayoutOf<NET_OUT_GET_POWER_STATE>, from.get());
  SetSizes(LayoutOf<NET_OUT_GET_POWER_STATE>, to.get());
  from->Power[15].Switch = 1, from->Reserved3 = 2, from->Battery[15].TemperState = 3;
  CopyVersion(from.get(), to.get());
  EXPECT_EQ(Values(to->Power[15].Switch, to->Reserved3, to->Battery[15].TemperState), "1 2 3");
}
