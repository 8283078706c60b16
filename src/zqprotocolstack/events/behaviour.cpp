#include "zqprotocolstack/events/behaviour.h"

namespace Quorin {

// What most of these events tell of the scene.
template <class T> static void MapScene(Fields f, T& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  if constexpr (requires { r.Object; }) f.ifPresent("Object", r.Object);
  if constexpr (requires { r.Objects; }) f("Objects", r.Objects, r.ObjectsNum);
  if constexpr (requires { r.DetectRegion.Num; }) f("DetectRegion", r.DetectRegion);
  if constexpr (requires { r.PresetID; }) f("PresetID", r.PresetID);
  if constexpr (requires { r.SourceID; }) f("SourceID", r.SourceID);
  if constexpr (requires { r.UserName; }) f("UserName", r.UserName);
  if constexpr (requires { r.SceneImage; }) f("SceneImage", r.SceneImage);
  if constexpr (requires { r.HasSceneImage; }) r.HasSceneImage = !f["SceneImage"].isNull();
}

void Map(Fields f, DEV_EVENT_BANNER_INFO& r) {
  MapSignedGroup(f);
  MapScene(f, r);
  f["Extension"]("EventLongID", r.EventLongID);
}

void Map(Fields f, DEV_EVENT_ELEVATORABNORMAL_INFO& r) {
  MapScene(f, r);
  f.all("Direction", r.Direction);
}

void Map(Fields f, DEV_EVENT_DISTANCE_INFO& r) { MapScene(f, r); }

static void Map(Fields f, ObjectSerial& r) { f("SerialUUID", r.SerialUUID); }

void Map(Fields f, DEV_EVENT_PHONECALL_DETECT_INFO& r) {
  MapScene(f, r);
  f("RuleID", r.RuleID);
  if (!f["Object"].isNull()) {
    f("Object", r.Serials[0]);
    r.SerialsNum = 1;
  }
  if (f["Objects"].size()) f("Objects", r.Serials, r.SerialsNum);
}

void Map(Fields f, DEV_EVENT_SMOKING_DETECT_INFO& r) {
  MapScene(f, r);
  f["Object"]("SerialUUID", r.SerialUUID);
  if (!r.PicturesNum) f("Image", r.Pictures, r.PicturesNum);  // of an analysis task
}

static void Map(Fields f, QueueRegionPoint& r) { Map(f, r.At); }

void Map(Fields f, DEV_EVENT_QUEUESTAY_INFO& r) {
  MapScene(f, r);
  f.ifPresent("UTCMS", r.Common.UTC.Millisecond);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("AreaID", r.AreaID);
}

static void Map(Fields f, QueuePerson& r) {
  f("BoudingBox", r.BoundingBox);  // so devices spell it
  f("Stature", r.Stature);
}

void Map(Fields f, DEV_EVENT_QUEUENUM_INFO& r) {
  MapScene(f, r);
  f.ifPresent("UTCMS", r.Common.UTC.Millisecond);
  f("AreaID", r.AreaID);
  f("ManList", r.People, r.PeopleNum);
}

void Map(Fields f, DEV_EVENT_GENERATEGRAPH_INFO& r) { MapScene(f, r); }

void Map(Fields f, DEV_EVENT_WALK_INFO& r) { MapScene(f, r); }

void Map(Fields f, DEV_EVENT_BACKTO_INFO& r) { MapScene(f, r); }

extern const Rows<EventType> BehaviourEvents = {
    {571, TypeOf<DEV_EVENT_BANNER_INFO>},         {573, TypeOf<DEV_EVENT_ELEVATORABNORMAL_INFO>},
    {586, TypeOf<DEV_EVENT_DISTANCE_INFO>},       {602, TypeOf<DEV_EVENT_PHONECALL_DETECT_INFO>},
    {603, TypeOf<DEV_EVENT_SMOKING_DETECT_INFO>}, {610, TypeOf<DEV_EVENT_QUEUESTAY_INFO>},
    {611, TypeOf<DEV_EVENT_QUEUENUM_INFO>},       {612, TypeOf<DEV_EVENT_GENERATEGRAPH_INFO>},
    {666, TypeOf<DEV_EVENT_WALK_INFO>},           {667, TypeOf<DEV_EVENT_BACKTO_INFO>},
};

}  // namespace Quorin
