// People or vehicles that move in named regions of the picture.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_SMARTMOTIONHUMAN_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  struct Region {
    uint32_t WindowId;
    char RegionName[64];
    uint8_t Reserved[508];
  } Regions[32];
  int32_t RegionsNum;
  int32_t ObjectsNum;
  struct Object {
    uint32_t HumanID;
    struct Rect Rect;
    uint8_t Reserved[508];
  } Objects[64];
  uint8_t Reserved[2088];
};
static_assert(sizeof(DEV_EVENT_SMARTMOTIONHUMAN_INFO) == 54504);
struct DEV_EVENT_SMARTMOTIONVEHICLE_INFO : DEV_EVENT_SMARTMOTIONHUMAN_INFO {};

}  // namespace Quorin
