#include "zqprotocolstack/events/classroom.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("PresetID", r.PresetID);
}

extern const Rows<EventType> ClassroomEvents = {{668, TypeOf<DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO>}};

}  // namespace Quorin
