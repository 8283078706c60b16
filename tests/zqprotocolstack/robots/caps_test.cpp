/*
 * Feeds capability replies to CReqRobotGetCaps and compares the output structure it fills. One
 * test covers single groups such as wheel encoder, movement, body and navigation, the other the
 * lists of attached gear. The JSON is nested more deeply than the structure in places, so the
 * checks also show which keys move up a level and which values are reordered, clipped or replaced
 * on the way in.
 */
#include "zqprotocolstack/robots/caps.h"

#include "zqprotocolstack/check_request.h"

TEST(RobotCaps, Read) {
  const auto request = std::make_unique<CReqRobotGetCaps>();
  // Bound to the request's own output, so each further call of reads changes what r shows.
  const NET_OUT_ROBOT_GETCAPS& r = request->m_stuOut;
  // Callers pass only the members of caps, without outer braces; the three closing braces added
  // here end caps, params and the reply.
  const auto reads = [&](const std::string& caps) {
    return Accepts(*request, R"({"result":true,"params":{"caps":{)" + caps + "}}}");
  };
  ASSERT_TRUE(reads(R"("WheelEncoder":{"Threshold":[10,90],"ValuePerRound":[1,2]},"SafetyCaps":{"UltraSonicCount":
      [1,2,3,4],"IOLaserLidarCount":[5,6,7,8],"DataLaserLidarCount":[9,10,11,12],"TOFCount":[13,14]})"));
  // Threshold arrives as [10,90] and is stored with 90 first, while the SafetyCaps lists keep
  // their order. TOFCount got two numbers, so its third slot is 0.
  EXPECT_EQ(Values(r.WheelEncoder.Threshold[0], r.WheelEncoder.Threshold[1], r.WheelEncoder.ValuePerRound[0],
                   r.SafetyCaps.UltraSonicCount[0], r.SafetyCaps.IOLaserLidarCount[1],
                   r.SafetyCaps.DataLaserLidarCount[2], r.SafetyCaps.TOFCount[1], r.SafetyCaps.TOFCount[2]),
            "90 10 1 1 6 11 14 0");

  // The lists start with different numbers, 10 to 15, so slot 0 reveals both the key a value came
  // from and whether its pair was swapped.
  const std::string moves = R"({"VelocityThreshold":[10,90],"AngularVelThreshold":[11,91],"VelAcclThreshold":[12,92],
      "AngularAcclThreshold":[13,93],"ArcSpeed":[14,94],"ArcAccSpeed":[15,95]})";
  ASSERT_TRUE(reads(R"("MoveParams":)" + moves + R"(,"LoadMoveParams":)" + moves));
  // The same text is stored in two ways: MoveParams puts the second number of VelocityThreshold
  // and AngularVelThreshold first, giving 90 and 91, whereas LoadMoveParams keeps the order sent.
  // The braced list compiles only while both members have one type.
  for (const auto& [move, expected] :
       {std::pair{&r.MoveParams, "90 91 12 13 14 15"}, std::pair{&r.LoadMoveParams, "10 11 12 13 14 15"}})
    EXPECT_EQ(Values(move->VelocityThreshold[0], move->AngularVelThreshold[0], move->VelAcclThreshold[0],
                     move->AngularAcclThreshold[0], move->ArcSpeed[0], move->ArcAccSpeed[0]),
              expected);

  ASSERT_TRUE(reads(R"("DevBodyCapacity":{"Temperature":[1,2],"Humiduty":[3,4],"Pressure":[5,6],"Obstacle":7,
      "Gradient":8,"FordingDepth":9,"Size":[10,11,12],"SelfWeight":13,"WheelSpace":14,"WheelDiameter":15},
      "DataAcquisition":{"ColorCameraSupported":"yes"},"ArmCap":{"Mask":16},"NavigationCap":{"Mask":17,
      "SelfTrackingEnable":true,"ArcMovementType":18,"MoveModeType":19,"ArbitLoadAngle":20})"));
  const NET_ROBOT_BODY_CAPACITY_INFO& b = r.DevBodyCapacity;
  // The word yes in ColorCameraSupported reads as 1, and the Mask inside ArmCap lands directly in
  // ArmCapMask.
  EXPECT_EQ(Values(b.Temperature[1], b.Humiduty[1], b.Pressure[1], b.Obstacle, b.Gradient, b.FordingDepth, b.Size[2],
                   b.SelfWeight, b.WheelSpace, b.WheelDiameter, r.DataAcquisition.ColorCameraSupported, r.ArmCapMask),
            "2 4 6 7 8 9 12 13 14 15 1 16");
  const RobotNavigationCap& n = r.NavigationCap;
  // IdealDestinationEnable has no key in the text and therefore is 0.
  EXPECT_EQ(Values(n.Mask, n.SelfTrackingEnable, n.IdealDestinationEnable, n.ArcMovementType, n.MoveModeType,
                   n.ArbitLoadAngle),
            "17 1 0 18 19 20");

  ASSERT_TRUE(reads(R"("LightCap":{"ClearanceLampSupported":true},"ChargingCaps":{"Type":2},"SetShelfAdjustCaps":
      {"Enable":true},"SupportAlgorithmClassCap":{"Algorithms":[4097,5,4099]},"SetPalletAngleCaps":{"Enable":true},
      "MapManagement":{"mapDistribution":3})"));
  // Algorithm numbers are stored less 4096, so 4097 gives 1 and 4099 gives 3. The 5 becomes 0 but
  // keeps its place, which is why AlgorithmsNum is still 3.
  EXPECT_EQ(Values(r.FlashlampSupported, r.ClearanceLampSupported, r.ChargingType, r.SetShelfAdjustEnable,
                   r.RemoteRebootAndShutdownEnable, r.AlgorithmsNum, r.Algorithms[0], r.Algorithms[1], r.Algorithms[2],
                   r.SetPalletAngleEnable, r.SelfAdjustShelfAngleDeviationEnable, r.MapDistribution),
            "0 1 2 1 0 3 1 0 3 1 0 3");
}

TEST(RobotCaps, Gear) {
  const auto request = std::make_unique<CReqRobotGetCaps>();
  ASSERT_TRUE(Accepts(*request, R"({"result":true,"params":{"caps":{"PeripheralDevice":{"Hook":)" +
                                    ListOf(12, R"({"Id":1,"Type":2})") + R"(,"Lift":[{"Id":3,"Type":4}],"Roller":
      [{"Id":5,"Type":6,"PutterList":[7,8],"ConnectLampList":[9,10],"RollerLift":{"enable":true,"Id":11}}],"Fork":
      [{"Type":12,"Turn":true,"AngleRange":[13,14],"StretchLength":[15,16],"CheckShelfLabel":true}],"Shelf":[{"Id":17,
      "Weight":18,"MaxDimension":[19,20,21],"MinDimension":[22,23,24],"TopHeight":25,"BottomHeight":26}],"Pallet":
      [{"Id":27,"Type":28,"MaxRotateControl":[-1,2,3]}]}}}})"));
  const RobotPeripheralDevice& d = request->m_stuOut.PeripheralDevice;
  // Twelve hooks are sent and eight are kept, so index 7 is the last one filled.
  EXPECT_EQ(Values(d.HookNum, d.Hook[7].Id, d.Hook[7].Type, d.LiftNum, d.Lift[0].Id, d.Lift[0].Type), "8 1 2 1 3 4");
  const NET_ROBOT_ROLLER_CAPS_INFO& r = d.Roller[0];
  // RollerLift is an object in the text but two plain fields here.
  EXPECT_EQ(Values(r.Id, r.Type, r.PutterListNum, r.PutterList[1], r.ConnectLampList[1], r.ConnectLampList[2],
                   r.RollerLiftEnable, r.RollerLiftId),
            "5 6 2 8 10 0 1 11");
  const NET_ROBOT_FORK_CAPS_INFO& f = d.Fork[0];
  EXPECT_EQ(Values(f.Type, f.Turn, f.AngleRange[1], f.StretchLength[1], f.CheckShelfLabel), "12 1 14 16 1");
  const NET_ROBOT_SHELF_CAPS_INFO& s = d.Shelf[0];
  EXPECT_EQ(Values(s.Id, s.Weight, s.MaxDimension[2], s.MinDimension[2], s.TopHeight, s.BottomHeight),
            "17 18 21 24 25 26");
  const NET_ROBOT_PALLET_CAPS_INFO& p = d.Pallet[0];
  // The -1 sent as first entry is stored as 0; the third entry is unchanged.
  EXPECT_EQ(Values(p.Id, p.Type, p.MaxRotateControl[0], p.MaxRotateControl[2]), "27 28 0 3");
}
