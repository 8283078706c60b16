// A station that collects files from the devices in its slots, and how many mobile devices are available.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_COLLECT_DEVICE_BODY_INFO {
  uint32_t dwSize;
  int32_t nSlotBodyNum, nSlotBodyIndex[4];
};
static_assert(sizeof(NET_IN_COLLECT_DEVICE_BODY_INFO) == 24);
void Map(Fields f, NET_IN_COLLECT_DEVICE_BODY_INFO& r);

struct NET_COLLECT_DEVICE_BODY {
  Bool bExist;
  uint32_t nSlotNum;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_COLLECT_DEVICE_BODY) == 520);
struct NET_OUT_COLLECT_DEVICE_BODY_INFO {
  uint32_t dwSize;
  int32_t nBodyNum;
  NET_COLLECT_DEVICE_BODY stuBody[4];
};
static_assert(sizeof(NET_OUT_COLLECT_DEVICE_BODY_INFO) == 2088);
void Map(Fields f, NET_OUT_COLLECT_DEVICE_BODY_INFO& r);

struct NET_COLLECT_DEVICE_SLOT_ID {
  int32_t nSlotBodyIndex, nSlotIndex;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_COLLECT_DEVICE_SLOT_ID) == 136);
struct NET_IN_COLLECT_DEVICE_INFO {
  uint32_t dwSize;
  int32_t nSlotNum;
  NET_COLLECT_DEVICE_SLOT_ID stuSlotID[8];
};
static_assert(sizeof(NET_IN_COLLECT_DEVICE_INFO) == 1096);
void Map(Fields f, NET_IN_COLLECT_DEVICE_INFO& r);

struct NET_COLLECT_FILE_INFO {
  uint32_t nFileTotal, nFileOkCounts, nFileFailCounts;
  uint32_t nFileTotalLength, nFileOkTotalLength, nFileFailTotalLength;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_COLLECT_FILE_INFO) == 152);
struct NET_COLLECT_DEVICE_SLOT {
  NET_COLLECT_DEVICE_SLOT_ID stuSlotID;
  uint32_t nState;
  Bool bPriorityCollectEnable;
  uint32_t nCollectBindwith, nLock;
  char szSerial[32], szName[64];
  int32_t nBattery;
  uint32_t nLoginTryCount, nLoginLockLeftSeconds, nUpgradeProcess;
  NET_COLLECT_FILE_INFO stuVideoFile, stuAudioFile, stuPicFile;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_COLLECT_DEVICE_SLOT) == 976);
void Map(Fields f, NET_COLLECT_DEVICE_SLOT& r);
struct NET_OUT_COLLECT_DEVICE_INFO {
  uint32_t dwSize;
  int32_t nSlotNum;
  NET_COLLECT_DEVICE_SLOT stuSlot[8];
};
static_assert(sizeof(NET_OUT_COLLECT_DEVICE_INFO) == 7816);
void Map(Fields f, NET_OUT_COLLECT_DEVICE_INFO& r);

struct NET_OUT_COLLECT_DEVICE_AVAILABLE_MOBILE {
  uint32_t dwSize, nCount;
};
static_assert(sizeof(NET_OUT_COLLECT_DEVICE_AVAILABLE_MOBILE) == 8);
void Map(Fields f, NET_OUT_COLLECT_DEVICE_AVAILABLE_MOBILE& r);

struct CReqGetCollectDeviceManagerBodyInfo
    : NeedsNoResult<"CollectDeviceManager.getBodyInfo", NET_IN_COLLECT_DEVICE_BODY_INFO,
                    NET_OUT_COLLECT_DEVICE_BODY_INFO> {};
struct CReqGetCollectDeviceManagerInfo
    : NeedsNoResult<"CollectDeviceManager.getInfo", NET_IN_COLLECT_DEVICE_INFO, NET_OUT_COLLECT_DEVICE_INFO> {};
struct CAttachCollectDeviceManager : Attach<"CollectDeviceManager.attach", "client.notifyCollectDeviceManager",
                                            One<"SlotInfo", NET_COLLECT_DEVICE_SLOT>> {};
struct CDetachCollectDeviceManager : Detach<"CollectDeviceManager.detach"> {};
struct CReqGetAvailableMobile
    : Request<"CollectDeviceManager.getAvailableMobile", NoRecord, NET_OUT_COLLECT_DEVICE_AVAILABLE_MOBILE> {};

}  // namespace Quorin
