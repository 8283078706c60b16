#include "zqprotocolstack/stream/vehicles/passages.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, JVDTInfo& r) {
  MapEvent(f, r);
  f("GoodsWeight", r.GoodsWeight);
  f("SelfWeight", r.SelfWeight);
  f("TotalWeight", r.TotalWeight);
  f("StandardWeight", r.StandardWeight);
  f("WeightScale", r.WeightScale);
  f("CardNO", r.CardNO);
}

static void Map(Fields f, JVDTAlarm& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType, "High,Low,Weight");
  f("GoodsWeight", r.GoodsWeight);
  f("SelfWeight", r.SelfWeight);
  f("TotalWeight", r.TotalWeight);
  f("StandardWeight", r.StandardWeight);
  f("WeightScale", r.WeightScale);
  f("MaxGoodsWeight", r.MaxGoodsWeight);
  f("MinGoodsWeight", r.MinGoodsWeight);
  f("AlarmWeight", r.AlarmWeight);
  f("WeightChange", r.WeightChange);
  f("CheckTime", r.CheckTime);
}

static void Map(Fields f, TrafficSuspiciousCar& r) {
  MapEvent(f, r);
  r.State = EventOf(f).Action ? -1 : 2;
  f.ifPresent("Vehicle", r.Vehicle);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Blocked);
  f.ifPresent("CommInfo", r.CommInfo);
}

static void Map(Fields f, TrafficPictureAnalyse& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f.ifPresent("Vehicle", r.Vehicle);
  f("FilePath", r.FilePath);
  f.ifPresent("CommInfo", r.CommInfo);
  const Fields analysed = f["AnalyseInfo"];
  analysed.ifPresent("Object", r.AnalysedObject);
  analysed.ifPresent("Vehicle", r.AnalysedVehicle);
  analysed.ifPresent("CommInfo", r.AnalysedCommInfo);
}

static void Map(Fields f, TrafficVehicleInOut& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("RoadwayNumber", r.RoadwayNumber);
  f("VehicleInOut", r.VehicleInOut);
}

static void Map(Fields f, TrafficJunction& r) {
  MapJunction(f, r);
  f.upTo("TrackStatus", r.TrackStatus, 2);
}

static void Map(Fields f, VehicleInOutInfo& r) {
  MapEvent(f, r);
  f("ObjectList", r.ObjectList, r.ObjectListNum);
  f("FlowPackets", r.FlowPackets, r.FlowPacketsNum);
  f("RadarInstallAngle", r.RadarInstallAngle);
}

static void Map(Fields f, PassingVehicle& r) {
  f("CarId", r.CarId);
  f("Lane", r.Lane);
  f("PlateNumber", r.PlateNumber);
  f("PlateColor", r.PlateColor);
  f("Speed", r.Speed);
  f("CarSize", r.CarSize);
  f("MoveState", r.MoveState, ",Enter,Leave");
  MapTimeWithMs(f["Time"], r.Time);
  f("RoadwayNumber", r.RoadwayNumber);
  f("CoilID", r.CoilID);
  f("CarX", r.CarX);
  f("CarY", r.CarY);
  f("CarAngle", r.CarAngle);
  f("Category", r.Category);
  f("OccpyTimes", r.OccpyTimes);
}

static void Map(Fields f, TrafficCarPassing& r) {
  MapEvent(f, r);
  f("TimeZone", r.TimeZone);
  f("FrameSequence", r.FrameSequence);
  f("CarPassing", r.CarPassing, r.CarPassingNum);
}

static void Map(Fields f, TrafficTrustCar& r) {
  MapSceneEvent(f, r);
  f("Source", r.Source);
  f.ifPresent("Vehicle", r.Vehicle);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Allowed);
  f.ifPresent("CommInfo", r.CommInfo);
}

extern const Rows<AlarmType> PassageAlarms = {
    {"JVDTInfo", TypeOf<JVDTInfo>},
    {"JVDTAlarm", TypeOf<JVDTAlarm>},
    {"TrafficSuspiciousCar", TypeOf<TrafficSuspiciousCar>},
    {"TrafficPictureAnalyse", TypeOf<TrafficPictureAnalyse>},
    {"TrafficVehicleInOut", TypeOf<TrafficVehicleInOut>},
    {"TrafficJunction", TypeOf<TrafficJunction>},
    {"VehicleInOut", TypeOf<VehicleInOutInfo>},
    {"TrafficCarPassing", TypeOf<TrafficCarPassing>},
    {"TrafficTrustCar", TypeOf<TrafficTrustCar>},
};

}  // namespace Quorin::Stream
