// Tasks in which a device downloads recordings and analyses them: searches for the tasks, subscriptions to their states
// and results, and records for further requests.
#pragma once
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

// ---- tasks ----
struct NET_RECORD_SECONDARY_ANALYSE_FACE_ANALYSIS_CONFIG {
  uint32_t similarity;
  uint32_t groupIDCount;
  char groupID[8][64];
  uint8_t Reserved[1024];
};
struct NET_RECORD_SECONDARY_ANALYSE_RULE {
  int32_t type;  // 1 face analysis, 2 face attributes; "FaceAttribute" reads as 0
  NET_RECORD_SECONDARY_ANALYSE_FACE_ANALYSIS_CONFIG* config;  // only for type 1; may be null
  uint8_t Reserved[512];
};

struct NET_RECORD_SECONDARY_ANALYSE_TASK_INFO {
  uint32_t taskID;
  char name[256], path[256];
  Bool needSave;
  char localPath[256];
  // 1 waits for download, 2 downloading, 3 waits for analysis, 4 analysing, 5 finished, 6 download failed, 7 cancelled,
  // 8 not enough analysers, 9 analyser failed, 10 download paused, 11 analysis paused
  int32_t state;
  DateTime startTime, finishTime;
  uint32_t progress;
  uint32_t ruleCount;
  NET_RECORD_SECONDARY_ANALYSE_RULE rules[8];
  uint8_t Reserved[1024];
};
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_INFO& r);
// Copies a task. The rules of the destination keep their own pointers `config`. If a rule has type 1 and the pointers
// of both sides are set, the record behind the pointer is copied, too.
void CopyRecordSecondaryAnalyseTaskInfo(const NET_RECORD_SECONDARY_ANALYSE_TASK_INFO* source,
                                        NET_RECORD_SECONDARY_ANALYSE_TASK_INFO* destination);

struct NET_IN_RECORD_SECONDARY_ANALYSE_START_FIND {
  uint32_t dwSize;
  uint32_t taskIDCount, taskIDs[32];  // without IDs, the list [0] is written
};
static_assert(sizeof(NET_IN_RECORD_SECONDARY_ANALYSE_START_FIND) == 136);
void Map(Fields f, NET_IN_RECORD_SECONDARY_ANALYSE_START_FIND& r);
struct NET_IN_RECORD_SECONDARY_ANALYSE_DO_FIND {
  uint32_t dwSize;
  uint32_t beginNumber, count;
};
using RecordAnalysePage = SearchPage<NET_IN_RECORD_SECONDARY_ANALYSE_DO_FIND, "token", "beginNumber", "count">;

struct NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_TASK_STATE {
  uint32_t dwSize;
  uint8_t Reserved[20];
};
inline void Map(Fields, NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_TASK_STATE&) {}

struct NET_RECORD_SECONDARY_ANALYSE_TASK_STATE {
  uint32_t taskID;
  int32_t state;  // the codes of NET_RECORD_SECONDARY_ANALYSE_TASK_INFO::state
  char name[128];
  uint32_t progress;
  uint8_t Reserved[516];
};
struct NET_OUT_RECORD_SECONDARY_ANALYSE_TASK_STATE {
  uint32_t count;
  uint8_t Reserved1[4];
  NET_RECORD_SECONDARY_ANALYSE_TASK_STATE list[32];
  uint8_t Reserved2[520];
};
void Map(Fields f, NET_OUT_RECORD_SECONDARY_ANALYSE_TASK_STATE& r);

struct CReqRecordSecondaryAnalyseFindTask
    : Request<"RecordSecondaryAnalyse.startFind", NET_IN_RECORD_SECONDARY_ANALYSE_START_FIND,
              StartedSearch<"token", "totalCount">> {};
struct CReqRecordSecondaryAnalyseDoFindTask : Request<"RecordSecondaryAnalyse.doFind", RecordAnalysePage,
                                                      List<"list", NET_RECORD_SECONDARY_ANALYSE_TASK_INFO>> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqRecordSecondaryAnalyseStopFindTask : Request<"RecordSecondaryAnalyse.stopFind", One<"token", uint32_t>> {};
struct CReqRecordSecondaryAnalyseAttachTaskState
    : Attach<"RecordSecondaryAnalyse.attachTaskState", "client.notifyRecordSecondaryAnalyseState",
             NET_OUT_RECORD_SECONDARY_ANALYSE_TASK_STATE, NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_TASK_STATE, Proc::Id> {
};
// The caller sets "proc" to the id of the request that subscribed.
struct CDetachSecondaryAnalyseTaskState : Detach<"RecordSecondaryAnalyse.detachTaskState", One<"proc", uint32_t>> {};

// ---- what the tasks find ----
struct NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_RESULT_STATE {
  uint32_t dwSize;
  int32_t taskIDCount;
  uint32_t taskIDs[32];            // without IDs, the list [0] is written
  int32_t eventCount, events[32];  // 1 all, 2 detected faces, 3 recognised faces
  Bool needData;
  uint8_t Reserved[16];
};
void Map(Fields f, NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_RESULT_STATE& r);
struct DetachRecordAnalyseResult {
  uint32_t proc;
  NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_RESULT_STATE filter;
};
void Map(Fields f, DetachRecordAnalyseResult& r);

struct NET_RECORD_SECONDARY_ANALYSE_EVENT {
  int32_t code;  // 1 all, 2 face detected, 3 face recognised, 4 traffic junction, 5 traits of a person
  // The record of the event type 26, 279 or 533 for the code 2, 3 or 5, otherwise null. Valid until the next
  // notification.
  void* structure;
  uint8_t Reserved[1024];
};
struct NET_OUT_RECORD_SECONDARY_ANALYSE_RESULT {
  uint32_t taskID;
  DateTime time;
  uint32_t eventCount;
  NET_RECORD_SECONDARY_ANALYSE_EVENT events[8];
  uint8_t Reserved[1032];
};
void Map(Fields f, NET_OUT_RECORD_SECONDARY_ANALYSE_RESULT& r);

struct CAttachRecordSecondaryAnalyseResultStateCallinfo
    : Attach<"RecordSecondaryAnalyse.attachResultState", "client.notifyRecordSecondaryAnalyseResult",
             One<"info", NET_OUT_RECORD_SECONDARY_ANALYSE_RESULT>, NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_RESULT_STATE,
             Proc::Id> {};
struct CDetachRecordSecondaryAnalyseResultState
    : Detach<"RecordSecondaryAnalyse.detachResultState", DetachRecordAnalyseResult> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_RECORD_SECONDARY_ANALYSE_TASK_ITEM {
  char path[256];
  int32_t ruleCount;
  NET_RECORD_SECONDARY_ANALYSE_RULE rules[8];
  char name[128];
  Bool needSave;
  uint8_t Reserved[1028];
};
struct NET_RECORD_SECONDARY_ANALYSE_TASK_LIST {
  uint32_t dwSize;
  int32_t taskCount;
  NET_RECORD_SECONDARY_ANALYSE_TASK_ITEM tasks[32];
};
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_LIST& r);

struct NET_RECORD_SECONDARY_ANALYSE_TASK_RESULT_LIST {
  uint32_t dwSize;
  uint32_t count;
  struct Result {
    uint32_t taskID;
    char localPath[256];
    uint8_t Reserved[1024];
  } list[32];
};
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_RESULT_LIST& r);

struct NET_RECORD_SECONDARY_ANALYSE_TASK_ID_LIST {
  uint32_t dwSize;
  uint32_t count, taskIDs[32];
};
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_ID_LIST& r);  // writes the list [0] if there are no IDs
// Writes the list of IDs, or nothing if there are no IDs.
void PacketRecordSecondaryAnalyseTaskIdListB(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_ID_LIST& r);

struct NET_RECORD_SECONDARY_ANALYSE_REQUEST_RULE {
  int32_t ruleClass;                         // code of RuleClassNames
  uint32_t ruleType;                         // code of an event type
  int32_t objectTypeCount, objectTypes[16];  // codes of ObjectTypeNames
  uint8_t Reserved[516];
};
struct NET_RECORD_SECONDARY_ANALYSE_REQUEST {
  uint32_t dwSize;
  Bool check;
  int32_t channel;
  char name[256], sourceName[256];
  CountOrNone ruleCount;
  NET_RECORD_SECONDARY_ANALYSE_REQUEST_RULE* rules;  // the caller's array, with `ruleCount` elements
  DateTime startTime, endTime;
  char videoPath[256];
};
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_REQUEST& r);

struct NET_RECORD_SECONDARY_ANALYSE_REPEAT_INFO {
  int32_t objectType;  // code of ObjectTypeNames
  DateTime startTime, endTime;
  uint8_t Reserved[512];
};
struct NET_RECORD_SECONDARY_ANALYSE_REQUEST_RESULT {
  uint32_t dwSize;
  uint32_t taskID;
  int32_t errorCode;  // -1 if missing
  uint32_t repeatCount;
  NET_RECORD_SECONDARY_ANALYSE_REPEAT_INFO repeat[16];
};
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_REQUEST_RESULT& r);

}  // namespace Quorin
