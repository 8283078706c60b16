// Notifications about recalls, and the face data that a device stores about users.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ATTACH_RECALL_INFO {
  uint32_t dwSize;
  uint8_t Reserved[20];
};
static_assert(sizeof(NET_IN_ATTACH_RECALL_INFO) == 24);
void Map(Fields f, NET_IN_ATTACH_RECALL_INFO& r);

struct NET_RECALL_INFO {
  char Code[32], Message[1024];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_RECALL_INFO) == 2080);
void Map(Fields f, NET_RECALL_INFO& r);

struct NET_IN_CHECK_RECALL_ALGORITHM_DATA {
  uint32_t dwSize;
  int32_t nUserIDNum;
  char szUserID[10][32];
};
static_assert(sizeof(NET_IN_CHECK_RECALL_ALGORITHM_DATA) == 328);
void Map(Fields f, NET_IN_CHECK_RECALL_ALGORITHM_DATA& r);

struct NET_FACE_FEATURE_DATA_INFO {
  char UserID[32];
  int32_t FaceDataMD5Count, AlgorithmEigenMD5Count, EigenValueCount, FeatureCompareResultCount;
  char FaceDataMD5[5][200], AlgorithmEigenMD5[5][200], EigenValue[5][2048];
  uint32_t FeatureCompareResult[5];
  uint8_t Reserved[256];
};

struct NET_OUT_CHECK_RECALL_ALGORITHM_DATA {
  uint32_t dwSize;
  int32_t FaceFeatureDataListNum;
  NET_FACE_FEATURE_DATA_INFO FaceFeatureDataList[10];
};
static_assert(sizeof(NET_OUT_CHECK_RECALL_ALGORITHM_DATA) == 125648);
void Map(Fields f, NET_OUT_CHECK_RECALL_ALGORITHM_DATA& r);

struct CAttachRecallInfo
    : Attach<"RecallInfo.attach", "client.notifyRecallInfo", One<"Info", NET_RECALL_INFO>, NET_IN_ATTACH_RECALL_INFO> {
};
struct CDetachRecallInfo : Detach<"RecallInfo.detach", One<"SID">> {};
struct CCheckRecallAlgorithmData : Request<"RecallInfo.checkAlgorithmData", NET_IN_CHECK_RECALL_ALGORITHM_DATA,
                                           NET_OUT_CHECK_RECALL_ALGORITHM_DATA> {};

}  // namespace Quorin
