#include "zqprotocolstack/events/traffic/signals.h"

#include "zqprotocolstack/events/check_event.h"

TEST(SignalEvents, Faults) {
  const auto bits = [](const auto& all) {
    std::string text;
    for (const Bool bit : all) text += bit ? '1' : '0';
    return text;
  };
  const auto r = Structure<DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO>(
      889, R"({"FaultStates":{"StraightLightMask":5,"U-TurnLightMask":2},"FaultType":{"StraightLightFaultType":10},
          "DetectSource":3})");
  EXPECT_EQ(Values(bits(r->StraightLightMask), bits(r->U_TurnLightMask), bits(r->StraightFaultBits),
                   r->StraightLightFaultType, r->U_TurnLightFaultType, r->DetectSource, r->CommInfo == nullptr),
            "101 010 0101 10 -1 0 1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO>(889, "{}")->StraightLightFaultType, 0);
  const auto dim = Structure<NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO>(
      1050, R"({"DetectRegion":[[1,2],[3,4]],"ChannelId":"c"})");
  EXPECT_EQ(Values(dim->DetectRegionNum, dim->DetectRegion[1].y, dim->ChannelId, dim->SceneImageIndexInData),
            "2 4 c -1");
}
