// Requests that arm and disarm a device, its subregions and its defence areas, or read the states of defence areas.
// Also helpers for other requests, such as WithPassword.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// Stores a password in the member `key` of the request's "params". Only the first maxLength characters are used. If
// asGiven is true, the function stores the password itself, otherwise its digest.
void AddPassword(Json::Value& root, Json::Name key, const char* password, size_t maxLength, bool asGiven);

// Adds a password to a request: the member pszPwd or szPwd of its record.
template <class Base> class WithPassword : public Base {
 public:
  bool m_bPwdAsGiven = false;  // true: sends the password itself; false: its digest

 protected:
  bool PacketParams(Json::Value& root) override {
    const auto& in = this->m_stuIn;
    if (!Base::PacketParams(root)) return false;
    if constexpr (requires { in.pszPwd; }) AddPassword(root, "pwd", in.pszPwd, SIZE_MAX, m_bPwdAsGiven);
    else AddPassword(root, "pwd", in.szPwd, sizeof in.szPwd, m_bPwdAsGiven);
    return true;
  }
};

// Reads a list into the caller's array, up to `capacity` elements. Sets `count` to the length of the whole list.
template <class T> void ReadCounted(Fields list, T* const& items, const int32_t& capacity, int32_t& count) {
  int32_t n = 0;
  list.callersArray(nullptr, items, capacity, n);
  count = list.isArray() ? int32_t(list.size()) : 0;
}

struct NET_IN_SET_ARM_MODE {
  uint8_t byArmMode;  // 0 disarm, 1 arm, 2 arm by force
  const char* pszPwd;
  int32_t emProfile;  // 1 outdoor, 2 at home
  const char* pszTarget;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_SET_ARM_MODE) == 48);
void Map(Fields f, NET_IN_SET_ARM_MODE& r);

struct NET_IN_SET_ARM_MODE_EX {
  uint32_t dwSize;
  int32_t emArmMode;  // 0 disarm, 1 arm, 2 arm by force
  const char* pszPwd;
  int32_t emProfile;  // 1 outdoor, 2 at home, 3 whole, 4 right now, 5 sleeping, 6 custom
  const char* pszTarget;
};
static_assert(sizeof(NET_IN_SET_ARM_MODE_EX) == 32);
void Map(Fields f, NET_IN_SET_ARM_MODE_EX& r);

struct NET_OUT_SET_ARM_MODE_EX {
  uint32_t dwSize;
  int32_t nAlarmSourceNum, anAlarmSource[256], nAlarmLinkNum, anAlarmLink[256];
};
static_assert(sizeof(NET_OUT_SET_ARM_MODE_EX) == 2060);
void Map(Fields f, NET_OUT_SET_ARM_MODE_EX& r);

struct NET_IN_SET_SUBREGION_ARM_MODE {
  uint32_t dwSize;
  int32_t nChannel;
  char szPwd[64];
  int32_t emArmMode;  // 1 arm, 2 disarm; any other is not written
};
static_assert(sizeof(NET_IN_SET_SUBREGION_ARM_MODE) == 76);
void Map(Fields f, NET_IN_SET_SUBREGION_ARM_MODE& r);

struct NET_IN_SET_DEFENCE_MODE {
  uint32_t dwSize;
  char szPwd[64];
  int32_t nChannel;
  int32_t emArmMode;  // 1 arm, 2 disarm; any other is not written
};
static_assert(sizeof(NET_IN_SET_DEFENCE_MODE) == 76);
void Map(Fields f, NET_IN_SET_DEFENCE_MODE& r);

struct NET_IN_GET_DEFENCE_STATE {
  int32_t nChannelNum, anChannel[640];
};
static_assert(sizeof(NET_IN_GET_DEFENCE_STATE) == 2564);
void Map(Fields f, NET_IN_GET_DEFENCE_STATE& r);

struct NET_OUT_GET_DEFENCE_STATE {
  int32_t nStateNum;
  int32_t emState[512];  // 1 bypass, 2 open, 3 close, 4 alarming, 5 isolated, 6 short, 7 break, 8 intruded
  int32_t Reserved[128];
};
static_assert(sizeof(NET_OUT_GET_DEFENCE_STATE) == 2564);
void Map(Fields f, NET_OUT_GET_DEFENCE_STATE& r);

struct NET_ACTIVATE_DEFENCE_AREA_INFO {
  uint32_t dwSize;
  int32_t nChannel;
  DateTime stuActivationTime;  // in local time
};
static_assert(sizeof(NET_ACTIVATE_DEFENCE_AREA_INFO) == 32);

struct NET_OUT_GET_ACTIVATE_DEFENCE_AREA {
  uint32_t dwSize;
  // The two arrays are the caller's. nMax...: capacity of the array; nRet...: how many areas the device sent, which may
  // be more.
  int32_t nMaxDefenceArea, nRetDefenceArea;
  NET_ACTIVATE_DEFENCE_AREA_INFO* pstuDefenceArea;
  int32_t nMaxExDefenceArea, nRetExDefenceArea;
  NET_ACTIVATE_DEFENCE_AREA_INFO* pstuExDefenceArea;  // the areas of extension modules
};
static_assert(sizeof(NET_OUT_GET_ACTIVATE_DEFENCE_AREA) == 40);
void Map(Fields f, NET_OUT_GET_ACTIVATE_DEFENCE_AREA& r);

struct CReqAlarmInstance : Instance<"alarm.factory.instance"> {};
using CReqSetArmModeInstance = CReqAlarmInstance;
struct CReqAlarmDestroy : Order<"alarm.destroy"> {};
class CReqSetArmModeDestroy : public Request<"alarm.destroy"> {
  bool ParseResult(const Json::Value& root) override { return ParseAnswer(root); }
};

// If m_bTarget is set, the command is for the device that pszTarget names.
template <class In, class Out = NoRecord> class ArmRequest : public WithPassword<Request<"alarm.setArmMode", In, Out>> {
 public:
  bool m_bTarget = false;

 protected:
  bool PacketParams(Json::Value& root) override;
};
struct CReqSetArmMode : ArmRequest<NET_IN_SET_ARM_MODE> {};
// This request also fails if the reply lists alarm sources or links. m_stuOut then contains them.
class CReqSetArmModeEx : public ArmRequest<NET_IN_SET_ARM_MODE_EX, NET_OUT_SET_ARM_MODE_EX> {
  bool ParseResult(const Json::Value& root) override;
};
struct CReqSetSubsystemArmMode
    : WithPassword<ReadsRefusals<"alarmSubregion.setArmMode", NET_IN_SET_SUBREGION_ARM_MODE, NET_OUT_SET_ARM_MODE_EX>> {
};
struct CReqSetDefenceArmMode : WithPassword<Order<"alarm.setDefenceMode", NET_IN_SET_DEFENCE_MODE>> {};
struct CReqGetDefenceState : Request<"alarm.getDefenceState", NET_IN_GET_DEFENCE_STATE, NET_OUT_GET_DEFENCE_STATE> {};
struct CReqAlarmGetActivateDefenceArea
    : Request<"alarm.getActivateDefenceArea", NoRecord, NET_OUT_GET_ACTIVATE_DEFENCE_AREA> {};

}  // namespace Quorin
