#include "zqprotocolstack/events/posture.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PRISONERRISE_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f["Object"]("SerialUUID", r.SerialUUID);
  f("DetectRegion", r.DetectRegion);
  f("InitialUTC", r.InitialUTC);
  f("Class", r.Class, SceneClassNames);
  f("SceneImage", r.SceneImage);
}

void Map(Fields f, DEV_EVENT_GETOUTBED_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f("DetectRegion", r.DetectRegion);
}

void Map(Fields f, DEV_EVENT_IVS_CLIMB_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f("DetectLine", r.DetectLine);
  f("Class", r.Class, SceneClassNames);
  f("SceneImage", r.SceneImage);
}

void Map(Fields f, DEV_EVENT_LEAVE_DETECTION_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f("DetectRegion", r.DetectRegion);
  f("Class", r.Class, SceneClassNames);
  f("TriggerMode", r.TriggerMode, ",NoPerson,Leave,Static,OutPersonLimit,NoMoving,OnTable");
  f("PresetID", r.PresetID);
  f.plusOne("State", r.State);
  r.HasSceneImage = f.has("SceneImage");
  f("SceneImage", r.SceneImage);
  f("UserName", r.UserName);
}

extern const Rows<EventType> PostureEvents = {
    {286, TypeOf<DEV_EVENT_PRISONERRISE_INFO>},    {296, TypeOf<DEV_EVENT_IVS_CLIMB_INFO>},
    {297, TypeOf<DEV_EVENT_LEAVE_DETECTION_INFO>}, {341, TypeOf<DEV_EVENT_GETOUTBED_INFO>},
    {342, TypeOf<DEV_EVENT_PATROL_INFO>},          {343, TypeOf<DEV_EVENT_ONDUTY_INFO>},
};

}  // namespace Quorin
