// People's temperature, breath and bearing.
#pragma once
#include "zqprotocolstack/events/thermal.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct InfraredTemperatureDetection : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[16];
  double PTS;
  uint32_t EventID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(InfraredTemperatureDetection) == 2296);
void Map(Fields f, InfraredTemperatureDetection& r);

struct HumanTrait : NamedEventHead {
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup, StaffType;
  uint32_t AreaIDEx;
  char uuid[48];
  uint32_t PtzPresetId, ObjectID;
  int64_t UniqueID;
  struct FaceAttributesEx FaceAttributes;
  struct HumanAttributesFull HumanAttributes;
  struct HumanAttributesEx HumanAttributesEx;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HumanTrait) == 3864);
void Map(Fields f, HumanTrait& r);

struct AnatomyTempDetect : IndexedEventHead {
  uint32_t PresetID;
  uint8_t Reserved1[4];
  PersonTemperature ManTempInfo;
  uint32_t Sequence, EventRelevanceID;
  Bool IsFaceRecognition, HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2040];
};
static_assert(sizeof(AnatomyTempDetect) == 2408);
void Map(Fields f, AnatomyTempDetect& r);

struct AnatomyTempDetectToPhone : IndexActionPtsHead {
  char ObjPath[256], VisSceneImagePath[256];
  float HighTemp;
  int32_t TempType;  // one more than the 0 to 2 sent
  int32_t TempUnit;  // one more than the 0 to 2 sent
  uint8_t Reserved[1020];
};
static_assert(sizeof(AnatomyTempDetectToPhone) == 1600);
void Map(Fields f, AnatomyTempDetectToPhone& r);

struct MiniIndoorRadarAlarm {
  int32_t Index, Action;
  char Name[128], Class[128];
  uint32_t EventID;
  DateTimeEx UTC;
  double PTS;
  uint32_t UTCMS;
  Bool BreatheAbnormal, HeartBeatAbnormal, AFBStatusAbnormal, FallAlarm, NumAbnormal;
  uint8_t Reserved[1024];
};
static_assert(sizeof(MiniIndoorRadarAlarm) == 1360);
void Map(Fields f, MiniIndoorRadarAlarm& r);

struct CoaxialHighTemperatureAlarm : IndexActionPtsHead {
  int32_t alarmChannel;
  char Name[128];
  float Value;
  uint8_t Reserved[1024];
};
using CoaxialLowTemperatureAlarm = CoaxialHighTemperatureAlarm;
static_assert(sizeof(CoaxialHighTemperatureAlarm) == 1216);
void Map(Fields f, CoaxialHighTemperatureAlarm& r);

}  // namespace Quorin::Stream
