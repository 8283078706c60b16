// The windows, signs and shelves of shops.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct ShopFrontHead : SceneEventHead {
  uint8_t HeadReserved[4];
  int32_t Class;
  EventFileInfo FileInfo;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[200];
  uint32_t PresetID;
  char PresetName[64], ShopAddress[256];
  uint32_t ViolationDuration, Flags;
};

struct DEV_EVENT_SHOP_WINDOW_POST_INFO : ShopFrontHead {
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum, SecondEvaluation;
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_SHOP_WINDOW_POST_INFO) == 149680);

struct DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO : ShopFrontHead {
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum, SecondEvaluation;
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO) == 149680);

struct DEV_EVENT_INTELLI_SHELF_INFO : SceneEventHead {
  int32_t Class;
  uint32_t AreaID, PresetID;
  int32_t Percent;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_INTELLI_SHELF_INFO) == 2016);

}  // namespace Quorin
