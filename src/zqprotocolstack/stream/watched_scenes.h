// What cameras and microphones notice: movement, smoking, calls, running, sounds, things thrown out of houses.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct VideoMotionInfo : EventHeaderBlock {
  int32_t Id;
  char RegionName[32], State[16];
  uint32_t Threshold;
  int32_t RowNum, ColumnNum;
  Bool8 Region[32][32];
  uint8_t Reserved[1020];
};
static_assert(sizeof(VideoMotionInfo) == 3216);
void Map(Fields f, VideoMotionInfo& r);

struct HelmetAlarm : EventHeaderBlock {
  char Type[64];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved[1028];
};
static_assert(sizeof(HelmetAlarm) == 2224);
void Map(Fields f, HelmetAlarm& r);

struct IntelliTrackEvent : IndexActionTimeHead {
  uint32_t UTCMS, EventID, TrackStatus;
  int32_t Position[3];
  uint8_t Reserved1[52];
  char ObjectType[32], LinkTargetUUID[32];
  uint32_t ObjectID;
  uint8_t Reserved2[988];
};
static_assert(sizeof(IntelliTrackEvent) == 1176);
void Map(Fields f, IntelliTrackEvent& r);

struct GrainHeightDetection : NamedEventHead {
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  ZQ_MSG_OBJECT Objects[32];
  int32_t ObjectsNum;
  float Value;
  uint32_t EventType;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(GrainHeightDetection) == 26768);
void Map(Fields f, GrainHeightDetection& r);

struct SmartSoundDetect : EventHead {
  uint32_t ACK;
  int32_t GroupID;
  DateTime StartTime;
  uint32_t EventID;
  DateTimeEx UTC;
  double PTS;
  int32_t Type;  // 1 cry, 2 alarm, 3 gunshot, 4 explosion, 5 scream, 6 breaking glass
  int32_t alarmChannel;
  char Name[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SmartSoundDetect) == 2216);
void Map(Fields f, SmartSoundDetect& r);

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
void Map(Fields f, SmokingDetect& r);

struct ExperienceFeatureAbstract : EventHeaderBlock {
  struct FailedPicture {
    char BigName[64], BigID[64];
    uint32_t ErrCode;
    uint8_t Reserved[252];
  };
  struct SucceededPicture {
    char BigID[64];
    uint8_t Reserved[256];
  };
  char GroupID[64];
  uint32_t Progress, Token, SucceedCnt, FailedCnt;
  int32_t FailedPicDetailsNum;
  FailedPicture* FailedPicDetails;  // owned, as the next
  SucceededPicture* SuccessPicDetails;
  int32_t SuccessPicDetailsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ExperienceFeatureAbstract) == 2232);
void Map(Fields f, ExperienceFeatureAbstract& r);

struct GasTankDetection {
  int32_t Channel, Action;
  char Name[128], Class[128];
  int32_t RuleID, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t UTCMS, EventID;
  VideoObjectFull Object;  // that of the whole event, or the first of the list
  VideoObjectFull Objects[100];
  int32_t ObjectsNum, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t Count;
  int32_t Level;  // 0 to 2, -1 unknown
  uint32_t PresetID;
  char PresetName[64];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(GasTankDetection) == 287120);
void Map(Fields f, GasTankDetection& r);

struct WorkSuitFeatures {
  char GroupID[64];
  uint32_t Process, Token, SucceedCnt, FailedCnt;
  int32_t FailedSourceFileNamesNum, FailedSourceUIDNum;
  char FailedSourceFileNames[200][64], FailedSourceUID[200][64];
  uint8_t Reserved1[4];
  int32_t ErrcodesNum, Errcodes[200];  // 1 to 5, 0 unknown
  uint8_t Reserved2[1024];
};
static_assert(sizeof(WorkSuitFeatures) == 27520);
struct WorkSuitFeatureAbstract {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t InfosNum;
  WorkSuitFeatures Infos[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(WorkSuitFeatureAbstract) == 551480);
void Map(Fields f, WorkSuitFeatureAbstract& r);

struct HighTossDetection {
  int32_t Index, Action;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t EventID;
  int32_t ObjectsNum;
  struct Thing {
    uint32_t ObjectID;
    int32_t Action;  // of ObjectActionNames
    Rect BoundingBox;
    uint32_t Confidence;
    int32_t ObjectType;  // of ObjectTypeNames
    uint8_t Reserved[2048];
  } Objects[50];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(HighTossDetection) == 105088);
void Map(Fields f, HighTossDetection& r);

struct PhoneCallDetect {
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
using ZQ_ALARM_PHONECALL_DETECT = PhoneCallDetect;
static_assert(sizeof(PhoneCallDetect) == 1464);
void Map(Fields f, PhoneCallDetect& r);

struct AbnPostDetection {
  int32_t Index, Action;
  uint32_t EventID;
  DateTimeEx UTC;
  uint32_t UTCMS;
  double PTS;
};
static_assert(sizeof(AbnPostDetection) == 64);
void Map(Fields f, AbnPostDetection& r);

struct RunDetection {
  int32_t Index, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Class;
  uint32_t EventID, PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(RunDetection) == 2280);
void Map(Fields f, RunDetection& r);

}  // namespace Quorin::Stream
