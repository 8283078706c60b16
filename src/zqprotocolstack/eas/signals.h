// The signals and the noise that anti-theft gates measure, and the phases of the gates. Also a request that clears an
// alarm counter.
#pragma once
#include "zqprotocolstack/eas/channels.h"

namespace Quorin {

using NET_IN_ATTACH_EAS_ENV_MONITOR_DATA = EasSubscription<EasChannel<124>>;
static_assert(sizeof(NET_IN_ATTACH_EAS_ENV_MONITOR_DATA) == 8224);

struct NET_EAS_ENV_MONITOR_DATA {
  int32_t nSignalNum;  // count of nSignal; the other arrays have no count
  uint32_t nSignal[256], nNoise[256], nSnr[256], nAmp[256], nRms[256], nStd[256], nChannelSignal[256];
  uint32_t nChannelWindowsSignal, nChannelWindowsNoise, nChannelCount;
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_EAS_ENV_MONITOR_DATA) == 7440);
struct NET_EAS_ENV_MONITOR_INFO {
  uint32_t nDeviceChannel, nSamplingFrequency, nUploadFrequency;
  int32_t nEnvMonitorDataNum;
  NET_EAS_ENV_MONITOR_DATA stuEnvMonitorData[64];
  uint32_t nPhaseAdjustment;
  int32_t nTimingDiagramNum;
  uint32_t nTimingDiagram[256];
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_EAS_ENV_MONITOR_INFO) == 477464);
struct NET_CB_EAS_ENV_MONITOR_DATA {
  int32_t nInfoNum;
  NET_EAS_ENV_MONITOR_INFO stuInfo[64];
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_CB_EAS_ENV_MONITOR_DATA) == 30557956);
void Map(Fields f, NET_CB_EAS_ENV_MONITOR_DATA& r);

struct NET_IN_ATTACH_EAS_ENV_WAVE_DATA : EasChannels<EasChannel<1020>> {
  uint64_t Reserved[2];
};
static_assert(sizeof(NET_IN_ATTACH_EAS_ENV_WAVE_DATA) == 65560);

struct NET_EAS_ENV_WAVE_DATA {
  int32_t nSignalNum;
  uint32_t nSignal[64];
  int32_t nNoiseNum;
  uint32_t nNoise[64];
  int32_t nThresholdNum;
  uint32_t nThreshold[64];
  uint32_t nChannelWindowsSignal, nChannelWindowsNoise, nChannelCerts;
  uint8_t byReserved[1012];
};
static_assert(sizeof(NET_EAS_ENV_WAVE_DATA) == 1804);
struct NET_EAS_ENV_WAVE_INFO {
  int32_t nDeviceChannel;
  int32_t nWaveDataNum;
  NET_EAS_ENV_WAVE_DATA stuWaveData[64];
  uint8_t byReserved[2048];
};
static_assert(sizeof(NET_EAS_ENV_WAVE_INFO) == 117512);
struct NET_CB_EAS_ENV_WAVE_DATA {
  uint32_t nReserved;
  int32_t nInfoNum;
  NET_EAS_ENV_WAVE_INFO stuInfo[64];
  uint8_t byReserved[2048];
};
static_assert(sizeof(NET_CB_EAS_ENV_WAVE_DATA) == 7522824);
void Map(Fields f, NET_CB_EAS_ENV_WAVE_DATA& r);

struct NET_IN_EAS_CLEAR_ALARM_COUNT {
  uint32_t dwSize;
  int32_t nAlarmChannel;
};
static_assert(sizeof(NET_IN_EAS_CLEAR_ALARM_COUNT) == 8);
void Map(Fields f, NET_IN_EAS_CLEAR_ALARM_COUNT& r);

struct NET_EAS_SEQUENCE_SECTION {
  uint32_t nStart, nLength;
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_EAS_SEQUENCE_SECTION) == 1032);

using NET_IN_ATTACH_EAS_PHASE_CONFIG = EasSubscription<EasChannel<124>>;
struct NET_EAS_PHASE_CONFIG_NOTIFY {
  uint32_t nDeviceChannel, nPhaseValue, nSyncMode, nSyncResult;
  NET_EAS_SEQUENCE_SECTION* pstuSequenceSection;  // belongs to the request, and is valid until the next notification
  int32_t nSequenceSectionNum;
  Bool bSequenceAllocated;
  uint8_t byReserved[240];
};
static_assert(sizeof(NET_EAS_PHASE_CONFIG_NOTIFY) == 272);
struct NET_CB_EAS_PHASE_CONFIG {
  int32_t nInfoNum;
  NET_EAS_PHASE_CONFIG_NOTIFY stuInfo[64];
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_CB_EAS_PHASE_CONFIG) == 17672);
void Map(Fields f, NET_CB_EAS_PHASE_CONFIG& r);

struct NET_EAS_SYNC_CHANNEL {
  int32_t nDeviceChannel;
  uint32_t nSyncMode;
  uint8_t byReserved[128];
};
void Map(Fields f, NET_EAS_SYNC_CHANNEL& r);
using NET_IN_EAS_START_PHASE_SYNC = EasChannels<NET_EAS_SYNC_CHANNEL>;
static_assert(sizeof(NET_IN_EAS_START_PHASE_SYNC) == 8712);

struct NET_EAS_PHASE_CONFIG {
  int32_t nDeviceChannel;
  uint32_t nPhaseValue;
  NET_EAS_SEQUENCE_SECTION* pstuSequenceSection;
  CountOrNone nSequenceSectionNum;
  uint8_t byReserved[116];
};
static_assert(sizeof(NET_EAS_PHASE_CONFIG) == 136);
struct NET_IN_EAS_SET_PHASE_CONFIG {
  uint32_t dwSize;
  int32_t nChannelNum;
  NET_EAS_PHASE_CONFIG stuInfo[64];
};
static_assert(sizeof(NET_IN_EAS_SET_PHASE_CONFIG) == 8712);
void Map(Fields f, NET_IN_EAS_SET_PHASE_CONFIG& r);

using NET_IN_GET_EAS_PHASE_CONFIG = EasChannels<EasChannel<128>>;
struct NET_EAS_PHASE {
  uint32_t nDeviceChannel, nPhaseValue, nSyncMode;
  uint8_t byReserved[128];
};
struct NET_EAS_SEQUENCE_SECTION_LIST {
  int32_t nSequenceSectionNum;
  NET_EAS_SEQUENCE_SECTION stuSequenceSection[128];
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_EAS_SEQUENCE_SECTION_LIST) == 133124);
struct NET_OUT_GET_EAS_PHASE_CONFIG {
  uint32_t dwSize;
  int32_t nInfoNum;
  NET_EAS_PHASE stuInfo[64];
  NET_EAS_SEQUENCE_SECTION_LIST stuSequence[64];  // one for each gate in stuInfo
};
static_assert(sizeof(NET_OUT_GET_EAS_PHASE_CONFIG) == 8528904);
void Map(Fields f, NET_OUT_GET_EAS_PHASE_CONFIG& r);

struct CAttachEASEnvMonitorData : Attach<"EASEnvMonitorData.attachEnvMonitorData", "client.notifyEASEnvMonitorData",
                                         LargeRecord<NET_CB_EAS_ENV_MONITOR_DATA>, NET_IN_ATTACH_EAS_ENV_MONITOR_DATA> {
};
struct CDetachEASEnvMonitorData : Detach<"EASEnvMonitorData.detachEnvMonitorData"> {};
struct CAttachEASEnvWaveFromData : Attach<"EASEnvMonitorData.attachEnvWaveFromData", "client.notifyEASEnvWaveFromData",
                                          LargeRecord<NET_CB_EAS_ENV_WAVE_DATA>, NET_IN_ATTACH_EAS_ENV_WAVE_DATA> {};
struct CDetachEASEnvWaveFromData : Detach<"EASEnvMonitorData.detachEnvWaveFromData"> {};
struct CReqEASEnvMonitorDataClearAlarmCount
    : Request<"EASEnvMonitorData.clearAlarmCount", NET_IN_EAS_CLEAR_ALARM_COUNT> {};

struct CAttachEASPhaseConfig : Attach<"EASPhaseManager.attachPhaseConfig", "client.notifyEASPhaseManager",
                                      NET_CB_EAS_PHASE_CONFIG, NET_IN_ATTACH_EAS_PHASE_CONFIG> {};
struct CDetachEASPhaseConfig : Detach<"EASPhaseManager.detachPhaseConfig"> {};
struct CStartPhaseSync : Order<"EASPhaseManager.startPhaseSync", NET_IN_EAS_START_PHASE_SYNC> {};
struct CSetPhaseConfig : Order<"EASPhaseManager.setPhaseConfig", NET_IN_EAS_SET_PHASE_CONFIG> {};
struct CGetPhaseConfig : NeedsNoResult<"EASPhaseManager.getPhaseConfig", NET_IN_GET_EAS_PHASE_CONFIG,
                                       LargeRecord<NET_OUT_GET_EAS_PHASE_CONFIG>> {};

}  // namespace Quorin
