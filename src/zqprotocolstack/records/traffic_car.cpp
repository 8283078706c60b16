/*
 * Fills the large record about a vehicle in traffic from one JSON object. Most members go straight
 * into a field of the same name, while nested objects such as StereoGarage are partly flattened
 * into the record. A few fields need a step before or after their call: a default, a check of the
 * type, or a conversion of the code. The extension comes last and reads from the same JSON object.
 */
#include "zqprotocolstack/records/traffic_car.h"

#include "zqprotocolstack/records/traffic_list.h"

namespace Quorin {

static void Map(Fields f, NET_TRAFFICCAR_INFO_EXTERN& r) {
  f("ContainerNumber", r.ContainerNumber);
  f("ContainerText", r.ContainerText, r.ContainerTextNum);
  f("ContainerType", r.ContainerType);
  f("AverageSpeed", r.AverageSpeed, r.HasAverageSpeed);
  f("SpaceOcpRatio", r.SpaceOcpRatio, r.HasSpaceOcpRatio);
  f("Province", r.Province);
}

void Map(Fields f, TrafficCarInfo& r) {
  f("PlateNumber", r.PlateNumber);
  f("Category", r.Category);
  f("PlateType", r.PlateType);
  f("PlateColor", r.PlateColor);
  f("VehicleColor", r.VehicleColor);
  f("Speed", r.Speed);
  f("Event", r.Event);
  f("ViolationCode", r.ViolationCode);
  f("ViolationDesc", r.ViolationDesc);
  f("ViolationName", r.ViolationName);
  f("LowerSpeedLimit", r.LowerSpeedLimit);
  f("UpperSpeedLimit", r.UpperSpeedLimit);
  f("OverSpeedMargin", r.OverSpeedMargin);
  f("UnderSpeedMargin", r.UnderSpeedMargin);
  f("Lane", r.Lane);
  f("CustomParkNo", r.CustomParkNo);
  f("VehicleSize", r.VehicleSize, Names("Light-duty,Medium,Oversize,Minisize,Largesize").readUnknownAs(-1));
  // Turns the place in the list into a bit: Light-duty 0 becomes 1, Medium 2, Oversize 4, Minisize
  // 8 and Largesize 16. An unknown name stays -1, which must not be used as a shift count.
  if (r.VehicleSize >= 0) r.VehicleSize = 1 << r.VehicleSize;
  f("VehicleLength", r.VehicleLength);
  f.all("DrivingDirection", r.DrivingDirection);
  f("SnapshotMode", r.SnapshotMode);
  f("ChannelName", r.ChannelName);
  f("MachineName", r.MachineName);
  f("MachineGroup", r.MachineGroup);
  f("RoadwayNo", r.RoadwayNo);
  f("CustomRoadwayDirection", r.CustomRoadwayDirection);
  f("DeviceAddress", r.DeviceAddress);
  f("DetailedAddress", r.DetailedAddress);
  f("VehicleSign", r.VehicleSign);
  f.all("Redundance", r.Redundance);
  f("MachineAddress", r.MachineAddress);
  f("ActualShutter", r.ActualShutter);
  f("ActualGain", r.ActualGain);
  // Must come before the next call, which changes the field only if the JSON has a Direction.
  // Without one, 8 remains.
  r.Direction = 8;
  f.ifPresent("Direction", r.Direction);
  f("DefendCode", r.DefendCode);
  f("TrafficBlackListID", r.TrafficBlackListID);
  f.exactly("VehicleColorRGB", r.VehicleColorRGB);
  // If UTC is missing or isn't an integer, for example a text, r.UTC keeps the value it had before
  // the call.
  if (f["UTC"].isInt()) MapUtcSeconds(f["UTC"], r.UTC);
  f("RecNo", r.RecNo);
  const Fields garage = f["StereoGarage"];
  garage("DeckNo", r.DeckNo);
  garage("FreeDeckCount", r.FreeDeckCount);
  garage("FullDeckCount", r.FullDeckCount);
  garage("TotalDeckCount", r.TotalDeckCount);
  f.strict("Weight", r.Weight);
  f.strict("PhysicalLane", r.PhysicalLane);
  f("MovingDirection", r.MovingDirection);
  MapUtcSeconds(f["EleTagInfoUTC"], r.EleTagInfoUTC);
  f["CarWindow"]("BoundingBox", r.CarWindow);
  const Fields white = f["WhiteList"];
  white("TrustCar", r.WhiteList.TrustCar);
  white("BeginTime", r.WhiteList.BeginTime);
  white("CancelTime", r.WhiteList.CancelTime);
  // OpenGate lies one level deeper in the JSON, in AuthorityList, but directly in WhiteList in the
  // record.
  white["AuthorityList"]("OpenGate", r.WhiteList.OpenGate);
  // The empty first entry makes TrustCar 1, SuspiciousCar 2 and NormalCar 3.
  f("CarType", r.CarType, ",TrustCar,SuspiciousCar,NormalCar");
  f("LaneType", r.LaneType, LaneTypeNames);
  f("VehicleBrandYearText", r.VehicleBrandYearText);
  const Fields black = f["BlackList"];
  black("Enable", r.BlackList.Enable);
  black("IsBlackCar", r.BlackList.IsBlackCar);
  black("BeginTime", r.BlackList.BeginTime);
  black("CancelTime", r.BlackList.CancelTime);
  black("ControlledType", r.BlackList.ControlledType, ControlledTypeNames);
  black("ControlledRouteID", r.BlackList.ControlledRouteID);
  // Comes from the BlackList object, although the record keeps it outside its BlackList.
  black("CarNoGroupType", r.CarNoGroupType);
  f.inRange("FlowDirection", r.FlowDirection, 1, 3, 0);
  f.inRange("TollsVehicleType", r.TollsVehicleType, 1, 26, 0);
  f("AxleType", r.AxleType);
  f("AxleCount", r.AxleCount);
  f("WheelNum", r.WheelNum);
  const Fields picture = f["OriginalVehicle"];
  picture("Offset", r.OriginalVehicle.Offset);
  picture("Length", r.OriginalVehicle.Length);
  // The default is -1, because 0 can be a real index.
  picture("IndexInData", r.OriginalVehicle.IndexInData, -1);
  f.natural("SubBrand", r.SubBrand);
  f.natural("BrandYear", r.BrandYear);
  f("SpecialCar", r.SpecialCar, SpecialCarNames);
  f("TrafficLightType", r.TrafficLightType, ",Head,Round");
  // This list has no empty first entry: Unknown itself is 0, Normal 1 and NoPlate 2.
  f("PlateAttribute", r.PlateAttribute, "Unknown,Normal,NoPlate,PartialOcclusion,FullOcclusion");
  f("OverShoot", r.OverShoot);
  // Passes `f` itself and not a member of it, so ContainerNumber and the other members of the
  // extension lie beside PlateNumber in the JSON.
  Map(f, r.Extension);
}

}  // namespace Quorin
