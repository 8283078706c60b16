#include "zqprotocolstack/peripherals/wireless_accessories.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

using Json::Value;

constexpr Names AccessoryModeNames = Names(",Normal,Polling").orMinusOne();

static void MapId(Fields f, uint64_t& id) {  // "ID" has the lower 32 bits, "IDH" the upper ones
  uint32_t low = uint32_t(id), high = uint32_t(id >> 32);
  f("ID", low);
  f("IDH", high);
  if (f.reading()) id = uint64_t(high) << 32 | low;
}

void Map(Fields f, NET_CODEID_INFO& r) {
  MapId(f, r.ID);
  f("Type", r.Type, AccessoryKindNames.omitUnnamed());
  f("User", r.User);
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("Channel", r.Channel);
  f("Mode", r.Mode, AccessoryModeNames);
  f("SenseMethod", r.SenseMethod, AccessorySenseNames);
  f("SN", r.SN);
  f("TaskID", r.TaskID);
  f("RoomNo", r.RoomNo);
  f("MaxFingerprints", r.MaxFingerprints);
  f("MaxCards", r.MaxCards);
  f("MaxPwd", r.MaxPwd);
  f("RandSalt", r.RandSalt);
}

void Map(Fields f, NET_IN_GET_CODEID_LIST& r) {
  f("startIndex", r.startIndex);
  f("num", r.num);
}
void Map(Fields f, NET_OUT_GET_CODEID_NUM& r) { f("totalNum", r.totalNum); }

static void MapSettings(Fields f, NET_CODEID_INFO& r) {
  const OlderRecord older(f.context(), &r, r.dwSize, sizeof r);
  MapId(f, r.ID);
  f("Name", r.Name);
  f("SN", r.SN);
  f("SenseMethod", r.SenseMethod, AccessorySenseNames);
  f("TaskID", r.TaskID);
  f("RoomNo", r.RoomNo);
}
void Map(Fields f, NET_IN_ADD_CODEID& r) {
  const Fields info = f["info"];
  MapSettings(info, r.info);
  info("Channel", r.info.Channel);
  info("Type", r.info.Type, AccessoryKindNames.omitUnnamed());
}
void Map(Fields f, NET_IN_MODIFY_CODEID& r) {
  const Fields info = f["info"];
  MapSettings(info, r.info);
  info("User", r.info.User);
  info("Enable", r.info.Enable);
  info("Mode", r.info.Mode, AccessoryModeNames);
}
void Map(Fields f, NET_IN_REMOVE_CODEID& r) {
  MapId(f, r.ID);
  f("SN", r.SN);
}

static void Map(Fields f, NET_ACCESSORY_STATUS& r) {
  f("SN", r.SN);
  f("Percent", r.Percent);
  f("Volt", r.Volt);
  f("Intensity", r.Intensity);
  f("Signal", r.Signal);
  f("Tamper", r.Tamper, ",on,off");
  f("DoorState", r.DoorState, ",on,off");
  f("Name", r.Name);
  f.upTo("Online", r.Online, 2);
  f.inRange("AlarmState", r.AlarmState, 0, 1, -1);
  f("Version", r.Version);
}
bool Map(Fields f, NET_GET_ACCESSORY_STATUS& r) {
  if (f.writing()) {
    f("SN", r.SN, r.SNNum);
    return true;
  }
  f("Status", r.Status, r.StatusNum);
  return f.has("Status") && f["Status"].isArray();
}

void Map(Fields f, NET_IN_LOWRATEWPAN_SET_WORK_MODE& r) { f("mode", r.mode); }
void Map(Fields f, NET_IN_LOWRATEWPAN_SET_POWER& r) {
  f("power", r.power);
  f("SN", r.SN);
}

static void Map(Fields f, NET_ACCESSORY_SIGNAL_LIST::Item& r) {
  f("SN", r.SN);
  f("Signal", r.Signal);
}
void Map(Fields f, NET_ACCESSORY_SIGNAL_LIST& r) {  // a single accessory may come as an object instead of an array
  f("info", r.info, r.infoNum);
  if (!f.has("info") || !f["info"].isObject()) return;
  f("info", r.info[0]);
  r.infoNum = 1;
}

bool CReqLowRateWPANAttach::ParseResult(const Value& root) {
  return root["method"].isNull() && Request::ParseResult(root);
}

bool CReqLowRateWPANNotify::ParseResult(const Value& root) {
  const Value &params = root["params"], &accessory = params["info"][0];
  const char* const error = params["error"].asText();
  m_nResult = 2;
  if (std::strcmp(root["method"].asText(), m_pMethod) != 0 || !std::strcmp(error, "Other")) return false;
  if (!std::strcmp(error, "Existed")) {
    m_nResult = 1;
  } else if (!accessory.isNull()) {
    Read(accessory, m_stuOut);
    m_nResult = 0;
  }
  return !m_nResult;
}

bool CReqLowRateWPANCodeIDList::ParseResult(const Value& root) {
  if (!Request::ParseResult(root)) return false;
  m_stuIn.infoNum = m_stuOut.count;
  m_stuOut.count = std::clamp(m_stuIn.num, 0, m_stuOut.count);
  return true;
}

}  // namespace Quorin
