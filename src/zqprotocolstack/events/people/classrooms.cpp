#include "zqprotocolstack/events/people/classrooms.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_CLASSROOM_BEHAVIOR_INFO& r) {
  MapSceneEvent(f, r);
  f("Action", r.PupilAction, ",PlayPhone,HandsUp,Listen,ReadWrite,Table,Turn");
  f("SerialUUID", r.SerialUUID);
  f("BoundingBox", r.BoundingBox);
  f("FaceImage", r.FaceImage);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

static void Map(Fields f, DEV_EVENT_HEAD_LIFT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("FaceCount", r.FaceCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("TotalCount", r.TotalCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, DEV_EVENT_SEATING_RATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("SeatCount", r.SeatCount);
  f("HumanCount", r.HumanCount);
}

extern const Rows<EventType> ClassroomEvents = {
    {618, TypeOf<DEV_EVENT_CLASSROOM_BEHAVIOR_INFO>},
    {666, SceneOnly<DEV_EVENT_WALK_INFO>},
    {667, SceneOnly<DEV_EVENT_BACKTO_INFO>},
    {668, SceneOnly<DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO>},
    {1030, TypeOf<DEV_EVENT_HEAD_LIFT_DETECTION_INFO>},
    {1206, TypeOf<DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO>},
    {1207, TypeOf<DEV_EVENT_SEATING_RATE_DETECTION_INFO>},
};

}  // namespace Quorin
