#include "zqprotocolstack/traffic/snapshots.h"

#include "zqprotocolstack/check_request.h"

TEST(Snapshots, Object) {
  CReqTrafficSnapInstanceNew create;
  int length;
  EXPECT_FALSE(create.Serialize(&length));
  create.SetRequest({}, {0});
  EXPECT_EQ(Call(create), "trafficSnap.factory.instance " + Line(R"({"channel":0})"));
  EXPECT_EQ(create.Deserialize(R"({"result":0})", 0), int(ERR_DATA_INVALID));

  CReqTrafficSnapInstance older;
  older.SetRequest({1, 2, 3}, {4});
  EXPECT_EQ(Sent(older),
            Line(R"({"session":1,"id":2,"method":"trafficSnap.factory.instance","params":{"channel":4}})"));
  EXPECT_EQ(older.Deserialize(R"({"result":7})", 0), 0);
  EXPECT_EQ(older.GetObject(), 7u);
  EXPECT_EQ(Call<CReqTrafficSnapDestroy>({}), "trafficSnap.destroy null\n");
  EXPECT_EQ(Call<CReqTrafficSnapDestroyNew>({}), "trafficSnap.destroy null\n");
}

TEST(Snapshots, JunctionCar) {
  CReqTrafficSnapGetJunctionCarInfo get;
  for (const auto& [recency, name] : {std::pair{0, ""}, {1, "Newest"}, {2, "Oldest"}, {3, ""}})
    EXPECT_EQ(Call<CReqTrafficSnapGetJunctionCarInfo>({.Recency = recency, .Index = 5}),
              "trafficSnap.getJunctionCarInfo " +
                  Line(R"({"condition":{"Index":5,"Recency":")" + std::string(name) + "\"}}"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":{"TrafficCar":{"PlateNumber":"p","Speed":50}}}})"));
  EXPECT_EQ(Values(get.m_stuOut.TrafficCar.PlateNumber, get.m_stuOut.TrafficCar.Speed), "p 50");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":{}}})"));
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));
}

TEST(Snapshots, Lanes) {
  CReqTrafficSnapQueryLaneInfo get;
  EXPECT_EQ(Call(get), "trafficSnap.getLanesState " + Line(R"({"condition":{"LaneNumber":-1}})"));
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));
  const std::string lane = R"({"LaneNumber":4,"Direction":["Left","UTurn","left",1,1,1,1,1,1,1],"JamState":"Slowed",
                               "Flow":{"LargeVehicle":5,"MediumVehicle":6,"SmallVehicle":7,"Moto":8}})";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"state":{"LaneInfo":)" + ListOf(40, lane) +
                               R"(,"LightInfo":{"Straight":"Red","Left":"Green","Right":"Yellow","UTurn":"red"}}}})"));
  const NET_TRAFFICSNAP_LANES_STATE_INFO& r = get.m_stuOut;
  const NET_TRAFFICSNAP_LANE_STATE_INFO& l = r.LaneInfo[31];
  EXPECT_EQ(Values(r.LaneInfoNum, l.LaneNumber, l.DirectionNum, l.Direction[0], l.Direction[1], l.Direction[2],
                   l.JamState, l.LargeVehicle, l.MediumVehicle, l.SmallVehicle, l.Moto),
            "32 4 8 2 4 0 3 5 6 7 8");
  EXPECT_EQ(Values(r.LightInfo.Straight, r.LightInfo.Left, r.LightInfo.Right, r.LightInfo.UTurn), "1 2 3 0");
}
