/*
 * Writes the rules of a task into a request as nested JSON: the list maps its rules, and a rule
 * maps its head, its own members and an optional schedule.
 */
#include "zqprotocolstack/tasks/rule_list.h"

#include "Texts/dictionary.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

void Map(Fields f, TaskRuleHead& r) {
  f("Class", r.Class, RuleClassNames);
  f["Type"].store(GetRuleTypeName(r.Type));
  f["Config"].create();
  PacketTaskRuleByType(f["Config"], r.Type, r.Config);
}

static void Map(Fields f, ANALYSE_TASK_RULE_SCHEDULE& r) {
  for (int day = 0; day < 8; ++day) {
    const Fields sections = f["TimeSection"][day];
    // The list is created before it is filled, so that a day with no sections still has one.
    sections.createList();
    sections.list(r.TimeSection[day], r.TimeSectionNum[day]);
  }
}
static void Map(Fields f, ANALYSE_TASK_RULE& r) {
  // The cast selects the overload for the head; without it this call would pick this same function
  // and recurse without end.
  Map(f, static_cast<TaskRuleHead&>(r));
  f("ObjectTypes", r.ObjectTypes, r.ObjectTypesNum, ObjectTypeNames);
  f("Name", r.Name);
  f("Enable", r.Enable, r.HasEnable);
  if (r.EventHandler) f("EventHandler", *r.EventHandler);
}
void Map(Fields f, ANALYSE_TASK_RULE_LIST& r) { f.list(r.Rules, r.RulesNum); }

}  // namespace Quorin
