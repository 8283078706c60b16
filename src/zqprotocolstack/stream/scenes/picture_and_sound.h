// Alarms about picture and sound, such as motion, lost or covered pictures, loud sounds and sensitive words. Also
// "ShakeDetection" and "AIPickUpWorkState".
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct VideoInInvalid {
  uint32_t dwSize;
  int32_t Index;
};
static_assert(sizeof(VideoInInvalid) == 8);

struct AudioAbnormalDetection {
  uint32_t dwSize;
  Bool HasStopped;  // true when the alarm stops, otherwise false
  int32_t Index, Decibel, Frequency;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t AlarmType;
  uint8_t Reserved3[512];
};
static_assert(sizeof(AudioAbnormalDetection) == 1600);

struct AudioMutation {
  uint32_t dwSize;
  Bool HasStopped;  // true when the alarm stops, otherwise false
  int32_t Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Type;  // 1 cry, 2 alarm, 3 gunshot, 4 explosion, 5 scream, 6 breaking glass
  uint8_t Reserved3[512];
};
static_assert(sizeof(AudioMutation) == 1592);

struct VideoAbnormalDetection : SizedEventHead {
  int32_t Action;
  int32_t Type;  // code of VideoAbnormalNames
  int32_t Value;
  uint32_t Count;
};
static_assert(sizeof(VideoAbnormalDetection) == 72);

struct MotionRegion {
  uint32_t Id;
  char RegionName[64];
  uint8_t Reserved[508];
};
static_assert(sizeof(MotionRegion) == 576);

struct VideoMotion : SizedEventHead {
  int32_t Action, RegionsNum;
  MotionRegion Regions[32];
  Bool SmartMotionEnable;
  int32_t AlarmTypeNum;
  int32_t AlarmType[32];  // 1 human, 2 vehicle, 3 human and vehicle
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  GpsInfo GPS;
};
static_assert(sizeof(VideoMotion) == 20472);

struct VideoLossAlarm : EventHeaderBlock {
  uint32_t ACK;
  int32_t ViFormat;  // -1 if missing
  DateTime StartTime;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(VideoLossAlarm) == 2944);

struct SmartMotionHuman {
  int32_t Index;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID, Action;
  MotionRegion Regions[32];
  int32_t RegionsNum, objectNum;
  struct Moving {
    uint32_t ID;
    Rect Box;
    uint8_t Reserved[508];
  } object[64];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(SmartMotionHuman) == 54376);
struct SmartMotionVehicle : SmartMotionHuman {};

struct MotionRecordAlarm {
  int32_t Action, Index;
  Bool MotionIsOpen, RecordIsOpen;
  uint8_t Reserved[512];
};
static_assert(sizeof(MotionRecordAlarm) == 528);

struct VideoStatic {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Mode;     // 1 indoor, 2 outdoor
  int32_t Index;
};
static_assert(sizeof(VideoStatic) == 16);

struct AudioDetect {
  int32_t Action, Index;
  uint8_t Reserved[512];
};
static_assert(sizeof(AudioDetect) == 520);

struct SoundAlarm {
  int32_t Index;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SoundAlarm) == 1064);

struct VideoUnFocus {
  int32_t Action, Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1080];
};
static_assert(sizeof(VideoUnFocus) == 1132);

struct SceneChange : IndexActionPtsHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(SceneChange) == 1080);

struct HighDecibel : IndexActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(HighDecibel) == 1068);

struct ShakeDetection : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(ShakeDetection) == 1064);

struct VideoBlind : StreamEventHead {
  DateTimeEx StartTime;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(VideoBlind) == 2960);

struct VideoLoss {
  int32_t Action, Index;
  double PTS;
  uint8_t Reserved1[4];
  DateTimeEx UTC, StartTime;
  uint8_t Reserved2[4];
  GpsInfo GPS;
  int32_t ViFormat;  // the number in the JSON (0 to 2), otherwise -1
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2040];
};
static_assert(sizeof(VideoLoss) == 2960);

struct AIPickUpWorkState {
  int32_t Action, Index;
  char Name[128];
  uint32_t EventID;
  DateTimeEx UTC;
  int32_t State;  // 1 working, 2 offline, 3 error
  uint8_t Reserved[1020];
};
static_assert(sizeof(AIPickUpWorkState) == 1200);

struct SensitiveWords : EventHeaderBlock {
  uint32_t AlarmType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SensitiveWords) == 2136);

struct SmartSoundDetect : EventHead {
  uint32_t ACK;
  int32_t GroupID;
  DateTime StartTime;
  uint32_t EventID;
  DateTimeEx UTC;
  double PTS;
  int32_t Type;          // 1 cry, 2 alarm, 3 gunshot, 4 explosion, 5 scream, 6 breaking glass
  int32_t alarmChannel;  // -1 if missing
  char Name[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SmartSoundDetect) == 2216);

struct VideoMotionInfo : EventHeaderBlock {
  int32_t Id;
  char RegionName[32], State[16];
  uint32_t Threshold;
  int32_t RowNum, ColumnNum;
  Bool8 Region[32][32];
  uint8_t Reserved[1020];
};
static_assert(sizeof(VideoMotionInfo) == 3216);

}  // namespace Quorin::Stream
