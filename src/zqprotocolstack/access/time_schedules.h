// The numbered schedules of an access controller: when its doors may be passed.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct NET_ACCESS_TIME_SCHEDULE_INFO {
  int32_t nID;
  TimeSection stuTimeSchedule[8][6];
  char szName[64];
  uint8_t Reserved[252];
};
void Map(Fields f, NET_ACCESS_TIME_SCHEDULE_INFO& r);

struct NET_IN_TIME_SCHEDULE_WRITE {
  uint32_t dwSize;
  CountOrNone nNum;
  NET_ACCESS_TIME_SCHEDULE_INFO* pstuTimeScheduleInfoList;  // the caller's array
};
static_assert(sizeof(NET_IN_TIME_SCHEDULE_WRITE) == 16);
bool Map(Fields f, NET_IN_TIME_SCHEDULE_WRITE& r);
struct NET_IN_TIME_SCHEDULE_IDS {
  uint32_t dwSize;
  CountOrNone nNum;
  uint32_t* pnIDList;  // the caller's array
};
static_assert(sizeof(NET_IN_TIME_SCHEDULE_IDS) == 16);
bool Map(Fields f, NET_IN_TIME_SCHEDULE_IDS& r);

struct NET_OUT_TIME_SCHEDULE_WRITE {
  uint32_t dwSize;
  int32_t nErrorCode;
  char szMessage[256];
  int32_t nFailCount;     // how many schedules failed
  int32_t nMaxRetNum;     // capacity of pFailCodes
  int32_t* pFailCodes;    // the caller's array; the device's error codes
  int32_t nRetFailCodes;  // count of pFailCodes
};
static_assert(sizeof(NET_OUT_TIME_SCHEDULE_WRITE) == 288);
bool Map(Fields f, NET_OUT_TIME_SCHEDULE_WRITE& r);
struct NET_OUT_TIME_SCHEDULE_LIST {
  uint32_t dwSize;
  int32_t nMaxNum;                                          // capacity of pstuTimeScheduleInfoList
  NET_ACCESS_TIME_SCHEDULE_INFO* pstuTimeScheduleInfoList;  // the caller's array
  int32_t nRetNum, nErrorCode;
  char szMessage[256];
  int32_t nFailCount;     // how many schedules failed
  int32_t nMaxRetNum;     // capacity of pFailCodes
  int32_t* pFailCodes;    // the caller's array; the device's error codes
  int32_t nRetFailCodes;  // count of pFailCodes
};
static_assert(sizeof(NET_OUT_TIME_SCHEDULE_LIST) == 304);
bool Map(Fields f, NET_OUT_TIME_SCHEDULE_LIST& r);

struct NET_IN_TIME_SCHEDULE_START_FIND {
  uint32_t dwSize;
  char szCondition[256];  // sent as a string, even if it is a JSON text
};
static_assert(sizeof(NET_IN_TIME_SCHEDULE_START_FIND) == 260);
void Map(Fields f, NET_IN_TIME_SCHEDULE_START_FIND& r);
struct AccessScheduleSearch {
  uint32_t Token, Total, Caps;
};
void Map(Fields f, AccessScheduleSearch& r);
using NET_OUT_TIME_SCHEDULE_DO_FIND = AccessFoundPage<NET_ACCESS_TIME_SCHEDULE_INFO>;
static_assert(sizeof(NET_OUT_TIME_SCHEDULE_DO_FIND) == 24);

struct CReqMultiInsertAccessTimeSchedule
    : ReadsWholeReply<"AccessTimeSchedule.insertMulti", NET_IN_TIME_SCHEDULE_WRITE, NET_OUT_TIME_SCHEDULE_WRITE> {};
struct CReqMultiUpdateAccessTimeSchedule
    : ReadsWholeReply<"AccessTimeSchedule.updateMulti", NET_IN_TIME_SCHEDULE_WRITE, NET_OUT_TIME_SCHEDULE_WRITE> {};
struct CReqMultiRemoveAccessTimeSchedule
    : ReadsWholeReply<"AccessTimeSchedule.removeMulti", NET_IN_TIME_SCHEDULE_IDS, NET_OUT_TIME_SCHEDULE_WRITE> {};
struct CReqListAccessTimeSchedule
    : ReadsWholeReply<"AccessTimeSchedule.list", NET_IN_TIME_SCHEDULE_IDS, NET_OUT_TIME_SCHEDULE_LIST> {};
struct CReqRemoveAllAccessTimeSchedule : Request<"AccessTimeSchedule.removeAll"> {};

struct CReqStartFindAccessTimeSchedule
    : Request<"AccessTimeSchedule.startFind", NET_IN_TIME_SCHEDULE_START_FIND, AccessScheduleSearch> {};
struct CReqDoFindAccessTimeSchedule
    : ReadsWholeReply<"AccessTimeSchedule.doFind", AccessPage, NET_OUT_TIME_SCHEDULE_DO_FIND> {};
struct CReqStopFindAccessTimeSchedule : Request<"AccessTimeSchedule.stopFind", One<"Token", uint32_t>> {};

}  // namespace Quorin
