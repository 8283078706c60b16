#include "zqprotocolstack/access/controller_state.h"

#include "zqprotocolstack/check_request.h"

TEST(ControllerState, Requests) {
  CReqGetACRuntimeEnvironment environment;
  EXPECT_TRUE(Accepts(environment, R"({"result":true,"params":{"UserManager":{"AllowDevPlatformControl":true}}})"));
  EXPECT_TRUE(environment.m_stuOut.bAllowDevPlatformControl);
  EXPECT_EQ(Call<CReqSetCardManagerState>({0, 1, "c", 2}),
            "CardStateManager.setState " + Line(R"({"CardID":"c","State":1})"));
  EXPECT_EQ(Call<CReqSetCardManagerState>({0, 0, "c", 2}),
            "CardStateManager.setState " + Line(R"({"CardID":"c","State":0,"ErrorCode":2})"));
}
