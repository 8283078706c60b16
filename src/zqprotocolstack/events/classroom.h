// What happens in a classroom.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID, PresetID;
  uint8_t Reserved[1024];
};
// Holds the layout at 1216 bytes: a new field has to take its space from Reserved, not add to it.
static_assert(sizeof(DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO) == 1216);

}  // namespace Quorin
