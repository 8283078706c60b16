// Events at counters, gates and bedsides: payments, identities, goods and care.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/events/plain_alarms.h"
#include "zqprotocolstack/records/appraisal.h"
#include "zqprotocolstack/records/breeding.h"

namespace Quorin {

struct DEV_EVENT_AI_PICK_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char Content[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_AI_PICK_DETECT_INFO) == 1464);

struct DEV_EVENT_CONSUMPTION_EVENT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint32_t RecNo, BlockId;
  int32_t Type;    // 1 in, 2 out
  int32_t Status;  // -1 for a number that has no meaning, as the next two
  int32_t CardType, UserType;
  uint32_t CardStatus;
  int32_t Method;
  char CardNo[16], ReaderID[32], UserID[12];
  int32_t ErrorCode;
  char SnapURL[128];
  uint32_t Similarity;
  int32_t EventType;
  uint32_t ConsumptionAmount, RechargeAmount;
  char TransactionSerialNumber[128];
  int32_t ImageInfoNum;
  struct Image {
    int32_t Type;
    uint32_t Offset, Length, Width, Height;
    uint8_t Reserved[64];
  } ImageInfo[6];
  char LastTransactionSerialNumber[128];
  uint8_t Reserved[900];
};
static_assert(sizeof(DEV_EVENT_CONSUMPTION_EVENT_INFO) == 2128);

struct DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t Action;
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO) == 2024);

struct DEV_EVENT_XRAY_UNPACKING_CHECK_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  uint32_t CheckUTC, CheckUTCMS;
  char PackageTag[32];
  struct Image {
    uint32_t ImageType, Offset, Length;
    uint8_t Reserved[128];
  } RelatedImage[64];
  int32_t RelatedImageNum;
  uint32_t AlarmTime;
  char CitizenName[128];
  int32_t Sex;  // of GenderNames
  char CitizenIDNo[20];
  uint32_t Age;
  uint8_t Reserved1[1024];
  int32_t ContrabandClassNum;
  int32_t ProcessMode;  // from 0 to 5; -1 for any other
  char Checker[128], AlarmLocation[256];
  int32_t ContrabandClass[64];  // of XRayObjectTypeNames
  uint8_t Reserved2[512];
  struct Other {
    char Text[32];  // of a class without a number
    uint8_t Reserved[256];
  } OtherContraband[64];
  uint8_t Reserved3[256];
  int32_t EventID;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(DEV_EVENT_XRAY_UNPACKING_CHECK_INFO) == 31224);

struct DEV_EVENT_SNAP_TASK_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char CameraID[64];
  uint32_t TaskID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_SNAP_TASK_INFO) == 1272);

struct DEV_EVENT_DOOR_STATE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  int32_t RuleId, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  char AlarmType[32];
  WeekTimeSchedule DSTimeSection;
  uint32_t DoorState;
  uint8_t Reserved2[124];
  WeekTimeSchedule ODTimeSection;
  uint32_t LongTime;
  uint8_t Reserved3[128];
  ZQ_MSG_OBJECT* Objects;  // owned
  int32_t ObjectsNum;
  uint8_t Reserved4[1012];
};
static_assert(sizeof(DEV_EVENT_DOOR_STATE_DETECTION_INFO) == 4392);

struct DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char UserID[9];
  uint8_t Reserved3[7];
  char UserName[64];
  int32_t UserType;  // -1 when there was none
  int32_t UseTime, Authority, TimeSectionsNum;
  uint32_t TimeSections[64];
  DateTime ValidTo;
  uint32_t SpecialDaysSchedule[64];
  int32_t SpecialDaysScheduleNum, Type;
  char Password[9];
  uint8_t Reserved4[7];
  char FaceList[5][2048];
  int32_t FaceListNum, CardListNum;
  char CardList[5][32], FingerList[5][256];
  int32_t FingerListNum;
  Bool DelAllUser;
  DateTime ValidFrom;
  char SN[32];
  uint32_t UserCount, FingerCount, FaceCount, CardCount;
  EventImageInfo ImageInfo[5];
  int32_t ImageInfoNum;
  char WholeUserID[40];
  uint8_t Reserved5[532];
};
static_assert(sizeof(DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO) == 14508);

struct DEV_EVENT_REFUELING_GUN_PERSON_INFO : EventHeaderBlock {
  char Name[128], Class[16];
  int64_t GroupID;
  int32_t CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  SCENE_IMAGE_INFO_EX SceneImage;
  BreedObjectInfo Objects[8];
  int32_t ObjectsNum, DetectRegionNum;
  PointU16 DetectRegion[20];
  char UserName[32];
  uint32_t PresetID;
  int32_t Type, Sex, AgeSeg;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_REFUELING_GUN_PERSON_INFO) == 17952);

struct DEV_EVENT_HOSPITAL_APPRAISE_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t Status;  // one more than the number sent; 0 when there was none
  char DevID[64], AppraiseRequestID[128];
  DateTime AppraiseUTC, DeliveryUTC;
  char TemplateID[128];
  int32_t AppraiseListsNum;
  AppraiseItem AppraiseLists[32];
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_HOSPITAL_APPRAISE_INFO) == 23240);

struct DEV_EVENT_INFUSION_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[128];
  double PTS;
  int32_t RuleID, ObjectsNum;
  struct Drip {
    uint32_t ObjectID, RelativeID;
    char ObjectType[32], Category[32];
    int32_t CategoryType;  // one more than the number sent; 0 when there was none
    int32_t RemainPercent;
    int16_t BoundingBox[4];
    int32_t ImageIndexInData;  // -1: not among the pictures sent along
    uint8_t Reserved[124];
  } Objects[32];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_INFUSION_DETECTION_INFO) == 9328);

}  // namespace Quorin
