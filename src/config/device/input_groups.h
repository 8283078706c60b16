// Groups of video inputs that come from other devices, the list of video input devices, and where channels are
// recorded.
#pragma once
#include "config/device/remote_device.h"

namespace Quorin {

struct CFG_VIDEO_INPUT_GROUP_INPUT_INFO {
  char szDevice[32];
  uint32_t nChannel, nInterval;
  int32_t emStream;            // 1 main, 2 extra 1, 3 extra 2, 4 extra 3
  int32_t emConnectingMethod;  // 1 direct, 2 "ViaQMS"
  char szUserName[128], szPassWord[128], szSerialNo[64];
  uint8_t byReserved1[128];
  CFG_REMOTE_DEVICE_INFO stuDeviceInfo;
  uint8_t byReserved2[256];
};
static_assert(sizeof(CFG_VIDEO_INPUT_GROUP_INPUT_INFO) == 1824);

struct CFG_VIDEO_INPUT_GROUP_ENTRY_INFO {
  // Name of the JSON member that contains this group. Reading cuts a longer name, and writing then uses the cut one.
  char szName[32];
  char szControlID[32];
  int32_t nReserved;
  int32_t nInputCount;
  CFG_VIDEO_INPUT_GROUP_INPUT_INFO stuInputs[64];
  uint8_t byReserved[256];
};
static_assert(sizeof(CFG_VIDEO_INPUT_GROUP_ENTRY_INFO) == 117064);

struct CFG_VIDEO_INPUT_GROUP_INFO {  // "VideoInputGroup"
  uint8_t byReserved[8];
  int32_t nMaxGroupCount;  // capacity of pstuGroups, set by the caller
  int32_t nRetGroupCount;
  CFG_VIDEO_INPUT_GROUP_ENTRY_INFO* pstuGroups;  // the caller's array, with `nMaxGroupCount` elements
};
static_assert(sizeof(CFG_VIDEO_INPUT_GROUP_INFO) == 24);

// In stuVideoInDev and stuDevRecord each element has the index that it has in the JSON, and elements that are missing
// there stay empty. nVideoInDevNum only counts elements with a "Name", and nDevRecordNum elements with a "DevName".
struct CFG_VIDEO_IN_DEV_INFO {
  char szName[128], szID[128], szType[128];
  int32_t nTotalChan, nTotalAlarmChan;
  char szIP[256];
  uint8_t byStatus;
};
struct CFG_VIDEO_IN_DEV_GROUP_INFO {  // "VideoInDevGroup"
  int32_t nVideoInDevNum;
  CFG_VIDEO_IN_DEV_INFO stuVideoInDev[256];
};
static_assert(sizeof(CFG_VIDEO_IN_DEV_GROUP_INFO) == 166916);

struct CFG_DEV_RECORD_INFO {
  char szDevName[128], szDevIP[256], szChanID[128], szChanName[128], szStoragePosition[128];
  uint8_t byStatus;
  uint8_t byReserved[3];
};
struct CFG_DEV_RECORD_GROUP_INFO {  // "DevRecordGroup"
  int32_t nDevRecordNum;
  CFG_DEV_RECORD_INFO stuDevRecord[256];
};
static_assert(sizeof(CFG_DEV_RECORD_GROUP_INFO) == 197636);

}  // namespace Quorin
