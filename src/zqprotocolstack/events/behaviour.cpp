#include "zqprotocolstack/events/behaviour.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_BANNER_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
}

void Map(Fields f, DEV_EVENT_ELEVATORABNORMAL_INFO& r) {
  MapSceneEvent(f, r);
  f.all("Direction", r.Direction);
}

void Map(Fields f, DEV_EVENT_DISTANCE_INFO& r) { MapSceneEvent(f, r); }

static void Map(Fields f, ObjectSerial& r) { f("SerialUUID", r.SerialUUID); }

void Map(Fields f, DEV_EVENT_PHONECALL_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  if (!f["Object"].isNull()) {
    f("Object", r.Serials[0]);
    r.SerialsNum = 1;
  }
  if (f["Objects"].size()) f("Objects", r.Serials, r.SerialsNum);
}

void Map(Fields f, DEV_EVENT_SMOKING_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f["Object"]("SerialUUID", r.SerialUUID);
  if (!r.PicturesNum) f("Image", r.Pictures, r.PicturesNum);  // of an analysis task
}

static void Map(Fields f, QueueRegionPoint& r) { Map(f, r.At); }

void Map(Fields f, DEV_EVENT_QUEUESTAY_INFO& r) {
  MapSceneEvent(f, r);
  f.ifPresent("UTCMS", r.Common.UTC.Millisecond);
}

static void Map(Fields f, QueuePerson& r) {
  f("BoudingBox", r.BoundingBox);  // so devices spell it
  f("Stature", r.Stature);
}

void Map(Fields f, DEV_EVENT_QUEUENUM_INFO& r) {
  MapSceneEvent(f, r);
  f.ifPresent("UTCMS", r.Common.UTC.Millisecond);
  f("ManList", r.People, r.PeopleNum);
}

void Map(Fields f, DEV_EVENT_GENERATEGRAPH_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_WALK_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_BACKTO_INFO& r) { MapSceneEvent(f, r); }

extern const Rows<EventType> BehaviourEvents = {
    {571, TypeOf<DEV_EVENT_BANNER_INFO>},         {573, TypeOf<DEV_EVENT_ELEVATORABNORMAL_INFO>},
    {586, TypeOf<DEV_EVENT_DISTANCE_INFO>},       {602, TypeOf<DEV_EVENT_PHONECALL_DETECT_INFO>},
    {603, TypeOf<DEV_EVENT_SMOKING_DETECT_INFO>}, {610, TypeOf<DEV_EVENT_QUEUESTAY_INFO>},
    {611, TypeOf<DEV_EVENT_QUEUENUM_INFO>},       {612, TypeOf<DEV_EVENT_GENERATEGRAPH_INFO>},
    {666, TypeOf<DEV_EVENT_WALK_INFO>},           {667, TypeOf<DEV_EVENT_BACKTO_INFO>},
};

}  // namespace Quorin
