#include "zqprotocolstack/drones/points.h"

#include "zqprotocolstack/drones/check_frames.h"

using u8 = uint8_t;

TEST(DronePoints, Rally) {
  const NET_UAV_RALLY_POINT_INFO points[2] = {{1, -2, 3, -4, 50000, 6, 7, 8, 9, 10, {}}};
  const Bytes first = Payload(1, -2, int16_t(3), int16_t(-4), uint16_t(50000), u8(6), u8(7), u8(8), u8(2), u8(10));
  CReqSetRallyPoints set;
  set.SetRequest({}, {0, points, 2});
  EXPECT_EQ(Frames(set), Frame(175, first) + Frame(175, Bytes(17) + Payload(u8(2), u8(0))));
  EXPECT_EQ(Call(set), "uavRallyPoints.set " + Line(R"({"length":54})"));
  int length;
  set.SetRequest({}, {0, points, 0});
  EXPECT_EQ(set.Serialize(&length), nullptr);

  const NET_UAV_RALLY_FETCH_INFO wanted[] = {{1, 2, 3, {}}, {4, 5, 6, {}}};
  NET_UAV_RALLY_POINT_INFO read[2] = {};
  NET_OUT_UAVRALLYPOINTS_GET out = {0, read, 1, 0};
  CReqGetRallyPoints get;
  get.SetRequest({}, {0, wanted, 2}, out);
  EXPECT_EQ(Frames(get), Frame(176, {1, 2, 3}) + Frame(176, {4, 5, 6}));
  Receive(get, Frame(175, first) + Frame(175, first) + Bytes(6));
  get.GetResult(out);
  EXPECT_EQ(Values(out.nTotal, read[0].nLongitude, read[0].wLandingDirection, read[0].byFlags, read[1].byFlags),
            "2 -2 50000 10 0");
  get.SetRequest({}, {0, nullptr, 0}, {0, nullptr, 0, 0});
  EXPECT_EQ(Call(get), "uavRallyPoints.get " + Line(R"({"length":0})"));

  CReqNotifyUAVRallyPoint told;
  EXPECT_TRUE(Accepts(told, R"({"method":"client.notifyRallyPoints","params":{"length":3}})"));
  const Bytes frames = Frame(175, first) + Bytes(26);
  EXPECT_TRUE(told.DecodeRallyPoints(frames.data(), int(frames.size())));
  int count;
  EXPECT_EQ(told.GetRallyPoints(&count)->nLatitude, 1);
  EXPECT_EQ(count, 1);
}

TEST(DronePoints, NoFlyZones) {
  const NET_UAV_NOFLYZONE_POINT_INFO point = {{1, 2, 3, 4}, 5, 6, 7, {8, 9, 10, 11, 12}, {}};
  const Bytes sent = Payload(1.f, 2.f, 3.f, 4.f, int16_t(5), int16_t(6), int16_t(1)) + Bytes{8, 9, 10, 11, 12};
  CReqFenceSetPoints set;
  set.SetRequest({}, {0, &point, 1});
  EXPECT_EQ(Frames(set), Frame(160, sent));
  EXPECT_EQ(Call(set), "uavNoFlyZones.set " + Line(R"({"length":35})"));

  const NET_UAV_NOFLYZONE_FETCH_INFO wanted = {258, 3, 4, {}};
  CReqFenceFetchPoints get;
  get.SetRequest({}, {0, &wanted, 1}, {0, nullptr, 0, 0});
  EXPECT_EQ(Frames(get), Frame(161, {2, 1, 3, 4}));
  EXPECT_EQ(Call(get), "uavNoFlyZones.get " + Line(R"({"length":12})"));

  CReqNotifyUAVFencePoint told;
  const Bytes frames = Frame(160, sent) + Frame(160, sent);
  int count;
  EXPECT_TRUE(told.DecodeNoFlyZonePoints(frames.data(), 70));
  const NET_UAV_NOFLYZONE_POINT_INFO* read = told.GetNoFlyZonePoints(&count);
  EXPECT_EQ(Values(count, read[1].fValues[3], read[1].wValue6, read[1].byValues[4]), "2 4 6 12");
  EXPECT_TRUE(told.DecodeNoFlyZonePoints(frames.data(), 34));
  told.GetNoFlyZonePoints(&count);
  EXPECT_EQ(count, 0);
}
