// What moves, wanders, gathers, parks or is left in a watched region, and what is wrong with the picture of it.
#pragma once
#include "zqprotocolstack/events/region_event.h"
#include "zqprotocolstack/events/stay.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_LEFT_DETECTION_INFO : RegionEventHead {
  uint8_t Reserved1[4];
  uint16_t PresetID;
  char PresetName[64], EventLongID[52];
  uint8_t Reserved2[82];
  GpsPoint GPS;
  char VideoPath[256];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(DEV_EVENT_LEFT_DETECTION_INFO) == 12520);

struct DEV_EVENT_WANDER_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  int32_t TracksNum;
  PointList Tracks[16];
  PointList DetectRegion;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  uint16_t PresetID;
  char PresetName[64], EventLongID[52];
  uint8_t Reserved3[82];
  int32_t Postion[3];
  uint8_t Reserved4[4];
  uint32_t CurChannelHFOV, CurChannelVFOV;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved7[392];
};
static_assert(sizeof(DEV_EVENT_WANDER_INFO) == 24312);

struct DEV_EVENT_MOVE_DETECTION_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  PointList DetectRegion;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  PointList Track;
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  char EventLongID[52];
  uint8_t Reserved3[80];
  int32_t AnimalsNum;
  AnimalObject* Animals;  // owned, as all the lists below
  int32_t ObjectsNum;
  VideoObjectEx* Objects;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved6[232];
};
static_assert(sizeof(DEV_EVENT_MOVE_DETECTION_INFO) == 3024);

struct DEV_EVENT_RIOTER_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  PointList DetectRegion;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  char EventLongID[52];
  uint8_t Reserved3[80];
  char SourceID[32];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved6[320];
};
static_assert(sizeof(DEV_EVENT_RIOTER_DETECTION_INFO) == 22832);

struct DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  // 0 loss, 1 frozen, 2 covered, 3 another scene, 4 dark, 5 light, 6 unbalanced, 7 noise, 8 stripes, 9 blurred,
  // 10 contrast, 11 moves, 12 flickers, 13 colours, 14 out of focus, 15 overexposed, 16 changes greatly, 17 snow,
  // 18 no data, 255 unknown
  uint8_t Type;
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2048];
};
static_assert(sizeof(DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO) == 12224);

struct DEV_EVENT_PARKING_DETECTION_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  char EventLongID[52];
  uint8_t Reserved3[80];
  char CustomParkNo[64];
  int32_t Position[3];
  uint32_t CurChannelHFOV, CurChannelVFOV;
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  int32_t BoatObjectsNum;
  StayBoatObject BoatObjects[100];
  uint8_t Reserved4[1064];
  Bool MisReport;
  uint8_t Reserved5[396];
};
static_assert(sizeof(DEV_EVENT_PARKING_DETECTION_INFO) == 31040);

}  // namespace Quorin
