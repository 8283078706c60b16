#include "zqprotocolstack/tasks/queries.h"

#include <algorithm>

#include "Utils/log.h"
#include "config/media/encode.h"
#include "config/rules/class_names.h"
#include "zqprotocolstack/tasks/task.h"

namespace Quorin {

static void Map(Fields f, NET_TASK_MANAGER_RULE_CAPS& r) {
  f("Class", r.Class, RuleClassNames);
  f("Types", r.Types, r.TypesNum);
}
static void Map(Fields f, NET_TASK_MANAGER_RULE_LIMITS& r) {
  f("RuleMaxNum", r.RuleMaxNum, r.RuleMaxNumCount);
  f("SupportISD", r.SupportISD, r.SupportISDCount);
  f("TotalRuleMaxNum", r.TotalRuleMaxNum);
  f("AlgorithmLibVersion", r.AlgorithmLibVersion);
}
void Map(Fields f, NET_OUT_ANALYSE_TASK_MANAGER_CAPS& r) {
  const Fields caps = f["caps"];
  caps("SourceTypes", r.SourceTypes, r.SourceTypeCount, DataSourceTypeNames);
  int32_t* const end = r.SourceTypes + r.SourceTypeCount;
  if (std::find(r.SourceTypes, end, RemoteStream) != end)
    caps["RemoteStream"]("Protocols", r.RemoteStreamProtocols, r.RemoteStreamProtocolCount, StreamProtocolNames);
  if (std::find(r.SourceTypes, end, RemotePictureFile) != end)
    caps["RemotePictureFile"]("Protocols", r.RemotePictureFileProtocols, r.RemotePictureFileProtocolCount, ",RabbitMQ");
  caps("Rules", r.Rules, r.RuleCount);
  caps("Rules", r.RuleLimits, r.RuleCount);
  caps("CompressionTypes", r.CompressionTypes, r.CompressionTypeCount, VideoCompressionNames);
}

void Map(Fields f, NET_IN_ATTACH_ANALYSE_TASK_STATE& r) { f("TaskID", r.TaskIDs, r.TaskIDCount); }
void Map(Fields f, NET_ANALYSE_TASK_STATE_INFO& r) {
  f("TaskID", r.TaskID);
  f("State", r.State, ",Idle,Analysing,AnalysingWaitPush,Finish,Error,Removed,RoundFinish,Starting");
  f.inRange("Code", r.Code, 1, 9, 1);
  f("TaskUserData", r.TaskUserData);
  f("VideoAnalysisProcess", r.VideoAnalysisProcess);
  f("Url", r.Url);
  f("Class", r.Class, RuleClassNames);
  f("SourceType", r.SourceType, ",RemoteStream,PushPictureFile,RemoteVideoFile,RemotePictureFile,OffLineVideoFile");
  f("ChipId", r.ChipId);
  f("Files", r.Files, r.FileCount);
  r.FileCount = std::min(r.FileCount, 32);
}
void Map(Fields f, NET_OUT_ATTACH_ANALYSE_TASK_STATE& r) { f("States", r.States, r.StateCount); }

void Map(Fields f, NET_IN_QUERY_ANALYSE_TASK& r) { f.orEmptyList("TaskIDs", r.TaskIDs, r.TaskIDsNum); }

static void Map(Fields f, NET_ANALYSE_TASK_DETAIL& r) {
  f("TaskID", r.TaskID);
  f("IsStart", r.IsStart);
  f("TaskUserData", r.TaskUserData);
  f("SourceType", r.SourceType);
  f("TaskName", r.TaskName);
  f("RemoteStream", r.RemoteStream);
  f("Rules", r.Rules, r.RulesNum);
}
void Map(Fields f, NET_OUT_QUERY_ANALYSE_TASK& r) { f("Tasks", r.Tasks, r.TasksNum); }

static void Map(Fields f, NET_POLLING_TASK_RULE_INFO& r) {
  f("RuleType", r.RuleType);
  f("SubRuleType", r.SubRuleType);
  f("OpenCode", r.OpenCode);
  r.RuleTypeCode = EventTypeNameToCode(f["RuleType"].asText());
}
static void Map(Fields f, NET_POLLING_TASK_INFO& r) {
  f("TaskID", r.TaskID);
  f("Interval", r.Interval);
  f("LoopCount", r.LoopCount, -1);
  f("ConcurrentNum", r.ConcurrentNum);
  f("IsStart", r.IsStart);
  f("LoopProgress", r.LoopProgress);
  f("ChannelProgress", r.ChannelProgress);
  f("ChannelNum", r.ChannelNum);
  f("TaskName", r.TaskName);
  if (f.has("TimeSection"))
    for (int day = 0; day < 8; ++day) f["TimeSection"][day].list(r.TimeSection[day], r.TimeSectionNum[day]);
  f("RuleList", r.RuleList, r.RuleListNum);
  f("ChannelList", r.ChannelList, r.ChannelListNum);
}
void Map(Fields f, NET_OUT_QUERY_POLLING_TASK_LIST& r) {
  if (f.has("Tasks") && !r.pstuTasks) LOG(LogError, "Parse Tasks failed: the pstuTasks is NULL.");
  f.callersArray("Tasks", r.pstuTasks, r.TasksMax, r.TasksNum);
}

static void Map(Fields f, NET_POLLING_TASK_SOURCE_INFO& r) {
  f("UserData", r.UserData);
  f("SourceType", r.SourceType);
  f("TaskUserData", r.TaskUserData);
  f("RemoteStream", r.RemoteStream);
  f("Rules", r.Rules, r.RulesNum);
}
void Map(Fields f, NET_OUT_QUERY_POLLING_TASK_DETAIL& r) {
  const Fields task = f["Tasks"];
  task("TaskID", r.TaskID);
  if (task.has("InfoList") && !r.pstuInfoList) LOG(LogError, "Parse InfoList failed: the pstuInfoList is NULL.");
  task.callersArray("InfoList", r.pstuInfoList, r.InfoListMax, r.InfoListNum);
}

}  // namespace Quorin
