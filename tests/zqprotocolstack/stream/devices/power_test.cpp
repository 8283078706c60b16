#include "zqprotocolstack/stream/devices/power.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamPower, Supplies) {
  const struct {
    const char *fault, *values;
  } cases[] = {{"", "0 -1 1"},
               {R"("PowerType":"backup","Fault":"LessAdapter")", "1 9 1"},
               {R"("PowerType":"other","Fault":"lost")", "0 -1 1"}};
  for (const auto& c : cases) {
    const auto r = Structure<PowerFaultInfo>("PowerFault", c.fault);
    EXPECT_EQ(Values(r.PowerType, r.Fault, r.Stopped), c.values) << c.fault;
  }
  const auto sun = Structure<SolarcellSystemInfo>("SolarcellSystemInfo", R"("BatteryInfo":{"ControllerTemper":1.5},
      "SolarPanel":{"Power":2.5},"HistoryInfo":{"TotalChargeTimes":3},"WarningMessage":[15,16],"MachineName":"m")");
  EXPECT_EQ(Values(sun.BatteryInfo.ControllerTemper, sun.SolarPanel.Power, sun.HistoryInfo.TotalChargeTimes,
                   sun.WarningMessage[0], sun.WarningMessage[1], sun.MachineName),
            "1.5 2.5 3 15 0 m");
  const auto ups = Structure<ALARM_UPS_REPORT_INFO>("UPSInfoReport", R"("CommPortInfo":{"UPSInfo":{"Temp":1.5,
      "Status":"101000009","Version":"v"}})");
  EXPECT_EQ(Values(ups.UPSInfo.dwSize, ups.UPSInfo.Temp, ups.UPSInfo.Status[7], ups.UPSInfo.Status[6],
                   ups.UPSInfo.Status[5], ups.UPSInfo.Status[0], ups.UPSInfo.Version),
            "160 1.5 1 0 1 0 v");
  EXPECT_EQ(Structure<ALARM_UPS_REPORT_INFO>("UPSInfoReport", "").UPSInfo.dwSize, 0u);
}
