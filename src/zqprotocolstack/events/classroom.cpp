#include "zqprotocolstack/events/classroom.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("PresetID", r.PresetID);
}

void Map(Fields f, DEV_EVENT_CLASSROOM_BEHAVIOR_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("RuleID", r.RuleID);
  f("ObjectID", r.ObjectID);
  f("Sequence", r.Sequence);
  f("Action", r.PupilAction, ",PlayPhone,HandsUp,Listen,ReadWrite,Table,Turn");
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("SerialUUID", r.SerialUUID);
  f("BoundingBox", r.BoundingBox);
  f("SceneImage", r.SceneImage);
  f("FaceImage", r.FaceImage);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

extern const Rows<EventType> ClassroomEvents = {
    {618, TypeOf<DEV_EVENT_CLASSROOM_BEHAVIOR_INFO>},
    {668, TypeOf<DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO>},
};

}  // namespace Quorin
