/*
 * Fills the record of a recognised vehicle, with its two front seats, the things attached to it
 * and the registered vehicles it resembles. The Map for Recognition is the way in: it lets
 * MapSceneEvent read the shared part, then goes down into the Vehicle object and on to the list of
 * candidates. The small Map functions above it each read one element of those lists.
 */
#include "zqprotocolstack/events/vehicle_recognition.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

using Recognition = DEV_EVENT_VEHICLE_RECOGNITION_INFO;

void Map(Fields f, CarCandidate& r) {
  // The cast picks the Map of the base record. Without it this same function would be chosen again
  // and call itself without end.
  Map(f["Vehicle"], static_cast<NET_VEHICLE_REGISTER_INFO&>(r));
  // Read after the base part, so that this numbering stands: 0 unknown, 1 male, 2 female.
  f["Vehicle"]("Sex", r.Sex, "Unknown,Male,Female");
  f("DifferentAttributres", r.DifferentAttributres, r.DifferentAttributresNum, VehicleDifferenceNames);
  f("GroupType", r.GroupType, ",BlackListDB,WhiteListDB");
}

// Face and seat are sibling objects in the message and are joined here into one Seat.
static void MapSeat(Fields face, Fields seat, Recognition::Seat& r) {
  Map(face, r.Face);
  seat("SunShade", r.SunShade);
  seat("DriverCalling", r.DriverCalling);
  seat("DriverSmoking", r.DriverSmoking);
  seat("SafeBelt", r.SafeBelt);
}

static void Map(Fields f, Recognition::Attachment& r) {
  f("Type", r.Type, ",Inspect,Pendant,Paperbox,Perfumebox");
  f("BoundingBox", r.BoundingBox);
}

void Map(Fields f, Recognition& r) {
  MapSceneEvent(f, r);
  f.ifPresent("Vehicle", r.Vehicle);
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

extern const Rows<EventType> VehicleRecognitionEvents = {{561, TypeOf<Recognition>}};

}  // namespace Quorin
