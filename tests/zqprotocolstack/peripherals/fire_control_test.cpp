#include "zqprotocolstack/peripherals/fire_control.h"

#include "zqprotocolstack/check_request.h"

TEST(FireControl, Caps) {
  CFireControlManager get;
  get.SetRequest({}, {0, "sn"});
  EXPECT_EQ(Call(get), "FireControlManager.getCaps " + Line(R"({"SN":"sn"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"caps":{"Reboot":true,"Erasure":true,"ConfigDistribute":
      {"AnalogAlarm":true,"SmokeCfg":false,"TempCfg":true,"HumidityCfg":false}}}})"));
  const NET_OUT_FIRE_CONTROL_GET_CAPS& r = get.m_stuOut;
  EXPECT_EQ(Values(r.Reboot, r.AnalogAlarm, r.SmokeCfg, r.TempCfg, r.HumidityCfg, r.Erasure), "1 1 0 1 0 1");
}
