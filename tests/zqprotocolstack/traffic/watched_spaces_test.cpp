#include "zqprotocolstack/traffic/watched_spaces.h"

#include "zqprotocolstack/check_request.h"

TEST(WatchedSpaces, Cars) {
  int32_t lanes[] = {5, 6, 7};
  EXPECT_EQ(Call<CGetParkingSpaceStatus>({.Lane = lanes, .LaneNum = {3}}),
            "trafficSnap.getParkingSpaceStatus " + Line(R"({"condition":{"Lane":[5,6,7]}})"));
  CGetParkingSpaceStatus get;
  EXPECT_EQ(Call(get), "trafficSnap.getParkingSpaceStatus " + Line(R"({"condition":null})"));
  NET_PARKINGSPACE_STATUS spaces[2];
  std::memset(spaces, 1, sizeof spaces);
  NET_OUT_GET_PARKINGSPACE_STATUS out = {sizeof out, spaces, 2, 0};
  get.SetRequest({}, {}, {&out});
  const std::string reply = R"({"result":true,"params":{"status":[{"Lane":3,"PictureId":4,
                                "TrafficCar":{"PlateNumber":"p"}},{"Lane":5},{},{},{}]}})";
  EXPECT_TRUE(Accepts(get, reply));
  EXPECT_EQ(Values(out.statusNum, spaces[0].dwSize, spaces[0].Lane, spaces[0].PictureId,
                   spaces[0].TrafficCar.PlateNumber, spaces[1].Lane, spaces[1].TrafficCar.PlateNumber),
            "2 2768 3 4 p 5 ");
  out.statusMax = 0;
  EXPECT_EQ(get.Deserialize(reply.c_str(), 0), 0);
  EXPECT_EQ(out.statusNum, 0);
  get.m_stuOut.record = nullptr;
  EXPECT_NE(get.Deserialize(reply.c_str(), 0), 0);
}

TEST(WatchedSpaces, Lights) {
  CReqGetCarPortLightStatus get;
  EXPECT_EQ(Call(get), "trafficSnap.getParkingSpaceLightStatus null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"status":{"delayTime":5,"keepTime":6,
      "lights":[{"color":"GREEN","state":2},{"color":"blue","state":3},{},{},{},{}]}}})"));
  const NET_PARKINGSPACE_LIGHT_STATUS& r = get.m_stuOut.status;
  EXPECT_EQ(Values(r.lightsNum, r.lights[0].color, r.lights[0].state, r.lights[1].color, r.lights[1].state, r.delayTime,
                   r.keepTime),
            "4 1 2 -1 0 5 6");
  EXPECT_EQ(get.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(ERR_DATA_INVALID));

  EXPECT_EQ(Call<CReqSetCarPortLightStatus>({.status = {.lightsNum = 2,
                                                        .lights = {{.color = 2, .state = 5}, {.color = 1, .state = 2}},
                                                        .delayTime = 5,
                                                        .keepTime = 6}}),
            "trafficSnap.setParkingSpaceLightStatus " +
                Line(R"({"status":{"delayTime":5,"keepTime":6,"lights":[null,{"color":"green","state":2}]}})"));
}
