// A person without a helmet.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_HELMET_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Class, EventID;
  uint32_t RuleID;
  int32_t ObjectID;
  EventFileInfo FileInfo;
  int32_t HelmetEventType;  // 0 for any number sent but 0, else 1
  ImageRefIndexed HumanImage;
  uint8_t Reserved1[52];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[56];
};
static_assert(sizeof(DEV_EVENT_HELMET_DETECTION_INFO) == 392);

}  // namespace Quorin
