// The service "FaceInfoManager" for the faces of an access controller's users. faces.h has the service "AccessFace".
#pragma once
#include "zqprotocolstack/access/faces.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct FaceInfoFindStart : ACS_FIND_START_IN {};
void Map(Fields f, FaceInfoFindStart& r);
using FaceInfoSearch = StartedSearch<"token", "total">;
using FaceInfoPage = SearchPage<ACS_FIND_PAGE_IN, "token", "offset", "count">;
struct FaceInfoDigests : ACS_FACE_FIND_RECORD {};
void Map(Fields f, FaceInfoDigests& r);
struct FaceInfoFound {
  FaceInfoDigests* info;  // belongs to the request, and is valid until the next reply
  int32_t infoNum;
};
bool Map(Fields f, FaceInfoFound& r);

struct NET_USER_PICTURE_DATA {
  const char* PhotoData;  // the caller's buffer
  int32_t PhotoDataLen;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_USER_PICTURE_DATA) == 1032);
struct NET_IN_RETURN_USER_PICTURE {
  uint32_t dwSize;
  int32_t Result;
  char CitizenID[32], UserID[64];
  NET_USER_PICTURE_DATA PhotoData[5];
  int32_t PhotoDataNum;
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_IN_RETURN_USER_PICTURE) == 5272);
void Map(Fields f, NET_IN_RETURN_USER_PICTURE& r);

// The library has no request classes for FaceInfoOfUser, FaceInfoRead, FaceInfoPhoto, FaceInfoEigen and FaceInfoCaps;
// applications define their own classes (zqprotocolstack/request.h). The caller provides the buffers that the pointers
// point to. A member ...Room is the capacity of a buffer, ...Len the length of the data in it.

// The faces of a user, to be added or changed.
struct FaceInfoData {
  char UserName[128];
  int32_t RoomNoNum;
  char RoomNo[32][16];
  int32_t FaceDataNum;
  char FaceData[20][2048];
  // The length of each face in bytes. The bytes are written as Base64. An element of FaceData with the length 0 is a
  // string, which is written as it is.
  int32_t FaceDataLen[20];
  int32_t PhotoDataNum, PhotoDataLen[5];
  char* PhotoData[5];
  Bool HasValidDate;
  DateTime ValidDateStart, ValidDateEnd;
  int32_t ValidCounts;
  ExactGiven HasValidCounts;
  Bool IsFaceDataEx;  // use FaceDataEx instead of FaceData
  char* FaceDataEx[20];
};
struct FaceInfoOfUser {
  uint32_t dwSize;
  char UserID[32];
  FaceInfoData info;
};
bool Map(Fields f, FaceInfoOfUser& r);  // returns false if a face or a photo can't be written

struct FaceInfoRead {
  uint32_t dwSize;
  int32_t FaceDataNum;
  char FaceData[20][2048];
  int32_t PhotoDataNum, PhotoDataRoom[5], PhotoDataLen[5];
  char* PhotoData[5];
};
bool Map(Fields f, FaceInfoRead& r);

struct FaceInfoPhoto {
  uint32_t dwSize;
  int32_t PhotoDataLen;
  char* PhotoData;
};
bool Map(Fields f, FaceInfoPhoto& r);
struct FaceInfoEigen {
  uint32_t dwSize;
  int32_t FaceEigenRoom, FaceEigenLen;
  char* FaceEigen;
};
bool Map(Fields f, FaceInfoEigen& r);

struct FaceInfoCaps {
  uint32_t dwSize;
  int32_t RecognitionType, RecognitionAlgorithm, RecognitionVersion, MaxFaces, MaxPhotoSize, MaxInsertRate;
  Bool IsSupportGetPhoto, IsSupportFaceEigen, IsSupportMultiFace, IsSupportOnlyImportFaceEigen;
};
void Map(Fields f, FaceInfoCaps& r);

struct CReqFaceInfoManagerStartFind : NeedsNoResult<"FaceInfoManager.startFind", FaceInfoFindStart, FaceInfoSearch> {};
struct CReqFaceInfoManagerDoFind : Request<"FaceInfoManager.doFind", FaceInfoPage, FaceInfoFound> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqFaceInfoManagerStopFind : Order<"FaceInfoManager.stopFind", One<"token", uint32_t>> {};
struct CReqFaceInfoManagerReturnUserPicture : Order<"FaceInfoManager.returnUserPicture", NET_IN_RETURN_USER_PICTURE> {};

}  // namespace Quorin
