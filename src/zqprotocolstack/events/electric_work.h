// Work on electric lines: the gloves, ladders, curtains, fences, signs and belts there.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct ElectricWorkPicture : ImageInfoEx {
  uint8_t Reserved[1528];
};
struct ElectricWorkObject {
  uint32_t ObjectID;
  int32_t Category;
  Rect BoundingBox;
  ElectricWorkPicture ImageData;
};
static_assert(sizeof(ElectricWorkObject) == 1832);

struct ElectricCurtainObject {
  uint32_t ObjectID;
  int32_t Category;  // 1 a common one
  int32_t Color;     // of ClothesColorNames
  uint8_t Reserved[4];
  Rect BoundingBox;
  ElectricWorkPicture ImageData;
};
static_assert(sizeof(ElectricCurtainObject) == 1840);

struct ElectricBeltObject {
  uint32_t ObjectID;
  int32_t Category;  // 1 a common one
  int32_t WearType;  // 1 well, 2 without the main rope, 3 without the second, 4 too low
  uint8_t Reserved[4];
  Rect BoundingBox;
  ElectricWorkPicture ImageData;
};
static_assert(sizeof(ElectricBeltObject) == 1840);

template <class Object> struct ElectricWorkEvent : SceneEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class, ObjectsNum;
  Object Objects[32];
  SCENE_IMAGE_INFO_EX SceneImage;
};

struct ElectricToolEvent : ElectricWorkEvent<ElectricWorkObject> {
  uint8_t Reserved[1028];
};
// The categories are 1 common, 2 insulated for the first two.
struct DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO : ElectricToolEvent {};
struct DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO : ElectricToolEvent {};
struct DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO : ElectricToolEvent {};      // 1 common, 2 of posts, 3 a grid
struct DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO : ElectricToolEvent {};  // 1 common, 2 a warning, 3 a name
static_assert(sizeof(ElectricToolEvent) == 60640);

struct DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO : ElectricWorkEvent<ElectricCurtainObject> {
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO) == 60896);

struct DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO : ElectricWorkEvent<ElectricBeltObject> {
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO) == 60904);

// The first three come only as results of analysis tasks.
void Map(Fields f, DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO& r);
void Map(Fields f, DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO& r);
void Map(Fields f, DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO& r);

}  // namespace Quorin
