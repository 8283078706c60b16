/*
 * Reads events in which a camera or a tag reader describes a vehicle: its seats, attachments,
 * parking space, weight or cleanliness. RecognitionEvents leads from the event to a handler, which
 * runs a shared mapper and then the Map overload's own reads. Nested records such as CarCandidate
 * and AirportVehicle have overloads too, used for the elements of arrays. Lists of names turn text
 * into codes by position, so an empty first name makes the codes start at 1.
 */
#include "zqprotocolstack/events/vehicles/recognition.h"

#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// The struct counts from 1 where the JSON counts from 0: 0 becomes 1 and 2 becomes 3.
static void MapStatus(Fields f, int32_t& status) { status = int32_t(f.asUInt() + 1); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO& r) {
  MapVehicleEvent(f, r);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  MapStatus(f["ParkingSpaceStatus"], r.ParkingSpaceStatus);
  MapStatus(f["CurrentParkingSpaceStatus"], r.CurrentParkingSpaceStatus);
  f["ParkingInfo"]("FeaturePicArea", r.FeaturePicArea, r.FeaturePicAreaNum);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_ELE_TAG_INFO& r) {
  MapEvent(f, r);
  f("RFIDEleTagInfo", r.RFIDEleTagInfo);
  f("LinkChannel", r.LinkChannels, r.LinkChannelsNum);
}

using Recognition = DEV_EVENT_VEHICLE_RECOGNITION_INFO;

// Joins two sibling objects of the JSON, the face and the seat, in one record. The caller has to
// pass a matching pair, main with main and slave with slave.
static void MapSeat(Fields face, Fields seat, Recognition::Seat& r) {
  Map(face, r.Face);
  seat("SunShade", r.SunShade);
  seat("DriverCalling", r.DriverCalling);
  seat("DriverSmoking", r.DriverSmoking);
  seat("SafeBelt", r.SafeBelt);
}

void Map(Fields f, CarCandidate& r) {
  // The cast selects the overload for the base class. Without it, the call would pick this same
  // function again and never end.
  Map(f["Vehicle"], static_cast<NET_VEHICLE_REGISTER_INFO&>(r));
  // These two fields belong to CarCandidate itself but lie in the same JSON object as those of its
  // base.
  f["Vehicle"]("Sex", r.Sex, "Unknown,Male,Female");
  f["Vehicle"]("Email", r.Email);  // cut if it is too long, which is harmless: this record is never written
  f("DifferentAttributres", r.DifferentAttributres, r.DifferentAttributresNum, VehicleDifferenceNames);
  f("GroupType", r.GroupType, ",BlackListDB,WhiteListDB");
}

static void Map(Fields f, Recognition::Attachment& r) {
  f("Type", r.Type, ",Inspect,Pendant,Paperbox,Perfumebox");
  f("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, Recognition& r) {
  MapSceneEvent(f, r);
  f.ifPresent("Vehicle", r.Vehicle);
  // The vehicle is read twice: as a whole into r.Vehicle above, and here for the details that have
  // their own places in the struct.
  const Fields vehicle = f["Vehicle"];
  vehicle("Action", r.VehicleAction, ",Appear,Disappear");
  MapSeat(vehicle["MainFace"], vehicle["MainSeat"], r.MainSeat);
  MapSeat(vehicle["SlaveFace"], vehicle["SlaveSeat"], r.SlaveSeat);
  vehicle("VehicleAttachs", r.VehicleAttachs, r.VehicleAttachsNum);
  f["Object"]("Country", r.Country);
  f("CarCandidate", r.CarCandidate, r.CarCandidateNum);
  MapCommInfo(f["CommInfo"], r.CommInfo);
  f("GPS", r.GPS);
}

static void Map(Fields f, DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CarSections", r.CarSections);
}

static void Map(Fields f, AirportVehicle& r) {
  f("ObjectID", r.ObjectID);
  f("VehicleType", r.VehicleType, ",Tanker,ConveyorCar,TrailerCar");
  f("Rect", r.Rect);
  // The codes run from 1 for "EnterRegion" to 6 for "OverRefuel".
  f("Action", r.Action, ",EnterRegion,LeaveRegion,StartWork,OverWork,StartRefuel,OverRefuel");
}

static void Map(Fields f, DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("VehicleObject", r.VehicleObject, r.VehicleObjectNum);
}

static void Map(Fields f, DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f["Vehicle"]("PlateNumber", r.PlateNumber);
  f["Vehicle"]("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO& r) {
  MapTriggeredEvent(f, r);
  // Only 0 and 1 are accepted; a 2, for example, becomes -1.
  f.inRange("TriggerOccur", r.TriggerOccur, 0, 1, -1);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
  f("RedLightUTC", r.RedLightUTC);
  f["CardInfo"]("CardNumber", r.CardNumber);
  f("JunctionDirection", r.JunctionDirection, ",Obverse,Reverse");
  f.upTo("LightState", r.LightState, 3);
  // Translates the number in the JSON to the struct's order: 1 becomes 3, 2 becomes 1 and 3
  // becomes 2. The test keeps 0 as it is, as it would otherwise turn into -1. This must run just
  // once per read, since a second pass would rotate the codes again.
  if (r.LightState) r.LightState = r.LightState == 1 ? 3 : r.LightState - 1;
  f("OpenStrobeState", r.OpenStrobeState, StrobeStateNames);
  f("VehicleDirection", r.VehicleDirection, ",Head,Tail,VehBodySide");
  f("MainSeat", r.MainSeat, SafeBeltStateNames);
  f("SlaveSeat", r.SlaveSeat, SafeBeltStateNames);
  const Fields plates = f["PlateInfo"];
  plates("FrontPlateNumber", r.FrontPlate.Number);
  // Uses another table of colours than "TrafficJunction" does for the same keys, so the codes of
  // the two events aren't interchangeable.
  plates("FrontPlateColor", r.FrontPlate.Color, MeasuredPlateColorNames);
  plates("BackPlateNumber", r.BackPlate.Number);
  plates("BackPlateColor", r.BackPlate.Color, MeasuredPlateColorNames);
  f.ifPresent("CarWeightInfo", r.CarWeightInfo);
  f.ifPresent("RadarInfo", r.RadarInfo);
}

// This event and the next carry nothing beyond what MapTriggeredEvent reads, but TypeOf still
// needs an overload for each struct.
static void Map(Fields f, DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO& r) { MapTriggeredEvent(f, r); }
static void Map(Fields f, DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO& r) { MapTriggeredEvent(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO& r) {
  MapTriggeredEvent(f, r);
  f("CleanValue", r.CleanValue);
}

// The last two rows use SceneOnly and so need no Map here. One of them is keyed by a number
// instead of a name.
extern const Rows<EventType> RecognitionEvents = {
    {"TrafficVideoAnalysePreSnap", TypeOf<DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO>},
    {"TrafficEleTagInfo", TypeOf<DEV_EVENT_TRAFFIC_ELE_TAG_INFO>},
    {"VehicleRecognition", TypeOf<Recognition>},
    {"TramCarSectionsDetection", TypeOf<DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO>},
    {"AirportVehicleDetect", TypeOf<DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO>},
    {"DregsUncoveredDetection", TypeOf<DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO>},
    {"TrafficCarMeasurement", TypeOf<DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO>},
    {"TrafficSpecialVehicleDetect", TypeOf<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>},
    {"TrafficBoardDetect", TypeOf<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>},
    {"TrafficVehicleCleanlinessDetect", TypeOf<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>},
    {826, SceneOnly<DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO>},
    {"TruckNotCleanForVOKT", SceneOnly<DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO>},
};

}  // namespace Quorin
