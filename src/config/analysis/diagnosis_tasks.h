// The tasks of a video diagnosis server: which sources it checks, and with which profile.
#pragma once
#include "Mapping/times.h"
#include "config/analysis/diagnosis_lists.h"
#include "config/device/remote_device.h"

namespace Quorin {

struct VideoDiagnosisRemoteSource {
  char Address[260];
  int32_t Port;
  char UserName[260], Password[260], ProtocolType[260];
  CFG_REMOTE_DEVICE_VIDEO_INPUT_INFO* VideoInputs;  // the caller's array, with `MaxVideoInputs` elements
  int32_t MaxVideoInputs;                           // capacity of VideoInputs, set by the caller
  int32_t RetVideoInputs;                           // how many video inputs were read
};
static_assert(sizeof(VideoDiagnosisRemoteSource) == 1064);

struct VideoDiagnosisRecordInfo {
  int32_t SourceType;  // 1 device, 2 centre, 3 third party
  int32_t RecordType;  // 1 all, 2 manual, 3 alarm
  DateTimeSized StartTime;
  int32_t PreSeconds;
  char LocalRecordFilePath[256];
};
static_assert(sizeof(VideoDiagnosisRecordInfo) == 296);

struct VideoDiagnosisCompareRecordInfo {
  DateTimeSized StartTime;
  int32_t SourceType;  // 1 device, 2 centre, 3 third party
  int32_t RecordType;  // 1 all, 2 manual, 3 alarm
  int32_t PreSeconds;
};
static_assert(sizeof(VideoDiagnosisCompareRecordInfo) == 40);

struct VideoDiagnosisSource {
  // A source needs DeviceFlag and Device, or DeviceInfoFlag and DeviceInfo.Address. Without them, writing leaves out
  // all its members except StartTime.
  Given DeviceFlag, DeviceInfoFlag;
  char Device[260];
  VideoDiagnosisRemoteSource DeviceInfo;
  int32_t VideoChannel;
  int32_t VideoStream;  // 1 main, 2 to 4 extra, 5 snapshots, 6 objects
  int32_t Duration;
  ExactGiven StartTimeFlag;
  DateTimeSized StartTime;
  Given32 RecordInfoFlag;
  VideoDiagnosisRecordInfo RecordInfo;
  int32_t VideoChannelSourceInputType;  // 1 standard, 2 AHD, 3 KRELV, 4 VGA
  char Path[260];
  Given32 CompareRecordInfoFlag;
  VideoDiagnosisCompareRecordInfo CompareRecordInfo;
  uint8_t Reserved[260];
};
static_assert(sizeof(VideoDiagnosisSource) == 2240);

// Before a list of tasks is read, the caller must set Sources.Records and Sources.MaxCount in each task.
struct VideoDiagnosisTask {
  char Name[260];
  char Profile[260];  // if empty, the task is written as null
  VideoDiagnosisList<VideoDiagnosisSource> Sources;
};
static_assert(sizeof(VideoDiagnosisTask) == 536);
void Map(Fields f, VideoDiagnosisTask& r);

}  // namespace Quorin
