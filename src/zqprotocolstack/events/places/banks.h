// Events about banks and money, such as cash transactions, the state of cash boxes, and smashed cash machines.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

// Keep the total at the 1952 bytes asserted below: a new member takes its bytes from Reserved3,
// such as 8 for a double, which leaves 732.
struct DEV_EVENT_PASTE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  PointList DetectRegion;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags, Count;
  int32_t SpecialRegion;  // 1 highlight, 2 blinks regularly, 3 blinks irregularly
  int32_t Class;
  uint8_t Reserved2[128];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[740];
};
static_assert(sizeof(DEV_EVENT_PASTE_INFO) == 1952);

// The common start of the two records below. A change in size here moves all the members that they
// add, and shows up in the assertions of both.
struct BankCounterHead : MonitoredRegionHead {
  int32_t HumanDetectRegionNum;
  // HumanDetectRegionNum tells how many of the 20 points are in use.
  Point16 HumanDetectRegion[20];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
};

struct DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO : BankCounterHead {
  // Explicit filler in front of the pointer, which makes the gap visible in the layout instead of
  // leaving it to the compiler.
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO) == 96160);

// PicturesNum stands before Pictures here and after it in the contraband record, which is one
// reason why these two members aren't in the common head.
struct DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO : BankCounterHead {
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved[216];
};
static_assert(sizeof(DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO) == 96152);

struct DEV_EVENT_GOODS_DETECTION_INFO : PlainEventHead {
  uint32_t RuleID, PresetID;
  EventFileInfo FileInfo;
  SCENE_IMAGE_INFO_EX SceneImage;
  Bool HasSceneImage;
  int32_t ObjectType;  // 1 money, 2 key, 3 seal, 4 card
  Bool MisReport;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_GOODS_DETECTION_INFO) == 2056);

// State is the number from the JSON as it is, without a list of names. The 128 objects make up
// most of the record's size.
struct DEV_EVENT_CASH_BOX_STATE_INFO : PlainEventHead {
  char Class[16];
  uint32_t RuleID, UTCMS, State;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_CASH_BOX_STATE_INFO) == 96032);

// The cabinet record contains two of these in a row, for temperature and humidity. A byte added
// here therefore costs two there, and moves HumiditySensor. Shrink Reserved by the same amount
// instead.
struct CabinetSensor {
  double Value;
  char Unit[8];
  uint8_t Reserved[256];
};

struct DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO : PlainEventHead {
  char UserID[32], AlarmType[32];
  uint32_t Voltage, Percent;  // of the battery; 0 if missing
  uint8_t Reserved1[256];
  CabinetSensor TempSensor, HumiditySensor;
  uint8_t Reserved2[1024];
  uint32_t AlarmLevel;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO) == 3104);

// Has two members for an action: the number Action near the top, and the text DataAction, which
// its Map reads from the JSON.
struct DEV_EVENT_ANTI_COUNTERFEIT_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t Sequence;
  int32_t FrameSequence;
  // Unsigned here but signed in the bank counter records, so mind comparisons with an int index.
  uint32_t DetectRegionNum;
  PointU32 DetectRegion[20];
  char Direction[16], DataAction[16];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  ZQ_MSG_OBJECT Object;
  int32_t Mark, Source;
  uint32_t EventSeq;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_ANTI_COUNTERFEIT_INFO) == 2272);

// Has room for 32 objects, while the other records in this header that contain a list of them have
// 128. A loop shared between them needs the limit of the actual array.
struct DEV_EVENT_ATM_SMASH_DETECTION_INFO : EventHeaderBlock {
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

}  // namespace Quorin
