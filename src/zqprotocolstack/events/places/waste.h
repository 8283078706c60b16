// Events about dustbins, rubbish, dumped waste and dropped objects.
#pragma once
#include "zqprotocolstack/events/places/streets.h"

namespace Quorin {

struct DEV_EVENT_GARBAGE_EXPOSURE_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
  Bool HasAdvanceImage;
  int32_t VehicleSpeed;
  double HeadingAngle;
  double Longitude[3], Latitude[3];
  Bool MisReport;
  int32_t SecondEvaluation;
  VideoObjectFull* pstuObjectsEx2;  // Objects again, as longer records; at least ObjectsNum elements
  uint8_t Reserved3[2128];
};
static_assert(sizeof(DEV_EVENT_GARBAGE_EXPOSURE_INFO) == 152648);

struct DEV_EVENT_DUSTBIN_OVERFLOW_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint32_t RuleId;
  char RuleName[128];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved4[2072];
};
static_assert(sizeof(DEV_EVENT_DUSTBIN_OVERFLOW_INFO) == 152656);

struct DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Class;  // code of RuleClassNames
  uint32_t RuleID;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup, PresetID;
  uint8_t Reserved1[4];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO) == 105456);

struct DEV_EVENT_DUSTBIN_DETECTION_INFO : EventGroupBlock {
  int32_t ObjectsNum;
  VideoObjectFull Objects[64];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  char PresetName[64];
  uint32_t ViolationDuration;
  char SourceID[32];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_DUSTBIN_DETECTION_INFO) == 181920);

struct DEV_EVENT_DUSTBIN_RETREAT_INFO : EventGroupBlock {
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  char PresetName[64];
  uint32_t ViolationDuration, PictureType;
  char SourceID[32];
  uint32_t RuleId;
  char RuleName[128];
  int32_t AlarmType;
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[1004];
};
static_assert(sizeof(DEV_EVENT_DUSTBIN_RETREAT_INFO) == 48928);

struct DEV_EVENT_WASTE_MIXED_INVEST_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t PresetID;
  char PresetName[64];
  int32_t ObjectsNum, DetectRegionNum;
  Point16 DetectRegion[20];
  ZQ_MSG_OBJECT Objects[64];
  char SourceID[32], RuleName[128];
  uint8_t Reserved1[4];
  uint32_t ViolationDuration;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[500];
};
static_assert(sizeof(DEV_EVENT_WASTE_MIXED_INVEST_INFO) == 48416);
struct DEV_EVENT_UNBROKEN_TRASH_BAG_INFO : DEV_EVENT_WASTE_MIXED_INVEST_INFO {};
struct DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO : DEV_EVENT_WASTE_MIXED_INVEST_INFO {};

struct DEV_EVENT_DROP_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  uint8_t Reserved1[16];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[52];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[500];
};
static_assert(sizeof(DEV_EVENT_DROP_DETECTION_INFO) == 95512);

struct DEV_EVENT_GARBAGE_PLASTICBAG_INFO : EventHead {
  char Name[128], Class[16];
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  int32_t EventID;
  uint32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  PointU16 DetectRegion[20];
  uint32_t DetectRegionNum, PresetID;
  char PresetName[64], SourceID[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_GARBAGE_PLASTICBAG_INFO) == 49848);

struct DEV_EVENT_WASTE_DUMPED_INFO {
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
  uint32_t PresetID;
  uint8_t Reserved2[124];
  char PresetName[64];
  int32_t Level;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved3[504];
};
static_assert(sizeof(DEV_EVENT_WASTE_DUMPED_INFO) == 2048);

}  // namespace Quorin
