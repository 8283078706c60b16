// Events about people who telephone, smoke, take pictures, are in distress, or show a certain gesture or posture. Also
// about banners.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/object.h"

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
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_BANNER_INFO) == 25176);
void Map(Fields f, DEV_EVENT_BANNER_INFO& r);

struct ObjectSerial {
  char SerialUUID[22];
};
struct DEV_EVENT_PHONECALL_DETECT_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  uint32_t RuleID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  int32_t SerialsNum;
  ObjectSerial Serials[128];  // of Objects; if Objects is empty, of Object
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  char UserName[32];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  char SourceID[32];
  uint8_t Reserved4[156];
};
static_assert(sizeof(DEV_EVENT_PHONECALL_DETECT_INFO) == 100792);

struct DEV_EVENT_SMOKING_DETECT_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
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

struct DEV_EVENT_DISTRESS_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  EventFileInfo FileInfo;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t Sequence, RuleID;
  ZQ_MSG_OBJECT Object;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_DISTRESS_DETECTION_INFO) == 2096);

struct DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO : PlainEventHead {
  int32_t ObjectID;
  char ObjectType[16], AttitudeType[16];
  uint8_t Reserved1[4];
  Rect64 BoundingBox;
  char SerialUUID[22];
  uint8_t Reserved2[1026];
  uint32_t SceneImageOffset, SceneImageLength;
  uint8_t Reserved3[1152];
};
static_assert(sizeof(DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO) == 2464);

inline constexpr Names AttitudeNames =
    ",OneHand,Akimbo,HandSonHead,HandSonChest,HitWall,Bend,Sitting,Standing,SitDown,StandUp,OnTable,LookBack,Delivery,"
    "GazeAround,HandDownPeep,PickUp,HandUp,Write,WaveHand,HandPoseOk,Victory,Good,Help,TouchCulturalRelic,"
    "GeneralAction,InspectArms";

struct DEV_EVENT_GENEAL_ATTITUDE_INFO : PlainEventHead {
  char Class[16];
  uint32_t UTCMS;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  int32_t AttitudeType;  // code of AttitudeNames
  uint32_t RuleID;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  UnsizedImage* Pictures;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char AlgorithmName[64], AlarmID[32], ActionName[64];
  uint32_t PersonAction;
  uint8_t Reserved3[804];
};
static_assert(sizeof(DEV_EVENT_GENEAL_ATTITUDE_INFO) == 96032);

struct DEV_EVENT_GESTURE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  char GestureType[32];
  uint32_t GestureCount;
  uint8_t Reserved1[256];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_GESTURE_DETECTION_INFO) == 1536);

struct DEV_EVENT_PHOTOGRAPH_DETECTION_INFO : EventHead {
  char Name[128], Class[16];
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t PresetID;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint8_t Reserved1[4];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT* Objects;
  SCENE_IMAGE_INFO_EX SceneImage;
  char DriverID[32];
  GpsPoint GPS;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_PHOTOGRAPH_DETECTION_INFO) == 3272);

}  // namespace Quorin
