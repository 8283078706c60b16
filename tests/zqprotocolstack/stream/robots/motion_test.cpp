/*
 * Decodes collision, blocked-road and overload events, checking direction names, coordinates and
 * where in the event a key is read from.
 */
#include "zqprotocolstack/stream/robots/motion.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(RobotMotion, Alarms) {
  // The match is case-sensitive: "front" gives 1 and "Front" gives 0.
  for (const auto& [data, direction] : {std::pair{R"("Direction":"front")", 1}, {R"("Direction":"Front")", 0}})
    EXPECT_EQ(Structure<RobotCollision>("RobotCollision", data).Direction, direction);
  const auto blocked = Structure<RobotRoadBlocked>("RobotRoadBlocked", R"("Position":[1,-2],"BlockPosition":[3,4],
      "BlockSize":[5,6,7],"Direction":"Back")");
  EXPECT_EQ(Values(blocked.Position[1], blocked.BlockPosition[1], blocked.BlockSize[2], blocked.Direction), "-2 4 7 2");
  // BlockSize sent alone stays 0, though it is stored above alongside the other keys.
  EXPECT_EQ(Structure<RobotRoadBlocked>("RobotRoadBlocked", R"("BlockSize":[5,6,7])").BlockSize[0], 0);

  EventRecord r = {};
  EXPECT_TRUE(ParseEvent(Tree(R"({"Code":"RobotOverload","TaskId":5,"Overload":6,"Data":{"TaskId":7}})"), 0, r));
  const Owned<RobotOverload> load(static_cast<RobotOverload*>(r.Structure), ReleaseEvent);
  // TaskId is 5 beside Data and 7 inside it, and the outer one must win.
  EXPECT_EQ(Values(load->TaskId, load->Overload), "5 6");
}
