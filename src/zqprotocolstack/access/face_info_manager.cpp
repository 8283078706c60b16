#include "zqprotocolstack/access/face_info_manager.h"

#include <algorithm>

#include "Mapping/binary.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, FaceInfoFindStart& r) { f["condition"].unlessEmpty("UserID", r.szUserID); }
void Map(Fields f, FaceInfoDigests& r) {
  f("UserID", r.szUserID);
  f("MD5", r.szMD5, r.nMD5Num);
  f("EigenMD5", r.szEigenMD5, r.nEigenMD5Num);
}
bool Map(Fields f, FaceInfoFound& r) {
  f("info", r.info, r.infoNum);
  return f.has("info");
}
bool CReqFaceInfoManagerDoFind::ParseResult(const Json::Value& root) {
  const bool good = Request::ParseResult(root);
  const int32_t requested = m_stuIn.Page.nCount;
  if (requested >= 0) m_stuOut.infoNum = std::min(m_stuOut.infoNum, requested);
  return good;
}

static void Map(Fields f, NET_USER_PICTURE_DATA& r) {
  f.create();
  SetJsonBase64Binary(f, r.PhotoData, r.PhotoDataLen);
}
void Map(Fields f, NET_IN_RETURN_USER_PICTURE& r) {
  f("Result", r.Result);
  f("CitizenID", r.CitizenID);
  f("UserID", r.UserID);
  f("PhotoData", r.PhotoData, r.PhotoDataNum);
}

static bool WriteFace(Fields f, FaceInfoData& r, int i) {
  if (r.IsFaceDataEx) {
    if (SetJsonBase64Binary(f, r.FaceDataEx[i], r.FaceDataLen[i])) return true;
    LOG(LogError, "Failed to PacketBase64Encode in bFaceDataExEnable. Index:%d", i);
    return false;
  }
  if (!r.FaceDataLen[i]) {
    Map(f, r.FaceData[i]);
    return true;
  }
  if (r.FaceDataLen[i] <= int32_t(sizeof r.FaceData[i]) && SetJsonBase64Binary(f, r.FaceData[i], r.FaceDataLen[i]))
    return true;
  LOG(LogError, "Failed to PacketBase64Encode. Index:%d", i);
  return false;
}
static bool WriteFaces(Fields f, FaceInfoData& r) {
  f("UserName", r.UserName);
  f("RoomNo", r.RoomNo, r.RoomNoNum);
  if (r.HasValidDate) {
    MapDateTimeCompact(f["ValidDateStart"], r.ValidDateStart);
    MapDateTimeCompact(f["ValidDateEnd"], r.ValidDateEnd);
  }
  for (uint32_t i = 0; i < std::min(uint32_t(r.FaceDataNum), 20u); ++i)
    if (!WriteFace(f["FaceData"][int(i)], r, int(i))) return false;
  for (uint32_t i = 0; i < std::min(uint32_t(r.PhotoDataNum), 5u); ++i)
    if (r.PhotoData[i] && !SetJsonBase64Binary(f["PhotoData"][int(i)], r.PhotoData[i], r.PhotoDataLen[i])) return false;
  if (r.ValidCounts >= 0) f("ValidCounts", r.ValidCounts, r.HasValidCounts);
  return true;
}
bool Map(Fields f, FaceInfoOfUser& r) {
  f("UserID", r.UserID);
  return f.reading() || WriteFaces(f["info"], r.info);
}

bool Map(Fields f, FaceInfoRead& r) {
  f.preserve(r.PhotoDataRoom, r.PhotoData);
  const Fields info = f["info"], photos = info["PhotoData"];
  info("FaceData", r.FaceData, r.FaceDataNum);
  r.PhotoDataNum = photos.isArray() ? int32_t(std::min(photos.size(), 5u)) : 0;
  for (int i = 0; i < r.PhotoDataNum; ++i)
    if (!GetJsonBase64Binary(photos[i], r.PhotoData[i], r.PhotoDataRoom[i], r.PhotoDataLen[i])) return false;
  return true;
}

bool Map(Fields f, FaceInfoPhoto& r) { return SetJsonBase64Binary(f["PhotoData"], r.PhotoData, r.PhotoDataLen); }
bool Map(Fields f, FaceInfoEigen& r) {
  f.preserve(r.FaceEigenRoom, r.FaceEigen);
  return GetJsonBase64Binary(f["FaceEigen"], r.FaceEigen, r.FaceEigenRoom, r.FaceEigenLen);
}

void Map(Fields f, FaceInfoCaps& r) {
  const Fields caps = f["caps"];
  caps("RecognitionType", r.RecognitionType);
  caps("RecognitionAlgorithm", r.RecognitionAlgorithm);
  caps("RecognitionVersion", r.RecognitionVersion);
  caps("MaxFaces", r.MaxFaces);
  caps("MaxPhotoSize", r.MaxPhotoSize);
  caps("MaxInsertRate", r.MaxInsertRate);
  caps("IsSupportGetPhoto", r.IsSupportGetPhoto);
  caps("IsSupportFaceEigen", r.IsSupportFaceEigen);
  caps("IsSupportMultiFace", r.IsSupportMultiFace);
  caps("IsSupportOnlyImportFaceEigen", r.IsSupportOnlyImportFaceEigen);
}

}  // namespace Quorin
