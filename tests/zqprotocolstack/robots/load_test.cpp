/*
 * Checks how the robot load requests take in notifications and replies. Notifications fill
 * m_stuNotice and replies fill m_stuOut. Several requests receive two messages in a row, because a
 * field that the second message lacks may either keep its earlier value or be set anew, and the
 * expected values record which.
 */
#include "zqprotocolstack/robots/load.h"

#include "zqprotocolstack/check_request.h"

// Builds a notification whose method is client.notify followed by name, so ShelfState gives
// client.notifyShelfState. As params is pasted in as raw JSON, a caller can also pass null.
template <class Request> static bool Told(Request& request, const char* name, const char* params) {
  return Accepts(request, R"({"method":"client.notify)" + std::string(name) + R"(","params":)" + params + "}");
}

TEST(RobotLoad, Notifications) {
  CReqRobotShelfStateAttach shelf;
  EXPECT_TRUE(Told(shelf, "ShelfState", R"({"shelfState":{"State":1,"Angle":2,"PosX":3,"PosY":4,"ID":"i"}})"));
  const NET_ROBOT_SHELF_STATE_INFO& s = shelf.m_stuNotice.shelfState;
  EXPECT_EQ(Values(s.State, s.Angle, s.PosX, s.PosY, s.ID), "1 2 3 4 i");
  // State 2 is not taken over but read as -1. The reference s still points into the same notice,
  // so it shows the new value.
  EXPECT_TRUE(Told(shelf, "ShelfState", R"({"shelfState":{"State":2}})"));
  EXPECT_EQ(s.State, -1);
  CReqRobotRollerStateManagerAttach roller;
  EXPECT_TRUE(Told(roller, "RollerState", R"({"SerialNumber":"s","rollerState":{"LoadState":1}})"));
  // The second notice has no SerialNumber, and the s from the first one stays, while LoadState
  // moves on to 2.
  EXPECT_TRUE(Told(roller, "RollerState", R"({"rollerState":{"LoadState":2}})"));
  EXPECT_EQ(Values(roller.m_stuNotice.SerialNumber, roller.m_stuNotice.LoadState), "s 2");
  CReqRobotTipperStateManagerAttach tipper;
  EXPECT_TRUE(Told(tipper, "TipperState", R"({"TipperState":true})"));
  // A missing LoadState is -1, which keeps it apart from a state of 0.
  EXPECT_EQ(Values(tipper.m_stuNotice.TipperState, tipper.m_stuNotice.LoadState), "1 -1");
  EXPECT_FALSE(Told(tipper, "TipperState", "null"));
  CReqRobotForkStateAttach fork;
  EXPECT_TRUE(Told(fork, "ForkState", R"({"ForkState":{"Hight":1,"Length":2,"Angle":3}})"));
  EXPECT_EQ(Values(fork.m_stuNotice.Hight, fork.m_stuNotice.Length, fork.m_stuNotice.Angle), "1 2 3");
  CReqRobotLockersStateAttach lockers;
  EXPECT_TRUE(Told(lockers, "LockersState", R"({"State":{"LoadStatus":[{"ID":1,"Load":2}]}})"));
  const NET_NOTIFY_LOCKERSSTATE& l = lockers.m_stuNotice;
  EXPECT_EQ(Values(l.LockerCount, l.Lockers[0].ID, l.Lockers[0].Load), "1 1 2");
  CReqRobotDevStateAttach device;
  EXPECT_TRUE(Told(device, "RobotDevState", R"({"SerialNumber":"s","State":{"MotorStatus":{"Speed":[10,20,30,40]},
      "NetStatus":{"Connected":true},"LaserStatus":{"Connected":true},"PressureSensor":{"Value":[1,2,3]}}})"));
  const NET_NOTIFY_ROBOTDEVSTATE& d = device.m_stuNotice;
  // The first three speeds are stored in reverse, 10, 20, 30 becoming 30, 20, 10, and the fourth
  // stays in place. No camera status is sent, so CameraConnected is 0.
  EXPECT_EQ(Values(d.SerialNumber, d.MotorSpeed[0], d.MotorSpeed[1], d.MotorSpeed[2], d.MotorSpeed[3], d.NetConnected,
                   d.CameraConnected, d.LaserConnected, d.PressureCount, d.Pressure[2]),
            "s 30 20 10 40 1 0 1 3 3");
  CReqRobotWorkModeAttach mode;
  EXPECT_TRUE(Told(mode, "RobotWorkMode", R"({"Mode":3})"));
  EXPECT_EQ(mode.m_stuNotice.Mode, 3u);
  CReqPalletInfoAttach pallet;
  // This attach request has no parameters to send, which shows as null after the method name.
  EXPECT_EQ(Call(pallet), "Robot.attachPalletInfo " + Line("null"));
  EXPECT_TRUE(Told(pallet, "PalletInfo", R"({"SerialNumber":"s","angle":3})"));
  EXPECT_EQ(Values(pallet.m_stuNotice.SerialNumber, pallet.m_stuNotice.angle), "s 3");
}

TEST(RobotLoad, Replies) {
  CReqGetShelfState shelf;
  EXPECT_TRUE(Accepts(shelf, R"({"result":true,"params":{"shelfState":{"State":0,"ID":"i"}}})"));
  EXPECT_EQ(Values(shelf.m_stuOut.shelfState.State, shelf.m_stuOut.shelfState.ID), "0 i");
  // Without params there is no shelf state to read, so the reply fails despite its result of true.
  EXPECT_FALSE(Accepts(shelf, R"({"result":true})"));
  CReqGetPalletInfo pallet;
  EXPECT_TRUE(Accepts(pallet, R"({"result":true,"params":{"palletInfo":{"angle":-3}}})"));
  // The angle is signed and keeps its minus.
  EXPECT_EQ(pallet.m_stuOut.angle, -3);
}
