#include "zqprotocolstack/analysis/algorithms.h"

#include "config/rules/class_names.h"

namespace Quorin {

void Map(Fields f, NET_INTELLI_ALGORITHM_INFO& r) {
  f("Class", r.Class, RuleClassNames);
  f("AlgorithmVersion", r.AlgorithmVersion);
  f("AlgorithmVendor", r.AlgorithmVendor, ",Tarvo,Pelvarine,Omrel,Twelko");
  f("AlgorithmLibVersion", r.AlgorithmLibVersion);
}

void Map(Fields f, NET_IN_QUERY_ALGORITHM_MANAGER& r) { f.orEmptyList("AlgIds", r.AlgIds, r.AlgIdCount); }
static void Map(Fields f, NET_ALGORITHM_MANAGER_INFO& r) {
  f("AlgoPackId", r.AlgoPackId);
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("Type", r.Type);
  f("AlgId", r.AlgId);
  f["UserData"]("AlarmId", r.AlarmId);
  f("PresetAlgId", r.PresetAlgId);
}
void Map(Fields f, NET_OUT_QUERY_ALGORITHM_MANAGER& r) { f("Algos", r.Algos, r.AlgoCount); }

void Map(Fields f, NET_OUT_GET_ALG_MATCH_INFO& r) {
  f("MatchType", r.MatchType, ",AlgorithmShelf,AlgorithmPartition");
  f("Info", r.Info);
}

static void Map(Fields f, NET_ALGO_ATTRIBUTE_MAP_ITEM& r) {
  f("Key", r.Key);
  f("Value", r.Value);
}
static void Map(Fields f, NET_ALGO_OBJECT_ATTRIBUTE& r) {
  f("AttrID", r.AttrID);
  f("AttrName", r.AttrName);
  f("AttrMap", r.AttrMap, r.AttrMapNum);
}
static void Map(Fields f, NET_ALGO_TEMPLATE_OBJECT& r) {
  f("Key", r.Key);
  f("Label", r.Label);
  f("Attribute", r.Attribute, r.AttributeNum);
}
static void Map(Fields f, NET_ALGO_TEMPLATE_CFG& r) {
  f("Name", r.Name);
  f("Type", r.Type);
  f("AlgoID", r.AlgoID);
  f["UserData"]("AlarmId", r.AlarmId);
  f.orNull("Objects", r.Objects, r.ObjectsNum);
}
void Map(Fields f, NET_IN_IMPORT_BY_URL& r) {
  f("Url", r.Url);
  f("CheckSum", r.CheckSum);
  f("AlgoPackName", r.AlgoPackName);
  f("AlgoSolution", r.AlgoSolution, AISolutionTypeNames);
  f.orNull("AlgoTemplateCfg", r.AlgoTemplateCfg, r.AlgoTemplateCfgNum);
}

void Map(Fields f, NET_OUT_IMPORT_BY_URL& r) { f("TaskID", r.TaskID); }

void Map(Fields f, NET_IN_ATTACH_IMPORT_RESULT& r) { f.orEmptyList("TaskID", r.TaskID, r.TaskIDNum); }
static void Map(Fields f, NET_IMPORT_RESULT_INFO& r) {
  f("TaskID", r.TaskID);
  f("State", r.State);
  f("Progress", r.Progress);
  const int32_t other = f["FailedCode"].asInt() == 65535 ? 11 : -1;
  f.inRange("FailedCode", r.FailedCode, 0, 10, other);
}
void Map(Fields f, NET_NOTIFY_IMPORT_RESULT& r) { f("Infos", r.Infos, r.InfosNum); }

}  // namespace Quorin
