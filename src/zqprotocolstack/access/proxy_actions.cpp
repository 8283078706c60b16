#include "zqprotocolstack/access/proxy_actions.h"

#include "Utils/log.h"

namespace Quorin {

static void Map(Fields f, NET_CENTRA_PROXY_DETAIL_INFO& r) {
  f("TransMethod", r.TransMethod);
  if (f.reading()) {
    f("Visitor", r.Visitor);
    f("Interviewees", r.Interviewees, r.IntervieweesNum);
    return;
  }
  if (r.TransMethod == 0) f("Visitor", r.Visitor);
  if (r.TransMethod == 1) f.orEmptyList("Interviewees", r.Interviewees, r.IntervieweesNum);
  if (r.TransMethod == 2) f.orEmptyList("AreaList", r.AreaList, r.AreaListNum);
  if (r.TransMethod == 3) f.orEmptyList("VistorTypeList", r.VistorTypeList, r.VistorTypeListNum);
  if (r.TransMethod == 8) f("VisitorRecordList", r.VisitorRecordList);
  f("ErrorCode", r.ErrorCode);
}

void Map(Fields f, NET_IN_CENTRA_PROXY_SET_ACTION_RESULT& r) {
  f("TransID", r.TransID);
  f("Action", r.Action);
  if (r.Action == 0) f["RemoteOpenDoor"]("ErrorCode", r.ErrorCode);
  if (r.Action == 1) f["View"]("URL", r.URL);
  if (r.Action == 2) f("DetailInfo", r.DetailInfo);
}
void Map(Fields f, NET_OUT_CENTRA_PROXY_SET_ACTION_RESULT& r) {
  f.inRange("Action", r.Action, 0, 1, -1);
  f("TransID", r.TransID);
  f["RemoteOpenDoor"].inRange("Ret", r.RemoteOpenDoorRet, 0, 1, -1);
  f["View"].inRange("Ret", r.ViewRet, 0, 1, -1);
}

void Map(Fields f, NET_IN_CENTRA_PROXY_ATTACH& r) { f("filter", r.filter); }

static void Map(Fields f, NET_VISIT_AREA_CONDITION& r) {
  f("AreaName", r.AreaName);
  f("IntervieweeID", r.IntervieweeID);
}
static void Map(Fields f, NET_VISITOR_LIST_CONDITION& r) {
  f("LogicType", r.LogicType);
  f("PageSize", r.PageSize);
  f("PageNum", r.PageNum);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("IntervieweeName", r.IntervieweeName);
  f("IntervieweeID", r.IntervieweeID);
  f("VisitorName", r.VisitorName);
  f("PhoneNo", r.PhoneNo);
  f("Status", r.Status, r.StatusNum);
  f("IntervieweeWorkNo", r.IntervieweeWorkNo);
  f("Department", r.Department);
  f("CertificateNumber", r.CertificateNumber);
  f("StartTimeRealUTC", r.StartTimeRealUTC);
  f("EndTimeRealUTC", r.EndTimeRealUTC);
}
static void Map(Fields f, NET_CB_CENTRA_PROXY_DETAIL_INFO& r) {
  f("TransMethod", r.TransMethod);
  f("Visitor", r.Visitor);
  f(f.has("Interviewee") ? "Interviewee" : "Interviewees", r.Interviewee);  // reads a single person under either name
  f("VisitAreaCondition", r.VisitAreaCondition);
  f("VisitorListCondition", r.VisitorListCondition);
}

bool Map(Fields f, NET_CB_CENTRA_PROXY_ACTION_INFO& r) {
  f("Action", r.Action);
  f("TransID", r.TransID);
  f("DstDevCallNo", r.DstDevCallNo);
  f["RemoteOpenDoor"]("DoorChannel", r.DoorChannel);
  f("DetailInfo", r.DetailInfo);
  if (!r.DetailInfo) {
    LOG(LogInfo, "NEW NET_CENTRA_PROXY_DETAIL_INFO failed");
    return false;
  }
  f("DetailInfo", r.DetailInfoEx);
  if (!r.DetailInfoEx) {
    LOG(LogInfo, "NEW NET_CB_CENTRA_PROXY_DETAIL_INFO failed");
    return false;
  }
  return true;
}

}  // namespace Quorin
