// The rules of one camera in a caller's buffer, one behind the other without gaps: each a header and the structure of
// its type.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct RuleListInfo {  // "AudioAnalyseRule", "IVSFramRule", "RemoteVideoAnalyseRule", "VideoAnalyseRule"
  int32_t nRules;
  char* pRuleBuf;  // the caller's, of nRuleLen bytes: see GetRuleBufferSize
  int32_t nRuleLen;
};
static_assert(sizeof(RuleListInfo) == 24);

struct CFG_RULE_INFO {
  uint32_t dwRuleType;  // the code of an event type
  uint32_t nRuleSize;   // of the structure behind this header
  uint8_t bRuleId;
  int32_t nClassType;  // of RuleClassNames
  uint8_t byReserved[512];
};
static_assert(sizeof(CFG_RULE_INFO) == 528);

// At most 32 rules are read. Those of unknown types are passed over, so a device that is sent the list loses them. On
// failure the list stays as it was.
bool Map(Fields rules, RuleListInfo& r);

// The buffer that reading a table needs: for each rule its CFG_RULE_INFO and the structure of its type. When there is
// less, the log tells how much it takes.
uint32_t GetRuleBufferSize(Fields rules);

// A table with one such list for each analysis scheme.
struct Command;
extern const Command RuleSchemes;

}  // namespace Quorin
