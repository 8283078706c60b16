#include "zqprotocolstack/video/scenic_spots.h"

#include "zqprotocolstack/check_request.h"

TEST(ScenicSpots, Points) {
  CReqScenicSpotSetPointinfo set;
  set.m_stuIn = {.channel = 1,
                 .Info = {.Index = 2,
                          .Enable = {1},
                          .Position = {3, 4, 5},
                          .Point = {6, 7},
                          .TitleName = "t",
                          .TitleType = 200,
                          .ShapType = -1},
                 .SyncToChannelsNum = 0};
  const std::string sent = R"({"channel":1,"Index":2,"Enable":true,"TitleAttribute":false,"Position":[3,4,5],
                               "Point":[6,7],"TitleName":"t","TitleType":200)";
  EXPECT_EQ(Call(set), "ScenicSpot.setPointInfo " + Line(sent + "}"));
  set.m_stuIn.Info.ShapType = 0;
  set.m_stuIn.Info.PolygonNum = 1, set.m_stuIn.Info.Polygon[0] = {30, -40};
  set.m_stuIn.SyncToChannelsNum = 1, set.m_stuIn.SyncToChannels[0] = 65535;
  EXPECT_EQ(Call(set), "ScenicSpot.setPointInfo " +
                           Line(sent + R"(,"ShapType":0,"Polygon":[[30,-40]],"SyncToChannels":[65535]})"));
  EXPECT_TRUE(Accepts(set, R"({"result":true,"params":{"SyncToChannels":[1,2,70000]}})"));
  EXPECT_EQ(Values(set.m_stuOut.SyncToChannelsNum, set.m_stuOut.SyncToChannels[2]), "3 4464");

  const auto get = std::make_unique<CReqScenicSpotGetPointinfos>();
  get->m_stuIn = {.channel = 1, .offset = 2, .limit = 3};
  EXPECT_EQ(Call(*get), "ScenicSpot.getPointInfos " + Line(R"({"channel":1,"offset":2,"limit":3})"));
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"total":9,"PointInfos":[{"Index":2,"Enable":true,
      "TitleAttribute":true,"Postion":[100,200,300],"Point":[6,7],"TitleName":"t","TitleType":300,"ShapType":1,
      "Polygon":[[1,2],[3],[5,6]]},{"ShapType":2}]}})"));
  const ScenicSpotEntry* entries = get->m_stuOut.PointInfos;
  const NET_SCENICSPOT_POINT_INFO& r = entries->Info;
  EXPECT_EQ(Values(get->m_stuOut.total, get->m_stuOut.PointInfosNum, r.Index, r.Enable, r.TitleAttribute, r.Position[0],
                   r.Position[1], r.Position[2], r.Point[1], r.TitleName, r.TitleType, r.ShapType),
            "9 2 2 1 1 100 300 200 7 t 44 1");
  EXPECT_EQ(Values(r.PolygonNum, r.Polygon[1].x, r.Polygon[1].y, entries[1].Info.ShapType), "2 5 6 -1");
}

TEST(ScenicSpots, Service) {
  CReqScenicSpotGetCaps caps;
  caps.m_stuIn.value = 1;
  EXPECT_EQ(Call(caps), "ScenicSpot.getCaps " + Line(R"({"channel":1})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"Enable":true,"TotalNum":2,"RegionNum":3,
                                "SyncToChannels":[4,5]}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.Enable, caps.m_stuOut.TotalNum, caps.m_stuOut.RegionNum,
                   caps.m_stuOut.SyncToChannelsNum, caps.m_stuOut.SyncToChannels[1]),
            "1 2 3 2 5");
  EXPECT_EQ(Call<CReqScenicSpotTurnToPoint>({.channel = 1, .Index = 2}),
            "ScenicSpot.turnToPoint " + Line(R"({"channel":1,"Index":2})"));
}
