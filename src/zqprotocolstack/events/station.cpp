#include "zqprotocolstack/events/station.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PRAM_DETECTION_INFO& r) { MapSceneEvent(f, r); }

extern const Rows<EventType> StationEvents = {
    {786, TypeOf<DEV_EVENT_PRAM_DETECTION_INFO>},
    {788, TypeOf<DEV_EVENT_BIG_BAGGAGE_DETECTION_INFO>},
    {790, TypeOf<DEV_EVENT_TICKET_EVADE_DETECTION_INFO>},
};

}  // namespace Quorin
