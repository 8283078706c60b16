#include "zqprotocolstack/access/faces.h"

#include <algorithm>

#include "Json/value.h"
#include "Mapping/binary.h"
#include "Utils/log.h"

namespace Quorin {

static bool MapBytes(Fields f, char* bytes, int32_t capacity, int32_t& length) {
  return f.reading() ? GetJsonBase64Binary(f, bytes, capacity, length) : SetJsonBase64Binary(f, bytes, length);
}
static uint32_t MapCount(Fields list, int32_t& count, uint32_t capacity) {
  if (list.reading()) count = int32_t(list.isArray() ? std::min(list.size(), capacity) : 0);
  return std::min(uint32_t(count), capacity);
}
static bool MapBuffers(Fields list, int32_t& count, char* (&buffers)[5], const int32_t (&capacities)[5],
                       int32_t (&lengths)[5]) {
  const uint32_t n = MapCount(list, count, 5);
  for (uint32_t i = 0; i < n; ++i)
    if (!MapBytes(list[int(i)], buffers[i], capacities[i], lengths[i])) return false;
  return true;
}

bool Map(Fields f, ACS_FACE_RECORD& r) {
  f.preserve(r.nPhotoRoom, r.pszPhotoData, r.nFaceDataExRoom, r.pFaceDataEx, r.nEigenDataRoom, r.pszEigenData);
  MapShortAndLongFlagged(f, "UserID", r.szUserID, r.szUserIDEx, r.bUserIDEx);
  const Fields faces = f["FaceData"];
  const uint32_t n = MapCount(faces, r.nFaceDataNum, 20);
  if (f.reading()) r.bFaceDataEx = true;
  const bool extended = r.bFaceDataEx.value == 1;
  for (uint32_t i = 0; extended && i < n; ++i) {
    if (MapBytes(faces[int(i)], r.pFaceDataEx[i], r.nFaceDataExRoom[i], r.nFaceDataExLen[i])) continue;
    LOG(LogInfo,
        f.reading() ? "Failed to ParaseBase64Code in pFaceDataEx. Index:%d"
                    : "Failed to PacketBase64Encode in pFaceDataEx. Index:%d",
        int(i));
    if (f.writing()) return false;
    r.bFaceDataEx = false;  // the caller has to use szFaceData
  }
  for (uint32_t i = 0; (f.reading() || !extended) && i < n; ++i) {
    constexpr int32_t Capacity = sizeof r.szFaceData[i];
    if ((f.reading() || r.nFaceDataLen[i] <= Capacity) &&
        MapBytes(faces[int(i)], r.szFaceData[i], Capacity, r.nFaceDataLen[i]))
      continue;
    if (f.reading() && r.bFaceDataEx) continue;  // pFaceDataEx has the whole face
    if (f.writing()) LOG(LogInfo, "Failed to PacketBase64Encode in szFaceData. Index:%d", int(i));
    return false;
  }
  if (f.reading()) MapUtcSeconds(f["UpdateTime"], r.stuUpdateTime);
  return MapBuffers(f["PhotoData"], r.nPhotoNum, r.pszPhotoData, r.nPhotoRoom, r.nPhotoLen) &&
         MapBuffers(f["EigenData"], r.nEigenDataNum, r.pszEigenData, r.nEigenDataRoom, r.nEigenDataLen);
}

bool Map(Fields f, ACS_FACE_BATCH_IN& r) {
  for (int32_t i = 0; r.pstuInfo && i < r.nNum; ++i)
    if (!Map(f["FaceList"][i], r.pstuInfo[i])) return false;
  return true;
}

bool Map(Fields f, ACS_FACE_LIST_OUT& r) {
  f.preserve(r.nMaxNum, r.pstuInfo, r.pFailCodes);
  const bool good = f["result"].asBool();
  const Fields source = good ? f["params"] : f["error"]["detail"], faces = source["FaceDataList"];
  for (int32_t i = 0; r.pstuInfo && !source.isNull() && i < r.nMaxNum; ++i)
    if (!faces[i].readInto(&r.pstuInfo[i], TypeOf<ACS_FACE_RECORD>)) return false;
  if (!good) ReadFailCodes(f, r.pFailCodes, r.nMaxNum);
  return true;
}

void Map(Fields f, ACS_FACE_FIND_RECORD& r) {
  f("MD5", r.szMD5, r.nMD5Num);
  f("UserID", r.szUserID);
}
void Map(Fields f, ACS_FACE_FIND_START_IN& r) { f["Condition"].unlessEmpty("UserID", r.szUserID); }

bool CReqFaceService_Clear::ParseResult(const Json::Value& root) { return root["result"].asBool(); }

}  // namespace Quorin
