// Video inputs that come from other devices, in groups, and the devices that a recorder records.
#pragma once
#include "config/device/remote_device.h"

namespace Quorin {

struct CFG_VIDEO_INPUT_GROUP_INPUT_INFO {
  char szDevice[32];
  uint32_t nChannel, nInterval;
  int32_t emStream;            // 1 main, 2 to 4 extra 1 to 3
  int32_t emConnectingMethod;  // 1 directly, 2 through the platform
  char szUserName[128], szPassWord[128], szSerialNo[64];
  uint8_t byReserved1[128];
  CFG_REMOTE_DEVICE_INFO stuDeviceInfo;
  uint8_t byReserved2[256];
};
static_assert(sizeof(CFG_VIDEO_INPUT_GROUP_INPUT_INFO) == 1824);

struct CFG_VIDEO_INPUT_GROUP_ENTRY_INFO {
  char szName[32];  // that of the member in the table; a longer one is cut, and saved so
  char szControlID[32];
  int32_t nReserved;
  int32_t nInputCount;
  CFG_VIDEO_INPUT_GROUP_INPUT_INFO stuInputs[64];
  uint8_t byReserved[256];
};
static_assert(sizeof(CFG_VIDEO_INPUT_GROUP_ENTRY_INFO) == 117064);

struct CFG_VIDEO_INPUT_GROUP_INFO {  // "VideoInputGroup"
  uint8_t byReserved[8];
  int32_t nMaxGroupCount, nRetGroupCount;
  CFG_VIDEO_INPUT_GROUP_ENTRY_INFO* pstuGroups;  // the caller's, with room for nMaxGroupCount
};
static_assert(sizeof(CFG_VIDEO_INPUT_GROUP_INFO) == 24);

struct CFG_VIDEO_IN_DEV_INFO {
  char szName[128], szID[128], szType[128];
  int32_t nTotalChan, nTotalAlarmChan;
  char szIP[256];
  uint8_t byStatus;
};
struct CFG_VIDEO_IN_DEV_GROUP_INFO {  // "VideoInDevGroup"
  int32_t nVideoInDevNum;             // those with a name; each stands where the device listed it
  CFG_VIDEO_IN_DEV_INFO stuVideoInDev[256];
};
static_assert(sizeof(CFG_VIDEO_IN_DEV_GROUP_INFO) == 166916);

struct CFG_DEV_RECORD_INFO {
  char szDevName[128], szDevIP[256], szChanID[128], szChanName[128], szStoragePosition[128];
  uint8_t byStatus;
  uint8_t byReserved[3];
};
struct CFG_DEV_RECORD_GROUP_INFO {  // "DevRecordGroup"
  int32_t nDevRecordNum;            // those with a device name; each stands where the device listed it
  CFG_DEV_RECORD_INFO stuDevRecord[256];
};
static_assert(sizeof(CFG_DEV_RECORD_GROUP_INFO) == 197636);

}  // namespace Quorin
