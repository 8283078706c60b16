#include "zqprotocolstack/analysis/ai_pick_up.h"

#include "zqprotocolstack/check_request.h"

TEST(AiPickUp, PickUp) {
  CReqGetAiPickUpWorkState state;
  state.SetRequest({}, {4});
  EXPECT_EQ(Call(state), "AiPickUp.getWorkState " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(state, R"({"params":{"State":5}})"));
  EXPECT_EQ(state.m_stuOut.value, 5);
  CReqGetAiPickUpDeviceInfo info;
  EXPECT_TRUE(Accepts(info, R"({"params":{"MAC":"m","CPUMainVer":4,"CPUExtraVer":5,"CPUAiVer":6,"IP":"i"}})"));
  EXPECT_EQ(Values(info.m_stuOut.MAC, info.m_stuOut.CPUMainVer, info.m_stuOut.CPUExtraVer, info.m_stuOut.CPUAiVer,
                   info.m_stuOut.IP),
            "m 4 5 6 i");
}
