// Things thrown about, or out of a high building.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

// Records for violent throwing and for objects tossed from a height, both built on SceneEventHead.
// The first keeps up to 32 pictures inline, the second points to an array of its own.
struct DEV_EVENT_VIOLENT_THROW_DETECTION_INFO : SceneEventHead {
  EventFileInfo FileInfo;
  int32_t FrameSequence;
  char RegionName[64];
  ImageInfoEx SceneImage;
  uint8_t Reserved1[508];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_VIOLENT_THROW_DETECTION_INFO) == 10816);

struct HighTossObject {
  uint32_t ObjectID;
  int32_t Action;  // of ObjectActionNames
  Rect BoundingBox;
  uint32_t Confidence;
  int32_t ObjectType;  // of ObjectTypeNames
  Point16 Center;
  ImageInfoEx Image;
  uint8_t Reserved1[248];
  BelongBoxInfo StartPoint;
  uint8_t Reserved2[1432];
};
static_assert(sizeof(HighTossObject) == 2080);

// The 50 objects of 2080 bytes take 104000 of the 105216 bytes. Adding 8 bytes to HighTossObject
// would therefore move everything behind the array by 400.
struct DEV_EVENT_HIGH_TOSS_DETECTION_INFO : SceneEventHead {
  uint32_t RuleID;
  int32_t Class;
  HighTossObject Objects[50];
  int32_t ObjectsNum;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t FrameSequence, GroupID, IndexInGroup, CountInGroup;
  ImageInfoEx ImageInfo;
  uint8_t Reserved1[248];
  Bool IsGlobalScene;
  int32_t Mark;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[372];
};
static_assert(sizeof(DEV_EVENT_HIGH_TOSS_DETECTION_INFO) == 105216);

}  // namespace Quorin
