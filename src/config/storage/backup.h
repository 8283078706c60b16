// Settings for backing up and restoring recordings, and for the speed of downloads.
#pragma once
#include "config/device/remote_device.h"

namespace Quorin {

struct RecordBackupRestore {
  uint32_t dwSize;
  uint32_t BitrateLimit;
  CFG_REMOTE_DEVICE_INFO* Devices;  // the caller's array; all its elements must have the same dwSize
  int32_t MaxDeviceNum;  // capacity of Devices, set by the caller; writing includes all elements that have an szID
  int32_t RetDeviceNum;  // count of Devices, set by reading
};
static_assert(sizeof(RecordBackupRestore) == 24);

struct RecordDownloadSpeed {
  uint32_t dwSize;
  int32_t MaxSpeedNum;  // capacity of Speeds, set by the caller
  uint32_t* Speeds;     // the caller's array, with `MaxSpeedNum` elements
  int32_t SpeedNum;     // how many speeds the device sent, even if this exceeds MaxSpeedNum
};
static_assert(sizeof(RecordDownloadSpeed) == 24);

}  // namespace Quorin
