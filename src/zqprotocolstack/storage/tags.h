// Tags on the timeline of a channel. A tag names a span of time, and its sub-tags name points within the span.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_IN_TAG_MANAGER_START_TAG {
  uint32_t dwSize;
  int32_t channel;
  char context[64], contextEx[256];
  Bool8 HasContextEx;  // whether contextEx is sent instead of context
  uint8_t Reserved[3];
};
static_assert(sizeof(NET_IN_TAG_MANAGER_START_TAG) == 332);
void Map(Fields f, NET_IN_TAG_MANAGER_START_TAG& r);
struct NET_IN_TAG_MANAGER_STOP_TAG {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, NET_IN_TAG_MANAGER_STOP_TAG& r);
struct NET_IN_TAG_MANAGER_SET_SUB_TAG {
  uint32_t dwSize;
  int32_t channel;
  char subTagName[64];
};
static_assert(sizeof(NET_IN_TAG_MANAGER_SET_SUB_TAG) == 72);
void Map(Fields f, NET_IN_TAG_MANAGER_SET_SUB_TAG& r);

struct NET_TAG_MANAGER_TAG_STATE_SUB_TAG {
  DateTime Time;
  char SubTagName[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_TAG_MANAGER_TAG_STATE_SUB_TAG) == 600);
void Map(Fields f, NET_TAG_MANAGER_TAG_STATE_SUB_TAG& r);
struct NET_TAG_MANAGER_TAG_STATE_INFO {
  int32_t Channel;
  char Context[64];
  DateTime StartTime;
  int32_t SubTagNum;
  NET_TAG_MANAGER_TAG_STATE_SUB_TAG SubTag[20];
  char ContextEx[256];  // the same string as Context, but with more room
  uint8_t Reserved[768];
};
static_assert(sizeof(NET_TAG_MANAGER_TAG_STATE_INFO) == 13120);
struct NET_OUT_TAG_MANAGER_GET_TAG_STATE {
  uint32_t dwSize;
  int32_t state;
  CountOrNone maxInfoNum;
  int32_t infoNum;
  NET_TAG_MANAGER_TAG_STATE_INFO* info;  // the caller's array, with `maxInfoNum` elements
};
static_assert(sizeof(NET_OUT_TAG_MANAGER_GET_TAG_STATE) == 24);
void Map(Fields f, NET_OUT_TAG_MANAGER_GET_TAG_STATE& r);

struct NET_IN_TAG_MANAGER_START_FIND {
  uint32_t dwSize;
  int32_t channel;
  char context[256];
  DateTime startTime, endTime;  // sent only if both are set
};
static_assert(sizeof(NET_IN_TAG_MANAGER_START_FIND) == 312);
void Map(Fields f, NET_IN_TAG_MANAGER_START_FIND& r);
struct NET_IN_TAG_MANAGER_DO_FIND {
  uint32_t dwSize;
  int32_t beginNumber, count;
};
struct TagPage {
  uint32_t token;
  NET_IN_TAG_MANAGER_DO_FIND Page;
};
void Map(Fields f, TagPage& r);

struct NET_TAG_MANAGER_SUB_TAG_INFO {
  DateTime startTime;
  char subTagName[64];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_TAG_MANAGER_SUB_TAG_INFO) == 216);
struct NET_TAG_MANAGER_TAG_INFO {
  char context[256];
  DateTime startTime, endTime;
  int32_t subTagNum;
  NET_TAG_MANAGER_SUB_TAG_INFO subTag[20];
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_TAG_MANAGER_TAG_INFO) == 5648);
struct NET_OUT_TAG_MANAGER_DO_FIND {
  uint32_t dwSize;
  CountOrNone maxTagNum;
  uint32_t tagNum;
  uint8_t Reserved[4];
  NET_TAG_MANAGER_TAG_INFO* tags;  // the caller's array, with `maxTagNum` elements
};
static_assert(sizeof(NET_OUT_TAG_MANAGER_DO_FIND) == 24);
void Map(Fields f, NET_OUT_TAG_MANAGER_DO_FIND& r);

struct CReqTagManagerStartTag : Request<"TagManager.startTag", NET_IN_TAG_MANAGER_START_TAG> {};
struct CReqTagManagerStopTag : Request<"TagManager.stopTag", NET_IN_TAG_MANAGER_STOP_TAG> {};
struct CReqTagManagerSetSubTag : Request<"TagManager.setSubTag", NET_IN_TAG_MANAGER_SET_SUB_TAG> {};
struct CReqTagManagerGetTagState : Request<"TagManager.getTagState", NoRecord, NET_OUT_TAG_MANAGER_GET_TAG_STATE> {};
struct CReqTagManagerGetCaps : Request<"TagManager.getCaps", NoRecord, One<"maxCount", uint32_t>> {};
struct CReqTagManagerStartFind
    : Request<"TagManager.startFind", NET_IN_TAG_MANAGER_START_FIND, StartedSearch<"token", "totalCount">> {};
struct CReqTagManagerDoFind : NeedsParams<"TagManager.doFind", TagPage, NET_OUT_TAG_MANAGER_DO_FIND> {};
struct CReqTagManagerStopFind : Request<"TagManager.stopFind", One<"token", uint32_t>> {};

}  // namespace Quorin
