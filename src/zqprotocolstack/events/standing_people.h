// People who stand in a region, and how many are there.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct StandingMan {
  Point16 Center;
  char SerialUUID[22];
  uint8_t Reserved1[6];
  Rect64 BoundingBox;
  uint8_t Reserved2[96];
};
static_assert(sizeof(StandingMan) == 160);

struct DEV_EVENT_MANSTAND_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t Action, ManListNum;
  StandingMan ManList[64];
  int32_t Class;
  uint8_t Reserved[2180];
};
static_assert(sizeof(DEV_EVENT_MANSTAND_DETECTION_INFO) == 12616);

struct CountedMan {
  Rect64 BoundingBox;
  int32_t Stature;
  uint8_t Reserved[132];
};
static_assert(sizeof(CountedMan) == 168);

struct NET_EVENT_MANNUM_DETECTION_INFO_EX {
  uint32_t RelatedChannels[256], RelatedChannelsNum;
  uint8_t Reserved[4092];
};
static_assert(sizeof(NET_EVENT_MANNUM_DETECTION_INFO_EX) == 5120);

struct DEV_EVENT_MANNUM_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t Action, ManListNum;
  CountedMan ManList[64];
  int32_t Class;
  uint8_t Reserved1[128];
  uint32_t AreaID, PrevNumber, CurrentNumber;
  char SourceID[32], RuleName[128];
  int32_t DetectType;  // -1 when unknown
  uint32_t AlertNum;
  int32_t AlarmType;
  uint8_t Reserved2[4];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  NET_EVENT_MANNUM_DETECTION_INFO_EX* Extension;  // owned
  ImageRefIndexed SceneImage;
  uint8_t Reserved5[676];
};
static_assert(sizeof(DEV_EVENT_MANNUM_DETECTION_INFO) == 13128);

}  // namespace Quorin
