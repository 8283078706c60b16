#include "zqprotocolstack/access/attendance.h"

namespace Quorin {

void Map(Fields f, NET_ATTENDANCE_USER_INFO& r) {
  f.wholeOrEmpty("UserID", r.UserID);
  f("UserName", r.UserName);
  f.wholeOrEmpty("CardNo", r.CardNo);
  f("Authority", r.Authority);
  f.wholeOrEmpty("Password", r.Password);
  f("PhotoLength", r.PhotoLength);
  f.wholeOrEmpty("ClassNumber", r.ClassNumber);
  f.wholeOrEmpty("PhoneNumber", r.PhoneNumber);
  f("CardType", r.CardType);
}

void Map(Fields f, NET_IN_ATTENDANCE_USER& r) { f("userInfo", r.User); }
void Map(Fields f, NET_IN_ATTENDANCE_USER_ID& r) { f("UserID", r.UserID); }
bool Map(Fields f, NET_OUT_ATTENDANCE_GET_USER& r) {
  if (!f.has("userInfo")) return false;
  f("userInfo", r.User);
  return true;
}

void Map(Fields f, NET_IN_ATTENDANCE_FIND_USER& r) {
  f("offset", r.Offset);
  f("count", r.Count);
}
bool Map(Fields f, NET_OUT_ATTENDANCE_FIND_USER& r) {
  f.preserve(r.UserInfos, r.MaxCount, r.Extra);
  f("total", r.Total);
  if (!f.has("userInfo") || !f["userInfo"].isArray()) return false;
  f.callersArray("userInfo", r.UserInfos, r.MaxCount, r.RetCount);
  return true;
}

void Map(Fields f, NET_IN_CHECK_REQUESTING_LEAVE& r) {
  f("UserID", r.UserID);
  f.unlessEmpty("UserName", r.UserName);
  f("Type", r.Type);
  f("ErrorCode", r.ErrorCode);
}

bool Map(Fields f, NET_ATTENDANCE_STATE& r) {
  if (!f.has("state")) return false;
  f("state", r.state);
  return true;
}
void Map(Fields f, NET_LEAVE_CHECK_RESULT& r) {
  f("Type", r.Type);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("RemainingOvertimeLimit", r.RemainingOvertimeLimit);
  f("Result", r.Result);
  f("DailyRemainingLimit", r.DailyRemainingLimit);
  f("WeeklyRemainingLimit", r.WeeklyRemainingLimit);
  f("MonthlyRemainingLimit", r.MonthlyRemainingLimit);
}

}  // namespace Quorin
