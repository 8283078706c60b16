// The face recognition of a remote device: its groups, the people in them, searches for people, its files and its
// capabilities.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/records/person.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

inline constexpr Names RemoteFaceGroupTypeNames =
    Names(",HistoryDB,BlackListDB,AlarmDB").orMinusOne().writeEmptyNames();

// ---- groups ----
struct NET_IN_REMOTE_FACE_RECOGNITION_CREATE_GROUP {
  uint32_t dwSize;
  uint32_t channel;
  char GroupName[128], GroupDetail[256];
  int32_t GroupType;  // code of RemoteFaceGroupTypeNames; any other is not written
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_CREATE_GROUP) == 400);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_CREATE_GROUP& r);
struct NET_OUT_REMOTE_FACE_RECOGNITION_CREATE_GROUP {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char groupID[64];
};
static_assert(sizeof(NET_OUT_REMOTE_FACE_RECOGNITION_CREATE_GROUP) == 72);
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_CREATE_GROUP& r);

struct NET_IN_REMOTE_FACE_RECOGNITION_FIND_GROUP {
  uint32_t dwSize;
  uint32_t channel;
  char groupID[64];
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_FIND_GROUP) == 72);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_FIND_GROUP& r);
using NET_IN_REMOTE_FACE_RECOGNITION_DELETE_GROUP = NET_IN_REMOTE_FACE_RECOGNITION_FIND_GROUP;

struct NET_REMOTE_FACE_RECOGNITION_GROUP_INFO {
  int32_t groupType;  // code of RemoteFaceGroupTypeNames; 0 if missing, -1 any other
  int32_t groupSize;
  char groupName[128], groupDetail[256], groupID[64];
  int32_t channelsNum, similarityNum;
  int32_t channels[1024];
  uint32_t similarity[1024];
  WeekTimeSchedule TimeSection;
  uint32_t FeatureState[4];
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_REMOTE_FACE_RECOGNITION_GROUP_INFO) == 11040);
struct NET_OUT_REMOTE_FACE_RECOGNITION_FIND_GROUP {
  uint32_t dwSize;
  int32_t GroupNum;
  NET_REMOTE_FACE_RECOGNITION_GROUP_INFO Groups[64];
};
static_assert(sizeof(NET_OUT_REMOTE_FACE_RECOGNITION_FIND_GROUP) == 706568);
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_FIND_GROUP& r);

struct NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_GROUP {
  uint32_t dwSize;
  uint32_t channel;
  int32_t GroupType;  // code of RemoteFaceGroupTypeNames; any other is not written
  uint32_t Similarity;
  char GroupName[128], GroupDetail[256], GroupID[64];
  uint8_t Reserved[64];
  WeekTimeSchedule TimeSection;
  Bool KeepSimilarity, KeepTimeSection;  // Similarity or TimeSection is not written if its flag is set
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_GROUP) == 1884);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_GROUP& r);

// Assigns groups to a channel. similary[i] is the similarity for the group groupID[i].
struct NET_IN_REMOTE_FACE_RECOGNITION_SET_GROUP {
  uint32_t dwSize;
  int32_t channel;
  int32_t groupIDNum, similaryNum;
  char groupID[128][64];
  uint8_t similary[128];
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_SET_GROUP) == 8336);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_SET_GROUP& r);
struct NET_IN_REMOTE_FACE_RECOGNITION_GET_GROUP {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_GET_GROUP& r);
struct NET_OUT_REMOTE_FACE_RECOGNITION_GET_GROUP {
  uint32_t dwSize;
  int32_t groupIDNum;
  char groupID[128][64];
  int32_t similary[128];
};
static_assert(sizeof(NET_OUT_REMOTE_FACE_RECOGNITION_GET_GROUP) == 8712);
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_GET_GROUP& r);

struct NET_IN_REMOTE_FACE_RECOGNITION_PUT_DISPOSITION {
  uint32_t dwSize;
  int32_t channel;
  char groupID[64];
  int32_t similary;
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_PUT_DISPOSITION) == 76);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_PUT_DISPOSITION& r);
struct NET_IN_REMOTE_FACE_RECOGNITION_DELETE_DISPOSITION {
  uint32_t dwSize;
  int32_t channel;
  char groupID[64];
};
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_DELETE_DISPOSITION& r);

struct CReqRemoteFaceRecognitionCreateGroup
    : NeedsParams<"RemoteFaceRecognition.createGroup", NET_IN_REMOTE_FACE_RECOGNITION_CREATE_GROUP,
                  NET_OUT_REMOTE_FACE_RECOGNITION_CREATE_GROUP> {};
struct CReqRemoteFaceRecognitionFindGroup
    : NeedsParams<"RemoteFaceRecognition.findGroup", NET_IN_REMOTE_FACE_RECOGNITION_FIND_GROUP,
                  LargeRecord<NET_OUT_REMOTE_FACE_RECOGNITION_FIND_GROUP>> {};
struct CReqRemoteFaceRecognitionModifyGroup
    : Request<"RemoteFaceRecognition.modifyGroup", NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_GROUP> {};
struct CReqRemoteFaceRecognitionDeleteGroup
    : Request<"RemoteFaceRecognition.deleteGroup", NET_IN_REMOTE_FACE_RECOGNITION_DELETE_GROUP> {};
struct CReqRemoteFaceRecognitionSetGroup
    : Request<"RemoteFaceRecognition.setGroup", NET_IN_REMOTE_FACE_RECOGNITION_SET_GROUP> {};
struct CReqRemoteFaceRecognitionGetGroup
    : Request<"RemoteFaceRecognition.getGroup", NET_IN_REMOTE_FACE_RECOGNITION_GET_GROUP,
              NET_OUT_REMOTE_FACE_RECOGNITION_GET_GROUP> {};
struct CReqRemoteFaceRecognitionPutDisposition
    : Request<"RemoteFaceRecognition.putDisposition", NET_IN_REMOTE_FACE_RECOGNITION_PUT_DISPOSITION> {};
struct CReqRemoteFaceRecognitionDelDisposition
    : Request<"RemoteFaceRecognition.deleteDisposition", NET_IN_REMOTE_FACE_RECOGNITION_DELETE_DISPOSITION> {};

// ---- people ----
struct NET_IN_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC {
  uint32_t dwSize;
  CountOrNone personNum;
  FaceDbPersonInfo* persons;  // the caller's array, with `personNum` elements
  uint8_t Reserved[12];
  uint32_t channel;
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC) == 32);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC& r);
struct NET_OUT_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC {
  uint32_t dwSize;
  int32_t tokenNum;
  uint32_t token[64];
};
static_assert(sizeof(NET_OUT_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC) == 264);
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC& r);

struct NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_PERSON {
  uint32_t dwSize;
  int32_t channel;
  FaceDbPersonInfo person;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_PERSON) == 4736);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_PERSON& r);
struct NET_IN_REMOTE_FACE_RECOGNITION_DELETE_PERSON {
  uint32_t dwSize;
  int32_t channel;
  char UID[32], GroupID[64];
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_DELETE_PERSON) == 104);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_DELETE_PERSON& r);

struct NET_IN_REMOTE_FACE_RECOGNITION_ATTACH_APPEND_STATE {
  uint32_t dwSize;
  uint8_t Reserved[20];
};
inline void Map(Fields, NET_IN_REMOTE_FACE_RECOGNITION_ATTACH_APPEND_STATE&) {}
struct NET_REMOTE_FACE_APPEND_STATE_INFO {
  int32_t TokenNum, ReportNum;
  uint32_t Token[64], Report[64];
  char UID[64][32];
  int32_t UIDNum, UUIDNum;
  char UUID[64][64];
  uint32_t channel[64];
  int32_t channelNum, ErrorCodeNum;
  uint32_t ErrorCode[64];
  uint8_t Reserved[248];
};
static_assert(sizeof(NET_REMOTE_FACE_APPEND_STATE_INFO) == 7440);
void Map(Fields f, NET_REMOTE_FACE_APPEND_STATE_INFO& r);

struct CReqRemoteFaceRecognitionMultiAppendAsync
    : NeedsParams<"RemoteFaceRecognition.multiAppendAsync",
                  PersonInput<NET_IN_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC>,
                  NET_OUT_REMOTE_FACE_RECOGNITION_MULTI_APPEND_ASYNC> {};
struct CReqRemoteFaceRecognitionModifyPerson
    : Request<"RemoteFaceRecognition.modifyPerson", PersonInput<NET_IN_REMOTE_FACE_RECOGNITION_MODIFY_PERSON>> {};
struct CReqRemoteFaceRecognitionDeletePerson
    : Request<"RemoteFaceRecognition.deletePerson", NET_IN_REMOTE_FACE_RECOGNITION_DELETE_PERSON> {};
struct CRemoteFaceRecognitionAppendStateAttach
    : Attach<"RemoteFaceRecognition.attachAppendState", "client.notifyRemoteFaceAppendState",
             One<"state", NET_REMOTE_FACE_APPEND_STATE_INFO>, NET_IN_REMOTE_FACE_RECOGNITION_ATTACH_APPEND_STATE,
             Proc::Id> {};
// m_stuIn.value must be the ID of the request that subscribed.
struct CRemoteFaceRecognitionAppendStateDetach
    : Detach<"RemoteFaceRecognition.detachAppendState", One<"proc", uint32_t>> {};

// ---- searches ----
struct NET_IN_REMOTE_FACE_RECOGNITION_START_FIND_REG_INFO {
  uint32_t dwSize;
  int32_t channel;
  int32_t RangeNum, GroupIDNum;
  int32_t Range[8];  // codes of RemoteFaceGroupTypeNames
  char GroupID[128][64];
  DateTime BirthdayRange[2];
  DateTime StartTime, EndTime;
  int32_t UIDNum, UUIDNum;
  char UIDs[64][32], UUIDs[64][32];
  int32_t OrderType;  // ascending: 1 by the time of the last appearance, 2 by the time of storage
  uint8_t Reserved1[512];
  int32_t Sex;              // 1 male, 2 female
  int32_t CertificateType;  // 1 identity card, 2 passport
  char Name[64], ID[32], Province[64], City[64];
  int32_t FeatureState;
  uint8_t Reserved2[508];
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_START_FIND_REG_INFO) == 13700);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_START_FIND_REG_INFO& r);
using RemoteFaceSearch = StartedSearch<"token", "totalCount", uint32_t, int32_t>;

struct NET_IN_REMOTE_FACE_RECOGNITION_DO_FIND {
  uint32_t dwSize;
  uint32_t beginNumber;
  int32_t count, NeedData;
};
struct RemoteFacePage {
  uint32_t token;
  int32_t channel;
  NET_IN_REMOTE_FACE_RECOGNITION_DO_FIND Page;
};
void Map(Fields f, RemoteFacePage& r);
struct NET_REMOTE_FACE_RECOGNITION_CANDIDATE {
  FaceDbPersonInfo Person;
  int32_t Range;  // code of RemoteFaceGroupTypeNames; 0 if missing, -1 any other
  uint8_t Reserved[2044];
};
static_assert(sizeof(NET_REMOTE_FACE_RECOGNITION_CANDIDATE) == 6760);
struct NET_OUT_REMOTE_FACE_RECOGNITION_DO_FIND {
  uint32_t dwSize;
  int32_t found;
  int32_t MaxCandidateNum;  // set by the request to RemoteFacePage::Page.count
  int32_t CandidateNum;
  // The caller's array, which must have at least RemoteFacePage::Page.count elements. In each element, the
  // pointers of Person that begin with pstu must be null or point to the caller's records. The paths of the pictures
  // belong to the request, and are valid until the next reply.
  NET_REMOTE_FACE_RECOGNITION_CANDIDATE* Candidates;
};
static_assert(sizeof(NET_OUT_REMOTE_FACE_RECOGNITION_DO_FIND) == 24);
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_DO_FIND& r);
struct RemoteFaceStop {
  uint32_t token;
  int32_t channel;
};
void Map(Fields f, RemoteFaceStop& r);

struct CReqRemoteFaceRecognitionStartFindRegInfo
    : NeedsParams<"RemoteFaceRecognition.startFindRegInfo", NET_IN_REMOTE_FACE_RECOGNITION_START_FIND_REG_INFO,
                  RemoteFaceSearch> {
  void GetFindResult(uint32_t& token, int32_t& totalCount) const {
    token = m_stuOut.token;
    totalCount = m_stuOut.totalCount;
  }
};
struct CReqRemoteFaceRecognitionDoFind
    : NeedsParams<"RemoteFaceRecognition.doFind", RemoteFacePage, NET_OUT_REMOTE_FACE_RECOGNITION_DO_FIND> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqRemoteFaceRecognitionStopFind : Request<"RemoteFaceRecognition.stopFind", RemoteFaceStop> {};

// ---- files and capabilities ----
struct NET_IN_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE {
  uint32_t dwSize;
  int32_t channel;
  char fileName[260];
  uint32_t offset, needLength;
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_IN_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE) == 280);
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE& r);
struct NET_OUT_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE {
  uint32_t dwSize;
  uint32_t fileLength;
  uint64_t Reserved1;  // for the caller's own use
  uint32_t Reserved2;  // for the caller's own use
  uint32_t packetLength;
};
static_assert(sizeof(NET_OUT_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE) == 24);
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE& r);

struct NET_IN_REMOTE_FACE_RECOGNITION_GET_CAPS {
  uint32_t dwSize;
  uint32_t channel;
};
void Map(Fields f, NET_IN_REMOTE_FACE_RECOGNITION_GET_CAPS& r);
struct NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS {
  uint32_t dwSize;
  Bool multiFind;
  uint32_t maxFaceType;
  int32_t function, reAbstract;  // 0 or 1; -1 any other or missing
  uint32_t detectMethod;
  Bool FaceBoxColorSupport;
  Color FaceBoxDefaultColor;
  uint8_t Reserved[1024];
  Bool AsynPush, ModifyPersonByToken;
  uint32_t MaxGroupNum, MaxPersonNum, MultiAppendPicLength;
  int32_t SearchObjectTypeMaskState;  // 0 if SearchObjectTypeMask is missing, 1 if it is 0, otherwise 2
  uint32_t SearchObjectTypeMask;
  uint32_t SinglePicMaxLength;
  Bool PersonWithMultiFace;
};
static_assert(sizeof(NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS) == 1104);
void Map(Fields f, NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS& r);

struct CReqRemoteFaceRecognitionDownloadPiece
    : NeedsParams<"RemoteFaceRecognition.downloadPiece", NET_IN_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE,
                  NET_OUT_REMOTE_FACE_RECOGNITION_DOWNLOAD_PIECE> {};
struct CReqRemoteFaceRecognitionGetCaps
    : NeedsParams<"RemoteFaceRecognition.getCaps", NET_IN_REMOTE_FACE_RECOGNITION_GET_CAPS,
                  NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS> {};

}  // namespace Quorin
