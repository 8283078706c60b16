#include "config/access/rights.h"

#include "check.h"

TEST(Rights, NumberedOnesBelongToAFamily) {
  const struct {
    const char* name;
    int right, index;
  } cases[] = {{"Monitor", 2, -1},         {"Monitor_xx", 3, -1},
               {"Monitor_3", 3, 3},        {"Replay_007", 5, 7},
               {"PTZ_12", 58, 12},         {"Bypass_Partial", 40, -1},
               {"Monitor_", 0, -1},        {"Monitor_3a", 0, -1},
               {"monitor_3", 0, -1},       {"Foo_3", 0, -1},
               {"Monitor_-3", 0, -1},      {"CourseRecord_5", 0, -1},
               {"PTZ_99999999999", 0, -1}, {"", 0, -1}};
  for (const auto& c : cases) {
    int32_t index = 5;
    EXPECT_EQ(LookupRight(c.name, index), c.right) << c.name;
    EXPECT_EQ(index, c.index) << c.name;
  }
  const auto r = ReadNew<RightsList>(R"({"list":{"Reboot":"AuthShutdown","PTZ_2":"authptzctr"}})");
  EXPECT_EQ(Values(r->Count, r->Entries[0].Right, r->Entries[0].Group, r->Entries[0].Index), "2 58 0 2");
  EXPECT_EQ(Values(r->Entries[1].Right, r->Entries[1].Group, r->Entries[1].Index), "50 15 -1");
}
