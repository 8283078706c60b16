#include "config/rules/rule_list.h"

#include <algorithm>
#include <cstring>

#include "Mapping/registry.h"
#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "Utils/text.h"
#include "config/command.h"
#include "config/rules/rule.h"

namespace Quorin {

static uint32_t CountRules(Fields rules) { return rules.isArray() ? std::min(rules.size(), 32u) : 0; }

static const RuleType* TypeOfRule(Fields rule) { return FindRuleType(rule["Type"].asText()); }

uint32_t GetRuleBufferSize(Fields rules) {
  const uint32_t count = CountRules(rules);
  uint32_t size = count * sizeof(CFG_RULE_INFO);
  for (uint32_t i = 0; i < count; ++i)
    if (const RuleType* type = TypeOfRule(rules[int(i)])) size += type->record.size;
  return size;
}

static CFG_RULE_INFO HeaderOf(Fields rule, const RuleType& type) {
  CFG_RULE_INFO header = {type.code, type.record.size, uint8_t(rule["Id"].asInt()), 0, {}, {}};
  const char* name = rule["Type"].asText();
  if (std::strcmp(name, GetRuleTypeName(type.code)) != 0) CopyText(name, header.szTypeName);
  rule("Class", header.nClassType, RuleClassNames);
  if (rule["Class"].isNull()) LOG(LogInfo, "This class type is not exist!");
  else if (!header.nClassType) LOG(LogInfo, "This calss:%s unknown!", rule["Class"].asText());
  return header;
}

static bool HasRoom(const RuleListInfo& r, Fields rules) {
  const uint32_t need = GetRuleBufferSize(rules);
  if (r.nRuleLen >= 0 && uint32_t(r.nRuleLen) >= need) return true;
  LOG(LogError, "stuInfo.nRuleLen:%d is less than [nBufSize+nRules*sizeof(CFG_RULE_INFO)]:%d", r.nRuleLen, int(need));
  return false;
}
static bool ReadRules(Fields rules, RuleListInfo& r) {
  if (!HasRoom(r, rules)) return false;
  if (r.pRuleBuf) std::memset(r.pRuleBuf, 0, size_t(r.nRuleLen));

  RuleContext context(true);
  char* at = r.pRuleBuf;
  int32_t count = 0;
  for (uint32_t i = 0; i < CountRules(rules); ++i) {
    const Fields rule = rules[int(i)].with(context);
    if (rule["Type"].isNull()) continue;
    const RuleType* type = TypeOfRule(rule);
    if (!type) {
      LOG(LogError, "ERROR: failed GetAlarmTypeSize:%s, %d", rule["Type"].asText(), int(i));
      continue;
    }
    const CFG_RULE_INFO header = HeaderOf(rule, *type);
    if (!at || !MapRule(rule, *type, at + sizeof header, type->record.size)) {
      LOG(LogError, "nRuleLen:0, ruleType:%x", type->code.value);
      return false;
    }
    std::memcpy(at, &header, sizeof header);
    at += sizeof header + type->record.size;
    ++count;
  }
  r.nRules = count;
  return true;
}

static bool WriteRules(Fields rules, const RuleListInfo& r) {
  if (r.nRules < 0 || (r.nRules && !r.pRuleBuf)) return false;
  rules.createList();
  char* at = r.pRuleBuf;
  int64_t room = r.nRuleLen;
  for (int32_t i = 0; i < r.nRules; ++i) {
    CFG_RULE_INFO header;
    room -= int64_t(sizeof header);
    if (room <= 0) return false;
    std::memcpy(&header, at, sizeof header);
    at += sizeof header;

    // If nRuleSize is larger than the record, the bytes behind the record are skipped.
    const RuleType* type = RuleTypes().find(header.dwRuleType);
    if (!type || header.nRuleSize < type->record.size || header.nRuleSize > room) return false;
    RuleContext context(false);
    context.Type = type->code;
    context.Id = header.bRuleId;
    context.Class = header.nClassType;
    header.szTypeName[sizeof header.szTypeName - 1] = 0;
    if (FindRuleType(header.szTypeName) == type) context.TypeName = header.szTypeName;
    if (!MapRule(rules[i].with(context), *type, at, type->record.size)) return false;
    at += header.nRuleSize;
    room -= header.nRuleSize;
  }
  return true;
}

bool Map(Fields rules, RuleListInfo& r) {
  if (rules.writing()) return WriteRules(rules, r);
  if (ReadRules(rules, r)) return true;
  LOG(LogError, "Failed to PraseRuleInfo.");
  return false;
}

static uint32_t MapFrame(Fields frame, const Records& records) {
  return Map(frame["VideoAnalyseRule"], records.at<RuleListInfo>(0)) ? 1 : Failed;
}

// Reads or writes a list of rules for each scheme. If one of the lists doesn't fit its buffer, reading changes nothing.
static uint32_t MapSchemes(Fields table, const Records& records) {
  table.createList();
  const uint32_t count = table.writing() ? records.count() : std::min(table.size(), records.count());
  RuleListInfo* all = &records.at<RuleListInfo>(0);
  std::vector<RuleListInfo> lists(all, all + count);
  for (uint32_t i = 0; table.reading() && i < count; ++i)
    if (!table[int(i)].isArray() || !HasRoom(lists[i], table[int(i)])) return Failed;
  for (uint32_t i = 0; i < count; ++i)
    if (!Map(table[int(i)], lists[i])) return Failed;
  if (table.reading()) std::copy(lists.begin(), lists.end(), all);
  return count;
}

static constexpr ParseRules ListOfOneChannel = {.result = ParseRules::IsIgnored,
                                                .clears = ParseRules::Nothing,
                                                .ifMissing = ParseRules::ReadsAnyway,
                                                .ifOtherType = ParseRules::ReadsAnyway,
                                                .mayBeArray = false,
                                                .recordIsArray = true,
                                                .failsForAllChannels = true};
static constexpr ParseRules ListPerScheme = {.result = ParseRules::IsIgnored,
                                             .clears = ParseRules::Nothing,
                                             .ifMissing = ParseRules::FailsWithLength0,
                                             .ifOtherType = ParseRules::FailsWithLength0,
                                             .mayBeOneRecord = false,
                                             .mayBeEmptyArray = false};

extern const Rows<Command> RuleListCommands = {
    Row<RuleListInfo>("VideoAnalyseRule", ListOfOneChannel, {}),
    Row<RuleListInfo>("RemoteVideoAnalyseRule", ListOfOneChannel, {}),
    Row<RuleListInfo>("AudioAnalyseRule", ListOfOneChannel, {}),
    ReadRow<RuleListInfo>("IVSFramRule", WholeReply.withoutClearing(), MapFrame),
};
const Command RuleSchemes = Row<RuleListInfo>("VideoAnalyseRule", ListPerScheme, {}, MapSchemes);

}  // namespace Quorin
