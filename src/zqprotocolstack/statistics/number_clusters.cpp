#include "zqprotocolstack/statistics/number_clusters.h"

#include <cstring>

namespace Quorin {

static void Map(Fields f, NET_CLUSTER_AREA_INFO& r) {
  f("AreaID", r.AreaID);
  f("Channels", r.Channels, r.ChannelsNum);
  f("AreaName", r.AreaName);
}

static void Map(Fields f, NET_CLUSTER_BATCH_RULE& r) {
  f("AppearTimes", r.AppearTimes);
  f("AppearInterval", r.AppearInterval);
}

static void Map(Fields f, NET_CLUSTER_BUSINESS_HOUR& r) {
  f("BusinessStart", r.BusinessStart);
  f("BusinessEnd", r.BusinessEnd);
  f("BusinessStartMinute", r.BusinessStartMinute);
  f("BusinessEndMinute", r.BusinessEndMinute);
}

static void Map(Fields f, NET_CLUSTER_GRANULARITY_INFO& r) {
  f("Granularity", r.Granularity, Names(",Minute,Hour").omitUnnamed());
  f("Cycle", r.Cycle);
}

static void Map(Fields f, NET_CLUSTER_CHANNEL_RULE& r) {
  f("ChannelID", r.ChannelID);
  f("ClusterRule", r.ClusterRule);
  f("BatchRule", r.BatchRule);
}

static void Map(Fields f, NET_CLUSTER_FILTER& r) { f("ChannelRules", r.ChannelRules, r.ChannelRulesNum); }

static void Map(Fields f, NET_CLUSTER_LOCAL& r) { f("Enable", r.Enable); }

static void Map(Fields f, NET_CLUSTER_DUPLICATE_TIME& r) {
  f("DuplicateStartHour", r.DuplicateStartHour);
  f("DuplicateEndHour", r.DuplicateEndHour);
  f("DuplicateStartMinute", r.DuplicateStartMinute);
  f("DuplicateEndMinute", r.DuplicateEndMinute);
}

void Map(Fields f, NET_IN_SET_CLUSTER_RULE& r) {
  const auto is = [&](const char* type) { return !std::strncmp(r.RuleType, type, sizeof r.RuleType); };
  f("RuleType", r.RuleType);
  if (is("AreaInfo")) f("AreaInfo", r.AreaInfo, r.AreaInfoNum);
  if (is("BatchRule")) f("BatchRule", r.BatchRule);
  if (is("BusinessHour") || is("DuplicateTime")) {
    f("BusinessHour", r.BusinessHour);
    f("DuplicateTime", r.DuplicateTime, r.DuplicateTimeNum);
  }
  if (is("GranularityInfo")) f("GranularityInfo", r.GranularityInfo);
  if (is("Filter")) f("Filter", r.Filter);
  if (is("Local")) f("Local", r.Local);
  f("Channel", r.Channel, r.HasChannel);
}

void Map(Fields f, NET_OUT_SET_CLUSTER_RULE& r) { f("State", r.State); }

void Map(Fields f, NET_IN_GET_CLUSTER_RULE& r) {
  if (r.HasRuleType || r.HasFilter) f("RuleType", r.RuleType);
  if (r.HasFilter) f["Filter"]("Channels", r.Channels, r.ChannelsNum);
}

void Map(Fields f, NET_OUT_GET_CLUSTER_RULE& r) {
  f.callersArray("AreaInfo", r.AreaInfo, r.AreaInfoRoom, r.AreaInfoNum);
  f("BatchRule", r.BatchRule);
  f("BusinessHour", r.BusinessHour);
  f("GranularityInfo", r.GranularityInfo);
  f("Filter", r.Filter);
  f("Local", r.Local);
  f("DuplicateTime", r.DuplicateTime, r.DuplicateTimeNum);
}

static void Map(Fields f, NET_CLUSTER_INFO& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("TotalNum", r.TotalNum);
}

static void Map(Fields f, NET_CLUSTER_RESULT_DETAIL& r) {
  f("AreaName", r.AreaName);
  f("AreaID", r.AreaID);
  f("ClusterInfo", r.ClusterInfo, r.ClusterInfoNum);
}

static void Map(Fields f, NET_CLUSTER_INFO_EXTERN& r) { f("TotalBatchNum", r.TotalBatchNum); }

static void Map(Fields f, NET_CLUSTER_RESULT_DETAIL_EXTERN& r) { f("ClusterInfo", r.ClusterInfo, r.ClusterInfoNum); }

void Map(Fields f, NET_CLUSTER_RESULT_INFO& r) {
  const Fields info = f["Info"];
  info("RuleType", r.RuleType);
  info("Detail", r.Detail, r.DetailNum);
  info("Detail", r.DetailExtern, r.DetailExternNum);
  if (r.DetailExternNum > r.DetailNum) r.DetailExternNum = r.DetailNum;
  info("CustomerBatchTotal", r.CustomerBatchTotal);
  info("BatchNo", r.BatchNo);
  info("Total", r.Total);
  info("Index", r.Index);
}

void Map(Fields, NET_IN_ATTACH_CLUSTER_RESULT&) {}

void Map(Fields f, NET_IN_START_FIND_NUMBERSTAT_CLUSTER& r) {
  const Fields condition = f["Condition"];
  condition("Date", r.Date);
  condition("RuleType", r.RuleType);
  condition("AreaID", r.AreaID, r.AreaIDNum);
}

void Map(Fields f, NET_OUT_START_FIND_NUMBERSTAT_CLUSTER& r) {
  f("Token", r.Token);
  f("TotalCount", r.TotalCount);
}

void Map(Fields f, NET_IN_DO_FIND_NUMBERSTAT_CLUSTER& r) {
  f("Token", r.Token);
  f("BeginNumber", r.BeginNumber);
  f("Count", r.Count);
}

void Map(Fields f, NET_OUT_DO_FIND_NUMBERSTAT_CLUSTER& r) {
  f("RuleType", r.RuleType);
  f("Found", r.Found);
  f("BatchTotal", r.BatchTotal);
  f.preserve(r.InfoRoom);
  f.callersArray("Info", r.Info, r.InfoRoom < 50 ? r.InfoRoom : 50, r.InfoNum);
}

void Map(Fields f, NET_IN_STOP_FIND_NUMBERSTAT_CLUSTER& r) { f("Token", r.Token); }

void Map(Fields f, NET_IN_START_FIND_DETAIL_CLUSTER& r) {
  const Fields condition = f["Condition"];
  condition("ClusterDate", r.ClusterDate);
  condition("ProfileID", r.ProfileID, r.HasProfileID);
  condition("BatchID", r.BatchID);
  condition("StaffType", r.StaffType);
  if (r.AreadID != -1) condition("AreadID", r.AreadID);
  if (r.Channel != -1) condition("Channel", r.Channel);
  condition("PtzPresetId", r.PtzPresetId);
  condition("AreaIDEx", r.AreaIDEx, r.AreaIDExNum);
  if (r.HasRealUTC) {
    condition["StartRealUTC"].store(UtcDateTimeToSeconds(r.StartRealUTC));
    condition["EndRealUTC"].store(UtcDateTimeToSeconds(r.EndRealUTC));
  }
  if (r.HasUTC) {
    MapUtcSeconds(condition["StartUTC"], r.StartUTC);
    MapUtcSeconds(condition["EndUTC"], r.EndUTC);
  }
  f("Channel", r.RequestChannel, r.HasRequestChannel);
}

void Map(Fields f, NET_OUT_START_FIND_DETAIL_CLUSTER& r) {
  f("Token", r.Token);
  f("count", r.Count);
  MapTimeWithMs(f["ClusterInfo"]["ClusterBeginTime"], r.ClusterBeginTime);
  MapTimeWithMs(f["ClusterInfo"]["ClusterEndTime"], r.ClusterEndTime);
}

void Map(Fields f, NET_IN_DO_FIND_DETAIL_CLUSTER& r) {
  f("Token", r.Token);
  f("StartIndex", r.StartIndex);
  f("Count", r.Count);
}

static void Map(Fields f, NET_CLUSTER_DETAIL_RECORD_EX& r) {
  f["ObjectUUID"]("uuid", r.uuid);
  f("PtzPresetId", r.PtzPresetId);
  f("AreaIDEx", r.AreaIDEx);
  MapUtcSeconds(f["RealUTC"], r.RealUTC);
  MapUtcSeconds(f["UTC"], r.UTC);
  f("HumanAttributes", r.HumanAttributes);
  f("HumanAttributes", r.HumanAttributesEx);
}

static void Map(Fields f, NET_CLUSTER_DETAIL_RECORD& r) {
  f("RcNo", r.RcNo);
  f("TrackID", r.TrackID);
  f("ProfileID", r.ProfileID);
  f("Channel", r.Channel);
  f("Age", r.Age);
  f("Gender", r.Gender);
  f("StaffType", r.StaffType);
  MapTimeWithMs(f["EventTime"], r.EventTime);
  f("HumanState", r.HumanState);
  f("Emotion", r.Emotion);
  f("BatchID", r.BatchID);
  if (r.Extension) f.readInto(r.Extension, TypeOf<NET_CLUSTER_DETAIL_RECORD_EX>);
}

void Map(Fields f, NET_OUT_DO_FIND_DETAIL_CLUSTER& r) {
  for (const NET_CLUSTER_DETAIL_RECORD& detail : r.ClusterDetail) f.preserve(detail.Extension);
  f("found", r.Found);
  f("ClusterDetail", r.ClusterDetail, r.ClusterDetailNum);
}

void Map(Fields f, NET_IN_STOP_FIND_DETAIL_CLUSTER& r) { f("Token", r.Token); }

void Map(Fields f, NET_IN_GET_CLUSTER_STATE& r) {
  if (r.ClusterDate) f["Condition"]("ClusterDate", r.ClusterDate);
}

void Map(Fields f, NET_OUT_GET_CLUSTER_STATE& r) {
  f("ClusterState", r.ClusterState);
  MapTimeWithMs(f["DealTime"], r.DealTime);
  f("ClusterDate", r.ClusterDate);
  f("ClusterType", r.ClusterType);
  f("ClusterMessage", r.ClusterMessage);
  f("RecordID", r.RecordID);
}

void Map(Fields f, NET_IN_ADD_CLUSTER_STATE_TASK& r) {
  f("ClusterDate", r.ClusterDate);
  f("BeginDate", r.BeginDate);
  f("EndDate", r.EndDate);
  if (r.ClusterType) f("ClusterType", r.ClusterType);
  f("TaskType", r.TaskType);
}

static void Map(Fields f, NET_CLUSTER_STATE_TASK_INFO& r) {
  f("TaskID", r.TaskID);
  f("ClusterDate", r.ClusterDate);
  f("BeginDate", r.BeginDate);
  f("EndDate", r.EndDate);
  f("ClusterType", r.ClusterType);
  f("TaskType", r.TaskType);
}

void Map(Fields f, NET_OUT_FIND_CLUSTER_STATE_TASK& r) {
  f("TaskCount", r.TaskCount);
  f.preserve(r.TaskListNum);
  const CountOrNone room = {r.TaskListNum < r.TaskCount ? r.TaskListNum : r.TaskCount};
  f.callersArray("TaskList", r.TaskList, room, r.TaskListNum);
}

void Map(Fields f, NET_IN_REMOVE_CLUSTER_STATE_TASK& r) { f("TaskID", r.TaskID); }

void Map(Fields f, NET_OUT_REMOVE_CLUSTER_STATE_TASK& r) {
  f("TaskCount", r.TaskCount);
  f("ErrorMsg", r.ErrorMsg);
}

}  // namespace Quorin
