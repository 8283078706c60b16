#include "zqprotocolstack/traffic/snapshots.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/traffic/junction_control.h"
#include "zqprotocolstack/traffic/snapshot_devices.h"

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

TEST(SnapshotDevices, Radar) {
  CReqTrafficSnapRadarInfo get;
  EXPECT_EQ(Call(get), "trafficSnap.getDeviceInfo " + Line(R"({"type":["Radar"]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":{"RadarInfo":{"SerialNo":"s","Vendor":"v","Type":"t",
      "WokingState":2,"MatchState":3,"RelayWorkCount":4,"RunningState":1,"CommPort":5,"FalseAlarmPointInfo":)" +
                               ListOf(70, "[6,-7]") + "}}}}"));
  const NET_TRAFFICSNAP_RADAR_INFO& r = get.m_stuOut;
  EXPECT_EQ(Values(r.SerialNo, r.Vendor, r.Type, r.WokingState, r.MatchState, r.RelayWorkCount, r.RunningState,
                   r.CommPort, r.FalseAlarmPointInfoNum, r.FalseAlarmPointInfo[63].y),
            "s v t 2 -1 4 1 5 64 -7");
}

TEST(SnapshotDevices, Strobe) {
  CReqTrafficSnapStrobeInfo get;
  EXPECT_EQ(Call(get), "trafficSnap.getDeviceInfo " + Line(R"({"type":["Strobe"]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":{"StrobeInfo":{"SerialNo":"s","Vendor":"v","Type":"t",
      "WokingState":"2","FalseCode":31,"RunningTimes":3,"RunningState":4,"StrobeActionReason":5,
      "HeavyCurrentRelayState":6,"SignalRelay1State":7,"SignalRelay2State":8,"GroundSenseInState":9,"StrobeInState":256,
      "RailState":11,"CommPort":12}}}})"));
  const NET_TRAFFICSNAP_STROBE_INFO& r = get.m_stuOut;
  EXPECT_EQ(Values(r.SerialNo, r.Vendor, r.Type, r.WokingState, r.FalseCode, r.RunningTimes, r.RunningState,
                   r.StrobeActionReason),
            "s v t -1 31 3 4 5");
  EXPECT_EQ(Values(r.HeavyCurrentRelayState, r.SignalRelay1State, r.SignalRelay2State, r.GroundSenseInState,
                   r.StrobeInState, r.RailState, r.CommPort),
            "6 7 8 9 -1 11 12");
}

TEST(SnapshotDevices, ScreensAndLocks) {
  CReqTrafficSnapParkScreenInfo screens;
  EXPECT_EQ(Call(screens), "trafficSnap.getDeviceInfo " + Line(R"({"type":["ParkScreen"]})"));
  EXPECT_TRUE(Accepts(screens, R"({"result":true,"params":{"info":{"ParkScreen":)" +
                                   ListOf(3, R"({"WokingState":1,"FaultType":2,"FaultScreenNo":3,"EnvBrightness":4,
      "Temperature":36.6,"RunTimes":5,"CommPort":6,"Version":"v","LastSelfCheckFinishTime":"t"})") +
                                   "}}}"));
  const NET_TRAFFICSNAP_PARK_SCREEN_ITEM& s = screens.m_stuOut.ParkScreen[1];
  EXPECT_EQ(Values(screens.m_stuOut.ParkScreenNum, s.WokingState, s.FaultType, s.FaultScreenNo, s.EnvBrightness,
                   s.Temperature, s.RunTimes, s.CommPort, s.Version, s.LastSelfCheckFinishTime),
            "2 1 2 3 4 36.6 5 6 v t");

  EXPECT_EQ(Call<CReqGetTrafficSnapDeviceInfo>({.type = 2}), "trafficSnap.getDeviceInfo " + Line(R"({"type":[""]})"));
  CReqGetTrafficSnapDeviceInfo locks;
  locks.m_stuIn.type = 1;
  EXPECT_EQ(Call(locks), "trafficSnap.getDeviceInfo " + Line(R"({"type":["ParkingLock"]})"));
  EXPECT_TRUE(Accepts(locks, R"({"result":true,"params":{"info":{"ParkingLocksInfo":[{"Type":"t","WokingState":7,
                                 "CommPort":2,"Address":"a","RunningState":8,"Key":"k"},{}]}}})"));
  const NET_TRAFFICSNAP_PARKING_LOCK_INFO* l = locks.m_stuOut.ParkingLocksInfo;
  EXPECT_EQ(Values(locks.m_stuOut.ParkingLocksInfoNum, l->Type, l->WokingState, l->CommPort, l->Address,
                   l->RunningState, l->Key, l[1].WokingState, l[1].RunningState),
            "2 t 7 2 a 8 k -1 -1");
}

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
