// Fields, granaries, building sites and the things that stand or move on them.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"

namespace Quorin {

struct DEV_EVENT_BARELAND_DETECTION_INFO {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCSeconds;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t Ratio, SceneImageOffset, SceneImageLength;
  uint8_t Reserved1[64];
  int32_t Channel, Action;
  DateTimeEx UTC;
  ImageRefIndexed OriginalImage;
  uint8_t Reserved2[44];
  int32_t PresetID;
  uint8_t Reserved3[4];
  char PresetName[64];
  uint8_t Reserved4[848];
};
static_assert(sizeof(DEV_EVENT_BARELAND_DETECTION_INFO) == 1280);

struct DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Class;
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint32_t PresetID;
  int32_t AlarmType;
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO) == 1248);

struct DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  uint32_t PresetID;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO) == 97888);

struct DEV_EVENT_REGION_PROPORTION_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint32_t Ratio;
  uint8_t Reserved1[4];
  double PTS;
  uint32_t AlarmMode, TriggerType, ObjectTypeID, AlgId;
  char AlgName[128];
  uint32_t AlarmId;
  int32_t AlarmLevel;
  uint8_t Reserved2[872];
};
static_assert(sizeof(DEV_EVENT_REGION_PROPORTION_DETECTION_INFO) == 26768);

struct DEV_EVENT_POWERLINE_CHANGE_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  int32_t EventID;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_POWERLINE_CHANGE_INFO) == 2320);

struct DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t Count;
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO) == 50560);

struct DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Objects[32];
  int32_t ObjectsNum;
  float Value;
  uint32_t EventType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO) == 26768);

struct DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Object;
  uint32_t Sequence;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO) == 3816);

struct DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  char UserName[32];
  int32_t State;
  uint8_t Reserved2[4];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO) == 3256);

struct DEV_EVENT_CROP_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  uint32_t RuleID;
  char Name[128], Class[16];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t EventID;
  uint32_t PresetID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  int32_t CropType;  // 0 when unknown, as the next
  int32_t CropGrowthAttitude;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_CROP_DETECTION_INFO) == 3104);

struct DEV_EVENT_GROUND_THING_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t MaskNum;  // as the device tells them, as the next
  int32_t MapInfoNum;
  uint8_t Reserved1[4];
  struct Mask {
    int32_t Width, Height, Depth, Stride;
    uint64_t Offset;
    uint32_t Length;
    uint8_t Reserved1[60];
    int32_t RegionID;
    uint8_t Reserved2[60];
  } MaskInfo[64];
  struct Pixel {
    int32_t PixelValue, CoarseType, SubType;
    uint8_t Reserved[60];
  } MapInfo[256];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  int32_t RuleID;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_GROUND_THING_DETECTION_INFO) == 30376);

}  // namespace Quorin
