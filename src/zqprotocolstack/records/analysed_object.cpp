#include "zqprotocolstack/records/analysed_object.h"

#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

static void Map(Fields f, NET_LOCATED_AREA& r) {
  f("IDStr", r.szIDStr);
  f("Type", r.nType);
}

static void Map(Fields f, NET_ORIGINAL_OBJECT& r) {
  f("ID", r.nID);
  f("Channel", r.nChannel);
  f("BoundingBox", r.stuBoundingBox);
}

static void Map(Fields f, NET_LAST_DETECTED_OBJECT& r) {
  f("ID", r.nID);
  f("Channel", r.nChannel);
  f("TimeStamp", r.nTimeStamp);
}

void Map(Fields f, NET_VIDEO_ANALYSE_OBJECT& r) {
  f("ObjectID", r.nObjectID);
  f("ObjectType", r.emObjectType, ObjectTypeNames);
  f("Speed", r.fSpeed);
  f.all("GPSPosition", r.dbGPSPosition);
  f.ifPresent("Plate", r.stuPlate);
  f.ifPresent("Vehicle", r.stuVehicle);
  f.ifPresent("NonMotor", r.stuNonMotor);
  f("LaneID", r.nLaneID);
  f("Acceleration", r.fAcceleration);
  f.all("Position", r.fPosition);
  f.all("Size", r.fSize);
  const Fields posture = f["Posture"];
  posture("Yaw", r.fYaw);
  posture("Pitch", r.fPitch);
  posture("Roll", r.fRoll);
  f.all("Velocity", r.fVelocity);
  f["Vehicle"]("BrandYearText", r.szBrandYearText);
  f("LocatedAreas", r.stuLocatedAreas, r.nLocatedAreaNum);
  f("OriginalObjects", r.stuOriginalObjects, r.nOriginalObjectNum);
  f["LastDetected"]("OriginalObjects", r.stuLastDetected, r.nLastDetectedNum);
  f("ObjectSource", r.nObjectSource);
}

}  // namespace Quorin
