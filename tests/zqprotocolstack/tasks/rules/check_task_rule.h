// What the tests of task rules share.
#pragma once
#include "Mapping/arena.h"
#include "Mapping/registry.h"
#include "check.h"
#include "zqprotocolstack/tasks/rules/rule.h"

inline Json::Value Config(uint32_t type, const void* rule) {
  Json::Value config;
  const Context context{false};
  PacketTaskRuleByType(Fields(&config, context), type, rule);
  return config;
}
// Reads the record of a rule from this "Config", and returns the "Config" that is written for it.
inline std::string Echo(uint32_t type, const std::string& config) {
  const RecordType& record = TaskRuleTypes().find(type)->record;
  Arena arena;
  const Context context{true, &arena};
  void* const rule = arena.allocate(record.size);
  record.map(Fields(Tree(config), context), rule);
  return Json::Write(Config(type, rule));
}
inline void CheckEcho(std::initializer_list<std::pair<uint32_t, const char*>> cases) {
  for (const auto& [type, config] : cases) EXPECT_EQ(Echo(type, config), Line(config)) << type;
}
