// Cameras that intercoms and platforms watch.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct RemoteIpcEntry {
  char Address[128], MachineAddress[64], UserName[128], Password[128];
  int32_t Port;
  int32_t ProtocolType;  // 1 HIKVISION, 2 Tarvo3
  int32_t StreamType;    // 1 main, 2 extra
  int32_t Channel;
  int32_t IpcRely;  // 1 a camera, 2 a recorder's
};
static_assert(sizeof(RemoteIpcEntry) == 468);

struct CFG_VTH_REMOTE_IPC_INFO {  // "VTHRemoteIPCInfo"
  int32_t nRemoteIPCNum;
  RemoteIpcEntry stuRemoteIPC[64];  // each at the place of its number
};
static_assert(sizeof(CFG_VTH_REMOTE_IPC_INFO) == 29956);

struct PlatformMonitorIPCConfig {
  Bool Enable;
  char Address[128];
  int32_t Port;
  char UserName[64], Password[64];
  int32_t StreamType;    // 1 main, 2 to 4 extra
  int32_t ProtocolType;  // 0 Tarvo3, 1 Onvif; -1 another
  int32_t Channel;
};
static_assert(sizeof(PlatformMonitorIPCConfig) == 276);

struct VSPWPNFRTConfig {  // "VSP_WPNFRT"
  Bool Enable;
  char ServerIP[128];
  int32_t ServerPort;
  char DeviceID[32], UserName[32];
};
static_assert(sizeof(VSPWPNFRTConfig) == 200);

}  // namespace Quorin
