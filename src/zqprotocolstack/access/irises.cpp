#include "zqprotocolstack/access/irises.h"

#include <cstring>

#include "Mapping/binary.h"
#include "Utils/log.h"

namespace Quorin {

static void ReadBytes(Fields f, const char* key, void* bytes, int32_t capacity, int32_t& length) {
  length = 0;
  if (bytes && capacity > 0) std::memset(bytes, 0, size_t(capacity));
  if (!GetJsonBase64Binary(f[key], bytes, capacity, length)) LOG(LogInfo, "Failed to ParaseBase64Code in %s", key);
}

static void Map(Fields f, NET_IRIS_ENTRY& r) {
  f.preserve(r.nPhotoDataLen, r.pszPhotoData, r.pszEigenValue, r.nEigenValueLen);
  f("Type", r.nType);
  f.unlessEmpty("PhotoUrl", r.szPhotoUrl);
  if (f.reading()) {
    ReadBytes(f, "PhotoData", r.pszPhotoData, r.nPhotoDataLen, r.nPhotoDataRetLen);
    ReadBytes(f, "EigenValue", r.pszEigenValue, r.nEigenValueLen, r.nEigenValueRetLen);
    return;
  }
  if (r.pszPhotoData) SetJsonBase64Binary(f["PhotoData"], r.pszPhotoData, r.nPhotoDataLen);
  if (r.pszEigenValue) SetJsonBase64Binary(f["EigenValue"], r.pszEigenValue, r.nEigenValueLen);
}
static void Map(Fields f, NET_IRIS_GROUP& r) {
  f.create();
  f("IrisInfo", r.stuIrisInfo, r.nIrisInfoNum);
  if (r.nIrisInfoSmallNum && !r.pstuIrisInfoSmall) LOG(LogInfo, "pstuIrisInfoSmall is NULL");
  f("IrisInfoSmall", r.pstuIrisInfoSmall, r.nIrisInfoSmallNum);
}
static void Map(Fields f, NET_ACCESS_IRIS_INFO& r) {
  f("UserID", r.szUserID);
  f("IrisData", r.stuIrisData, r.nIrisDataNum);
}
void Map(Fields f, NET_IN_IRIS_WRITE& r) { f("IrisList", r.stuIrisList, r.nNum); }

void Map(Fields f, NET_OUT_IRIS_WRITE& r) {
  if (f["result"].asBool()) return;
  f["error"]["detail"]("FailCount", r.nFailCount);
  ReadFailCodes(f, r.nFailCodes, 10, true);
}

static void Map(Fields f, NET_IRIS_LIST_ENTRY& r) {
  f("Type", r.nType);
  f("PhotoUrl", r.szPhotoUrl);
  ReadBytes(f, "PhotoData", r.pszPhotoData, r.nPhotoDataLen, r.nPhotoDataLen);
  ReadBytes(f, "EigenValue", r.byEigenValue, sizeof r.byEigenValue, r.nEigenValueLen);
}
static void Map(Fields f, NET_IRIS_LIST_GROUP& r) {
  f("IrisInfo", r.stuIrisInfo, r.nIrisInfoNum);
  f.callersArray("IrisInfoSmall", r.pstuIrisInfoSmall, r.nIrisInfoSmallMax, r.nIrisInfoSmallRet);
}
static void Map(Fields f, NET_ACCESS_IRIS_LIST_INFO& r) {
  for (NET_IRIS_LIST_GROUP& group : r.stuIrisData) {
    f.preserve(group.nIrisInfoSmallMax, group.pstuIrisInfoSmall);
    for (NET_IRIS_LIST_ENTRY& iris : group.stuIrisInfo) f.preserve(iris.nPhotoDataLen, iris.pszPhotoData);
  }
  f("UserID", r.szUserID);
  f("IrisData", r.stuIrisData, r.nIrisDataNum);
}
bool Map(Fields f, NET_OUT_IRIS_LIST& r) {
  f.preserve(r.nMaxNum, r.pstuIrisDataList, r.nMaxRetNum, r.pFailCodes);
  const bool good = f["result"].asBool();
  if (!good) {
    ReadRefusal(f, r);
    ReadLibraryCodes(f, r.pFailCodes, r.nMaxRetNum, r.nRetFailCodes);
  }
  if (!r.pstuIrisDataList) LOG(LogError, "m_stuOutParam.pstuIrisDataList is NULL");
  const Fields source = good ? f["params"] : f["error"]["detail"];
  if (!source.isNull()) source.callersArray("IrisDataList", r.pstuIrisDataList, r.nMaxNum, r.nRetNum);
  return good;
}

static void Map(Fields f, NET_IRIS_MD5_INFO& r) {
  f("LeftirisMD5", r.szLeftirisMD5);
  f("RightirisMD5", r.szRightirisMD5);
  f("LeftEigenMD5", r.szLeftEigenMD5);
  f("RightEigenMD5", r.szRightEigenMD5);
  f("SmallLeftirisMD5", r.szSmallLeftirisMD5);
  f("SmallRightirisMD5", r.szSmallRightirisMD5);
  f("SmallLeftEigenMD5", r.szSmallLeftEigenMD5);
  f("SmallRightEigenMD5", r.szSmallRightEigenMD5);
}
void Map(Fields f, NET_IRIS_FIND_INFO& r) {
  f("UserID", r.szUserID);
  f("MD5", r.stuMD5, r.nMD5Num);
}
bool Map(Fields f, AccessIrisPage& r) {
  f.preserve(r.nMaxNum, r.pstuInfo);
  if (!f["result"].asBool() || !r.pstuInfo) return false;
  f["params"].callersArray("Info", r.pstuInfo, r.nMaxNum, r.nRetNum);
  return true;
}

}  // namespace Quorin
