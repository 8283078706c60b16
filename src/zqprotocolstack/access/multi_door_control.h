// Doors that the application controls centrally: when somebody wants to pass, the device sends a notification, and the
// application answers whether that person may. Other requests set the rules against entering twice (AntiSubmarine), and
// those for interlocked doors (InterLock).
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ATTACH_CENTRA_CHECK {
  uint32_t dwSize, Reserved1[3], Action, Reserved2[3];
};
static_assert(sizeof(NET_IN_ATTACH_CENTRA_CHECK) == 32);
void Map(Fields f, NET_IN_ATTACH_CENTRA_CHECK& r);
struct NET_CENTRA_CHECK_REQUEST_INFO {
  uint32_t Action, DoorChannel;
  char TransID[36], UserID[32], ReaderID[32];
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_CENTRA_CHECK_REQUEST_INFO) == 2156);
void Map(Fields f, NET_CENTRA_CHECK_REQUEST_INFO& r);

struct NET_IN_SET_CHECK_RESULT_BY_CENTRA {
  uint32_t dwSize, Action;
  char TransID[36];  // the caller copies it from NET_CENTRA_CHECK_REQUEST_INFO
  uint32_t AntiSubmarineResult, InterLockResult;
};
static_assert(sizeof(NET_IN_SET_CHECK_RESULT_BY_CENTRA) == 52);
void Map(Fields f, NET_IN_SET_CHECK_RESULT_BY_CENTRA& r);
struct NET_OUT_SET_CHECK_RESULT_BY_CENTRA {
  uint32_t dwSize, ErrorCode;
};
static_assert(sizeof(NET_OUT_SET_CHECK_RESULT_BY_CENTRA) == 8);
void Map(Fields f, NET_OUT_SET_CHECK_RESULT_BY_CENTRA& r);

struct NET_IN_SET_ANTI_SUBMARINE_RULE {
  uint32_t dwSize;
  int32_t ForceReaderCount, WeakReaderCount;
  uint32_t Reserved;
  char ForceReaderIDs[32][16], WeakReaderIDs[32][16];
};
static_assert(sizeof(NET_IN_SET_ANTI_SUBMARINE_RULE) == 1040);
void Map(Fields f, NET_IN_SET_ANTI_SUBMARINE_RULE& r);
struct NET_IN_SET_INTER_LOCK_RULE {
  uint32_t dwSize;
  int32_t ForceDoorCount, WeakDoorCount;
  uint32_t ForceDoorChannels[32], WeakDoorChannels[32];
};
static_assert(sizeof(NET_IN_SET_INTER_LOCK_RULE) == 268);
void Map(Fields f, NET_IN_SET_INTER_LOCK_RULE& r);

struct CAttachCheckCentraMultiDoorCtrl
    : Attach<"CentraMultiDoorCtrl.attachCheck", "client.notifyCentraMultiDoorCtrlCheck", NET_CENTRA_CHECK_REQUEST_INFO,
             NET_IN_ATTACH_CENTRA_CHECK> {};
struct CDetachCheckCentraMultiDoorCtrl : Detach<"CentraMultiDoorCtrl.detachCheck"> {};
struct CSetCheckResultByCentra : Request<"CentraMultiDoorCtrl.setCheckResultByCentra",
                                         NET_IN_SET_CHECK_RESULT_BY_CENTRA, NET_OUT_SET_CHECK_RESULT_BY_CENTRA> {};
struct CSetAntiSubmarineRuleCfg
    : Request<"CentraMultiDoorCtrl.setAntiSubmarineRuleCfg", NET_IN_SET_ANTI_SUBMARINE_RULE> {};
struct CSetInterLockRule : Request<"CentraMultiDoorCtrl.setInterLockRule", NET_IN_SET_INTER_LOCK_RULE> {};

}  // namespace Quorin
