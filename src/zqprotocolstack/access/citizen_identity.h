// The citizens that an access controller stores: the data of their identity cards, their faces, fingerprints and access
// cards. Also what the controller supports, and custom data about a citizen.
#pragma once
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct NET_CITIZEN_FINGERPRINT_INFO {
  char FingerprintData[2048];
  uint8_t Reserved[1024];
};
struct NET_CITIZEN_CARD_INFO {
  char CardNo[64];
  uint8_t Reserved[512];
};
struct NET_CITIZEN_FACE_INFO {  // place and size of a face's picture in the picture data
  uint32_t Offset, Length, Width, Height;
  uint8_t Reserved[56];
};
static_assert(sizeof(NET_CITIZEN_FACE_INFO) == 72);

struct NET_CITIZEN_COLLECT_INFO {
  char CitizenID[20], Citizen[30];
  int32_t Sex;  // 3 stands for the JSON value 9
  int32_t Ethnicity;
  char Birth[12], Address[108], ValidStart[12], ValidEnd[12];
  int32_t Time;
  int32_t FingerprintInfoNum;
  NET_CITIZEN_FINGERPRINT_INFO FingerprintInfo[8];
  int32_t CardInfoNum;
  NET_CITIZEN_CARD_INFO CardInfo[5];
  int32_t FaceNum, PacketLen, FaceInfoNum;  // FaceInfoNum: count of FaceInfo
  NET_CITIZEN_FACE_INFO FaceInfo[4];
  char StudentNum[32];  // only read, not written
  uint8_t Reserved[2016];
};
static_assert(sizeof(NET_CITIZEN_COLLECT_INFO) == 30020);
void Map(Fields f, NET_CITIZEN_COLLECT_INFO& r);

struct NET_OUT_CITIZEN_IDENTITY_CAPS {
  uint32_t dwSize;
  Bool SupportSelfHelpCollect, SupportJointCollect, SupportOfflineExtract, SupportVisitor;
  int32_t MaxInsertNum;
};
void Map(Fields f, NET_OUT_CITIZEN_IDENTITY_CAPS& r);

struct NET_IN_CITIZEN_COLLECT_INFO_MULTI {
  uint32_t dwSize;
  int32_t UserInfoNum;
  NET_CITIZEN_COLLECT_INFO* UserInfo;  // the caller's array
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_CITIZEN_COLLECT_INFO_MULTI) == 32);
struct CitizenBatch {
  NET_IN_CITIZEN_COLLECT_INFO_MULTI stuIn;
  uint32_t nOptions;  // if bit 1 (0x2) is set, "Ethnicity" is written under the name "Minzu"
};
void Map(Fields f, CitizenBatch& r);

struct NET_IN_REMOVE_CITIZEN_COLLECT_INFO {
  uint32_t dwSize;
  int32_t CitizenIDNum;
  char CitizenID[100][32];
};
static_assert(sizeof(NET_IN_REMOVE_CITIZEN_COLLECT_INFO) == 3208);
void Map(Fields f, NET_IN_REMOVE_CITIZEN_COLLECT_INFO& r);

struct NET_IN_START_FIND_COLLECT_INFO {  // CitizenID and Time are only written if both are set
  uint32_t dwSize;
  char CitizenID[20];
  int32_t Time;
};
static_assert(sizeof(NET_IN_START_FIND_COLLECT_INFO) == 28);
void Map(Fields f, NET_IN_START_FIND_COLLECT_INFO& r);
struct CitizenSearch {
  uint32_t Token, Total, MaxSupportPerFind;
};
void Map(Fields f, CitizenSearch& r);
struct NET_OUT_DO_FIND_COLLECT_INFO {
  uint32_t dwSize;
  int32_t UserInfoNum;
  NET_CITIZEN_COLLECT_INFO* UserInfo;  // the caller's array, with `MaxUserInfoNum` elements
  int32_t MaxUserInfoNum;
  uint8_t Reserved[20];
};
static_assert(sizeof(NET_OUT_DO_FIND_COLLECT_INFO) == 40);
bool Map(Fields f, NET_OUT_DO_FIND_COLLECT_INFO& r);

struct NET_IN_GET_CITIZEN_CUSTOM_DATA {
  uint32_t dwSize;
  int32_t Type;
  char CitizenID[32], Name[64], RandomNum[256];
};
static_assert(sizeof(NET_IN_GET_CITIZEN_CUSTOM_DATA) == 360);
void Map(Fields f, NET_IN_GET_CITIZEN_CUSTOM_DATA& r);
struct NET_OUT_GET_CITIZEN_CUSTOM_DATA {
  uint32_t dwSize;
  char CitizenCheckData[2048];
};
static_assert(sizeof(NET_OUT_GET_CITIZEN_CUSTOM_DATA) == 2052);
void Map(Fields f, NET_OUT_GET_CITIZEN_CUSTOM_DATA& r);

struct COperateCitizenIdentifyManager_GetCaps
    : Request<"CitizenIdentityManager.getCaps", NoRecord, NET_OUT_CITIZEN_IDENTITY_CAPS> {};
struct COperateCitizenIdentifyManager_Insert : Request<"CitizenIdentityManager.insertMultiCollectInfo", CitizenBatch> {
};
struct COperateCitizenIdentifyManager_Update : Request<"CitizenIdentityManager.updateMultiCollectInfo", CitizenBatch> {
};
struct COperateCitizenIdentifyManager_Remove
    : Request<"CitizenIdentityManager.removeMultiCollectInfo", NET_IN_REMOVE_CITIZEN_COLLECT_INFO> {};
struct COperateCitizenIdentifyManager_Clear : Order<"CitizenIdentityManager.removeAllCollectInfo"> {};

struct CReqCollectInfoServiceStartFind
    : NeedsNoResult<"CitizenIdentityManager.startFindCollectInfo", NET_IN_START_FIND_COLLECT_INFO, CitizenSearch> {};
struct CReqCollectInfoServiceDoFind
    : Request<"CitizenIdentityManager.doFindCollectInfo", AccessPage, NET_OUT_DO_FIND_COLLECT_INFO> {};
struct CReqCollectInfoServiceStopFind : Order<"CitizenIdentityManager.stopFindCollectInfo", One<"Token", uint32_t>> {};

struct CReqCitizenIdentifyGetCustomData
    : Request<"CitizenIdentityManager.getCustomData", NET_IN_GET_CITIZEN_CUSTOM_DATA, NET_OUT_GET_CITIZEN_CUSTOM_DATA> {
};

}  // namespace Quorin
