// Copies of recordings on other devices, the speeds of downloads, and timed snapshots.
#pragma once
#include "Mapping/times.h"
#include "config/device/remote_device.h"

namespace Quorin {

struct RecordBackupRestore {
  uint32_t dwSize;
  uint32_t BitrateLimit;
  CFG_REMOTE_DEVICE_INFO* Devices;  // the caller's, each as long as the first one's size word says
  int32_t MaxDeviceNum;             // its room; the number of devices to write
  int32_t RetDeviceNum;
};
static_assert(sizeof(RecordBackupRestore) == 24);

struct RecordDownloadSpeed {
  uint32_t dwSize;
  int32_t MaxSpeedNum;  // the room for speeds, set by the caller
  uint32_t* Speeds;     // the caller's
  int32_t SpeedNum;     // as many as the device has, also when there is no room for all
};
static_assert(sizeof(RecordDownloadSpeed) == 24);

struct SnapConfig {
  WeekTimeSchedule TimeSection;
};
static_assert(sizeof(SnapConfig) == 1348);

}  // namespace Quorin
