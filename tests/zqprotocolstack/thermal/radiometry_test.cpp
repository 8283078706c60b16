#include "zqprotocolstack/thermal/radiometry.h"

#include "zqprotocolstack/check_request.h"

TEST(Radiometry, HeatMaps) {
  char map[4] = {};
  const std::string reply = R"({"result":true,"params":{"dataInfo":{"Length":4,"Channel":1,"Height":2,"Width":3,
      "Time":"2024-01-05 03:04:06","sensorType":"s","MilliSecond":7,
      "Unzip":{"ParamB":8,"ParamR":9,"ParamF":10,"ParamO":11}}}})" +
                            std::string("\0HEAT\n", 6);
  CReqGetHeatMapsDirectly get;
  const auto read = [&](uint32_t size) {
    get.SetRequest({}, {0, 5}, {.FileBufSize = size, .pstFileBuf = map});
    return get.Deserialize(reply.data(), int(reply.size()));
  };
  EXPECT_EQ(read(3), ERR_BUFFER_TOO_SMALL);
  EXPECT_EQ(read(4), 0);
  EXPECT_EQ(std::string(map, 4), "HEAT");
  EXPECT_EQ(get.Deserialize(reply.data(), int(reply.size()) - 2), ERR_DATA_INVALID);  // cut short
  std::string joined = reply;
  joined.erase(joined.find('\0'), 1);
  EXPECT_EQ(get.Deserialize(joined.data(), int(joined.size())), 0);
  EXPECT_EQ(std::string(map, 4), "HEAT");
  EXPECT_EQ(Call(get), "RadiometryManager.getHeatMapsDirectly " + Line(R"({"channel":5})"));
  EXPECT_EQ(read(0), ERR_DATA_INVALID);
  const HeatMapsDirectlyOutput& r = get.m_stuOut;
  EXPECT_EQ(Values(r.ReturnedLength, r.Channel, r.Height, r.Width, r.Time.Second, r.sensorType, r.MilliSecond, r.ParamB,
                   r.ParamR, r.ParamF, r.ParamO),
            "4 1 2 3 6 s 7 8 9 10 11");
}

TEST(Radiometry, Ultraviolet) {
  CSetUltravioletRuleParams set;
  EXPECT_EQ(Call(set), "RadiometryManager.setUltravioletRuleParams null\n");
  set.m_stuIn.RuleParamNum = 12;
  set.m_stuIn.RuleParam[9] = {{1}, 2, {3, 4, 5, 6}, {}};
  const Json::Value params = Tree(Sent(set))["params"]["RuleParam"];
  EXPECT_EQ(params.size(), 10u);
  EXPECT_EQ(Json::Write(params[9]), Line(R"({"Enable":true,"Rect":[3,4,5,6],"RuleId":2})"));
  CGetUltravioletRulePhotonsNums get;
  EXPECT_EQ(Call(get), "RadiometryManager.getUltravioletRulePhotonsNums null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"RuleInfo":[{"RuleId":1,"PhotonsNums":2}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.RuleInfoNum, get.m_stuOut.RuleInfo[0].RuleId, get.m_stuOut.RuleInfo[0].PhotonsNums),
            "1 1 2");
}

TEST(Radiometry, Temperatures) {
  const std::string info = R"({"Type":"Spot","TemperatureUnit":"Centigrade","Name":"n","TemperAver":1.5,"TemperMax":2.5,
      "TemperMin":0.5,"PresetId":3,"RuleId":4,"BlackBodySize":5,"TemperMaxPoint":[6,7],"TemperMinPoint":[8,9]})";
  const auto values = [](const RadiometryTemper& r) {
    return Values(r.Type, r.TemperatureUnit, r.Name, r.TemperAver, r.TemperMax, r.TemperMin, r.PresetId, r.RuleId,
                  r.BlackBodySize);
  };
  RadiometryTemperRecord records[3] = {};
  CReqRadiometryGetCurTemperAll all;
  all.SetRequest({}, {0, 1}, {0, records, 2, 0});
  EXPECT_EQ(Call(all), "RadiometryManager.getCurTemperAll " + Line(R"({"channel":1})"));
  EXPECT_TRUE(Accepts(all, R"({"result":true,"params":{"TempInfo":)" + ListOf(3, info) + "}}"));
  EXPECT_EQ(Values(all.m_stuOut.TempInfoNum, records[1].TemperMaxPoint.y, records[1].TemperMinPoint.y,
                   records[2].Temper.PresetId),
            "2 7 9 0");
  EXPECT_EQ(values(records[1].Temper), "Spot Centigrade n 1.5 2.5 0.5 3 4 5");

  CReqRadiometryGetTemper get;
  get.SetRequest({}, {0, "n", 1, 2, 3, 2, {}});
  EXPECT_EQ(Call(get), "RadiometryManager.getTemper " +
                           Line(R"({"condition":{"Name":"n","PresetId":1,"RuleId":2,"Type":"Line","channel":3}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"TempInfo":)" + info + "}}"));
  EXPECT_EQ(values(get.m_stuOut.Temper), "Spot Centigrade n 1.5 2.5 0.5 3 4 5");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);

  ThermalYImageOutput image = {};
  ReqGetRadiometryYImage luminance;
  luminance.SetRequest({}, {{4}}, {&image});
  EXPECT_EQ(Call(luminance), "RadiometryManager.getThermalYImage " + Line(R"({"info":{"Channel":4}})"));
  EXPECT_TRUE(
      Accepts(luminance, R"({"result":true,"params":{"metadata":{"Width":1,"Height":2,"Length":3,"PTS":0.5}}})"));
  EXPECT_EQ(Values(image.Width, image.Height, image.Length, image.PTS), "1 2 3 0.5");
}

TEST(Radiometry, SetRule) {
  CReqSetRadiometryRule set;
  set.m_stuIn = {0,      1,        1,   {{"Below", 2, {1}, 0.5, 3, 4, 1.5, "Max", 2, 2.5, {}}},
                 {},     "Rect",   {1}, {0.25, {1}, 5, 0.75, 3.5, {}},
                 9,      {{6, 7}}, "n", 8,
                 "Area", 9,        10};
  const Json::Value root = Tree(Sent(set));
  EXPECT_TRUE(Has(root["params"], R"({"Channel":1,"PresetId":9,"RuleId":10,"RuleInfo":{"AlarmSetting":[{
      "AlarmCondition":"Below","Duration":2,"Enable":true,"Hysteresis":0.5,"Id":3,"PreDuration":4,"PreThreshold":1.5,
      "Result":"Max","SlopeResult":"Max","Threshold":2.5}],"AreaSubType":"Rect","Enable":true,"LocalParameters":{
      "DistanceDecimalPart":0.25,"Enable":true,"ObjectDistance":5,"ObjectEmissivity":0.75,"ReflectedTemp":3.5},
      "MeterRegion":{"Coordinates":[[6,7],[0,0],[0,0],[0,0],[0,0],[0,0],[0,0]]},"Name":"n","Type":"Area","T":8}})"));
  EXPECT_TRUE(Accepts(set, "{}"));
}
