// Legacy records: the devices that a recorder connects to, such as cameras, and the video standard.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct LegacyRemoteDevice {
  char Reserved1[16];
  uint16_t Port;
  Bool8 Enable;
  char Reserved2;
  char UserName[16], Password[16];
  char Reserved3[12];
  // 0 Tarvo, 1 TarvoII, 2 TarvoBRQN, 3 TarvoQMS, 4 TarvoRtsp, 5 TS; -1 any other or missing, not written.
  int32_t ProtocolType;
  char Name[32];
  char Reserved4[33];
  char Address[64];
  char Reserved5[2];
  uint8_t DeviceClass;  // 0 camera or missing; 255 any other, not written
  char Reserved6[48];
};
static_assert(sizeof(LegacyRemoteDevice) == 248);

// "RemoteDevice"
struct LegacyRemoteDeviceList {
  int32_t Count;  // index of the last device plus 1; writing skips elements that are all zeros
  LegacyRemoteDevice Devices[32];
};

struct LegacyVideoStandard {
  int32_t Standard;  // 0 PAL, 1 NTSC, 2 SECAM; -1 any other or missing, not written
};

}  // namespace Quorin
