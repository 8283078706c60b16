// Events about conveyor belts, packages, the flow of material, and the loads of cranes.
#pragma once
#include "config/rules/rule.h"
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

// Field order is part of the layout and differs between the records here, even where the names
// agree. Access the fields by name and don't cast one record to another.
struct DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  uint32_t RuleID;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t Sequence;
  SCENE_IMAGE_INFO_EX SceneImage;
  Bool HasSceneImage;
  // Fixed storage for 32 pictures inside the record; PicturesNum tells how many entries are in
  // use.
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved[1028];
};
// Stops the build when a changed field or nested type alters the total. Swapping two fields of
// equal size passes unnoticed, so the order has to be checked by eye.
static_assert(sizeof(DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO) == 10728);

struct DEV_EVENT_CONVEYER_BELT_BULK_INFO {  // for "ConveyorBeltBulk"
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  int32_t Class, DetectLineNum;
  Point16 DetectLine[20];
  int32_t EventID, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t SizeFilterThreshold, ObjectsNum;
  ZQ_MSG_OBJECT Objects[20];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint32_t ConveyorBeltWidth, BulkEventCount;
  // Room for growth. A new 4-byte field placed in front must be paid for here, 1012 becoming 1008,
  // to keep the size at 16976.
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_CONVEYER_BELT_BULK_INFO) == 16976);

struct DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO {  // for "ConveyorBeltNonLoad"
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  int32_t EventID, Class;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t AlarmLevel;
  int32_t EventDataType;  // 1 "Real", 2 "Alarm"
  float LoadingRate;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO) == 2088);

struct DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO {  // for "ConveyorBeltRunOff"
  int32_t Channel, Action;
  char Name[128];
  int32_t EventID;
  // The fields before PTS take 4 + 4 + 128 + 4 = 140 bytes. Where a double is aligned to 8 bytes,
  // four bytes of padding follow and PTS starts at 144.
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  int32_t Class;
  uint32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t WarningThreshold, DowntimeThreshold, AlarmType, ObjectsNum;
  ZQ_MSG_OBJECT Objects[20];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t RunOffEventCount;
  float RunoffRate;
  int32_t RunoffDirection, AlarmLevel;
  uint32_t RunOffFlag;
  uint8_t Reserved[1000];
};
static_assert(sizeof(DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO) == 16904);

// This record has no PTS and no other double of its own. Its size of 2172 isn't a multiple of 8,
// so adding a double would change the alignment and the total.
struct DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  uint32_t RuleID;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID, DetectRegionNum;
  // The points are PointU32 here, while the bulk, non-load and run-off records use Point16, so
  // regions must be converted point by point.
  PointU32 DetectRegion[20];
  float CoalData;
  uint32_t AlarmOutMode;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO) == 2172);

struct PackageObject : ObjectCenterType {
  uint8_t Reserved[1024];
};
// The 128 objects are stored inline with at least 1024 bytes each, which makes 131072 of the
// 134984 bytes. Think of that before placing one on the stack or copying it.
struct DEV_EVENT_PACK_BROKEN_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved[4];
  EventFileInfo FileInfo;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t ObjectsNum;
  PackageObject Objects[128];
  int32_t PresetID;
};
static_assert(sizeof(DEV_EVENT_PACK_BROKEN_DETECTION_INFO) == 134984);
// Same layout as the broken-package record, but separate types, so that each event can have its
// own row in ConveyorEvents. A field added to the base appears in both.
struct DEV_EVENT_PACK_LAND_DETECTION_INFO : DEV_EVENT_PACK_BROKEN_DETECTION_INFO {};
struct DEV_EVENT_PACK_OPEN_DETECTION_INFO : DEV_EVENT_PACK_BROKEN_DETECTION_INFO {};

struct DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO : EventGroupBlock {
  uint8_t Reserved1[4];
  VideoObjectFull Object;
  uint8_t Reserved2[4];
  int32_t ObjectsNum;
  VideoObjectFull Objects[32];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t DetectObject;  // 1 hanging package
  char Type[16];
  uint8_t Reserved3[4];
  // The scene image has no struct of its own here. Map fills the length and the index separately
  // from the JSON's "SceneImage" object.
  uint32_t SceneImageLength;
  uint8_t Reserved4[8];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved5[1076];
};
static_assert(sizeof(DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO) == 94488);

struct DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO {
  int32_t Channel;
  int32_t Action;
  char Name[128];
  // Class is text here, not the numeric code that the belt bulk and run-off records keep under the
  // same name.
  char Class[16];
  uint32_t RuleID;
  uint32_t UTCMS;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t ArticleType;  // 1 anchor rod
  SCENE_IMAGE_INFO_EX SceneImage;
  // The objects lie outside the record, ObjectsNum of them. Copying the struct copies the pointer,
  // so both copies then refer to the same array.
  VideoObjectFull* Objects;
  uint32_t ObjectsNum;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint32_t ArticleEventCount;
  uint8_t Reserved[968];
};
static_assert(sizeof(DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO) == 2112);

struct ConveyorHead : EventHead {
  char Name[128], Class[16];
};
struct DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO : ConveyorHead {
  int32_t EventID;
  DateTimeEx UTC;
  double PTS;
  uint32_t RuleID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  ImageInfoEx SceneImage;
  uint8_t Reserved1[504];
  Point16 DetectRegion[20];
  uint32_t DetectRegionNum;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO) == 26840);

// Not interchangeable with the record above: UTC comes first and there is no EventID. Reserved1
// makes up for those four bytes, so PTS has the same offset in both. The sizes differ by 8 because
// the last reserved block has 1028 bytes instead of 1020.
struct DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO : ConveyorHead {
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  double PTS;
  uint32_t RuleID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  ImageInfoEx SceneImage;
  uint8_t Reserved2[504];
  Point16 DetectRegion[20];
  uint32_t DetectRegionNum;
  uint8_t Reserved3[1028];
};
static_assert(sizeof(DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO) == 26848);

struct DEV_EVENT_CONVEYOR_BELT_STATUS_INFO : ConveyorHead {
  DateTimeEx UTC;
  int32_t EventID;
  Point16 DetectRegion[20];
  uint32_t DetectRegionNum;
  float CoalData;
  int32_t StatusType;  // 2 if missing
  uint32_t ObjectStatusType;
  ImageInfoEx SceneImage;
  uint8_t Reserved1[504];
  uint32_t RuleTypeNum;
  // Holds up to 16 codes; entries from RuleTypeNum onwards carry no rule.
  int32_t RuleType[16];  // 1 becomes empty, 2 becomes loaded, 3 stops, 4 starts
  uint32_t StatusTypeObjRst;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_CONVEYOR_BELT_STATUS_INFO) == 3228);

struct DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO : EventHeaderBlock {
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  char UserName[32];
  int32_t State;
  // Names the four bytes that bring PTS to a multiple of 8: counted from the end, 3256 - 1024 - 8
  // = 2224.
  uint8_t Reserved2[4];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO) == 3256);

}  // namespace Quorin
