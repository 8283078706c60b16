// Notifications about searches: their progress, and the faces, people or vehicles that a search by picture has found.
#pragma once
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_FACE_FIND_STATE {
  uint32_t dwSize;
  int32_t Token, Progress, CurrentCount;
};
static_assert(sizeof(NET_FACE_FIND_STATE) == 16);

using fFaceFindState = void (*)(uint64_t first, uint64_t second, const NET_FACE_FIND_STATE* states, int32_t count,
                                uint64_t user);

struct NET_IN_ATTACH_FACE_FIND_STATE {
  uint32_t dwSize;
  int32_t nTokens;
  uint32_t* pTokens;  // the tokens of the searches to follow
  fFaceFindState cbNotify;
  uint64_t dwUser;
};
static_assert(sizeof(NET_IN_ATTACH_FACE_FIND_STATE) == 32);
void Map(Fields f, NET_IN_ATTACH_FACE_FIND_STATE& r);

class CReqFaceFindState : public CallbackAttach<"faceRecognitionServer.attachFindState", "client.notifyFaceFindState",
                                                NET_IN_ATTACH_FACE_FIND_STATE> {
 public:
  CReqFaceFindState() { m_emProc = Proc::Session; }
  // Copies `in` and the tokens that it points to. cbNotify gets `first` and `second` as its first arguments.
  void SetRequestInfo(const RequestInfo& info, const NET_IN_ATTACH_FACE_FIND_STATE& in, uint64_t first,
                      uint64_t second);

 protected:
  bool ReadNotice(const Json::Value& params) override;

 private:
  Arena m_tokens;
};

struct NET_IN_ATTACH_FIND_RESULT_HISTORY {
  uint32_t dwSize;
  uint32_t Token;
  uint64_t Reserved1;
  uint32_t Reserved2;
};
static_assert(sizeof(NET_IN_ATTACH_FIND_RESULT_HISTORY) == 24);
void Map(Fields f, NET_IN_ATTACH_FIND_RESULT_HISTORY& r);

struct NET_PIC_INFO : ImageInfo {
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_PIC_INFO) == 788);

struct NET_FIND_HISTORY_PERSON {
  char UID[32];
  int32_t Sex;  // code of GenderNames
  uint32_t Age;
  int32_t Emotion;  // code of FaceEmotionNames
  uint32_t Glasses;
  int32_t GlassesType;  // 1 sunglasses, 2 glasses
  uint8_t Reserved1[4];
  int32_t Eye, Mouth, Mask, Beard;  // the number in the JSON plus 1; 0 if missing
  int32_t Attractive;               // -1 if missing
  int32_t ImageCount;
  NET_PIC_INFO Image[48];
  uint8_t Reserved2[2048];
};
static_assert(sizeof(NET_FIND_HISTORY_PERSON) == 39952);

struct NET_FIND_HISTORY_CANDIDATE {
  uint32_t Similarity;
  int32_t Channel;
  NET_FIND_HISTORY_PERSON Person;
  DateTime Time;
  NET_PIC_INFO SceneImage;
  char ChannelString[32];
  DateTime TimeRealUTC;
  char EventType[64];
  uint8_t Reserved[1116];
};
static_assert(sizeof(NET_FIND_HISTORY_CANDIDATE) == 42008);

struct NET_FIND_HISTORY_DETAIL {
  uint32_t SmallID, PictureID;
  uint32_t CandidateCount;
  NET_FIND_HISTORY_CANDIDATE Candidates[50];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_FIND_HISTORY_DETAIL) == 2101436);

// When an object appeared and disappeared.
struct FindHistoryTimes {
  DateTime ObjEnterTime, ObjLeaveTime, ObjEnterTimeRealUTC, ObjLeaveTimeRealUTC;
};

struct NET_FIND_HUMAN_HISTORY_CANDIDATE {
  uint32_t Similarity;
  int32_t Channel;
  HumanAttributes Human;
  uint8_t Reserved1[192];
  DateTime Time;
  NET_PIC_INFO SceneImage;
  DateTime TimeRealUTC;
  Given32 HasTimeRealUTC;
  char Address[260];
  Given32 HasTimeRecord;
  uint64_t EventUUID;
  FindHistoryTimes TimeRecord;
  uint8_t Reserved2[352];
};
static_assert(sizeof(NET_FIND_HUMAN_HISTORY_CANDIDATE) == 2456);

struct NET_FIND_VEHICLE_HISTORY_CANDIDATE {
  uint32_t Similarity;
  int32_t Channel;
  VehicleAttributes TrafficCar;
  DateTime Time;
  NET_PIC_INFO SceneImage;
  DateTime TimeRealUTC;
  Given32 HasTimeRealUTC;
  Given32 HasTimeRecord;
  uint64_t EventUUID;
  FindHistoryTimes TimeRecord;
  uint8_t Reserved[616];
};
static_assert(sizeof(NET_FIND_VEHICLE_HISTORY_CANDIDATE) == 2792);

template <class Candidate> struct ObjectHistoryDetail {
  uint32_t SmallID, PictureID;
  Candidate Candidates[50];
  uint32_t CandidateCount;
  uint8_t Reserved[1028];
};
using NET_FIND_HUMAN_HISTORY_DETAIL = ObjectHistoryDetail<NET_FIND_HUMAN_HISTORY_CANDIDATE>;
using NET_FIND_VEHICLE_HISTORY_DETAIL = ObjectHistoryDetail<NET_FIND_VEHICLE_HISTORY_CANDIDATE>;
static_assert(sizeof(NET_FIND_HUMAN_HISTORY_DETAIL) == 123840 && sizeof(NET_FIND_VEHICLE_HISTORY_DETAIL) == 140640);

template <class Found> struct FindHistory {
  uint32_t Token, Progress, CurrentCount;
  int32_t DetailCount;
  Found Detail[32];
  uint8_t Reserved[1024];
};
using NET_FIND_HISTORY_RESULT = FindHistory<NET_FIND_HISTORY_DETAIL>;
using NET_FIND_HUMAN_HISTORY_RESULT = FindHistory<NET_FIND_HUMAN_HISTORY_DETAIL>;
using NET_FIND_VEHICLE_HISTORY_RESULT = FindHistory<NET_FIND_VEHICLE_HISTORY_DETAIL>;
static_assert(sizeof(NET_FIND_HISTORY_RESULT) == 67246992 && sizeof(NET_FIND_HUMAN_HISTORY_RESULT) == 3963920 &&
              sizeof(NET_FIND_VEHICLE_HISTORY_RESULT) == 4501520);
// The Map functions of the three results are for reading only.
void Map(Fields f, NET_FIND_HISTORY_RESULT& r);
void Map(Fields f, NET_FIND_HUMAN_HISTORY_RESULT& r);
void Map(Fields f, NET_FIND_VEHICLE_HISTORY_RESULT& r);

struct FindHistorySubscription {
  uint32_t SID, Token;
};
void Map(Fields f, FindHistorySubscription& r);

// Reads notifications about people or vehicles into a buffer that doesn't belong to a request. The caller must call
// AllocBuffer first.
template <class Result> class HistoryResultBuffer {
 public:
  void AllocBuffer() {
    FreeBuffer();
    m_pBuffer = static_cast<Result*>(m_arena.allocate(sizeof(Result)));
  }
  void FreeBuffer() {
    m_arena.clear();
    m_pBuffer = nullptr;
  }
  Result* GetBuffer() const { return m_pBuffer; }
  bool ParseNotify(const char* text);  // returns false if text is no notification of a search's results

 private:
  Result* m_pBuffer = nullptr;
  Arena m_arena;
};
using CHumanHistoryResultBuffer = HistoryResultBuffer<NET_FIND_HUMAN_HISTORY_RESULT>;
using CVehicleHistoryResultBuffer = HistoryResultBuffer<NET_FIND_VEHICLE_HISTORY_RESULT>;

template <class Notice> using HistoryAttach =
    Attach<"faceRecognitionServer.attachFindResultHistory", "client.notifyFindHistoryResult", Notice,
           NET_IN_ATTACH_FIND_RESULT_HISTORY>;
struct CReqResultOfHistoryByPicAttach : HistoryAttach<LargeRecord<NET_FIND_HISTORY_RESULT>> {};
// These two requests don't read the notifications: CHumanHistoryResultBuffer and CVehicleHistoryResultBuffer do.
struct CReqResultOfHumanHistoryByPicAttach : HistoryAttach<NoRecord> {};
struct CReqResultOfVehicleHistoryByPicAttach : HistoryAttach<NoRecord> {};

struct CReqResultOfHistoryByPicDetach
    : Detach<"faceRecognitionServer.detachFindResultHistory", FindHistorySubscription> {};
using CReqResultOfHumanHistoryByPicDetach = CReqResultOfHistoryByPicDetach;
using CReqResultOfVehicleHistoryByPicDetach = CReqResultOfHistoryByPicDetach;

}  // namespace Quorin
