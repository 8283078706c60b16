#include "zqprotocolstack/parking/lane_locks.h"

#include "zqprotocolstack/records/check_record.h"

TEST(LaneLocks, States) {
  Parsed<LaneLockStateRecord> r(
      R"({"StateList":[{"Lane":1,"State":"LockDown","VoltageState":2}],"ControlType":"Manual"})");
  EXPECT_EQ(Values(r->StateListNum, r->StateList[0].Lane, r->StateList[0].State, r->StateList[0].VoltageState,
                   r->ControlType),
            "1 1 2 2 0");
  r->ControlType = 2;
  EXPECT_EQ(Written(*r), Line(R"({"ControlType":"Manual","StateList":[{"Lane":1,"State":"LockDown"}]})"));
}
