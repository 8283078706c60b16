// The groups into which a device sorts the people of its face databases, and data about the groups, such as the
// channels to which they are assigned.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_PASSERBY_DB_CONFIG {
  uint32_t Capacity;
  int32_t OverWrite;
  struct DuplicateRemoval {
    Bool Enable;
    int32_t Type;
    struct TimeSection TimeSection[8][6];
    uint32_t Interval;
  } DuplicateRemove;
  uint8_t Reserved1[260];
  uint32_t FileHoldTime;
  uint8_t Reserved2[260];
};
static_assert(sizeof(NET_PASSERBY_DB_CONFIG) == 1888);

struct NET_FACE_GROUP_INFO {
  uint32_t dwSize;
  int32_t GroupType;  // code of FaceDbTypeNames
  char GroupID[64], GroupName[128], GroupDetail[256];
  // The members from groupSize to FeatureState are only read, those from PasserbyDBConfig to OverWrite only written.
  uint32_t groupSize;
  int32_t similarityNum, similarity[1024];
  int32_t channelsNum, channels[1024];
  uint32_t FeatureState[4];
  int32_t GroupAttribute;  // 1 normal, 2 black list, 3 white list, 4 VIP, 5 staff, 6 leader
  NET_PASSERBY_DB_CONFIG PasserbyDBConfig;
  uint32_t Similarity, MaskSimilarity, Capacity;
  int32_t OverWrite;  // the number in the JSON plus 1; 0 is not written
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_FACE_GROUP_INFO) == 10588);
void Map(Fields f, NET_FACE_GROUP_INFO& r);

struct NET_IN_CREATE_FACE_GROUP {
  uint32_t dwSize;
  NET_FACE_GROUP_INFO group;
};
using NET_IN_MODIFY_FACE_GROUP = NET_IN_CREATE_FACE_GROUP;

struct NET_FACE_GROUP_ID {
  uint32_t dwSize;
  char groupID[64];
};
static_assert(sizeof(NET_FACE_GROUP_ID) == 68);
void Map(Fields f, NET_FACE_GROUP_ID& r);
using NET_OUT_CREATE_FACE_GROUP = NET_FACE_GROUP_ID;
using NET_IN_DELETE_FACE_GROUP = NET_FACE_GROUP_ID;
using NET_IN_FIND_FACE_GROUP = NET_FACE_GROUP_ID;

// NET_OUT_FIND_FACE_GROUP and NET_FACE_GROUP_REF are for applications: the library itself doesn't use them. CopyVersion
// (Mapping/versions.h) copies them between their versions, without the groups that pGroupInfo points to.
struct NET_OUT_FIND_FACE_GROUP {
  uint32_t dwSize;
  NET_FACE_GROUP_INFO* pGroupInfo;
  uint32_t nMaxGroupNum, nGroupNum;
};
static_assert(sizeof(NET_OUT_FIND_FACE_GROUP) == 24);
struct NET_FACE_GROUP_REF {
  uint32_t dwSize;
  uint32_t Reserved1;
  uint64_t Reserved2;
};

// Assigns groups to a channel. similary[i] is the similarity for the group groupID[i].
struct NET_IN_SET_FACE_GROUP {
  uint32_t dwSize;
  int32_t channel;
  CountOrNone groupIDNum;
  char groupID[128][64];
  int32_t similaryNum, similary[128];
};
static_assert(sizeof(NET_IN_SET_FACE_GROUP) == 8720);
void Map(Fields f, NET_IN_SET_FACE_GROUP& r);

// The library has no request classes for the records from FaceGroupsOfChannel to FacePersonUIDs; applications define
// their own classes (zqprotocolstack/request.h).

struct FaceGroupsOfChannel {
  uint32_t dwSize;
  int32_t groupIDNum;
  char groupID[128][64];
  int32_t similaryNum, similary[128];
};
void Map(Fields f, FaceGroupsOfChannel& r);

// The channels to which a group is assigned, with the similarity for each channel.
struct ChannelsOfFaceGroup {
  uint32_t dwSize;
  char groupID[64];
  int32_t listNum;
  struct Channel {
    int32_t channel, similary;
    char channelCode[248];
  } list[1024];
};
void Map(Fields f, ChannelsOfFaceGroup& r);

struct ChannelNumbersOfFaceGroup {
  uint32_t dwSize;
  char groupID[64];
  int32_t channelNum, channel[1024];
};
void Map(Fields f, ChannelNumbersOfFaceGroup& r);

struct FaceGroupReport {
  uint32_t dwSize;
  int32_t reportNum;
  Bool report[1024];
};
void Map(Fields f, FaceGroupReport& r);

struct FaceGroupIDs {
  uint32_t dwSize;
  int32_t GroupIDNum;
  char GroupID[128][64];
};
void Map(Fields f, FaceGroupIDs& r);

struct FacePersonUIDs {
  struct Person {
    char UID[1056];
  };
  uint32_t dwSize;
  int32_t personNum;
  Person* person;  // the caller's array
};
void Map(Fields f, FacePersonUIDs& r);

// ---- requests ----
struct NET_OUT_GET_GROUP_SPACE_INFO {
  uint32_t dwSize;
  uint32_t totalSize, freeSize, totalCount, freeCount;
};
static_assert(sizeof(NET_OUT_GET_GROUP_SPACE_INFO) == 20);
void Map(Fields f, NET_OUT_GET_GROUP_SPACE_INFO& r);

struct CReqAddFaceRecognitionGroup
    : ReadsRefusals<"faceRecognitionServer.createGroup", One<"group", NET_FACE_GROUP_INFO>, NET_OUT_CREATE_FACE_GROUP> {
};
struct CReqDeleteFaceRecognitionGroup : Request<"faceRecognitionServer.deleteGroup", NET_IN_DELETE_FACE_GROUP> {};
struct CReqModifyFaceRecognitionGroup
    : Request<"faceRecognitionServer.modifyGroup", One<"group", NET_FACE_GROUP_INFO>> {};
struct CReqFindFaceRecognitionGroup
    : ReadsRefusals<"faceRecognitionServer.findGroup", NET_IN_FIND_FACE_GROUP, List<"GroupList", NET_FACE_GROUP_INFO>> {
};
struct CReqSetFaceRecognitionGroup : Request<"faceRecognitionServer.setGroup", NET_IN_SET_FACE_GROUP> {};
struct CReqGetFaceRecognitionGroupSpaceInfo
    : Request<"faceRecognitionServer.getGroupSpaceInfo", NoRecord, NET_OUT_GET_GROUP_SPACE_INFO> {};

}  // namespace Quorin
