#include "zqprotocolstack/tasks/rules/rule.h"

#include "Mapping/registry.h"

namespace Quorin {

QUORIN_LIST(RuleType, TaskRules,
            TaskPeopleRules,
            TaskPlaceRules,
            TaskSceneRules,
            TaskTrafficRules,
            TaskWorkRules);

const Registry<RuleType>& TaskRuleTypes() {
  static const Registry<RuleType> all = {TaskRules};
  return all;
}

void PacketTaskRuleByType(Fields config, uint32_t type, const void* rule) {
  const RuleType* const found = rule ? TaskRuleTypes().find(type) : nullptr;
  if (found) found->record.map(config, const_cast<void*>(rule));  // writing doesn't change the record
}

void Map(Fields f, NET_EXCLUDE_REGION_INFO& r) { f.list(r.Points, r.PointsNum); }

}  // namespace Quorin
