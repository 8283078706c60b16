#include "config/traffic/parking_guidance.h"

#include "config/check_command.h"

TEST(ParkingGuidance, Screens) {
  Buffer<CFG_PARKING_SPACE_SCREEN_INFO> r("ParkingSpaceScreen", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"ipAddr":10,"port":"80","enable":1,"deviceNo":"A"},null,{}])")));
  EXPECT_EQ(Values(r.length, r->szIpAddr, r->nPort, r->bEnable, r->szDeviceNo, r[1].nPort), "1576  0 0 A 0");
  r.size = 788;
  EXPECT_EQ(Tree(r.pack()).size(), 1u);
  r.size = 1000;
  EXPECT_EQ(r.pack(), "failed");
  EXPECT_EQ(Json::Write(Echo("ParkingSpaceCellStatus", R"({"cellNumber":12,"cellType":2})")),
            Line(R"([{"cellNumber":12,"cellType":2}])"));
}

TEST(ParkingGuidance, LightState) {
  Buffer<ParkingSpaceLightStateConfig> r("ParkingSpaceLightState");
  const std::string nine =
      R"({"A":1,"Blue":300,"Green":1,"Pink":1,"Purple":1,"Red":null,"White":1,"Yellow":1,"blue":2,"red":3})";
  EXPECT_TRUE(r.parse(Reply(R"({"SpaceFree":{"red":1,"Green":2},"SpaceFull":)" + nine +
                            R"(,"NetworkException":{"NetPortAbort":)" + ListOf(6, R"({"Pink":5})") + "}}")));
  EXPECT_EQ(Values(r->SpaceFull.States[2], r->SpaceFull.States[0], r->NetPortAbortNum.value), "2 0 4");
  r->NetPortAbortNum.value = 6;
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(Json::Write(text["SpaceFree"]),
            Line(R"({"Blue":0,"Green":2,"Pink":0,"Purple":0,"Red":1,"White":0,"Yellow":0})"));
  EXPECT_EQ(text["NetworkException"]["NetPortAbort"].size(), 4u);
}
