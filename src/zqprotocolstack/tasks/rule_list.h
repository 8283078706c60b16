// The rules of analysis tasks, as requests send them.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct ANALYSE_TASK_RULE_SCHEDULE {
  struct TimeSection TimeSection[8][6];
  int32_t TimeSectionNum[8];
};

struct TaskRuleHead {
  uint32_t Class;      // code of RuleClassNames
  uint32_t Type;       // the code of an event type
  const void* Config;  // the caller's record for this Type (tasks/rules/rule.h), or null
};
struct ANALYSE_TASK_RULE : TaskRuleHead {
  int32_t ObjectTypesNum;
  int32_t ObjectTypes[16];  // codes of ObjectTypeNames
  char Name[128];
  Given32 HasEnable;
  Bool Enable;
  ANALYSE_TASK_RULE_SCHEDULE* EventHandler;  // the caller's record, or null
  uint8_t Reserved[816];
};
struct ANALYSE_TASK_RULE_LIST {
  ANALYSE_TASK_RULE Rules[32];
  int32_t RulesNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ANALYSE_TASK_RULE_LIST) == 34568);

// These functions are for writing only.
void Map(Fields f, TaskRuleHead& r);
void Map(Fields f, ANALYSE_TASK_RULE_LIST& r);

}  // namespace Quorin
