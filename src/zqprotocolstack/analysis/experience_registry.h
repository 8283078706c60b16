// The experience registry of a remote device: sample pictures for its analysis. The pictures are in groups, which can
// be deployed on channels.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// ---- groups ----
struct NET_REMOTE_EXPERIENCE_REGISTRY_DISPOSITION {
  int32_t deployedChannel;
  uint32_t similarity;
  Bool enable;
  uint8_t Reserved[68];
};

struct NET_EXPERIENCE_REGISTRY_GROUP_DEFINITION {
  char groupName[128];
  int32_t cutoutPolicy;
  char groupDetail[256], openType[128];
  uint32_t similarity, sampleAttribute;
  Bool enable;
  char algoType[64], detectType[64], groupType[64];
  int32_t channel;
  char classType[32], ruleType[32], objectType[32];
  int32_t dispositionCount;
  NET_REMOTE_EXPERIENCE_REGISTRY_DISPOSITION dispositions[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_EXPERIENCE_REGISTRY_GROUP_DEFINITION) == 6968);
void Map(Fields f, NET_EXPERIENCE_REGISTRY_GROUP_DEFINITION& r);

struct NET_IN_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  uint32_t channel;
  NET_EXPERIENCE_REGISTRY_GROUP_DEFINITION group;
  char groupID[64];
};
void Map(Fields f, NET_IN_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);
struct NET_OUT_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  char groupID[64];
  int32_t groupNumID;
};
void Map(Fields f, NET_OUT_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);

struct NET_IN_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  int32_t groupIDCount;
  char groupIDs[64][64], groupType[32];
  uint32_t channel;
};
void Map(Fields f, NET_IN_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);

struct NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO {
  char groupID[64], groupName[128];
  int32_t cutoutPolicy;  // 0 or 1, -1 any other or missing
  char groupDetail[256];
  int32_t groupSize;
  int32_t taskIDCount;
  uint32_t taskIDs[1024];
  char openType[128];
  int32_t registerStatus;
  uint32_t similarity;
  int32_t sampleAttribute;
  Bool enable;
  char detectType[64], algoType[64];
  int32_t groupNumID;
  char groupType[32];
  int32_t channel;
  char classType[32], classAlias[32], ruleType[32], eventType[32], objectType[32];
  int32_t dispositionCount;
  struct Disposition {
    int32_t deployedChannel;
    uint32_t similarity;
    Bool enable;
    uint8_t Reserved[252];
  } dispositions[64];
  uint8_t Reserved[256];
};
struct NET_OUT_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  CountOrNone capacity;
  uint32_t returnedCount;
  NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO* groups;  // the caller's array, with `capacity` elements; must not be null
};
bool Map(Fields f, NET_OUT_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);

struct NET_EXPERIENCE_REGISTRY_GROUP_UPDATE {
  char groupID[64], groupName[128], groupDetail[256];
  uint32_t similarity;
  Bool enable;
  int32_t dispositionCount;
  NET_REMOTE_EXPERIENCE_REGISTRY_DISPOSITION dispositions[64];
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_EXPERIENCE_REGISTRY_GROUP_UPDATE) == 6600);
void Map(Fields f, NET_EXPERIENCE_REGISTRY_GROUP_UPDATE& r);

struct NET_IN_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  uint32_t channel;
  NET_EXPERIENCE_REGISTRY_GROUP_UPDATE group;
};
void Map(Fields f, NET_IN_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);
struct NET_IN_DELETE_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  uint32_t channel;
  char groupID[64];
};
void Map(Fields f, NET_IN_DELETE_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);
struct NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  int32_t errCode;
  int32_t taskIDCount;
  uint32_t taskIDs[256];
  int32_t channelCount;
  uint32_t channels[256];
};
void Map(Fields f, NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);
using NET_OUT_DELETE_REMOTE_EXPERIENCE_REGISTRY_GROUP = NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP;

struct NET_IN_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO {
  uint32_t dwSize;
  uint32_t channel;
  char groupType[32];
};
void Map(Fields f, NET_IN_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO& r);
struct NET_OUT_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO {
  uint32_t dwSize;
  uint32_t totalSize, freeSize, totalCount, freeCount;
};
void Map(Fields f, NET_OUT_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO& r);

struct NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  int32_t groupIDCount;
  char groupIDs[64][64];
  uint32_t channel;
};
void Map(Fields f, NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY_GROUP& r);
struct RemoteExperienceRegistryToken {
  uint32_t dwSize;
  uint32_t token;
};
void Map(Fields f, RemoteExperienceRegistryToken& r);
using NET_OUT_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY_GROUP = RemoteExperienceRegistryToken;

// ---- capabilities ----
struct NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS {
  uint32_t dwSize;
  uint32_t channel;
  char algoType[64];
};
void Map(Fields f, NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS& r);

struct NET_REMOTE_EXPERIENCE_REGISTRY_ALGO_INFO {
  char algoName[128];
  Bool subclasses;
  uint32_t isPostiveSupport;
  uint8_t Reserved[256];
};
struct NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_TYPE_CAPS {
  char groupType[32];
  uint32_t maxGroupNum, picStorageNum, importSmallNumber;
  int32_t supportDetectWay;
  uint32_t supportedSceneCount;
  Bool supportedChannel, supportDisposition;
  int32_t singlePicMaxLength;
  uint32_t importBigNumber;
  int32_t supportedObjectCount;
  struct Object {
    char objectType[32];
    uint8_t Reserved[256];
  } supportedObjects[16];
  uint32_t similarity;
  uint8_t Reserved[1020];
};
struct NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS {
  uint32_t dwSize;
  uint32_t maxGroupNum, maxWorkSuitNum;
  int32_t multiAppendPicLength, singlePicMaxLength;
  uint32_t singleLinkGroupNum, importBigNumber;
  int32_t algoCount;
  NET_REMOTE_EXPERIENCE_REGISTRY_ALGO_INFO algos[128];
  int32_t openAlgoCount;
  char openAlgos[128][64];
  uint32_t groupTypeCount;
  CountOrNone groupTypeCapacity;
  NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_TYPE_CAPS* groupTypes;  // the caller's array, with `groupTypeCapacity` elements
};
void Map(Fields f, NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS& r);

// ---- pictures ----
struct NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_DETECT_TOKEN {
  uint32_t dwSize;
  uint32_t channel;
};
void Map(Fields f, NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_DETECT_TOKEN& r);
using NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_DETECT_TOKEN = RemoteExperienceRegistryToken;

struct NET_REMOTE_EXPERIENCE_REGISTRY_EVENT_INFO {
  DateTime utc;  // in local time, despite its name; written as seconds since 1970
  int32_t channel;
  char eventClass[32], ruleType[32], objectType[32];
  uint32_t ptzPresetId;
};
template <class Box> struct ExperienceRegistryPicture {
  char groupID[64], bigID[64], bigName[64];
  uint32_t imageWidth, imageHeight, imageOffset, imageLength;
  char filePath[512], smallName[64];
  int32_t objectRectCount;
  Box objectRects[32];
  NET_REMOTE_EXPERIENCE_REGISTRY_EVENT_INFO eventInfo;
  uint8_t Reserved[508];
};
using NET_REMOTE_EXPERIENCE_REGISTRY_APPEND_PIC_INFO = ExperienceRegistryPicture<Rect16>;
template <class Box> void Map(Fields f, ExperienceRegistryPicture<Box>& r);
struct NET_IN_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  int32_t picCount;
  NET_REMOTE_EXPERIENCE_REGISTRY_APPEND_PIC_INFO pictures[128];
  uint32_t token;
  Bool state;
  int32_t detectWay;
  uint8_t Reserved1[252];
  uint32_t channel;
  uint8_t Reserved2[12];
};
void Map(Fields f, NET_IN_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY& r);

struct NET_REMOTE_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO {
  char id[64], name[128], url[128];
  uint8_t Reserved[256];
};
void Map(Fields f, NET_REMOTE_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO& r);
struct NET_OUT_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  int32_t errCodeCount;
  uint32_t errCodes[128];
  NET_REMOTE_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO success[1024];
  int32_t successCount;
};
void Map(Fields f, NET_OUT_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY& r);

struct NET_IN_START_FIND_REMOTE_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  int32_t groupIDCount;
  char groupIDs[128][64];
  int32_t featureStateCount;
  uint32_t featureStates[5];
  uint32_t channel;
};
void Map(Fields f, NET_IN_START_FIND_REMOTE_EXPERIENCE_REGISTRY& r);
struct NET_OUT_START_FIND_REMOTE_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  uint32_t totalCount;
};
struct RemoteExperienceRegistrySearch {
  NET_OUT_START_FIND_REMOTE_EXPERIENCE_REGISTRY Out;
  uint32_t token;
};
void Map(Fields f, RemoteExperienceRegistrySearch& r);

struct NET_IN_DO_FIND_REMOTE_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  uint32_t beginNumber, count;
};
struct RemoteExperienceRegistryPage {
  uint32_t token, channel;
  NET_IN_DO_FIND_REMOTE_EXPERIENCE_REGISTRY Page;
};
void Map(Fields f, RemoteExperienceRegistryPage& r);

struct NET_REMOTE_EXPERIENCE_REGISTRY_PIC_INFO {
  char bigID[64], bigUrl[128];
  RectU16 objectRect;
  char groupID[64], smallID[64], smallUrl[64];
  uint32_t bigImportTime, smallImportTime, imageLength, featureState;
  int32_t eventChannel;
  char eventClass[32], eventRuleType[32], eventObjectType[32];
  uint32_t eventPtzPresetId;
  uint8_t Reserved1[256];
  char bigName[64], smallName[64];
  uint8_t Reserved2[1024];
};
struct NET_OUT_DO_FIND_REMOTE_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  int32_t found;
  CountOrNone capacity;
  uint32_t returnedCount;
  NET_REMOTE_EXPERIENCE_REGISTRY_PIC_INFO* pictures;  // the caller's array, with `capacity` elements
};
void Map(Fields f, NET_OUT_DO_FIND_REMOTE_EXPERIENCE_REGISTRY& r);

struct RemoteExperienceRegistryStop {
  uint32_t token, channel;
};
void Map(Fields f, RemoteExperienceRegistryStop& r);

struct NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  uint32_t channel;
  char groupID[64];
  struct Picture {
    char smallID[64];
    uint8_t Reserved[256];
  } pictures[100];
  int32_t picCount;
};
void Map(Fields f, NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY& r);
using NET_OUT_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY = RemoteExperienceRegistryToken;

struct NET_IN_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE {
  uint32_t dwSize;
  uint32_t channel;
  char fileName[260];
  uint32_t offset, needLength;
  char groupType[32];
};
void Map(Fields f, NET_IN_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE& r);
struct NET_OUT_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE {
  uint32_t dwSize;
  uint32_t fileLength, packetLength;
  uint8_t Reserved[20];  // a reply doesn't change these bytes
};
void Map(Fields f, NET_OUT_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE& r);

struct CReqCreateRemoteExperienceRegistryGroup
    : Request<"RemoteExperienceRegistry.createGroup", NET_IN_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP,
              NET_OUT_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP> {};
struct CReqFindRemoteExperienceRegistryGroup
    : Request<"RemoteExperienceRegistry.findGroup", NET_IN_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP,
              NET_OUT_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP> {};
struct CReqModifyRemoteExperienceRegistryGroup
    : Request<"RemoteExperienceRegistry.modifyGroup", NET_IN_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP,
              NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP> {};
struct CReqDeleteRemoteExperienceRegistryGroup
    : Request<"RemoteExperienceRegistry.deleteGroup", NET_IN_DELETE_REMOTE_EXPERIENCE_REGISTRY_GROUP,
              NET_OUT_DELETE_REMOTE_EXPERIENCE_REGISTRY_GROUP> {};
struct CReqGetRemoteExperienceRegistryGroupSpaceInfo
    : Request<"RemoteExperienceRegistry.getGroupSpaceInfo", NET_IN_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO,
              NET_OUT_GET_REMOTE_EXPERIENCE_REGISTRY_GROUP_SPACE_INFO> {};
struct CReqReAbstractRemoteExperienceRegistryGroup
    : Request<"RemoteExperienceRegistry.groupReAbstract", NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY_GROUP,
              NET_OUT_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY_GROUP> {};
struct CReqGetAppendRemoteExperienceRegistryCaps
    : Request<"RemoteExperienceRegistry.getCaps", NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS,
              NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS> {};

struct CReqGetAppendRemoteExperienceRegistryDetectToken
    : Request<"RemoteExperienceRegistry.getDetectToken", NET_IN_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_DETECT_TOKEN,
              NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_DETECT_TOKEN> {};
struct CReqMultiAppendRemoteExperienceRegistry
    : ReadsRefusals<"RemoteExperienceRegistry.multiAppend", NET_IN_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY,
                    NET_OUT_MULTI_APPEND_REMOTE_EXPERIENCE_REGISTRY> {};
struct CReqStartFindRemoteExperienceRegistry
    : Request<"RemoteExperienceRegistry.startFind", NET_IN_START_FIND_REMOTE_EXPERIENCE_REGISTRY,
              RemoteExperienceRegistrySearch> {};
struct CReqDoFindRemoteExperienceRegistry : Request<"RemoteExperienceRegistry.doFind", RemoteExperienceRegistryPage,
                                                    NET_OUT_DO_FIND_REMOTE_EXPERIENCE_REGISTRY> {};
struct CReqStopFindRemoteExperienceRegistry : Order<"RemoteExperienceRegistry.stopFind", RemoteExperienceRegistryStop> {
};
struct CReqReAbstractRemoteExperienceRegistry
    : Request<"RemoteExperienceRegistry.reAbstract", NET_IN_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY,
              NET_OUT_REABSTRACT_REMOTE_EXPERIENCE_REGISTRY> {};
struct CReqDownloadRemoteExperienceRegistryPiece
    : Request<"RemoteExperienceRegistry.downloadPiece", NET_IN_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE,
              NET_OUT_DOWNLOAD_REMOTE_EXPERIENCE_REGISTRY_PIECE> {};

}  // namespace Quorin
