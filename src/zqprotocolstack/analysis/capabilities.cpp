#include "zqprotocolstack/analysis/capabilities.h"

#include "Json/value.h"
#include "config/rules/class_names.h"

namespace Quorin {

static void Map(Fields f, NET_ANALYSE_CAPACITY_INFO& r) {
  f("Class", r.Class, RuleClassNames);
  f("Type", r.Types, r.TypeCount);
  f("Number", r.Number);
  f("NeedResources", r.NeedResources);
}
static void Map(Fields f, NET_ANALYSE_CAPS_DEFAULT& r) {
  f("SupportedScene", r.Scenes, r.SceneCount, RuleClassNames);
  f("TotalCapacity", r.Capacities, r.CapacityCount);
}
static void Map(Fields f, NET_ANALYSE_CAPS_ALGORITHM& r) { f("Algorithm", r.Algorithms, r.AlgorithmCount); }
static void Map(Fields f, NET_ANALYSE_CAPS_TOTAL_CAPACITY& r) {
  f("TotalCapacity", r.Capacities, r.CapacityCount);
  f("TotalDecodeCaps", r.TotalDecodeCaps);
  f("TotalComputingCaps", r.TotalComputingCaps);
  f("SingleTaskComputingCaps", r.SingleTaskComputingCaps);
}

static void Map(Fields f, NET_ANALYSE_SDK_INFO& r) {
  f("ApiVersion", r.ApiVersion);
  f("Compiler", r.Compiler);
  f("Name", r.Name);
  f("SdkVersion", r.SdkVersion);
}
static void Map(Fields f, NET_ANALYSE_MODEL_INFO& r) {
  f("Name", r.Name);
  f("Version", r.Version);
}
static void Map(Fields f, NET_ANALYSE_AI_TYPE_SDK_INFO& r) { f("SdkInfo", r.SdkInfos, r.SdkInfoCount); }
static void Map(Fields f, NET_ANALYSE_AI_TYPE_INFO& r) {
  f("SdkInfo", r.SdkInfos, r.SdkInfoCount);
  f("ModelInfo", r.ModelInfos, r.ModelInfoCount);
}
template <class Caps> static void MapTypes(Fields f, Caps& r) {
  r.AITypeListed = f["SupportUpgradeAIType"].size();
  f("SupportUpgradeAIType", r.AITypes, r.AITypeCount);
}
static void Map(Fields f, NET_ANALYSE_STORAGE_INFO& r) {
  f("Type", r.Type, ",Partition,File,YURN");
  f("Addr", r.Addr);
  f("Size", r.Size);
  f("Fstype", r.Fstype, ",ext4,squashfs,ubifs");
  f("Block", r.Block);
}
static void Map(Fields f, AnalyseStorages& r) { f.list(r.Storages, r.StorageCount); }
static void Map(Fields f, NET_ANALYSE_BUILD_INFO& r) {
  f["Svn"]("Revision", r.SvnRevision);
  f["Svn"]("Addr", r.SvnAddr);
  f("PackName", r.PackName);
}
static void Map(Fields f, NET_ANALYSE_CAPS_UPGRADE& r) {
  f("SupportOnlyAlgorithmUpgrade", r.SupportOnlyAlgorithmUpgrade);
  MapTypes(f, r);
  f("Storage", r.Storage);
  f("BuildInfo", r.BuildInfo);
}
static void Map(Fields f, NET_ANALYSE_CAPS_UPGRADE_AI_TYPE& r) { MapTypes(f, r); }
static void Map(Fields f, NET_ANALYSE_CAPS_STORAGE& r) { f("Storage", r.Storage); }
static void Map(Fields f, NET_ANALYSE_CAPS_BUILD_INFO& r) { f("BuildInfo", r.BuildInfo); }

static void Map(Fields f, NET_ANALYSE_CAPS_PLATFORM_INFO& r) {
  const Fields info = f["PlatformInfo"];
  info("Platform", r.Platform);
  info("Engine", r.Engine);
  info("EngineVersion", r.EngineVersion);
}
template <Key key> static void Map(Fields f, AnalyseSupport<key>& r) { f(key.name, r.Support); }

static void Map(Fields f, NET_ANALYSE_AI_SOLUTION_INFO& r) {
  f("AMCC", r.AMCC);
  f("SolutionType", r.SolutionType, AISolutionTypeNames);
}
static void Map(Fields f, NET_ANALYSE_CAPS_AI_SOLUTION_LIST& r) { f("AISolutionList", r.Solutions, r.SolutionCount); }

CReqAnalyseGetCaps::CReqAnalyseGetCaps()
    : IREQ("intelli.getCaps"), m_records{m_stuDefault,       m_stuAlgorithm,  m_stuTotalCapacity, m_stuUpgrade,
                                         m_stuPlatformInfo,  m_stuURLUpgrade, m_stuTaskManager,   m_stuFeatureDB,
                                         m_stuUpgradeAIType, m_stuStorage,    m_stuBuildInfo,     m_stuUnloadOil,
                                         m_stuAISolutionList} {
  for (const RecordRef& record : m_records) record.clear();
}

bool CReqAnalyseGetCaps::PacketParams(Json::Value& root) {
  static constexpr const char* Names[Groups] = {nullptr,
                                                "Algorithm",
                                                "TotalCapacity",
                                                "SupportOnlyAlgorithmUpgrade",
                                                "PlatformInfo",
                                                "SupportAlgorithmURLUpgrade",
                                                "SupporAnalyseTaskManager",
                                                "SupportFeatureDB",
                                                "SupportUpgradeAIType",
                                                "Storage",
                                                "BuildInfo",
                                                "SupportUnloadOilLocalFunc",
                                                "AISolutionList"};
  if (m_nCapsType >= Groups) return false;
  Json::Value& name = root["params"]["capsName"];
  if (Names[m_nCapsType]) name = Names[m_nCapsType];
  return true;
}

bool CReqAnalyseGetCaps::ParseResult(const Json::Value& root) {
  if (!root["result"].asBool() || m_nCapsType >= Groups) return false;
  return m_records[m_nCapsType].read(root["params"]["caps"], m_arenas[m_nCapsType]);
}

}  // namespace Quorin
