#include "zqprotocolstack/events/scenes/regions.h"

namespace Quorin {

void Map(Fields f, StayBoatObject& r) {
  f("ObjectID", r.ObjectID);
  f("Action", r.Action, ObjectActionNames);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  const Fields boat = f["Boat"];
  boat("Distance", r.Distance);
  boat("Height", r.Height);
  boat("Width", r.Width);
  boat("Speed", r.Speed);
  boat.inRange("Direction", r.Direction, 0, 2, 0);
  boat("BoatCode", r.BoatCode);
  const Fields& parent = f.has("BoatType") ? f : boat;
  parent("BoatType", r.BoatType);
  boat("BoatPlateFlag", r.BoatPlateFlag);
}

static void Map(Fields f, DEV_EVENT_STAY_INFO& r) {
  MapSceneEvent(f, r);
  f("IsCompliant", r.IsCompliant);
  f.all("Position", r.Position);
  f.ifPresent("LinkInfo", r.LinkInfo);
  f("BoatObjects", r.BoatObjects, r.BoatObjectsNum);
}

static void Map(Fields f, DEV_EVENT_WANDER_INFO& r) {
  MapSceneEvent(f, r);
  f.exactly("Postion", r.Postion);  // devices send this misspelt name
}

static void Map(Fields f, DEV_EVENT_PRESERVATION_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_MOVE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  if (f["Track"].size() > 1) f("Track", r.Track);
  f("Animals", r.Animals, r.AnimalsNum);
}

static void Map(Fields f, DEV_EVENT_PARKING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CustomParkNo", r.CustomParkNo);
  f.all("Position", r.Position);
  f("BoatObjects", r.BoatObjects, r.BoatObjectsNum);
}

static void Map(Fields f, DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO& r) {
  MapEvent(f, r);
  f("DetectRegion", r.Target);
  f("BulletHoles", r.BulletHoles, r.BulletHolesNum);
}

extern const Rows<EventType> RegionEvents = {
    {"StayDetection", TypeOf<DEV_EVENT_STAY_INFO>},
    {"WanderDetection", TypeOf<DEV_EVENT_WANDER_INFO>},
    {"Preservation", TypeOf<DEV_EVENT_PRESERVATION_INFO>},
    {"MoveDetection", TypeOf<DEV_EVENT_MOVE_DETECTION_INFO>},
    {"InRegionDetection", SceneOnly<DEV_EVENT_INREGION_INFO>},
    {"ParkingDetection", TypeOf<DEV_EVENT_PARKING_DETECTION_INFO>},
    {"ShootingScoreRecognition", TypeOf<DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO>},
};

}  // namespace Quorin
