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
    {"ClassroomBehavior", TypeOf<DEV_EVENT_CLASSROOM_BEHAVIOR_INFO>},
    {"WalkDetection", SceneOnly<DEV_EVENT_WALK_INFO>},
    {"BackToDetection", SceneOnly<DEV_EVENT_BACKTO_INFO>},
    {"WriteOnTheBoardDetection", SceneOnly<DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO>},
    {"HeadLiftDetection", TypeOf<DEV_EVENT_HEAD_LIFT_DETECTION_INFO>},
    {"AttendanceRateDetection", TypeOf<DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO>},
    {"SeatingRateDetection", TypeOf<DEV_EVENT_SEATING_RATE_DETECTION_INFO>},
};

}  // namespace Quorin
