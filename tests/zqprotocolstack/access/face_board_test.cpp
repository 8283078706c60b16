#include "Mapping/versions.h"
#include "zqprotocolstack/access/face_board_sensors.h"
#include "zqprotocolstack/check_request.h"

TEST(FaceBoard, Settings) {
  EXPECT_EQ(Call<CReqSetLedMode>({0, 4, 0, 0}), "faceBoard.setLedMode " + Line(R"({"LedType":"Alarm","Mode":0})"));
  EXPECT_EQ(Call<CReqSetLedMode>({0, 5, -1, 0}), "faceBoard.setLedMode " + Line(R"({"LedType":""})"));
  CReqFaceBoardGetInkScreenCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Modes":)" + ListOf(40, R"({"name":"a","types":1})") + "}}"));
  EXPECT_EQ(Values(caps.m_stuOut.ModeCount, caps.m_stuOut.Modes[31].Name, caps.m_stuOut.Modes[31].Type), "32 a 1");
  CReqGetFaceBoardInkScreenConfig get;
  const std::string config = R"({"name":"a","type":1,"text":"b"})";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + config + "}"));
  EXPECT_EQ(Call<CReqSetFaceBoardInkScreenConfig>(get.m_stuOut), "faceBoard.setInkScreenConfig " + Line(config));

  CReqWriteFaceBoardCardInfo card;
  card.SetRequest({}, {0, 1, "c"});
  EXPECT_EQ(Call(card), "faceBoard.writeCardInfo " + Line(R"({"WriteType":1,"Content":"c"})"));
  EXPECT_NE(card.Deserialize(R"({"result":false,"error":{"code":2,"message":"m"}})", 0), 0);
  EXPECT_EQ(Values(card.m_stuOut.ErrorCode, card.m_stuOut.ErrorMessage), "2 m");
}

TEST(FaceBoard, Parts) {
  CReqFaceBoradInstance instance;
  EXPECT_TRUE(Has(Tree(Sent(instance)), R"({"object":0,"params":null})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);

  CReqGetFanSpeed fans;
  EXPECT_TRUE(Accepts(fans, R"({"result":true,"params":{"speed":{"CPU":1,")" + std::string(80, 'x') + R"(":2}}})"));
  EXPECT_EQ(Values(fans.m_stuOut.FanNum, fans.m_stuOut.Fans[0].dwSize, fans.m_stuOut.Fans[0].Name,
                   fans.m_stuOut.Fans[0].Speed, std::strlen(fans.m_stuOut.Fans[1].Name)),
            "2 72 CPU 1 63");
  CReqGetTemperature heat;
  EXPECT_TRUE(Accepts(heat, R"({"result":true,"params":{"temperature":{"CPU":36.5}}})"));
  EXPECT_EQ(Values(heat.m_stuOut.Temperatures[0].Name, heat.m_stuOut.Temperatures[0].Temperature), "CPU 36.5");

  CReqGetPowerState power;
  EXPECT_TRUE(Accepts(power, R"({"result":true,"params":{"state":{
      "Power":[{"Switch":"OnFault","CurrentState":"UnderCurrent","VoltageState":"Normal"},{}],
      "Battery":[{"Percent":1,"Charging":true,"BatExist":"Missing","State":"Low","Voltage":2.5,
                  "TemperState":"AbnormalTemper"}]}}})"));
  const FaceBoardPower& r = power.m_stuOut;
  EXPECT_EQ(Values(r.PowerNum, r.Power[0].Switch, r.Power[0].CurrentState, r.Power[0].VoltageState, r.Power[1].Switch,
                   r.BatteryNum, r.Battery[0].Percent, r.Battery[0].Charging, r.Battery[0].BatExist, r.Battery[0].State,
                   r.Battery[0].Voltage, r.Battery[0].TemperState),
            "2 2 3 2 0 1 1 1 2 2 2.5 5");
  EXPECT_NE(power.Deserialize(R"({"params":{}})", 0), 0);
}

TEST(FaceBoard, Caps) {
  NET_FACE_BOARD_CAPS r = {};
  Read(
      Tree(
          R"({"caps":{"HasBattery":true,"Temperatures":[],"OSDTemperatureUnit":["Kelvin","x"],"WaterLevelDetect":true}})"),
      r);
  EXPECT_EQ(Values(r.HasBattery, r.PowerVoltageDetect, r.SupportTemperatures, r.SupportOSDTemperatureUnit, r.UnitCount,
                   r.Units[0], r.Units[1], r.SupportDevStateLight, r.WaterLevelDetect),
            "1 0 1 1 2 2 0 0 1");
}

TEST(FaceBoard, Sensors) {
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

TEST(FaceBoard, Versions) {
  const auto from = std::make_unique<NET_OUT_GET_POWER_STATE>(), to = std::make_unique<NET_OUT_GET_POWER_STATE>();
  SetSizes(LayoutOf<NET_OUT_GET_POWER_STATE>, from.get());
  SetSizes(LayoutOf<NET_OUT_GET_POWER_STATE>, to.get());
  from->Power[15].Switch = 1, from->Reserved3 = 2, from->Battery[15].TemperState = 3;
  CopyVersion(from.get(), to.get());
  EXPECT_EQ(Values(to->Power[15].Switch, to->Reserved3, to->Battery[15].TemperState), "1 2 3");
}
