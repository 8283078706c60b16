// How many faces a camera has seen, per hour, day, month or year. A search may count only people of one sex, and of
// certain ages.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_IN_START_FIND_FACE_FLOW_STAT {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  int32_t Granularity;  // 1 hours, 2 days, 3 months, 4 years
  int32_t Sex;          // 1 male, 2 female
  uint32_t Age[2];      // lowest and highest age
  uint8_t Reserved[1024];
  int32_t Channel;
  int32_t PresetIDNum, PresetID[512];
};
static_assert(sizeof(NET_IN_START_FIND_FACE_FLOW_STAT) == 3148);
void Map(Fields f, NET_IN_START_FIND_FACE_FLOW_STAT& r);

struct NET_FACE_FLOW_STAT_INFO {
  uint32_t Channel, PresetIDNum;
  int32_t PresetID[512];
  DateTime StartTime, EndTime;
  uint32_t RepeatCount, FaceDetectCount, FaceAnalysisCount;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_FACE_FLOW_STAT_INFO) == 2368);

struct NET_OUT_DO_FIND_FACE_FLOW_STAT {
  uint32_t dwSize;
  uint32_t infoNum;
  NET_FACE_FLOW_STAT_INFO info[64];
};
static_assert(sizeof(NET_OUT_DO_FIND_FACE_FLOW_STAT) == 151560);
void Map(Fields f, NET_OUT_DO_FIND_FACE_FLOW_STAT& r);

using NET_OUT_START_FIND_FACE_FLOW_STAT = SizedStartedSearch<>;
struct NET_IN_DO_FIND_FACE_FLOW_STAT {
  uint32_t dwSize;
  uint32_t token, beginNumber, count;
};
void Map(Fields f, NET_IN_DO_FIND_FACE_FLOW_STAT& r);

struct CReqGetFaceFlowStatCaps
    : NeedsNoResult<"FaceFlowStat.getCaps", NoRecord, One<"Caps", One<"Support", uint32_t>>> {};
struct CReqStartFindFaceFlowStat
    : NeedsNoResult<"FaceFlowStat.startFind", NET_IN_START_FIND_FACE_FLOW_STAT, NET_OUT_START_FIND_FACE_FLOW_STAT> {};
struct CReqDoFindFaceFlowStat
    : NeedsNoResult<"FaceFlowStat.doFind", NET_IN_DO_FIND_FACE_FLOW_STAT, NET_OUT_DO_FIND_FACE_FLOW_STAT> {};
struct CReqStopFindFaceFlowStat : Order<"FaceFlowStat.stopFind", One<"token", uint32_t>> {};

}  // namespace Quorin
