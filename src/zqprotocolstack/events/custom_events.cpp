/*
 * Maps what added algorithms and applications report; two event numbers share the application
 * structure.
 */
#include "zqprotocolstack/events/custom_events.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_ANYTHING_DETECT_INFO& r) {
  // Gets just f, so its result can reach r only through the event behind f; hence it runs before
  // the scene mapping.
  MapSignedGroup(f);
  MapSceneEvent(f, r);
}

void Map(Fields f, DEV_EVENT_YURN_CUSTOM_ONCE_INFO& r) {
  MapEvent(f, r);
  f("SourceIndex", r.SourceIndex);
  f["AppInfo"]("AppName", r.AppName);
  f["AppInfo"]("AppVersion", r.AppVersion);
  f("CustomData", r.CustomData);
}

extern const Rows<EventType> CustomEvents = {
    {774, TypeOf<DEV_EVENT_YURN_CUSTOM_ONCE_INFO>},
    {775, TypeOf<DEV_EVENT_YURN_CUSTOM_ONCE_INFO>},
    {831, TypeOf<DEV_EVENT_ANYTHING_DETECT_INFO>},
};

}  // namespace Quorin
