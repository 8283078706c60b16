// Alarms about objects and people in the picture, such as objects that move, stay, are left behind or are taken away.
// Also "YurnCustom", "DevStay", "REIDClusterState" and "WideViewRegion".
#pragma once
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct LeftDetection : SizedEventHead {
  int32_t Action;
  uint32_t Count;
  int32_t Level;
  uint16_t PresetID;
  char PresetName[64];
  uint8_t Reserved1[2];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(LeftDetection) == 1200);
using TakenAwayDetection = LeftDetection;

struct MoveDetection : StreamEventHead {
  uint32_t Count;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(MoveDetection) == 2152);

struct WanderDetection : StreamEventHead {
  uint32_t Count;
  int32_t Level;
  uint16_t PresetID;
  char PresetName[64];
  uint8_t Reserved1[2];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1984];
};
static_assert(sizeof(WanderDetection) == 2160);

struct ParkingDetection : StreamEventHead {
  uint32_t Count;
  char CustomParkNo[64];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[880];
};
static_assert(sizeof(ParkingDetection) == 1088);

struct REIDClusterState : EventHeaderBlock {
  int32_t ClusterState, ClusterDate, ClusterType;
  DateTimeMs DealTime;
  uint8_t Reserved1[8];
  int32_t ClusterMessage, RecordID;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(REIDClusterState) == 2176);

struct CoveringDetection : EventHeaderBlock {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t EventID;
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  char ObjectType[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(CoveringDetection) == 2328);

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

struct DevStay {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DevStay) == 1032);

struct WideViewRegion {
  uint32_t dwSize;
  int32_t Action;
};
static_assert(sizeof(WideViewRegion) == 8);

struct StayDetection {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  int32_t Index;
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t Count;
  int32_t PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1528];
};
static_assert(sizeof(StayDetection) == 1648);

struct YurnCustom {  // the alarms "YurnCustom" and "YurnCustomOnce"
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t SourceIndex;  // -1 if missing
  uint8_t Reserved1[4];
  char AppName[128], AppVersion[64];
  uint8_t Reserved2[1024];
  char CustomData[4096];
  double PTS;
  uint8_t Reserved3[2040];
};
static_assert(sizeof(YurnCustom) == 7544);

struct IntelliTrackEvent : IndexActionTimeHead {
  uint32_t UTCMS, EventID, TrackStatus;
  int32_t Position[3];
  uint8_t Reserved1[52];
  char ObjectType[32], LinkTargetUUID[32];
  uint32_t ObjectID;
  uint8_t Reserved2[988];
};
static_assert(sizeof(IntelliTrackEvent) == 1176);

struct HumanTrait : NamedEventHead {
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup, StaffType;
  uint32_t AreaIDEx;
  char uuid[48];
  uint32_t PtzPresetId, ObjectID;
  int64_t UniqueID;
  struct FaceAttributesEx FaceAttributes;  // in this record, a missing Angle reads as 0
  struct HumanAttributesFull HumanAttributes;
  struct HumanAttributesEx HumanAttributesEx;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HumanTrait) == 3864);

}  // namespace Quorin::Stream
