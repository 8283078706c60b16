/*
 * Turns the JSON of alarms about lifts, parking, shops and banks into the records of the header.
 * StationAlarms pairs an event's name with TypeOf for its record, and the type of the second
 * argument picks the Map overload. A Map first lets a shared helper such as MapEvent take the
 * common fields, then reads its own by key. A new alarm needs a record, a Map and a row.
 */
#include "zqprotocolstack/stream/places/stations.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/places/stations.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ElevatorWorkInfo& r) {
  MapEvent(f, r);
  // The flag and the time lie inside Info here, so they are handed over separately; LiftState
  // keeps its pair at the top level and has no such call.
  MapRealUTC(f["RealUTC"], r.Info.HasRealUTC, r.Info.RealUTC);
  f("CurrentNumber", r.CurrentNumber);
  f("ElevatorFloor", r.ElevatorFloor);
  f("ElevatorWorkState", r.ElevatorWorkState);
  f("ElevatorWorkSpeed", r.ElevatorWorkSpeed);
  f("IsCheckFloor", r.IsCheckFloor);
  f("DoorState", r.DoorState);
  f("TemperatureUnit", r.TemperatureUnit);
  f("Brightness", r.Brightness);
  f("Temperature", r.Temperature);
}

static void Map(Fields f, LiftState& r) {
  MapEvent(f, r);
  f("CurFloor", r.CurFloor);
  // The default of -1 keeps a missing direction or fault apart from a sent 0.
  f("Direction", r.Direction, -1);
  f("Faults", r.Faults, -1);
}

static void Map(Fields f, FinaceScheme& r) {
  MapEvent(f, r);
  f("BusinessSeverID", r.BusinessSeverID);
  // 1 to 5 are kept; a 6 or a missing number gives 0, which is no valid type.
  f.inRange("BusinessSeverType", r.BusinessSeverType, 1, 5, 0);
  f("FinaceSchemeTime", r.FinaceSchemeTime);
  f("SchemeStartTime", r.SchemeStartTime);
  f("SchemeEndTime", r.SchemeEndTime);
  f("ProductName", r.ProductName);
  f("CardNo", r.CardNo);
  f("PersonID", r.PersonID);
  f("PersonName", r.PersonName);
  f("OrgNo", r.OrgNo);
  f("StuffID", r.StuffID);
  f("RecStartTime", r.RecStartTime);
  f("RecEndTime", r.RecEndTime);
}

static void Map(Fields f, POSManage& r) {
  MapEvent(f, r);
  // Codes follow the place in the list, from 0: "Modify" gives 2. The leading comma in the
  // Protocol list shifts its names up by one, so "NONE" gives 1.
  f("Type", r.Type, "Add,Remove,Modify");
  f("PosID", r.PosID);
  f("LinkChannel", r.LinkChannel, r.LinkChannelNum);
  f("Protocol", r.Protocol, ",NONE,POS");
}

static void Map(Fields f, PasteDetection& r) {
  MapEvent(f, r);
  f("Object", r.Object);
  f("DetectRegion", r.Points, r.PointsNum);
  // EventHandler is touched just when the JSON has that key.
  EntryOf(f).ifPresent("EventHandler", r.EventHandler);
}

static void Map(Fields f, CityMotorParking& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("Objects", r.Objects, r.ObjectsNum);
  f("PresetName", r.PresetName);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("SourceID", r.SourceID);
  f("ParkingDuration", r.ParkingDuration);
  // The record has room for three numbers, so an array of two counts as no position and is not
  // read at all.
  r.HasPtzPosition = f["PtzPosition"].isArray() && f["PtzPosition"].size() > 2;
  if (r.HasPtzPosition) f.all("PtzPosition", r.PtzPosition);
  // A sent 2 is stored as 3. A missing status reads as 0 and becomes 1, the same as a sent 0.
  r.Status = f["Status"].asUInt() + 1;
  f("DetectRegionName", r.DetectRegionName);
  f("DetectRegionNumber", r.DetectRegionNumber);
}

static void Map(Fields f, TrappedInLiftDetection& r) { MapTrapped(f, r); }

static void Map(Fields f, ElevatorAlarm& r) {
  MapEvent(f, r);
  MapRealUTC(f["RealUTC"], r.Info.HasRealUTC, r.Info.RealUTC);
  f("AlarmType", r.AlarmType);
  f("PresetID", r.PresetID);
  // The lift's measurements sit in the nested Data object, so MapLiftData gets that object and the
  // whole record.
  MapLiftData(f["Data"], r);
}

static void Map(Fields f, ElevatorRunInfo& r) {
  MapEvent(f, r);
  f("RunTimeTotal", r.RunTimeTotal);
  f("PresetID", r.PresetID);
  f("BeginFloor", r.BeginFloor);
  f("EndFloor", r.EndFloor);
  // Both times go through MapUtcSeconds, while FinaceScheme hands its DateTime fields straight to
  // f.
  MapUtcSeconds(f["BeginTime"], r.BeginTime);
  MapUtcSeconds(f["EndTime"], r.EndTime);
  f("RunMileageTotal", r.RunMileageTotal);
  f("EnteredNumber", r.EnteredNumber);
  f("ExitedNumber", r.ExitedNumber);
  f("DirectionChangeNum", r.DirectionChangeNum);
  f("OpenDoorNum", r.OpenDoorNum);
  f("MoveNum", r.MoveNum);
  f("Distance", r.Distance);
  f("FloorChangeNum", r.FloorChangeNum);
}

// extern is needed because a const at namespace scope is otherwise visible in this file alone.
extern const Rows<AlarmType> StationAlarms = {
    {"ElevatorWorkInfo", TypeOf<ElevatorWorkInfo>},
    {"LiftState", TypeOf<LiftState>},
    {"FinaceScheme", TypeOf<FinaceScheme>},
    {"POSManage", TypeOf<POSManage>},
    {"PasteDetection", TypeOf<PasteDetection>},
    {"CityMotorParking", TypeOf<CityMotorParking>},
    {"TrappedInLiftDetection", TypeOf<TrappedInLiftDetection>},
    {"ElevatorAlarm", TypeOf<ElevatorAlarm>},
    {"ElevatorRunInfo", TypeOf<ElevatorRunInfo>},
};

}  // namespace Quorin::Stream
