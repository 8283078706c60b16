#include "zqprotocolstack/access/hand_prints.h"

#include <algorithm>

#include "Mapping/binary.h"
#include "Utils/log.h"

namespace Quorin {

static bool MapPhoto(Fields f, const char* key, uint8_t (&photo)[409600], int32_t& length) {
  if (f.reading()) {
    if (!GetJsonBase64Binary(f[key], photo, sizeof photo, length))
      LOG(LogInfo, "Failed to ParaseBase64Code in %s", key);
    return true;
  }
  if (!photo[0] || (length <= int32_t(sizeof photo) && SetJsonBase64Binary(f[key], photo, length))) return true;
  LOG(LogInfo, "Failed to PacketBase64Encode in %s.", key);
  return false;
}

static bool Map(Fields f, NET_HANDPRINT_HAND& r) {
  f("Type", r.nType);
  f.unlessEmpty("PhotoUrl", r.szPhotoUrl);
  if (f.reading() || r.szEigenValue[0]) f.wholeOrEmpty("EigenValue", r.szEigenValue);
  f.unlessEmpty("InfraredPhotoUrl", r.szInfraredPhotoUrl);
  if (f.reading() || r.szInfraredEigenValue[0]) f.wholeOrEmpty("InfraredEigenValue", r.szInfraredEigenValue);
  return MapPhoto(f, "HandPhotoData", r.byHandPhotoData, r.nHandPhotoLen) &&
         MapPhoto(f, "InfraredHandPhotoData", r.byInfraredHandPhotoData, r.nInfraredHandPhotoLen);
}

template <class T, size_t N> static bool MapAll(Fields list, T (&items)[N], int32_t& count) {
  if (list.reading()) {
    list.list(items, count);
    return true;
  }
  for (uint32_t i = 0; i < std::min(uint32_t(count), uint32_t(N)); ++i)
    if (!Map(list[int(i)], items[i])) return false;
  return true;
}
static bool Map(Fields f, NET_HANDPRINT_GROUP& r) {
  f("GroupID", r.nGroupID);
  return MapAll(f["HandPrintInfo"], r.stuHand, r.nHandNum);
}
static bool Map(Fields f, NET_ACCESS_HANDPRINT_INFO& r) {
  f.wholeOrEmpty("UserID", r.szUserID);
  return MapAll(f["HandPrintData"], r.stuHandPrint, r.nHandPrintNum);
}

bool Map(Fields f, NET_IN_HANDPRINT_WRITE& r) {
  if (!r.pstuHandPrintList) {
    LOG(LogError, "m_stuIn.pstuHandPrintList is NULL");
    return true;
  }
  for (int32_t i = 0; i < r.nNum; ++i)
    if (!Map(f["HandPrintList"][i], r.pstuHandPrintList[i])) return false;
  return true;
}

bool Map(Fields f, NET_OUT_HANDPRINT_WRITE& r) {
  f.preserve(r.nMaxRetNum, r.pFailCodes);
  if (f["result"].asBool()) return true;
  ReadRefusal(f, r);
  ReadLibraryCodes(f, r.pFailCodes, r.nMaxRetNum, r.nRetFailCodes, "m_stuOut");
  return false;
}
bool Map(Fields f, NET_OUT_HANDPRINT_LIST& r) {
  f.preserve(r.nMaxNum, r.pstuHandPrintList, r.nMaxRetNum, r.pFailCodes);
  const bool good = f["result"].asBool();
  if (!good) {
    ReadRefusal(f, r);
    ReadLibraryCodes(f, r.pFailCodes, r.nMaxRetNum, r.nRetFailCodes, "m_stuOut");
  }
  if (!r.pstuHandPrintList) LOG(LogError, "m_stuOut.pstuHandPrintList is NULL");
  const Fields source = good ? f["params"] : f["error"]["detail"];
  if (!source.isNull()) source.callersArray("HandPrintDataList", r.pstuHandPrintList, r.nMaxNum, r.nRetNum);
  return good;
}

static void Map(Fields f, NET_HANDPRINT_MD5_INFO& r) {
  f("Type", r.nType);
  f("PhotoMD5", r.szPhotoMD5);
  f("EigenValueMD5", r.szEigenValueMD5);
  f("InfraPhotoMD5", r.szInfraPhotoMD5);
  f("InfraEigenValueMD5", r.szInfraEigenValueMD5);
}
void Map(Fields f, NET_HANDPRINT_FIND_INFO& r) {
  f("UserID", r.szUserID);
  f("MD5", r.stuMD5, r.nMD5Num);
}
bool Map(Fields f, NET_OUT_HANDPRINT_DO_FIND& r) {
  f.preserve(r.nMaxNum, r.pstuInfo);
  if (f["result"].asBool() && f["params"]["Info"].isNull()) {
    LOG(LogError, "params.Info is NULL");
    return false;
  }
  if (!r.pstuInfo) LOG(LogError, "m_stuOut.pstuInfo is NULL");
  return Map(f, static_cast<AccessFoundPage<NET_HANDPRINT_FIND_INFO>&>(r));
}

static bool MapBytes(Fields f, const char* key, const char* photo, uint32_t length) {
  if (!photo || !length) {
    LOG(LogError, "m_stuIn.sz%s is 0 or m_stuIn.psz%s is NULL", key, key);
    return true;
  }
  if (SetJsonBase64Binary(f[key], photo, int32_t(length))) return true;
  LOG(LogInfo, "Failed to PacketBase64Encode in %s.", key);
  return false;
}
bool Map(Fields f, NET_IN_GET_PALM_EIGEN& r) {
  return MapBytes(f, "HandPhotoData", r.pszHandPhotoData, r.szHandPhotoData) &&
         MapBytes(f, "InfraredHandPhotoData", r.pszInfraredHandPhotoData, r.szInfraredHandPhotoData);
}

bool Map(Fields f, NET_OUT_GET_PALM_EIGEN& r) {
  const Fields params = f["params"];
  if (!f["result"].asBool()) {
    f["error"]("code", r.nErrorCode);
    f["error"]("message", r.szMessage);
    return false;
  }
  if (!GetJsonBase64Binary(params["EigenValue"], r.byEigenValue, sizeof r.byEigenValue, r.nEigenValueLen))
    LOG(LogInfo, "Failed to ParaseBase64Code in EigenValue");
  if (!GetJsonBase64Binary(params["InfraredEigenValue"], r.byInfraredEigenValue, sizeof r.byInfraredEigenValue,
                           r.nInfraredEigenValueLen))
    LOG(LogInfo, "Failed to ParaseBase64Code in InfraredEigenValue");
  return true;
}

}  // namespace Quorin
