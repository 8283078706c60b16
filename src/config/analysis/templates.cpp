#include "config/analysis/templates.h"

#include <cstring>

#include "Json/value.h"
#include "Mapping/arena.h"
#include "config/rules/rule.h"
#include "config/rules/rule_list.h"

namespace Quorin {

using Json::Value;

static bool ReadGlobal(Fields params, VideoInAnalyseGlobalTemplate& r) {
  params("CalibrateArea", r.CalibrateArea.Areas, r.CalibrateArea.AreaNum);
  if (!params.has("Scene")) return true;
  Arena memory;
  auto* entry = static_cast<SceneListEntry*>(memory.allocate(sizeof(SceneListEntry)));
  if (!entry) return false;
  Map(params["Scene"], *entry);
  params["Scene"]("Type", r.SceneClass, RuleClassNames);
  r.PtzPresetId = entry->PtzPresetId;
  if ((r.SceneClass >= 1 && r.SceneClass <= 4) || r.SceneClass == 9)
    std::memcpy(&r.Detail, &entry->Detail, sizeof r.Detail);
  return true;
}

static bool ReadModule(Fields proposed, AnalyseModule& r) {
  if (proposed.isNull()) return false;
  Map(proposed, r);
  return true;
}

// Reads up to 32 rules. Fails when one of them has no class or no known type.
static bool ReadRules(const Value& proposed, RuleListInfo& r) {
  Value rules;
  for (const Value& rule : proposed) {
    if (rules.size() == 32) break;
    if (rule["Class"].isNull() || !FindRuleType(rule["Type"].asText())) return false;
    rules.append(rule);
  }
  const Context reading{true};
  return !proposed.isNull() && Map(Fields(rules, reading), r);
}

bool ParseVideoInAnalyse(const char* method, int32_t sceneClass, const char* json, void* out, uint32_t outSize) {
  Value root, name;
  const auto is = [&](const char* known) { return std::strcmp(method, known) == 0; };
  const bool global = is("VideoInAnalyse.getTemplateGlobal"), module = is("VideoInAnalyse.getTemplateModule");
  if (!global && !module && !is("VideoInAnalyse.getTemplateRule")) return true;
  size_t recordSize = sizeof(RuleListInfo);
  if (global) recordSize = sizeof(VideoInAnalyseGlobalTemplate);
  if (module) recordSize = sizeof(AnalyseModule);
  if (outSize < recordSize || !Json::Parse(json, root)) return false;
  const Value& reply = root;
  if (!reply["result"].isNull() && !reply["result"].asBool()) return false;

  if (global || module) std::memset(out, 0, recordSize);
  const Context reading{true}, writing{false};
  const Value& params = reply["params"];
  if (global) return ReadGlobal(Fields(params, reading), *static_cast<VideoInAnalyseGlobalTemplate*>(out));
  Fields(&name, writing).name(sceneClass, RuleClassNames);
  const Value& proposed = params[name.asText()];
  if (module) return ReadModule(Fields(proposed, reading), *static_cast<AnalyseModule*>(out));
  return ReadRules(proposed, *static_cast<RuleListInfo*>(out));
}

}  // namespace Quorin
