// A conveyor that is blocked, and how much coal lies on it.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  uint32_t RuleID;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t Sequence;
  SCENE_IMAGE_INFO_EX SceneImage;
  Bool HasSceneImage;
  // Held inside the structure, not behind a pointer, so there is nothing to free; PicturesNum says
  // how many of the 32 are in use.
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO) == 10728);

struct DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  uint32_t RuleID;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID, DetectRegionNum;
  // These points have 32-bit coordinates, so the 20 take 160 bytes, and DetectRegionNum says how
  // many count.
  PointU32 DetectRegion[20];
  float CoalData;
  uint32_t AlarmOutMode;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1024];
};
// A new field must shrink Reserved by its own size.
static_assert(sizeof(DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO) == 2172);

}  // namespace Quorin
