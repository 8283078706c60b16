// The fingerprints of an access controller's users.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct ACS_FINGERPRINT_RECORD {
  char szUserID[32];
  int32_t nLength, nCount;  // length and number of the fingerprints
  uint8_t Reserved1[8];
  int32_t nDuressIndex;
  char szUserIDEx[128];
  Bool bUserIDEx;  // the caller sets it after changing szUserIDEx, and clears it after changing szUserID
  char szFingerPrintName[3][32];
  uint8_t Reserved2[3872];
};
static_assert(sizeof(ACS_FINGERPRINT_RECORD) == 4152);
void Map(Fields f, ACS_FINGERPRINT_RECORD& r);

struct ACS_FINGERPRINT_FIND_RECORD {
  DateTime stuCreateTime;           // in UTC
  DateTimeEx stuCreateTimeRealUTC;  // in UTC
  int32_t nFingerPrintID, nForce;
  char szFingerPrintName[32], szUserID[32], szFingerPrintData[1200];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ACS_FINGERPRINT_FIND_RECORD) == 2356);
void Map(Fields f, ACS_FINGERPRINT_FIND_RECORD& r);

struct ACS_FINGERPRINT_GET_IN {
  uint32_t dwSize;
  char szUserID[32], szUserIDEx[128];
  Bool bUserIDEx;  // use szUserIDEx instead of szUserID
};
static_assert(sizeof(ACS_FINGERPRINT_GET_IN) == 168);
void Map(Fields f, ACS_FINGERPRINT_GET_IN& r);

struct ACS_FINGERPRINT_GET_OUT {
  uint32_t dwSize;
  int32_t nCount, nLength, nDuressIndex;
  uint8_t Reserved[16];
  DateTime stuUpdateTime;  // in UTC
  char szFingerPrintName[3][32];
};
static_assert(sizeof(ACS_FINGERPRINT_GET_OUT) == 152);
struct FingerprintReply {
  ACS_FINGERPRINT_GET_OUT stuOut;
  uint32_t nError;  // the device's error code when it refuses
};
void Map(Fields f, FingerprintReply& r);

struct ACS_FINGERPRINT_GET_EX_IN {
  uint32_t dwSize;
  char szUserID[32];
};
static_assert(sizeof(ACS_FINGERPRINT_GET_EX_IN) == 36);
void Map(Fields f, ACS_FINGERPRINT_GET_EX_IN& r);

struct ACS_FINGERPRINT_INFO {
  char szFingerPrintName[32];
  uint32_t nFingerPrintID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ACS_FINGERPRINT_INFO) == 1056);
struct ACS_FINGERPRINT_GET_EX_OUT {
  uint32_t dwSize;
  int32_t nInfoNum;
  ACS_FINGERPRINT_INFO stuInfo[3];
  uint32_t nLength, nCount, nDuressIndex, nUpdateTime;  // nUpdateTime: in seconds since 1970
  char szDataURL[3][256], szFingerPrintName[3][32], szFingerprintData[3][2048];
  uint8_t Reserved[1040];
};
static_assert(sizeof(ACS_FINGERPRINT_GET_EX_OUT) == 11240);
struct FingerprintReplyEx {
  ACS_FINGERPRINT_GET_EX_OUT stuOut;
  uint32_t nError;  // the device's error code when it refuses
};
void Map(Fields f, FingerprintReplyEx& r);

struct ACS_FINGERPRINT_UPDATE_OUT {
  ACS_FAIL_EXTRA_OUT stuFailed;
  uint32_t nError;  // the device's error code when it refuses
};
void Map(Fields f, ACS_FINGERPRINT_UPDATE_OUT& r);
struct ACS_FINGERPRINT_REMOVE_OUT {
  ACS_FAIL_OUT stuFailed;
  uint32_t nError;  // the device's error code when it refuses
};
void Map(Fields f, ACS_FINGERPRINT_REMOVE_OUT& r);

struct ACS_FINGERPRINT_FIND_START_IN : ACS_FIND_START_IN {};
void Map(Fields f, ACS_FINGERPRINT_FIND_START_IN& r);

using ACS_FINGERPRINT_BATCH_IN = ACS_BATCH_IN<"AccessFingerprints", ACS_FINGERPRINT_RECORD>;

struct CReqFingerPrintServiceInsert
    : AccessRequest<"AccessFingerprint.insertMulti", ACS_FINGERPRINT_BATCH_IN, ACS_FAIL_EXTRA_OUT> {};
struct CReqFingerPrintServiceGet : AccessRequest<"AccessFingerprint.get", ACS_FINGERPRINT_GET_IN, FingerprintReply> {};
struct CReqFingerPrintServiceGetEx
    : AccessRequest<"AccessFingerprint.getEx", ACS_FINGERPRINT_GET_EX_IN, FingerprintReplyEx> {};
struct CReqFingerPrintServiceUpdate
    : AccessRequest<"AccessFingerprint.updateMulti", ACS_FINGERPRINT_BATCH_IN, ACS_FINGERPRINT_UPDATE_OUT> {
  // `out` may point to an older record. Returns false on failure, for example if `out` is null.
  bool SetRequest(const RequestInfo& info, const ACS_FINGERPRINT_BATCH_IN& in, const ACS_FAIL_EXTRA_OUT* out);
};
struct CReqFingerPrintServiceRemove
    : AccessRequest<"AccessFingerprint.removeMulti", ACS_ID_LIST_IN, ACS_FINGERPRINT_REMOVE_OUT> {};
struct CReqFingerPrintServiceClear : AccessRequest<"AccessFingerprint.removeAll"> {};

struct CReqFingerprintServiceStartFind
    : AccessRequest<"AccessFingerprint.startFind", ACS_FINGERPRINT_FIND_START_IN, AccessSearch> {};
struct CReqFingerprintServiceDoFind : AccessDoFind<"AccessFingerprint.doFind", ACS_FINGERPRINT_FIND_RECORD> {};
struct CReqFingerprintServiceStopFind : AccessStopFind<"AccessFingerprint.stopFind"> {};

}  // namespace Quorin
