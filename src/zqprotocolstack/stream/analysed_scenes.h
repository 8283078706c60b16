// What video analysis finds of people and things: fights, falls, smoke, crowds, notes on cash machines.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/event_handler.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct TailDetection : StreamEventHead {
  char SourceID[32];
  uint8_t Reserved[992];
};
static_assert(sizeof(TailDetection) == 1080);

struct RetrogradeDetection : StreamEventHead {
  uint32_t Count;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(RetrogradeDetection) == 2152);

struct ShakeDetection : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(ShakeDetection) == 1064);

struct HighDecibel : IndexActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(HighDecibel) == 1068);

struct AudioDetect {
  int32_t Action, Index;
  uint8_t Reserved[512];
};
static_assert(sizeof(AudioDetect) == 520);

struct DevStay {
  int32_t Stopped;  // 0 only when it starts, here and below
  int32_t Index;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DevStay) == 1032);

struct WideViewRegion {
  uint32_t dwSize;
  int32_t Action;
};
static_assert(sizeof(WideViewRegion) == 8);

struct SceneChange : IndexActionPtsHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(SceneChange) == 1080);

struct NearDistanceDetection {
  int32_t Index, Action;
  uint32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(NearDistanceDetection) == 1088);

struct FightDetection {
  int32_t Stopped, Index;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[132];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1916];
};
static_assert(sizeof(FightDetection) == 2144);

struct SoundAlarm {
  int32_t Index;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SoundAlarm) == 1064);

struct ManStandDetection {
  int32_t Index, Action;
  uint32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t ManListNum;
  struct Man {
    int16_t Center[2];
    uint8_t Reserved[156];
  } ManList[64];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(ManStandDetection) == 11328);

struct ManNumDetection {
  int32_t Index, Action;
  uint32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t ManListNum;
  struct Man {
    Rect64 BoundingBox;
    int32_t Stature;
    uint8_t Reserved[132];
  } ManList[64];
  char Name[128];
  uint32_t PrevNumber, CurrentNumber;
  char RuleName[128];
  uint32_t AlertNum;
  int32_t AlarmType;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1772];
};
static_assert(sizeof(ManNumDetection) == 12904);

struct TumbleDetection {
  int32_t Action, Index;
  uint8_t Reserved1[8];
  DateTimeEx UTC;
  uint8_t Reserved2[4];
  uint32_t UTCMS;
  int32_t Class;  // of SceneClassNames
  uint32_t ObjectID;
  char ObjectType[16];
  Rect BoundingBox;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  int32_t TriggerType;  // -1 unknown, as the next
  int32_t SubType;
  char Mac[32];
  uint8_t Reserved5[988];
};
static_assert(sizeof(TumbleDetection) == 2192);

struct PasteDetection {
  int32_t Index;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Object;
  uint32_t PointsNum;
  Point16 Points[20];  // each in its place; those that are none stay 0
  EventHandlerInfo EventHandler;
  uint8_t Action;
  uint8_t Reserved2[1023];
};
static_assert(sizeof(PasteDetection) == 2984);

struct SmokeDetection {
  int32_t Stopped;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  uint32_t EventID, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t CurChannelHFOV, CurChannelVFOV;
  ZQ_MSG_OBJECT Object;
  int32_t Position[3];
  uint8_t Reserved2[32];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2044];
};
static_assert(sizeof(SmokeDetection) == 3152);

struct PatientDetection {
  uint8_t Action;
  uint8_t Reserved1[3];
  DateTime UTC;
  int32_t PatientAction;  // 1 cross region, 2 light off, 3 stop detection, 4 start detection, 5 escape, 6 escape
                          // release
  uint8_t Reserved2[256];
};
static_assert(sizeof(PatientDetection) == 288);

struct NumberStat {
  double PTS;
  DateTimeEx UTC;
  int32_t Action, Number, EnteredNumber, ExitedNumber;
  int32_t Type;  // 1 enter over, 2 exit over, 3 inside over, 4 pass over
  int32_t Index, PassedNumber;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1524];
};
static_assert(sizeof(NumberStat) == 1640);

struct ShootingScoreRecognition {
  int32_t Index;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  char FilePath[260];
  int16_t DetectRegion[2];
  uint32_t BulletHolesNum;
  ObjectCenterTypeEx BulletHoles[11];
  uint8_t Reserved2[328];
};
static_assert(sizeof(ShootingScoreRecognition) == 8448);

}  // namespace Quorin::Stream
