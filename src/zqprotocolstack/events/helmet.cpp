#include "zqprotocolstack/events/helmet.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_HELMET_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  r.HelmetEventType = !f["HelmetEventType "].asInt();  // with the blank that devices send
  f("HumanImage", r.HumanImage);
}

extern const Rows<EventType> HelmetEvents = {{614, TypeOf<DEV_EVENT_HELMET_DETECTION_INFO>}};

}  // namespace Quorin
