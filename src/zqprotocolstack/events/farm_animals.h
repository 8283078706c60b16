// Animals on a farm or in a kitchen: how many, how heavy, and which walk the wrong way.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/breeding.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct AnimalPlace {
  Rect BoundingBox;
  Point16 Point;
  int32_t ObjectID, ObjectNumber;
  uint8_t Reserved[256];
};
static_assert(sizeof(AnimalPlace) == 284);

struct DEV_EVENT_ANIMAL_DETECTION_INFO : SceneEventHead {
  uint32_t RuleID;
  int32_t Sequence;
  struct {
    uint32_t Offset, Length;
    int32_t IndexInData;  // -1: not among the pictures sent along
  } ScenePicture;
  uint8_t Reserved1[252];
  uint32_t AnimalsAmount;  // may be more than there is room for
  AnimalObject AnimalTypes[32];
  uint8_t Reserved2[132];
  int32_t Class;
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  int32_t ObjectListNum;
  AnimalPlace ObjectList[64];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_ANIMAL_DETECTION_INFO) == 87648);

struct DEV_EVENT_BREED_DETECTION_INFO : SceneEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved1[4];
  int32_t ObjectsNum;
  BreedObjectInfo Objects[64];
  double BreedStallTemp;
  uint32_t BreedStallNum;
  uint8_t Reserved2[500];
};
static_assert(sizeof(DEV_EVENT_BREED_DETECTION_INFO) == 119264);

struct AbnormalObject {
  Rect BoundingBox;
  uint8_t Reserved[256];
};
struct DEV_EVENT_OBJECT_ABNORMAL_INFO : SceneEventHead {
  ImageInfoEx SceneImage;
  uint8_t Reserved1[248];
  int32_t Class;
  uint16_t AreaID, PresetID;
  AbnormalObject Objects[64];
  int32_t ObjectsNum;
  int32_t ObjectType;    // 1 pig
  int32_t AbnormalType;  // 1 walks the wrong way
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_OBJECT_ABNORMAL_INFO) == 19160);

}  // namespace Quorin
