// Actions that an access controller leaves to the application: it sends a notification for each (to open a door, to
// view, to manage visitors), and the application sends the result.
#pragma once
#include "zqprotocolstack/access/visitors.h"

namespace Quorin {

struct NET_CENTRA_PROXY_DETAIL_INFO {
  NET_VISITOR_INFO Visitor;
  NET_INTERVIEWEE_INFO Interviewees[100];
  int32_t IntervieweesNum, AreaListNum;
  NET_VISIT_AREA_INFO AreaList[64];
  NET_VISITOR_TYPE_INFO VistorTypeList[32];
  int32_t VistorTypeListNum;
  int32_t ErrorCode;
  // Selects which of these is written: 0 Visitor, 1 Interviewees, 2 AreaList, 3 VistorTypeList, 8 VisitorRecordList.
  int32_t TransMethod;
  NET_VISITOR_RECORD_LIST_INFO VisitorRecordList;
  uint8_t Reserved[992];
};
static_assert(sizeof(NET_CENTRA_PROXY_DETAIL_INFO) == 276328);

struct NET_IN_CENTRA_PROXY_SET_ACTION_RESULT {
  uint32_t dwSize;
  int32_t Action;  // 0 remote opening of a door, 1 view, 2 details of visitors
  char TransID[36];
  int32_t ErrorCode;
  char URL[1024];
  NET_CENTRA_PROXY_DETAIL_INFO DetailInfo;
};
static_assert(sizeof(NET_IN_CENTRA_PROXY_SET_ACTION_RESULT) == 277400);
void Map(Fields f, NET_IN_CENTRA_PROXY_SET_ACTION_RESULT& r);

struct NET_OUT_CENTRA_PROXY_SET_ACTION_RESULT {
  uint32_t dwSize;
  int32_t Action;  // 0 or 1; -1 any other or missing
  char TransID[36];
  int32_t RemoteOpenDoorRet, ViewRet;  // 0 or 1; -1 any other or missing
};
static_assert(sizeof(NET_OUT_CENTRA_PROXY_SET_ACTION_RESULT) == 52);
void Map(Fields f, NET_OUT_CENTRA_PROXY_SET_ACTION_RESULT& r);

struct NET_IN_CENTRA_PROXY_ATTACH {
  uint32_t dwSize;
  int32_t filter;
  uint64_t User[2];  // for the caller's own use; not written
};
static_assert(sizeof(NET_IN_CENTRA_PROXY_ATTACH) == 24);
void Map(Fields f, NET_IN_CENTRA_PROXY_ATTACH& r);

struct NET_VISIT_AREA_CONDITION {
  char IntervieweeID[64], AreaName[128];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_VISIT_AREA_CONDITION) == 448);
struct NET_VISITOR_LIST_CONDITION {
  int32_t LogicType, PageSize, PageNum;
  DateTime StartTime, EndTime;
  char IntervieweeName[64], IntervieweeID[64], VisitorName[64], PhoneNo[32];
  int32_t StatusNum, Status[16];
  char IntervieweeWorkNo[64], Department[128], CertificateNumber[64];
  uint32_t StartTimeRealUTC, EndTimeRealUTC;
};
struct NET_CB_CENTRA_PROXY_DETAIL_INFO {
  NET_VISITOR_INFO Visitor;
  NET_INTERVIEWEE_INFO Interviewee;
  int32_t TransMethod;  // the values of NET_CENTRA_PROXY_DETAIL_INFO::TransMethod
  NET_VISIT_AREA_CONDITION VisitAreaCondition;
  NET_VISITOR_LIST_CONDITION VisitorListCondition;
  uint8_t Reserved[1204];
};
static_assert(sizeof(NET_CB_CENTRA_PROXY_DETAIL_INFO) == 32864);

struct NET_CB_CENTRA_PROXY_ACTION_INFO {
  int32_t Action;  // 0 remote opening of a door, 1 view, 2 details of visitors
  char TransID[36], DstDevCallNo[32];
  uint32_t DoorChannel;
  // Both records are read from the JSON member "DetailInfo", and are valid until the next notification. DetailInfo has
  // the visitor and the array "Interviewees", DetailInfoEx the visitor, a single interviewee and the conditions of a
  // search.
  NET_CENTRA_PROXY_DETAIL_INFO* DetailInfo;
  NET_CB_CENTRA_PROXY_DETAIL_INFO* DetailInfoEx;
  uint8_t Reserved[1008];
};
static_assert(sizeof(NET_CB_CENTRA_PROXY_ACTION_INFO) == 1104);
bool Map(Fields f, NET_CB_CENTRA_PROXY_ACTION_INFO& r);

struct CReqCentraProxyActionsetActionResult
    : Request<"CentraProxyAction.setActionResult", NET_IN_CENTRA_PROXY_SET_ACTION_RESULT,
              NET_OUT_CENTRA_PROXY_SET_ACTION_RESULT> {};
struct CReqCentraProxyActionAttach : Attach<"CentraProxyAction.attach", "client.notifyCentraProxyAction",
                                            NET_CB_CENTRA_PROXY_ACTION_INFO, NET_IN_CENTRA_PROXY_ATTACH> {};
struct CReqCentraProxyActionDetach : Detach<"CentraProxyAction.detach"> {};

}  // namespace Quorin
