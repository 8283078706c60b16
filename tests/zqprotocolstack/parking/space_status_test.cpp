#include "zqprotocolstack/parking/space_status.h"

#include "zqprotocolstack/check_request.h"

TEST(SpaceStatus, Spaces) {
  CReqGetAllParkingSpaceStatus get;
  NET_PARKING_SPACE_STATUS_INFO spaces[5] = {{.Plate = "kept"}};
  get.m_stuOut = {.pStatus = spaces, .nMaxCount = {5}};
  EXPECT_EQ(Call(get), "trafficParking.getAllParkingSpaceStatus null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"status":)" +
                               ListOf(8, R"({"Lane":4,"Status":"NoPark","SpaceType":2,"Time":5000000000})") +
                               R"(,"sceneType":"ParkingStatistics","statisticsMode":"AreaMode","areaStatus":)" +
                               ListOf(12, R"({"Name":"a","Count":6,"SpaceType":1,"RemainCnt":-7})") + "}}"));
  const NET_OUT_GET_ALL_PARKING_SPACE_STATUS& r = get.m_stuOut;
  EXPECT_EQ(Values(r.nRetCount, spaces[4].Lane, spaces[4].Status, spaces[4].SpaceType, spaces[4].Time),
            "5 4 2 -1 5000000000");
  EXPECT_EQ(Values(r.sceneType, r.statisticsMode, r.nAreaCount, r.areas[9].Name, r.areas[9].Count, r.areas[9].SpaceType,
                   r.areas[9].RemainCnt),
            "2 1 10 a 6 1 -7");
}
