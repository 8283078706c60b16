/*
 * Maps two classroom events into their fixed structures and lists both under their event numbers.
 * Both start with MapSceneEvent; the behaviour event then adds its own fields.
 */
#include "zqprotocolstack/events/classroom.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_CLASSROOM_BEHAVIOR_INFO& r) {
  MapSceneEvent(f, r);
  // The leading comma leaves 0 for no name, so PlayPhone is 1 and Turn is 6.
  f("Action", r.PupilAction, ",PlayPhone,HandsUp,Listen,ReadWrite,Table,Turn");
  f("SerialUUID", r.SerialUUID);
  f("BoundingBox", r.BoundingBox);
  f("FaceImage", r.FaceImage);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

extern const Rows<EventType> ClassroomEvents = {
    {618, TypeOf<DEV_EVENT_CLASSROOM_BEHAVIOR_INFO>},
    {668, TypeOf<DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO>},
};

}  // namespace Quorin
