/*
 * Fills the records of traffic flow events, such as jams, lane statistics, congestion and queues,
 * from their JSON fields. The largest part deals with lane statistics: the event's Map reads an
 * array of lanes, each lane's Map reads basic figures, driving direction and details, and smaller
 * Map functions read the nested parts. An incomplete driving direction ends the reading of that
 * lane early, so the order of steps in the lane's Map decides which values survive. The table at
 * the end ties event names to types.
 */
#include "zqprotocolstack/events/traffic/flow.h"

#include "zqprotocolstack/records/lane_flow.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICJAM_INFO& r) {
  MapVehicleEvent(f, r);
  // Runs after MapVehicleEvent so that its result in FileInfo is not overwritten by that call.
  CorrectGroup(f["TrafficCar"], r.FileInfo);
  f("JamLenght", r.JamLenght);
  f("JamRealLength", r.JamRealLength);
  f.ifPresent("StartJaming", r.StartJaming);
  f("AlarmInterval", r.AlarmInterval);
  // HasJamRegionFlag is handed over along with the value, so the record has a separate place to
  // say whether a flag was sent.
  f("JamRegionFlag", r.JamRegionFlag, r.HasJamRegionFlag);
  f["Extension"]("EventLongID", r.EventLongID);
}

// Reads the vehicle counts by type. It is reached through the lane's DetailInfo, and only if
// VehicleTypeFlow is present there.
static void Map(Fields f, VehicleTypeFlow& r) {
  f("ShovelLoaderVehicles", r.ShovelLoaderVehicles);
  f("PoultryVehicles", r.PoultryVehicles);
  f("EscortVehicles", r.EscortVehicles);
  f("PumpTruckVehicles", r.PumpTruckVehicles);
  f("CraneVehicles", r.CraneVehicles);
  f("BulldozerVehicles", r.BulldozerVehicles);
  f("ExcavatorVehicles", r.ExcavatorVehicles);
  f("NoMannedConvertibleTricycleVehicles", r.NoMannedConvertibleTricycleVehicles);
  f("MannedConvertibleTricycleVehicles", r.MannedConvertibleTricycleVehicles);
  f("VanTricycleVehicles", r.VanTricycleVehicles);
  f("BicycleVehicles", r.BicycleVehicles);
  f("SchoolBusVehicles", r.SchoolBusVehicles);
  f("TwocycleVehicles", r.TwocycleVehicles);
  f("NormalTankTrunkVehicles", r.NormalTankTrunkVehicles);
  f("SuctionSewageTruckVehicles", r.SuctionSewageTruckVehicles);
  f("PowerLotVehicleVehicles", r.PowerLotVehicleVehicles);
  f("MachineshopTruckVehicles", r.MachineshopTruckVehicles);
  f("TractorVehicles", r.TractorVehicles);
  f("FireEngineVehicles", r.FireEngineVehicles);
  f("WateringCarVehicles", r.WateringCarVehicles);
  f("AmbulanceVehicles", r.AmbulanceVehicles);
  f("PoliceVehicles", r.PoliceVehicles);
  f("TaxiVehicles", r.TaxiVehicles);
  f("SlotTankCarVehicles", r.SlotTankCarVehicles);
  f("DregsCarVehicles", r.DregsCarVehicles);
  f("ConcreteMixerTruckVehicles", r.ConcreteMixerTruckVehicles);
  f("TrailerVehicles", r.TrailerVehicles);
}

static void Map(Fields f, LaneFlowExtension::Occupation& r) {
  f("SpaceOccupyRatio", r.SpaceOccupyRatio);
  f("ID", r.ID);
}

static void Map(Fields f, LaneFlowExtension::Section& r) {
  f("SectionID", r.SectionID);
  f("FractureSurfaceID", r.FractureSurfaceID);
  f("MeanSpeed", r.MeanSpeed);
  f("MotorVehicles", r.MotorVehicles);
}

// Gets the same DetailInfo object that the lane's Map reads, and picks out the keys that belong in
// the extension.
static void Map(Fields f, LaneFlowExtension& r) {
  // Names count from 1 because the list opens with an empty one: "Normal" gives 1 and "Dangerous"
  // 6.
  f("Type", r.Type, ",Normal,NonMotor,Light-duty,Bus,Emergency,Dangerous");
  f("VehiclesMultiFlag", r.VehiclesMultiFlag);
  f("MachineAddress", r.MachineAddress);
  f("MachineName", r.MachineName);
  f("VehiclesMulti", r.VehiclesMulti);
  // Both flags use -1 for a missing key, since 0 is a possible flag value.
  f("VehicleFlag", r.VehicleFlag, -1);
  f("HumanFlag", r.HumanFlag, -1);
  f("SpaceOccupyRatioMulti", r.SpaceOccupyRatioMulti, r.SpaceOccupyRatioMultiNum);
  f("StatTypeEx", r.StatTypeEx);
  f("NonMotorLeftVehicles", r.NonMotorLeftVehicles);
  f("NonMotorRightVehicles", r.NonMotorRightVehicles);
  f("NonMotorStraightVehicles", r.NonMotorStraightVehicles);
  f("MultiSectionsFlowInfo", r.MultiSectionsFlowInfo, r.MultiSectionsFlowInfoNum);
  f("FinalVehicleDist", r.FinalVehicleDist);
  f("DisplaceSpeed", r.DisplaceSpeed, r.DisplaceSpeedNum);
  f("DisplaceSpeedValue", r.DisplaceSpeedValue, r.DisplaceSpeedValueNum);
}

// Reads the driving direction, an array of three strings. Returns false if the array is there, but incomplete. The
// caller must then skip the rest of the lane's data.
static bool MapDriving(Fields f, LaneFlow& r) {
  // A missing direction is no error, and the lane's remaining data is still read.
  if (f.isNull()) return true;
  f[0].name(r.Driving, ",Approach,Leave");
  Map(f[1], r.DrivingFrom);
  Map(f[2], r.DrivingTo);
  // The check comes after the reads, so a partial direction stays in the record. With only two
  // strings, Driving and DrivingFrom have been read already, and the result is false because f[2]
  // is null.
  return !f[0].isNull() && !f[1].isNull() && !f[2].isNull();
}

static void Map(Fields f, LaneFlow& r) {
  // A null entry leaves the lane as it was, before any nested lookup is made.
  if (f.isNull()) return;
  MapLaneFlow(f, r);
  const Fields detail = f["DetailInfo"];
  // These two reads stand before the direction check on purpose of order: moving them below it
  // would lose them for lanes whose direction is incomplete.
  detail("BackOfQueue", r.BackOfQueue);
  detail.ifPresent("VehicleTypeFlow", r.pstuVehicleTypeFlow);
  // Leaving here skips the lane state, the turning counts, the queue figures and the whole
  // extension, but keeps what was read above.
  if (!MapDriving(f["DrivingDirection"], r)) return;

  MapLaneState(detail, r);
  // The same key as before, stored in a second member. After an early return only BackOfQueue has
  // been read, so the two members can differ.
  detail("BackOfQueue", r.BackOfQueueEx);
  detail("LeftVehicles", r.LeftVehicles);
  detail("RightVehicles", r.RightVehicles);
  detail("StraightVehicles", r.StraightVehicles);
  detail("UTurnVehicles", r.UTurnVehicles);
  detail("QueueEnd", r.QueueEnd);
  detail("AverageStopNum", r.AverageStopNum);
  detail("AverageDelayTime", r.AverageDelayTime);
  detail("FlowSaturationRatio", r.FlowSaturationRatio);
  detail("MaxQueueLen", r.MaxQueueLen);
  detail("QueueStartingPoint", r.QueueStartingPoint);
  detail("QueueFinishingPoint", r.QueueFinishingPoint);
  detail("SpaceOccupyNum", r.SpaceOccupyNum);
  // Starts from f and not from detail, because the extension is mapped from the DetailInfo object
  // as a whole.
  f("DetailInfo", r.Extension);
}

// Not static, unlike the other event mappers here, so it has external linkage and its signature
// can matter to other files.
void Map(Fields f, DEV_EVENT_TRAFFIC_FLOW_STAT_INFO& r) {
  MapSceneEvent(f, r);
  f("FlowStates", r.FlowStates, r.FlowStatesNum);
  f("StopVehiclenum", r.StopVehiclenum);
  f("DetectionAreaVehicleNum", r.DetectionAreaVehicleNum);
  f["Custom"]("GPS", r.GPS);
}

static void Map(Fields f, DEV_EVENT_CONGESTION_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("AlarmMask", r.AlarmMask);
  f("VehicleQuantity", r.VehicleQuantity);
  f("QueueLength", r.QueueLength);
  f("CrowdRankResult", r.CrowdRankResult);
}

static void Map(Fields f, DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("VehicleQuantity", r.VehicleQuantity);
  // Keeps 0 to 5; a 6 becomes -1.
  f.inRange("SpaceType", r.SpaceType, 0, 5, -1);
  f("UpdateInfo", r.UpdateInfo, r.UpdateInfoNum);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_FLOW_OVER_INFO& r) {
  MapVehicleEvent(f, r);
  f("VehicleNums", r.VehicleNums);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("FrameSequence", r.FrameSequence);
  f("Sequence", r.Sequence);
  f("QueueLength", r.QueueLength);
  // Vehicle, Object and NonMotor each come with their own flag. Test the flag before using the
  // object, since the three are read independently.
  f("Vehicle", r.Vehicle, r.HasVehicle);
  f("Object", r.Object, r.HasObject);
  f("NonMotor", r.NonMotor, r.HasNonMotor);
  f("OverflowStatus", r.OverflowStatus);
}

// Reads the same lane, sequence and object fields as the overflow event, but no queue length or
// status.
static void Map(Fields f, DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("FrameSequence", r.FrameSequence);
  f("Sequence", r.Sequence);
  f("Vehicle", r.Vehicle, r.HasVehicle);
  f("Object", r.Object, r.HasObject);
  f("NonMotor", r.NonMotor, r.HasNonMotor);
}

// The rows with VehicleOnly and ViolationOnly name types that have no Map in this file; the others
// use the functions above.
extern const Rows<EventType> FlowEvents = {
    {"TrafficJam", TypeOf<DEV_EVENT_TRAFFICJAM_INFO>},
    {"TrafficFlowStat", TypeOf<DEV_EVENT_TRAFFIC_FLOW_STAT_INFO>},
    {"TrafficIdle", VehicleOnly<DEV_EVENT_TRAFFICIDLE_INFO>},
    {"CongestionDetection", TypeOf<DEV_EVENT_CONGESTION_DETECTION_INFO>},
    {"VehicleLimitDetection", TypeOf<DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO>},
    {"TrafficFlowOver", TypeOf<DEV_EVENT_TRAFFIC_FLOW_OVER_INFO>},
    {"TrafficQueueOverflow", TypeOf<DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO>},
    {"TrafficQueueTimeout", TypeOf<DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO>},
    {"TrafficIntersectionCongestion", ViolationOnly<DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO>},
};

}  // namespace Quorin
