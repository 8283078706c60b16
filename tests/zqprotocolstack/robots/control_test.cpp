/*
 * Hands finished replies to the robot query requests and compares the output each one fills.
 * Accepts tells whether a request takes a reply, and the values are then read from its m_stuOut.
 * Some requests write into an array that the caller has to attach first, others into arrays of
 * their own; both kinds are tested with more data than they keep.
 */
#include "zqprotocolstack/robots/control.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/robots/charging.h"
#include "zqprotocolstack/robots/factory_tests.h"
#include "zqprotocolstack/robots/location.h"
#include "zqprotocolstack/robots/maps.h"
#include "zqprotocolstack/robots/media_files.h"

// The text of params is pasted in unquoted, so it has to be complete JSON itself.
static std::string Reply(const char* params) { return R"({"result":true,"params":)" + std::string(params) + "}"; }

TEST(Control, Replies) {
  NET_ROBOT_MAP_VERSION_INFO versions[2] = {};
  CReqRobotGetMapVersions maps;
  // The caller supplies the array and its room, here 2; the entries go into versions and their
  // number into RetCount.
  maps.m_stuOut = {24, 2, 0, versions};
  EXPECT_TRUE(Accepts(maps, Reply(R"({"Versions":[{"Name":"a","Version":"1"}]})")));
  EXPECT_EQ(Values(maps.m_stuOut.RetCount, versions[0].Name, versions[0].Version), "1 a 1");
  CReqRobotGetCurrentMap current;
  EXPECT_TRUE(Accepts(current, Reply(R"({"Infos":[{"Name":"a","Version":"1234567890"}]})")));
  // Of the ten characters sent, Version keeps the first seven.
  EXPECT_EQ(Values(current.m_stuOut.MapCount, current.m_stuOut.Maps[0].Name, current.m_stuOut.Maps[0].Version),
            "1 a 1234567");

  CReqRobotGetBlockInfo blocks;
  EXPECT_TRUE(Accepts(blocks, Reply(R"({"BlockInfos":[[1,2],[3]]})")));
  const RobotPosition* b = blocks.m_stuOut.BlockInfos;
  // The point [3] lacks its second number but is still counted, with y at 0.
  EXPECT_EQ(Values(blocks.m_stuOut.BlockInfosNum, b[0].y, b[1].x, b[1].y), "2 2 3 0");
  NET_ROBOT_NET_DEVICE_INFO devices[1] = {};
  CReqRobot_GetNetDevices net;
  // There is room for one device, so the second entry is dropped and RetCount is 1. The reply has
  // no result member and is accepted all the same.
  net.m_stuOut = {24, 0, 1, devices};
  EXPECT_TRUE(Accepts(net, R"({"params":{"Devices":[{"Name":"a","Class":"b","Type":"c","IP":"d","Port":1,
      "SerialNo":"e"},{}]}})"));
  const NET_ROBOT_NET_DEVICE_INFO& d = devices[0];
  EXPECT_EQ(Values(net.m_stuOut.RetCount, d.Name, d.Class, d.Type, d.IP, d.Port, d.SerialNo), "1 a b c d 1 e");
  // With MaxCount at -1, a reply with empty params is rejected.
  net.m_stuOut.MaxCount = -1;
  EXPECT_FALSE(Accepts(net, Reply("{}")));
  CReqRobotGetWorkMode mode;
  EXPECT_TRUE(Accepts(mode, Reply(R"({"Mode":3})")));
  EXPECT_EQ(mode.m_stuOut.Mode, 3u);
  // Mode is required: a result of true does not make up for its absence.
  EXPECT_FALSE(Accepts(mode, Reply("{}")));
  CReqRobotGetEnvInfo air;
  EXPECT_TRUE(Accepts(air, Reply(R"({"Humiture":1.5,"Temperature":21.5})")));
  EXPECT_EQ(Values(air.m_stuOut.Humiture, air.m_stuOut.Temperature), "1.5 21.5");
  CReqRobotGetArmPoseInfo arm;
  EXPECT_TRUE(Accepts(arm, Reply(R"({"x":1,"y":2,"z":3,"rx":4,"ry":5,"rz":6.5})")));
  const NET_OUT_ROBOT_GETARMPOSEINFO& p = arm.m_stuOut;
  EXPECT_EQ(Values(p.x, p.y, p.z, p.rx, p.ry, p.rz), "1 2 3 4 5 6.5");

  CReqRobotGetChargingInfo charge;
  EXPECT_TRUE(Accepts(charge, Reply(R"({"State":"Docked","Mode":"Manual","ErrorCode":3,"PowerOutput":{"Voltage":24.5,
      "Current":1.25}})")));
  const NET_OUT_ROBOTCHARGINGSTATION_GETCHARGINGINFO& c = charge.m_stuOut;
  // Docked and Manual both become 2, and the two members of PowerOutput move up into the output
  // itself.
  EXPECT_EQ(Values(c.State, c.Mode, c.ErrorCode, c.Voltage, c.Current), "2 2 3 24.5 1.25");
  CReqRobotGetPreventFallingInfo falls;
  EXPECT_TRUE(Accepts(falls, Reply(R"({"value":[1,2,3,4,5]})")));
  // Five values are sent; four are kept, and Count says 4.
  EXPECT_EQ(Values(falls.m_stuOut.Count, falls.m_stuOut.Value[3]), "4 4");
  CReqRobotGetUSBList usb;
  EXPECT_TRUE(Accepts(usb, Reply(R"({"infos":[{"Vid":1,"Pid":2}]})")));
  EXPECT_EQ(Values(usb.m_stuOut.Count, usb.m_stuOut.Devices[0].Vid, usb.m_stuOut.Devices[0].Pid), "1 1 2");
  CReqRobotGetMediaFileCaps files;
  EXPECT_TRUE(Accepts(files, Reply(R"({"caps":{"MaxPageSize":9}})")));
  EXPECT_EQ(files.m_stuOut.MaxPageSize, 9u);
  CReqGetPointCloudData cloud;
  EXPECT_TRUE(Accepts(cloud, Reply(R"({"Angle":1,"Result":2,"Position":[3,4],"PointCloudPositions":[[5,6]]})")));
  const NET_OUT_ROBOTSLAM_GETPOINTCLOUDDATA& o = cloud.m_stuOut;
  // Points travel as [x,y] arrays, so 6 is the y of the single cloud point.
  EXPECT_EQ(Values(o.Angle, o.Result, o.Position.x, o.PointCount, o.Points[0].y), "1 2 3 1 6");
}
