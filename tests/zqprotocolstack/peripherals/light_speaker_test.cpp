#include "zqprotocolstack/peripherals/light_speaker.h"

#include "check.h"

TEST(LightSpeaker, LightSpeaker) {
  const auto caps = ReadNew<NET_LIGHT_SPEAKER_CAPS>(R"({"caps":{"SupportControlLight":2,"SupportControlSpeaker":true,
      "SupportControlWhiteBlueLight":1}})");
  EXPECT_EQ(Values(caps->bLight, caps->bSpeaker, caps->bWhiteBlueLight), "0 1 1");
  EXPECT_EQ(Written(NET_IN_LIGHT_CONTROL{0, 1, {3}, {{2, 3, 4, 5, {}}, {}, {.nIO = 6}}}),
            Line(R"({"channel":1,"info":[{"Type":2,"IO":3,"TriggerMode":4,"LightMode":5},null,{"IO":6}]})"));
  EXPECT_EQ(Written(NET_IN_LIGHT_CONTROL{0, 1, {-1}, {{2, 3, 4, 5, {}}}}), Line(R"({"channel":1,"info":null})"));
}
