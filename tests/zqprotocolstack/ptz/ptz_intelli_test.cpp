#include "zqprotocolstack/ptz/ptz_intelli.h"

#include "zqprotocolstack/check_request.h"

TEST(PtzIntelli, Tracking) {
  NET_IN_PTZ_TRACK_MOVE move = {0,  1,  2,  {3, 4, 5}, {}, {6, 7}, {},  {0},          8, 9,
                                10, 11, 12, 13,        14, 15,     "t", {1960, 1, 1}, 6, "u"};
  const std::string common = R"({"channel":1,"flag":2,"position":[3,4,5],"speed":[6,7])";
  EXPECT_EQ(Call<CReqPtzControlIntelliTrackMove>(move), "PtzIntelli.trackMove " + Line(common + "}"));
  move.HasTrackObject = true;
  EXPECT_EQ(Call<CReqPtzControlIntelliTrackMove>(move),
            "PtzIntelli.trackMove " + Line(common + R"(,"TrackObject":{"Command":8,"LinkObjectID":9,"LinkEventID":10,
                "AlarmType":11,"SpeedValue":12,"Longitude":13,"Latitude":14,"Distance":15,"ObjectType":"t",
                "LinkRealUTC":0,"Azimuth":6,"LinkTargetUUID":"u"}})"));

  CReqPtzControlGetTrackMoveInfo get(4);
  EXPECT_EQ(Call(get), "PtzIntelli.getTrackMoveStatus " + Line(R"({"Channel":4})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"TrackStatus":2,"ControlSource":"s"}})"));
  EXPECT_EQ(Values(get.m_stuOut.TrackStatus, get.m_stuOut.ControlSource), "2 s");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"TrackStatus":3}})", 0), 0);
  EXPECT_EQ(get.m_stuOut.TrackStatus, -1);
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);

  EXPECT_EQ(Call<CPTZIntelliSetTrackObjectInfo>({}), "PtzIntelli.setTrackObjectInfo null\n");
  EXPECT_EQ(Call<CPTZIntelliSetTrackObjectInfo>({0, {1}, -1, {1}, 2, {1}, 3, {1}, 4294967295, {1}, 5,  {1},
                                                 6, {1}, 7,  {1}, 8, {1}, 9, {5}, {1, 2, 3},  {1}, "b"}),
            "PtzIntelli.setTrackObjectInfo " +
                Line(R"({"Speed":-1,"Azimuth":2,"Action":3,"Longitude":4294967295,"Latitude":5,"Distance":6,"Channel":7,
                         "Time":8,"TargetId":9,"Position":[1,2,3],"ExtBusinessID":"b"})"));
}
