#include "zqprotocolstack/peripherals/meters.h"

#include "zqprotocolstack/check_request.h"

TEST(Meters, PowerSwitcher) {
  const auto attach = std::make_unique<CAttachPowerSwitcher>();
  EXPECT_EQ(Call(*attach), "PowerSwitcher.attach null\n");
  attach->m_stuIn.FilterNum = 2;
  attach->m_stuIn.Filter[1].Channel = 4;
  EXPECT_EQ(Call(*attach), "PowerSwitcher.attach " + Line(R"({"Filter":[{"Channel":0},{"Channel":4}]})"));
  EXPECT_TRUE(Accepts(*attach, R"({"result":true,"params":{"SID":8}})"));
  EXPECT_TRUE(Accepts(*attach, R"({"method":"client.notifyPowerInfo","params":{"SID":8,"Electricity":5,"ActivePower":6,
      "PowerFactor":7,"Channel":8,"Info":)" +
                                   ListOf(5, R"({"PowerVoltage":1,"PowerCurrent":2,"PowerValue":3,
                                                 "InterfaceType":"C"})") +
                                   "}}"));
  const NET_POWER_SWITCHER_NOTIFY_INFO& r = attach->m_stuNotice;
  const NET_POWER_SWITCHER_OUTPUT& output = r.Info[2];
  EXPECT_EQ(Values(attach->m_nSID, r.InfoNum, output.PowerVoltage, output.PowerCurrent, output.PowerValue,
                   output.InterfaceType, r.Electricity, r.ActivePower, r.PowerFactor, r.Channel),
            "8 3 1 2 3 3 5 6 7 8");
  EXPECT_EQ(Call<CReqSetPowerSwitcherConfig>({0, {10, 40}, {1, 3}, 2}),
            "PowerSwitcher.setConfig " + Line(R"({"CommChannel":2,"CurrentRange":[10,40],"VoltageRange":[1,3]})"));
  EXPECT_EQ(Call<CDetachPowerSwitcher>({8}), "PowerSwitcher.detach " + Line(R"({"SID":8})"));
}

TEST(Meters, Hygrothermograph) {
  const auto attach = std::make_unique<CAttachHygrothermograph>();
  EXPECT_EQ(Call(*attach), "Hygrothermograph.attach null\n");
  EXPECT_TRUE(Accepts(*attach, R"({"method":"client.notifyHygrothermographInfo","params":{"Channel":3,
      "Info":{"Temperature":20.5,"Humidity":55.5}}})"));
  const NET_HYGROTHERMOGRAPH_NOTIFY_INFO& r = attach->m_stuNotice;
  EXPECT_EQ(Values(r.Temperature, r.Humidity, r.Channel), "20.5 55.5 3");
  EXPECT_EQ(Call<CReqSetHygrothermographConfig>({0, {10, 40}, {1, 3}, 2}),
            "Hygrothermograph.setConfig " + Line(R"({"CommChannel":2,"HumidityRange":[1,3],
                                                     "TemperatureRange":[10,40]})"));
  EXPECT_EQ(Call<CDetachHygrothermograph>({8}), "Hygrothermograph.detach " + Line(R"({"SID":8})"));

  CReqGetHygrothermographInfo get;
  EXPECT_EQ(Call(get), "Hygrothermograph.getInfos null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"infos":)" +
                               ListOf(8, R"({"online":true,"TemperatureAlarm":1.5,"HumidityAlarm":2.5,
                                             "CurrentTemperature":3.5,"CurrentHumidity":4.5})") +
                               "}}"));
  const NET_HYGROTHERMOGRAPH_INFO& info = get.m_stuOut.infos[5];
  EXPECT_EQ(Values(get.m_stuOut.infosNum, info.online, info.TemperatureAlarm, info.HumidityAlarm,
                   info.CurrentTemperature, info.CurrentHumidity),
            "6 1 1.5 2.5 3.5 4.5");
}
