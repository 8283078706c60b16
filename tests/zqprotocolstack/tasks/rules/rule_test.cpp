#include "zqprotocolstack/tasks/rules/check_task_rule.h"

TEST(TaskRules, NothingToWrite) {
  const int rule = 0;
  EXPECT_TRUE(Config(4, &rule).isNull());
  EXPECT_TRUE(Config(2, nullptr).isNull());
}
