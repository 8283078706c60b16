/*
 * Checks that the type picks the class name sent and whether the caller's caps record is filled:
 * type 1 sends IntelliParking and reads Support 5, while type 0 sends an empty class and leaves
 * the 9 untouched.
 */
#include "zqprotocolstack/statistics/flow_stat.h"

#include "zqprotocolstack/check_request.h"

TEST(FlowStat, Calls) {
  for (const int type : {0, 1}) {
    NET_FLOWSTAT_INTELLI_PARKING_CAPS caps = {9};
    CReqFlowStatGetCaps get;
    get.SetRequest({}, {.channel = 4, .type = type}, {.Caps = &caps});
    EXPECT_EQ(Call(get), "FlowStat.getCaps " +
                             Line(type ? R"({"channel":4,"class":"IntelliParking"})" : R"({"channel":4,"class":""})"));
    EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Caps":{"Support":5}}})"));
    EXPECT_EQ(caps.Support, type ? 5u : 9u);
  }
  EXPECT_EQ(Call<CReqFlowStatClearOSD>({.Channel = 4, .type = 5}),
            "FlowStat.clearOSD " + Line(R"({"Channel":4,"class":""})"));
}
