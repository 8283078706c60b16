// Subscriptions to the progress of formatting, and to the state of the storage devices.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct DevFormatNotifyInfo {
  char name[32], aliasName[32];
  uint32_t physicNo;
  uint8_t Reserved1[2044];
  int32_t State, Percent;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(DevFormatNotifyInfo) == 4168);
void Map(Fields f, DevFormatNotifyInfo& r);

struct DevOperateStateInfo {
  char Name[128], AliasName[32];
  uint32_t PhysicNo;
  uint8_t Reserved1[512];
  uint32_t state;
  uint8_t Reserved2[512];
};
static_assert(sizeof(DevOperateStateInfo) == 1192);
void Map(Fields f, DevOperateStateInfo& r);

struct OpStateAttachInput {  // nothing in it is sent
  uint32_t dwSize;
  uint64_t Reserved1, Reserved2;
};
static_assert(sizeof(OpStateAttachInput) == 24);
inline void Map(Fields, OpStateAttachInput&) {}

// To end a subscription, set m_stuIn.value of the detaching request to the number that GetProc of the attaching request
// returns.
struct CReqStorageDevFormat
    : Attach<"Publisher.attachDevFormat", "client.notifyDevFormat", DevFormatNotifyInfo, NoRecord, Proc::Id> {};
struct CReqStorageDevFormatDetach : Request<"Publisher.detachDevFormat", One<"proc", uint32_t>> {};
struct CDevStorageAttachOpState : Attach<"Publisher.attachOpState", "client.notifyOpState", DevOperateStateInfo,
                                         OpStateAttachInput, Proc::IdXorSession> {};
struct CDevStorageDetachOpState : Detach<"Publisher.detachOpState", One<"proc", uint32_t>> {};

}  // namespace Quorin
