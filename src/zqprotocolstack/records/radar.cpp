#include "zqprotocolstack/records/radar.h"

#include "config/rules/filters.h"
#include "zqprotocolstack/records/traffic_car.h"
#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

static void Map(Fields f, ExtraPlateInfo& r) {
  const Fields image = f["Image"];
  image("Offset", r.Offset);
  image("Length", r.Length);
  image("IndexInData", r.IndexInData, -1);
  f("Text", r.Text);
  f("Category", r.Category, PlateTypeNames);
  f.ifPresent("Color", r.Color, RadarPlateColorNames);
  f("Area", r.Area);
}

static void Map(Fields f, NET_VEHICLE_OBJECT_EX& r) {
  f.ifPresent("PlateColorEnglish", r.PlateColorEnglish, RadarPlateColorNames);
  f("IdentifyType", r.IdentifyType, -1);
  f("CarLength", r.CarLength);
  f("VehicleLogo", r.VehicleLogo);
  f("BrandYear", r.BrandYear);
  f("SubBrand", r.SubBrand);
  f("ExtraPlates", r.ExtraPlates, r.ExtraPlatesNum);
  if (f["MainColor"].size() > 3) f.all("MainColor", r.MainColor);
  f("RadarYawAngle", r.RadarYawAngle);
  f.natural("FusionAreaMask", r.FusionAreaMask, -1);
}

void Map(Fields f, RadarTrackObject& r) {
  f("ObjectID", r.ObjectID);
  f("Speed", r.Speed);
  f("ObjectType", r.ObjectType);
  f("Category", r.Category, VehicleTypeNameTable);
  f("Lane", r.Lane);
  f("RoadwayNumber", r.RoadwayNumber);
  f.inRange("SensorType", r.SensorType, 1, 5, 0);
  f("ObjectRVID", r.ObjectRVID);
  f("ObjectRID", r.ObjectRID);
  if (f["DrivingDirection"].isArray()) f.all("DrivingDirection", r.DrivingDirection);
  f("PlateNumber", r.PlateNumber);
  f("PlateColor", r.PlateColor);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("CarColor", r.CarColor);
  f("CarType", r.CarType, ",car,van,truck,bus,lorry,cart,nonMotor,human,-1");
  f["Extra"]("DrivingDirection", r.Approach, ",Approach,Leave");
  f["Extra"]("Direction", r.Direction, ",Straight,TurnLeft,TurnRight,U-Turn");
  f("DistanceToStop", r.DistanceToStop);
  f("CarX", r.CarX);
  f("CarY", r.CarY);
  f("CarAngle", r.CarAngle);
  f.plusOne("ObjectInVideoLane", r.ObjectInVideoLane);
  f("SpeedX", r.SpeedX);
  f("SpeedY", r.SpeedY);
  f("HeadingAngle", r.HeadingAngle);
  f("CarBoundingBox", r.CarBoundingBox);
  f("SpeedFloat", r.SpeedFloat);
  f("AccelerationX", r.AccelerationX);
  f("AccelerationY", r.AccelerationY);
  Map(f, r.VehicleEx);
}

static void Map(Fields f, SpaceOccupyInfo& r) {
  f("ID", r.ID);
  f("SpaceOccupyNum", r.SpaceOccupyNum);
  f("SpaceOccupyRatio", r.SpaceOccupyRatio);
  f("SpaceOccupyNumAverageSpeed", r.SpaceOccupyNumAverageSpeed);
}

static void Map(Fields f, NET_TRAFFIC_FLOW_STAT_EX& r) {
  f["LaneInfo"]("Type", r.LaneType, ",Normal,NonMotor,Light-duty,Bus,Emergency,Dangerous");
  f("TimeOccupyRatio", r.TimeOccupyRatio);
  f("CrossFlowVehicleMulti", r.CrossFlowVehicleMulti);
  f("Period", r.Period);
  f("SpaceOccupyMulti", r.SpaceOccupyMulti, r.SpaceOccupyMultiNum);
  f("LaneDirType", r.LaneDirType);
  f("DirNo", r.DirNo);
}

void Map(Fields f, LaneFlowState& r) {
  f("Lane", r.Lane);
  f("RoadwayNumber", r.RoadwayNumber);
  f.inRange("State", r.State, 1, 2, 0);
  f.inRange("OccupyHeadCoil", r.OccupyHeadCoil, 0, 1, -1);
  f.inRange("OccupyTailCoil", r.OccupyTailCoil, 0, 1, -1);
  f("Speed", r.Speed);
  f("QueueLen", r.QueueLen);
  f("CarsInQueue", r.CarsInQueue);
  f.inRange("SensorType", r.SensorType, 1, 5, 0);
  f("SpaceHeadway", r.SpaceHeadway);
  f("TimeHeadWay", r.TimeHeadWay);
  f("SpaceOccRatio", r.SpaceOccRatio);
  f("CarVehicles", r.CarVehicles);
  f("QueueStartingPoint", r.QueueStartingPoint);
  f("QueueFinishingPoint", r.QueueFinishingPoint);
  f("QueueCount", r.QueueCount);
  f("DistributionCoefficient", r.DistributionCoefficient);
  f("DisplaceSpeed", r.DisplaceSpeed, r.DisplaceSpeedNum);
  f("DisplaceSpeedValue", r.DisplaceSpeedValue, r.DisplaceSpeedValueNum);
  f("StaticVehicles", r.StaticVehicles);
  f("MovingVehicles", r.MovingVehicles);
  Map(f, r.FlowEx);
}

}  // namespace Quorin
