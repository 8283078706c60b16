// Lists of analysis rules. The rules of a list follow one another in a buffer without gaps, each as a CFG_RULE_INFO and
// the record of its type (rule.h). The caller provides the buffer. Only the callback of CLIENT_ParseDataByCallback gets
// a list with a buffer of the library.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// The record of the commands "AudioAnalyseRule", "IVSFramRule", "RemoteVideoAnalyseRule" and "VideoAnalyseRule", and of
// CLIENT_ParseVideoInAnalyse for "VideoInAnalyse.getTemplateRule" (config/analysis/templates.h).
struct RuleListInfo {
  int32_t nRules;
  char* pRuleBuf;    // the buffer for the rules
  int32_t nRuleLen;  // size of pRuleBuf in bytes, set by whoever provides the buffer
};
static_assert(sizeof(RuleListInfo) == 24);

struct CFG_RULE_INFO {
  uint32_t dwRuleType;  // the code of an event type
  uint32_t nRuleSize;   // the size of the record that follows
  uint8_t bRuleId;      // the low 8 bits of the number that the device sends
  int32_t nClassType;   // code of RuleClassNames
  // Some types have several names. This is the name that the device has sent, or an empty string if it has sent the
  // usual name (GetRuleTypeName). If the string is empty or belongs to another type, writing uses the usual name.
  char szTypeName[64];
  uint8_t byReserved[448];
};
static_assert(sizeof(CFG_RULE_INFO) == 528);

// Reads at most 32 rules, and skips those of unknown types. If the caller writes the list back, the device loses all
// rules that were left out. If the buffer is too small, reading fails, and the log says which size is needed.
bool Map(Fields rules, RuleListInfo& r);

// Returns the size of the buffer that is needed for these rules.
uint32_t GetRuleBufferSize(Fields rules);

struct Command;
// "VideoAnalyseRule" for devices with several analysis schemes: the table has a list of rules for each scheme.
extern const Command RuleSchemes;

}  // namespace Quorin
