#include "check.h"
#include "config/command.h"
TEST(TmpW15, Rows) {
  for (const Command& c : Commands()) {
    const auto& p = c.parse;
    if (!(c.layout ? p.clears != ParseRules::Nothing : p.clears == ParseRules::AllButLent)) continue;
    auto s = [](auto a) { return a == ParseRules::Succeeds || a == ParseRules::SucceedsUntold; };
    if (s(p.missing) || s(p.other))
      printf("ROW %s %s layout %d lent %d\n", c.name, c.mapTable ? "TABLE" : "-", !!c.layout,
             p.clears == ParseRules::AllButLent);
  }
}
