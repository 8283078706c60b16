#include "zqprotocolstack/traffic/junction_control.h"

#include "zqprotocolstack/check_request.h"

TEST(JunctionControl, Commands) {
  NET_IN_OPEN_STROBE open = {
      .openType = 3, .location = 4, .customParkNo = "c", .isAutoOpen = {5}, .isTrustCar = {0}, .entryOrExitType = 6};
  EXPECT_EQ(Call<CReqOpenStrobe>(open), "trafficSnap.openStrobe " + Line(R"({"info":{"plateNumber":"",
      "openType":"Manual","location":4,"customParkNo":"c","isAutoOpen":true,"isTrustCar":false,"entryOrExitType":6}})"));
  EXPECT_EQ(Call<CReqCloseStrobe>({.location = 4, .customParkNo = "c", .key = "k"}),
            "trafficSnap.closeStrobe " + Line(R"({"info":{"location":4,"customParkNo":"c","key":"k"}})"));
  EXPECT_EQ(Call<CReqCloseStrobe>({}), "trafficSnap.closeStrobe " + Line(R"({"info":{"location":0}})"));
  EXPECT_EQ(Call<CReqForbidOpenStrobe>({.time = 5}), "trafficSnap.forbidOpenStrobe " + Line(R"({"info":{"time":5}})"));
  EXPECT_EQ(Call<CReqForceBreaking>({.laneMask = 3, .breakingType = 270, .lastRecognized = {2}}),
            "trafficSnap.forceBreaking " +
                Line(R"({"info":{"laneMask":3,"breakingType":"TrafficYellowInRoute","lastRecognized":true}})"));
  EXPECT_EQ(Call<CReqManTrafficSnap>({}), "trafficSnap.manSnap null\n");
  EXPECT_EQ(CReqManTrafficSnap().Deserialize("{}", 0), int(ERR_DATA_INVALID));
  EXPECT_EQ(Call<CReqForceLightState>({.direction = 0x15}),
            "trafficSnap.forceTrafficLightState " + Line(R"({"direction":["Straight","TurnRight"]})"));
  EXPECT_EQ(Call<CReqForceLightState>({.direction = 0x10}), "trafficSnap.forceTrafficLightState null\n");
}
