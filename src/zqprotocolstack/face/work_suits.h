// Groups of work suit pictures that a device uses for comparisons, and the channels to which the groups are assigned.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

// GroupSize and Channels are only read. The Similarity of the group itself is only written. A request that modifies a
// group doesn't write CutoutPolicy.
struct NET_WORK_SUIT_COMPARE_GROUP_INFO {
  char GroupID[64], GroupName[128], GroupDetail[256];
  int32_t CutoutPolicy;  // 0 or 1; -1 any other or missing; -1 is not written
  uint32_t Similarity;   // 0 is not written
  int32_t GroupType;     // 1 block list; 0 if missing, -1 any other
  int32_t GroupSize;
  struct Channel {
    int32_t Channel;
    uint32_t Similarity;
    uint8_t Reserved[128];
  } Channels[1024];
  int32_t ChannelNum;
  uint8_t Reserved[2044];
};
static_assert(sizeof(NET_WORK_SUIT_COMPARE_GROUP_INFO) == 141776);

struct NET_IN_CREATE_WORK_SUIT_COMPARE_GROUP {
  uint32_t dwSize;
  uint8_t Reserved[4];
  NET_WORK_SUIT_COMPARE_GROUP_INFO Group;
};
static_assert(sizeof(NET_IN_CREATE_WORK_SUIT_COMPARE_GROUP) == 141784);
void Map(Fields f, NET_IN_CREATE_WORK_SUIT_COMPARE_GROUP& r);
struct NET_IN_MODIFY_WORK_SUIT_COMPARE_GROUP {
  uint32_t dwSize;
  uint8_t Reserved[4];
  NET_WORK_SUIT_COMPARE_GROUP_INFO Group;
};
void Map(Fields f, NET_IN_MODIFY_WORK_SUIT_COMPARE_GROUP& r);

struct NET_IN_DELETE_WORK_SUIT_COMPARE_GROUP {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char GroupID[64];
};
static_assert(sizeof(NET_IN_DELETE_WORK_SUIT_COMPARE_GROUP) == 72);
void Map(Fields f, NET_IN_DELETE_WORK_SUIT_COMPARE_GROUP& r);
using NET_IN_FIND_WORK_SUIT_COMPARE_GROUP = NET_IN_DELETE_WORK_SUIT_COMPARE_GROUP;
using NET_OUT_CREATE_WORK_SUIT_COMPARE_GROUP = NET_IN_DELETE_WORK_SUIT_COMPARE_GROUP;

struct NET_OUT_FIND_WORK_SUIT_COMPARE_GROUP {
  uint32_t dwSize;
  uint8_t Reserved[4];
  CountOrNone MaxGroupNum;
  int32_t GroupNum;
  NET_WORK_SUIT_COMPARE_GROUP_INFO* Groups;  // the caller's array, with `MaxGroupNum` elements
};
static_assert(sizeof(NET_OUT_FIND_WORK_SUIT_COMPARE_GROUP) == 24);
bool Map(Fields f, NET_OUT_FIND_WORK_SUIT_COMPARE_GROUP& r);

struct NET_IN_SET_WORK_SUIT_COMPARE_GROUP_TO_CHANNEL {
  uint32_t dwSize;
  uint8_t Reserved[4];
  int32_t Channel;
  uint32_t GroupNum;
  struct Group {
    char GroupID[64];
    uint32_t Similary;  // 0 is not written
    uint8_t Reserved[1020];
  } Groups[128];
};
static_assert(sizeof(NET_IN_SET_WORK_SUIT_COMPARE_GROUP_TO_CHANNEL) == 139280);
void Map(Fields f, NET_IN_SET_WORK_SUIT_COMPARE_GROUP_TO_CHANNEL& r);

struct NET_OUT_GET_WORK_SUIT_COMPARE_GROUP_APPEND_TOKEN {
  uint32_t dwSize;
  uint32_t Token;
};
void Map(Fields f, NET_OUT_GET_WORK_SUIT_COMPARE_GROUP_APPEND_TOKEN& r);

struct NET_WORK_SUIT_INFO {
  char GroupID[64], GroupName[128], SourceUID[64], SourceFileName[64];
  uint32_t Offset, Length, Width, Height;  // place of the picture in the binary data, and its size
  uint8_t Reserved1[56];
  char FilePath[260];
  uint8_t Reserved2[1788];
};
static_assert(sizeof(NET_WORK_SUIT_INFO) == 2440);
struct NET_IN_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP {
  uint32_t dwSize;
  uint32_t WorkSuitNum;
  NET_WORK_SUIT_INFO* WorkSuits;  // the caller's array, with `WorkSuitNum` elements
  uint32_t Token;
  Bool State;
  uint8_t Reserved[1040];
};
static_assert(sizeof(NET_IN_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP) == 1064);
void Map(Fields f, NET_IN_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP& r);
struct NET_OUT_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP {
  uint32_t dwSize;
  int32_t ErrCodeNum;
  int32_t ErrCode[1000];  // 0 to 5, -1 any other
};
static_assert(sizeof(NET_OUT_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP) == 4008);
void Map(Fields f, NET_OUT_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP& r);

struct NET_IN_DELETE_WORK_SUIT_BY_SOURCE_UID {
  uint32_t dwSize;
  uint32_t SourceUIDNum;
  char SourceUID[64][64], GroupID[64];
};
static_assert(sizeof(NET_IN_DELETE_WORK_SUIT_BY_SOURCE_UID) == 4168);
void Map(Fields f, NET_IN_DELETE_WORK_SUIT_BY_SOURCE_UID& r);
struct NET_OUT_DELETE_WORK_SUIT_BY_SOURCE_UID {
  uint32_t dwSize;
  uint32_t ErrCodeNum;
  int32_t ErrCode[64];  // 0 to 2, -1 any other
};
static_assert(sizeof(NET_OUT_DELETE_WORK_SUIT_BY_SOURCE_UID) == 264);
void Map(Fields f, NET_OUT_DELETE_WORK_SUIT_BY_SOURCE_UID& r);

struct CReqCreateWorkSuitCompareGroup
    : NeedsNoResult<"WorkSuitCompareServer.createGroup", NET_IN_CREATE_WORK_SUIT_COMPARE_GROUP,
                    NET_OUT_CREATE_WORK_SUIT_COMPARE_GROUP> {};
struct CReqDeleteWorkSuitCompareGroup
    : Order<"WorkSuitCompareServer.deleteGroup", NET_IN_DELETE_WORK_SUIT_COMPARE_GROUP> {};
struct CReqFindWorkSuitCompareGroup
    : NeedsNoResult<"WorkSuitCompareServer.findGroup", NET_IN_FIND_WORK_SUIT_COMPARE_GROUP,
                    NET_OUT_FIND_WORK_SUIT_COMPARE_GROUP> {};
struct CReqModifyWorkSuitCompareGroup
    : Order<"WorkSuitCompareServer.modifyGroup", NET_IN_MODIFY_WORK_SUIT_COMPARE_GROUP> {};
struct CReqSetWorkSuitCompareGroupToChannel
    : Order<"WorkSuitCompareServer.setGroup", NET_IN_SET_WORK_SUIT_COMPARE_GROUP_TO_CHANNEL> {};
struct CReqGetWorkSuitCompareGroupAppendToken : NeedsNoResult<"WorkSuitCompareServer.getAppendToken", NoRecord,
                                                              NET_OUT_GET_WORK_SUIT_COMPARE_GROUP_APPEND_TOKEN> {};
struct CReqMultiAppendToWorkSuitCompareGroup
    : ReadsRefusals<"WorkSuitCompareServer.multiAppend", NET_IN_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP,
                    NET_OUT_MULTI_APPEND_TO_WORK_SUIT_COMPARE_GROUP> {};
struct CReqDeleteWorkSuitBySourceUID
    : ReadsRefusals<"WorkSuitCompareServer.deleteBySourceUID", NET_IN_DELETE_WORK_SUIT_BY_SOURCE_UID,
                    NET_OUT_DELETE_WORK_SUIT_BY_SOURCE_UID> {};

}  // namespace Quorin
