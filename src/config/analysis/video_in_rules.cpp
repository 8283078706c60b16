#include "config/analysis/video_in_rules.h"

#include <algorithm>
#include <cstring>

#include "Mapping/registry.h"
#include "Texts/dictionary.h"
#include "config/command.h"
#include "config/rules/rule.h"

namespace Quorin {

static void Clear(VideoInAnalyseRuleItem& r) {
  char* const rules = r.Rules;
  const int32_t length = r.RulesLength;
  std::memset(&r, 0, sizeof r);
  r.Rules = rules;
  r.RulesLength = length;
}
static void Clear(VideoInAnalyseChannel& r) {
  AnalyseGlobalInfo& global = r.Global;
  TimePeriodInfo* const periods = global.TimePeriods;
  CalibrateAreaGroup* const areas = global.CalibrateAreas;
  const uint32_t maxPeriods = global.MaxTimePeriods, maxAreas = global.MaxCalibrateAreas;
  std::memset(&global, 0, sizeof global);
  global.TimePeriods = periods;
  global.MaxTimePeriods = maxPeriods;
  global.CalibrateAreas = areas;
  global.MaxCalibrateAreas = maxAreas;
  std::memset(&r.Module, 0, sizeof r.Module);
  for (VideoInAnalyseRuleItem& rules : r.Rules) Clear(rules);
  r.RuleNum = 0;
}

// Returns how many bytes a rule has in the caller's buffer. For three types, the last members of the struct are missing
// there.
static uint32_t SizeInBuffer(const RuleType& type) {
  switch (type.code) {
    case EventCode("SmokeDetection"): return 341472;
    case EventCode("TrafficUnderSpeed"): return 341316;
    case EventCode("TrafficIdle"): return 341480;
    default: return type.record.size;
  }
}

static bool MapRules(Fields f, const RuleType& type, VideoInAnalyseRuleItem& r) {
  f("Enable", r.Enable);
  if (f.reading()) r.HasEventHandler = f.has("EventHandler");
  if (r.HasEventHandler) {
    f("EventHandler", r.EventHandler);
    f["EventHandler"]("TimeSection", r.TimeSection);
  }
  const Fields rules = f["Rule"];
  const uint32_t capacity = r.Rules && r.Size && r.RulesLength > 0 ? uint32_t(r.RulesLength) / r.Size : 0;
  // If the buffer has no room for a rule, leave out "Rule": an empty list could delete the device's rules.
  if (capacity) rules.createList();
  if (f.reading()) r.RuleNum = rules.isArray() ? int32_t(std::min(rules.size(), capacity)) : 0;
  if (uint32_t(r.RuleNum) > capacity) return false;
  RuleContext context(f.reading());
  context.Type = type.code;
  context.withHandler = !r.HasEventHandler;
  for (int32_t i = 0; i < r.RuleNum; ++i)
    if (!MapRule(rules[i].with(context), type, r.Rules + size_t(i) * r.Size, r.Size)) return false;
  return true;
}

static bool ReadRules(Fields f, VideoInAnalyseChannel& r) {
  uint32_t count = 0;
  for (int i = 0; f.isObject() && i < int(f.size()) && count < 8; ++i) {
    const RuleType* type = FindRuleType(f.keyAt(i));
    if (!type) continue;
    VideoInAnalyseRuleItem& rules = r.Rules[count++];
    rules.Type = type->code;
    rules.Size = SizeInBuffer(*type);
    if (!MapRules(f[f.keyAt(i)], *type, rules)) return false;
  }
  r.RuleNum = count;
  return true;
}
static bool WriteRules(Fields f, VideoInAnalyseChannel& r) {
  f.createList();
  for (uint32_t i = 0; i < r.RuleNum && i < 8; ++i) {
    const RuleType* type = RuleTypes().find(r.Rules[i].Type);
    if (!type || !MapRules(f[GetRuleTypeName(type->code)], *type, r.Rules[i])) return false;
  }
  return true;
}

static bool Map(Fields f, VideoInAnalyseChannel& r) {
  f("Global", r.Global);
  return Map(f["Module"], r.Module) && (f.reading() ? ReadRules(f["Rules"], r) : WriteRules(f["Rules"], r));
}

static bool Map(Fields f, VideoInAnalyseRuleList& r) {
  f.createList();
  if (f.reading()) r.ChannelNum = std::min(f.size(), 3u);
  for (VideoInAnalyseChannel& channel : r.Channels)
    if (f.reading()) Clear(channel);
  for (uint32_t i = 0; i < r.ChannelNum && i < 3; ++i)
    if (!Map(f[int(i)], r.Channels[i])) return false;
  return true;
}
static uint32_t MapChannels(Fields f, const Records& records) {
  if (!Map(f, records.at<VideoInAnalyseRuleList>(0))) return Failed;
  return f.writing() || !f.isNull();
}

extern const Rows<Command> VideoInRuleCommands = {
    Row<VideoInAnalyseRuleList>("VideoInAnalyseRule",
                                {.result = ParseRules::IsIgnored,
                                 .clears = ParseRules::Nothing,
                                 .ifMissing = ParseRules::ReadsAnyway,
                                 .mayBeArray = false,
                                 .recordIsArray = true},
                                UnclearedText, MapChannels),
};

}  // namespace Quorin
