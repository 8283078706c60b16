// One person watched: who rises, gets out of bed, is on duty, climbs over a line or leaves a post.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"

namespace Quorin {

struct DEV_EVENT_PRISONERRISE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  EventFileInfo FileInfo;
  double InitialUTC;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  char SerialUUID[22];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  ImageRefIndexed SceneImage;
  uint8_t Reserved4[556];
};
static_assert(sizeof(DEV_EVENT_PRISONERRISE_INFO) == 2088);

struct DEV_EVENT_GETOUTBED_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_GETOUTBED_INFO) == 2088);
struct DEV_EVENT_PATROL_INFO : DEV_EVENT_GETOUTBED_INFO {};
struct DEV_EVENT_ONDUTY_INFO : DEV_EVENT_GETOUTBED_INFO {};

struct DEV_EVENT_IVS_CLIMB_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  PointList DetectLine;
  uint8_t Action, PictureIndex;
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved1[132];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[860];
};
static_assert(sizeof(DEV_EVENT_IVS_CLIMB_INFO) == 2096);

struct DEV_EVENT_LEAVE_DETECTION_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  PointList DetectRegion;
  uint8_t Action, PictureIndex;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  int32_t TriggerMode;  // 1 nobody there, 2 left, 3 still, 4 too many, 5 does not move, 6 on the table
  int32_t State;        // one more than the number sent; 0 when there was none
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  char UserName[32];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1072];
};
static_assert(sizeof(DEV_EVENT_LEAVE_DETECTION_INFO) == 3152);

}  // namespace Quorin
