// The hand prints of an access controller's users: photos and infrared photos of hands, their features (eigenvalues)
// and MD5 sums.
#pragma once
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct NET_HANDPRINT_HAND {
  uint32_t nType;
  int32_t nHandPhotoLen;
  uint8_t byHandPhotoData[409600];
  char szPhotoUrl[256], szEigenValue[4096];
  int32_t nInfraredHandPhotoLen;
  uint8_t byInfraredHandPhotoData[409600];
  char szInfraredEigenValue[4096], szInfraredPhotoUrl[256];
  uint8_t Reserved[124];
};
struct NET_HANDPRINT_GROUP {
  int32_t nHandNum;
  NET_HANDPRINT_HAND stuHand[2];
  uint32_t nGroupID;
  uint8_t Reserved[120];
};
struct NET_ACCESS_HANDPRINT_INFO {
  char szUserID[32];
  int32_t nHandPrintNum;
  NET_HANDPRINT_GROUP stuHandPrint[5];
  uint8_t Reserved[124];
};

struct NET_IN_HANDPRINT_WRITE {
  uint32_t dwSize;
  int32_t nNum;
  NET_ACCESS_HANDPRINT_INFO* pstuHandPrintList;  // the caller's array
};
bool Map(Fields f, NET_IN_HANDPRINT_WRITE& r);

struct NET_OUT_HANDPRINT_WRITE {
  uint32_t dwSize, nErrorCode;  // nErrorCode: the device's error code
  char szMessage[256];
  int32_t nFailCount;                 // for how many users the request failed
  int32_t nMaxRetNum, nRetFailCodes;  // capacity and count of pFailCodes
  int32_t* pFailCodes;                // the caller's array; 0 success, otherwise an error code of the library
};
bool Map(Fields f, NET_OUT_HANDPRINT_WRITE& r);

struct NET_IN_HANDPRINT_USERS {
  uint32_t dwSize;
  int32_t nNum;
  char szUserIDs[1024][32];
};
struct NET_OUT_HANDPRINT_LIST {
  uint32_t dwSize;
  int32_t nMaxNum, nRetNum;                      // capacity and count of pstuHandPrintList
  NET_ACCESS_HANDPRINT_INFO* pstuHandPrintList;  // the caller's array
  char szMessage[256];
  uint32_t nErrorCode;                // the device's error code
  int32_t nFailCount;                 // for how many users the request failed
  int32_t nMaxRetNum, nRetFailCodes;  // capacity and count of pFailCodes
  int32_t* pFailCodes;                // the caller's array; 0 success, otherwise an error code of the library
};
bool Map(Fields f, NET_OUT_HANDPRINT_LIST& r);

using NET_IN_HANDPRINT_START_FIND = AccessCondition<256>;

struct NET_HANDPRINT_MD5_INFO {
  char szPhotoMD5[33], szEigenValueMD5[33], szInfraPhotoMD5[33], szInfraEigenValueMD5[33];
  uint32_t nType;
  uint8_t Reserved[64];
};
struct NET_HANDPRINT_FIND_INFO {
  char szUserID[32];
  int32_t nMD5Num;
  NET_HANDPRINT_MD5_INFO stuMD5[5];
  uint8_t Reserved[60];
};
void Map(Fields f, NET_HANDPRINT_FIND_INFO& r);
struct NET_OUT_HANDPRINT_DO_FIND : AccessFoundPage<NET_HANDPRINT_FIND_INFO> {};
bool Map(Fields f, NET_OUT_HANDPRINT_DO_FIND& r);

struct NET_IN_GET_PALM_EIGEN {
  uint32_t dwSize, szHandPhotoData;  // szHandPhotoData: length of pszHandPhotoData
  char* pszHandPhotoData;            // the caller's buffer
  char* pszInfraredHandPhotoData;    // the caller's buffer
  uint32_t szInfraredHandPhotoData;  // length of pszInfraredHandPhotoData
};
bool Map(Fields f, NET_IN_GET_PALM_EIGEN& r);
struct NET_OUT_GET_PALM_EIGEN {
  uint32_t dwSize;
  int32_t nEigenValueLen;
  uint8_t byEigenValue[8192];
  int32_t nInfraredEigenValueLen;
  uint8_t byInfraredEigenValue[8192];
  uint32_t nErrorCode;
  char szMessage[256];
};
static_assert(sizeof(NET_OUT_GET_PALM_EIGEN) == 16656);
bool Map(Fields f, NET_OUT_GET_PALM_EIGEN& r);

struct CReqInsertMultiAccessHandPrint
    : AccessRequest<"AccessHandPrint.insertMulti", NET_IN_HANDPRINT_WRITE, NET_OUT_HANDPRINT_WRITE> {};
struct CReqUpdateMultiAccessHandPrint
    : AccessRequest<"AccessHandPrint.updateMulti", NET_IN_HANDPRINT_WRITE, NET_OUT_HANDPRINT_WRITE> {};
struct CReqRemoveMultiAccessHandPrint
    : AccessRequest<"AccessHandPrint.removeMulti", Under<"UserList", NET_IN_HANDPRINT_USERS>, NET_OUT_HANDPRINT_WRITE> {
};
struct CReqListAccessHandPrint
    : AccessRequest<"AccessHandPrint.list", Under<"UserIDList", NET_IN_HANDPRINT_USERS>, NET_OUT_HANDPRINT_LIST> {};
struct CReqRemoveAllAccessHandPrint : AccessRequest<"AccessHandPrint.removeAll"> {};

struct CReqStartFindAccessHandPrint : AccessStartFind<"AccessHandPrint.startFind", NET_IN_HANDPRINT_START_FIND> {};
struct CReqDoFindAccessHandPrint : ReadsWholeReply<"AccessHandPrint.doFind", AccessPage, NET_OUT_HANDPRINT_DO_FIND> {};
struct CReqStopFindAccessHandPrint : Order<"AccessHandPrint.stopFind", One<"Token", uint32_t>> {};

struct CReqGetAccessHandPrintPalmEigen
    : ReadsWholeReply<"AccessHandPrint.getPalmEigen", NET_IN_GET_PALM_EIGEN, NET_OUT_GET_PALM_EIGEN> {};

}  // namespace Quorin
