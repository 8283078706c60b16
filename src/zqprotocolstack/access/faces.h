// The faces of an access controller's users: face data, photos and features (eigen data), with MD5 sums.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

// The caller provides the buffers that the pointers point to. A member ...Room is the capacity of a buffer, ...Len the
// length of the data in it.
struct ACS_FACE_RECORD {
  char szUserID[32];
  int32_t nFaceDataNum;
  char szFaceData[20][2048];
  int32_t nFaceDataLen[20];
  int32_t nPhotoNum;
  int32_t nPhotoRoom[5], nPhotoLen[5];
  char* pszPhotoData[5];
  // 1: use pFaceDataEx instead of szFaceData. Reading sets this flag if the faces fit into the buffers of pFaceDataEx.
  Bool bFaceDataEx;
  int32_t nFaceDataExRoom[20], nFaceDataExLen[20];
  char* pFaceDataEx[20];
  DateTime stuUpdateTime;  // in UTC; only read, not written
  char szUserIDEx[128];
  Bool bUserIDEx;  // the caller sets it after changing szUserIDEx, and clears it after changing szUserID
  int32_t nEigenDataNum;
  int32_t nEigenDataRoom[5], nEigenDataLen[5];
  char* pszEigenData[5];
  uint8_t Reserved[1560];
};
static_assert(sizeof(ACS_FACE_RECORD) == 43288);
// Returns false on failure, for example if a photo that is read is too large for its buffer.
bool Map(Fields f, ACS_FACE_RECORD& r);

struct ACS_FACE_BATCH_IN {
  uint32_t dwSize;
  int32_t nNum;
  ACS_FACE_RECORD* pstuInfo;  // the caller's array
};
static_assert(sizeof(ACS_FACE_BATCH_IN) == 16);
bool Map(Fields f, ACS_FACE_BATCH_IN& r);

struct ACS_FACE_LIST_OUT {
  uint32_t dwSize;
  int32_t nMaxNum;  // capacity of pstuInfo and pFailCodes, the caller's arrays
  ACS_FACE_RECORD* pstuInfo;
  int32_t* pFailCodes;
};
static_assert(sizeof(ACS_FACE_LIST_OUT) == 24);
bool Map(Fields f, ACS_FACE_LIST_OUT& r);

struct ACS_FACE_FIND_RECORD {
  char szUserID[32];
  int32_t nMD5Num;
  char szMD5[5][64];
  int32_t nEigenMD5Num;
  char szEigenMD5[5][64];
  uint8_t Reserved[188];
};
static_assert(sizeof(ACS_FACE_FIND_RECORD) == 868);
void Map(Fields f, ACS_FACE_FIND_RECORD& r);

struct ACS_FACE_FIND_START_IN : ACS_FIND_START_IN {};
void Map(Fields f, ACS_FACE_FIND_START_IN& r);

struct CReqFaceService_Insert : AccessRequest<"AccessFace.insertMulti", ACS_FACE_BATCH_IN, ACS_FAIL_EXTRA_OUT> {};
struct CReqFaceService_Get : AccessRequest<"AccessFace.list", ACS_ID_LIST_IN, ACS_FACE_LIST_OUT> {};
struct CReqFaceService_Update : AccessRequest<"AccessFace.updateMulti", ACS_FACE_BATCH_IN, ACS_FAIL_EXTRA_OUT> {};
struct CReqFaceService_Remove : AccessRequest<"AccessFace.removeMulti", ACS_ID_LIST_IN, ACS_FAIL_OUT> {};
struct CReqFaceService_Clear : AccessRequest<"AccessFace.removeAll"> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};

struct CReqFaceInfoServiceStartFind : AccessRequest<"AccessFace.startFind", ACS_FACE_FIND_START_IN, AccessSearch> {};
struct CReqFaceInfoServiceDoFind : AccessDoFind<"AccessFace.doFind", ACS_FACE_FIND_RECORD> {};
struct CReqFaceInfoServiceStopFind : AccessStopFind<"AccessFace.stopFind"> {};

}  // namespace Quorin
