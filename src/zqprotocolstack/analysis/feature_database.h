// A device's repositories of features, which are split into shards: the tasks that fill the repositories, lists of
// shards and features, and searches in them. The library has request classes only for the subscription to the state of
// the tasks; for the other records, applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_FEATURE_DB_SHARD {
  char ShardID[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_FEATURE_DB_SHARD) == 576);

struct NET_FEATURE_DB_TASK_STATE {
  char RequestID[64], RepositoryID[64];
  int32_t RepositoryType;  // 0 to 3; 0 if missing, -1 any other
  uint32_t RepositoryInfoNum;
  NET_FEATURE_DB_SHARD RepositoryInfo[32];
  int32_t State;  // 1 idle, 2 downloading, 3 finished, 4 failed
  int32_t CurrentFeatureCount, FailedFeatureCount;
  int32_t Code;  // 1 if the number in the JSON is 1, otherwise 0
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_FEATURE_DB_TASK_STATE) == 19096);

struct NET_FEATURE_DB_TASK_STATES {
  NET_FEATURE_DB_TASK_STATE TaskStates[32];
  uint32_t TaskStatesNum;
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_FEATURE_DB_TASK_STATES) == 613124);
void Map(Fields f, NET_FEATURE_DB_TASK_STATES& r);

struct NET_FEATURE_DB_TASK_INFO {
  char RequestID[64], RepositoryID[64];
  int32_t RepositoryType;
  uint32_t RepositoryInfoNum;
  NET_FEATURE_DB_SHARD RepositoryInfo[32];
  char Pfurl[256];
  int32_t FeatureType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_FEATURE_DB_TASK_INFO) == 19852);

struct NET_IN_FEATURE_DB_TASK_LIST {
  uint32_t dwSize;
  NET_FEATURE_DB_TASK_INFO FeaturelList[32];
  int32_t FeaturelListNum;
};
void Map(Fields f, NET_IN_FEATURE_DB_TASK_LIST& r);

struct NET_FEATURE_DB_SHARD_LIST_INFO {
  char RepositoryID[64], ShardID[32][64];
  uint32_t ShardIDNum;
  int32_t RepositoryType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_FEATURE_DB_SHARD_LIST_INFO) == 3144);

struct NET_IN_FEATURE_DB_SHARD_LIST {
  uint32_t dwSize;
  NET_FEATURE_DB_SHARD_LIST_INFO FeaturelList[32];
  int32_t FeaturelListNum;
};
void Map(Fields f, NET_IN_FEATURE_DB_SHARD_LIST& r);

struct NET_FEATURE_DB_FEATURE_INFO {
  char RepositoryID[64], FeatureID[64];
  int32_t RepositoryType;
  char ShardID[64];
  uint64_t CapTime;
  int32_t ObjectSubType;
  char* Feature;  // a null pointer is written as null
  uint32_t Reserved;
  char AlgorithmVersion[32];
  char Vendor[1060];
};
static_assert(sizeof(NET_FEATURE_DB_FEATURE_INFO) == 1320);

struct NET_IN_FEATURE_DB_FEATURE_LIST {
  uint32_t dwSize;
  int32_t FeaturelListNum;
  NET_FEATURE_DB_FEATURE_INFO FeaturelList[32];
};
void Map(Fields f, NET_IN_FEATURE_DB_FEATURE_LIST& r);

struct NET_FEATURE_DB_FEATURE_ID_INFO {
  char RepositoryID[64], FeatureID[64], ShardID[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_FEATURE_DB_FEATURE_ID_INFO) == 704);

struct NET_IN_FEATURE_DB_FEATURE_ID_LIST {
  uint32_t dwSize;
  int32_t FeaturelListNum;
  NET_FEATURE_DB_FEATURE_ID_INFO FeaturelList[32];
};
void Map(Fields f, NET_IN_FEATURE_DB_FEATURE_ID_LIST& r);

struct NET_FEATURE_DB_FEATURE_DATA {
  char* FeatureData;  // a null pointer is written as null
  uint32_t Reserved;
  char AlgorithmVersion[64];
  char Vendor[580];
};
static_assert(sizeof(NET_FEATURE_DB_FEATURE_DATA) == 656);

struct NET_FEATURE_DB_RETRIEVAL_MESSAGE {
  char RequestID[64];
  NET_FEATURE_DB_FEATURE_DATA FeatureDataInfo[32];
  uint32_t FeatureDataInfoNum;
  uint8_t Reserved[516];
};
static_assert(sizeof(NET_FEATURE_DB_RETRIEVAL_MESSAGE) == 21576);

struct NET_IN_FEATURE_DB_RETRIEVAL {
  uint32_t dwSize;
  NET_FEATURE_DB_RETRIEVAL_MESSAGE RetrievalMessages[32];
  uint32_t RetrievalMessagesNum;
  int32_t Threshold;
  char RepositoryID[2048][64];
  uint32_t RepositoryIDNum;
  uint32_t Reserved;
  uint32_t StartTime, EndTime;
  int32_t TopN, ObjectSubType, MultiMergeResult;
};
void Map(Fields f, NET_IN_FEATURE_DB_RETRIEVAL& r);

struct NET_FEATURE_DB_RETRIEVAL_SINGLE_RESULT {
  char FeatureID[64], RepositoryID[64];
  int32_t Similarity, CapTime;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_FEATURE_DB_RETRIEVAL_SINGLE_RESULT) == 648);

struct NET_FEATURE_DB_PROCESS_INFO {
  char RepositoryID[64];
  int32_t Total;
  uint8_t Reserved[508];
};
static_assert(sizeof(NET_FEATURE_DB_PROCESS_INFO) == 576);

struct NET_FEATURE_DB_RETRIEVAL_RESULT {
  char RequestID[64];
  int32_t ReturnCode, ErrorCode;
  uint8_t Reserved1[64];
  NET_FEATURE_DB_RETRIEVAL_SINGLE_RESULT RetrievalSingleResults[1000];
  uint32_t RetrievalSingleResultsNum, ProcessInfoNum;
  NET_FEATURE_DB_PROCESS_INFO ProcessInfo[32];
  uint8_t Reserved2[512];
};
static_assert(sizeof(NET_FEATURE_DB_RETRIEVAL_RESULT) == 667088);

struct NET_OUT_FEATURE_DB_RETRIEVAL {
  uint32_t dwSize;
  NET_FEATURE_DB_RETRIEVAL_RESULT results[32];
  uint32_t resultsNum;
};
void Map(Fields f, NET_OUT_FEATURE_DB_RETRIEVAL& r);

struct CReqAttachFeatureDBState
    : Attach<"featureDBManager.attachState", "client.notifyState", LargeRecord<NET_FEATURE_DB_TASK_STATES>> {};
struct CDetachReqFeatureDBState : Detach<"featureDBManager.detachState"> {};

}  // namespace Quorin
