// Events about crowds, queues and flows of people, about people who stand in a region, about the distance between
// people, and about heads.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_FLOWSTAT_INFO {
  EventCommonInfo Common;
  int32_t Left, Right, UpperLimit;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags, Count;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1992];
};
static_assert(sizeof(DEV_EVENT_FLOWSTAT_INFO) == 2288);

struct DEV_EVENT_DENSITYDETECTION_INFO {
  EventCommonInfo Common;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  uint8_t Reserved1[48];
  PointList DetectRegion;
  uint8_t Reserved2[272];
  int32_t Class;
  uint8_t Reserved3[128];
  int32_t Unit, Value;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved4[604];
};
static_assert(sizeof(DEV_EVENT_DENSITYDETECTION_INFO) == 13192);

struct QueueObjectInfo {
  uint32_t ObjectID;
  uint8_t Reserved1[4];
  Rect BoundingBox, OriginalBoundingBox;
  uint64_t QueueDuration;
  uint8_t Reserved2[120];
};
static_assert(sizeof(QueueObjectInfo) == 168);

struct DEV_EVENT_QUEUE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  Point16 DetectLine[2];
  uint32_t Count;
  QueueObjectInfo* Objects;
  int32_t ObjectsNum;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint64_t QueueDuration;
  uint32_t QueueNumber;
  uint8_t Reserved2[908];
};
static_assert(sizeof(DEV_EVENT_QUEUE_INFO) == 1264);

struct DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t Action, Class;
  uint8_t Reserved[2176];
};
static_assert(sizeof(DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO) == 2368);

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

struct DEV_EVENT_LE_HEAD_DETECTION_INFO : PlainEventHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_LE_HEAD_DETECTION_INFO) == 1208);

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
  uint32_t AlarmMask;  // the lowest two bits of "AlarmMask" in the JSON
  char Name[128];
  int32_t CrowdsNum, RegionsNum;
  NET_CROWD_CIRCLE Crowds[5];
  CrowdRegion Regions[8];
  char EventLongID[52];
  uint8_t Reserved1[80];
  int32_t CrowdRectsNum;
  CrowdRect CrowdRects[5];
  uint32_t GlobalPeopleNum;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1704];
};
static_assert(sizeof(DEV_EVENT_CROWD_DETECTION_INFO) == 15712);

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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved4[968];
};
static_assert(sizeof(DEV_EVENT_DISTANCE_INFO) == 3232);

struct QueueRegionPoint {
  int16_t At[2];  // x and y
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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2032];
};
static_assert(sizeof(DEV_EVENT_QUEUESTAY_INFO) == 26984);

struct DEV_EVENT_QUEUENUM_INFO {
  EventCommonInfo Common;
  int32_t Action;
  uint32_t AreaID;
  int32_t PeopleNum;
  uint8_t Reserved1[4];
  CountedMan People[64];
  int32_t Class;
  uint8_t Reserved2[128];
  EventFileInfo FileInfo;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved5[1000];
};
static_assert(sizeof(DEV_EVENT_QUEUENUM_INFO) == 13216);

struct DEV_EVENT_CROWD_LEVEL_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  int32_t TriggerMode;  // 1 adaptive, 2 custom
  uint32_t CrowdDetectNum, CrowdRankResult;
  uint8_t Reserved1[4];
  char CrowdGroupName[128];
  uint8_t Reserved2[4];
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2032];
};
static_assert(sizeof(DEV_EVENT_CROWD_LEVEL_DETECTION_INFO) == 2528);

}  // namespace Quorin
