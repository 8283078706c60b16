// Requests for the areas and zones of an alarm control panel: they arm and disarm areas and zones, bypass zones, read
// these modes, list the zones of an area, and read what the panel supports.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names EM_ALARM_REGION_ARM_MODE = ",T,p1,p2,P,t,D";
inline constexpr Names EM_ARM_TRIGGER_MODE =
    ",Keypad,RemoteControl,User,Local,Timer,Key,Remote,QMS,ZAZAVE,TAVI,Platform";
inline constexpr Names EM_ARM_PROFILE = ",Outdoor,AtHome,Whole,RightNow,Auto,Force,Custom,Sleeping";

// Some of these records have a list twice: as a short array, and as a longer one whose name ends in Ex. Reading fills
// both. Both are written to the same JSON member, so the caller should fill only one of them.

struct NET_ALARM_REGION_PARTIAL_ARM {
  Bool bEnable;
  int32_t nIndex;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_ALARM_REGION_PARTIAL_ARM) == 72);

struct NET_ALARM_REGION_SIM_CARD {
  int32_t nIndex;
  Bool bEnable;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_ALARM_REGION_SIM_CARD) == 72);

struct NET_OUT_GET_ALARM_REGION_CAPS {
  uint32_t dwSize;
  int32_t nSirenNum, nAlarmInNum, nAlarmOutNum, nRemoteControlNum, nICCardNum, nKeypadNum, nTelephoneNumberNum;
  int32_t nKeypadUserCount, nAlarmAreaNum;
  Bool bSupportOneClickArmMode, bSupportDefenceArmMode, bSupportArmProfile, bOutDoor, bAtHome, bTotalArm;
  int32_t nPartialArmNum;
  NET_ALARM_REGION_PARTIAL_ARM stuPartialArm[4];
  Bool bDisArm;
  uint8_t Reserved[516];
  int32_t nZoneModeNum, emZoneMode[16];  // 1 off, 2 active, 3 bypassed, 4 isolated, 5 test
  Bool bSupportAlarmClear;
  int32_t nNetworkUserCount, nSIMCardNum;
  NET_ALARM_REGION_SIM_CARD stuSIMCard[8];
};
static_assert(sizeof(NET_OUT_GET_ALARM_REGION_CAPS) == 1532);
void Map(Fields f, NET_OUT_GET_ALARM_REGION_CAPS& r);

struct NET_ALARM_REGION_ARM_MODE_INFO {
  int32_t emArmMode;  // code of EM_ALARM_REGION_ARM_MODE
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_ARM_MODE_INFO) == 1028);

struct NET_OUT_GET_ALARM_REGION_ARM_MODE {
  uint32_t dwSize;
  int32_t nArmModeNum;
  NET_ALARM_REGION_ARM_MODE_INFO stuArmMode[8];
  int32_t nArmModeNumEx;
  NET_ALARM_REGION_ARM_MODE_INFO stuArmModeEx[64];
};
static_assert(sizeof(NET_OUT_GET_ALARM_REGION_ARM_MODE) == 74028);
void Map(Fields f, NET_OUT_GET_ALARM_REGION_ARM_MODE& r);

struct NET_IN_SET_ALARM_REGION_ARM_MODE {
  uint32_t dwSize;
  int32_t emArmMode;  // code of EM_ALARM_REGION_ARM_MODE
  char szPwd[256];
  int32_t nAreaNum, anArea[8];
  int32_t emProfile;      // code of EM_ARM_PROFILE
  int32_t emTriggerMode;  // code of EM_ARM_TRIGGER_MODE
  int32_t nID;
  char szName[64], szClientAddress[324];
  int32_t nAreaNumEx, anAreaEx[64];
};
static_assert(sizeof(NET_IN_SET_ALARM_REGION_ARM_MODE) == 960);
void Map(Fields f, NET_IN_SET_ALARM_REGION_ARM_MODE& r);

struct NET_ALARM_REGION_ARM_DETAIL {
  int32_t nArea, nAlarmSourceNum, anAlarmSource[72];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_ARM_DETAIL) == 1320);

struct NET_ALARM_REGION_ZONE_ABNORMAL {
  int32_t nIndex;
  char szName[32], szReason[32];
  uint8_t Reserved[188];
};
static_assert(sizeof(NET_ALARM_REGION_ZONE_ABNORMAL) == 256);

struct NET_ALARM_REGION_AREA_ABNORMAL {
  int32_t nArea, nAlarmSourceNum, anAlarmSource[256], nZoneAbnormalNum;
  NET_ALARM_REGION_ZONE_ABNORMAL stuZoneAbnormal[1024];
};
static_assert(sizeof(NET_ALARM_REGION_AREA_ABNORMAL) == 263180);

struct NET_ALARM_REGION_DEVICE_FAULT {
  char szName[32], szReason[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_ALARM_REGION_DEVICE_FAULT) == 576);

struct NET_OUT_SET_ALARM_REGION_ARM_MODE {
  uint32_t dwSize;
  int32_t nArmResult, nDetailNum;
  NET_ALARM_REGION_ARM_DETAIL stuDetail[8];
  // Before each request, the caller sets nAreaAbnormalNum to the capacity of pstuAreaAbnormal, of which at most 64
  // elements are used. If the device accepts, the reply sets nAreaAbnormalNum to the number of areas in
  // pstuAreaAbnormal.
  int32_t nAreaAbnormalNum;
  NET_ALARM_REGION_AREA_ABNORMAL* pstuAreaAbnormal;  // the caller's array
  int32_t nDeviceFaultNum;
  NET_ALARM_REGION_DEVICE_FAULT stuDeviceFault[256];
};
static_assert(sizeof(NET_OUT_SET_ALARM_REGION_ARM_MODE) == 158048);
void Map(Fields f, NET_OUT_SET_ALARM_REGION_ARM_MODE& r);

struct NET_IN_SET_ALARM_REGION_BYPASS_MODE {
  uint32_t dwSize;
  char szPwd[256];
  int32_t emMode;  // 1 off, 2 active, 3 bypassed, 4 isolated, 5 test
  int32_t nZoneNum, anZone[72], nZoneNumEx, anZoneEx[256];
};
static_assert(sizeof(NET_IN_SET_ALARM_REGION_BYPASS_MODE) == 1584);
void Map(Fields f, NET_IN_SET_ALARM_REGION_BYPASS_MODE& r);

struct NET_IN_GET_ALARM_REGION_BYPASS_MODE {
  uint32_t dwSize;
  int32_t nZoneNum, anZone[72], nZoneNumEx, anZoneEx[256];
};
static_assert(sizeof(NET_IN_GET_ALARM_REGION_BYPASS_MODE) == 1324);
void Map(Fields f, NET_IN_GET_ALARM_REGION_BYPASS_MODE& r);

struct NET_OUT_GET_ALARM_REGION_BYPASS_MODE {
  uint32_t dwSize;
  int32_t nModeNum, emMode[72], nModeNumEx, emModeEx[256];  // 1 off, 2 active, 3 bypassed, 4 isolated, 5 test
};
static_assert(sizeof(NET_OUT_GET_ALARM_REGION_BYPASS_MODE) == 1324);
void Map(Fields f, NET_OUT_GET_ALARM_REGION_BYPASS_MODE& r);

struct NET_IN_GET_ALARM_REGION_AREA_ZONES {
  uint32_t dwSize;
  int32_t nAreaNum, anArea[8], nAreaNumEx, anAreaEx[64];
};
static_assert(sizeof(NET_IN_GET_ALARM_REGION_AREA_ZONES) == 300);
void Map(Fields f, NET_IN_GET_ALARM_REGION_AREA_ZONES& r);

struct NET_ALARM_REGION_AREA_ZONES {
  int32_t nArea, nZoneNum, anZone[72];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_AREA_ZONES) == 1320);

struct NET_ALARM_REGION_AREA_ZONES_EX {
  int32_t nArea, nZoneNum, anZone[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_AREA_ZONES_EX) == 2056);

struct NET_ALARM_REGION_ZONE_INFO {
  int32_t nIndex;
  char szName[128];
  uint32_t bSupPartial;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_ALARM_REGION_ZONE_INFO) == 648);

struct NET_ALARM_REGION_AREA_ZONES_INFO {
  NET_ALARM_REGION_ZONE_INFO stuZoneInfo[256];
  char szAreaName[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_AREA_ZONES_INFO) == 167040);

struct NET_OUT_GET_ALARM_REGION_AREA_ZONES {
  uint32_t dwSize;
  int32_t nAreaNum;
  NET_ALARM_REGION_AREA_ZONES stuArea[8];
  int32_t nAreaNumEx;
  NET_ALARM_REGION_AREA_ZONES_EX stuAreaEx[64];
  NET_ALARM_REGION_AREA_ZONES_INFO stuAreaInfoEx[64];
};
static_assert(sizeof(NET_OUT_GET_ALARM_REGION_AREA_ZONES) == 10832716);
void Map(Fields f, NET_OUT_GET_ALARM_REGION_AREA_ZONES& r);

struct NET_IN_SET_ZONE_ARM_MODE {
  uint32_t dwSize;
  int32_t nZoneNum, anZone[256];
  char szPwd[64], szArmMode[32];
  int32_t emProfile, emTriggerMode;  // codes of EM_ARM_PROFILE and EM_ARM_TRIGGER_MODE
  char szName[64], szClientAddress[64];
  uint32_t nID;
};
void Map(Fields f, NET_IN_SET_ZONE_ARM_MODE& r);

struct NET_ZONE_ARM_ZONE_ABNORMAL {
  char szName[32], szReason[32];
  int32_t nIndex;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ZONE_ARM_ZONE_ABNORMAL) == 1088);

struct NET_ZONE_ARM_AREA_ABNORMAL {
  int32_t nArea, nAlarmSourceNum, anAlarmSource[256], nZoneAbnormalNum;
  NET_ZONE_ARM_ZONE_ABNORMAL stuZoneAbnormal[1024];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_ZONE_ARM_AREA_ABNORMAL) == 1115276);

struct NET_ZONE_ARM_DEVICE_FAULT {
  char szName[32], szReason[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ZONE_ARM_DEVICE_FAULT) == 1088);

struct NET_OUT_SET_ZONE_ARM_MODE {
  uint32_t dwSize;
  int32_t nArmResult;
  int32_t nMaxAreaAbnormalNum;  // capacity of pstuAreaAbnormal
  int32_t nDeviceFaultNum;
  int32_t nRetAreaAbnormalNum;  // how many areas the device sent, which may be more than the capacity
  uint32_t nErrorCode;
  NET_ZONE_ARM_AREA_ABNORMAL* pstuAreaAbnormal;  // the caller's array; must not be null
  NET_ZONE_ARM_DEVICE_FAULT stuDeviceFault[64];
  char szErrorMessage[256];
};
bool Map(Fields f, NET_OUT_SET_ZONE_ARM_MODE& r);

struct NET_IN_GET_ZONE_ARM_MODE {
  uint32_t dwSize;
  int32_t nZoneNum, anZone[256];
};
static_assert(sizeof(NET_IN_GET_ZONE_ARM_MODE) == 1032);
void Map(Fields f, NET_IN_GET_ZONE_ARM_MODE& r);

struct NET_OUT_GET_ZONE_ARM_MODE {
  uint32_t dwSize;
  int32_t nStateNum;
  char szState[256][32];
};
static_assert(sizeof(NET_OUT_GET_ZONE_ARM_MODE) == 8200);
void Map(Fields f, NET_OUT_GET_ZONE_ARM_MODE& r);

struct CReqGetAlarmCapsOfAlarmRegion : Request<"AlarmRegion.getCaps", NoRecord, NET_OUT_GET_ALARM_REGION_CAPS> {};
struct CReqGetArmModeOfAlarmRegion : Request<"AlarmRegion.getArmMode", NoRecord, NET_OUT_GET_ALARM_REGION_ARM_MODE> {};
struct CReqSetArmModeOfAlarmRegion
    : Request<"AlarmRegion.setArmMode", NET_IN_SET_ALARM_REGION_ARM_MODE, NET_OUT_SET_ALARM_REGION_ARM_MODE> {};
struct CReqSetBypassModeOfAlarmRegion : Order<"AlarmRegion.setBypassMode", NET_IN_SET_ALARM_REGION_BYPASS_MODE> {};
struct CReqGetBypassModeOfAlarmRegion
    : Request<"AlarmRegion.getBypassMode", NET_IN_GET_ALARM_REGION_BYPASS_MODE, NET_OUT_GET_ALARM_REGION_BYPASS_MODE> {
};
struct CReqGetAreaZonesOfAlarmRegion : Request<"AlarmRegion.getAreaZones", NET_IN_GET_ALARM_REGION_AREA_ZONES,
                                               LargeRecord<NET_OUT_GET_ALARM_REGION_AREA_ZONES>> {};
// The output is filled only when the device refuses, with the reasons that it sends.
class CSetZoneArmMode : public Request<"AlarmRegion.setZoneArmMode", CallersRecord<NET_IN_SET_ZONE_ARM_MODE>,
                                       CallersRecord<NET_OUT_SET_ZONE_ARM_MODE>> {
  bool ParseResult(const Json::Value& root) override;
};
struct CGetZoneArmMode : Request<"AlarmRegion.getZoneArmMode", CallersRecord<NET_IN_GET_ZONE_ARM_MODE>,
                                 CallersRecord<NET_OUT_GET_ZONE_ARM_MODE>> {};

}  // namespace Quorin
