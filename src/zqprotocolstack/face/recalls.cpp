#include "zqprotocolstack/face/recalls.h"

#include "Json/value.h"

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

void Map(Fields f, NET_IN_ATTACH_CLASS_BRAND& r) { f("direction", r.direction); }

void Map(Fields, ClassBrandNotice&) {}
bool CAttachClassBrand::ReadNotice(const Json::Value& params) {
  m_arena.clear();
  const std::string text = Json::Write(params["DataInfo"]);
  m_stuNotice.pszDataInfo = m_arena.copy(text.c_str());
  m_stuNotice.nDataInfoLen = m_stuNotice.pszDataInfo ? int32_t(text.size() + 1) : 0;
  return m_stuNotice.pszDataInfo != nullptr;
}
bool PacketClassBrandDataInfo(const char* pszDataInfo, Json::Value& v) {
  Json::Value info;
  if (!pszDataInfo || !Json::Parse(pszDataInfo, info)) return false;
  v["DataInfo"] = info;
  return true;
}

}  // namespace Quorin
