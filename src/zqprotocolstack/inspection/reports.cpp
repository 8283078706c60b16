#include "zqprotocolstack/inspection/reports.h"

#include <algorithm>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

static void Map(Fields f, NET_XRAY_OPERATOR_FIND_CONDITION& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("UserNameArray", r.UserNames, r.UserNameCount);
  f("GroupName", r.GroupName);
  f("UserName", r.UserName);
}
bool Map(Fields f, NET_IN_XRAY_OPERATOR_START_FIND& r) {
  f["Condition"].create();
  if (r.Type != 1) return true;
  if (r.Condition) f["Condition"]("UserLoginTimeFilter", *r.Condition);
  return r.Condition;
}

static const char* ReportOf(int32_t type) {
  static constexpr const char* Names[] = {"PictureInjectionReport", "SafetyOfficerPerformance", "SafetyOfficerCompare",
                                          "OperateLog"};
  return type >= 1 && type <= 4 ? Names[type - 1] : nullptr;
}
bool Map(Fields f, NET_IN_XRAY_TIP_REPORT_START_FIND& r) {
  f["Condition"].create();
  const char* const name = ReportOf(r.Type);
  if (!name) return true;
  if (!r.Condition) return false;
  const Fields report = f["Condition"][name];
  report("StartTime", r.Condition->StartTime);
  report("EndTime", r.Condition->EndTime);
  if (r.Type == 2) report("UserName", r.Condition->UserNames[0]);
  if (r.Type == 3) report("UserName", r.Condition->UserNames, r.Condition->UserNameCount);
  return true;
}

void Map(Fields f, NET_IN_XRAY_FIND_SET_OFFSET& r) {
  f("Token", r.Token);
  f("Offset", r.Offset);
}

void XRayReportPage::SetRequest(const RequestInfo& info, int32_t type, uint32_t token, const NET_IN_XRAY_FIND_NEXT* in,
                                NET_OUT_XRAY_FIND_NEXT* out) {
  SetRequestInfo(info);
  m_nType = type;
  m_nToken = token;
  m_pInput = in;
  m_pOutput = out;
}
bool XRayReportPage::PacketParams(Json::Value& root) {
  if (!m_pInput) return false;
  root["params"]["Token"] = m_nToken;
  root["params"]["Count"] = m_pInput->Count;
  return true;
}
bool XRayReportPage::ParseResult(const Json::Value& root) {
  if (!m_pInput || !m_pOutput || !m_pOutput->Records || !root["result"].asBool()) return false;
  m_pOutput->RetCount = 0;
  ReadRecords(root["params"]);
  return true;
}
template <class T> void XRayReportPage::Read(const Json::Value& list) {
  const Context context{true};
  const int32_t capacity = int32_t(std::min<uint32_t>(m_pInput->Count, INT32_MAX));
  Fields(list, context).callersArray(nullptr, static_cast<T*>(m_pOutput->Records), capacity, m_pOutput->RetCount);
}

static void Map(Fields f, NET_XRAY_OPERATOR_INFO& r) {
  f("UserName", r.UserName);
  f("GroupName", r.GroupName);
  f("LoginTime", r.LoginTime);
  f("LogoutTime", r.LogoutTime);
  f("LoginHour", r.LoginHour);
  f("Memo", r.Memo);
  f("Location", r.Location);
  f("SubLocation", r.SubLocation);
}
void CFindNextXRayOperator::ReadRecords(const Json::Value& params) {
  if (m_nType == 1) Read<NET_XRAY_OPERATOR_INFO>(params["Infos"]);
  else LOG(LogWarning, "WRONG FindNextXRayOperator emType:%d", m_nType);
}

static void Map(Fields f, NET_XRAY_PICTURE_INJECTION_REPORT& r) {
  f("Date", r.Date);
  f("Time", r.Time);
  f("UserName", r.UserName);
  f("Location", r.Location);
  f("SubLocation", r.SubLocation);
  f("LibName", r.LibName);
  f("PicName", r.PicName);
  f("Result", r.Result);
  f("CheckOutTime", r.CheckOutTime);
  f("CheckWrongTime", r.CheckWrongTime);
  f("UnCheckTime", r.UnCheckTime);
}
// Maps the members that both records about safety officers have.
template <class T> static void MapOfficer(Fields f, T& r) {
  f("Location", r.Location);
  f("SubLocation", r.SubLocation);
  f("PacketNum", r.PacketNum);
  f("TIPNum", r.TIPNum);
  f("CheckOut", r.CheckOut);
  f("CheckWrong", r.CheckWrong);
  f("UnCheck", r.UnCheck);
  f("CheckPercent", r.CheckPercent);
  f("WrongPercent", r.WrongPercent);
  f("CheckOutTime", r.CheckOutTime);
  f("CheckWrongTime", r.CheckWrongTime);
  f("EvaluationValue", r.EvaluationValue);
  f("AverageCheckOutTime", r.AverageCheckOutTime);
  f("AverageUnCheckTime", r.AverageUnCheckTime);
}
static void Map(Fields f, NET_XRAY_SAFETY_OFFICER_PERFORMANCE& r) {
  MapOfficer(f, r);
  f("Date", r.Date);
}
static void Map(Fields f, NET_XRAY_SAFETY_OFFICER_COMPARE& r) {
  MapOfficer(f, r);
  f("DutyMin", r.DutyMin);
  f("DutyNum", r.DutyNum);
  f("UserName", r.UserName);
}
static void Map(Fields f, NET_XRAY_OPERATE_LOG& r) {
  f("UserName", r.UserName);
  f("Location", r.Location);
  f("SubLocation", r.SubLocation);
  f("Time", r.Time);
  f("OperateType", r.OperateType);
}
void CFindNextXRayTIPSystem::ReadRecords(const Json::Value& params) {
  const char* const name = ReportOf(m_nType);
  if (!name) {
    LOG(LogWarning, "WRONG FindNextXRayTIPSystem emType:%d", m_nType);
    return;
  }
  const Json::Value& list = params["info"][0]["Summary"][name];
  if (m_nType == 1) Read<NET_XRAY_PICTURE_INJECTION_REPORT>(list);
  else if (m_nType == 2) Read<NET_XRAY_SAFETY_OFFICER_PERFORMANCE>(list);
  else if (m_nType == 3) Read<NET_XRAY_SAFETY_OFFICER_COMPARE>(list);
  else Read<NET_XRAY_OPERATE_LOG>(list);
}

}  // namespace Quorin
