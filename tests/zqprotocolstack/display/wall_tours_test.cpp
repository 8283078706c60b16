#include "zqprotocolstack/display/wall_tours.h"

#include "zqprotocolstack/check_request.h"

TEST(WallTours, Notifications) {
  const std::string detail = R"({"MonitorWall":{"Name":"w"},"Blocks":{"a":{}}})";
  CReqMonitorWallNotifyTourStatus tour;
  EXPECT_TRUE(Accepts(tour, R"({"method":"client.notifyTourStatus","params":{"info":{"name":"day","status":"start",
                               "detail":)" +
                                detail + "}}}"));
  EXPECT_EQ(Values(tour.m_stuOut.status, tour.m_stuOut.detail.Name, tour.m_stuOut.detail.Blocks[0].Name), "1 day a");
  EXPECT_FALSE(Accepts(tour, R"({"method":"client.notifyTourStatus","params":{}})"));
  EXPECT_FALSE(Accepts(tour, R"({"method":"client.notifyTourstatus","params":{"info":{}}})"));

  CReqNotifyMonitorWallScene scene;
  EXPECT_TRUE(Accepts(scene, R"({"method":"client.notifyMonitorWallScene","params":{"currentCollectionName":"day",
                                "info":)" +
                                 detail + "}}"));
  EXPECT_EQ(Values(scene.m_stuOut.currentCollectionName, scene.m_stuOut.info.MonitorWall.Name), "day w");
  EXPECT_FALSE(
      Accepts(scene, R"({"method":"client.notifyMonitorWallScene","params":{"currentCollectionName":"night"}})"));
  EXPECT_STREQ(scene.m_stuOut.currentCollectionName, "night");
}
