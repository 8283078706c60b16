// The accessories that are paired with an alarm hub over its low-rate wireless network.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names AccessoryKindNames =
    ",KeyBoard,Defence,RemoteControl,Magnetomer,AlarmBell,Switcher,SmartLock,WirelessRepeater";
inline constexpr Names AccessorySenseNames =
    Names(
        ",DoorMagnetism,GasSensor,CurtainSensor,MobileSensor,PassiveInfrared,UrgencyButton,SmokingSensor,DoubleMethod,"
        "WaterSensor,ThreeMethod")
        .orMinusOne();

struct NET_CODEID_INFO {
  uint32_t dwSize;
  uint64_t ID;
  int32_t Type;  // code of AccessoryKindNames
  char User[8];
  ExactBool Enable;
  char Name[64];
  int32_t Channel;
  int32_t Mode;         // 1 normal, 2 polling; 0 if missing, -1 any other
  int32_t SenseMethod;  // code of AccessorySenseNames; 0 if missing, -1 any other
  char SN[32];
  uint32_t TaskID;
  char RoomNo[64];
  uint32_t MaxFingerprints, MaxCards, MaxPwd;
  char RandSalt[128];
};
static_assert(sizeof(NET_CODEID_INFO) == 352);
void Map(Fields f, NET_CODEID_INFO& r);

struct NET_IN_ATTACH_LOWRATEWPAN {  // for the caller's own use: CReqLowRateWPANAttach doesn't need it
  uint32_t dwSize;
  uint64_t Callback, User;
};
static_assert(sizeof(NET_IN_ATTACH_LOWRATEWPAN) == 24);

struct NET_IN_GET_CODEID_LIST {
  uint32_t dwSize;
  int32_t startIndex, num;
  int32_t infoNum;  // how many accessories the device sent in its reply
  uint64_t Reserved;
};
static_assert(sizeof(NET_IN_GET_CODEID_LIST) == 24);
void Map(Fields f, NET_IN_GET_CODEID_LIST& r);

struct NET_OUT_GET_CODEID_NUM {
  uint32_t dwSize;
  int32_t totalNum;
};
static_assert(sizeof(NET_OUT_GET_CODEID_NUM) == 8);
void Map(Fields f, NET_OUT_GET_CODEID_NUM& r);

struct NET_IN_ADD_CODEID {
  uint32_t dwSize;
  NET_CODEID_INFO info;
};
static_assert(sizeof(NET_IN_ADD_CODEID) == 360);
void Map(Fields f, NET_IN_ADD_CODEID& r);
struct NET_IN_MODIFY_CODEID {
  uint32_t dwSize;
  NET_CODEID_INFO info;
};
static_assert(sizeof(NET_IN_MODIFY_CODEID) == 360);
void Map(Fields f, NET_IN_MODIFY_CODEID& r);

struct NET_IN_REMOVE_CODEID {
  uint32_t dwSize;
  uint64_t ID;
  char SN[32];
};
static_assert(sizeof(NET_IN_REMOVE_CODEID) == 48);
void Map(Fields f, NET_IN_REMOVE_CODEID& r);

struct NET_ACCESSORY_STATUS {
  char SN[32];
  uint32_t Percent;
  float Volt;
  uint32_t Intensity, Signal;
  int32_t Tamper, DoorState;  // 1 on, 2 off
  char Name[32];
  int32_t Online;      // 0 to 2; 0 any other or missing
  int32_t AlarmState;  // 0 or 1; -1 any other or missing
  char Version[16];
};
static_assert(sizeof(NET_ACCESSORY_STATUS) == 112);
struct NET_GET_ACCESSORY_STATUS {  // SN belongs to the request, Status to the reply
  uint32_t dwSize;
  int32_t SNNum;
  char SN[56][32];
  int32_t StatusNum;
  NET_ACCESSORY_STATUS Status[56];
};
static_assert(sizeof(NET_GET_ACCESSORY_STATUS) == 8076);
bool Map(Fields f, NET_GET_ACCESSORY_STATUS& r);

struct NET_IN_LOWRATEWPAN_SET_WORK_MODE {
  uint32_t dwSize;
  int32_t mode;
};
static_assert(sizeof(NET_IN_LOWRATEWPAN_SET_WORK_MODE) == 8);
void Map(Fields f, NET_IN_LOWRATEWPAN_SET_WORK_MODE& r);

struct NET_IN_LOWRATEWPAN_SET_POWER {
  uint32_t dwSize;
  int32_t power;
  char SN[32];
};
static_assert(sizeof(NET_IN_LOWRATEWPAN_SET_POWER) == 40);
void Map(Fields f, NET_IN_LOWRATEWPAN_SET_POWER& r);

struct NET_ACCESSORY_SIGNAL_LIST {
  uint32_t dwSize;
  int32_t infoNum;
  struct Item {
    char SN[32];
    uint32_t Signal;
    uint8_t Reserved[512];
  } info[80];
};
void Map(Fields f, NET_ACCESSORY_SIGNAL_LIST& r);

struct CReqLowRateWPANInstance : Instance<"LowRateWPAN.factory.instance"> {};
struct CReqLowRateWPANDestroy : Order<"LowRateWPAN.destroy"> {};

// CReqLowRateWPANNotify reads the notifications of this subscription.
struct CReqLowRateWPANAttach : Request<"LowRateWPAN.attach", NoRecord, One<"SID", uint32_t>> {
  CReqLowRateWPANAttach() { m_emProc = Proc::Session; }

 protected:
  bool ParseResult(const Json::Value& root) override;
};
// Reads a notification about an accessory. GetResult returns 0 after success, and 1 if the accessory is paired already.
struct CReqLowRateWPANNotify : Request<"client.notifyLowRateWPAN", NoRecord, NET_CODEID_INFO> {
  CReqLowRateWPANNotify() { m_nResult = 2; }

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqLowRateWPANDetach : Detach<"LowRateWPAN.detach", One<"SID">, Proc::Session> {};

// m_stuOut gets at most m_stuIn.num accessories, even if the device sends more.
struct CReqLowRateWPANCodeIDList
    : Request<"LowRateWPAN.getCodeIDList", NET_IN_GET_CODEID_LIST, List<"info", NET_CODEID_INFO>> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqLowRateWPANCodeIDNum : Request<"LowRateWPAN.getCodeIDNum", NoRecord, NET_OUT_GET_CODEID_NUM> {};
struct CReqLowRateWPANAdd : Request<"LowRateWPAN.add", NET_IN_ADD_CODEID> {};
struct CReqLowRateWPANModify : Request<"LowRateWPAN.modify", NET_IN_MODIFY_CODEID> {};
struct CReqLowRateWPANRemove : Request<"LowRateWPAN.remove", NET_IN_REMOVE_CODEID> {};
struct CReqLowRateWPANRemoveAll : Request<"LowRateWPAN.removeAll"> {};
struct CReqLowRateWPANAccessoryStatus
    : Request<"LowRateWPAN.getAccessoryStatus", NET_GET_ACCESSORY_STATUS, NET_GET_ACCESSORY_STATUS> {};
struct CReqLowRateWPANSetWorkMode : Request<"LowRateWPAN.setWorkMode", NET_IN_LOWRATEWPAN_SET_WORK_MODE> {};
struct CReqSetLowRateWPANPower : Order<"LowRateWPAN.setPower", NET_IN_LOWRATEWPAN_SET_POWER> {};

}  // namespace Quorin
