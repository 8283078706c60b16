// The capabilities of a robot, such as how it moves, what it carries, and which equipment it has.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ROBOT_BODY_CAPACITY_INFO {
  int32_t Reserved, Temperature[2], Humiduty[2], Pressure[2], Obstacle, Gradient, FordingDepth, Size[3], SelfWeight,
      WheelSpace, WheelDiameter;
};
static_assert(sizeof(NET_ROBOT_BODY_CAPACITY_INFO) == 64);
struct NET_ROBOT_DATA_ACQUISITION_INFO {
  Bool InfraredCameraSupported, PartialDischargeSupported, ColorCameraSupported, UVCameraSupported,
      DepthCameraSupported;
};

struct NET_ROBOT_PERIPHERAL_CAPS_INFO {
  int32_t Id, Type;
  uint8_t Reserved[256];
};
struct NET_ROBOT_LIFT_CAPS_INFO {
  int32_t Id, Type;
  uint8_t Reserved[64];
};
struct NET_ROBOT_ROLLER_CAPS_INFO {
  int32_t Id, Type, PutterListNum, PutterList[8], ConnectLampList[4];
  Bool RollerLiftEnable;
  int32_t RollerLiftId;
  uint8_t Reserved[320];
};
struct NET_ROBOT_FORK_CAPS_INFO {
  int32_t Type;
  Bool Turn;
  int32_t AngleRange[2], StretchLength[2];
  Bool CheckShelfLabel;
  uint8_t Reserved[132];
};
struct NET_ROBOT_SHELF_CAPS_INFO {
  int32_t Id, Weight, MaxDimension[3], MinDimension[3], TopHeight, BottomHeight;
  uint8_t Reserved[128];
};
struct NET_ROBOT_PALLET_CAPS_INFO {
  int32_t Id, Type;
  uint32_t MaxRotateControl[3];
  uint8_t Reserved[128];
};

struct RobotWheelEncoder {
  int32_t Threshold[2];  // in reverse order: the device sends the second element first
  int32_t ValuePerRound[2];
  uint8_t Reserved[512];
};
struct RobotSafetyCaps {
  int32_t UltraSonicCount[4], IOLaserLidarCount[4], DataLaserLidarCount[4], TOFCount[4];
  uint8_t Reserved[80];
};
struct RobotMoveParams {
  // In NET_OUT_ROBOT_GETCAPS::MoveParams the elements of these two arrays are in reverse order: the device sends the
  // second element first.
  int32_t VelocityThreshold[2], AngularVelThreshold[2];
  int32_t VelAcclThreshold[2], AngularAcclThreshold[2], ArcSpeed[2], ArcAccSpeed[2];
};
struct RobotNavigationCap {
  uint32_t Mask;
  Bool SelfTrackingEnable, IdealDestinationEnable;
  uint32_t ArcMovementType, MoveModeType, ArbitLoadAngle;
  uint8_t Reserved[104];
};
struct RobotPeripheralDevice {
  int32_t PutterNum;
  NET_ROBOT_PERIPHERAL_CAPS_INFO Putter[8];
  int32_t ConnectLampNum;
  NET_ROBOT_PERIPHERAL_CAPS_INFO ConnectLamp[8];
  int32_t TipperNum;
  NET_ROBOT_PERIPHERAL_CAPS_INFO Tipper[8];
  int32_t HookNum;
  NET_ROBOT_PERIPHERAL_CAPS_INFO Hook[8];
  int32_t LiftNum;
  NET_ROBOT_LIFT_CAPS_INFO Lift[8];
  int32_t RollerNum;
  NET_ROBOT_ROLLER_CAPS_INFO Roller[8];
  int32_t ForkNum;
  NET_ROBOT_FORK_CAPS_INFO Fork[8];
  int32_t ShelfNum;
  NET_ROBOT_SHELF_CAPS_INFO Shelf[8];
  int32_t PalletNum;
  NET_ROBOT_PALLET_CAPS_INFO Pallet[8];
  uint8_t Reserved[688];
};

struct NET_OUT_ROBOT_GETCAPS {
  uint32_t dwSize;
  RobotWheelEncoder WheelEncoder;
  RobotSafetyCaps SafetyCaps;
  RobotMoveParams MoveParams;
  uint8_t Reserved1[496];
  NET_ROBOT_BODY_CAPACITY_INFO DevBodyCapacity;
  NET_ROBOT_DATA_ACQUISITION_INFO DataAcquisition;
  uint8_t Reserved2[120];
  uint32_t ArmCapMask;
  uint8_t Reserved3[128];
  RobotNavigationCap NavigationCap;
  RobotMoveParams LoadMoveParams;
  uint8_t Reserved4[512];
  RobotPeripheralDevice PeripheralDevice;
  Bool FlashlampSupported, ClearanceLampSupported;
  uint8_t Reserved5[1024];
  int32_t ChargingType;
  uint8_t Reserved6[128];
  Bool SetShelfAdjustEnable;
  uint8_t Reserved7[128];
  Bool RemoteRebootAndShutdownEnable;
  uint8_t Reserved8[128];
  int32_t Algorithms[64];  // 1 to 3 for the device's numbers 4097 to 4099, 0 for others
  int32_t AlgorithmsNum;
  uint8_t Reserved9[124];
  Bool SetPalletAngleEnable;
  uint8_t Reserved10[124];
  Bool SelfAdjustShelfAngleDeviationEnable;
  uint8_t Reserved11[124];
  uint32_t MapDistribution;
  uint8_t Reserved12[124];
};
static_assert(sizeof(NET_OUT_ROBOT_GETCAPS) == 21100);
void Map(Fields f, NET_OUT_ROBOT_GETCAPS& r);
struct CReqRobotGetCaps : NeedsParams<"Robot.getCaps", NoRecord, NET_OUT_ROBOT_GETCAPS> {};

}  // namespace Quorin
