/*
 * Fills the structs for road and car park alarms from the fields of a received event. The Map of
 * an event first lets MapEvent fill the head, then reads the event's own fields by name.
 * RoadAlarms pairs alarm numbers with structs, so a new alarm needs a row as well as a struct that
 * has a Map. PassingVehicle is no event but an array element of TrafficCarPassing, so its Map
 * reads no head and it has no row.
 */
#include "zqprotocolstack/stream/road_events.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// Serves four alarm numbers, since TrafficCrossLane, TrafficCarDistanceShort and
// TrafficVehicleRacing are aliases of this struct. A change here affects them all.
void Map(Fields f, TrafficRoadAlert& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

void Map(Fields f, TrafficAccident& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

void Map(Fields f, TrafficOverYellowLine& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

static void Map(Fields f, PassingVehicle& r) {
  f("CarId", r.CarId);
  f("Lane", r.Lane);
  f("PlateNumber", r.PlateNumber);
  f("PlateColor", r.PlateColor);
  f("Speed", r.Speed);
  f("CarSize", r.CarSize);
  // The list starts with an empty name so that positions match the stored numbers: Enter is 1 and
  // Leave is 2.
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

void Map(Fields f, TrafficCarPassing& r) {
  MapEvent(f, r);
  f("TimeZone", r.TimeZone);
  f("FrameSequence", r.FrameSequence);
  // Uses the Map of PassingVehicle for the entries and keeps their count in CarPassingNum.
  f("CarPassing", r.CarPassing, r.CarPassingNum);
}

void Map(Fields f, ParkingSpaceDetectorState& r) {
  MapEvent(f, r);
  // A sent 0 is stored as 1, which keeps it apart from a missing field, stored as 0.
  f.plusOne("TriggerSource", r.TriggerSource);
  f("Lane", r.Lane);
  f("DetectionEquipmentID", r.DetectionEquipmentID);
  f("CustomParkNo", r.CustomParkNo);
  f("ParkingState", r.ParkingState);
}

void Map(Fields f, TrafficVehicleInOut& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("RoadwayNumber", r.RoadwayNumber);
  f("VehicleInOut", r.VehicleInOut);
}

void Map(Fields f, RegionParkingTimeout& r) {
  MapEvent(f, r);
  f("InParkTime", r.InParkTime);
  f("PlateNumber", r.PlateNumber);
  f("InParkRegion", r.InParkRegion);
}

void Map(Fields f, RegionParkingNoEntryRecord& r) {
  MapEvent(f, r);
  f("OutParkTime", r.OutParkTime);
  f("PlateNumber", r.PlateNumber);
  f("InParkRegion", r.InParkRegion);
}

void Map(Fields f, ClearCar& r) { MapEvent(f, r); }

void Map(Fields f, OverLoad& r) {
  MapEvent(f, r);
  f("EnteredTotal", r.EnteredTotal);
  f("ExitedTotal", r.ExitedTotal);
  f("InsideTotal", r.InsideTotal);
}

void Map(Fields f, TrafficTrustCar& r) {
  MapEvent(f, r);
  f("Source", r.Source);
  f.ifPresent("Vehicle", r.Vehicle);
  f.ifPresent("Object", r.Object);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Blocked);
  f.ifPresent("CommInfo", r.CommInfo);
  f("FrameSequence", r.FrameSequence);
}

// Without extern, a const at namespace scope would be private to this source file. Aliases are one
// type to the compiler, so 13516, 13517 and 13518 are read alike and only the number tells them
// apart.
extern const Rows<AlarmType> RoadAlarms = {
    {13549, TypeOf<TrafficTrustCar>},
    {13381, TypeOf<TrafficVehicleInOut>},
    {13395, TypeOf<ClearCar>},
    {13408, TypeOf<RegionParkingTimeout>},
    {13409, TypeOf<RegionParkingNoEntryRecord>},
    {13410, TypeOf<OverLoad>},
    {13477, TypeOf<TrafficCarPassing>},
    {13488, TypeOf<ParkingSpaceDetectorState>},
    {13513, TypeOf<TrafficRoadAlert>},
    {13514, TypeOf<TrafficCrossLane>},
    {13515, TypeOf<TrafficOverYellowLine>},
    {13516, TypeOf<TrafficAccident>},
    {13517, TypeOf<TrafficRoadBlock>},
    {13518, TypeOf<TrafficRoadConstruction>},
    {13519, TypeOf<TrafficCarDistanceShort>},
    {13520, TypeOf<TrafficVehicleRacing>},
};

}  // namespace Quorin::Stream
