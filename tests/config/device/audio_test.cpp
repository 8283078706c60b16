#include "config/device/audio.h"

#include "config/check_command.h"

TEST(Audio, Detection) {
  Buffer<CFG_AUDIO_DETECT_INFO> r("AudioDetect", 3, 0);
  EXPECT_TRUE(r.parse(Reply(R"([{"MinVolume":"12","MaxVolume":3,"EventHandler":{"BeepEnable":true}}])")));
  EXPECT_EQ(Values(r.length, r[0].nMinVolume, r[0].nMaxVolume, r[0].stuEventHandler.BeepEnable), "1011564 0 3 1");
  EXPECT_TRUE(r.parse(Reply("\"?\"")));
  EXPECT_EQ(r.length, 0);
}

TEST(Audio, Channels) {
  Buffer<CFG_AUDIO_OUT_EQUALIZER_INFO> r("AudioOutEqualizer");
  EXPECT_TRUE(r.parse(Reply(R"([{"EqualizerStep":5},{},{"EqualizerStep":[{"Gain":3}]}])")));
  EXPECT_EQ(Values(r->nChannelCount, r->stuChannels[0].nChannel, r->stuChannels[0].nStepCount,
                   r->stuChannels[1].nChannel, r->stuChannels[1].stuSteps[0].nGain),
            "2 1 0 2 3");
  r->nChannelCount = 1;
  EXPECT_EQ(r.pack(), Line(R"([null,{"EqualizerStep":null}])"));
  Buffer<CFG_AUDIO_IN_CONTROL_INFO> in("AudioInControl");
  EXPECT_TRUE(in.parse(Reply(ListOf(40, R"({"Power":true})"))));
  EXPECT_EQ(in->nChannelCount, 32);
  in->stuChannels[31].nChannel = 33;
  EXPECT_EQ(Tree(in.pack()).size(), 31u);
}
