// What people do with their hands and bodies.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO {
  EventCommonInfo Common;
  int32_t Action;
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  Point16 UpstairsLine[20];
  int32_t UpstairsLineNum;
  Point16 DownstairsLine[20];
  int32_t DownstairsLineNum;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO) == 2280);

struct DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, ObjectID;
  char ObjectType[16], AttitudeType[16];
  uint8_t Reserved1[4];
  Rect64 BoundingBox;
  char SerialUUID[22];
  uint8_t Reserved2[1026];
  uint32_t SceneImageOffset, SceneImageLength;
  uint8_t Reserved3[1152];
};
static_assert(sizeof(DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO) == 2464);

struct DEV_EVENT_PERSONNEL_COEXISTENCE_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char Class[16];
  uint32_t UTCMS;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  uint32_t RuleID;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_PERSONNEL_COEXISTENCE_INFO) == 96024);

struct DEV_EVENT_GENEAL_ATTITUDE_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char Class[16];
  uint32_t UTCMS;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  int32_t AttitudeType;  // from 1 one hand up to 26 arms inspected
  uint32_t RuleID;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  UnsizedImage* Pictures;  // owned
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char AlgorithmName[64], AlarmID[32], ActionName[64];
  uint32_t PersonAction;
  uint8_t Reserved3[804];
};
static_assert(sizeof(DEV_EVENT_GENEAL_ATTITUDE_INFO) == 96032);

struct DEV_EVENT_CASH_BOX_STATE_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char Class[16];
  uint32_t RuleID, UTCMS, State;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_CASH_BOX_STATE_INFO) == 96032);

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

struct DEV_EVENT_PASS_WINDOW_DELIVERY_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  int32_t DetectRegionNum, DeliveryRegionNum;
  Point16 DetectRegion[20], DeliveryRegion[20];
  uint8_t Reserved1[16];
  int32_t SceneImageIndexInData;  // -1: not among the pictures sent along
  uint8_t Reserved2[1076];
};
static_assert(sizeof(DEV_EVENT_PASS_WINDOW_DELIVERY_INFO) == 96208);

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

struct DEV_EVENT_PHOTOGRAPH_DETECTION_INFO : EventHeaderBlock {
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
  ZQ_MSG_OBJECT* Objects;  // owned
  SCENE_IMAGE_INFO_EX SceneImage;
  char DriverID[32];
  GpsPoint GPS;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_PHOTOGRAPH_DETECTION_INFO) == 3272);

struct DEV_EVENT_ATM_SMASH_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  int32_t EventID;
  uint32_t PresetID;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  ImageRefWithId SceneImage;
  uint8_t Reserved[1492];
};
static_assert(sizeof(DEV_EVENT_ATM_SMASH_DETECTION_INFO) == 26864);

struct DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  uint32_t RuleID;
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO) == 26848);

}  // namespace Quorin
