// Doors: cards, locks with passwords that change, talks at the door and what waits for consent.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct OpenSlotWithCard : EventHeaderBlock {
  uint32_t Mode;
  char CardID[32], SN[32], DeviceSN[32], OperateType[16], UserID[32], UserName[64];
  uint8_t Reserved[912];
};
static_assert(sizeof(OpenSlotWithCard) == 2232);
void Map(Fields f, OpenSlotWithCard& r);

struct NoPassage {
  uint8_t Reserved1[4];
  int32_t Index, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NoPassage) == 1112);
void Map(Fields f, NoPassage& r);

struct DynamicPwdHead : IndexActionTimeHead {
  uint32_t UTCMS;
  char ID[32];
};
struct DynamicPwdLockForInit : DynamicPwdHead {
  uint8_t Reserved[1024];
};
using DynamicPwdLockForOpen = DynamicPwdLockForInit;
static_assert(sizeof(DynamicPwdLockForInit) == 1104);
void Map(Fields f, DynamicPwdLockForInit& r);

struct DynamicPwdLockUploadRandomCode : DynamicPwdHead {
  char RandCode[512], OpenKeyVer[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DynamicPwdLockUploadRandomCode) == 1680);
void Map(Fields f, DynamicPwdLockUploadRandomCode& r);

struct DynamicPwdLockClose : DynamicPwdHead {
  char CloseCode[512];
  uint8_t Reserved[576];
};
static_assert(sizeof(DynamicPwdLockClose) == 1168);
void Map(Fields f, DynamicPwdLockClose& r);

struct SyncUserInfo : IndexActionTimeHead {
  uint32_t UTCMS;
  char UserID[32];
  int32_t Type;  // 0 add, 1 update, 2 remove, -1 another
  uint8_t Reserved[1020];
};
static_assert(sizeof(SyncUserInfo) == 1104);
void Map(Fields f, SyncUserInfo& r);

struct DoorControl : IndexedEventHead {
  int32_t Method, State;  // -1 when there was none
  char SourceID[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DoorControl) == 1248);
void Map(Fields f, DoorControl& r);

struct SwipCardStatus {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID;
  DateTime CurrentTime;
  struct Reader {
    int32_t BusinessType;
    int32_t Status;  // one more than the number sent; 0 when there was none
    uint8_t Reserved[1016];
  } Device[5];
  int32_t DeviceNum;
  uint8_t Reserved[2044];
};
static_assert(sizeof(SwipCardStatus) == 7368);
void Map(Fields f, SwipCardStatus& r);

struct RemoteApproval : IndexActionTimeHead {
  uint32_t UTCMS;
  int32_t ApprovalNo, Type, CabinIndex;
  char AccessorID[64], AccessorName[64], ReviewerID[64], ReviewerName[64];
  int32_t CabinListNum, CabinList[32];
  uint8_t Reserved[888];
};
static_assert(sizeof(RemoteApproval) == 1336);
void Map(Fields f, RemoteApproval& r);

struct VideoTalk : IndexActionPtsHead {
  uint32_t LocalID, RemoteID;
  int32_t Type;
  DateTime Time;
  uint8_t Reserved1[12];
  char IP[40];
  uint8_t Reserved2[512];
};
static_assert(sizeof(VideoTalk) == 656);
void Map(Fields f, VideoTalk& r);

}  // namespace Quorin::Stream
