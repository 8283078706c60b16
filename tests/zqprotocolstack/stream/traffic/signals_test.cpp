#include "zqprotocolstack/stream/traffic/signals.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamSignals, Lights) {
  const auto lights = Large<TrafficLightState>("TrafficLightState", R"("LightSource":2,"LightPeriods":[{"Type":"Green",
      "U-Turn":5}],"LightStates":[{"StraightLightState":1,"TurnLeftLightState":2,"TurnRightLightState":3,
      "U-TurnLightState":4}])");
  const auto& light = lights->LightStates[0];
  EXPECT_EQ(Values(lights->LightSource, lights->LightPeriods[0].Type, lights->LightPeriods[0].UTurn), "3 3 5");
  EXPECT_EQ(
      Values(light.StraightLightState, light.TurnLeftLightState, light.TurnRightLightState, light.UTurnLightState),
      "2 1 3 0");
  EXPECT_EQ(Large<TrafficLightState>("TrafficLightState", "\"LightSource\":3")->LightSource, 0);

  const auto fault = Large<TrafficLightFault>("TrafficLightFault", R"("DetectSource":2,"CommInfo":{"Humidity":3},
      "FaultStates":{"StraightLightMask":6,"U-TurnLightMask":1})");
  EXPECT_EQ(Values(fault->DetectSource, fault->Straight[0], fault->Straight[1], fault->Straight[2], fault->UTurn[0]),
            "2 0 1 1 1");

  const auto lamps = Large<ALARM_TRAFFIC_LAMP_WORK_STATE_INFO>("TrafficLampWorkState", R"("LampStatus":[{"Port":5,
      "IsOffline":2,"BrightState":1,"WorkMode":"ZqrsFlashLamp","FlashLampParam":{"FlashCount":6},
      "SteadyLampParam":{"BrightLevel":7}}])");
  const NET_TRAFFIC_LAMP_STATUS& lamp = lamps->LampStatus[0];
  EXPECT_EQ(Values(lamps->UTCMS, lamps->LampStatusNum, lamp.Port, lamp.IsOffline, lamp.BrightState, lamp.WorkMode,
                   lamp.FlashLampParam.FlashCount, lamp.SteadyLampParam.BrightLevel),
            "250 1 5 -1 1 3 6 7");
}

TEST(StreamSignals, Faults) {
  const char* const faults = R"("PeripheralType":"RFIDOutage","AbnormalPeripheralList":["CameraOffLine","?"])";
  const auto fault = Structure<DeviceAbnormal>("DeviceAbnormal", faults);
  EXPECT_EQ(Values(fault.PeripheralType, fault.AbnormalPeripheralListNum, fault.AbnormalPeripheralList[0]), "2 2 8");
  EXPECT_EQ(Structure<DeviceAbnormal>("DeviceAbnormal", R"("PeripheralType":"RFIDOutage")").PeripheralType, 2);
  const auto coil = Structure<ALARM_COIL_FAULT_INFO>("CoilFault", R"("Lane":3,"DevID":[11,12,13,14,15,16,17,18,19])");
  EXPECT_EQ(Values(coil.Lane, coil.DevID, coil.Started, coil.DevIDCount, coil.DevIDs[7]), "3 11 0 8 18");
  for (const auto& [ids, values] : {std::pair{"5", "0 0 3"}, {"[5,6]", "2 6 3"}}) {
    const auto light =
        Structure<StroboscopicLightFault>("StroboscopicLightFault", std::string("\"Lane\":3,\"DevID\":") + ids);
    EXPECT_EQ(Values(light.DevIDNum, light.DevID[1], light.Lane), values);
  }
}
