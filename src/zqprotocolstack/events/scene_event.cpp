/*
 * Reads the linked event, the image description and the watched person, which other event records
 * can contain or use as a whole.
 */
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, EventLinkInfo& r) {
  f("LinkObjectID", r.LinkObjectID);
  f("LinkEventID", r.LinkEventID);
  f("SpeedValue", r.SpeedValue);
  f("AlarmType", r.AlarmType);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("Distance", r.Distance);
  f("ObjectType", r.ObjectType);
  f("LinkRealUTC", r.LinkRealUTC);
  f("LinkTargetUUID", r.LinkTargetUUID);
}

void Map(Fields f, EventImageInfo& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  // A number outside of 0 to 5 becomes -1: 5 is kept, 6 is not.
  f.inRange("Type", r.Type, 0, 5, -1);
}

void Map(Fields f, WatchedPersonEvent& r) { MapSceneEvent(f, r); }

}  // namespace Quorin
