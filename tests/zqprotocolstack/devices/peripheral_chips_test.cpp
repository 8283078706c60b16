#include "zqprotocolstack/devices/peripheral_chips.h"

#include "zqprotocolstack/check_request.h"

TEST(PeripheralChips, Lists) {
  CReqPeripheralChipCaps caps;
  EXPECT_FALSE(Accepts(caps, R"({"result":true})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":[{"type":"tx1"},{"type":"TX1","count":2,"model":"m",
      "chipType":"c"}]}})"));
  const NET_PERIPHERAL_CHIP_CAP* cap = caps.m_stuOut.caps;
  EXPECT_EQ(Values(caps.m_stuOut.capsNum, cap[0].type, cap[1].type, cap[1].count, cap[1].model, cap[1].chipType),
            "2 0 2 2 0 c");

  CReqPeripheralChipGetChipUsageInfo usage;
  usage.SetRequest({}, {0, "c"});
  EXPECT_EQ(Call(usage), "PeripheralChip.getChipUsageInfo " + Line(R"({"chip":"c"})"));
  EXPECT_TRUE(Accepts(usage, R"({"result":true,"params":{"info":[{"chip":"c","functionalState":"SwitchToSEMtf",
      "compressUsageInfo":{"compressUsagePercent":3},"intelliUsageInfo":{"videoChannel":[4,5]}}]}})"));
  const NET_PERIPHERAL_CHIP_USAGE& used = usage.m_stuOut.info[0];
  EXPECT_EQ(
      Values(used.chip, used.functionalState, used.compressUsagePercent, used.videoChannelNum, used.videoChannel[1]),
      "c 15 3 2 5");

  CReqPeripheralChipGetStateByID states;
  states.m_stuIn.listNum = 40;
  EXPECT_EQ(Tree(Sent(states))["params"]["list"].size(), 32u);
  EXPECT_TRUE(Accepts(states, R"({"result":true,"params":{"states":[{"chip":"c","state":"NotRunning"}]}})"));
  EXPECT_EQ(Values(states.m_stuOut.states[0].chip, states.m_stuOut.states[0].state), "c 3");

  CReqGetPeripheralChipVersion versions;
  versions.SetRequest({}, {0, 6});
  EXPECT_EQ(Call(versions), "PeripheralChip.getVersion " + Line(R"({"type":""})"));
  EXPECT_TRUE(Accepts(versions, R"({"result":true,"params":{"versions":[{"hardwareVersion":"h","softwareVersion":"s"},
      {"isMatching":1}]}})"));
  const NET_PERIPHERAL_CHIP_VERSION* version = versions.m_stuOut.versions;
  EXPECT_EQ(
      Values(version[0].hardwareVersion, version[0].softwareVersion, version[0].isMatching, version[1].isMatching),
      "h s -1 1");

  CReqGetPeripheralChipPerformanceInfoByID performance;
  EXPECT_TRUE(Accepts(performance, R"({"result":true,"params":{"info":[{},{"chip":"c","power":1,"memTotal":2,
      "memFree":3,"cpuUsagePercent":4,"gpuUsagePercent":5,"cpuTemperature":6.5,"gpuTemperature":7.5,
      "encryChipState":0,"transSpeed":8}]}})"));
  const NET_PERIPHERAL_CHIP_PERFORMANCE& r = performance.m_stuOut.info[1];
  EXPECT_EQ(
      Values(performance.m_stuOut.info[0].encryChipState, r.chip, r.power, r.memTotal, r.memFree, r.cpuUsagePercent,
             r.gpuUsagePercent, r.cpuTemperature, r.gpuTemperature, r.encryChipState, r.transSpeed),
      "0 c 1 2 3 4 5 6.5 7.5 1 8");
}
