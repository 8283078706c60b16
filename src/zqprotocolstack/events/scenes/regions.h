// Events about objects that are in a region, or move, stay, wander or park there, and about bullet holes in targets.
// Also "Preservation".
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct StayBoatObject {
  uint32_t ObjectID;
  int32_t Distance;
  uint32_t Height, Width, Speed;
  int32_t Action;  // code of ObjectActionNames
  Rect BoundingBox, OriginalBoundingBox;
  int32_t Direction;  // the number in the JSON (0 to 2), otherwise 0
  char BoatCode[64];
  uint32_t BoatType;
  int32_t BoatCargoType;  // in DEV_EVENT_CROSSREGION_INFO the number in the JSON (1 to 3), otherwise 0
  Bool BoatPlateFlag;
  int32_t WarehouseClosed, HangFlag, CarryJacket;  // always 0, except in DEV_EVENT_CROSSREGION_INFO
  uint8_t Reserved[36];
};
static_assert(sizeof(StayBoatObject) == 184);
void Map(Fields f, StayBoatObject& r);

struct DEV_EVENT_STAY_INFO : RegionEventHead {
  uint8_t Reserved1[4];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  uint32_t AreaID;
  Bool IsCompliant;
  int32_t Position[3];
  uint8_t Reserved2[32];
  uint32_t CurChannelHFOV, CurChannelVFOV;
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[56];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  EventLinkInfo LinkInfo;
  uint8_t Reserved4[1212];
  StayBoatObject* BoatObjects;
  int32_t BoatObjectsNum;
  uint8_t Reserved5[612];
};
static_assert(sizeof(DEV_EVENT_STAY_INFO) == 27240);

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
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved7[392];
};
static_assert(sizeof(DEV_EVENT_WANDER_INFO) == 24312);

struct DEV_EVENT_PRESERVATION_INFO : RegionEventHead {
  uint8_t Reserved1[20];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[52];
  int32_t ObjectsNum;
  VideoObjectFull Objects[128];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_PRESERVATION_INFO) == 363520);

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
  AnimalObject* Animals;
  int32_t ObjectsNum;
  VideoObjectEx* Objects;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved6[232];
};
static_assert(sizeof(DEV_EVENT_MOVE_DETECTION_INFO) == 3024);

struct DEV_EVENT_INREGION_INFO {
  EventCommonInfo Common;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  int32_t TracksNum;
  PointList Tracks[16];
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved2[1016];
};
static_assert(sizeof(DEV_EVENT_INREGION_INFO) == 14528);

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

struct DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  Point16 Target;
  uint32_t BulletHolesNum;
  ObjectCenterTypeEx BulletHoles[10];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO) == 8232);

}  // namespace Quorin
