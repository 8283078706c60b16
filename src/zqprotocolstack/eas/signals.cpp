#include "zqprotocolstack/eas/signals.h"

namespace Quorin {

static void Map(Fields f, NET_EAS_ENV_MONITOR_DATA& r) {
  f("Signal", r.nSignal, r.nSignalNum);
  f.all("Noise", r.nNoise);
  f.all("Snr", r.nSnr);
  f.all("Amp", r.nAmp);
  f.all("Rms", r.nRms);
  f.all("Std", r.nStd);
  f.all("ChannelSignal", r.nChannelSignal);
  f("ChannelWindowsSignal", r.nChannelWindowsSignal);
  f("ChannelWindowsNoise", r.nChannelWindowsNoise);
  f("ChannelCount", r.nChannelCount);
}
static void Map(Fields f, NET_EAS_ENV_MONITOR_INFO& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("SamplingFrequency", r.nSamplingFrequency);
  f("UploadFrequency", r.nUploadFrequency);
  f("PhaseAdjustment", r.nPhaseAdjustment);
  f("TimingDiagram", r.nTimingDiagram, r.nTimingDiagramNum);
  f("EnvMonitorData", r.stuEnvMonitorData, r.nEnvMonitorDataNum);
}
void Map(Fields f, NET_CB_EAS_ENV_MONITOR_DATA& r) { f("Info", r.stuInfo, r.nInfoNum); }

static void Map(Fields f, NET_EAS_ENV_WAVE_DATA& r) {
  f("Signal", r.nSignal, r.nSignalNum);
  f("Noise", r.nNoise, r.nNoiseNum);
  f("Threshold", r.nThreshold, r.nThresholdNum);
  f("ChannelWindowsSignal", r.nChannelWindowsSignal);
  f("ChannelWindowsNoise", r.nChannelWindowsNoise);
  f("ChannelCerts", r.nChannelCerts);
}
static void Map(Fields f, NET_EAS_ENV_WAVE_INFO& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("EnvWavefromData", r.stuWaveData, r.nWaveDataNum);
}
void Map(Fields f, NET_CB_EAS_ENV_WAVE_DATA& r) { f("Info", r.stuInfo, r.nInfoNum); }

void Map(Fields f, NET_IN_EAS_CLEAR_ALARM_COUNT& r) { f["DeviceChannel"]("AlarmChannel", r.nAlarmChannel); }

static void Map(Fields f, NET_EAS_SEQUENCE_SECTION& r) {
  f("Start", r.nStart);
  f("Length", r.nLength);
}
static void Map(Fields f, NET_EAS_PHASE_CONFIG_NOTIFY& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("PhaseValue", r.nPhaseValue);
  f("SyncMode", r.nSyncMode);
  f("SyncResult", r.nSyncResult);
  f("SequenceSection", r.pstuSequenceSection, r.nSequenceSectionNum);
  r.bSequenceAllocated = r.pstuSequenceSection != nullptr;
}
void Map(Fields f, NET_CB_EAS_PHASE_CONFIG& r) { f("Info", r.stuInfo, r.nInfoNum); }

void Map(Fields f, NET_EAS_SYNC_CHANNEL& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("SyncMode", r.nSyncMode);
}
static void Map(Fields f, NET_EAS_PHASE_CONFIG& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("PhaseValue", r.nPhaseValue);
  f("SequenceSection", r.pstuSequenceSection, r.nSequenceSectionNum);
}
void Map(Fields f, NET_IN_EAS_SET_PHASE_CONFIG& r) { f("Info", r.stuInfo, r.nChannelNum); }

static void Map(Fields f, NET_EAS_PHASE& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("PhaseValue", r.nPhaseValue);
  f("SyncMode", r.nSyncMode);
}
static void Map(Fields f, NET_EAS_SEQUENCE_SECTION_LIST& r) {
  f("SequenceSection", r.stuSequenceSection, r.nSequenceSectionNum);
}
void Map(Fields f, NET_OUT_GET_EAS_PHASE_CONFIG& r) {
  f("Info", r.stuInfo, r.nInfoNum);
  f("Info", r.stuSequence, r.nInfoNum);
}

}  // namespace Quorin
