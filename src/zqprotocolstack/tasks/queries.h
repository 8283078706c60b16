// Requests about a device's analysis tasks: what the device supports, which tasks it has, and their state.
#pragma once
#include "zqprotocolstack/records/analysis_task.h"
#include "zqprotocolstack/records/event_type.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_TASK_MANAGER_RULE_CAPS {
  int32_t Class;  // code of RuleClassNames
  uint32_t TypesNum;
  EventTypeCode Types[32];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_TASK_MANAGER_RULE_CAPS) == 392);
struct NET_TASK_MANAGER_RULE_LIMITS {
  uint32_t RuleMaxNumCount, SupportISDCount;
  int32_t RuleMaxNum[32];
  Bool SupportISD[32];
  char AlgorithmLibVersion[128];
  int32_t TotalRuleMaxNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_TASK_MANAGER_RULE_LIMITS) == 1416);
struct NET_OUT_ANALYSE_TASK_MANAGER_CAPS {
  uint32_t dwSize;
  uint32_t SourceTypeCount;
  int32_t SourceTypes[32];            // codes of DataSourceTypeNames
  int32_t RemoteStreamProtocols[32];  // codes of StreamProtocolNames
  uint32_t RemoteStreamProtocolCount;
  uint32_t RuleCount;
  NET_TASK_MANAGER_RULE_CAPS Rules[64];
  int32_t CompressionTypes[64];  // codes of VideoCompressionNames; 0 also any other
  uint32_t CompressionTypeCount;
  uint32_t RemotePictureFileProtocolCount;
  int32_t RemotePictureFileProtocols[32];       // 1 RabbitMQ
  NET_TASK_MANAGER_RULE_LIMITS RuleLimits[64];  // RuleLimits[i] belongs to Rules[i]
};
static_assert(sizeof(NET_OUT_ANALYSE_TASK_MANAGER_CAPS) == 116376);
void Map(Fields f, NET_OUT_ANALYSE_TASK_MANAGER_CAPS& r);
struct CReqAnalyseTaskManagerCaps
    : NeedsParams<"analyseTaskManager.getCaps", NoRecord, NET_OUT_ANALYSE_TASK_MANAGER_CAPS> {
  const NET_OUT_ANALYSE_TASK_MANAGER_CAPS* GetCaps() const { return &m_stuOut; }
};

struct NET_IN_ATTACH_ANALYSE_TASK_STATE {
  uint32_t dwSize;
  uint32_t TaskIDs[64];
  int32_t TaskIDCount;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_ATTACH_ANALYSE_TASK_STATE) == 280);
void Map(Fields f, NET_IN_ATTACH_ANALYSE_TASK_STATE& r);

struct NET_ANALYSE_TASK_STATE_INFO {
  uint32_t TaskID;
  int32_t State;  // 1 idle, 2 analysing, 3 waits for pictures, 4 finished, 5 error, 6 removed, 7 round done, 8 starting
  int32_t Code;   // 1 to 9; 1 also for any other number, and if missing
  uint8_t Reserved1[4];
  char TaskUserData[256];
  int32_t VideoAnalysisProcess;
  char Url[256];
  int32_t Class;       // code of RuleClassNames
  int32_t SourceType;  // code of DataSourceTypeNames, but 0 for those above 5
  int32_t ChipId;
  int32_t FileCount;
  NET_EMERGENCY_FILE_INFO* Files;
  uint8_t Reserved2[416];
};
static_assert(sizeof(NET_ANALYSE_TASK_STATE_INFO) == 976);
void Map(Fields f, NET_ANALYSE_TASK_STATE_INFO& r);
struct NET_OUT_ATTACH_ANALYSE_TASK_STATE {
  NET_ANALYSE_TASK_STATE_INFO States[64];
  uint32_t StateCount;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_ATTACH_ANALYSE_TASK_STATE) == 63496);
void Map(Fields f, NET_OUT_ATTACH_ANALYSE_TASK_STATE& r);

struct CReqAttachAnalyseTaskState : Attach<"analyseTaskManager.attachTaskState", "client.notifyTaskState",
                                           NET_OUT_ATTACH_ANALYSE_TASK_STATE, NET_IN_ATTACH_ANALYSE_TASK_STATE> {};
struct CReqDetachAnalyseTaskState : Detach<"analyseTaskManager.detachTaskState"> {};

struct NET_ANALYSE_REMOTE_STREAM : RemoteStreamSource {
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ANALYSE_REMOTE_STREAM) == 1512);
struct NET_ANALYSE_TASK_RULE_BRIEF : RuleIdentity {
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ANALYSE_TASK_RULE_BRIEF) == 1200);

struct NET_IN_QUERY_ANALYSE_TASK {
  uint32_t dwSize;
  int32_t TaskIDsNum;
  uint32_t TaskIDs[16];
};
static_assert(sizeof(NET_IN_QUERY_ANALYSE_TASK) == 72);
void Map(Fields f, NET_IN_QUERY_ANALYSE_TASK& r);
using NET_IN_QUERY_POLLING_TASK_LIST = NET_IN_QUERY_ANALYSE_TASK;

struct NET_ANALYSE_TASK_DETAIL {
  uint32_t TaskID;
  Bool IsStart;
  char TaskUserData[512], SourceType[32], TaskName[128];
  NET_ANALYSE_REMOTE_STREAM RemoteStream;
  NET_ANALYSE_TASK_RULE_BRIEF Rules[10];
  int32_t RulesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ANALYSE_TASK_DETAIL) == 15216);
struct NET_OUT_QUERY_ANALYSE_TASK {
  uint32_t dwSize;
  int32_t TasksNum;
  NET_ANALYSE_TASK_DETAIL Tasks[16];
};
static_assert(sizeof(NET_OUT_QUERY_ANALYSE_TASK) == 243464);
void Map(Fields f, NET_OUT_QUERY_ANALYSE_TASK& r);

// A rule of a polling task. Such a task analyses a list of sources.
struct NET_POLLING_TASK_RULE_INFO {
  char RuleType[32], SubRuleType[32], OpenCode[32];
  uint32_t RuleTypeCode;  // the code of the event type that RuleType names; 0 if unknown
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_POLLING_TASK_RULE_INFO) == 352);
struct NET_POLLING_TASK_INFO {
  uint32_t TaskID, Interval;
  int32_t LoopCount, ConcurrentNum;  // LoopCount: -1 if missing
  Bool IsStart;
  int32_t LoopProgress, ChannelProgress;
  int32_t ChannelNum;  // the number that the device sends; the count of ChannelList is ChannelListNum
  char TaskName[128];
  struct TimeSection TimeSection[8][6];
  int32_t TimeSectionNum[8];
  uint8_t Reserved1[1024];
  NET_POLLING_TASK_RULE_INFO RuleList[32];
  int32_t RuleListNum;
  int32_t ChannelListNum;
  uint32_t ChannelList[1024];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NET_POLLING_TASK_INFO) == 18952);
struct NET_OUT_QUERY_POLLING_TASK_LIST {
  uint32_t dwSize;
  NET_POLLING_TASK_INFO* pstuTasks;  // the caller's array, with `TasksMax` elements
  int32_t TasksNum, TasksMax;
};
static_assert(sizeof(NET_OUT_QUERY_POLLING_TASK_LIST) == 24);
void Map(Fields f, NET_OUT_QUERY_POLLING_TASK_LIST& r);

struct NET_IN_QUERY_POLLING_TASK_DETAIL {
  uint32_t dwSize, TaskID;
};
inline void Map(Fields f, NET_IN_QUERY_POLLING_TASK_DETAIL& r) { f("TaskID", r.TaskID); }
struct NET_POLLING_TASK_SOURCE_INFO {
  char UserData[64], SourceType[32], TaskUserData[64];
  NET_ANALYSE_REMOTE_STREAM RemoteStream;
  NET_ANALYSE_TASK_RULE_BRIEF Rules[10];
  int32_t RulesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_POLLING_TASK_SOURCE_INFO) == 14696);
struct NET_OUT_QUERY_POLLING_TASK_DETAIL {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  int32_t InfoListNum, InfoListMax;
  NET_POLLING_TASK_SOURCE_INFO* pstuInfoList;  // the caller's array, with `InfoListMax` elements
  uint32_t TaskID;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(NET_OUT_QUERY_POLLING_TASK_DETAIL) == 1040);
void Map(Fields f, NET_OUT_QUERY_POLLING_TASK_DETAIL& r);

struct CReqQueryAnalyseTask
    : NeedsParams<"analyseTaskManager.query", NET_IN_QUERY_ANALYSE_TASK, NET_OUT_QUERY_ANALYSE_TASK> {};
struct CReqQueryPollingTaskList : NeedsParams<"analyseTaskManager.queryPollingTaskList", NET_IN_QUERY_POLLING_TASK_LIST,
                                              NET_OUT_QUERY_POLLING_TASK_LIST> {};
struct CReqQueryPollingTaskDetail : NeedsParams<"analyseTaskManager.queryPollingTaskDetail",
                                                NET_IN_QUERY_POLLING_TASK_DETAIL, NET_OUT_QUERY_POLLING_TASK_DETAIL> {};

}  // namespace Quorin
