#include "zqprotocolstack/thermal/calibration.h"

#include "Texts/dictionary.h"
#include "zqprotocolstack/check_request.h"

TEST(ThermalCalibration, Requests) {
  const std::string service = "TemperCustom.";
  CReqTemperCustomGetAdaptiveTempRaise get;
  EXPECT_EQ(Call(get), service + "getAdaptiveTempRaise " + Line(R"({"channel":0})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"AdaptiveRaiseTemp":3,"EnvTemp":-4}})"));
  EXPECT_EQ(Values(get.m_stuOut.AdaptiveRaiseTemp, get.m_stuOut.EnvTemp), "3 -4");
  EXPECT_EQ(Call<CReqTemperCustomSetEnvTemp>({.EnvironmentTemp = -4}),
            service + "setEnvTemp " + Line(R"({"info":{"EnvironmentTemp":-4}})"));
  EXPECT_EQ(Call<CReqTemperCustomClickDrawRectCustom>({.Channel = UINT32_MAX, .Mode = 1}),
            service + "oneClickBlackDrawRectCustom " + Line(R"({"Channel":4294967295,"Mode":1})"));
  EXPECT_EQ(Call<CReqTemperCustomClickCaliCustom>({.Mode = 1, .EnvTemp = -4}),
            service + "oneClickBlackCaliCustom " + Line(R"({"Channel":0,"EnvTemp":-4,"Mode":1})"));
  EXPECT_EQ(Call<CReqTemperCustomClickAbortCustom>({.Channel = 4}),
            service + "blackClickAbortCustom " + Line(R"({"Channel":4})"));
  CReqTemperCustomGetCaliProgressCustom progress;
  EXPECT_EQ(Call(progress), service + "getBlackCaliProgressCustom " + Line(R"({"Channel":0})"));
  EXPECT_TRUE(Accepts(progress, R"({"result":true,"params":{"progress":50}})"));
  EXPECT_EQ(progress.m_stuOut.progress, 50u);
}
