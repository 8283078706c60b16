// Notifications of an access controller that collects the faces, fingerprints, cards, irises and palms of people, or
// sends the data of a user. Also what the controller should collect, the result, and its capabilities.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_COLLECTION_DATA_INFO {
  uint32_t nLength, nOffset, nType, nErrorCode;
  uint8_t Reserved[112];
};
struct NET_NOTIFY_PERSON_COLLECTION {
  DateTime stuTime;  // in UTC
  char szUUID[128], szUserID[64];
  NET_COLLECTION_DATA_INFO stuDataInfo[20];
  int32_t nDataInfoNum;
  uint8_t Reserved[1020];
};
void Map(Fields f, NET_NOTIFY_PERSON_COLLECTION& r);

struct NET_USER_BINARY_DATA_INFO {
  int32_t nType;  // -1 if missing
  int32_t nOffset, nLength;
  uint8_t Reserved[20];
};
struct NET_NOTIFY_PUSH_USER_INFO {
  char szUserID[64], szUserName[512], szPassword[32], szIDCardNo[20];
  int32_t nBinaryDataInfoNum;
  NET_USER_BINARY_DATA_INFO stuBinaryDataInfo[20];
  int32_t nCardNoNum;
  char szCardNo[5][32];
  int32_t nFingerPrintNum;
  int32_t nFingerPrintLen[10];
  uint8_t byFingerPrintData[10][4096];
  char szUUID[64];
  uint8_t Reserved[1020];
};
bool Map(Fields f, NET_NOTIFY_PUSH_USER_INFO& r);

// What a device should collect of a person, the result, and the device's capabilities. The library has no request
// classes for the following records; applications define their own classes (zqprotocolstack/request.h).

struct NET_PERSON_COLLECTION_INFO {
  uint32_t dwSize, nType;
  char szUUID[128];
  int32_t nAllowTime, nFaceCount, nFingerCount, nCardCount, nIrisCount;
  char szUserID[64];
  int32_t nPalmCount, nPalmStyle, nIrisStyle;
};
void Map(Fields f, NET_PERSON_COLLECTION_INFO& r);
struct NET_PERSON_COLLECTION_RESULT {
  uint32_t dwSize, nResult;
  char szUserID[64], szUUID[128];
};
void Map(Fields f, NET_PERSON_COLLECTION_RESULT& r);
struct NET_PERSON_COLLECTION_CAPS {
  uint32_t dwSize;
  Bool bSupportMixedCollection;
  uint32_t nSupportCollectionType;
  int32_t nCardReaderNum;
  char szCardReaderIDs[32][32];
  int32_t nFingerReaderNum;
  char szFingerReaderIDs[32][32];
};
void Map(Fields f, NET_PERSON_COLLECTION_CAPS& r);

struct CAttachAccessPersonCollection : Attach<"AccessPersonCollection.attachPersonCollection",
                                              "client.notifyPersonCollection", NET_NOTIFY_PERSON_COLLECTION> {};
struct CDetachAccessPersonCollection : Detach<"AccessPersonCollection.detachPersonCollection"> {};
struct CAttachAccessPersonCollectionPushProc
    : Attach<"AccessPersonCollection.attachPushProc", "client.notifyPushUserInfo", NET_NOTIFY_PUSH_USER_INFO> {};
struct CDetachAccessPersonCollectionPushProc : Detach<"AccessPersonCollection.detachPushProc"> {};

}  // namespace Quorin
