#include "zqprotocolstack/analysis/intelligence.h"

#include <algorithm>
#include <string>

#include "Json/value.h"
#include "config/rules/class_names.h"

namespace Quorin {

static void Map(Fields f, NET_POLLING_CONFIG_INFO& r) {
  f("Enable", r.Enable);
  f("Channel", r.Channel);
  f("GlobalType", r.GlobalType);
  f("RulelType", r.RuleTypes, r.RuleTypeCount);  // devices misspell "RuleType"
  f("GlobalTypeList", r.GlobalTypeList, r.GlobalTypeListCount);
}
void Map(Fields f, NET_IN_SET_POLLING_CONFIG& r) { f.orNull("Config", r.Configs, r.ConfigCount); }

static void Map(Fields f, NET_AI_SOLUTION_INFO& r) {
  f("AMCC", r.AMCC);
  f("SolutionType", r.SolutionType, AISolutionTypeNames);
}
void Map(Fields f, NET_NOTIFY_AI_SOLUTION_LIST& r) { f("AISolutionList", r.AISolutionList, r.AISolutionListNum); }

template <class Capacity> static void MapCapacity(Fields f, Capacity& r) {
  f("Class", r.Class, RuleClassNames);
  f("Number", r.Number);
  f("AlgorithmLib", r.AlgorithmLib);
}
static void Map(Fields f, NET_REMAIN_CAPACITY_INFO& r) { MapCapacity(f, r); }
static void Map(Fields f, NET_TOTAL_CAPACITY_INFO& r) { MapCapacity(f, r); }
static void Map(Fields f, NET_FEATURE_MATCH_INFO& r) {
  f("Class", r.Class, RuleClassNames);
  f.inRange("RepositoryType", r.RepositoryType, r.RepositoryTypeNum, 0, 3, -1);
  f("ComparePerSecond", r.ComparePerSecond);
  f("FeatureCapacity", r.FeatureCapacity);
  f("FreeFeatureCapacity", r.FreeFeatureCapacity);
}
template <class Capacities> static void MapCapacities(Fields f, Capacities& r) {
  f("RemainCapacity", r.RemainCapacity, r.RemainCapacityNum);
  f("TotalCapacity", r.TotalCapacity, r.TotalCapacityNum);
  f("RemainPictureCapacity", r.RemainPictureCapacity, r.RemainPictureCapacityNum);
  f("TotalPictureCapacity", r.TotalPictureCapacity, r.TotalPictureCapacityNum);
  f("FeatureMatch", r.FeatureMatch, r.FeatureMatchNum);
}
void Map(Fields f, NET_NOTIFY_REMAIN_ANALYSE_RESOURCE& r) {
  MapCapacities(f, r);
  f("RemainDecodeCaps", r.RemainDecodeCaps);
  f("RemainComputingCaps", r.RemainComputingCaps);
}
bool Map(Fields f, NET_ANALYSE_RESOURCE_CAPACITY& r) {
  if (!f["RemainCapacity"].isArray()) return false;
  MapCapacities(f, r);
  return true;
}

void Map(Fields f, NET_NOTIFY_INTELLI_STATE& r) {
  f("SupportOnlyAlgorithmUpgrade", r.SupportOnlyAlgorithmUpgrade);
  f("Algorithm", r.Algorithm, r.AlgorithmNum);
}

void Map(Fields f, NET_INTELLI_ENABLE_INFO& r) {
  f("Channel", r.Channel);
  f("AlgorithmClass", r.AlgorithmClass, RuleClassNames);
  f("Enable", r.Enable);
  if (f.writing()) return;
  f.plusOne("State", r.State);
  f("EnableRuleNum", r.EnableRuleNum);
}
void Map(Fields f, NET_NOTIFY_INTELLI_ENABLE_INFO& r) { f("Info", r.Info, r.InfoNum); }
void Map(Fields f, NET_CHANNEL_ENABLE_INFO_LIST& r) { f("Info", r.Info, r.InfoNum); }

void Map(Fields f, NET_IN_GET_CHANNEL_STATE& r) { f("Channel", r.Channel, r.ChannelNum); }
bool CReqGetChannelState::PacketParams(Json::Value& root) {
  root["params"] = Json::TypeObject;  // so that {} is sent instead of null if there are no channels
  return ReadsRefusals::PacketParams(root);
}
static void Map(Fields f, NET_INTELLI_CLASS_TYPES& r) {
  f("Class", r.Class);
  f("Type", r.Type, r.TypeNum);
}
template <class State> static void MapState(Fields f, State& r) {
  f("Channel", r.Channel);
  f("IntelliInfo", r.IntelliInfo, r.IntelliInfoNum);
}
static void Map(Fields f, NET_CHANNEL_INTELLI_STATE& r) { MapState(f, r); }
static void Map(Fields f, NET_CHANNEL_INTELLI_STATE_EX& r) {
  MapState(f, r);
  f("IntelliClosedInfo", r.IntelliClosedInfo, r.IntelliClosedInfoNum);
}
void Map(Fields f, NET_OUT_GET_CHANNEL_STATE& r) {
  f.callersArray("State", r.State, r.StateMax, r.StateNum);
  f.callersArray("State", r.StateEx, r.StateMax, r.StateNum);
  const uint32_t sent = f["State"].isArray() ? f["State"].size() : 0;
  r.StateNum = int32_t(std::min(sent, uint32_t(std::max(r.StateMax, 0))));
}

void Map(Fields f, NET_IN_GET_INTELLI_INFO& r) {
  f("Channel", r.Channel);
  f("AlgType", r.AlgType);
}
static void Map(Fields f, NET_INTELLI_VERSION_INFO& r) {
  f("AlgType", r.AlgType);
  f("FeatureVersion", r.FeatureVersion);
  f("AlgorithmVersion", r.AlgorithmVersion);
  f("Match", r.Match, -1);
}
void Map(Fields f, NET_OUT_GET_INTELLI_INFO& r) { f("VersionInfo", r.VersionInfo, r.VersionInfoNum); }

void Map(Fields f, NET_IN_CHANNEL_LIST& r) { f("Channels", r.Channels, r.ChannelsNum); }
void Map(Fields f, NET_OUT_CHANNEL_ERROR_CODES& r) {
  r.InfoNum = int32_t(std::min(f["Info"].size(), 1024u));
  for (int i = 0; i < r.InfoNum; ++i) f["Info"][i].plusOne("ErrorCode", r.Info[i].ErrorCode);
}

void Map(Fields f, NET_IN_INTELLI_INFO_QUERY& r) {
  f["Info"].unlessEmpty("Version", r.Version);
  f["Info"].unlessEmpty("Type", r.Type);
  f["Info"]("RuleTypes", r.RuleTypes, r.RuleTypesNum);
}

template <class Buffer> static void CopyJson(const Json::Value& from, Buffer& to) {
  if (!to.Text) return;
  const std::string text = Json::Write(from);
  to.Length = std::min(uint32_t(text.size()), to.Size);
  std::memcpy(to.Text, text.data(), to.Length);
}
void ParseIntelliInfoData(const Json::Value& params, NET_INTELLI_INFO_DATA& r) {
  const Json::Value &info = params["Info"], &data = info["Data"], &rules = data["ISDRules"];
  const Context context{true};
  Fields(info, context)("Message", r.Message);
  CopyJson(data["ISDGlobal"], r.ISDGlobal);
  CopyJson(data["ISDModule"], r.ISDModule);
  r.ISDRulesNum = int32_t(std::min(rules.size(), 128u));
  for (int i = 0; i < r.ISDRulesNum; ++i) {
    Fields(rules[i], context)("ISDRuleType", r.ISDRules[i].ISDRuleType);
    CopyJson(rules[i]["ISDRuleConfig"], r.ISDRules[i]);
  }
  Fields(data, context)("SchemaVersion", r.SchemaVersion);
}

}  // namespace Quorin
