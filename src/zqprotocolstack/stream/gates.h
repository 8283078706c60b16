// Security gates, inspections, uploads of recordings, lights and lifts of buildings.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct ASGAlarm : ActionIndexTimeHead {
  int32_t AlarmType;  // the number of the bit that was sent, from 1
  uint8_t Reserved[1024];
};
static_assert(sizeof(ASGAlarm) == 1072);

struct ASGStay : ActionIndexTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(ASGStay) == 2128);
using ASGFollowing = ASGStay;
using ASGClimbOver = ASGStay;

struct ASGBreakDown : ActionIndexTimeHead {
  int32_t AlarmType;  // 0 to 3
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2036];
};
static_assert(sizeof(ASGBreakDown) == 2128);

struct ASGIntruded : ActionTimeHead {
  uint32_t ASGChannel;
  int32_t ASGRole;  // 1, 2, or 0 for unknown
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(ASGIntruded) == 2136);

struct ASGAntiPinch : ActionIndexTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(ASGAntiPinch) == 1068);

struct DrugExplosiveDetection {
  uint8_t Reserved[4];
  int32_t Index, Action;
  DateTimeEx UTC;
  char UserName[128];
  int32_t Grade;  // one more than the number sent, here and below
  struct Substance {
    char Name[128];
    uint32_t Concentration;
    uint8_t Reserved[892];
  } Objects[16];
  int32_t ObjectsNum;
};
static_assert(sizeof(DrugExplosiveDetection) == 16568);

struct LiquidDetection {
  uint8_t Reserved[4];
  int32_t Index, Action;
  DateTimeEx UTC;
  int32_t Grade;
  struct Liquid {
    int32_t Type, Grade;
    uint8_t Reserved[892];
  } Objects[16];
  int32_t ObjectsNum;
};
static_assert(sizeof(LiquidDetection) == 14456);

struct CourseRecordUpload : ActionTimeHead {
  Bool UploadResult;
  int32_t FilesNum;
  struct File {
    char FilePath[256];
    uint64_t FileTime, FileLength;
    int32_t Index, FileUploadProcess;
    int32_t Status;     // 1 to 3, 0 unknown, here and below
    int32_t ErrorCode;  // 0 to 6, -1 unknown
    uint8_t Reserved[1008];
  } Files[64];
  uint32_t Id;
  DateTime FileStartTime, FileEndTime;
  int32_t Status;
  uint32_t FileId;
  int32_t Channel;
  char CallID[64];
  int32_t RecordType;
  uint8_t Reserved[892];
};
static_assert(sizeof(CourseRecordUpload) == 84016);

struct ReqRecord : ActionIndexTimeHead {
  uint32_t EventID;
  int32_t CollectMode;  // one more than the number sent
  uint32_t Interval, Duration;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ReqRecord) == 1080);

struct ReqSnap : ActionIndexTimeHead {
  uint32_t EventID;
  int32_t CollectMode;  // one more than the number sent
  uint32_t Interval;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ReqSnap) == 1080);

struct SmartHomeGetAuthorized : ActionTimeHead {
  Bool IsTest;
  uint8_t Reserved[1020];
};
static_assert(sizeof(SmartHomeGetAuthorized) == 1064);

struct ReqSmartHomeSceneUpdate : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(ReqSmartHomeSceneUpdate) == 1064);

struct KeltoUserInformation : EventHeaderBlock {
  struct Parameter {
    char Name[128];
    float Value;
    uint8_t Reserved[512];
  } Paramter[6];
  int32_t ParamterNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(KeltoUserInformation) == 5996);

struct KeltoServiceAlarm : EventHeaderBlock {
  char ServiceAlarm[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(KeltoServiceAlarm) == 2260);

struct VellundLightingState {
  int32_t Stopped;  // 0 only when it starts
  int32_t Index;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(VellundLightingState) == 1068);

struct LiftState : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t CurFloor;
  int32_t Direction;  // -1 unknown, as the next
  int32_t Faults;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(LiftState) == 2144);

}  // namespace Quorin::Stream
