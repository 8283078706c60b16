// What people do at work, in queues and in halls: they telephone, smoke, keep their distance, stay, walk and turn away.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"

namespace Quorin {

struct DEV_EVENT_BANNER_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Action, Class;
  EventFileInfo FileInfo;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  PointList DetectRegion;
  uint32_t Count;
  int32_t PresetID;
  char EventLongID[52];
  uint8_t Reserved1[84];
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_BANNER_INFO) == 25176);

struct DEV_EVENT_ELEVATORABNORMAL_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Action, Class;
  PointList DetectRegion;
  Point16 Direction[2];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1928];
};
static_assert(sizeof(DEV_EVENT_ELEVATORABNORMAL_INFO) == 2264);

struct DEV_EVENT_DISTANCE_INFO {
  int32_t Channel;
  char Name[128];
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  int32_t Class, PresetID;
  uint8_t Reserved1[124];
  char SourceID[32];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved4[968];
};
static_assert(sizeof(DEV_EVENT_DISTANCE_INFO) == 3232);

struct ObjectSerial {
  char SerialUUID[22];
};
struct DEV_EVENT_PHONECALL_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  uint32_t RuleID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  int32_t SerialsNum;
  ObjectSerial Serials[128];  // of Objects, else of Object
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  char UserName[32];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  char SourceID[32];
  uint8_t Reserved4[156];
};
static_assert(sizeof(DEV_EVENT_PHONECALL_DETECT_INFO) == 100792);

struct DEV_EVENT_SMOKING_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  char SerialUUID[22];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  char UserName[32];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  char SourceID[32];
  uint8_t Reserved5[992];
};
static_assert(sizeof(DEV_EVENT_SMOKING_DETECT_INFO) == 12080);

struct QueueRegionPoint {
  int16_t At[2];  // x and y; 0 where none was sent
};
struct DEV_EVENT_QUEUESTAY_INFO {
  EventCommonInfo Common;
  int32_t Action, GroupID, CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  int32_t DetectRegionNum;
  QueueRegionPoint DetectRegion[20];
  uint32_t AreaID, Count;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  EventFileInfo FileInfo;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2032];
};
static_assert(sizeof(DEV_EVENT_QUEUESTAY_INFO) == 26984);

struct QueuePerson {
  Rect64 BoundingBox;
  int32_t Stature;
  uint8_t Reserved[132];
};
struct DEV_EVENT_QUEUENUM_INFO {
  EventCommonInfo Common;
  int32_t Action;
  uint32_t AreaID;
  int32_t PeopleNum;
  uint8_t Reserved1[4];
  QueuePerson People[64];
  int32_t Class;
  uint8_t Reserved2[128];
  EventFileInfo FileInfo;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved5[1000];
};
static_assert(sizeof(DEV_EVENT_QUEUENUM_INFO) == 13216);

struct DEV_EVENT_GENERATEGRAPH_INFO {
  EventCommonInfo Common;
  int32_t Action, Class;
  uint8_t Reserved1[128];
  EventFileInfo FileInfo;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_GENERATEGRAPH_INFO) == 1392);

struct DEV_EVENT_WALK_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID, PresetID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_WALK_INFO) == 1216);

struct DEV_EVENT_BACKTO_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID, PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DEV_EVENT_BACKTO_INFO) == 2280);

}  // namespace Quorin
