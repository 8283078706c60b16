// Waters that are dirty, coloured, too fast or where they should not be, and what leaks into them and the air.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct WaterQualityHead {
  int32_t Channel, Action, Class;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint8_t Reserved[4];
  double PTS;
  uint32_t UTCSeconds, UTCMS;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint32_t PresetID;
};

struct DEV_EVENT_SEWAGE_DETECTION_INFO : WaterQualityHead {
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1068];
};
static_assert(sizeof(DEV_EVENT_SEWAGE_DETECTION_INFO) == 1416);

struct DEV_EVENT_WATER_COLOR_DETECTION_INFO : WaterQualityHead {
  int32_t WaterColor;  // of the 35 that have a name; 0 for any other
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1072];
};
static_assert(sizeof(DEV_EVENT_WATER_COLOR_DETECTION_INFO) == 1424);

struct DEV_EVENT_WATER_SPEED_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t EventType;  // 1 a report, 2 an alarm
  uint32_t PresetID;
  char PresetName[64];
  struct Flow {
    float Speed, Distance;
    PointU16 StartPoint, EndPoint;
    float PhysicalCoordinates[3];
    uint8_t Reserved[108];
  } WaterSpeed[50];
  int32_t WaterSpeedNum;
  int32_t Status;  // from 1 to 3; 0 for any other
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1072];
};
static_assert(sizeof(DEV_EVENT_WATER_SPEED_DETECTION_INFO) == 8232);

struct DEV_EVENT_SPRAY_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char Class[16];
  uint32_t RuleId, UTCMS;
  int32_t GroupID, CountInGroup, IndexInGroup, EventType, FluidType;
  uint32_t PresetID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SPRAY_DETECT_INFO) == 1256);

struct DEV_EVENT_LEAKAGE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t UTCMS;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, ObjectsNum;
  VideoObjectFull Objects[128];
  float Ratio;
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Image[32];
  int32_t ImageNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_LEAKAGE_DETECTION_INFO) == 371696);

struct DEV_EVENT_FISHING_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  int32_t ObjectsNum;
  VideoObjectFull Objects[100];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t PresetID;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_FISHING_DETECTION_INFO) == 284120);

struct DEV_EVENT_DRAINING_DETECTION_INFO : EventGroupBlock {
  Point16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  VideoObjectFull Objects[100];
  int32_t PresetID;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_DRAINING_DETECTION_INFO) == 283336);

struct DEV_EVENT_GAS_TANK_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[128];
  int32_t RuleID, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t UTCMS;
  int32_t EventID;
  VideoObjectFull Object;  // the first of the objects where there is no other
  VideoObjectFull Objects[100];
  int32_t ObjectsNum, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t Count;
  int32_t Level;  // from 0 to 2; -1 for any other
  uint32_t PresetID;
  char PresetName[64];
  GpsInfo GPS;
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1076];
};
static_assert(sizeof(DEV_EVENT_GAS_TANK_DETECTION_INFO) == 287192);

struct DEV_EVENT_WATERLOGGED_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[16];
  double PTS;
  ZQ_MSG_OBJECT Objects[100];
  int32_t ObjectsNum, EventID, DetectRegionNum;
  PointU16 DetectRegion[20];
  uint32_t PresetID;
  int32_t AlarmLevel;
  uint32_t AlarmRatio;
  int32_t SceneImageIndexInData;  // -1: not among the pictures sent along, here and below
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_WATERLOGGED_DETECTION_INFO) == 76392);

struct DEV_EVENT_WADING_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup, ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, WholeRegionNum;
  PointU16* WholeRegion;  // owned; all its points
  float AlarmRatio;
  int32_t SceneImageIndexInData;
  char AlarmStatus[16];
  uint8_t Reserved[984];
};
static_assert(sizeof(DEV_EVENT_WADING_DETECTION_INFO) == 26064);

struct DEV_EVENT_GAS_CLOUD_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[32];
  int32_t CountInGroup, IndexInGroup;
  double PTS;
  int32_t GroupID, DetectRegionNum;
  PointU16 DetectRegion[20];
  VideoObjectFull Object;
  uint32_t PresetID;
  int32_t ObjectsNum;
  VideoObjectFull Objects[100];
  char UserName[32];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_GAS_CLOUD_DETECTION_INFO) == 287264);

}  // namespace Quorin
