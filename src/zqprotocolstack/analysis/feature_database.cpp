#include "zqprotocolstack/analysis/feature_database.h"

namespace Quorin {

static void Map(Fields f, NET_FEATURE_DB_SHARD& r) { f("ShardID", r.ShardID); }

static void Map(Fields f, NET_FEATURE_DB_TASK_STATE& r) {
  f("RequestID", r.RequestID);
  f("RepositoryID", r.RepositoryID);
  if (f.has("RepositoryType")) f.inRange("RepositoryType", r.RepositoryType, 0, 3, -1);
  f("RepositoryInfo", r.RepositoryInfo, r.RepositoryInfoNum);
  f("State", r.State, ",Idle,DownLoading,Finish,Error");
  f("CurrentFeatureCount", r.CurrentFeatureCount);
  f("FailedFeatureCount", r.FailedFeatureCount);
  f.inRange("Code", r.Code, 1, 1, 0);
}

void Map(Fields f, NET_FEATURE_DB_TASK_STATES& r) { f("TaskStates", r.TaskStates, r.TaskStatesNum); }

static void Map(Fields f, NET_FEATURE_DB_TASK_INFO& r) {
  f("RequestID", r.RequestID);
  f("RepositoryID", r.RepositoryID);
  f("RepositoryType", r.RepositoryType);
  f("RepositoryInfo", r.RepositoryInfo, r.RepositoryInfoNum);
  f("Pfurl", r.Pfurl);
  f("FeatureType", r.FeatureType);
}

void Map(Fields f, NET_IN_FEATURE_DB_TASK_LIST& r) { f("FeaturelList", r.FeaturelList, r.FeaturelListNum); }

static void Map(Fields f, NET_FEATURE_DB_SHARD_LIST_INFO& r) {
  f("RepositoryID", r.RepositoryID);
  f("ShardID", r.ShardID, r.ShardIDNum);
  f("RepositoryType", r.RepositoryType);
}

void Map(Fields f, NET_IN_FEATURE_DB_SHARD_LIST& r) { f("FeaturelList", r.FeaturelList, r.FeaturelListNum); }

static void Map(Fields f, NET_FEATURE_DB_FEATURE_INFO& r) {
  f("RepositoryID", r.RepositoryID);
  f("FeatureID", r.FeatureID);
  f("RepositoryType", r.RepositoryType);
  f("ShardID", r.ShardID);
  f("CapTime", r.CapTime);
  f("ObjectSubType", r.ObjectSubType);
  f.orNull("Feature", r.Feature);
  f("AlgorithmVersion", r.AlgorithmVersion);
  f("Vendor", r.Vendor);
}

void Map(Fields f, NET_IN_FEATURE_DB_FEATURE_LIST& r) { f("FeaturelList", r.FeaturelList, r.FeaturelListNum); }

static void Map(Fields f, NET_FEATURE_DB_FEATURE_ID_INFO& r) {
  f("RepositoryID", r.RepositoryID);
  f("FeatureID", r.FeatureID);
  f("ShardID", r.ShardID);
}

void Map(Fields f, NET_IN_FEATURE_DB_FEATURE_ID_LIST& r) { f("FeaturelList", r.FeaturelList, r.FeaturelListNum); }

static void Map(Fields f, NET_FEATURE_DB_FEATURE_DATA& r) {
  f.orNull("FeatureData", r.FeatureData);
  f("AlgorithmVersion", r.AlgorithmVersion);
  f("Vendor", r.Vendor);
}

static void Map(Fields f, NET_FEATURE_DB_RETRIEVAL_MESSAGE& r) {
  f("RequestID", r.RequestID);
  f("FeatureDataInfo", r.FeatureDataInfo, r.FeatureDataInfoNum);
}

void Map(Fields f, NET_IN_FEATURE_DB_RETRIEVAL& r) {
  const Fields list = f["FeaturelList"];
  list("RetrievalMessages", r.RetrievalMessages, r.RetrievalMessagesNum);
  list("RepositoryID", r.RepositoryID, r.RepositoryIDNum);
  list("Threshold", r.Threshold);
  list("StartTime", r.StartTime);
  list("EndTime", r.EndTime);
  list("TopN", r.TopN);
  list("ObjectSubType", r.ObjectSubType);
  list("MultiMergeResult", r.MultiMergeResult);
}

static void Map(Fields f, NET_FEATURE_DB_RETRIEVAL_SINGLE_RESULT& r) {
  f("FeatureID", r.FeatureID);
  f("RepositoryID", r.RepositoryID);
  f("Similarity", r.Similarity);
  f("CapTime", r.CapTime);
}

static void Map(Fields f, NET_FEATURE_DB_PROCESS_INFO& r) {
  f("RepositoryID", r.RepositoryID);
  f("Total", r.Total);
}

static void Map(Fields f, NET_FEATURE_DB_RETRIEVAL_RESULT& r) {
  f("RequestID", r.RequestID);
  f("ReturnCode", r.ReturnCode);
  f("ErrorCode", r.ErrorCode);
  f("RetrievalSingleResults", r.RetrievalSingleResults, r.RetrievalSingleResultsNum);
  f("ProcessInfo", r.ProcessInfo, r.ProcessInfoNum);
}

void Map(Fields f, NET_OUT_FEATURE_DB_RETRIEVAL& r) { f("results", r.results, r.resultsNum); }

}  // namespace Quorin
