#include "zqprotocolstack/inspection/security_gate.h"

#include "zqprotocolstack/check_request.h"

TEST(SecurityGate, ConfiguresDetection) {
  const std::string config =
      R"({"Scence":101,"SecurityLevel":1,"Sensitivity":[2,3],"RateType":1,"ExcludeSmallMetal":2})";
  CGetSecurityGateSenvitityManagerConfig get;
  get.SetRequest({}, {5});
  EXPECT_EQ(Call(get), "SecurityGateSenvitityManager.getConfig " + Line(R"({"Timeout":5})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + config + "}"));
  EXPECT_EQ(get.m_stuOut.SensitivityCount, 2);
  EXPECT_EQ(Call<CSetSecurityGateSenvitityManagerConfig>(get.m_stuOut),
            "SecurityGateSenvitityManager.setConfig " + Line(config));
  CAttachSecurityGateSenvitityManager attach;
  EXPECT_EQ(Call(attach), "SecurityGateSenvitityManager.attachConfig null\n");
  EXPECT_TRUE(Accepts(
      attach, R"({"method":"client.notifySecurityGateSenvitityManager","params":{"SID":7,"Config":)" + config + "}}"));
  EXPECT_EQ(Values(attach.m_nSID, attach.m_stuNotice.value.Scence), "7 101");
  EXPECT_FALSE(Accepts(attach, R"({"method":"client.notifySecurityGateSystemManager"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Scence":102,"RateType":2,"ExcludeSmallMetal":"1"}})"));
  EXPECT_EQ(Values(get.m_stuOut.Scence, get.m_stuOut.RateType, get.m_stuOut.ExcludeSmallMetal), "-1 -1 -1");

  CSecurityGateSenvitityManagerGetSensitivityCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"SensitivityMinValue":1,"SensitivityMaxValue":2,
                                "SupportRateType":true,"SupportRecurityLevel":1,"SensitivityMode":[3,4]}})"));
  const auto& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.SensitivityMinValue, r.SensitivityMaxValue, r.SupportRateType, r.SupportRecurityLevel,
                   r.SensitivityModeCount, r.SensitivityMode[1]),
            "1 2 1 1 2 4");
}

TEST(SecurityGate, ConfiguresItsSystem) {
  const std::string config = R"({"Frequency":1,"DetectType":2,"CountType":1,"InfraredTriggerEnable":3,
                                 "AutoSetFreqEnable":4,"InfraredMode":3,"DigitalFilterType":2})";
  CSecurityGateSenvitityManagerGetConfig get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + config + "}"));
  EXPECT_EQ(Call<CSecurityGateSenvitityManagerSetConfig>(get.m_stuOut),
            "SecurityGateSystemManager.setConfig " + Line(config));
  CSecurityGateSystemManagerGetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"FrequencyMin":1,"FrequencyMax":2,"SupportDetectType":true,
                                "SupportAutoSetFreqEnable":true,"SupportDigitalFilterType":true}})"));
  const auto& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.FrequencyMin, r.FrequencyMax, r.SupportDetectType, r.SupportInfraredMode,
                   r.SupportAutoSetFreqEnable, r.SupportAutoSearchFreq, r.SupportDigitalFilterType),
            "1 2 1 0 1 0 1");
  CSecurityGateSystemManagerStartAutoSearchFreq search;
  EXPECT_TRUE(Accepts(search, R"({"result":true,"params":{"Frequency":5}})"));
  EXPECT_EQ(search.m_stuOut.value, 5u);
}

TEST(SecurityGate, ConfiguresItsAlarm) {
  const std::string config =
      R"({"DoorRegion":18,"AlarmTime":1,"BellMode":1,"BellType":9,"SetVolume":2,"AlarmRegion":2})";
  CAttachSecurityGateAcoustoOpticAlarm attach;
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifySecurityGateAcoustoOpticAlarm","params":)" + config + "}"));
  EXPECT_EQ(attach.m_stuNotice.dwSize, 264u);
  EXPECT_EQ(Call<CSetSecurityGateAcoustoOpticAlarmConfig>(attach.m_stuNotice),
            "SecurityGateAcoustoOpticAlarm.setConfig " + Line(config));
  CGetSecurityGateAcoustoOpticAlarmConfig get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"DoorRegion":19,"BellType":10}})"));
  EXPECT_EQ(Values(get.m_stuOut.DoorRegion, get.m_stuOut.BellType), "-1 0");
  CSecurityGateAcoustoOpticAlarmGetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"VolumeMin":1,"VolumeMax":2,"AlarmTimeMax":3,
                                "SupportAuditionBell":true}})"));
  const auto& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.VolumeMin, r.VolumeMax, r.AlarmTimeMax, r.SupportBellMode, r.SupportAuditionBell), "1 2 3 0 1");
  CSecurityGateAcoustoOpticAlarmAuditionBell bell;
  bell.SetRequest({}, {0, 1, 2, 3});
  EXPECT_EQ(Call(bell),
            "SecurityGateAcoustoOpticAlarm.auditionBell " + Line(R"({"BellMode":1,"BellType":2,"Volume":3})"));
  EXPECT_TRUE(Accepts(bell, R"({"id":3})"));
}

TEST(SecurityGate, CountsPeople) {
  CAttachPopulationStatisticsProc attach;
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifySecurityGatePopulationStatistics","params":{"PassPopulation":1,
      "MetalAlarmPopulation":2,"ReversePassPopulation":3,"ReverseMetalAlarmPopulation":4,"TempNormalPopulation":5,
      "TempAlarmPopulation":8589934592}})"));
  const auto& r = attach.m_stuNotice;
  EXPECT_EQ(Values(r.PassPopulation, r.MetalAlarmPopulation, r.ReversePassPopulation, r.ReverseMetalAlarmPopulation,
                   r.TempNormalPopulation, r.TempAlarmPopulation),
            "1 2 3 4 5 8589934592");
  EXPECT_EQ(Call<CStartPopulationOverrunAlarm>({{300}}),
            "SecurityGatePopulationStatistics.startPopulationOverrunAlarm " +
                Line(R"({"OverrunAlarmInfo":{"MaxPopulation":300}})"));
  EXPECT_EQ(Call<CReqSetPopulationStatistics>({{1099511627776}}),
            "SecurityGatePopulationStatistics.setPopulationStatistics " +
                Line(R"({"StatisticsInfo":{"TotalPopulation":1099511627776}})"));
}

TEST(SecurityGate, TellsOfLightsSensorsAndKeys) {
  CAttachSecurityGateManager lights;
  EXPECT_TRUE(Accepts(lights, R"({"method":"client.notifySecurityGateManagerPeripheralInfo",
                                  "params":{"PeripheralInfo":{"TrafficLightState":3}}})"));
  CGetSecurityGateManagerInfo get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"TrafficLightState":4}})"));
  EXPECT_EQ(Values(lights.m_stuNotice.value.TrafficLightState, get.m_stuOut.TrafficLightState), "3 -1");
  EXPECT_EQ(Call<CReqSecurityGateSwitchPeripheralPower>({0, -1, 1}),
            "SecurityGateManager.switchPeripheralPower " + Line(R"({"PeripheralType":-1,"SwitchPower":1})"));

  CAttachSecurityGateSensorData sensor;
  EXPECT_TRUE(Accepts(sensor, R"({"method":"client.notifySecurityGateInfraredManager",
                                  "params":{"Data":{"Channel":5,"ElectricalLevel":1}}})"));
  EXPECT_EQ(Values(sensor.m_stuNotice.value.Channel, sensor.m_stuNotice.value.ElectricalLevel), "5 1");
  CGetSecurityGateSensorData level;
  EXPECT_TRUE(Accepts(level, R"({"result":true,"params":{"ElectricalLevel":2}})"));
  EXPECT_EQ(level.m_stuOut.ElectricalLevel, -1);
  CAttachSecurityGateKeyCode key;
  EXPECT_TRUE(
      Accepts(key, R"({"method":"client.notifySecurityGateKeyManager","params":{"KeyMessage":{"KeyCode":9}}})"));
  EXPECT_EQ(key.m_stuNotice.value.KeyCode, 9);
}
