// What an algorithm or an application found that was put on the device later.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_ANYTHING_DETECT_INFO : SceneEventHead {
  int32_t Class;
  uint32_t RuleID, PresetID;
  EventFileInfo FileInfo;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t ObjectsNum;
  ObjectTrackFrame* Objects;     // owned
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_ANYTHING_DETECT_INFO) == 2064);

struct DEV_EVENT_YURN_CUSTOM_ONCE_INFO {
  int32_t Channel, Action;
  char Name[128];
  DateTimeEx UTC;
  int32_t EventID, SourceIndex;
  uint8_t Reserved1[4];
  char AppName[128], AppVersion[64];
  uint8_t Reserved2[1024];
  char CustomData[4096];
  double PTS;
  char Class[32];
  uint8_t Reserved3[2008];
};
static_assert(sizeof(DEV_EVENT_YURN_CUSTOM_ONCE_INFO) == 7544);

}  // namespace Quorin
