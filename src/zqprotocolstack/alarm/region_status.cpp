#include "zqprotocolstack/alarm/region_status.h"

#include "Utils/log.h"

namespace Quorin {

constexpr Names EM_ALARM_REGION_OUTPUT_TYPE = ",Siren,AlarmOut";
constexpr Names EM_ALARM_REGION_CHANNEL_TYPE = ",All,AlarmIn,AlarmOut,Siren";
constexpr Names EM_ALARM_REGION_ACCESSORY_TYPE = ",Keypad,MBUSExpansionModule,RS485ExpansionModule,MBUSMotherBoard";

void Map(Fields f, NET_OUT_GET_ALARM_REGION_SLOTS& r) {
  f("Local", r.nLocal);
  f("Wired", r.nWired);
  f("Wireless", r.nWireless);
}

void Map(Fields f, NET_OUT_GET_ZONE_CONNECTION_STATUS& r) {
  f("state", r.abyState, r.nStateNum);
  for (int i = 0; i < r.nStateNum; ++i) r.abyState[i] = f["state"][i].asInt() == 1;
  f("state", r.abStateEx, r.nStateNumEx);
}

void Map(Fields f, NET_IN_GET_AREAS_STATUS& r) { f("type", r.emType, ",Active,Open"); }
static void Map(Fields f, NET_ALARM_REGION_ZONE_STATUS& r) {
  f("Index", r.nIndex);
  f("Status", r.emStatus, ",Alarm,Tamper,Mask,Short");
}
static void Map(Fields f, NET_ALARM_REGION_AREA_STATUS& r) {
  f("Area", r.nArea);
  f("Zones", r.stuZone, r.nZoneNum);
}
static void Map(Fields f, NET_ALARM_REGION_AREA_STATUS_EX& r) {
  f("Area", r.nArea);
  f("Zones", r.stuZone, r.nZoneNum);
}
void Map(Fields f, NET_OUT_GET_AREAS_STATUS& r) {
  f("areas", r.stuArea, r.nAreaNum);
  f("areas", r.stuAreaEx, r.nAreaNumEx);
}

void Map(Fields f, NET_IN_GET_ALARM_REGION_OUTPUT_STATE& r) { f("type", r.emType, EM_ALARM_REGION_OUTPUT_TYPE); }
void Map(Fields f, NET_OUT_GET_ALARM_REGION_OUTPUT_STATE& r) {
  f["status"]("state", r.abyState, r.nStateNum);
  f["status"]("state", r.abStateEx, r.nStateNumEx);
}
void Map(Fields f, NET_IN_SET_ALARM_REGION_OUTPUT_STATE& r) {
  f("type", r.emType, EM_ALARM_REGION_OUTPUT_TYPE);
  f("channel", r.nChannel);
  f["action"].store(int32_t(bool(r.bAction)));
}

void Map(Fields f, NET_IN_GET_ALARM_REGION_CHANNELS_STATE& r) {
  f["Condition"]("Type", r.emType, EM_ALARM_REGION_CHANNEL_TYPE);
}
static void Map(Fields f, NET_ALARM_REGION_CHANNEL_STATE& r) {
  f("Type", r.emType, EM_ALARM_REGION_CHANNEL_TYPE);
  f("Index", r.nIndex);
  f.inRange("OnlineState", r.nOnlineState, 0, 1, -1);
  r.nOutputState = -1;
  if (r.emType == 2) f("AlarmState", r.emAlarmState, ",Alarm,Tamper,Mask,Short,Normal");
  if (r.emType > 2) f.inRange("OutputState", r.nOutputState, 0, 1, -1);
  f("Name", r.szName);
  f("SN", r.szSN);
  const Fields sensor = f["SensorState"];
  sensor("ExPowerState", r.nExPowerState);
  sensor("Tamper", r.nTamper);
  sensor("LowPowerState", r.nLowPowerState);
}
void Map(Fields f, NET_OUT_GET_ALARM_REGION_CHANNELS_STATE& r) { f("States", r.stuState, r.nStateNum); }

static void Map(Fields f, NET_ALARM_REGION_ZONE_TROUBLE& r) {
  f("Index", r.nIndex);
  f("Type", r.emType, ",Tamper,Mask,Short,Alarm,Normal");
}
void Map(Fields f, NET_OUT_GET_ZONES_TROUBLE& r) {
  f("zones", r.stuZone, r.nZoneNum);
  f("zones", r.stuZoneEx, r.nZoneNumEx);
}

void Map(Fields f, NET_IN_GET_ALARM_REGION_ACCESSORY_INFO& r) {
  f("AccessoryType", r.emAccessoryType, EM_ALARM_REGION_ACCESSORY_TYPE);
}
static void ReadChannels(Fields list, uint32_t count, int32_t (&channels)[16]) {
  for (uint32_t i = 0; i < 16 && i < count && i < list.size(); ++i) channels[i] = list[int(i)].asInt();
}
static void Map(Fields f, NET_ALARM_REGION_ACCESSORY_INFO& r) {
  f("Type", r.emType, EM_ALARM_REGION_ACCESSORY_TYPE);
  f("Channel", r.nChannel);
  f("Addr", r.nAddr);
  f("AlarmInCount", r.nAlarmInCount);
  ReadChannels(f["AlarmInChannels"], r.nAlarmInCount, r.anAlarmInChannels);
  f("AlarmOutCount", r.nAlarmOutCount);
  ReadChannels(f["AlarmOutChannels"], r.nAlarmOutCount, r.anAlarmOutChannels);
  f("Model", r.szModel);
  f("Name", r.szName);
  f("Version", r.szVersion);
  r.bSupportSensitivity = f["Caps"]["SupportSensitivity"].asUInt() != 0;
}
bool Map(Fields f, NET_OUT_GET_ALARM_REGION_ACCESSORY_INFO& r) {
  f.preserve(r.nMaxInfoNum, r.pstuInfo);
  if (!r.pstuInfo || !r.nMaxInfoNum) return false;
  f.callersArray("AccessoryInfo", r.pstuInfo, r.nMaxInfoNum, r.nRetInfoNum);
  return true;
}

void Map(Fields f, NET_IN_GET_ZONES_INFO& r) { f["Condition"]("Zones", r.anZone, r.nZoneNum); }
static void Map(Fields f, NET_ZONE_INFO_EX& r) {
  f("Zone", r.nZone);
  f("SN", r.szSN);
  f["Caps"]("SupportSnapshot", r.nSupportSnapshot, 2);
}
void Map(Fields f, NET_OUT_GET_ZONES_INFO& r) {
  f.preserve(r.nMaxInfoNum, r.pstuInfo);
  if (!r.pstuInfo) LOG(LogError, "m_stuOut.pstuInfo is NULL");
  f.callersArray("Info", r.pstuInfo, r.nMaxInfoNum, r.nRetInfoNum);
}

}  // namespace Quorin
