// The experience registry of the device itself: sample pictures for its analysis. Many records are shared with
// experience_registry.h, which is for remote devices.
#pragma once
#include "zqprotocolstack/analysis/experience_registry.h"

namespace Quorin {

using NET_EXPERIENCE_REGISTRY_PIC_INFO = ExperienceRegistryPicture<RectU16>;
using NET_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO = NET_REMOTE_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO;
using NET_EXPERIENCE_REGISTRY_GROUP_INFO = NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO;
using NET_EXPERIENCE_REGISTRY_GROUP_DISPOSITION = NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO::Disposition;
using NET_EXPERIENCE_REGISTRY_DISPOSITION = NET_REMOTE_EXPERIENCE_REGISTRY_DISPOSITION;
using NET_EXPERIENCE_REGISTRY_ALGO_INFO = NET_REMOTE_EXPERIENCE_REGISTRY_ALGO_INFO;
using NET_EXPERIENCE_REGISTRY_GROUP_TYPE_CAPS = NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_TYPE_CAPS;

struct NET_IN_MULTI_APPEND_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  int32_t picCount;
  NET_EXPERIENCE_REGISTRY_PIC_INFO pictures[128];
  uint32_t token;
  Bool state;
  int32_t detectWay;
  uint8_t Reserved[268];
};
static_assert(sizeof(NET_IN_MULTI_APPEND_EXPERIENCE_REGISTRY) == 215328);
void Map(Fields f, NET_IN_MULTI_APPEND_EXPERIENCE_REGISTRY& r);
struct NET_OUT_MULTI_APPEND_EXPERIENCE_REGISTRY {
  uint32_t dwSize;
  int32_t errCodeCount;
  uint32_t errCodes[128];
  uint32_t successCount;
  CountOrNone successCapacity;
  NET_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO* success;  // the caller's array, with `successCapacity` elements
};
static_assert(sizeof(NET_OUT_MULTI_APPEND_EXPERIENCE_REGISTRY) == 536);
void Map(Fields f, NET_OUT_MULTI_APPEND_EXPERIENCE_REGISTRY& r);

struct NET_IN_FIND_EXPERIENCE_REGISTRY_GROUP {
  uint32_t dwSize;
  int32_t groupIDCount;
  char groupIDs[64][64], groupType[32];
};
static_assert(sizeof(NET_IN_FIND_EXPERIENCE_REGISTRY_GROUP) == 4136);
void Map(Fields f, NET_IN_FIND_EXPERIENCE_REGISTRY_GROUP& r);
using NET_OUT_FIND_EXPERIENCE_REGISTRY_GROUP = NET_OUT_FIND_REMOTE_EXPERIENCE_REGISTRY_GROUP;

using NET_OUT_GET_EXPERIENCE_REGISTRY_DETECT_TOKEN = RemoteExperienceRegistryToken;

struct NET_IN_ATTACH_EXPERIENCE_REGISTRY_FEATURE_STATE {
  uint32_t dwSize;
  int32_t tokenCount, tokens[32];  // tokens: values of NET_IN_MULTI_APPEND_EXPERIENCE_REGISTRY::token
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_ATTACH_EXPERIENCE_REGISTRY_FEATURE_STATE) == 152);
void Map(Fields f, NET_IN_ATTACH_EXPERIENCE_REGISTRY_FEATURE_STATE& r);
struct NET_EXPERIENCE_REGISTRY_FAILED_PIC_DETAIL {
  int32_t detectWay;
  char smallName[64], bigName[64];
  uint32_t errCode;
  char bigID[64];
  uint8_t Reserved[256];
};
struct NET_EXPERIENCE_REGISTRY_SUCCESS_PIC_DETAIL {
  char bigID[64];
  uint8_t Reserved[256];
};
struct NET_EXPERIENCE_REGISTRY_FEATURE_STATE {
  uint32_t progress, token, succeedCnt, failedCnt;
  int32_t failedPicCount;
  NET_EXPERIENCE_REGISTRY_FAILED_PIC_DETAIL failedPics[100];
  int32_t successPicCount;
  NET_EXPERIENCE_REGISTRY_SUCCESS_PIC_DETAIL successPics[100];
  char groupID[64];
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_EXPERIENCE_REGISTRY_FEATURE_STATE) == 79736);
void Map(Fields f, NET_EXPERIENCE_REGISTRY_FEATURE_STATE& r);

// The library has no request classes for the following input records and NET_OUT_EXPERIENCE_REGISTRY_SOURCE_PIC;
// applications define their own classes (zqprotocolstack/request.h).

struct NET_IN_EXPERIENCE_REGISTRY_CAPS {
  uint32_t dwSize;
  char algoType[64];
};
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_CAPS& r);
using NET_OUT_EXPERIENCE_REGISTRY_CAPS = NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS;

struct NET_IN_EXPERIENCE_REGISTRY_CREATE_GROUP {
  uint32_t dwSize;
  NET_EXPERIENCE_REGISTRY_GROUP_DEFINITION group;
  char groupID[64];
};
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_CREATE_GROUP& r);
using NET_OUT_EXPERIENCE_REGISTRY_CREATE_GROUP = NET_OUT_CREATE_REMOTE_EXPERIENCE_REGISTRY_GROUP;

struct NET_IN_EXPERIENCE_REGISTRY_MODIFY_GROUP {
  uint32_t dwSize;
  NET_EXPERIENCE_REGISTRY_GROUP_UPDATE group;
};
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_MODIFY_GROUP& r);
using NET_OUT_EXPERIENCE_REGISTRY_MODIFY_GROUP = NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP;

struct NET_IN_EXPERIENCE_REGISTRY_DELETE_GROUP {
  uint32_t dwSize;
  char groupID[64];
};
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_DELETE_GROUP& r);
using NET_OUT_EXPERIENCE_REGISTRY_DELETE_GROUP = NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP;

struct NET_IN_EXPERIENCE_REGISTRY_SOURCE_PIC {
  uint32_t dwSize;
  int32_t sourcePicCount;
  char sourcePicIDs[100][64], groupID[64];
};
void Map(Fields f, NET_IN_EXPERIENCE_REGISTRY_SOURCE_PIC& r);
struct NET_OUT_EXPERIENCE_REGISTRY_SOURCE_PIC {
  uint32_t dwSize;
  int32_t errCodeCount;
  uint32_t errCodes[100];
};
void Map(Fields f, NET_OUT_EXPERIENCE_REGISTRY_SOURCE_PIC& r);

struct CReqMultiAppendExperienceRegistry
    : ReadsRefusals<"ExperienceRegistry.multiAppend", NET_IN_MULTI_APPEND_EXPERIENCE_REGISTRY,
                    NET_OUT_MULTI_APPEND_EXPERIENCE_REGISTRY> {};
struct CReqFindExperienceRegistryGroup
    : NeedsNoResult<"ExperienceRegistry.findGroup", NET_IN_FIND_EXPERIENCE_REGISTRY_GROUP,
                    NET_OUT_FIND_EXPERIENCE_REGISTRY_GROUP> {};
struct CReqGetExperienceRegistryDetectToken
    : NeedsNoResult<"ExperienceRegistry.getDetectToken", NoRecord, NET_OUT_GET_EXPERIENCE_REGISTRY_DETECT_TOKEN> {};
struct CReqAttachExperienceRegistryFeatureState
    : Attach<"ExperienceRegistry.attachFeatureState", "client.notifyFeatureState",
             LargeRecord<NET_EXPERIENCE_REGISTRY_FEATURE_STATE>, NET_IN_ATTACH_EXPERIENCE_REGISTRY_FEATURE_STATE> {};
struct CReqDetachExperienceRegistryFeatureState : Detach<"ExperienceRegistry.detachFeatureState", One<"SID">> {};

}  // namespace Quorin
