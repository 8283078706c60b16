#include "zqprotocolstack/events/helmet.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_HELMET_DETECTION_INFO& r) {
  MapGroup(f);
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("RuleID", r.RuleID);
  f("ObjectID", r.ObjectID);
  r.HelmetEventType = !f["HelmetEventType "].asInt();  // with the blank that devices send
  f("HumanImage", r.HumanImage);
  f("SceneImage", r.SceneImage);
}

extern const Rows<EventType> HelmetEvents = {{614, TypeOf<DEV_EVENT_HELMET_DETECTION_INFO>}};

}  // namespace Quorin
