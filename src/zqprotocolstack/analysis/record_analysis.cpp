#include "zqprotocolstack/analysis/record_analysis.h"

#include <algorithm>

#include "Mapping/registry.h"
#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "config/rules/rule.h"
#include "zqprotocolstack/events/event.h"

namespace Quorin {

static constexpr Names StateNames =
    ",WaitDownload,Downloading,WaitAnalyse,Analysing,FinishAnalyse,DownloadFailed,Cancelled,NotEnoughAnalyser,"
    "AnalyserError,PauseDownload,PauseAnalyse";

static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_FACE_ANALYSIS_CONFIG& r) {
  f("similarity", r.similarity);
  f("groupID", r.groupID, r.groupIDCount);
}
static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_RULE& r) {
  f("Type", r.type, f.reading() ? ",FaceAnalysis" : ",FaceAnalysis,FaceAttribute");
  if (f.writing()) f["config"].create();
  if (r.type == 1) Map(f["config"], r.config);
  else if (f.reading()) LOG(LogError, "The rule type(%d) is invalid.", r.type);
}

void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_INFO& r) {
  f("taskID", r.taskID);
  f("name", r.name);
  f("path", r.path);
  f("needSave", r.needSave);
  f("localPath", r.localPath);
  f("state", r.state, StateNames);
  f("startTime", r.startTime);
  f("finishTime", r.finishTime);
  f("progress", r.progress);
  f("rule", r.rules, r.ruleCount);
}
void CopyRecordSecondaryAnalyseTaskInfo(const NET_RECORD_SECONDARY_ANALYSE_TASK_INFO* source,
                                        NET_RECORD_SECONDARY_ANALYSE_TASK_INFO* destination) {
  const NET_RECORD_SECONDARY_ANALYSE_TASK_INFO own = *destination;
  *destination = *source;
  for (int i = 0; i < 8; ++i) {
    NET_RECORD_SECONDARY_ANALYSE_RULE& rule = destination->rules[i];
    rule.config = own.rules[i].config;
    if (rule.type == 1 && rule.config && source->rules[i].config) *rule.config = *source->rules[i].config;
  }
}

template <class Count> static void MapTaskIDs(Fields f, uint32_t (&ids)[32], Count& count) {
  f("taskID", ids, count);
  if (!count) f["taskID"][0].store(0);
}
void Map(Fields f, NET_IN_RECORD_SECONDARY_ANALYSE_START_FIND& r) {
  MapTaskIDs(f["condition"], r.taskIDs, r.taskIDCount);
}
bool CReqRecordSecondaryAnalyseDoFindTask::ParseResult(const Json::Value& root) {
  const bool good = Request::ParseResult(root);
  m_stuOut.count = int32_t(std::min(uint32_t(m_stuOut.count), m_stuIn.Page.count));
  return good;
}

static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_STATE& r) {
  f("taskID", r.taskID);
  f("state", r.state, StateNames);
  f("name", r.name);
  f("progress", r.progress);
}
void Map(Fields f, NET_OUT_RECORD_SECONDARY_ANALYSE_TASK_STATE& r) { f("list", r.list, r.count); }

void Map(Fields f, NET_IN_RECORD_SECONDARY_ANALYSE_ATTACH_RESULT_STATE& r) {
  const Fields filter = f["filter"];
  MapTaskIDs(filter, r.taskIDs, r.taskIDCount);
  filter("Events", r.events, r.eventCount, ",All,FaceDetection,FaceRecognition");
  filter("NeedData", r.needData);
}
void Map(Fields f, DetachRecordAnalyseResult& r) {
  f("proc", r.proc);
  Map(f, r.filter);
}

static uint32_t EventTypeOf(int32_t code) {
  switch (code) {
    case 2: return 26;
    case 3: return 279;
    case 5: return 533;
  }
  return 0;
}
static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_EVENT& r) {
  f("Code", r.code, ",All,FaceDetection,FaceRecognition,TrafficJunction,HumanTrait");
  const EventType* const type = EventTypes().find(EventTypeOf(r.code));
  r.structure = type ? f.allocateRecord(type->record.size) : nullptr;
  if (!r.structure) return;
  EventContext event;
  event.arena = f.context().arena;
  event.Common = {};
  const Fields data = f.with(event)["Data"];
  f["Action"].name(event.Action, AnyCase("Pulse,Start,Stop"));
  Map(data, event.Common);
  type->record.map(data, r.structure);
}
void Map(Fields f, NET_OUT_RECORD_SECONDARY_ANALYSE_RESULT& r) {
  f("taskID", r.taskID);
  f("Time", r.time);
  f("Events", r.events, r.eventCount);
}

static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_ITEM& r) {
  f("path", r.path);
  f("name", r.name);
  f("needSave", r.needSave);
  f("rule", r.rules, r.ruleCount);
}
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_LIST& r) { f("list", r.tasks, r.taskCount); }

static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_RESULT_LIST::Result& r) {
  f("taskID", r.taskID);
  f("localPath", r.localPath);
}
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_RESULT_LIST& r) { f("list", r.list, r.count); }

void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_ID_LIST& r) { MapTaskIDs(f, r.taskIDs, r.count); }
void PacketRecordSecondaryAnalyseTaskIdListB(Fields f, NET_RECORD_SECONDARY_ANALYSE_TASK_ID_LIST& r) {
  f("taskID", r.taskIDs, r.count);
}

static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_REQUEST_RULE& r) {
  f("class", r.ruleClass, RuleClassNames);
  f["type"].store(GetRuleTypeName(r.ruleType));
  f("objectTypes", r.objectTypes, r.objectTypeCount, ObjectTypeNames);
}
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_REQUEST& r) {
  f("check", r.check);
  f("channel", r.channel);
  f("name", r.name);
  f("sourceName", r.sourceName);
  f("rule", r.rules, r.ruleCount);
  f("startTime", r.startTime);
  f("endTime", r.endTime);
  f("videoPath", r.videoPath);
}

static void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_REPEAT_INFO& r) {
  f("objectType", r.objectType, ObjectTypeNames);
  f("startTime", r.startTime);
  f("endTime", r.endTime);
}
void Map(Fields f, NET_RECORD_SECONDARY_ANALYSE_REQUEST_RESULT& r) {
  f("taskID", r.taskID);
  f("errorCode", r.errorCode, -1);
  f("repeat", r.repeat, r.repeatCount);
}

}  // namespace Quorin
