// Cameras that an intercom or a monitoring platform uses.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct RemoteIpcEntry {
  char Address[128], MachineAddress[64], UserName[128], Password[128];
  int32_t Port;
  int32_t ProtocolType;  // 1 HIKVISION, 2 Tarvo3
  int32_t StreamType;    // 1 main, 2 extra
  int32_t Channel;
  int32_t IpcRely;  // 1 camera (IPC), 2 recorder (NVR)
};
static_assert(sizeof(RemoteIpcEntry) == 468);

struct CFG_VTH_REMOTE_IPC_INFO {  // "VTHRemoteIPCInfo"
  // How many elements of stuRemoteIPC aren't empty. There may be empty ones between them. A caller who adds or removes
  // a camera must change this number, too: otherwise writing takes the first nRemoteIPCNum elements, also empty ones.
  int32_t nRemoteIPCNum;
  RemoteIpcEntry stuRemoteIPC[64];  // the index is the number in the camera's JSON name: "Ipc00" to "Ipc63"
};
static_assert(sizeof(CFG_VTH_REMOTE_IPC_INFO) == 29956);

struct PlatformMonitorIPCConfig {
  Bool Enable;
  char Address[128];
  int32_t Port;
  char UserName[64], Password[64];
  int32_t StreamType;    // 1 main, 2 extra 1, 3 extra 2, 4 extra 3; any other or missing reads as 1
  int32_t ProtocolType;  // 0 Tarvo3, 1 Onvif, -1 any other or missing
  int32_t Channel;
};
static_assert(sizeof(PlatformMonitorIPCConfig) == 276);

}  // namespace Quorin
