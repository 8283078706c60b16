// The devices that a management station of an intercom system knows, the tree in which they are arranged, and the
// result of a transfer between hosts. The library has a request class only for NET_IN_VTS_TRANSFER_RESULT; for the
// other records, applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/talk/talk_devices.h"

namespace Quorin {

struct NET_VTS_VTO_DETAIL {
  Bool bEnable;
  char szMiddleNumber[16], szMachineAddress[128], szRingFile[32];
  uint32_t dwRingVolume, dwRtspPort, dwLockNumber;
  char szUnlockDtmf1[32], szUnlockDtmf2[32], szLinkIPC[32], szSN[32], szVTOName[16], szType[32];
};
static_assert(sizeof(NET_VTS_VTO_DETAIL) == 368);
struct NET_VTS_DEVICE_INFO {
  int32_t emDevType;     // 1 VTO, 2 VTA, 3 VTS
  int32_t emAccessMode;  // 1 by address, 2 by registration
  char szIP[40];
  uint32_t Reserved1;
  uint32_t dwPort;
  char szUsername[64], szPassword[64];
  uint8_t Reserved2[64];
  char szDevID[16];
  uint8_t Reserved3[64];
  char szDevName[32], szModel[128], szParentID[16];
  uint8_t Reserved4[64];
  NET_VTS_VTO_DETAIL stuVTOInfoDetail;
  uint8_t Reserved5[576];
};
static_assert(sizeof(NET_VTS_DEVICE_INFO) == 1512);

struct NET_VTS_DEVICE_INDEX {
  char szIP[40], szID[32], szType[272];
};
static_assert(sizeof(NET_VTS_DEVICE_INDEX) == 344);
struct NET_VTS_NODE_INFO {
  char szID[32], szName[64], szParentID[32];
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_VTS_NODE_INFO) == 384);

struct NET_IN_VTS_ADD_DEVICE {
  uint32_t dwSize;
  int32_t nCount;
  NET_VTS_DEVICE_INFO stuDevices[128];
};
static_assert(sizeof(NET_IN_VTS_ADD_DEVICE) == 193544);
void Map(Fields f, NET_IN_VTS_ADD_DEVICE& r);

struct NET_VTS_DEVICE_UPDATE {
  NET_VTS_DEVICE_INDEX stuIndex;
  NET_VTS_DEVICE_INFO stuInfoDetail;
  uint8_t Reserved[256];
};
struct NET_IN_VTS_UPDATE_DEVICE {
  uint32_t dwSize;
  int32_t nCount;
  NET_VTS_DEVICE_UPDATE stuUpdates[128];
};
static_assert(sizeof(NET_IN_VTS_UPDATE_DEVICE) == 270344);
void Map(Fields f, NET_IN_VTS_UPDATE_DEVICE& r);

struct NET_IN_VTS_REMOVE_DEVICE {
  uint32_t dwSize;
  int32_t nCount;
  NET_VTS_DEVICE_INDEX stuIndexes[128];
};
static_assert(sizeof(NET_IN_VTS_REMOVE_DEVICE) == 44040);
void Map(Fields f, NET_IN_VTS_REMOVE_DEVICE& r);
using NET_OUT_VTS_BATCH = NET_OUT_TALKDEV_BATCH;

struct NET_IN_VTS_FIND_DEVICE {
  uint32_t dwSize;
  char szType[16];
  int32_t nOffset;
};
void Map(Fields f, NET_IN_VTS_FIND_DEVICE& r);
struct NET_OUT_VTS_FIND_DEVICE {
  uint32_t dwSize;
  int32_t nCount;
  NET_VTS_DEVICE_INFO stuDevices[128];
  Bool bIsCompleted;
};
static_assert(sizeof(NET_OUT_VTS_FIND_DEVICE) == 193548);
void Map(Fields f, NET_OUT_VTS_FIND_DEVICE& r);

struct NET_IN_VTS_GET_NODES {
  uint32_t dwSize;
  int32_t nOffset;
};
void Map(Fields f, NET_IN_VTS_GET_NODES& r);
struct NET_OUT_VTS_GET_NODES {
  uint32_t dwSize;
  Bool bIsCompleted;
  int32_t nCount;
  NET_VTS_NODE_INFO stuNodes[128];
};
static_assert(sizeof(NET_OUT_VTS_GET_NODES) == 49164);
void Map(Fields f, NET_OUT_VTS_GET_NODES& r);
struct NET_IN_VTS_SET_NODES {
  uint32_t dwSize;
  int32_t nCount;
  NET_VTS_NODE_INFO stuNodes[128];
  Bool bNeedReset;
};
static_assert(sizeof(NET_IN_VTS_SET_NODES) == 49164);
void Map(Fields f, NET_IN_VTS_SET_NODES& r);
struct NET_OUT_VTS_SET_NODES {
  uint32_t dwSize;
  int32_t nErrorCode;
};
void Map(Fields f, NET_OUT_VTS_SET_NODES& r);

struct NET_IN_VTS_TRANSFER_RESULT {
  uint32_t dwSize;
  int32_t nOperator;
  Bool bResult;
  char szErrorInfo[512], szSrcHostCode[64], szDestHostCode[64];
};
static_assert(sizeof(NET_IN_VTS_TRANSFER_RESULT) == 652);
void Map(Fields f, NET_IN_VTS_TRANSFER_RESULT& r);

// Reports to the device whether the transfer from one host to another succeeded.
struct CReqTransferHospitalHostResult : Order<"VTSManager.transferResult", NET_IN_VTS_TRANSFER_RESULT> {};

}  // namespace Quorin
