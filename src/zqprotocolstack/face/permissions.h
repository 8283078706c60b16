// The permission groups of people in a device's face databases. A permission group has a schedule and a list of
// channels.
#pragma once
#include "Mapping/times.h"
#include "Mapping/versions.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_IN_START_FIND_PERMISSION {
  uint32_t dwSize;
  uint32_t Reserved1;
  int32_t UIDCount;
  uint32_t UIDs[1024];
  int32_t GroupIDCount;
  uint32_t GroupIDs[128];
  uint8_t Reserved2[2048];
};
static_assert(sizeof(NET_IN_START_FIND_PERMISSION) == 6672);
void Map(Fields f, NET_IN_START_FIND_PERMISSION& r);

struct NET_IN_DO_FIND_PERMISSION {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t BeginNumber, Count;
};
struct PermissionPage {
  NET_IN_DO_FIND_PERMISSION Page;
  uint32_t token;
};
void Map(Fields f, PermissionPage& r);

struct NET_FIND_PERMISSION_ITEM {
  uint32_t UID;
  uint32_t GroupCount, GroupIDs[356];
};
static_assert(sizeof(NET_FIND_PERMISSION_ITEM) == 1432);

struct NET_OUT_DO_FIND_PERMISSION {
  uint32_t dwSize;
  int32_t ReturnCount;
  NET_FIND_PERMISSION_ITEM* Items;  // the caller's array
  int32_t MaxCount;
};
static_assert(sizeof(NET_OUT_DO_FIND_PERMISSION) == 24);
struct FoundPermissions {
  int32_t found;
  NET_OUT_DO_FIND_PERMISSION Permissions;
};
bool Map(Fields f, FoundPermissions& r);

struct CReqStartFindPermission
    : ReadsRefusals<"faceRecognitionServer.startFindPermission", NET_IN_START_FIND_PERMISSION,
                    StartedSearch<"token", "totalCount", uint32_t, int32_t>> {};
struct CReqDoFindPermission : Request<"faceRecognitionServer.doFindPermission", PermissionPage, FoundPermissions> {};
struct CStopFindPermission : Request<"faceRecognitionServer.stopFindPermission", One<"token", uint32_t>> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_PERMISSION_GROUP_INFO {
  uint32_t PerGroupID;
  char Name[128];
  struct TimeSection TimeSection[8][6];
  int32_t PerChannelCount;
  uint32_t PerChannel[600];
  char Comment[512];
};
static_assert(sizeof(NET_PERMISSION_GROUP_INFO) == 4392);

struct NET_PERMISSION_GROUP_LIST {
  uint32_t dwSize;
  int32_t GroupCount;
  NET_PERMISSION_GROUP_INFO Groups[100];
  int32_t Operate;
};
void Map(Fields f, NET_PERMISSION_GROUP_LIST& r);

struct NET_PERMISSION_GROUP_RESULT {
  uint32_t dwSize;
  int32_t PerGroupIDCount;
  uint32_t PerGroupID[100];
  int32_t ErrCodeCount, ErrCode[100];  // ErrCode: 0 or 1; 0 any other
};
static_assert(sizeof(NET_PERMISSION_GROUP_RESULT) == 812);
void Map(Fields f, NET_PERMISSION_GROUP_RESULT& r);

struct NET_PERMISSION_PERSON_LIST {
  uint32_t dwSize;
  int32_t PersonCount;
  struct Person {
    uint32_t UID;
    int32_t PerGroupIDCount, PerGroupID[100];
    uint8_t Reserved[128];
  } Persons[300];
};
void Map(Fields f, NET_PERMISSION_PERSON_LIST& r);

struct NET_PERMISSION_PERSON_RESULT {
  uint32_t dwSize;
  int32_t UIDCount;
  uint32_t UID[300];
  int32_t ErrCodeCount, ErrCode[300];  // ErrCode: 0 to 2; 0 any other
};
static_assert(sizeof(NET_PERMISSION_PERSON_RESULT) == 2412);
void Map(Fields f, NET_PERMISSION_PERSON_RESULT& r);

}  // namespace Quorin
