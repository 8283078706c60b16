#include "zqprotocolstack/alarm/alarm_users.h"

#include "Utils/log.h"
#include "zqprotocolstack/alarm/alarm_region.h"

namespace Quorin {

constexpr Names AlarmUserStatusNames = Names(",NotPresent,Inactivated,Activated").orMinusOne();
constexpr Names AlarmUserTypeNames = Names(",Keypad,ICCard,RemoteControl,Mobile,Key").orMinusOne();

void Map(Fields f, NET_ALARM_USER_INFO& r) {
  f.preserve(r.pstuCredentials);
  f.wholeOrEmpty("Id", r.szId);
  f("Status", r.emStatus, AlarmUserStatusNames);
  f("Name", r.szName);
  f.wholeOrEmpty("Password", r.szPassword);
  f("AuthorityList", r.emAuthority, r.nAuthorityNum, AlarmUserRightNames);
  f("Group", r.emGroup, Names(",Admin,Installer,Manufacturer,Operator").orMinusOne());
  f("Reserved", r.bReserved);
  f("UserType", r.emUserType, AlarmUserTypeNames);
  f("Interval", r.nInterval);
  const bool isLimited = IsSet(r.stuAccessAllowTime[0]) || IsSet(r.stuAccessAllowTime[1]);
  if (f.reading() || isLimited) f.all("AccessAllowTime", r.stuAccessAllowTime);
  f("Memo", r.szMemo);
  f("SubSystems", r.nSubSystem, r.nSubSystemNum);
  f("Zones", r.nZone, r.nZoneNum);
  const Fields arming = f["OneClickArming"];
  arming("Enable", r.bOneClickArming);
  arming("Function", r.nFunction);
  arming("TriggerOption", r.emTriggerOption, Names(",Impulse,Bistable").orMinusOne());
  arming("ArmProfile", r.emArmProfile, Names(EM_ARM_PROFILE).orMinusOne());
  arming("ArmMode", r.emArmMode, Names(EM_ALARM_REGION_ARM_MODE).orMinusOne());
  if (!r.pstuCredentials) return;
  f("DuressPassword", r.pstuCredentials->szDuressPassword);
  f("Card", r.pstuCredentials->szCard, r.pstuCredentials->nCardNum);
}
void Map(Fields f, NET_ALARM_USER_LIST& r) {
  for (NET_ALARM_USER_INFO& user : r.stuUser) f.preserve(user.pstuCredentials);
  f("UserInfos", r.stuUser, r.nUserNum);
}

void Map(Fields f, NET_IN_ALARM_USER_CONDITION& r) {
  f["Condition"]("UserType", r.emUserType, AlarmUserTypeNames.writeEmptyNames());
  f["Condition"]("Status", r.emStatus, AlarmUserStatusNames.writeEmptyNames());
}
void Map(Fields f, NET_IN_ALARM_USER_ID& r) { f("UserId", r.szUserId); }
void Map(Fields f, NET_ALARM_USER& r) { f("UserInfo", r.stuUserInfo); }
void Map(Fields f, NET_IN_MODIFY_ALARM_USER& r) {
  f("UserId", r.szUserId);
  f("UserInfo", r.stuUserInfo);
}
void Map(Fields f, NET_IN_MODIFY_ALARM_USER_PASSWORD& r) {
  f("UserId", r.szUserId);
  f("OldPassword", r.szOldPassword);
  f("NewPassword", r.szNewPassword);
}

static bool HasMessage(const int32_t* message) {
  if (!message) LOG(LogInfo, "pMessage is null");
  return message;
}
bool Map(Fields f, NET_IN_TRANSMIT_CMD& r) {
  f("channel", r.channel);
  f("hannel", r.hannel);
  f("reply", r.reply);
  f("message", r.pMessage, r.nMessageNum);
  return HasMessage(r.pMessage);
}
bool Map(Fields f, NET_OUT_TRANSMIT_CMD& r) {
  f.preserve(r.nMaxMessageNum, r.pMessage);
  f("channel", r.channel);
  f("hannel", r.hannel);
  if (!HasMessage(r.pMessage)) return false;
  f.callersArray("message", r.pMessage, r.nMaxMessageNum, r.nRetMessageNum);
  return true;
}

void Map(Fields f, NET_IN_SIA_MANUAL_TEST& r) {
  f["Info"]("TestID", r.nTestID);
  f["Info"]("Channel", r.nChannel);
}
void Map(Fields f, NET_OUT_SIA_MANUAL_TEST& r) { f["Info"]("TestResult", r.nTestResult); }

}  // namespace Quorin
