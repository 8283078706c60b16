/*
 * Fills the records for events on a road from the fields of a message, and lists the event numbers
 * that lead to them. Each Map leaves the common part to MapVehicleEvent and then adds what its own
 * event carries. For pedestrians and thrown objects MapSignedGroup has to run first.
 */
#include "zqprotocolstack/events/traffic_road.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFICJAM_INFO& r) {
  MapVehicleEvent(f, r);
  CorrectGroup(f["TrafficCar"], r.FileInfo);
  // The key is looked up with this spelling; correcting it would look for another key.
  f("JamLenght", r.JamLenght);
  f("JamRealLength", r.JamRealLength);
  f.ifPresent("StartJaming", r.StartJaming);
  f("AlarmInterval", r.AlarmInterval);
  f("JamRegionFlag", r.JamRegionFlag, r.HasJamRegionFlag);
  f["Extension"]("EventLongID", r.EventLongID);
}

void Map(Fields f, DEV_EVENT_TRAFFICPEDESTRAIN_INFO& r) {
  // Gets only the fields and not the record, so it must come before MapVehicleEvent reads them.
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  f["TrafficCar"]("MachineName", r.MachineName);
  f["TrafficCar"]("RoadwayNo", r.RoadwayNo);
  f["Vehicle"]("Category", r.VehicleCategory);
  f("Objects", r.Objects, r.ObjectsNum);
  f("HumanList", r.HumanList, r.HumanListNum);
  // The cap must follow the calls that write the counts, or they would overwrite it. Only the
  // count changes: 130 becomes 100 and 40 stays 40, while the list itself is left alone.
  r.ObjectsNum = std::min(r.ObjectsNum, 100);
  r.HumanListNum = std::min(r.HumanListNum, 100);
}

void Map(Fields f, DEV_EVENT_TRAFFICTHROW_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  const Fields car = f["TrafficCar"];
  car("MachineName", r.MachineName);
  car("RoadwayNo", r.RoadwayNo);
  car("PlateNumber", r.PlateNumber);
  car("Category", r.Category);
  f("SecondEvaluation", r.SecondEvaluation);
}

void Map(Fields f, DEV_EVENT_TRAFFICIDLE_INFO& r) { MapVehicleEvent(f, r); }

// A const at namespace scope is private to its source file unless it is declared extern, so
// without the word other files could not link to this table.
extern const Rows<EventType> TrafficRoadEvents = {
    {27, TypeOf<DEV_EVENT_TRAFFICJAM_INFO>},
    {301, TypeOf<DEV_EVENT_TRAFFICPEDESTRAIN_INFO>},
    {302, TypeOf<DEV_EVENT_TRAFFICTHROW_INFO>},
    {303, TypeOf<DEV_EVENT_TRAFFICIDLE_INFO>},
};

}  // namespace Quorin
