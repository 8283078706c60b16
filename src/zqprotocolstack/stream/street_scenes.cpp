/*
 * Reads events about parked vehicles, blind spots and non-motor vehicles into the records of
 * street_scenes.h, and lists the event number of each. The Map for a whole event starts with
 * MapEvent and then takes its own fields. Arrays of nested records are filled element by element
 * through the static Map overloads, and their counts are stored beside them.
 */
#include "zqprotocolstack/stream/street_scenes.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, BlindSpotDetection::Hidden& r) {
  f("LateralDistance", r.LateralDistance);
  // Object is a single nested object, not an array, so its own Map is called on it directly.
  Map(f["Object"], r.Object);
}
void Map(Fields f, BlindSpotDetection& r) {
  MapEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("ObjectInfo", r.ObjectInfo, r.ObjectInfoNum);
}

void Map(Fields f, CityMotorParking& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("Objects", r.Objects, r.ObjectsNum);
  f("PresetName", r.PresetName);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("SourceID", r.SourceID);
  f("ParkingDuration", r.ParkingDuration);
  // PtzPosition holds exactly three doubles, so it is read only from an array of at least three
  // numbers. With two, the flag is false and the read is skipped.
  r.HasPtzPosition = f["PtzPosition"].isArray() && f["PtzPosition"].size() > 2;
  if (r.HasPtzPosition) f.all("PtzPosition", r.PtzPosition);
  // Shifted up by one: a sent 0 is stored as 1, a sent 2 as 3.
  r.Status = f["Status"].asUInt() + 1;
  f("DetectRegionName", r.DetectRegionName);
  f("DetectRegionNumber", r.DetectRegionNumber);
}

void Map(Fields f, NonMotorEntrying& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  f("Objects", r.Objects, r.ObjectsNum);
}

static void Map(Fields f, ParkingLotStatusDetection::Lot& r) {
  f("Name", r.Name);
  f("ID", r.ID);
  f("ParkedNumber", r.ParkedNumber);
  // Accepts 0 to 2 and stores -1 for anything outside, so a sent 3 becomes -1.
  f.inRange("ChangeStatus", r.ChangeStatus, 0, 2, -1);
}
void Map(Fields f, ParkingLotStatusDetection& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  f("ParkingStatus", r.ParkingStatus, r.ParkingStatusNum);
}

extern const Rows<AlarmType> StreetSceneAlarms = {
    {13393, TypeOf<ParkingLotStatusDetection>},
    {13428, TypeOf<NonMotorEntrying>},
    {13431, TypeOf<CityMotorParking>},
    {13454, TypeOf<BlindSpotDetection>},
};

}  // namespace Quorin::Stream
