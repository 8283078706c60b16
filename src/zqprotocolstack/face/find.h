// Searches a device's face databases for people, and its face recognition records. The reply to the first request has
// the token of the search. The next requests read the results, page by page. Other requests set the picture to search
// by, and compare the faces in two pictures.
#pragma once
#include "Mapping/versions.h"
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_FACE_FIND_CONDITION {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char MachineAddress[260];
  uint32_t RangeCount;
  uint8_t Range[8];  // codes of FaceDbTypeNames
  int32_t Type;      // 1 all, 2 recognised, 3 not recognised
  CountOrNone GroupIDCount;
  char GroupID[128][64];
  DateTime BirthdayRange[2];
  uint8_t Age[2];
  uint8_t Reserved[2];
  int32_t Emotion[8];  // codes of FaceEmotionNames; 0 any emotion
  int32_t EmotionCount;
  int32_t UIDCount;
  char UIDs[64][32];
  int32_t UUIDCount;
  char UUIDs[64][32];
  Given32 RealUTCEnable;  // if set, Map writes StartTimeRealUTC and EndTimeRealUTC, otherwise StartTime and EndTime
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  Given32 RegisterStorageTimeEnable;
  DateTime StartRegisterStorageTime, EndRegisterStorageTime;
  Given32 ModifyTimeEnable;
  DateTime StartModifyTime, EndModifyTime;
  Bool FindObjRecord;
};
static_assert(sizeof(NET_FACE_FIND_CONDITION) == 12876);
void Map(Fields f, NET_FACE_FIND_CONDITION& r);
// These functions leave out some members that Map writes: PacketFaceFindConditionB all from UIDCount on, and
// PacketFaceFindConditionC also Age and Emotion. The library itself doesn't call them; applications can use them in
// requests of their own (zqprotocolstack/request.h).
void PacketFaceFindConditionB(Fields f, NET_FACE_FIND_CONDITION& r);
void PacketFaceFindConditionC(Fields f, NET_FACE_FIND_CONDITION& r);

struct NET_FACE_FIND_OPTIONS {
  uint32_t dwSize;
  uint32_t Important;
  int32_t Mode;  // 1 normal, 2 by area, 3 automatic
  uint32_t AreaCount;
  int32_t Areas[8];  // 1 eyebrows, 2 eyes, 3 nose, 4 mouth, 5 cheeks
  int32_t Accuracy, Similarity, MaxCandidate;
  int32_t QueryMode;  // the number in the JSON plus 1; only 1 and 2 are written
  int32_t Ordered;
};
static_assert(sizeof(NET_FACE_FIND_OPTIONS) == 68);
void Map(Fields f, NET_FACE_FIND_OPTIONS& r);
void PacketFaceFindOptionsB(Fields f, NET_FACE_FIND_OPTIONS& r);  // leaves out QueryMode and Ordered

struct NET_IN_STARTFIND_FACEDB {
  uint32_t dwSize;
  Given32 PersonEnable;
  FaceDbPersonInfoBasic Person;
  NET_FACE_FIND_OPTIONS Options;
  NET_FACE_FIND_CONDITION Condition;
  void* Reserved1;
  uint32_t Reserved2;
  int32_t Channel;
  Given32 PersonExEnable;
  FaceDbPersonInfo PersonEx;
  CountOrNone SmallIDCount;
  int32_t SmallID[32];
  int32_t ObjectType;  // -1 is not written
  char ChannelString[32];
};
static_assert(sizeof(NET_IN_STARTFIND_FACEDB) == 20104);
void Map(Fields f, NET_IN_STARTFIND_FACEDB& r);

struct NET_IN_STARTMULTIFIND_FACE {
  uint32_t dwSize;
  int32_t* Channels;  // the caller's array
  CountOrNone ChannelCount;
  Given32 PersonEnable;
  FaceDbPersonInfoBasic Person;
  NET_FACE_FIND_OPTIONS Options;
  NET_FACE_FIND_CONDITION Condition;
  void* Reserved1;
  uint32_t Reserved2;
  Given32 PersonExEnable;
  FaceDbPersonInfo PersonEx;
  int32_t ObjectType;  // -1 is not written
  int32_t ChannelStringCount;
  char ChannelString[512][32];
  int32_t ProcessType;   // -1 is not written
  Given32 TaskIDEnable;  // if set, TaskID is written, as [null] if TaskIDCount is 0
  int32_t TaskIDCount;
  uint32_t TaskID[128];
};
static_assert(sizeof(NET_IN_STARTMULTIFIND_FACE) == 36864);
void Map(Fields f, NET_IN_STARTMULTIFIND_FACE& r);

struct NET_IN_STARTMULTIFIND_FACE_EX {
  uint32_t dwSize;
  int32_t* Channels;  // the caller's array
  CountOrNone ChannelCount;
  int32_t ObjectType;  // -1 is not written
  NET_FACE_FIND_OPTIONS Options;
  NET_FACE_FIND_CONDITION Condition;
  void* Reserved1;
  uint32_t Reserved2;
  Given32 PersonEnable;
  NET_FACE_PERSON_IMAGE_INFO PersonImage;
};
static_assert(sizeof(NET_IN_STARTMULTIFIND_FACE_EX) == 53304);
void Map(Fields f, NET_IN_STARTMULTIFIND_FACE_EX& r);

struct NET_OUT_STARTMULTIFIND_FACE_EX {
  uint32_t dwSize;
  int32_t TotalCount;
  uint8_t Reserved[8];
  uint32_t Token;
  int32_t DetailCount;
  struct FoundByPicture {
    uint32_t PictureID, Count;
    uint8_t Reserved[256];
  } Detail[64];
};
static_assert(sizeof(NET_OUT_STARTMULTIFIND_FACE_EX) == 16920);
void Map(Fields f, NET_OUT_STARTMULTIFIND_FACE_EX& r);

struct NET_IN_STARTMULTIPERSONFIND_FACE {
  uint32_t dwSize;
  NET_FACE_FIND_CONDITION Condition;
  int32_t* Channels;  // the caller's array
  CountOrNone ChannelCount;
  CountOrNone TaskIDCount;
  int32_t* TaskIDs;           // the caller's array
  FaceDbPersonInfo PersonEx;  // not written
  NET_FACE_FIND_OPTIONS Options;
  int32_t SmallIDCount;
  int32_t SmallID[32];
  int32_t ObjectType;  // -1 is not written
  uint32_t Reserved1;
  uint64_t Reserved2;
};
static_assert(sizeof(NET_IN_STARTMULTIPERSONFIND_FACE) == 17832);
void Map(Fields f, NET_IN_STARTMULTIPERSONFIND_FACE& r);

struct NET_IN_STARTRECOGFIND_FACE {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char MachineAddress[260];
  int32_t AlarmType;  // 1 all, 2 black list, 3 white list
  ExactGiven PersonEnable;
  FaceDbPersonInfoBasic Person;
  int32_t* Channels;  // the caller's array
  CountOrNone ChannelCount;
  CountOrNone GroupIDCount;
  char GroupID[128][64];
  ExactGiven PersonExEnable;
  FaceDbPersonInfo PersonEx;
};
static_assert(sizeof(NET_IN_STARTRECOGFIND_FACE) == 15496);
void Map(Fields f, NET_IN_STARTRECOGFIND_FACE& r);

using FaceSearch = StartedSearch<"token", "totalCount", uint32_t, int32_t>;

// A request that starts a search. The input that the caller passes to SetRequest may be an older record.
template <Key method, class In> struct FaceFindStart : ReadsRefusals<method, PersonInput<In>, FaceSearch> {
  void SetRequest(const RequestInfo& info, const In& in, uint32_t personMode) {
    this->SetRequestInfo(info);
    this->clear();
    SetSizes(LayoutOf<In>, &this->m_stuIn.Input);
    TakeVersion(&in, &this->m_stuIn.Input);
    this->m_stuIn.Mode = personMode;
  }
};
struct CReqStartFindFaceDB
    : ReadsRefusals<"faceRecognitionServer.startFind", PersonInput<NET_IN_STARTFIND_FACEDB>, FaceSearch> {};
struct CReqStartMultiFindFace : FaceFindStart<"faceRecognitionServer.startMultiFind", NET_IN_STARTMULTIFIND_FACE> {};
struct CReqStartMultiFindFaceEx : Request<"faceRecognitionServer.startMultiFindEx",
                                          PersonInput<NET_IN_STARTMULTIFIND_FACE_EX>, NET_OUT_STARTMULTIFIND_FACE_EX> {
};
struct CReqStartMultiPersonFindFace
    : FaceFindStart<"faceRecognitionServer.startMultiPersonFind", NET_IN_STARTMULTIPERSONFIND_FACE> {};
struct CReqStartMultiFindFaceRecord
    : FaceFindStart<"faceRecognitionServer.startRecogFind", NET_IN_STARTRECOGFIND_FACE> {};

struct CReqStopFindFaceDB : Request<"faceRecognitionServer.stopFind", One<"token", uint32_t>> {};
using CStopMultiFindFaceRecognitionRecordClose = CReqStopFindFaceDB;

struct FaceFindPage {
  int32_t beginNumber, count;
  uint32_t token;
  int32_t NeedData;  // 1 to 3; other values are written as 0
};
void Map(Fields f, FaceFindPage& r);

// Both arrays hold the same people. The memory that their pointers point to belongs to the request, and is valid
// until the next reply.
struct FoundFaces {
  int32_t found;
  int32_t CandidatesNum;
  FaceCandidate Candidates[20];
  FaceCandidateEx CandidatesEx[20];
};
bool Map(Fields f, FoundFaces& r);

// This record is for applications: the library itself doesn't use it. CopyVersion (Mapping/versions.h) copies it
// between its versions.
struct NET_IN_DOFIND_FACE_DB {
  uint32_t dwSize;
  uint64_t Reserved1;
  uint32_t Reserved2, Reserved3, Reserved4;
};
// The caller's record for the people that were found. The pointers in it must point to the caller's memory or be null:
// see zqprotocolstack/face/person_copy.h.
struct NET_OUT_DOFIND_FACE_DB {
  uint32_t dwSize;
  uint32_t CandidatesNum;
  FaceCandidate Candidates[20];
  uint64_t Reserved1;
  uint32_t Reserved2, Reserved3;
  uint32_t CandidatesExNum;
  FaceCandidateEx CandidatesEx[20];
};
static_assert(sizeof(NET_OUT_DOFIND_FACE_DB) == 180832);
void CopyFoundFaces(const FoundFaces& from, NET_OUT_DOFIND_FACE_DB* to);

struct CReqDoFindFaceDB : Request<"faceRecognitionServer.doFind", FaceFindPage, FoundFaces> {};

struct NET_IN_DOFIND_FACE_DB_EX {
  uint32_t dwSize;
  uint8_t Reserved1[12];
  int32_t beginNumber, count;
  int32_t NeedData;  // 1 to 3; other values are written as 0
  Given32 HasPictureID;
  uint32_t PictureID;
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_IN_DOFIND_FACE_DB_EX) == 40);
struct FaceFindPageEx {
  uint32_t token;
  NET_IN_DOFIND_FACE_DB_EX Page;
};
void Map(Fields f, FaceFindPageEx& r);

struct NET_OUT_DOFIND_FACE_DB_EX {
  uint32_t dwSize;
  uint8_t Reserved1[16];
  int32_t nCandidateNum;
  int32_t nMaxCandidateNum;
  uint8_t Reserved2[4];
  // The caller's array. In each element, the pointers of Face.stPersonInfo that begin with pstu must be null or point
  // to the caller's records. The paths of the pictures belong to the request, and are valid until the next reply.
  NonMotorCandidate* pstuCandidates;
};
static_assert(sizeof(NET_OUT_DOFIND_FACE_DB_EX) == 40);
struct FoundFacesEx {
  int32_t m_nFound;
  NET_OUT_DOFIND_FACE_DB_EX Candidates;
};
bool Map(Fields f, FoundFacesEx& r);

struct CReqDoFindFaceDBEx : Request<"faceRecognitionServer.doFind3", FaceFindPageEx, FoundFacesEx> {};

struct NET_RECOG_IMAGE {
  int32_t Length;
  char FilePath[260];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_RECOG_IMAGE) == 520);

struct NET_FACE_RECOGNITION_RECORD {
  Bool IsGlobalScene;
  NET_RECOG_IMAGE ImageInfo;
  ZQ_MSG_OBJECT Object;
  NET_RECOG_IMAGE ObjectImage;
  int32_t CandidatesNum;
  FaceCandidateEx Candidates[50];
  struct Pictures {
    int32_t ImageNum;
    NET_RECOG_IMAGE Image[48];
    uint8_t Reserved[256];
  } CandidateImages[50];
  DateTime StartTime;
  char MachineAddress[260];
  int32_t Channel;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_FACE_RECOGNITION_RECORD) == 1582904);

struct NET_FACE_RECOGNITION_RESULTS {
  uint32_t dwSize;
  NET_FACE_RECOGNITION_RECORD* stuResults;  // in m_stuOut of a request, valid until its next reply
  uint32_t nMaxResultNum;                   // capacity, if the caller provides the array
  int32_t nResultNum;
};
static_assert(sizeof(NET_FACE_RECOGNITION_RESULTS) == 24);
bool Map(Fields f, NET_FACE_RECOGNITION_RESULTS& r);

struct FaceRecognitionResult {  // the older form of NET_FACE_RECOGNITION_RECORD
  Bool IsGlobalScene;
  NET_RECOG_IMAGE ImageInfo;
  ZQ_MSG_OBJECT Object;
  NET_RECOG_IMAGE ObjectImage;
  int32_t CandidatesNum;
  FaceCandidate Candidates[50];
  NET_FACE_RECOGNITION_RECORD::Pictures CandidateImages[50];
  DateTime StartTime;
  char MachineAddress[260];
  int32_t Channel;
  uint8_t Reserved[256];
};
static_assert(sizeof(FaceRecognitionResult) == 1396536);
struct FaceRecognitionResultList {
  uint32_t dwSize;
  FaceRecognitionResult* stuResults;
  uint32_t nMaxResultNum;
  int32_t nResultNum;
};

// These functions copy the results that fit into the caller's array `to->stuResults`. The pointers in its elements must
// point to the caller's memory or be null: see zqprotocolstack/face/person_copy.h.
void CopyFaceRecognitionResultListBySize(const FaceRecognitionResultList* from, FaceRecognitionResultList* to);
void CopyFaceRecognitionResultListExBySize(const NET_FACE_RECOGNITION_RESULTS* from, NET_FACE_RECOGNITION_RESULTS* to);

struct FaceRecordPage {
  int32_t beginNumber;
  int32_t count;  // request at most 150: a larger reply may take too much memory, and then fails
  uint32_t token;
};
void Map(Fields f, FaceRecordPage& r);
struct CReqDoFindFaceRecognitionRecord
    : Request<"faceRecognitionServer.doRecogFind", FaceRecordPage, NET_FACE_RECOGNITION_RESULTS> {};

struct NET_IN_SET_SEARCH_IMAGE_INFO {
  uint32_t dwSize;
  int32_t channel;
  char filePath[256];
};
static_assert(sizeof(NET_IN_SET_SEARCH_IMAGE_INFO) == 264);
void Map(Fields f, NET_IN_SET_SEARCH_IMAGE_INFO& r);
struct CReqFaceRecognitionServerSetSearchImageInfo
    : Request<"faceRecognitionServer.setSearchImageInfo", CallersRecord<NET_IN_SET_SEARCH_IMAGE_INFO>> {};

struct NET_MATCH_FACE_IMAGE {
  uint32_t Offset, Length, Width, Height;
  uint8_t Reserved[128];
};
struct NET_IN_MATCH_TWO_FACE {
  uint32_t dwSize;
  NET_MATCH_FACE_IMAGE imageinfo[2];
  uint64_t Reserved1;
  uint32_t Reserved2;
  int32_t Type;              // the number in the JSON plus 1; 0 is not written
  uint8_t Feature[2][1024];  // written only if Type is 2, and of each at most 1023 bytes
  uint32_t FeatureLen[2];    // must not be 0 if Type is 2
};
static_assert(sizeof(NET_IN_MATCH_TWO_FACE) == 2368);
bool Map(Fields f, NET_IN_MATCH_TWO_FACE& r);

struct NET_OUT_MATCH_TWO_FACE {
  uint32_t dwSize;
  uint32_t similarity;
};
static_assert(sizeof(NET_OUT_MATCH_TWO_FACE) == 8);
void Map(Fields f, NET_OUT_MATCH_TWO_FACE& r);
struct CReqFaceRecognitionMatchTwoImage
    : NeedsParams<"faceRecognitionServer.matchTwoFace", NET_IN_MATCH_TWO_FACE, NET_OUT_MATCH_TWO_FACE> {};

}  // namespace Quorin
