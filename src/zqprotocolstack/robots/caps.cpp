#include "zqprotocolstack/robots/caps.h"

#include <utility>

#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

static void Map(Fields f, RobotWheelEncoder& r) {
  f.all("Threshold", r.Threshold);
  std::swap(r.Threshold[0], r.Threshold[1]);
  f.all("ValuePerRound", r.ValuePerRound);
}
static void Map(Fields f, RobotSafetyCaps& r) {
  f.all("UltraSonicCount", r.UltraSonicCount);
  f.all("IOLaserLidarCount", r.IOLaserLidarCount);
  f.all("DataLaserLidarCount", r.DataLaserLidarCount);
  f.all("TOFCount", r.TOFCount);
}
static void Map(Fields f, RobotMoveParams& r) {
  f.all("VelocityThreshold", r.VelocityThreshold);
  f.all("AngularVelThreshold", r.AngularVelThreshold);
  f.all("VelAcclThreshold", r.VelAcclThreshold);
  f.all("AngularAcclThreshold", r.AngularAcclThreshold);
  f.all("ArcSpeed", r.ArcSpeed);
  f.all("ArcAccSpeed", r.ArcAccSpeed);
}
static void Map(Fields f, NET_ROBOT_BODY_CAPACITY_INFO& r) {
  f.all("Temperature", r.Temperature);
  f.all("Humiduty", r.Humiduty);
  f.all("Pressure", r.Pressure);
  f("Obstacle", r.Obstacle);
  f("Gradient", r.Gradient);
  f("FordingDepth", r.FordingDepth);
  f.all("Size", r.Size);
  f("SelfWeight", r.SelfWeight);
  f("WheelSpace", r.WheelSpace);
  f("WheelDiameter", r.WheelDiameter);
}
static void Map(Fields f, NET_ROBOT_DATA_ACQUISITION_INFO& r) {
  f("InfraredCameraSupported", r.InfraredCameraSupported);
  f("PartialDischargeSupported", r.PartialDischargeSupported);
  f("ColorCameraSupported", r.ColorCameraSupported);
  f("UVCameraSupported", r.UVCameraSupported);
  f("DepthCameraSupported", r.DepthCameraSupported);
}
static void Map(Fields f, RobotNavigationCap& r) {
  f("Mask", r.Mask);
  f("SelfTrackingEnable", r.SelfTrackingEnable);
  f("IdealDestinationEnable", r.IdealDestinationEnable);
  f("ArcMovementType", r.ArcMovementType);
  f("MoveModeType", r.MoveModeType);
  f("ArbitLoadAngle", r.ArbitLoadAngle);
}

static void Map(Fields f, NET_ROBOT_PERIPHERAL_CAPS_INFO& r) {
  f("Id", r.Id);
  f("Type", r.Type);
}
static void Map(Fields f, NET_ROBOT_LIFT_CAPS_INFO& r) {
  f("Id", r.Id);
  f("Type", r.Type);
}
static void Map(Fields f, NET_ROBOT_ROLLER_CAPS_INFO& r) {
  f("Id", r.Id);
  f("Type", r.Type);
  f("PutterList", r.PutterList, r.PutterListNum);
  f.all("ConnectLampList", r.ConnectLampList);
  f["RollerLift"]("enable", r.RollerLiftEnable);
  f["RollerLift"]("Id", r.RollerLiftId);
}
static void Map(Fields f, NET_ROBOT_FORK_CAPS_INFO& r) {
  f("Type", r.Type);
  f("Turn", r.Turn);
  f.all("AngleRange", r.AngleRange);
  f.all("StretchLength", r.StretchLength);
  f("CheckShelfLabel", r.CheckShelfLabel);
}
static void Map(Fields f, NET_ROBOT_SHELF_CAPS_INFO& r) {
  f("Id", r.Id);
  f("Weight", r.Weight);
  f.all("MaxDimension", r.MaxDimension);
  f.all("MinDimension", r.MinDimension);
  f("TopHeight", r.TopHeight);
  f("BottomHeight", r.BottomHeight);
}
static void Map(Fields f, NET_ROBOT_PALLET_CAPS_INFO& r) {
  f("Id", r.Id);
  f("Type", r.Type);
  f.all("MaxRotateControl", r.MaxRotateControl);
}
static void Map(Fields f, RobotPeripheralDevice& r) {
  f("Putter", r.Putter, r.PutterNum);
  f("ConnectLamp", r.ConnectLamp, r.ConnectLampNum);
  f("Tipper", r.Tipper, r.TipperNum);
  f("Hook", r.Hook, r.HookNum);
  f("Lift", r.Lift, r.LiftNum);
  f("Roller", r.Roller, r.RollerNum);
  f("Fork", r.Fork, r.ForkNum);
  f("Shelf", r.Shelf, r.ShelfNum);
  f("Pallet", r.Pallet, r.PalletNum);
}

void Map(Fields f, NET_OUT_ROBOT_GETCAPS& r) {
  const Fields caps = f["caps"];
  caps("WheelEncoder", r.WheelEncoder);
  caps("SafetyCaps", r.SafetyCaps);
  caps("MoveParams", r.MoveParams);
  std::swap(r.MoveParams.VelocityThreshold[0], r.MoveParams.VelocityThreshold[1]);
  std::swap(r.MoveParams.AngularVelThreshold[0], r.MoveParams.AngularVelThreshold[1]);
  caps("DevBodyCapacity", r.DevBodyCapacity);
  caps("DataAcquisition", r.DataAcquisition);
  caps["ArmCap"]("Mask", r.ArmCapMask);
  caps("NavigationCap", r.NavigationCap);
  caps("LoadMoveParams", r.LoadMoveParams);
  caps("PeripheralDevice", r.PeripheralDevice);
  caps["LightCap"]("FlashlampSupported", r.FlashlampSupported);
  caps["LightCap"]("ClearanceLampSupported", r.ClearanceLampSupported);
  caps["ChargingCaps"]("Type", r.ChargingType);
  caps["SetShelfAdjustCaps"]("Enable", r.SetShelfAdjustEnable);
  caps["RemoteRebootAndShutdownCap"]("Enable", r.RemoteRebootAndShutdownEnable);
  caps["SupportAlgorithmClassCap"]("Algorithms", r.Algorithms, r.AlgorithmsNum);
  for (int32_t& algorithm : r.Algorithms) algorithm = algorithm > 4096 && algorithm < 4100 ? algorithm - 4096 : 0;
  caps["SetPalletAngleCaps"]("Enable", r.SetPalletAngleEnable);
  caps["SelfAdjustShelfAngleDeviation"]("Enable", r.SelfAdjustShelfAngleDeviationEnable);
  caps["MapManagement"]("mapDistribution", r.MapDistribution);
}

}  // namespace Quorin
