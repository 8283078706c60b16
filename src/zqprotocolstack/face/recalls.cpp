#include "zqprotocolstack/face/recalls.h"

namespace Quorin {

void Map(Fields, NET_IN_ATTACH_RECALL_INFO&) {}

void Map(Fields f, NET_RECALL_INFO& r) {
  f("Code", r.Code);
  f("Message", r.Message);
}

void Map(Fields f, NET_IN_CHECK_RECALL_ALGORITHM_DATA& r) { f("UserIDList", r.szUserID, r.nUserIDNum); }

static void Map(Fields f, NET_FACE_FEATURE_DATA_INFO& r) {
  f("UserID", r.UserID);
  f("FaceDataMD5", r.FaceDataMD5, r.FaceDataMD5Count);
  f("AlgorithmEigenMD5", r.AlgorithmEigenMD5, r.AlgorithmEigenMD5Count);
  f("EigenValue", r.EigenValue, r.EigenValueCount);
  f("FeatureCompareResult", r.FeatureCompareResult, r.FeatureCompareResultCount);
}

void Map(Fields f, NET_OUT_CHECK_RECALL_ALGORITHM_DATA& r) {
  f("FaceFeatureDataList", r.FaceFeatureDataList, r.FaceFeatureDataListNum);
}

}  // namespace Quorin
