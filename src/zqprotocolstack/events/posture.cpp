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

extern const Rows<EventType> PostureEvents = {
    {286, TypeOf<DEV_EVENT_PRISONERRISE_INFO>},
    {341, TypeOf<DEV_EVENT_GETOUTBED_INFO>},
    {342, TypeOf<DEV_EVENT_PATROL_INFO>},
    {343, TypeOf<DEV_EVENT_ONDUTY_INFO>},
};

}  // namespace Quorin
