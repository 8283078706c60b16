#include "zqprotocolstack/video/picture_joining.h"

#include "zqprotocolstack/check_request.h"

TEST(PictureJoining, Points) {
  const auto get = std::make_unique<CReqVideoJoinServerGetCalibratePoints>();
  const std::string group = R"({"pointSet":{"channelID":[1,2],"pointPair":[[[3,4],[5,6]],)";
  EXPECT_TRUE(Accepts(
      *get, R"({"result":true,"params":{"mode":"Manual","pointGroups":[)" + group + "[[7,8],[7,8],[7,8]]]}}]}}"));
  const auto set = std::make_unique<CReqVideoJoinServerCalibrate>();
  set->m_stuIn = get->m_stuOut;
  EXPECT_EQ(Call(*set),
            "VideoJoinServer.calibrate " + Line(R"({"mode":"Manual","pointGroups":[)" + group + "[[0,0],[0,0]]]}}]}"));
  set->m_stuIn.mode = 1;
  EXPECT_EQ(Call(*set), "VideoJoinServer.calibrate " + Line(R"({"mode":"Auto"})"));
  CReqVideoJoinServerGetJoinStatus status;
  EXPECT_TRUE(Accepts(status, R"({"result":true,"params":{"JoinStatus":"Doing"}})"));
  EXPECT_EQ(status.m_stuOut.JoinStatus, 2);
}
