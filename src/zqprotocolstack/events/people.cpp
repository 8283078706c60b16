#include "zqprotocolstack/events/people.h"

#include "zqprotocolstack/records/person.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO& r) {
  MapEvent(f, r);
  f("DetectRegion", r.Target);
  f("BulletHoles", r.BulletHoles, r.BulletHolesNum);
}

void Map(Fields f, DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
}

static void Map(Fields f, FeatureEventTraits& r) {
  MapEvent(f, r);
  f("Sex", r.Sex, ",Male,Female");
  f("Age", r.Age);
  f("Call", r.Call);
  f("Hat", r.Hat);
  f("Bag", r.Bag);
  f("Umbrella", r.Umbrella);
  f("Glasses", r.Glasses);
  f("Emotion", r.Emotion, FaceEmotionNames);
  f("UpperBodyColor", r.UpperBodyColor);
  f("LowerBodyColor", r.LowerBodyColor);
  f("BoundingBox", r.BoundingBox);
  const Fields image = f["Image"];
  image("FilePath", r.ImagePath);
  image("Width", r.ImageWidth);
  image("Height", r.ImageHeight);
}

void Map(Fields f, DEV_EVENT_PERSON_FEATURE_INFO& r) {
  MapEvent(f, r);
  CopyText(EventOf(f).FilePath, r.FilePath);
  Map(f, r.Person);
}

void Map(Fields f, DEV_EVENT_NON_MOTOR_FEATURE_INFO& r) {
  MapEvent(f, r);
  CopyText(EventOf(f).FilePath, r.FilePath);
  f("PlateNumber", r.PlateNumber);
  Map(f, r.Rider);
}

void Map(Fields f, DEV_EVENT_TUMBLE_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  const Fields object = f["Object"];
  f("ObjectID", r.ObjectID);  // of an analysis task
  object.ifPresent("ObjectID", r.ObjectID);
  object("ObjectType", r.ObjectType);
  object("BoundingBox", r.BoundingBox);
  object("SerialUUID", r.SerialUUID);
  f("SceneImage", r.SceneImage);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
  f["FaceImage"]("IndexInData", r.FaceImageIndexInData, -1);
  f["FaceSceneImage"]("IndexInData", r.FaceSceneImageIndexInData, -1);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

void Map(Fields f, DEV_EVENT_LE_HEAD_DETECTION_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_ROAD_CONSTRUCTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f.all("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, CrowdCircle& r) {
  f("Center", r.Center);
  f("Radius", r.Radius);
}

static void Map(Fields f, CrowdRegion& r) {
  f("RegionID", r.RegionID);
  f("PeopleNum", r.PeopleNum);
  f("Name", r.Name);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, CrowdRect& r) { f.all("Rect", r.Rect); }

void Map(Fields f, DEV_EVENT_CROWD_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("AlarmMask", r.AlarmMask);
  r.AlarmMask &= 3;
  f("CrowdList", r.Crowds, r.CrowdsNum);
  f("RegionList", r.Regions, r.RegionsNum);
  f["Extension"]("EventLongID", r.EventLongID);
  f("CrowdRectList", r.CrowdRects, r.CrowdRectsNum);
  f("GlobalPeopleNum", r.GlobalPeopleNum);
}

extern const Rows<EventType> PeopleEvents = {
    {362, TypeOf<DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO>},
    {372, TypeOf<DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO>},
    {373, TypeOf<DEV_EVENT_PERSON_FEATURE_INFO>},
    {374, TypeOf<DEV_EVENT_NON_MOTOR_FEATURE_INFO>},
    {375, TypeOf<DEV_EVENT_TUMBLE_DETECTION_INFO>},
    {534, TypeOf<DEV_EVENT_LE_HEAD_DETECTION_INFO>},
    {538, TypeOf<DEV_EVENT_ROAD_CONSTRUCTION_INFO>},
    {539, TypeOf<DEV_EVENT_ROAD_BLOCK_INFO>},
    {556, TypeOf<DEV_EVENT_CROWD_DETECTION_INFO>},
};

}  // namespace Quorin
