/*
 * Maps a blocked conveyor and a coal ratio into their structures; the first needs nothing beyond
 * MapSceneEvent, the second adds two values of its own.
 */
#include "zqprotocolstack/events/coal_conveyor.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO& r) {
  MapSceneEvent(f, r);
  f("CoalData", r.CoalData);
  f("AlarmOutMode", r.AlarmOutMode);
}

extern const Rows<EventType> CoalConveyorEvents = {
    {830, TypeOf<DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO>},
    {852, TypeOf<DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO>},
};

}  // namespace Quorin
