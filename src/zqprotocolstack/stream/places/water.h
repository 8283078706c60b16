// Alarms about the level, speed and quality of water, floating objects, rain, animals, and the height of grain.
#pragma once
#include "zqprotocolstack/events/places/water.h"
#include "zqprotocolstack/peripherals/water_data.h"
#include "zqprotocolstack/records/breeding.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct WaterHead {
  int32_t Action;
  uint8_t HeadReserved[4];
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Index, EventID;
  uint32_t PresetID;
  char PresetName[64];
};
static_assert(sizeof(WaterHead) == 256);

struct FloatingObjectDetection : WaterHead {
  Bool ExistFloatingObject;
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  float CurrentRatio, AlarmThreshold;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(FloatingObjectDetection) == 1376);

struct WaterLevelDetection : WaterHead {
  char ObjectUUID[48];
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  int32_t Status;
  struct WaterRuler WaterRuler;
  uint8_t Reserved1[504];
  Bool Manual;
  uint8_t Reserved2[4];
  char ChannelName[256];
  int32_t DetectMethod;
  uint8_t Reserved3[756];
};
static_assert(sizeof(WaterLevelDetection) == 1984);

struct BreedDetection : IndexedEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class;  // code of RuleClassNames
  uint32_t BreedStallNum;
  int32_t ObjectsNum;
  BreedObjectInfo Objects[64];
  double BreedStallTemp;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BreedDetection) == 119000);

struct RainFallMsg {
  int32_t Index, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  int32_t Class;  // code of RuleClassNames
  uint32_t EventID;
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  float RainLevel;
  int32_t Status;  // the number in the JSON (1 or 2), otherwise 0
  uint8_t Reserved[1024];
};
static_assert(sizeof(RainFallMsg) == 1224);

struct AnimalDetection {
  int32_t Index, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  int32_t Class;  // code of RuleClassNames
  uint32_t EventID, RuleID, Sequence, Offset, Length;
  uint8_t Reserved1[256];
  uint32_t AnimalsAmount;  // may be larger than the capacity of AnimalTypes
  AnimalObject AnimalTypes[32];
  uint8_t Reserved2[132];
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs
  int32_t ObjectListNum;
  struct Group {
    Rect BoundingBox;
    Point16 Point;
    int32_t ObjectID, ObjectNumber;
    uint8_t Reserved[256];
  } ObjectList[64];
  uint8_t Reserved3[1028];
};
static_assert(sizeof(AnimalDetection) == 78944);

struct WaterSpeedDetection : PtsNameHead {
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  uint32_t PresetID;
  char PresetName[64];
  struct Place {
    float Speed, Distance;
    PointU16 StartPoint, EndPoint;
    float PhysicalCoordinates[3];
    uint8_t Reserved[108];
  } WaterSpeed[50];
  int32_t WaterSpeedNum;
  int32_t Status;  // the number in the JSON (1 to 3), otherwise 0
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[44];
  float Value, SecSpeedValue;
  uint8_t Reserved3[1016];
};
static_assert(sizeof(WaterSpeedDetection) == 8216);

struct WaterQualityDetection {
  int32_t Index, Action;
  char Name[128], Class[16];
  DateTimeEx UTC;
  WaterMeasures UploadInfo;
  uint8_t Reserved1[512];
  int32_t AlarmType[32];  // codes of WaterDataTypeNames
  int32_t AlarmTypeNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(WaterQualityDetection) == 1920);

struct HumanAnimalCoexistence {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Class;  // code of RuleClassNames
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t EventID, PresetID;
  int32_t AlarmType;           // the number in the JSON (0 to 2), otherwise 0
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs
  uint8_t Reserved[1020];
};
static_assert(sizeof(HumanAnimalCoexistence) == 1240);

struct GrainHeightDetection : NamedEventHead {
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  ZQ_MSG_OBJECT Objects[32];
  int32_t ObjectsNum;
  float Value;
  uint32_t EventType;  // the number in the JSON
  uint8_t Reserved2[1024];
};
static_assert(sizeof(GrainHeightDetection) == 26768);

struct LowWaterLevelAlarm : EventHeaderBlock {
  uint8_t Reserved[2044];
};
static_assert(sizeof(LowWaterLevelAlarm) == 3152);

using NoWater = PlainAlarm;
using CompleteFillWater = PlainAlarm;

}  // namespace Quorin::Stream
