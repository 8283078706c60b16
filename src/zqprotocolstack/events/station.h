// Prams, big baggage and fare dodgers at the gates of a station.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"

namespace Quorin {

struct DEV_EVENT_PRAM_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Class;
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  ZQ_MSG_OBJECT Objects[128];
  int32_t ObjectsNum;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PRAM_DETECTION_INFO) == 96040);
struct DEV_EVENT_BIG_BAGGAGE_DETECTION_INFO : DEV_EVENT_PRAM_DETECTION_INFO {};
struct DEV_EVENT_TICKET_EVADE_DETECTION_INFO : DEV_EVENT_PRAM_DETECTION_INFO {};

}  // namespace Quorin
