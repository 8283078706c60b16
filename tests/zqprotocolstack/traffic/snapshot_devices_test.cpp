#include "zqprotocolstack/traffic/snapshot_devices.h"

#include "zqprotocolstack/check_request.h"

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
