// What people and riders look like, who falls, comes too near to others or gathers in a crowd.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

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

struct DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t Action, Class;
  uint8_t Reserved[2176];
};
static_assert(sizeof(DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO) == 2368);

struct FeatureEventTraits {
  int32_t Sex;  // 1 male, 2 female
  uint8_t Age, Call, Hat, Bag, Umbrella, Glasses;
  int32_t Emotion;
  Rect UpperBodyColor, LowerBodyColor;
  uint8_t Reserved1[256];
  Rect BoundingBox;
  char ImagePath[260];
  int32_t ImageWidth, ImageHeight;
  uint8_t Reserved2[256];
  int32_t Repeat;
  uint32_t Flags;
  uint8_t Reserved3[1024];
};

struct DEV_EVENT_PERSON_FEATURE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Action;
  char FilePath[260];
  FeatureEventTraits Person;
};
static_assert(sizeof(DEV_EVENT_PERSON_FEATURE_INFO) == 2368);

struct DEV_EVENT_NON_MOTOR_FEATURE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Action;
  char FilePath[260];
  char PlateNumber[32];
  FeatureEventTraits Rider;
};
static_assert(sizeof(DEV_EVENT_NON_MOTOR_FEATURE_INFO) == 2400);

struct DEV_EVENT_TUMBLE_DETECTION_INFO {
  int32_t Channel;
  char Name[128];
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t UTCMS;
  int32_t Class;
  uint32_t ObjectID;
  char ObjectType[16];
  Rect BoundingBox;
  char SerialUUID[22];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[56];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;  // -1: not among the pictures
  HumanAttributesFull* HumanAttributes;  // owned, as the next two; null when there were none
  struct HumanAttributesEx* HumanAttributesEx;
  FaceAttributesEx* FaceAttributes;
  uint8_t Reserved4[800];
};
static_assert(sizeof(DEV_EVENT_TUMBLE_DETECTION_INFO) == 2328);

struct DEV_EVENT_LE_HEAD_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_LE_HEAD_DETECTION_INFO) == 1208);

struct DEV_EVENT_ROAD_CONSTRUCTION_INFO {
  EventCommonInfo Common;
  int32_t Action, Class;
  int64_t BoundingBox[4];
  uint8_t Reserved[512];
};
static_assert(sizeof(DEV_EVENT_ROAD_CONSTRUCTION_INFO) == 736);
struct DEV_EVENT_ROAD_BLOCK_INFO : DEV_EVENT_ROAD_CONSTRUCTION_INFO {};

struct CrowdCircle {
  Point16 Center;
  uint32_t Radius;
  uint8_t Reserved[1024];
};
struct CrowdRegion {
  uint32_t RegionID, PeopleNum;
  char Name[32];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[908];
};
struct CrowdRect {
  Point16 Rect[2];
  uint8_t Reserved[32];
};
struct DEV_EVENT_CROWD_DETECTION_INFO {
  int32_t Channel, EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  uint32_t AlarmMask;  // bits: the crowd is too dense, too many people are in a region
  char Name[128];
  int32_t CrowdsNum, RegionsNum;
  CrowdCircle Crowds[5];
  CrowdRegion Regions[8];
  char EventLongID[52];
  uint8_t Reserved1[80];
  int32_t CrowdRectsNum;
  CrowdRect CrowdRects[5];
  uint32_t GlobalPeopleNum;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1704];
};
static_assert(sizeof(DEV_EVENT_CROWD_DETECTION_INFO) == 15712);

}  // namespace Quorin
