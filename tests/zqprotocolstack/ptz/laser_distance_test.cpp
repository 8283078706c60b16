#include "zqprotocolstack/ptz/laser_distance.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(LaserDistance, Result) {
  CReqGetDistanceRes get;
  get.SetRequest({}, {4});
  EXPECT_EQ(Call(get), "LaserDistMeasure.getDistanceRes " + Line(R"({"Channel":4})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Distance":4294967295,"OverTimeStatus":-1,"Status":3}})"));
  EXPECT_EQ(Values(get.m_stuOut.Distance, get.m_stuOut.OverTimeStatus, get.m_stuOut.Status), "4294967295 -1 3");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"Status":9}})", 0), 0);
  EXPECT_EQ(get.m_stuOut.Status, -1);
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Parsed<LaserDistance>(R"({"distance":5})")->distance, 5u);
}
