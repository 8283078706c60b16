#include "zqprotocolstack/tasks/params.h"

#include "zqprotocolstack/check_request.h"

TEST(TaskParams, Written) {
  const auto groups = std::make_unique<NET_IN_TASK_GROUP_SIMILARITY>();
  groups->groupIDNum = 1;
  EXPECT_EQ(Written(*groups), Line("null"));
  groups->similaryNum = 1;
  groups->similary[0] = 80;
  EXPECT_EQ(Written(*groups), Line(R"({"action":false,"groupID":[""],"similary":[80]})"));
  const auto channels = std::make_unique<NET_IN_TASK_CHANNELS>();
  EXPECT_EQ(Written(*channels), Line(R"({"TaskInfo":[]})"));
  channels->TaskInfoNum = 1;
  channels->TaskInfo[0].TaskID = 3;
  EXPECT_EQ(Written(*channels), Line(R"({"TaskInfo":[{"TaskID":3}]})"));
  POLLING_TASK_INFO source = {0, nullptr, "u", "t"};
  EXPECT_EQ(
      Written(NET_IN_UPDATE_POLLING_TASK{0, 5, {6, -1, {1}, &source}}),
      Line(R"({"TaskID":5,"Task":{"Interval":6,"LoopCount":-1,"InfoList":[{"TaskUserData":"t","UserData":"u"}]}})"));
  EXPECT_EQ(Written(NET_IN_TASK_SOURCE_TYPE{0, 8}), Line(R"({"TaskInfo":{"SourceType":"AllSourceType"}})"));
  EXPECT_EQ(Written(NET_IN_TASK_CLIENT_DATA{0, 1, "c", "d"}),
            Line(R"({"TaskID":1,"Data":{"ClientIP":"c","DeviceID":"d"}})"));
  EXPECT_EQ(Written(NET_IN_TASK_ENABLE{0, {5}, -2}), Line(R"({"Enable":true,"TaskId":-2})"));
}
