// Events about motion, changes and faults in the picture (dark, blurred, covered), sounds and calls. Also "AlarmLocal"
// and "AIPickDetect".
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  // 0 loss, 1 frozen, 2 covered, 3 another scene, 4 dark, 5 light, 6 unbalanced, 7 noise, 8 stripes, 9 blurred,
  // 10 contrast, 11 moves, 12 flickers, 13 colours, 14 out of focus, 15 overexposed, 16 changes greatly, 17 snow,
  // 18 no data, 255 if missing, 0 any other
  uint8_t Type;
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2048];
};
static_assert(sizeof(DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO) == 12224);

inline constexpr Names DefenceAreaTypeNames =
    ",Intime,Delay,Fullday,Follow,Medical,Panic,Fire,FulldaySound,FulldaySlient,Entrance1,Entrance2,Inside,Outside,"
    "PeopleDetect,Robbery";

struct DEV_EVENT_VIDEOMOTION_INFO {  // for "VideoMotion" and "AlarmLocal"
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  uint8_t Action;
  int32_t SenseMethod;      // code of SensorTypeNames, -1 any other, 0 if missing
  int32_t DefenceAreaType;  // code of DefenceAreaTypeNames
  uint8_t Reserved2[4];
  GpsInfo GPS;
  char UserID[32], UserName[128], SN[32];
  Bool ExAlarmIn;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved3[7172];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1536];
};
static_assert(sizeof(DEV_EVENT_VIDEOMOTION_INFO) == 20776);
void Map(Fields f, DEV_EVENT_VIDEOMOTION_INFO& r);

struct DEV_EVENT_AUDIOABNORMAL_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Decibel, Frequency;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  uint32_t AlarmType;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_AUDIOABNORMAL_INFO) == 1272);

struct DEV_EVENT_VIDEOBLIND_INFO {
  EventCommonInfo Common;
  DateTimeEx Time;  // the notification's "Time"; the event's own time is in Common
  char DriverID[32];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char VideoPath[256];
  struct Image {
    int32_t IndexInData;  // index among the event's pictures; -1 if missing
    uint32_t Offset, Length;
    int32_t Type;  // the number in the JSON (0 or 1), otherwise -1
  } ImageInfo[6];
  int32_t ImageInfoNum;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  uint8_t Action;
  uint8_t Reserved2[7];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved3[980];
};
static_assert(sizeof(DEV_EVENT_VIDEOBLIND_INFO) == 17272);

struct DEV_EVENT_VIDEOSTATIC_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t Mode;  // 1 indoor, 2 outdoor
  uint8_t Action;
  uint8_t Reserved2[1027];
};
static_assert(sizeof(DEV_EVENT_VIDEOSTATIC_INFO) == 1216);

struct DEV_EVENT_SCENE_CHANGE_INFO {
  int32_t Channel, Action;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  uint8_t PictureIndex;
  uint32_t Flags;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(DEV_EVENT_SCENE_CHANGE_INFO) == 2200);

struct DEV_EVENT_VIDEOUNFOCUS_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  uint8_t Reserved[4096];
};
static_assert(sizeof(DEV_EVENT_VIDEOUNFOCUS_INFO) == 4280);

struct DEV_EVENT_SMARTMOTIONHUMAN_INFO : PlainEventHead {
  struct Region {
    uint32_t WindowId;
    char RegionName[64];
    uint8_t Reserved[508];
  } Regions[32];
  int32_t RegionsNum;
  int32_t ObjectsNum;
  struct Object {
    uint32_t HumanID;
    struct Rect Rect;
    uint8_t Reserved[508];
  } Objects[64];
  uint8_t Reserved[2088];
};
static_assert(sizeof(DEV_EVENT_SMARTMOTIONHUMAN_INFO) == 54504);
struct DEV_EVENT_SMARTMOTIONVEHICLE_INFO : DEV_EVENT_SMARTMOTIONHUMAN_INFO {};

struct DEV_EVENT_AUDIO_INTENSITY_INFO {
  int32_t Channel, Action;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  char Type[128], Msg[128];
  uint8_t Reserved2[2048];
};
static_assert(sizeof(DEV_EVENT_AUDIO_INTENSITY_INFO) == 2360);

struct DEV_EVENT_DO_TALK_ACTION_INFO {  // for "_DoTalkAction_"
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char CallID[64];
  int32_t TalkAction;    // 1 invites, 2 hangs up
  int32_t CallSrcMask;   // lowest set bit of the number in the JSON: 1 for bit 0, 2 for bit 1, 3 for bit 2; 0 any other
  int32_t HangupReason;  // 1 answered in the room, 2 refused in the room, 3 hung up at the door
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_DO_TALK_ACTION_INFO) == 1280);

inline constexpr Names PictureFaultNames =
    ",Loss,Cover,Frozen,Light,Dark,SceneChange,Striation,Noise,Unbalance,Blur,Contrast,Motion,Filckering,Color,UnFocus,"
    "OverExposure,DramaticChange,BlackWhite,SnowNoise";

struct DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO {
  int32_t Channel, Action, EventID;
  DateTimeEx UTC;
  double PTS;
  int32_t Type;  // code of PictureFaultNames
  uint8_t Reserved[260];
};
static_assert(sizeof(DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO) == 320);

struct DEV_EVENT_AI_PICK_DETECT_INFO : PlainEventHead {
  char Content[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_AI_PICK_DETECT_INFO) == 1464);

struct NET_DEV_EVENT_AUDIO_MUTATION_INFO : EventHead {
  char Name[32];
  DateTime StartTime;
  uint32_t ACK;
  int32_t SoundGroupID;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t Type;  // 1 cry, 2 alarm, 3 shot, 4 explosion, 5 scream, 6 glass breaks
  float MaxEnergyValue, MinEnergyValue, AverageEnergyValue;
  uint8_t Reserved[1008];
};
static_assert(sizeof(NET_DEV_EVENT_AUDIO_MUTATION_INFO) == 2208);
void Map(Fields f, NET_DEV_EVENT_AUDIO_MUTATION_INFO& r);  // only for DEV_EVENT_OPEN_INTELLI_INFO::pstuOpenData

struct NET_DEV_EVENT_AUDIO_SAMPLE_INFO : EventHead {
  int32_t EventID;
  DateTime StartTime, EndTime;
  char AudioRtsp[128], AudioDownload[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DEV_EVENT_AUDIO_SAMPLE_INFO) == 2404);
void Map(Fields f, NET_DEV_EVENT_AUDIO_SAMPLE_INFO& r);  // only for DEV_EVENT_OPEN_INTELLI_INFO::pstuOpenData

struct DEV_EVENT_AUDIO_ANALYSIS_INFO : EventHeaderBlock {
  int32_t GroupID;
  char Name[128], Class[16], TargetType[32];
  double PTS;
  int32_t CountInGroup, IndexInGroup;
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_AUDIO_ANALYSIS_INFO) == 2328);

struct DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO : EventHeaderBlock {
  int32_t ObjectNum;
  struct Equipment {
    struct Rect Rect;
    int32_t ImageIndexInData;  // index among the event's pictures; -1 if missing
    uint8_t Reserved1[124];
    int32_t MotionStatus;  // the number in the JSON (1 or 2), otherwise 0
    uint32_t AlarmRegionId;
    uint8_t Reserved2[256];
  } Object[64];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved1[252];
  int32_t EventID;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO) == 28504);

}  // namespace Quorin
