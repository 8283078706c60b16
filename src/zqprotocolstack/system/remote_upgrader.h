// Upgrades the devices that are connected to a recorder, and verifies upgrades.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_REMOTE_UPGRADER_DEV_INFO {
  uint32_t Channel;
  char Device[128];
  int32_t protocol;  // 1 "Tarvo", 2 "Onvif"
  uint8_t Reserved[380];
};
static_assert(sizeof(NET_REMOTE_UPGRADER_DEV_INFO) == 516);

struct NET_IN_SELECT_REMOTE_UPGRADER_DEV_LIST {
  uint32_t dwSize, nDevNum;
  NET_REMOTE_UPGRADER_DEV_INFO* pstuDevs;  // the caller's array, with `nDevNum` elements
  uint8_t Reserved[8];
  char filename[256];
};
static_assert(sizeof(NET_IN_SELECT_REMOTE_UPGRADER_DEV_LIST) == 280);
void Map(Fields f, NET_IN_SELECT_REMOTE_UPGRADER_DEV_LIST& r);

struct NET_IN_REMOTE_UPGRADER_SELECT_DEV_LIST {
  uint32_t dwSize, nDevNum;
  NET_REMOTE_UPGRADER_DEV_INFO* pstuDevs;  // the caller's array, with `nDevNum` elements; protocol is not written
  uint8_t Reserved[288];
};
static_assert(sizeof(NET_IN_REMOTE_UPGRADER_SELECT_DEV_LIST) == 304);
void Map(Fields f, NET_IN_REMOTE_UPGRADER_SELECT_DEV_LIST& r);

struct NET_IN_GET_UPDATE_SERIAL_EX {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, NET_IN_GET_UPDATE_SERIAL_EX& r);

struct NET_UPDATE_SERIAL_EX_INFO {
  int32_t vendor, standard;  // codes as in NET_UPGRADE_SERIAL_INFO (zqprotocolstack/system/upgrader.h)
  DateTimeEx build;
  char Chip[16], Class[64], serial[256], language[128], sn[64], SWVersion[64], tag[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_UPDATE_SERIAL_EX_INFO) == 1916);

struct NET_OUT_GET_UPDATE_SERIAL_EX {
  uint32_t dwSize;
  int32_t nInfoNum;
  NET_UPDATE_SERIAL_EX_INFO stuInfo[8];
};
void Map(Fields f, NET_OUT_GET_UPDATE_SERIAL_EX& r);

struct NET_IN_REMOTE_UPGRADER_SET_URL {
  uint32_t dwSize;
  int32_t nChannelNum, channels[256];
  char url[256], checkSum[128];
  int32_t checkType;
  uint8_t Reserved[892];
  char spareUrl[4][256];
  int32_t nSpareUrlNum;
};
void Map(Fields f, NET_IN_REMOTE_UPGRADER_SET_URL& r);

struct NET_IN_CHOOSE_REMOTE_UPGRADER_CHIP {
  uint32_t dwSize;
  int32_t channel;
  int32_t chip;  // 1 main, 2 sub, 3 geography, 4 "ExtendTank-N", 5 external device
};
static_assert(sizeof(NET_IN_CHOOSE_REMOTE_UPGRADER_CHIP) == 12);
void Map(Fields f, NET_IN_CHOOSE_REMOTE_UPGRADER_CHIP& r);

// The state of an upgrade, from the notifications to which CReqAttachState subscribes. The library has no request class
// for this record; applications define their own class (zqprotocolstack/request.h).
struct NET_REMOTE_UPGRADER_STATE {
  uint32_t Channel;
  int32_t State;  // 1 init, 2 downloading, 3 upgrading, 4 failed, 5 succeeded, 6 cancelled, 7 preparing
  uint32_t Progress;
  char Device[128];
};
void Map(Fields f, NET_REMOTE_UPGRADER_STATE& r);

struct NET_IN_UPGRADE_VERIFY {
  uint32_t dwSize;
  char Data[256];
};
static_assert(sizeof(NET_IN_UPGRADE_VERIFY) == 260);
void Map(Fields f, NET_IN_UPGRADE_VERIFY& r);

struct NET_OUT_GET_UPGRADE_VERIFY_DATA {
  uint32_t dwSize;
  char Data[64], PublicKeyVersion[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_GET_UPGRADE_VERIFY_DATA) == 1108);
void Map(Fields f, NET_OUT_GET_UPGRADE_VERIFY_DATA& r);

struct CSelectRemoteUpgraderDevList : Request<"RemoteUpgrader.selectDevList", NET_IN_SELECT_REMOTE_UPGRADER_DEV_LIST> {
};
struct CReqChooseRemoteUpgraderChip : Order<"RemoteUpgrader.chooseChip", NET_IN_CHOOSE_REMOTE_UPGRADER_CHIP> {};
struct CReqVerifyUpgradeVerify : Request<"UpgradeVerify.verify", NET_IN_UPGRADE_VERIFY> {};
struct CReqGetUpgradeVerifyCurrentData
    : NeedsParams<"UpgradeVerify.getCurrentData", NoRecord, NET_OUT_GET_UPGRADE_VERIFY_DATA> {};

namespace RemoteUpgrader {

struct AppendData {
  int32_t totalLength, length;
};
void Map(Fields f, AppendData& r);
struct AllDevices {};
void Map(Fields f, AllDevices& r);

struct CReqSelectDevList : Order<"RemoteUpgrader.selectDevList", NET_IN_REMOTE_UPGRADER_SELECT_DEV_LIST> {};
struct CReqSetUrl : Order<"RemoteUpgrader.setUrl", CallersRecord<NET_IN_REMOTE_UPGRADER_SET_URL>> {};
struct CReqAppendData : Order<"RemoteUpgrader.appendData", AppendData> {};
struct CReqExecute : Order<"RemoteUpgrader.execute"> {};
struct CReqCancel : Order<"RemoteUpgrader.cancel", AllDevices> {};
struct CReqAttachState : Request<"RemoteUpgrader.attachState", NoRecord, One<"SID", uint32_t>> {};
struct CReqDetachState : Detach<"RemoteUpgrader.detachState"> {};
struct CReqGetUpdateSerialEx : Request<"RemoteUpgrader.getUpdateSerialEx", CallersRecord<NET_IN_GET_UPDATE_SERIAL_EX>,
                                       CallersRecord<NET_OUT_GET_UPDATE_SERIAL_EX>> {};

}  // namespace RemoteUpgrader

}  // namespace Quorin
