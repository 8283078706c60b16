// A device counts the people in areas, and groups their appearances into clusters and batches. These requests are about
// the clusters, for example about their rules and results, and about the tasks that compute them.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_CLUSTER_AREA_INFO {
  int32_t AreaID, ChannelsNum, Channels[128];
  char AreaName[64];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_CLUSTER_AREA_INFO) == 840);

struct NET_CLUSTER_BATCH_RULE {
  int32_t AppearTimes, AppearInterval;
  uint8_t Reserved[256];
};

struct NET_CLUSTER_BUSINESS_HOUR {
  int32_t BusinessStart, BusinessEnd, BusinessStartMinute, BusinessEndMinute;
  uint8_t Reserved[248];
};

struct NET_CLUSTER_GRANULARITY_INFO {
  int32_t Granularity;  // 1 minute, 2 hour
  int32_t Cycle;
  uint8_t Reserved[256];
};

struct NET_CLUSTER_CHANNEL_RULE {
  int32_t ChannelID, ClusterRule, BatchRule;
  uint8_t Reserved[60];
};
static_assert(sizeof(NET_CLUSTER_CHANNEL_RULE) == 72);

struct NET_CLUSTER_FILTER {
  NET_CLUSTER_CHANNEL_RULE ChannelRules[256];
  int32_t ChannelRulesNum;
  uint8_t Reserved[252];
};

struct NET_CLUSTER_LOCAL {
  Bool Enable;
  uint8_t Reserved[60];
};

struct NET_CLUSTER_DUPLICATE_TIME {
  int32_t DuplicateStartHour, DuplicateEndHour, DuplicateStartMinute, DuplicateEndMinute;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_CLUSTER_DUPLICATE_TIME) == 80);

struct NET_IN_SET_CLUSTER_RULE {
  uint32_t dwSize;
  // The rule to write: "AreaInfo", "BatchRule", "GranularityInfo", "Filter" or "Local". "BusinessHour" and
  // "DuplicateTime" each stand for both of these members.
  char RuleType[32];
  NET_CLUSTER_AREA_INFO* AreaInfo;
  CountOrNone AreaInfoNum;
  NET_CLUSTER_BATCH_RULE BatchRule;
  NET_CLUSTER_BUSINESS_HOUR BusinessHour;
  NET_CLUSTER_GRANULARITY_INFO GranularityInfo;
  NET_CLUSTER_FILTER Filter;
  NET_CLUSTER_LOCAL Local;
  NET_CLUSTER_DUPLICATE_TIME DuplicateTime[24];
  int32_t DuplicateTimeNum, Channel;
  Given32 HasChannel;
};
static_assert(sizeof(NET_IN_SET_CLUSTER_RULE) == 21528);
void Map(Fields f, NET_IN_SET_CLUSTER_RULE& r);

struct NET_OUT_SET_CLUSTER_RULE {
  uint32_t dwSize;
  int32_t State;
};
static_assert(sizeof(NET_OUT_SET_CLUSTER_RULE) == 8);
void Map(Fields f, NET_OUT_SET_CLUSTER_RULE& r);

struct NET_IN_GET_CLUSTER_RULE {
  uint32_t dwSize;
  ExactGiven HasRuleType;  // if set, RuleType is sent
  char RuleType[32];
  int32_t Channels[128], ChannelsNum;
  uint8_t Reserved[60];
  ExactGiven HasFilter;  // if set, RuleType and Channels are sent
};
static_assert(sizeof(NET_IN_GET_CLUSTER_RULE) == 620);
void Map(Fields f, NET_IN_GET_CLUSTER_RULE& r);

struct NET_OUT_GET_CLUSTER_RULE {
  uint32_t dwSize;
  int32_t DuplicateTimeNum;
  NET_CLUSTER_DUPLICATE_TIME DuplicateTime[24];
  CountOrNone AreaInfoRoom;
  int32_t AreaInfoNum;
  NET_CLUSTER_AREA_INFO* AreaInfo;  // the caller's array, with `AreaInfoRoom` elements
  NET_CLUSTER_BATCH_RULE BatchRule;
  NET_CLUSTER_BUSINESS_HOUR BusinessHour;
  NET_CLUSTER_GRANULARITY_INFO GranularityInfo;
  NET_CLUSTER_FILTER Filter;
  NET_CLUSTER_LOCAL Local;
};
static_assert(sizeof(NET_OUT_GET_CLUSTER_RULE) == 21488);
void Map(Fields f, NET_OUT_GET_CLUSTER_RULE& r);

struct NET_CLUSTER_INFO {
  DateTime StartTime, EndTime;
  uint64_t TotalNum;
};

struct NET_CLUSTER_RESULT_DETAIL {
  char AreaName[64];
  int32_t AreaID;
  NET_CLUSTER_INFO ClusterInfo[300];
  int32_t ClusterInfoNum;
};
static_assert(sizeof(NET_CLUSTER_RESULT_DETAIL) == 16880);

struct NET_CLUSTER_INFO_EXTERN {
  int32_t TotalBatchNum;
  uint8_t Reserved[60];
};
static_assert(sizeof(NET_CLUSTER_INFO_EXTERN) == 64);

struct NET_CLUSTER_RESULT_DETAIL_EXTERN {
  NET_CLUSTER_INFO_EXTERN ClusterInfo[300];
  int32_t ClusterInfoNum;
  uint8_t Reserved[60];
};
static_assert(sizeof(NET_CLUSTER_RESULT_DETAIL_EXTERN) == 19264);

struct NET_CLUSTER_RESULT_INFO {
  char RuleType[64];
  NET_CLUSTER_RESULT_DETAIL Detail[50];
  int32_t DetailNum;
  uint64_t CustomerBatchTotal;
  int32_t BatchNo, Total, Index, DetailExternNum;
  NET_CLUSTER_RESULT_DETAIL_EXTERN* DetailExtern;  // DetailExtern[i] belongs to Detail[i]; may be null
  uint8_t Reserved[504];
};
static_assert(sizeof(NET_CLUSTER_RESULT_INFO) == 844608);
void Map(Fields f, NET_CLUSTER_RESULT_INFO& r);

struct NET_IN_ATTACH_CLUSTER_RESULT {
  uint32_t dwSize;
  uint8_t Reserved[20];
};
static_assert(sizeof(NET_IN_ATTACH_CLUSTER_RESULT) == 24);
void Map(Fields f, NET_IN_ATTACH_CLUSTER_RESULT& r);

struct NET_IN_START_FIND_NUMBERSTAT_CLUSTER {
  uint32_t dwSize;
  DateTime Date;
  char RuleType[32];
  int32_t AreaIDNum, AreaID[50];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_IN_START_FIND_NUMBERSTAT_CLUSTER) == 520);
void Map(Fields f, NET_IN_START_FIND_NUMBERSTAT_CLUSTER& r);

struct NET_OUT_START_FIND_NUMBERSTAT_CLUSTER {
  uint32_t dwSize;
  int32_t Token, TotalCount;
};
static_assert(sizeof(NET_OUT_START_FIND_NUMBERSTAT_CLUSTER) == 12);
void Map(Fields f, NET_OUT_START_FIND_NUMBERSTAT_CLUSTER& r);

struct NET_IN_DO_FIND_NUMBERSTAT_CLUSTER {
  uint32_t dwSize;
  int32_t Token, BeginNumber, Count;
};
static_assert(sizeof(NET_IN_DO_FIND_NUMBERSTAT_CLUSTER) == 16);
void Map(Fields f, NET_IN_DO_FIND_NUMBERSTAT_CLUSTER& r);

struct NET_OUT_DO_FIND_NUMBERSTAT_CLUSTER {
  uint32_t dwSize;
  char RuleType[64];
  int32_t Found;
  uint64_t BatchTotal;
  NET_CLUSTER_RESULT_DETAIL* Info;  // the caller's array, with `InfoRoom` elements; at most 50 are filled
  CountOrNone InfoRoom;
  int32_t InfoNum;
};
static_assert(sizeof(NET_OUT_DO_FIND_NUMBERSTAT_CLUSTER) == 96);
void Map(Fields f, NET_OUT_DO_FIND_NUMBERSTAT_CLUSTER& r);

struct NET_IN_STOP_FIND_NUMBERSTAT_CLUSTER {
  uint32_t dwSize;
  int32_t Token;
};
static_assert(sizeof(NET_IN_STOP_FIND_NUMBERSTAT_CLUSTER) == 8);
void Map(Fields f, NET_IN_STOP_FIND_NUMBERSTAT_CLUSTER& r);

struct NET_IN_START_FIND_DETAIL_CLUSTER {
  uint32_t dwSize;
  int32_t ClusterDate;
  Given32 HasProfileID;
  int32_t ProfileID, BatchID, StaffType;
  int32_t AreadID, Channel;  // -1 is not written
  int32_t PtzPresetId, AreaIDExNum, AreaIDEx[20];
  Given32 HasRealUTC;
  DateTime StartRealUTC, EndRealUTC;  // in UTC
  Given32 HasUTC;
  DateTime StartUTC, EndUTC;  // in local time
  uint8_t Reserved[48];
  int32_t RequestChannel;
  Given32 HasRequestChannel;
};
static_assert(sizeof(NET_IN_START_FIND_DETAIL_CLUSTER) == 280);
void Map(Fields f, NET_IN_START_FIND_DETAIL_CLUSTER& r);

struct NET_OUT_START_FIND_DETAIL_CLUSTER {
  uint32_t dwSize;
  int32_t Token, Count;
  DateTimeEx ClusterBeginTime, ClusterEndTime;
};
static_assert(sizeof(NET_OUT_START_FIND_DETAIL_CLUSTER) == 84);
void Map(Fields f, NET_OUT_START_FIND_DETAIL_CLUSTER& r);

struct NET_IN_DO_FIND_DETAIL_CLUSTER {
  uint32_t dwSize;
  int32_t Token;
  uint32_t StartIndex, Count;
};
static_assert(sizeof(NET_IN_DO_FIND_DETAIL_CLUSTER) == 16);
void Map(Fields f, NET_IN_DO_FIND_DETAIL_CLUSTER& r);

struct NET_CLUSTER_DETAIL_RECORD_EX {
  char uuid[48];
  int32_t PtzPresetId;
  uint32_t AreaIDEx;
  DateTime RealUTC, UTC;
  HumanAttributesFull HumanAttributes;
  struct HumanAttributesEx HumanAttributesEx;
};

struct NET_CLUSTER_DETAIL_RECORD {
  int64_t RcNo;
  char TrackID[40];
  int64_t ProfileID, Channel;
  int32_t Age, Gender, StaffType;
  DateTimeEx EventTime;
  int32_t HumanState;
  char Emotion[20];
  int64_t BatchID;
  NET_CLUSTER_DETAIL_RECORD_EX* Extension;  // the caller's record; may be null
  uint8_t Reserved[32];
};
static_assert(sizeof(NET_CLUSTER_DETAIL_RECORD) == 184);

struct NET_OUT_DO_FIND_DETAIL_CLUSTER {
  uint32_t dwSize, Found;
  int32_t ClusterDetailNum;
  NET_CLUSTER_DETAIL_RECORD ClusterDetail[1024];
};
static_assert(sizeof(NET_OUT_DO_FIND_DETAIL_CLUSTER) == 188432);
void Map(Fields f, NET_OUT_DO_FIND_DETAIL_CLUSTER& r);

struct NET_IN_STOP_FIND_DETAIL_CLUSTER {
  uint32_t dwSize;
  int32_t Token;
};
static_assert(sizeof(NET_IN_STOP_FIND_DETAIL_CLUSTER) == 8);
void Map(Fields f, NET_IN_STOP_FIND_DETAIL_CLUSTER& r);

struct NET_IN_GET_CLUSTER_STATE {
  uint32_t dwSize;
  int32_t ClusterDate;
};
static_assert(sizeof(NET_IN_GET_CLUSTER_STATE) == 8);
void Map(Fields f, NET_IN_GET_CLUSTER_STATE& r);

struct NET_OUT_GET_CLUSTER_STATE {
  uint32_t dwSize;
  int32_t ClusterState;
  DateTimeEx DealTime;
  int32_t ClusterDate, ClusterType, ClusterMessage, RecordID;
};
static_assert(sizeof(NET_OUT_GET_CLUSTER_STATE) == 60);
void Map(Fields f, NET_OUT_GET_CLUSTER_STATE& r);

struct NET_IN_ADD_CLUSTER_STATE_TASK {
  uint32_t dwSize;
  int32_t ClusterDate;
  DateTime BeginDate, EndDate;
  int32_t ClusterType, TaskType;
};
static_assert(sizeof(NET_IN_ADD_CLUSTER_STATE_TASK) == 64);
void Map(Fields f, NET_IN_ADD_CLUSTER_STATE_TASK& r);

struct NET_CLUSTER_STATE_TASK_INFO {
  int32_t TaskID, ClusterDate;
  DateTime BeginDate, EndDate;
  int32_t ClusterType, TaskType;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_CLUSTER_STATE_TASK_INFO) == 1080);

struct NET_OUT_FIND_CLUSTER_STATE_TASK {
  uint32_t dwSize;
  int32_t TaskCount;
  NET_CLUSTER_STATE_TASK_INFO* TaskList;  // the caller's array
  int32_t TaskListNum;                    // the caller sets the capacity of TaskList, a reply sets the count
};
static_assert(sizeof(NET_OUT_FIND_CLUSTER_STATE_TASK) == 24);
void Map(Fields f, NET_OUT_FIND_CLUSTER_STATE_TASK& r);

struct NET_IN_REMOVE_CLUSTER_STATE_TASK {
  uint32_t dwSize;
  int32_t TaskID;
};
static_assert(sizeof(NET_IN_REMOVE_CLUSTER_STATE_TASK) == 8);
void Map(Fields f, NET_IN_REMOVE_CLUSTER_STATE_TASK& r);

struct NET_OUT_REMOVE_CLUSTER_STATE_TASK {
  uint32_t dwSize;
  int32_t TaskCount;
  char ErrorMsg[256];
};
static_assert(sizeof(NET_OUT_REMOVE_CLUSTER_STATE_TASK) == 264);
void Map(Fields f, NET_OUT_REMOVE_CLUSTER_STATE_TASK& r);

struct CSetClusterRule
    : Request<"NumberStatCluster.setClusterRule", NET_IN_SET_CLUSTER_RULE, NET_OUT_SET_CLUSTER_RULE> {};
struct CReqGetClusterRule
    : Request<"NumberStatCluster.getClusterRule", NET_IN_GET_CLUSTER_RULE, NET_OUT_GET_CLUSTER_RULE> {};
struct CAttachClusterResult : Attach<"NumberStatCluster.attachClusterResult", "NumberStatCluster.notifyClusterResult",
                                     LargeRecord<NET_CLUSTER_RESULT_INFO>, NET_IN_ATTACH_CLUSTER_RESULT> {};
struct CDetachClusterResult : Detach<"NumberStatCluster.detachClusterResult"> {};

struct CStartFindNumberStatCluster : Request<"NumberStatCluster.startFind", NET_IN_START_FIND_NUMBERSTAT_CLUSTER,
                                             NET_OUT_START_FIND_NUMBERSTAT_CLUSTER> {};
struct CDoFindNumberStatCluster
    : Request<"NumberStatCluster.doFind", NET_IN_DO_FIND_NUMBERSTAT_CLUSTER, NET_OUT_DO_FIND_NUMBERSTAT_CLUSTER> {};
struct CStopFindNumberStatCluster : Request<"NumberStatCluster.stopFind", NET_IN_STOP_FIND_NUMBERSTAT_CLUSTER> {};
struct CStartFindDetailNumberStatCluster
    : Request<"NumberStatCluster.startFindDetail", NET_IN_START_FIND_DETAIL_CLUSTER,
              NET_OUT_START_FIND_DETAIL_CLUSTER> {};
struct CDoFindDetailNumberStatCluster
    : Request<"NumberStatCluster.doFindDetail", NET_IN_DO_FIND_DETAIL_CLUSTER, NET_OUT_DO_FIND_DETAIL_CLUSTER> {};
struct CStopFindDetailNumberStatCluster : Request<"NumberStatCluster.stopFindDetail", NET_IN_STOP_FIND_DETAIL_CLUSTER> {
};

// ---- the state of the clusters of a day, and the tasks that compute clusters ----
struct CGetClusterState
    : Request<"NumberStatCluster.getClusterState", NET_IN_GET_CLUSTER_STATE, NET_OUT_GET_CLUSTER_STATE> {};
struct CAddClusterStateTask : Request<"NumberStatCluster.addTask", NET_IN_ADD_CLUSTER_STATE_TASK> {};
struct CFindClusterStateTask : Request<"NumberStatCluster.findTask", NoRecord, NET_OUT_FIND_CLUSTER_STATE_TASK> {};
struct CRemoveClusterStateTask : ReadsRefusals<"NumberStatCluster.removeTask", NET_IN_REMOVE_CLUSTER_STATE_TASK,
                                               NET_OUT_REMOVE_CLUSTER_STATE_TASK> {};

}  // namespace Quorin
