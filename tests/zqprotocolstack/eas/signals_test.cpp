#include "zqprotocolstack/eas/signals.h"

#include "zqprotocolstack/check_request.h"

TEST(Signals, Signals) {
  const auto monitor = std::make_unique<CAttachEASEnvMonitorData>();
  EXPECT_EQ(Call(*monitor), "EASEnvMonitorData.attachEnvMonitorData null\n");
  EXPECT_TRUE(Accepts(*monitor, R"({"method":"client.notifyEASEnvMonitorData","params":{"Info":[{"DeviceChannel":1,
      "SamplingFrequency":2,"PhaseAdjustment":3,"TimingDiagram":[4],"EnvMonitorData":[{"Signal":[5],"ChannelCount":6,"Noise":)" +
                                    ListOf(300, "7") + "}]}]}}"));
  const NET_EAS_ENV_MONITOR_INFO& m = monitor->m_stuNotice->stuInfo[0];
  const NET_EAS_ENV_MONITOR_DATA& d = m.stuEnvMonitorData[0];
  EXPECT_EQ(Values(m.nSamplingFrequency, m.nPhaseAdjustment, m.nTimingDiagram[0], d.nSignalNum, d.nSignal[0],
                   d.nNoise[255], d.nSnr[0], d.nChannelCount),
            "2 3 4 1 5 7 0 6");

  const auto wave = std::make_unique<CAttachEASEnvWaveFromData>();
  wave->m_stuIn.nChannelNum = 1;
  EXPECT_EQ(Call(*wave), "EASEnvMonitorData.attachEnvWaveFromData " + Line(R"({"Info":[{"DeviceChannel":0}]})"));
  EXPECT_TRUE(Accepts(*wave, R"({"method":"client.notifyEASEnvWaveFromData","params":{"Info":[{"DeviceChannel":1,
      "EnvWavefromData":[{"Signal":[2],"Noise":[3],"Threshold":[4,5],"ChannelCerts":6}]}]}})"));
  const NET_EAS_ENV_WAVE_DATA& w = wave->m_stuNotice->stuInfo[0].stuWaveData[0];
  EXPECT_EQ(Values(wave->m_stuNotice->nReserved, w.nSignal[0], w.nNoise[0], w.nThresholdNum, w.nThreshold[1],
                   w.nChannelCerts),
            "0 2 3 2 5 6");
  EXPECT_EQ(Call<CReqEASEnvMonitorDataClearAlarmCount>({.nAlarmChannel = 3}),
            "EASEnvMonitorData.clearAlarmCount " + Line(R"({"DeviceChannel":{"AlarmChannel":3}})"));
}

TEST(Signals, Phases) {
  const std::string info =
      R"("params":{"Info":[{"DeviceChannel":1,"PhaseValue":2,"SyncMode":3,"SyncResult":4,"SequenceSection":)" +
      ListOf(300, R"({"Start":5,"Length":6})") + "}]}}";
  const auto attach = std::make_unique<CAttachEASPhaseConfig>();
  EXPECT_TRUE(Accepts(*attach, R"({"method":"client.notifyEASPhaseManager",)" + info));
  const NET_EAS_PHASE_CONFIG_NOTIFY& n = attach->m_stuNotice.stuInfo[0];
  EXPECT_EQ(Values(n.nPhaseValue, n.nSyncMode, n.nSyncResult, n.nSequenceSectionNum, n.bSequenceAllocated,
                   n.pstuSequenceSection[299].nLength),
            "2 3 4 300 1 6");
  const auto get = std::make_unique<CGetPhaseConfig>();
  EXPECT_TRUE(Accepts(*get, R"({"result":true,)" + info));
  const NET_OUT_GET_EAS_PHASE_CONFIG& r = *get->m_stuOut.record;
  EXPECT_EQ(Values(r.stuInfo[0].nSyncMode, r.stuSequence[0].nSequenceSectionNum,
                   r.stuSequence[0].stuSequenceSection[127].nStart),
            "3 128 5");

  NET_EAS_SEQUENCE_SECTION section = {7, 8, {}};
  CSetPhaseConfig set;
  set.m_stuIn.nChannelNum = 2;
  set.m_stuIn.stuInfo[0] = {1, 2, &section, {1}, {}};
  set.m_stuIn.stuInfo[1] = {3, 4, nullptr, {1}, {}};
  EXPECT_EQ(Call(set),
            "EASPhaseManager.setPhaseConfig " +
                Line(R"({"Info":[{"DeviceChannel":1,"PhaseValue":2,"SequenceSection":[{"Length":8,"Start":7}]},
                                    {"DeviceChannel":3,"PhaseValue":4}]})"));
  CStartPhaseSync sync;
  sync.m_stuIn.nChannelNum = 1;
  sync.m_stuIn.stuChannels[0].nSyncMode = 2;
  EXPECT_EQ(Call(sync), "EASPhaseManager.startPhaseSync " + Line(R"({"Info":[{"DeviceChannel":0,"SyncMode":2}]})"));
}
