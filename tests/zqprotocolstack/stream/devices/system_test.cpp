#include "zqprotocolstack/stream/devices/system.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamSystem, Load) {
  const auto load = Structure<PerfMonUpload>(
      "PerfMonUpload", R"("CpuUsed":3,"DSTTune":4,"NetworkInterfaceController":)" +
                           ListOf(10, R"({"Interface":"eth0","BandwidthUsage":1.5,"RecvSpeed":5})"));
  const auto& eth = load.NetworkInterfaceController[7];
  EXPECT_EQ(Values(load.CpuUsed, load.DSTTune, load.NetworkInterfaceControllerNum, eth.Name, eth.BandwidthUsage,
                   eth.RecvSpeed),
            "3 4 8 eth0 1.5 5");
  const auto state = Structure<DevStatusInfo>("DevStatusInfo", R"("StatusList":["Reboot","?"],"Reboot":0,"SD":2,
      "SystemStatusInfo":{"Temperature":40,"CPUUsagePercent":[5,6]})");
  EXPECT_EQ(Values(state.StatusListNum, state.StatusList[0], state.StatusList[1], state.Reboot, state.SD, state.Buffer,
                   state.Temperature[0], state.CPUUsagePercent[1]),
            "2 6 0 1 3 0 0 6");
}

TEST(StreamSystem, Changes) {
  const auto plug = Structure<HotPlug>("HotPlug", R"("Action":"Remove")");
  EXPECT_EQ(Values(plug.Stopped, plug.Change), "1 2");
  EXPECT_EQ(Structure<DevFactoryReset>("DevFactoryReset", "\"Type\":0").Type, 1);
  EXPECT_EQ(Structure<DevFactoryReset>("DevFactoryReset", "").Type, 0);
  const auto clock = Structure<NTPAdjustTime>("NTPAdjustTime", R"("result":true,"LocaleTime":"2024-05-06 07:08:09")");
  EXPECT_EQ(Values(clock.result, clock.LocaleTime.Hour), "1 7");
  EXPECT_EQ(Structure<Upgrade>("Upgrade", R"("State":"NetworkErrror")").State, 16);
  EXPECT_EQ(Structure<DevBoardHotPlug>("DevBoardHotPlug", R"("Action":"Add")").Action, 1);
}
