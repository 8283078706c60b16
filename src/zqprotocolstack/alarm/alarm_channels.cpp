#include "zqprotocolstack/alarm/alarm_channels.h"

#include "Json/value.h"

namespace Quorin {

constexpr Names EM_ALARM_BYPASS_MODE = AnyCase("Bypass,Normal,Isolated").from(1);

template <class Record> static void MapChannels(Fields f, Record& r) {
  f.callersArray("Local", r.pnLocal, r.nLocalNum, r.nLocalNum);
  f.callersArray("Extended", r.pnExtended, r.nExtendedNum, r.nExtendedNum);
}

static void ReadModes(Fields list, const int32_t* channels, uint32_t count, int32_t* modes) {
  if (!channels || !modes) return;
  for (uint32_t i = 0; i < count; ++i) list[int(i)].name(modes[i], EM_ALARM_BYPASS_MODE);
}
bool Map(Fields f, NET_GET_BYPASS_MODE& r) {
  if (f.writing()) {
    MapChannels(f["channels"], r);
    return true;
  }
  f.preserve(r);
  const Fields modes = f["modes"];
  if (modes.isNull()) return false;
  ReadModes(modes["Local"], r.pnLocal, r.nLocalNum, r.pemLocalMode);
  ReadModes(modes["Extended"], r.pnExtended, r.nExtendedNum, r.pemExtendedMode);
  return true;
}
bool Map(Fields f, NET_IN_SET_BYPASS_MODE& r) {
  f("mode", r.emMode, EM_ALARM_BYPASS_MODE);
  MapChannels(f["channels"], r);
  return r.emMode >= 1 && r.emMode <= 3;
}

static void Read(Fields list, AlarmChannelStates& r) { ReadCounted(list, r.pbState, r.nMax, r.nRet); }
static void Read(Fields list, ExAlarmChannelStates& r) {
  const uint32_t size = list.isArray() ? list.size() : 0;
  r.nRet = 0;
  for (uint32_t i = 0; i < size; ++i) {
    const Fields state = list[int(i)];
    if (state.isNull()) continue;
    if (r.nRet < r.nMax && r.pbState) r.pbState[r.nRet] = state.asBool();
    if (r.nRet < r.nMax && r.pnIndex) r.pnIndex[r.nRet] = int32_t(i);
    ++r.nRet;
  }
}
bool Map(Fields f, NET_GET_CHANNELS_STATE& r) {
  if (f.writing()) {
    f["condition"]("Type", r.emType, "All,AlarmIn,AlarmOut,AlarmBell,ExAlarmIn,ExAlarmOut");
    return r.emType >= 0 && r.emType <= 5;
  }
  f.preserve(r);
  const Fields states = f["states"];
  if (states.isNull()) return false;
  Read(states["In"], r.In);
  Read(states["Out"], r.Out);
  Read(states["Bell"], r.Bell);
  Read(states["ExIn"], r.ExIn);
  Read(states["ExOut"], r.ExOut);
  return true;
}

void Map(Fields f, NET_IN_SET_ALARM_OUT& r) {
  f("channel", r.nChannel);
  f("action", r.emAction, Names("off,on").writeUnnamedAs(0));
}

void Map(Fields f, AlarmSlots& r) {
  f("Local", r.nLocal);
  f("Remote", r.nRemote);
}

static void Map(Fields f, NET_EX_ALARM_CHANNEL_INFO& r) {
  if (f.isNull()) {
    r = {sizeof r, -1, -1, "NULL"};
    return;
  }
  f("ExAlarmBox", r.nExAlarmBox);
  f("Channel", r.nChannel);
  f("Name", r.szName);
}
bool Map(Fields f, NET_OUT_GET_EX_ALARM_CHANNELS& r) {
  f.preserve(r.pstuIn, r.nMaxIn, r.pstuOut, r.nMaxOut);
  if (!f.has("in") && !f.has("out")) return false;
  ReadCounted(f["in"], r.pstuIn, r.nMaxIn, r.nRetIn);
  ReadCounted(f["out"], r.pstuOut, r.nMaxOut, r.nRetOut);
  return true;
}
void Map(Fields f, ExAlarmChannelCounts& r) {
  f("inCount", r.inCount);
  f("outCount", r.outCount);
}

void Map(Fields f, NET_ALARM_IN_CHANNEL_INFO& r) {
  r.bValid = !f.isNull();
  f("Channel", r.nChannel);
  f("Device", r.szDevice);
  f("Name", r.szName);
}

void Map(Fields f, NET_OUT_GET_ALARM_MODULE_STATUS& r) { f("state", r.anState, r.nCount); }

void Map(Fields f, NET_IN_GET_EX_ALARM_BOX_CAPS& r) { f("channel", r.nChannel); }
bool Map(Fields f, NET_OUT_GET_EX_ALARM_BOX_CAPS& r) {
  const Fields caps = f["caps"];
  caps("AlarmIn", r.nAlarmInNum);
  caps("AlarmOut", r.nAlarmOutNum);
  caps("Remote", r.nRemoteNum);
  return !caps.isNull();
}

void Map(Fields f, NET_IN_GET_EX_MODULE_DETAIL& r) {
  f("slot", r.nSlot);
  f("addr", r.nAddr);
}
void Map(Fields f, NET_OUT_GET_EX_MODULE_DETAIL& r) {
  const Fields detail = f["detail"];
  detail("AlarmInChannel", r.anAlarmIn, r.nAlarmInNum);
  detail("AlarmOutChannel", r.anAlarmOut, r.nAlarmOutNum);
}

void Map(Fields f, NET_ALARM_STATE_BITS& r) {
  const uint32_t state = f["state"].asUInt();
  for (int i = 0; i < 32; ++i) r.state[i] = state >> i & 1;
}

static void Map(Fields f, NET_EX_MODULE_INFO& r) {
  f("Type", r.emType, ",M-BUS,RS-485");
  f("Channel", r.nChannel);
  f("Addr", r.anAddr, r.nAddrNum);
}
void Map(Fields f, NET_EX_MODULE_LIST& r) { f("exModule", r.exModule, r.exModuleNum); }

void Map(Fields f, NET_ALARM_IN_SLOT_CHANNEL_INFO& r) {
  f("Slot", r.nSlot);
  f("Channel", r.nChannel);
  f("Name", r.szName);
}

template <Key method, class Record> bool AlarmInquiry<method, Record>::ParseResult(const Json::Value& root) {
  return root["result"].asBool() && this->m_in.read(root["params"], this->m_arena);
}
template class AlarmInquiry<"alarm.getBypassMode", NET_GET_BYPASS_MODE>;
template class AlarmInquiry<"alarm.getChannelsState", NET_GET_CHANNELS_STATE>;

}  // namespace Quorin
