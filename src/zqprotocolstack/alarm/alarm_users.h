// The users of an alarm panel, and two test requests.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names AlarmUserRightNames =
    Names(
        ",Arming,ForceArming,Disarm,Bypass,PermanentBypass,AlarmConfirm,QueryLog,DebugMode,Upgrade,SystemConfig,"
        "UserManagement")
        .orMinusOne();

struct NET_ALARM_USER_CREDENTIALS {
  char szDuressPassword[64], szCard[64][32];
  int32_t nCardNum;
};
struct NET_ALARM_USER_INFO {  // codes are 0 if missing, and -1 for an unknown name
  char szId[32];
  int32_t emStatus;  // 1 not present, 2 inactivated, 3 activated
  char szName[64], szPassword[64];
  int32_t nAuthorityNum;
  int32_t emAuthority[32];  // codes of AlarmUserRightNames
  int32_t emGroup;          // 1 admin, 2 installer, 3 manufacturer, 4 operator
  Bool bReserved;
  int32_t emUserType;  // 1 keypad, 2 IC card, 3 remote control, 4 mobile, 5 key
  uint32_t nInterval;
  DateTime stuAccessAllowTime[2];  // from, until
  char szMemo[32];
  int32_t nSubSystemNum, nSubSystem[64];
  int32_t nZoneNum, nZone[256];
  Bool bOneClickArming;
  int32_t nFunction;
  int32_t emTriggerOption;          // 1 impulse, 2 bistable
  int32_t emArmProfile, emArmMode;  // codes of EM_ARM_PROFILE and EM_ALARM_REGION_ARM_MODE (alarm_region.h)
  uint8_t Reserved1[260];
  NET_ALARM_USER_CREDENTIALS* pstuCredentials;  // the caller's record; may be null
  uint8_t Reserved2[248];
};
static_assert(sizeof(NET_ALARM_USER_INFO) == 2216);
void Map(Fields f, NET_ALARM_USER_INFO& r);

struct NET_ALARM_USER_LIST {
  uint32_t dwSize;
  int32_t nUserNum;
  NET_ALARM_USER_INFO stuUser[512];
};
void Map(Fields f, NET_ALARM_USER_LIST& r);

struct NET_IN_ALARM_USER_CONDITION {
  uint32_t dwSize;
  int32_t emUserType, emStatus;  // codes as in NET_ALARM_USER_INFO; 0 is written as ""
};
static_assert(sizeof(NET_IN_ALARM_USER_CONDITION) == 12);
void Map(Fields f, NET_IN_ALARM_USER_CONDITION& r);

struct NET_IN_ALARM_USER_ID {
  uint32_t dwSize;
  char szUserId[64];
};
static_assert(sizeof(NET_IN_ALARM_USER_ID) == 68);
void Map(Fields f, NET_IN_ALARM_USER_ID& r);

struct NET_ALARM_USER {
  uint32_t dwSize;
  NET_ALARM_USER_INFO stuUserInfo;
};
void Map(Fields f, NET_ALARM_USER& r);

struct NET_IN_MODIFY_ALARM_USER {
  uint32_t dwSize;
  char szUserId[64];
  NET_ALARM_USER_INFO stuUserInfo;
};
void Map(Fields f, NET_IN_MODIFY_ALARM_USER& r);

struct NET_IN_MODIFY_ALARM_USER_PASSWORD {
  uint32_t dwSize;
  char szUserId[64], szOldPassword[64], szNewPassword[64];
};
static_assert(sizeof(NET_IN_MODIFY_ALARM_USER_PASSWORD) == 196);
void Map(Fields f, NET_IN_MODIFY_ALARM_USER_PASSWORD& r);

struct CGetAlarmUserInfoAll : Request<"AlarmUserManager.getUserInfoAll", NoRecord, CallersRecord<NET_ALARM_USER_LIST>> {
};
struct ReqGetAlarmUserInfoByCondition : Request<"AlarmUserManager.getUserInfoByCondition", NET_IN_ALARM_USER_CONDITION,
                                                CallersRecord<NET_ALARM_USER_LIST>> {};
struct CGetAlarmUserInfo
    : Request<"AlarmUserManager.getUserInfo", NET_IN_ALARM_USER_ID, CallersRecord<NET_ALARM_USER>> {};
struct CReqAddAlarmUser : Request<"AlarmUserManager.addUser", CallersRecord<NET_ALARM_USER>> {};
struct CReqModifyAlarmUser : Request<"AlarmUserManager.modifyUser", CallersRecord<NET_IN_MODIFY_ALARM_USER>> {};
struct CReqModifyAlarmUserPassword : Request<"AlarmUserManager.modifyPassword", NET_IN_MODIFY_ALARM_USER_PASSWORD> {};
struct CReqDeleteAlarmUser : Request<"AlarmUserManager.deleteUser", NET_IN_ALARM_USER_ID> {};

// ---- tests ----

struct NET_IN_TRANSMIT_CMD {
  uint32_t dwSize;
  int32_t channel, hannel;
  Bool reply;
  CountOrNone nMessageNum;
  int32_t* pMessage;  // the caller's array; must not be null
};
static_assert(sizeof(NET_IN_TRANSMIT_CMD) == 32);
bool Map(Fields f, NET_IN_TRANSMIT_CMD& r);
struct NET_OUT_TRANSMIT_CMD {
  uint32_t dwSize;
  int32_t channel, hannel, nRetMessageNum, nMaxMessageNum;
  int32_t* pMessage;  // the caller's array, with `nMaxMessageNum` elements; must not be null
};
bool Map(Fields f, NET_OUT_TRANSMIT_CMD& r);

struct NET_IN_SIA_MANUAL_TEST {
  uint32_t dwSize, nTestID, nChannel;
};
static_assert(sizeof(NET_IN_SIA_MANUAL_TEST) == 12);
void Map(Fields f, NET_IN_SIA_MANUAL_TEST& r);
struct NET_OUT_SIA_MANUAL_TEST {
  uint32_t dwSize;
  int32_t nTestResult;
};
static_assert(sizeof(NET_OUT_SIA_MANUAL_TEST) == 8);
void Map(Fields f, NET_OUT_SIA_MANUAL_TEST& r);

struct CReqTransmitCmd : Request<"RPCTest.TransmitCmd", NET_IN_TRANSMIT_CMD, CallersRecord<NET_OUT_TRANSMIT_CMD>> {};
struct CReqManualTest : Request<"SIA.manualTest", NET_IN_SIA_MANUAL_TEST, NET_OUT_SIA_MANUAL_TEST> {};

}  // namespace Quorin
