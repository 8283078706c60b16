// One person watched in a room: a prisoner who rises, somebody who gets out of bed, a guard on patrol or on duty.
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

}  // namespace Quorin
