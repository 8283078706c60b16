#include "zqprotocolstack/events/station.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PRAM_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("RuleID", r.RuleID);
  f("PresetID", r.PresetID);
  f("Objects", r.Objects, r.ObjectsNum);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

extern const Rows<EventType> StationEvents = {
    {786, TypeOf<DEV_EVENT_PRAM_DETECTION_INFO>},
    {788, TypeOf<DEV_EVENT_BIG_BAGGAGE_DETECTION_INFO>},
    {790, TypeOf<DEV_EVENT_TICKET_EVADE_DETECTION_INFO>},
};

}  // namespace Quorin
