// The irises of an access controller's users. The caller provides the memory that the pointers point to.
#pragma once
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

// nPhotoDataLen and nEigenValueLen are the lengths of the data to send. Before reading, the caller sets them to the
// capacities of the buffers.
struct NET_IRIS_ENTRY {
  uint32_t nType;
  int32_t nPhotoDataLen;
  char* pszPhotoData;
  char szPhotoUrl[512];
  char* pszEigenValue;
  int32_t nEigenValueLen;
  int32_t nPhotoDataRetLen, nEigenValueRetLen;  // lengths of the data that was read
  uint8_t Reserved[116];
};
static_assert(sizeof(NET_IRIS_ENTRY) == 664);
struct NET_IRIS_GROUP {
  NET_IRIS_ENTRY stuIrisInfo[2];
  int32_t nIrisInfoNum;
  CountOrNone nIrisInfoSmallNum;
  NET_IRIS_ENTRY* pstuIrisInfoSmall;
  uint8_t Reserved[112];
};
struct NET_ACCESS_IRIS_INFO {
  char szUserID[32];
  NET_IRIS_GROUP stuIrisData[5];
  int32_t nIrisDataNum;
  uint8_t Reserved[124];
};
struct NET_IN_IRIS_WRITE {
  uint32_t dwSize;
  int32_t nNum;
  NET_ACCESS_IRIS_INFO stuIrisList[10];
};
static_assert(sizeof(NET_IN_IRIS_WRITE) == 74408);
void Map(Fields f, NET_IN_IRIS_WRITE& r);
struct NET_OUT_IRIS_WRITE {
  uint32_t dwSize;
  int32_t nFailCount;      // for how many users the request failed
  int32_t nFailCodes[10];  // 0 success, 1 an unknown reason, from 2 on a known one
};
static_assert(sizeof(NET_OUT_IRIS_WRITE) == 48);
void Map(Fields f, NET_OUT_IRIS_WRITE& r);

struct NET_IN_IRIS_USERS {
  uint32_t dwSize;
  int32_t nNum;
  char szUserIDs[10][32];
};
static_assert(sizeof(NET_IN_IRIS_USERS) == 328);

struct NET_IRIS_LIST_ENTRY {
  uint32_t nType;
  int32_t nPhotoDataLen;  // before reading the capacity of pszPhotoData, then the length of the photo
  int32_t nEigenValueLen;
  char* pszPhotoData;
  char szPhotoUrl[512];
  uint8_t byEigenValue[4096];
  uint8_t Reserved[1024];
};
struct NET_IRIS_LIST_GROUP {
  NET_IRIS_LIST_ENTRY stuIrisInfo[2];
  int32_t nIrisInfoNum;
  int32_t nIrisInfoSmallMax;
  NET_IRIS_ENTRY* pstuIrisInfoSmall;
  int32_t nIrisInfoSmallRet;
  uint8_t Reserved[1004];
};
struct NET_ACCESS_IRIS_LIST_INFO {
  char szUserID[32];
  NET_IRIS_LIST_GROUP stuIrisData[5];
  int32_t nIrisDataNum;
  uint8_t Reserved[1020];
};
struct NET_OUT_IRIS_LIST {
  uint32_t dwSize;
  int32_t nRetNum, nMaxNum;
  NET_ACCESS_IRIS_LIST_INFO* pstuIrisDataList;
  char szMessage[256];
  uint32_t nErrorCode;                // the device's error code
  int32_t nMaxRetNum, nRetFailCodes;  // capacity and count of pFailCodes
  int32_t nFailCount;                 // for how many users the request failed
  int32_t* pFailCodes;                // 0 success, otherwise an error code of the library
};
static_assert(sizeof(NET_OUT_IRIS_LIST) == 304);
bool Map(Fields f, NET_OUT_IRIS_LIST& r);

using NET_IN_IRIS_START_FIND = AccessCondition<256>;

struct NET_IRIS_MD5_INFO {
  char szLeftirisMD5[33], szRightirisMD5[33], szLeftEigenMD5[33], szRightEigenMD5[33];
  char szSmallLeftirisMD5[33], szSmallRightirisMD5[33], szSmallLeftEigenMD5[33], szSmallRightEigenMD5[33];
  uint8_t Reserved[888];
};
struct NET_IRIS_FIND_INFO {
  char szUserID[32];
  NET_IRIS_MD5_INFO stuMD5[5];
  int32_t nMD5Num;
  uint8_t Reserved[1020];
};
void Map(Fields f, NET_IRIS_FIND_INFO& r);
struct AccessIrisPage {
  uint32_t dwSize;
  int32_t nRetNum;
  NET_IRIS_FIND_INFO* pstuInfo;
  int32_t nMaxNum;
};
static_assert(sizeof(AccessIrisPage) == 24);
bool Map(Fields f, AccessIrisPage& r);

struct CReqMultiInsertAccessIris : ReadsWholeReply<"AccessIris.insertMulti", NET_IN_IRIS_WRITE, NET_OUT_IRIS_WRITE> {};
struct CReqMultiUpdateAccessIris : ReadsWholeReply<"AccessIris.updateMulti", NET_IN_IRIS_WRITE, NET_OUT_IRIS_WRITE> {};
struct CReqMultiRemoveAccessIris
    : ReadsWholeReply<"AccessIris.removeMulti", Under<"UserList", NET_IN_IRIS_USERS>, NET_OUT_IRIS_WRITE> {};
struct CReqListAccessIris
    : ReadsWholeReply<"AccessIris.list", Under<"UserIDList", NET_IN_IRIS_USERS>, NET_OUT_IRIS_LIST> {};
struct CReqRemoveAllAccessIris : Order<"AccessIris.removeAll"> {};

struct CReqStartFindAccessIris : AccessStartFind<"AccessIris.startFind", NET_IN_IRIS_START_FIND> {};
struct CReqDoFindAccessIris : ReadsWholeReply<"AccessIris.doFind", AccessPage, AccessIrisPage> {};
struct CReqStopFindAccessIris : Order<"AccessIris.stopFind", One<"Token", uint32_t>> {};

}  // namespace Quorin
