// Alarms about people at work, for example about absence from their posts, patrols, working hours and requests for
// leave. Also "UWOperateInfo".
#pragma once
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct LeaveDetection : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(LeaveDetection) == 2132);

struct GuardDetect {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint8_t Reserved[4];
  int32_t IDNum, ID[64];
  DateTime UTC;
};
static_assert(sizeof(GuardDetect) == 296);

struct GuardInfoUpdate {
  uint32_t dwSize;
  int32_t Type;  // 1 on guard, 2 off guard
  int32_t IDNum, ID[64];
  DateTime UTC;
};
static_assert(sizeof(GuardInfoUpdate) == 292);

struct PatrolStatus {
  DateTimeEx UTC;
  int32_t Status;  // 1 start, 2 end, 3 fail
  uint8_t Reserved[512];
};
static_assert(sizeof(PatrolStatus) == 552);

struct AbnPostDetection {
  int32_t Index, Action;
  uint32_t EventID;
  DateTimeEx UTC;
  uint32_t UTCMS;
  double PTS;
};
static_assert(sizeof(AbnPostDetection) == 64);

struct SecurityInspectorOverTimeOnDuty : IndexActionTimeHead {
  char UserName[128];
  uint8_t Reserved[1024];
};
using SecurityInspectorNotConfirmPackage = SecurityInspectorOverTimeOnDuty;
static_assert(sizeof(SecurityInspectorOverTimeOnDuty) == 1196);

struct ReqWorkTimeCalc : EventHeaderBlock {
  char UserID[32], UserName[128];
  int32_t Type;  // -1 if missing
  float OverTime;
  DateTime CurrentTime, WorkStartTime;
  uint8_t Reserved[976];
};
static_assert(sizeof(ReqWorkTimeCalc) == 2300);

struct PersonPeccancy : EventHeaderBlock {
  uint8_t Reserved[1020];
};
using WorkCheck = PersonPeccancy;
static_assert(sizeof(PersonPeccancy) == 2128);

struct UWOperateInfo : EventHeaderBlock {
  int32_t ResultCode;  // -1 if missing
  char Message[128], AdminID[64], StaffID[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(UWOperateInfo) == 2392);

struct RequestingLeave : EventHeaderBlock {
  int32_t Type;
  char UserID[32], UserName[128];
  DateTime StartTime, EndTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RequestingLeave) == 2344);

struct PatrolTaskFailure : EventHeaderBlock {
  int32_t PresetNo;
  char Name[128], Error[32], TaskID[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(PatrolTaskFailure) == 2360);

struct ManLeavingDetection {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  uint8_t Reserved1[4];
  DateTimeEx UTC;
  uint32_t EventID, PresetID, AreaID;
  int32_t DetectType;
  uint32_t PrevNumber, CurrentNumber;
  int32_t ManListNum;
  uint8_t Reserved2[4];
  CountedMan ManList[10];
  char SourceID[32];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(ManLeavingDetection) == 2952);

}  // namespace Quorin::Stream
