#include "zqprotocolstack/split/modes.h"

#include "zqprotocolstack/check_request.h"

TEST(Modes, Layouts) {
  CReqSplitGetMode get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"mode":"Split4","group":2,"displayType":"PIP"}})"));
  EXPECT_EQ(Values(get.m_stuOut.mode, get.m_stuOut.group, get.m_stuOut.displayType), "4 2 2");
  EXPECT_TRUE(Accepts(get, R"({"result":true})"));
  EXPECT_EQ(Values(get.m_stuOut.mode, get.m_stuOut.group, get.m_stuOut.displayType), "1 0 1");
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":5})"));

  EXPECT_EQ(Call<CReqSplitSetMode>({1004, 2, 3}),
            "split.setMode " + Line(R"({"channel":0,"mode":"PIP4","group":2,"displayType":"Custom"})"));
  EXPECT_EQ(Call<CReqSplitSetMode>({-1, 0, 1}), "split.setMode " + Line(R"({"channel":0,"mode":"","group":0})"));
  EXPECT_EQ(Call<CReqSplitGroupCount>({9}), "split.getGroupCount " + Line(R"({"channel":0,"mode":"Split9"})"));
  EXPECT_EQ(Call<CReqSplitConfig>({0, 1, nullptr, 2}),
            "split.config " + Line(R"({"channel":1,"config":{"WorkMode":"Replay"}})"));

  CReqSplitGetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"Modes":["Split4","Split3"],"DisplaySources":5,
    "FreeWindowCount":6,"SupportedMonitorCollection":7,"DisplayTypes":["General","PIP","Custom"],"PIPModes":["PIP1"],
    "InputChannels":[8,9],"BootModes":["Free2"]}}})"));
  const NET_OUT_SPLIT_GETCAPS& r = caps.m_stuOut.value;
  EXPECT_EQ(Values(r.ModeNum, r.Modes[0], r.Modes[1], r.DisplaySources, r.FreeWindowCount, r.SupportedMonitorCollection,
                   r.DisplayTypes, r.PIPModeNum, r.PIPModes[0], r.InputChannelNum, r.InputChannels[1], r.BootModes[0]),
            "2 4 10 5 6 7 3 1 1001 2 9 2002");
}
