// Who works at a site, cars among people there, buildings that nobody allowed and what hangs on power lines.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_WORK_STAT_DETECTION_INFO : SceneEventHead {
  int32_t Class;
  uint32_t RuleID, ObjectID;
  int32_t FindingsNum;
  int32_t Findings[32];  // 1 nobody works, 2 one alone, 3 somebody without a red vest
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  int32_t Type;  // 1 nobody works, 2 one alone, 3 no leader, 4 hands and 5 feet disinfected, 6 shoes changed
  uint8_t Reserved2[4];
  VideoObjectFull* Objects;  // owned
  uint32_t ObjectsNum;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved3[1000];
};
static_assert(sizeof(DEV_EVENT_WORK_STAT_DETECTION_INFO) == 1432);

struct DEV_EVENT_MAN_CAR_COEXISTENCE_INFO : SceneEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class;
  uint32_t Flags;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[564];
};
static_assert(sizeof(DEV_EVENT_MAN_CAR_COEXISTENCE_INFO) == 784);

struct DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Class;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  int32_t EventID;
  uint8_t Reserved2[4];
  struct {
    int32_t Position[3];
    uint8_t Reserved1[32];
    uint32_t AngelH, AngelV;
    uint8_t Reserved2[60];
  } CameraPtz;
  Rect BoundingBox;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved3[4];
  uint32_t PresetID;
  char PresetName[64];
  VideoObjectFull* pstuObjectsEx2;  // owned: the same objects with more to tell
  uint8_t Reserved4[800];
};
static_assert(sizeof(DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO) == 96008);

struct ForeignMatterObject {
  uint32_t ObjectID;
  int32_t Action;  // of ObjectActionNames
  Rect BoundingBox;
  uint8_t Reserved[256];
};
struct DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Class, RuleID;
  uint32_t Count;
  int32_t PresetID, DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t ForeignMatterObjectsNum;
  ForeignMatterObject* ForeignMatterObjects;  // owned
  uint8_t Reserved[1032];
};
static_assert(sizeof(DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO) == 1328);

}  // namespace Quorin
