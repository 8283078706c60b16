// Settings that are a switch or little more.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct EnableConfig {  // "CabinLedTimeSchedule", "G3G4AutoChange", "PwdReset"
  Bool Enable;
};
static_assert(sizeof(EnableConfig) == 4);

struct KeyValidInfo {  // "DropBoxToken"
  char Key[128];
  Bool KeyValid;
};
static_assert(sizeof(KeyValidInfo) == 132);

struct DevLocationConfig {
  uint32_t Longitude, Latitude;
  double Altitude;
  Bool Enable;
  float SurfaceHeight;
};
static_assert(sizeof(DevLocationConfig) == 24);

struct DeviceSerialInfo {  // "DeviceInfo"
  char Serial[64], Mode[64], Resolution[16], CameraID[16];
};
static_assert(sizeof(DeviceSerialInfo) == 160);

}  // namespace Quorin
