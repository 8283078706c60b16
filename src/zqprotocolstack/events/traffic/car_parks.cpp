/*
 * Fills the records of parking events from JSON and ties event names to record types in the table
 * at the end. Each Map calls a shared mapper for the common part, then reads the fields special to
 * the event; lists and nested objects go through the small Map functions placed before their
 * event. Where a number has a permitted range, anything outside it is replaced by a fixed
 * fallback, so readers of the records need not check it again.
 */
#include "zqprotocolstack/events/traffic/car_parks.h"

#include "config/rules/class_names.h"

namespace Quorin {

// Serves the events for an occupied and for a free space. Their records name these members alike
// but place them at different offsets, so the code is shared by a template and not through a base
// type. A member renamed in one record must be renamed in the other.
template <class T> static void MapParkingSpace(Fields f, T& r) {
  MapTrafficEvent(f, r);
  f["ParkingInfo"]("FeaturePicArea", r.FeaturePicArea, r.FeaturePicAreaNum);
  f.natural("TextSource", r.TextSource);
  f("ParkingNum", r.ParkingNum);
  f("PresetNum", r.PresetNum);
  f.strict("ParkingFault", r.ParkingFault);
  // Notes only that the key is there; no image data is read by this line.
  r.HasSceneImage = f.has("SceneImage");
  f.ifPresent("Object", r.FullObject);
  f("ParkingImage", r.ParkingImage);
  f("Confidence", r.Confidence);
  // With -1 for a missing key, a trigger type of 0 that was really sent stays distinct.
  f("TriggerType", r.TriggerType, -1);
  f("AllParkingNo", r.AllParkingNo, r.AllParkingNoNum);
}

static void Map(Fields f, ParkingSceneRef& r) {
  f("IndexInData", r.IndexInData, -1);
  f("Length", r.Length);
  f("Offset", r.Offset);
  f("Width", r.Width);
  f("Height", r.Height);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO& r) {
  MapParkingSpace(f, r);
  f("ParkingSpaceStatus", r.ParkingSpaceStatus);
  f.ifPresent("GlobalScene", r.GlobalScene);
  const Fields vehicle = f["Vehicle"];
  // For these six values 0 means that nothing usable was sent: 1 and 2 are kept, while 3 becomes
  // 0.
  vehicle.inRange("AcrossParking", r.AcrossParking, 1, 2, 0);
  vehicle.inRange("ParkingDirection", r.ParkingDirection, 1, 2, 0);
  vehicle.inRange("ForbidParkingStatus", r.ForbidParkingStatus, 1, 2, 0);
  vehicle.inRange("SmallOccupyLarge", r.SmallOccupyLarge, 1, 2, 0);
  vehicle.inRange("NonAllowListCar", r.NonAllowListCar, 1, 2, 0);
  vehicle.inRange("NonNewEnergyCar", r.NonNewEnergyCar, 1, 2, 0);
  const Fields warning = f["OccupiedWarning"];
  warning("ParkingNo", r.OccupiedWarning.ParkingNo);
  warning.strict("PlateNumber", r.OccupiedWarning.PlateNumber, r.OccupiedWarning.PlateNumberNum);
  // Here 0 is a valid value, so the fallback has to be -1.
  f.inRange("ParkingSpaceType", r.ParkingSpaceType, 0, 1, -1);
  const Fields change = f["ParkingChangeInfo"];
  change("PreParkingNo", r.ParkingChangeInfo.PreParkingNo);
  change("AfterParkingNo", r.ParkingChangeInfo.AfterParkingNo);
  change("StrandTime", r.ParkingChangeInfo.StrandTime);
}

static void Map(Fields f, MatchedParking& r) {
  f("ParkingNo", r.ParkingNo);
  f("PlateNum", r.PlateNum);
  f("Similarity", r.Similarity);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO& r) {
  MapParkingSpace(f, r);
  f("GlobalScene", r.GlobalScene);
  f.strict("MatchParkingInfo", r.MatchParkingInfo, r.MatchParkingInfoNum);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO& r) {
  MapTrafficEvent(f, r);
  f["ParkingInfo"]("FeaturePicArea", r.FeaturePicArea, r.FeaturePicAreaNum);
}

static void Map(Fields f, DEV_EVENT_CAR_DRIVING_IN_OUT_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f("FrameSequence", r.FrameSequence);
  f("DrivingDirection", r.DrivingDirection);
  f("GlobalScene", r.GlobalScene);
  f("ParkingImage", r.ParkingImage);
  f("ParkingNum", r.ParkingNum);
}

static void Map(Fields f, DEV_EVENT_PARKING_SPACE_STATUS_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("Source", r.Source);
  f("Mark", r.Mark);
  // The addition is done unsigned because signed overflow would be undefined. A 0 in the JSON
  // becomes 1, and -1 becomes 0.
  r.ParkingSpaceStatus = int32_t(uint32_t(f["ParkingSpaceStatus"].asInt()) + 1);
  f("ParkingNum", r.ParkingNum);
  f("Text", r.Text);
  f.upTo("CarDoorState", r.CarDoorState, 2);
  f("WorkerNum", r.WorkerNum, -1);
  f("BoxcarDetectRegion", r.BoxcarDetectRegion, r.BoxcarDetectRegionNum);
  f("LoadingRate", r.LoadingRate);
  f("UnLoadLength", r.UnLoadLength);
  f.inRange("PersonIntrudeStatus", r.PersonIntrudeStatus, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ParkingStatus", r.ParkingStatus, r.ParkingStatusNum);
}

// Also fills the record of vehicles driving out, which derives from this one and has no Map of its
// own.
static void Map(Fields f, DEV_EVENT_CAR_DRIVING_IN_INFO& r) {
  MapTriggeredEvent(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO::Space& r) {
  f("Status", r.Status);
  f("PlateNumber", r.PlateNumber);
  f("ParkingNo", r.ParkingNo);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO& r) {
  MapVehicleEvent(f, r);
  // Comes after MapVehicleEvent, so nothing that call writes can replace what is left in FileInfo
  // here.
  CorrectGroup(f["TrafficCar"], r.FileInfo);
  f("SerialNo", r.SerialNo);
  f("ParkingInfo", r.ParkingInfo, r.ParkingInfoNum);
  f("SN", r.SN);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO::Space& r) {
  f("ParkNo", r.ParkNo);
  f.inRange("SpaceType", r.SpaceType, 0, 5, -1);
  f("Used", r.Used);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO::Update& r) {
  // The cast picks the base type's Map. Without it this function would call itself without end.
  Map(f, static_cast<ParkingSpaceUpdate&>(r));
  // Must follow the base's Map so that the range check has the last word on Type: a 2 ends up as
  // -1.
  f.inRange("Type", r.Type, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO& r) {
  MapEvent(f, r);
  // Areas and spaces are both read whatever StatisticsMode says; the mode is only recorded.
  f("AreaModeInfo", r.AreaModeInfo, r.AreaModeInfoNum);
  f("SpaceModeInfo", r.SpaceModeInfo, r.SpaceModeInfoNum);
  f("StatisticsMode", r.StatisticsMode, ",AreaMode,SpaceMode");
  f("UpdateInfo", r.UpdateInfo, r.UpdateInfoNum);
  f("CrossFlag", r.CrossFlag);
  f("CrossNum", r.CrossNum);
  f("CrossDesId", r.CrossDesId, r.CrossDesIdNum);
}

static void Map(Fields f, ParkingLimitStatus& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("ParkedNumber", r.ParkedNumber);
  f.inRange("ChangeStatus", r.ChangeStatus, 0, 2, -1);
}

static void Map(Fields f, DEV_EVENT_PARKING_LIMIT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("ParkingStatus", r.ParkingStatus, r.ParkingStatusNum);
}

// Rows are found by name, so the strings must match the event names exactly. The rows for
// CarDrivingOut and ParkingStatusChangeDetection use types that add nothing to their base; they
// exist so that each name has its own type.
extern const Rows<EventType> CarParkEvents = {
    {"TrafficParkingSpaceParking", TypeOf<DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO>},
    {"TrafficParkingSpaceNoParking", TypeOf<DEV_EVENT_TRAFFIC_PARKING_SPACE_NO_PARKING_INFO>},
    {"TrafficParkingSpaceOverLine", TypeOf<DEV_EVENT_TRAFFIC_PARKING_SPACE_OVER_LINE_INFO>},
    {"CarDrivingInOut", TypeOf<DEV_EVENT_CAR_DRIVING_IN_OUT_INFO>},
    {"ParkingSpaceStatus", TypeOf<DEV_EVENT_PARKING_SPACE_STATUS_INFO>},
    {"ParkingLotStatusDetection", TypeOf<DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO>},
    {"CarDrivingIn", TypeOf<DEV_EVENT_CAR_DRIVING_IN_INFO>},
    {"CarDrivingOut", TypeOf<DEV_EVENT_CAR_DRIVING_OUT_INFO>},
    {"TrafficManualParkingSpaceSnap", TypeOf<DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO>},
    {"TrafficParkingStatistics", TypeOf<DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO>},
    {"ParkingLimitDetection", TypeOf<DEV_EVENT_PARKING_LIMIT_DETECTION_INFO>},
    {"ParkingStatusChangeDetection", TypeOf<DEV_EVENT_PARKING_STATUS_CHANGE_DETECTION_INFO>},
};

}  // namespace Quorin
