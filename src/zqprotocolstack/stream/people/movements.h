// Alarms about people who fight, riot, run, fall, walk the wrong way, follow others, throw things, telephone, smoke, or
// make a gesture.
#pragma once
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct ZQ_ALARM_PHONECALL_DETECT {
  int32_t Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  uint32_t EventID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1148];
};
static_assert(sizeof(ZQ_ALARM_PHONECALL_DETECT) == 1464);

struct FightDetection {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[132];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1916];
};
static_assert(sizeof(FightDetection) == 2144);

struct RetrogradeDetection : StreamEventHead {
  uint32_t Count;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(RetrogradeDetection) == 2152);
using RioterDetection = RetrogradeDetection;

struct TailDetection : StreamEventHead {
  char SourceID[32];
  uint8_t Reserved[992];
};
static_assert(sizeof(TailDetection) == 1080);

struct TumbleDetection {
  int32_t Action, Index;
  uint8_t Reserved1[8];
  DateTimeEx UTC;
  uint8_t Reserved2[4];
  uint32_t UTCMS;
  int32_t Class;  // code of SceneClassNames
  uint32_t ObjectID;
  char ObjectType[16];
  Rect BoundingBox;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  int32_t TriggerType;  // -1 if missing
  int32_t SubType;      // -1 if missing
  char Mac[32];
  uint8_t Reserved5[988];
};
static_assert(sizeof(TumbleDetection) == 2192);

struct HighTossDetection {
  int32_t Index, Action;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t EventID;
  int32_t ObjectsNum;
  struct Thing {
    uint32_t ObjectID;
    int32_t Action;  // code of ObjectActionNames
    Rect BoundingBox;
    uint32_t Confidence;
    int32_t ObjectType;  // code of ObjectTypeNames
    uint8_t Reserved[2048];
  } Objects[50];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(HighTossDetection) == 105088);

struct RunDetection {
  int32_t Index, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Class;  // code of SceneClassNames
  uint32_t EventID, PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(RunDetection) == 2280);

struct GestureDetection {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS, EventID;
  char Type[32];
  uint32_t Count;
  uint8_t Reserved1[256];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(GestureDetection) == 1536);

struct SmokingDetect : EventHead {
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t GroupID, CountInGroup, IndexInGroup, DetectRegionNum;
  Point16 DetectRegion[20];
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  char UserName[32];
  uint32_t PresetID;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(SmokingDetect) == 3232);

using FallAlarm = PlainAlarm;

}  // namespace Quorin::Stream
