#include "zqprotocolstack/alarm/alarm_region.h"

#include "Json/value.h"
#include "Utils/log.h"
#include "zqprotocolstack/alarm/arming.h"

namespace Quorin {

constexpr Names EM_ALARM_ZONE_MODE = ",Off,Active,Bypassed,Isolated,Test";

static void Map(Fields f, NET_ALARM_REGION_PARTIAL_ARM& r) {
  f("Enable", r.bEnable);
  f("Index", r.nIndex);
}
static void Map(Fields f, NET_ALARM_REGION_SIM_CARD& r) {
  f("Index", r.nIndex);
  f("Enable", r.bEnable);
}
void Map(Fields params, NET_OUT_GET_ALARM_REGION_CAPS& r) {
  const Fields f = params["caps"];
  f("Siren", r.nSirenNum);
  f("AlarmIn", r.nAlarmInNum);
  f("AlarmOut", r.nAlarmOutNum);
  f("RemoteControl", r.nRemoteControlNum);
  f("ICCard", r.nICCardNum);
  f("Keypad", r.nKeypadNum);
  f("TelephoneNumber", r.nTelephoneNumberNum);
  f("KeypadUserCount", r.nKeypadUserCount);
  f("AlarmAreas", r.nAlarmAreaNum);
  f("SupportOneClickArmMode", r.bSupportOneClickArmMode);
  f("SupportDefenceArmMode", r.bSupportDefenceArmMode);
  f("SupportArmProfile", r.bSupportArmProfile);
  const Fields mode = f["AreaArmMode"];
  mode("OutDoor", r.bOutDoor);
  mode("AtHome", r.bAtHome);
  mode("TotalArm", r.bTotalArm);
  mode("PartialArm", r.stuPartialArm, r.nPartialArmNum);
  mode("DisArm", r.bDisArm);
  f("ZoneMode", r.emZoneMode, r.nZoneModeNum, EM_ALARM_ZONE_MODE);
  f("SupportAlarmClear", r.bSupportAlarmClear);
  f("NetworkUserCount", r.nNetworkUserCount);
  f("SupportMultiSIMCards", r.stuSIMCard, r.nSIMCardNum);
}

static void Map(Fields f, NET_ALARM_REGION_ARM_MODE_INFO& r) { f("Mode", r.emArmMode, EM_ALARM_REGION_ARM_MODE); }
void Map(Fields f, NET_OUT_GET_ALARM_REGION_ARM_MODE& r) {
  f("armMode", r.stuArmMode, r.nArmModeNum);
  f("armMode", r.stuArmModeEx, r.nArmModeNumEx);
}

void Map(Fields f, NET_IN_SET_ALARM_REGION_ARM_MODE& r) {
  f("pwd", r.szPwd);
  f("mode", r.emArmMode, EM_ALARM_REGION_ARM_MODE);
  f("areas", r.anArea, r.nAreaNum);
  f("areas", r.anAreaEx, r.nAreaNumEx);
  const Fields options = f["detail"]["armOptions"];
  options("profile", r.emProfile, EM_ARM_PROFILE);
  options("triggerMode", r.emTriggerMode, EM_ARM_TRIGGER_MODE);
  options("id", r.nID);
  options("name", r.szName);
  options("clientAddress", r.szClientAddress);
}

static void Map(Fields f, NET_ALARM_REGION_ARM_DETAIL& r) {
  f("Area", r.nArea);
  f("AlarmSource", r.anAlarmSource, r.nAlarmSourceNum);
}
template <class Fault> static void MapFault(Fields f, Fault& r) {
  f("Name", r.szName);
  f("Reason", r.szReason);
}
template <class Zone> static void MapZone(Fields f, Zone& r) {
  MapFault(f, r);
  f("Index", r.nIndex);
}
template <class Area> static void MapArea(Fields f, Area& r) {
  f("Area", r.nArea);
  f("AlarmSource", r.anAlarmSource, r.nAlarmSourceNum);
  f("ZoneAbnormal", r.stuZoneAbnormal, r.nZoneAbnormalNum);
}
static void Map(Fields f, NET_ALARM_REGION_DEVICE_FAULT& r) { MapFault(f, r); }
static void Map(Fields f, NET_ALARM_REGION_ZONE_ABNORMAL& r) { MapZone(f, r); }
static void Map(Fields f, NET_ALARM_REGION_AREA_ABNORMAL& r) { MapArea(f, r); }
void Map(Fields f, NET_OUT_SET_ALARM_REGION_ARM_MODE& r) {
  f.preserve(r.nAreaAbnormalNum);
  f("armResult", r.nArmResult);
  f("detail", r.stuDetail, r.nDetailNum);
  f.callersArray("detail", r.pstuAreaAbnormal, r.nAreaAbnormalNum < 64 ? r.nAreaAbnormalNum : 64, r.nAreaAbnormalNum);
  f("DeviceFault", r.stuDeviceFault, r.nDeviceFaultNum);
}

void Map(Fields f, NET_IN_SET_ALARM_REGION_BYPASS_MODE& r) {
  f("pwd", r.szPwd);
  f("mode", r.emMode, EM_ALARM_ZONE_MODE);
  f("zones", r.anZone, r.nZoneNum);
  f("zones", r.anZoneEx, r.nZoneNumEx);
}
void Map(Fields f, NET_IN_GET_ALARM_REGION_BYPASS_MODE& r) {
  f("zones", r.anZone, r.nZoneNum);
  f("zones", r.anZoneEx, r.nZoneNumEx);
}
void Map(Fields f, NET_OUT_GET_ALARM_REGION_BYPASS_MODE& r) {
  f("modes", r.emMode, r.nModeNum, EM_ALARM_ZONE_MODE);
  f("modes", r.emModeEx, r.nModeNumEx, EM_ALARM_ZONE_MODE);
}

void Map(Fields f, NET_IN_GET_ALARM_REGION_AREA_ZONES& r) {
  f("areas", r.anArea, r.nAreaNum);
  f("areas", r.anAreaEx, r.nAreaNumEx);
}
static void Map(Fields f, NET_ALARM_REGION_AREA_ZONES& r) {
  f("Area", r.nArea);
  f("Zones", r.anZone, r.nZoneNum);
}
static void Map(Fields f, NET_ALARM_REGION_AREA_ZONES_EX& r) {
  f("Area", r.nArea);
  f("Zones", r.anZone, r.nZoneNum);
}
static void Map(Fields f, NET_ALARM_REGION_ZONE_INFO& r) {
  f("Index", r.nIndex);
  f("Name", r.szName);
  f("SupPartial", r.bSupPartial);
}
static void Map(Fields f, NET_ALARM_REGION_AREA_ZONES_INFO& r) {
  const Fields zones = f["ZonesInfo"];
  for (int i = 0; i < 256 && i < int(f["Zones"].size()); ++i) Map(zones[i], r.stuZoneInfo[i]);
  f("AreaName", r.szAreaName);
}
void Map(Fields f, NET_OUT_GET_ALARM_REGION_AREA_ZONES& r) {
  f("info", r.stuArea, r.nAreaNum);
  f("info", r.stuAreaEx, r.nAreaNumEx);
  f.all("info", r.stuAreaInfoEx);
}

void Map(Fields f, NET_IN_SET_ZONE_ARM_MODE& r) {
  f("Zones", r.anZone, r.nZoneNum);
  f("Pwd", r.szPwd);
  f("ArmMode", r.szArmMode);
  const Fields options = f["Detail"]["ArmOptions"];
  options("ID", r.nID);
  options("Name", r.szName);
  options("ClientAddress", r.szClientAddress);
  options("Profile", r.emProfile, EM_ARM_PROFILE);
  options("TriggerMode", r.emTriggerMode, EM_ARM_TRIGGER_MODE);
}
static void Map(Fields f, NET_ZONE_ARM_DEVICE_FAULT& r) { MapFault(f, r); }
static void Map(Fields f, NET_ZONE_ARM_ZONE_ABNORMAL& r) { MapZone(f, r); }
static void Map(Fields f, NET_ZONE_ARM_AREA_ABNORMAL& r) { MapArea(f, r); }
bool Map(Fields f, NET_OUT_SET_ZONE_ARM_MODE& r) {
  f.preserve(r.nMaxAreaAbnormalNum, r.pstuAreaAbnormal);
  if (!r.pstuAreaAbnormal) {
    LOG(LogInfo, "m_pstuOut->pstuAreaAbnormal is NULL");
    return false;
  }
  f("code", r.nErrorCode);
  f("message", r.szErrorMessage);
  const Fields detail = f["detail"];
  detail("ArmResult", r.nArmResult);
  ReadCounted(detail["AreaAbnormal"], r.pstuAreaAbnormal, r.nMaxAreaAbnormalNum, r.nRetAreaAbnormalNum);
  detail("DeviceFault", r.stuDeviceFault, r.nDeviceFaultNum);
  return true;
}
bool CSetZoneArmMode::ParseResult(const Json::Value& root) {
  if (root["result"].isNull() || !m_stuOut.record) return false;
  return root["result"].asBool() || m_out.read(root["error"], m_arena);
}

void Map(Fields f, NET_IN_GET_ZONE_ARM_MODE& r) { f("Zones", r.anZone, r.nZoneNum); }
void Map(Fields f, NET_OUT_GET_ZONE_ARM_MODE& r) { f("State", r.szState, r.nStateNum); }

}  // namespace Quorin
