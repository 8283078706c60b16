#include "zqprotocolstack/things/smoke_detectors.h"

#include "zqprotocolstack/check_request.h"

TEST(SmokeDetectors, Data) {
  EXPECT_EQ(Call<CSmokeRemoteReboot>({3}), "Smoke.remoteReboot " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CSmokeRemoteErasure>({.channel = 3}), "Smoke.remoteErasure " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CSmokeRemoteErasure>({.channel = 3, .erasureMode = 1}),
            "Smoke.remoteErasure " + Line(R"({"channel":3,"erasureMode":0})"));
  CGetSmokeData get;
  EXPECT_EQ(Call<CGetSmokeData>({3}), "Smoke.getSmokeData " + Line(R"({"channel":3})"));
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"data":{"temperatureData":21,"temperatureUnit":"Fahrenheit",
                               "humidityData":55.7,"COData":3,"CH4Data":4.5}}})"));
  const NET_OUT_SMOKE_GETSMOKEDATA& r = get.m_stuOut;
  EXPECT_EQ(Values(r.temperatureData, r.temperatureUnit, r.humidityData, r.COData, r.CH4Data), "21 2 55 3 4.5");
}

TEST(SmokeDetectors, Caps) {
  CSleepingControlGetCaps get;
  get.m_stuIn.value = 3;
  EXPECT_EQ(Call(get), "SleepingControl.getCaps " + Line(R"({"channel":3})"));
  EXPECT_TRUE(Accepts(get, R"({"params":{"caps":{"Support":true,"SleepingControlStrategy":2}}})"));
  EXPECT_EQ(get.Deserialize(R"({"params":{"caps":{"Support":0,"SleepingControlStrategy":"3"}}})", 0), 0);
  EXPECT_EQ(Values(get.m_stuOut.Support, get.m_stuOut.SleepingControlStrategy), "0 0");
  EXPECT_EQ(Call<CSleepingControlDelaySleep>({5}), "SleepingControl.delaySleep " + Line(R"({"WaitTime":5})"));
}
