/*
 * Turns event fields about jams, parking, junction lanes and roadside devices into fixed-size
 * structs. The Map of an event fills the head with MapEvent, or with MapRuleHead for the two
 * events that carry a rule, and then reads its own fields. Elements of nested arrays, such as
 * LaneInfo and the Coils inside it, have Maps that read no head. The Maps are static, so other
 * source files reach them through RoadStateAlarms.
 */
#include "zqprotocolstack/stream/roads.h"

#include "Utils/log.h"
#include "zqprotocolstack/parking/lane_locks.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// Fills what CongestionDetection and VehicleLimitDetection have in common. As a template, it hands
// MapEvent the full event type and not just the RuleEventHead part.
template <class T> static void MapRuleHead(Fields f, T& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("RuleID", r.RuleID);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
}

static void Map(Fields f, CongestionDetection& r) {
  MapRuleHead(f, r);
  f("AlarmMask", r.AlarmMask);
  f("VehicleQuantity", r.VehicleQuantity);
  f("QueueLength", r.QueueLength);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("CrowdRankResult", r.CrowdRankResult);
}

static void Map(Fields f, VehicleLimitDetection::Area& r) {
  f("Name", r.Name);
  f("Count", r.Count);
  // A number outside 0 to 5 is stored as -1: 5 stays 5, but 6 becomes -1.
  f.inRange("SpaceType", r.SpaceType, 0, 5, -1);
  f("RemainCnt", r.RemainCnt);
}

static void Map(Fields f, VehicleLimitDetection& r) {
  MapRuleHead(f, r);
  f("VehicleQuantity", r.VehicleQuantity);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("AreaModeInfo", r.AreaModeInfo, r.AreaModeInfoNum);
}

static void Map(Fields f, TrafficParkingTimeout& r) {
  MapEvent(f, r);
  // Both members are DateTime, not DateTimeEx like UTC in the other structs, and go through
  // MapUtcSeconds instead of a plain f call.
  MapUtcSeconds(f["InParkTime"], r.InParkTime);
  MapUtcSeconds(f["OutParkTime"], r.OutParkTime);
  f("ParkingTime", r.ParkingTime);
  f("TrafficCar", r.TrafficCar);
}

static void Map(Fields f, TrafficPLKTQueue::Queue& r) {
  f("QueueLen", r.QueueLen);
  f("Lane", r.Lane);
  f("RoadwayNumber", r.RoadwayNumber);
}

static void Map(Fields f, TrafficPLKTQueue& r) {
  MapEvent(f, r);
  f("PeriodByMs", r.PeriodByMs);
  // Info has no count member, so the struct doesn't tell how many of the 5 queues were sent.
  f.all("Info", r.Info);
}

static void Map(Fields f, TrafficXinKong::JunctionLane::Coil& r) {
  f("CarId", r.CarId);
  f("PlateNum", r.PlateNum);
  // A number outside 0 to 35 becomes 0, so an unknown type looks the same as type 0.
  f.inRange("CarType", r.CarType, 0, 35, 0);
  f.plusOne("Direction", r.Direction);
}

static void Map(Fields f, TrafficXinKong::JunctionLane& r) {
  f("Lane", r.Lane);
  f("LaneType", r.LaneType);
  f("LaneOcc", r.LaneOcc);
  f("RoadwayNumber", r.RoadwayNumber);
  f("CurrentVEhicleNum", r.CurrentVEhicleNum);
  f("VehicleNum", r.VehicleNum);
  f("CarId", r.CarId);
  f("CarEnterTime", r.CarEnterTime);
  f("CarLeaveTime", r.CarLeaveTime);
  f("CarDistance", r.CarDistance);
  f("QueueLen", r.QueueLen);
  f("CarSpeed", r.CarSpeed);
  // This array and the next two each have their own count member, passed as the third argument.
  f("Coils", r.Coils, r.CoilsNum);
  f("SolidLaneNum", r.SolidLaneNum, r.SolidLaneNumNum);
  f("VehicleNumByType", r.VehicleNumByType, r.VehicleNumByTypeNum);
  f("EndLen", r.EndLen);
}

static void Map(Fields f, TrafficXinKong& r) {
  MapEvent(f, r);
  f("LaneInfo", r.LaneInfo, r.LaneInfoNum);
  f("VirtualCoilHeight", r.VirtualCoilHeight);
  f("VirtualCoilNumber", r.VirtualCoilNumber);
  f("RangeTime", r.RangeTime);
  f("CurrentAllVehicleNum", r.CurrentAllVehicleNum);
  f("PedestrationNum", r.PedestrationNum);
  f("NonMotorNum", r.NonMotorNum);
}

// The position in the list is the number stored: CameraOffLine is 8 and FlashLameLifeWarning is
// 13. The comma at the end of the first literal is needed, because the compiler joins the two
// literals and would otherwise fuse CameraOffLine with RCDOffLine.
static constexpr Names PeripheralFaultNames =
    ",RFIDOffLine,RFIDOutage,LidarOffLine,LidarOutage,ScreenOutage,TrumpetOutage,AlarmLightOutage,CameraOffLine,"
    "RCDOffLine,RadarOffLine,FlashLampOffLine,StroboLampOffLine,FlashLameLifeWarning";
static void Map(Fields f, DeviceAbnormal& r) {
  MapEvent(f, r);
  // Holds just the first seven names of PeripheralFaultNames, so CameraOffLine and the names after
  // it have no number here.
  f("PeripheralType", r.PeripheralType,
    ",RFIDOffLine,RFIDOutage,LidarOffLine,LidarOutage,ScreenOutage,TrumpetOutage,AlarmLightOutage");
  f("AbnormalPeripheralList", r.AbnormalPeripheralList, r.AbnormalPeripheralListNum, PeripheralFaultNames);
  // Only logs: the event isn't rejected here, and what was read above stays in r. The has check
  // comes first, so a missing field isn't looked up again.
  if (!f.has("AbnormalPeripheralList") || !f["AbnormalPeripheralList"].isArray())
    LOG(LogWarning, "[AbnormalPeripheralList] field is not valid.\n");
}

static void Map(Fields f, ParkingLockState& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("State", r.State, LaneLockStateNames);
  f("TriggerSource", r.TriggerSource);
}

static void Map(Fields f, TrafficLinkageAlarm& r) {
  // Works although the struct has no head base; of the usual head members it has just UTC.
  MapEvent(f, r);
  f("code", r.code);
}

extern const Rows<AlarmType> RoadStateAlarms = {
    {13130, TypeOf<CongestionDetection>},   {13131, TypeOf<VehicleLimitDetection>},
    {13132, TypeOf<TrafficParkingTimeout>}, {13139, TypeOf<TrafficLinkageAlarm>},
    {13150, TypeOf<TrafficPLKTQueue>},      {13151, TypeOf<TrafficXinKong>},
    {13152, TypeOf<DeviceAbnormal>},        {13372, TypeOf<ParkingLockState>},
};

}  // namespace Quorin::Stream
