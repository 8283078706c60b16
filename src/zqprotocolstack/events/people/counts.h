// Events about numbers of people and objects, such as people in a region, people who stay alone, and objects that
// crossed a line. Also "GenerateGraphDetection".
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_NUMBERSTAT_INFO {
  EventCommonInfo Common;
  int32_t Number, UpperLimit;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t EnteredNumber, ExitedNumber;
  uint32_t Flags, Count;
  int32_t Class;
  uint8_t Reserved2[128];
  uint32_t AreaID;
  Bool IsCompliant;
  int32_t Type;  // too many people: 1 entered, 2 left, 3 are inside, 4 passed
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  int32_t PassedNumber;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1820];
};
static_assert(sizeof(DEV_EVENT_NUMBERSTAT_INFO) == 2280);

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
  int32_t DetectType;  // the number in the JSON (0 to 8), otherwise -1
  uint32_t AlertNum;
  int32_t AlarmType;
  uint8_t Reserved2[4];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  NET_EVENT_MANNUM_DETECTION_INFO_EX* Extension;
  ImageRefIndexed SceneImage;
  uint8_t Reserved5[676];
};
static_assert(sizeof(DEV_EVENT_MANNUM_DETECTION_INFO) == 13128);

struct DEV_EVENT_GENERATEGRAPH_INFO {
  EventCommonInfo Common;
  int32_t Action, Class;
  uint8_t Reserved1[128];
  EventFileInfo FileInfo;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_GENERATEGRAPH_INFO) == 1392);

struct DEV_EVENT_STAY_ALONE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  struct {
    Rect BoundingBox;
    uint32_t ObjectID;
    char SerialUUID[22];
    uint8_t Reserved[230];
  } Human;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  struct HumanAttributesEx* HumanAttributesEx;
  HumanAttributesFull HumanAttributes;
  ImageRefIndexed HumanImage;
  uint8_t Reserved2[52];
  ImageRefIndexed FaceImage;
  uint8_t Reserved3[52];
  ImageRefIndexed FaceSceneImage;
  uint8_t Reserved4[52];
  FaceAttributesEx FaceAttributes;
  uint8_t Reserved5[348];
};
static_assert(sizeof(DEV_EVENT_STAY_ALONE_DETECTION_INFO) == 2368);

struct DEV_EVENT_PERSONNEL_COEXISTENCE_INFO : PlainEventHead {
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

struct DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO : EventHead {
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  struct Region {
    int32_t DetectRegionNum;
    PointU16 DetectRegion[20];
    uint8_t Reserved[428];
  } * Info;
  int32_t InfoNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO) == 97008);

struct NET_DEV_EVENT_CROSSLINE_STAT_INFO : NamedEventHead {
  uint32_t UTCMS, RuleID, AreaID;
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both
  int32_t Number, StatDetailNum;
  struct Statistic {
    char Type[32];
    int32_t TypeID, Number;
    struct AttributeCount {
      int32_t Number, AttrMapNum;
      struct Pair {
        int32_t AttrTypeID, ValueID;
        char AttrType[32], Value[32];
        uint8_t Reserved[128];
      } AttrMap[20];
      uint8_t Reserved[128];
    } Attribute[1024];
    int32_t AttributeNum;
    uint8_t Reserved[124];
  } StatDetail[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DEV_EVENT_CROSSLINE_STAT_INFO) == 67769224);
void Map(Fields f, NET_DEV_EVENT_CROSSLINE_STAT_INFO& r);

struct NET_DEV_EVENT_REGIONNUM_STAT_INFO : NET_DEV_EVENT_CROSSLINE_STAT_INFO {};

struct DEV_EVENT_ACTION_COUNT_INFO : NamedEventHead {
  uint32_t RuleID;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[100];
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  char AlgorithmName[64], AlarmID[32], ActionName[64];
  uint32_t ActionCount;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_ACTION_COUNT_INFO) == 77248);

struct DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO : EventHeaderBlock {
  int32_t RuleID;
  char Name[128], Class[16];
  int32_t EventID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, PostureTypeNum;
  int32_t PostureType[32];  // 1 lies, 2 stands, 3 bends, 4 sits on the ground, 5 sits on a chair
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO) == 98024);

struct DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO : EventHeaderBlock {
  uint32_t UTCMS, RuleID;
  int32_t EventID;
  char Name[128], Class[64];
  double PTS;
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint32_t SceneImageOffset, SceneImageLength;
  uint8_t Reserved1[108];
  struct Category {
    int32_t Type;
    uint32_t TotalNum;
    uint8_t Reserved[1024];
  } PersonInfo[64];
  int32_t PersonInfoNum;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO) == 68512);

}  // namespace Quorin
