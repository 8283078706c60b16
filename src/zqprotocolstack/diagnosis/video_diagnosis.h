// Requests and records for the diagnosis of video, such as those that subscribe to the results, search in them, or
// start and stop diagnosis projects.
#pragma once
#include "zqprotocolstack/diagnosis/diagnosis_results.h"
#include "zqprotocolstack/list_request.h"

namespace Quorin {

struct NET_IN_VIDEO_DIAGNOSIS_START_FIND {
  uint32_t dwSize;
  uint8_t Reserved1[20];
  const char* Device;
  uint64_t Reserved2;
  DateTime StartTime, EndTime;
  int32_t VideoChannel;
  int32_t DetectionNum;
  // The names of the checks: the caller's array, with `DetectionNum` elements. If an element has a null pBuffer, only
  // the elements before it are written.
  NET_DIAGNOSIS_TEXT_BUFFER* Detection;
  char Project[260];
  int32_t CollectivityStateNum, CollectivityState[2];  // 0 successful, 1 failed
};
static_assert(offsetof(NET_IN_VIDEO_DIAGNOSIS_START_FIND, StartTime) == 40 &&
              offsetof(NET_IN_VIDEO_DIAGNOSIS_START_FIND, CollectivityState) == 368);
struct NET_OUT_VIDEO_DIAGNOSIS_START_FIND {
  uint32_t dwSize;
  uint8_t Reserved[12];
  uint32_t TotalCount;
};
struct NET_IN_VIDEO_DIAGNOSIS_DO_FIND {
  uint32_t dwSize;
  uint8_t Reserved[8];
  int32_t Count, BeginNumber;
};

// m_nSubType selects the method. To start a search or to get its results, set m_pRecord to the method's input record
// before Serialize, and to its output record before Deserialize. TakeResult returns the notifications, as events with a
// NET_REAL_DIAGNOSIS_RESULT.
class CReqVideoDiagnosis : public CRequest {
 public:
  enum : uint32_t {
    Attach = 0xe0002,
    StartFind = 0xe0004,
    DoFind = 0xe0006,
    StopFind = 0xe0008,
    ManagerStartFind = 0xe000a,
    ManagerDoFind = 0xe000c,
    ManagerStopFind = 0xe000e,
    ManagerAttach = 0xe0010,
    Detach = 0xe0012,
    ManagerDetach = 0xe0014,
  };
  // The request owns the returned string. Returns null for DoFind and ManagerDoFind if m_pRecord is null.
  char* Serialize(int* length) override;
  // Returns 1, or 0 if `text` isn't JSON, or if m_nSubType is Detach, ManagerDetach or unknown.
  int Deserialize(const char* text, int length) override;

  uint64_t m_nAttachObject = 0, m_nProc = 0;  // identify the subscription; only the lower 32 bits are sent
  uint32_t m_nToken = 0;                      // of the search; the reply to StartFind or ManagerStartFind sets it
};

struct NET_VIDEO_DIAGNOSIS_PLATFORM_INFO {
  uint32_t dwSize;
  int32_t Type;  // 1 to 3, 0 any other or missing
  char IP[64];
  uint32_t Port;
  char UserName[64], PassWord[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEO_DIAGNOSIS_PLATFORM_INFO) == 1228);
void Map(Fields f, NET_VIDEO_DIAGNOSIS_PLATFORM_INFO& r);

struct NET_IN_START_REAL_TIME_PROJECT {
  uint32_t dwSize;
  const char* ProjectInfo;  // JSON text; if it is null, Serialize returns null
};
inline bool Map(Fields, NET_IN_START_REAL_TIME_PROJECT& r) { return r.ProjectInfo; }
struct NET_IN_STOP_REAL_TIME_PROJECT {
  uint32_t dwSize;
  const char* ProjectNames;  // separated by commas; if it is null, Serialize returns null
};
bool Map(Fields f, NET_IN_STOP_REAL_TIME_PROJECT& r);

struct CReqStartRealTimeProject
    : Request<"videoDiagnosisServerManager.startRealTimeProject", NET_IN_START_REAL_TIME_PROJECT> {
 protected:
  bool PacketParams(Json::Value& root) override;
};
struct CReqStopRealTimeProject
    : Request<"videoDiagnosisServerManager.stopRealTimeProject", NET_IN_STOP_REAL_TIME_PROJECT> {};
struct CReqGetVideoDiagnosisPlatform
    : Request<"videoDiagnosisServerManager.getPlatform", NoRecord, One<"Info", NET_VIDEO_DIAGNOSIS_PLATFORM_INFO>> {};
struct CReqSetVideoDiagnosisPlatform
    : Request<"videoDiagnosisServerManager.setPlatform", One<"Info", NET_VIDEO_DIAGNOSIS_PLATFORM_INFO>> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct RealTimeProject {
  uint32_t dwSize;
  char Project[260];
  DateTime StartTime;
  Bool IsCycle;
  char Task[260];
};
void Map(Fields f, RealTimeProject& r);
struct RealTimeProjectName {
  uint32_t dwSize;
  char Project[260];
};
void Map(Fields f, RealTimeProjectName& r);
struct RealTimeProjectTask {
  uint32_t dwSize;
  char Project[260], Task[260], Device[260];
  int32_t VideoChannel;
};
void Map(Fields f, RealTimeProjectTask& r);
struct RealTimeProjectCount {
  uint32_t dwSize;
  int32_t Count;
};
void Map(Fields f, RealTimeProjectCount& r);

struct LocalRemoteLists {
  uint32_t dwSize;
  int32_t localNum, local[1024];
  int32_t remoteNum, remote[1024];
};
void Map(Fields f, LocalRemoteLists& r);

}  // namespace Quorin
