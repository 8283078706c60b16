// Events about the movements and the behaviour of people, such as running, fighting, climbing and falling.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_TAIL_INFO : RegionEventHead {
  uint8_t Reserved1[4];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1024];
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved4[476];
};
static_assert(sizeof(DEV_EVENT_TAIL_INFO) == 3016);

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
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved6[320];
};
static_assert(sizeof(DEV_EVENT_RIOTER_DETECTION_INFO) == 22832);

struct DEV_EVENT_FIGHT_INFO {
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
  int32_t ActionType;  // 1 drastic motion, 2 single fight, 3 multiple fight
  ImageRefIndexed SceneImage;
  uint8_t Reserved4[56];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  // Indexes among the event's pictures; -1 if missing.
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;
  // HumanAttributes, HumanAttributesEx and FaceAttributes are null if missing.
  HumanAttributesFull* HumanAttributes;
  struct HumanAttributesEx* HumanAttributesEx;
  FaceAttributesEx* FaceAttributes;
  uint8_t Reserved7[208];
};
static_assert(sizeof(DEV_EVENT_FIGHT_INFO) == 14128);

struct DEV_EVENT_RUN_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  double Speed, TriggerSpeed;
  PointList DetectRegion, Track;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Type;  // 0 runs fast or any other, 1 speeds up abruptly, 2 slows down abruptly
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[132];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved5[592];
};
static_assert(sizeof(DEV_EVENT_RUN_INFO) == 3248);

struct DEV_EVENT_RETROGRADE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList Track, Direction, DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[132];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1624];
};
static_assert(sizeof(DEV_EVENT_RETROGRADE_INFO) == 3312);

struct DEV_EVENT_IVS_CLIMB_INFO {  // for "ClimbDetection"
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  PointList DetectLine;
  uint8_t Action, PictureIndex;
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved1[132];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[860];
};
static_assert(sizeof(DEV_EVENT_IVS_CLIMB_INFO) == 2096);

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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  // Indexes among the event's pictures; -1 if missing.
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;
  // HumanAttributes, HumanAttributesEx and FaceAttributes are null if missing.
  HumanAttributesFull* HumanAttributes;
  struct HumanAttributesEx* HumanAttributesEx;
  FaceAttributesEx* FaceAttributes;
  uint8_t Reserved4[800];
};
static_assert(sizeof(DEV_EVENT_TUMBLE_DETECTION_INFO) == 2328);

struct DEV_EVENT_VIOLENT_THROW_DETECTION_INFO : PlainEventHead {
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
  int32_t Action;  // code of ObjectActionNames
  Rect BoundingBox;
  uint32_t Confidence;
  int32_t ObjectType;  // code of ObjectTypeNames
  Point16 Center;
  ImageInfoEx Image;
  uint8_t Reserved1[248];
  BelongBoxInfo StartPoint;
  uint8_t Reserved2[1432];
};
static_assert(sizeof(HighTossObject) == 2080);

struct DEV_EVENT_HIGH_TOSS_DETECTION_INFO : PlainEventHead {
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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[372];
};
static_assert(sizeof(DEV_EVENT_HIGH_TOSS_DETECTION_INFO) == 105216);

struct DEV_EVENT_RAILING_PASS_DETECTION_INFO {
  int32_t Channel, Action;
  uint32_t RuleID;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t Count;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID;
  PointU16 DetectLine[2], DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  struct Climber {
    char ObjectType[16];
    RectU16 BoundingBox;
    uint32_t ObjectID;
    uint8_t Reserved[516];
  } Objects[100];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_RAILING_PASS_DETECTION_INFO) == 56808);

struct DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO : EventHeaderBlock {
  uint32_t RuleID;
  char Name[128], Class[32];
  double PTS;
  int32_t EventID, HumansNum;
  CrowdHumanObject Humans[100];
  char PublicSecurityAbnormalType[32];
  int32_t SceneImageIndexInData, HumanImageIndexInData;  // indexes among the event's pictures; -1 if missing
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO) == 19160);

}  // namespace Quorin
