#include "zqprotocolstack/access/person_collection.h"

#include <algorithm>

#include "Mapping/binary.h"

namespace Quorin {

static void Map(Fields f, NET_COLLECTION_DATA_INFO& r) {
  f("Length", r.nLength);
  f("Offset", r.nOffset);
  f("Type", r.nType);
  f("ErrorCode", r.nErrorCode);
}
void Map(Fields f, NET_NOTIFY_PERSON_COLLECTION& r) {
  MapUtcSeconds(f["UTC"], r.stuTime);
  f("UUID", r.szUUID);
  f("Userid", r.szUserID);
  f("DataInfo", r.stuDataInfo, r.nDataInfoNum);
}

static void Map(Fields f, NET_USER_BINARY_DATA_INFO& r) {
  f("Type", r.nType, -1);
  f("Offset", r.nOffset);
  f("Length", r.nLength);
}
bool Map(Fields f, NET_NOTIFY_PUSH_USER_INFO& r) {
  const Fields info = f["info"], prints = info["FingerPrintData"];
  info("UserID", r.szUserID);
  info("UserName", r.szUserName);
  info("Password", r.szPassword);
  info("IDCardNo", r.szIDCardNo);
  info("BinaryDataInfo", r.stuBinaryDataInfo, r.nBinaryDataInfoNum);
  info("CardNo", r.szCardNo, r.nCardNoNum);
  r.nFingerPrintNum = prints.isArray() ? int32_t(std::min(prints.size(), 10u)) : 0;
  for (int i = 0; i < r.nFingerPrintNum; ++i)
    if (!GetJsonBase64Binary(prints[i], r.byFingerPrintData[i], sizeof r.byFingerPrintData[i], r.nFingerPrintLen[i])) {
      r.nFingerPrintNum = i;
      return false;
    }
  info("uuid", r.szUUID);
  return true;
}

void Map(Fields f, NET_PERSON_COLLECTION_INFO& r) {
  const Fields info = f["Info"];
  info("Type", r.nType);
  info("UUID", r.szUUID);
  info("AllowTime", r.nAllowTime);
  info("FaceCount", r.nFaceCount);
  info("FingferCount", r.nFingerCount);
  info("CardCount", r.nCardCount);
  info("IrisCount", r.nIrisCount);
  info("Userid", r.szUserID);
  info("PalmCount", r.nPalmCount);
  info("PalmStyle", r.nPalmStyle);
  info("IrisStyle", r.nIrisStyle);
}
void Map(Fields f, NET_PERSON_COLLECTION_RESULT& r) {
  f("UserID", r.szUserID);
  f("UUID", r.szUUID);
  f("Result", r.nResult);
}
void Map(Fields f, NET_PERSON_COLLECTION_CAPS& r) {
  const Fields caps = f["Caps"];
  caps("SupportMixedCollection", r.bSupportMixedCollection);
  caps("SupportCollectionType", r.nSupportCollectionType);
  caps("CardReaderIDList", r.szCardReaderIDs, r.nCardReaderNum);
  caps("FingerReaderIDList", r.szFingerReaderIDs, r.nFingerReaderNum);
}

}  // namespace Quorin
