// Searches for smoke and fire, for events of fire control, for objects in fire lanes, for bicycles and the like that
// entered a place, and for helmets and work clothes.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct SmokeFireCondition {  // search kind 0x50015, finds MEDIAFILE_SMOKE_FIRE_INFO
  uint32_t dwSize;
  int32_t Types;  // code of FileTypeNames
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Events[256];  // codes of event types, 1 for any
  CountOrNone EventsNum;
  char Rule[64];
  uint8_t Reserved[1024];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(SmokeFireCondition) == 2228);
void Map(Fields f, SmokeFireCondition& r);
// Search kind 0x50016, finds MEDIAFILE_FIRE_CONTROL_MONITOR_INFO.
struct FireControlMonitorCondition : SmokeFireCondition {};
void Map(Fields f, FireControlMonitorCondition& r);

struct FireLaneCondition {  // search kind 0x50017, finds MEDIAFILE_FIRE_LANE_DETECTION_INFO
  uint32_t dwSize;
  int32_t Types, Channel;  // Types: code of FileTypeNames
  DateTime StartTime, EndTime;
  int32_t Events[256];  // codes of event types, 1 for any
  CountOrNone EventsNum;
  int32_t ObjectType[32], ObjectTypeNum;  // ObjectType: 0 Unknown, 1 any, 2 Carton, 3 Box, 4 NonMotor
  uint8_t Reserved[1020];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(FireLaneCondition) == 2292);
void Map(Fields f, FireLaneCondition& r);
// Search kind 0x50018, finds MEDIAFILE_NONMOTOR_ENTRYING_INFO. ObjectType: 0 Unknown, 1 any, 2 NonMotor.
struct NonMotorEntryingCondition : FireLaneCondition {};
void Map(Fields f, NonMotorEntryingCondition& r);

inline constexpr Names FireTargetColorNames =
    ",White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown,Darkorange,Other";

struct WorkClothesPartCondition {
  int32_t Color[16], ColorNum;  // Color: codes of FireTargetColorNames
  int32_t Has[8], HasNum;
  uint8_t Reserved[512];
};
static_assert(sizeof(WorkClothesPartCondition) == 616);
struct WorkClothesCondition {  // search kind 0x50019, finds MEDIAFILE_WORK_CLOTHES_DETECTION_INFO
  uint32_t dwSize;
  int32_t Types, Channel;  // Types: code of FileTypeNames
  DateTime StartTime, EndTime;
  int32_t Events[256];  // codes of event types, 1 for any
  CountOrNone EventsNum;
  WorkClothesPartCondition Helmet, Clothes;
  uint8_t Reserved[1024];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(WorkClothesCondition) == 3396);
void Map(Fields f, WorkClothesCondition& r);

struct MEDIAFILE_SMOKE_FIRE_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char GlobalSceneFilePath[260];
  int32_t GlobalScenePicLength;
  char Rule[64];
  Rect BoundingBox;
  int32_t ImageLength;
  char ImagePath[128];
  uint8_t Reserved[256];
  int32_t Type;  // code of FileTypeNames; 1 any other or missing
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_SMOKE_FIRE_INFO) == 844);
void Map(Fields f, MEDIAFILE_SMOKE_FIRE_INFO& r);

struct MEDIAFILE_FIRE_CONTROL_MONITOR_INFO : MEDIAFILE_SMOKE_FIRE_INFO {
  char EventUUIDStr[32];
};
static_assert(sizeof(MEDIAFILE_FIRE_CONTROL_MONITOR_INFO) == 876);
void Map(Fields f, MEDIAFILE_FIRE_CONTROL_MONITOR_INFO& r);

struct MEDIAFILE_FIRE_LANE_DETECTION_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char GlobalSceneFilePath[260];
  int32_t GlobalScenePicLength;
  int32_t Type;        // code of FileTypeNames; 1 any other or missing
  int32_t ObjectType;  // 0 Unknown, 2 Carton, 3 Box, 4 NonMotor
  Rect BoundingBox;
  int32_t ImageLength;
  char ImagePath[128];
  uint8_t Reserved[256];
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_FIRE_LANE_DETECTION_INFO) == 784);
void Map(Fields f, MEDIAFILE_FIRE_LANE_DETECTION_INFO& r);
struct MEDIAFILE_NONMOTOR_ENTRYING_INFO : MEDIAFILE_FIRE_LANE_DETECTION_INFO {};  // ObjectType: 0 Unknown, 2 NonMotor
void Map(Fields f, MEDIAFILE_NONMOTOR_ENTRYING_INFO& r);

struct WorkClothesPart {
  int32_t Color;  // code of HumanColorNames
  uint32_t Has;
  uint8_t Reserved[512];
};
struct MEDIAFILE_WORK_CLOTHES_DETECTION_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  WorkClothesPart Helmet, Clothes;
  char HumanSceneImage[260];
  int32_t HumanSceneImageLength;
  char HumanPath[260];
  int32_t HumanImageLength;
  Rect HumanBoundingBox;
  int32_t Type;  // code of FileTypeNames; 1 any other or missing
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  uint8_t Reserved[968];
};
static_assert(sizeof(MEDIAFILE_WORK_CLOTHES_DETECTION_INFO) == 2664);
void Map(Fields f, MEDIAFILE_WORK_CLOTHES_DETECTION_INFO& r);

}  // namespace Quorin
