/*
 * Reads car park events, from entrance counts to barriers, locks, cards and overstaying vehicles,
 * into the records of car_parks.h. Its table is keyed by event name instead of by number, and a
 * row leads to the static Map of its record type. Most of these functions let MapEvent take the
 * common fields first. The auxiliary device state has no common part, and the parking lot status
 * goes through MapSceneEvent instead.
 */
#include "zqprotocolstack/stream/traffic/car_parks.h"

#include <algorithm>

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/parking/lane_locks.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, EntranceCarStatInfo& r) {
  MapEvent(f, r);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("CarCount", r.CarCount);
  f("StatDeviceType", r.StatDeviceType, ",Radar,Strobe,Camera");
}

static void Map(Fields f, ParkingOverload::Place& r) {
  f("ParkingNo", r.ParkingNo);
  f("PlateNumber", r.PlateNumber, r.PlateNumberNum);
}

static void Map(Fields f, ParkingOverload& r) {
  MapEvent(f, r);
  // ParkingInfo has 64 elements, so a sent capacity of 100 is cut to 64. This must come before the
  // array is read, because the result is the limit passed to callersArray.
  r.ParkingCapacity = std::min(f["ParkingCapacity"].asUInt(), 64u);
  f("TotalParkingCount", r.TotalParkingCount);
  // Takes the element count that callersArray reports. The record has no member for it, so it is
  // dropped and ParkingCapacity remains the bound for readers.
  uint32_t sent = 0;
  f.callersArray("ParkingInfo", &r.ParkingInfo[0], r.ParkingCapacity, sent);
}

static void Map(Fields f, ALARM_AUXILIARY_DEV_STATE_INFO& r) {
  static constexpr Names Online = Names("OffLine,OnLine").readUnknownAs(-1);
  // A name outside the list is stored as -1, whereas a field that is missing leaves 0, the same
  // number as OffLine.
  f.ifPresent("CarDetector", r.CarDetector, Names("OffLine,OnLine,LoopOffLine").readUnknownAs(-1));
  f.ifPresent("LED", r.LED, Online);
  f.ifPresent("ICDetectBoard", r.ICDetectBoard, Online);
  f.ifPresent("ICSenderBoard", r.ICSenderBoard, Online);
  f.ifPresent("ICCardStatus", r.ICCardStatus, Names("Normal,NoCard,LowCard,FullCards").readUnknownAs(-1));
  // The leading comma makes Offline 1 and Online 2, unlike the states above, where OffLine is 0
  // and OnLine is 1.
  f("WorkMode", r.WorkMode, ",Offline,Online");
}

static void Map(Fields f, ParkingCard& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Send,Detect");
  f("CardNo", r.CardNo);
  f("Plate", r.Plate);
}

static void Map(Fields f, TrafficStrobeState& r) {
  MapEvent(f, r);
  // StrobeCloseComplete is 1 and StrobeOpenAlwaysComplete 7. The comma that ends the first literal
  // keeps states 6 and 7 apart once the two are joined.
  f("State", r.State,
    ",StrobeCloseComplete,StrobeOpenComplete,StrobeNotCloseComplete,StrobeNotOpenComplete,StrobeStop,StrobeSpringAlram,"
    "StrobeOpenAlwaysComplete");
  // A number above 15 is stored as 0, so 0 may be a sent reason or a rejected one.
  f.inRange("StrobeActionReason", r.StrobeActionReason, 0, 15, 0);
  f("Time", r.Time);
}

static void Map(Fields f, ParkingLockState& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("State", r.State, LaneLockStateNames);
  f("TriggerSource", r.TriggerSource);
}

static void Map(Fields f, ParkingLotStatusDetection& r) {
  // Class, RuleID and Sequence have no lines of their own here; the record is handed to
  // MapSceneEvent, not MapEvent.
  MapSceneEvent(f, r);
  f("ParkingStatus", r.ParkingStatus, r.ParkingStatusNum);
}

static void Map(Fields f, RegionParkingTimeout& r) {
  MapEvent(f, r);
  f("InParkTime", r.InParkTime);
  f("PlateNumber", r.PlateNumber);
  f("InParkRegion", r.InParkRegion);
}

static void Map(Fields f, RegionParkingNoEntryRecord& r) {
  MapEvent(f, r);
  f("OutParkTime", r.OutParkTime);
  f("PlateNumber", r.PlateNumber);
  f("InParkRegion", r.InParkRegion);
}

static void Map(Fields f, ParkingSpaceDetectorState& r) {
  MapEvent(f, r);
  // A sent 0 is stored as 1, which leaves 0 free to mean that the field was missing.
  f.plusOne("TriggerSource", r.TriggerSource);
  f("Lane", r.Lane);
  f("DetectionEquipmentID", r.DetectionEquipmentID);
  f("CustomParkNo", r.CustomParkNo);
  f("ParkingState", r.ParkingState);
}

extern const Rows<AlarmType> CarParkAlarms = {
    {"EntranceCarStatInfo", TypeOf<EntranceCarStatInfo>},
    {"ParkingOverload", TypeOf<ParkingOverload>},
    {"AuxiliaryDevState", TypeOf<ALARM_AUXILIARY_DEV_STATE_INFO>},
    {"ParkingCard", TypeOf<ParkingCard>},
    {"TrafficStrobeState", TypeOf<TrafficStrobeState>},
    {"ParkingLockState", TypeOf<ParkingLockState>},
    {"ParkingLotStatusDetection", TypeOf<ParkingLotStatusDetection>},
    {"RegionParkingTimeout", TypeOf<RegionParkingTimeout>},
    {"RegionParkingNoEntryRecord", TypeOf<RegionParkingNoEntryRecord>},
    {"ParkingSpaceDetectorState", TypeOf<ParkingSpaceDetectorState>},
};

}  // namespace Quorin::Stream
