// Positioning settings of a device, such as its location and its positioning modules.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct GPSModuleInfo {
  Bool Enable;
  int32_t SampleInterval, NotifyInterval;
  Bool SyncTime;
  int32_t CurMode;  // 1 GPS, 2 Beidou, 3 GLONASS, 4 mixed
  int32_t SupportModesNum;
  int32_t SupportModes[5];  // 1 GPS, 2 Beidou, 3 GLONASS, 4 mixed
  char CurModule[64];
  Bool ShowLocation;
  int32_t SaveDays;
  int32_t TransferPlatformNum;
  int32_t TransferPlatform[3];  // 1 QMS, 2 JTBB
};
struct GPSConfigInfo {
  int32_t ModuleNum;
  GPSModuleInfo Modules[16];
};
static_assert(sizeof(GPSConfigInfo) == 2116);

struct GPSLocationVersionInfo {
  uint32_t Version;
};

struct DevLocationConfig {
  uint32_t Longitude, Latitude;
  double Altitude;
  Bool Enable;
  float SurfaceHeight;
};
static_assert(sizeof(DevLocationConfig) == 24);

}  // namespace Quorin
