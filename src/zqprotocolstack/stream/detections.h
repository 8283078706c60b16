// What video and audio analysis detects: crossed lines, left things, faces, movement, crowds, faults of the picture.
#pragma once
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct CrossLineDetection : SizedEventHead {
  int32_t Action;
  int32_t Direction;  // 1 left to right, 2 right to left, 3 any
  uint32_t Count;
  int32_t Level;
  Given32 HasObject;
  ZQ_MSG_OBJECT Object;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[100];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char PresetName[64];
  uint32_t PresetID;
};
static_assert(sizeof(CrossLineDetection) == 75952);

struct CrossRegionDetection : SizedEventHead {
  int32_t Action;
  int32_t Direction;     // 1 enter, 2 leave, 3 appear, 4 disappear
  int32_t RegionAction;  // 1 inside, 2 cross, 3 appear, 4 disappear
  uint32_t Count;
  int32_t Level;
  char Name[128];
  Given32 HasObject;
  ZQ_MSG_OBJECT Object;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[100];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Mac[32];
  int32_t VehicleCount;
  uint32_t PresetID;
  char PresetName[64];
  uint8_t Reserved3[952];
};
static_assert(sizeof(CrossRegionDetection) == 77072);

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

struct FaceDetection : SizedEventHead {
  int32_t Action, FacesNum;
  struct Face {
    int32_t Angle[3];  // 999 each when it was not sent
    int32_t AngleRange[3][2];
    uint8_t Reserved[256];
  } Faces[10];
  uint32_t PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(FaceDetection) == 4056);

struct VideoAbnormalDetection : SizedEventHead {
  int32_t Action;
  int32_t Type;  // of VideoAbnormalNames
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

struct MoveDetection : StreamEventHead {
  uint32_t Count;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(MoveDetection) == 2152);
using RioterDetection = MoveDetection;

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

struct CrossFenceDetection : StreamEventHead {
  int32_t Direction;  // 1 left to right, 2 right to left, 3 any
  uint32_t Count;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(CrossFenceDetection) == 2152);

struct ParkingDetection : StreamEventHead {
  uint32_t Count;
  char CustomParkNo[64];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[880];
};
static_assert(sizeof(ParkingDetection) == 1088);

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

struct CoveringDetection : EventHeaderBlock {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t EventID;
  int32_t EventType;  // 1 real, 2 alarm
  char ObjectType[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(CoveringDetection) == 2328);

struct CrossRegionInfo : EventHeaderBlock {
  int32_t ChnType;
  char Name[32];
  DateTime TrackTime, StartTime, EndTime;
  char LinkTargetUUID[64];
  struct Crossing {
    int32_t ObjectType;  // 0 unknown, 1 human, 2 vehicle, 3 non motor, 4 animal
    DateTime ObjectTime;
    char ObjectUUID[64];
    uint8_t Reserved[252];
  } ObjectInfo[128];
  int32_t ObjectInfoNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(CrossRegionInfo) == 46336);

struct ManNumberAbnormal : EventHeaderBlock {
  int32_t Type;  // one more than the number sent
  struct User {
    char UserID[32], UserName[32];
    uint8_t Reserved[1024];
  };
  User* UserInfoList;  // owned
  int32_t UserInfoListNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(ManNumberAbnormal) == 2136);

struct AudioAbnormalDetection {
  uint32_t dwSize;
  Bool HasStopped;  // on only when it stops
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
  Bool HasStopped;  // on only when it stops
  int32_t Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Type;  // 1 audio cry, 2 audio alarm, 3 audio gunshot, 4 audio explosion, 5 audio scream, 6 audio crashing
                 // glass
  uint8_t Reserved3[512];
};
static_assert(sizeof(AudioMutation) == 1592);

struct REIDClusterState : EventHeaderBlock {
  int32_t ClusterState, ClusterDate, ClusterType;
  DateTimeMs DealTime;
  uint8_t Reserved1[8];
  int32_t ClusterMessage, RecordID;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(REIDClusterState) == 2176);

}  // namespace Quorin::Stream
