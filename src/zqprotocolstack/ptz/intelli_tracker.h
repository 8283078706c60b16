// A camera that follows objects by itself: its scenes, the objects that it tracks, its lock duration, and its state.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/list_request.h"

namespace Quorin {

struct NET_IN_ATTACH_INTELLI_TRACKER_DETAIL {
  uint32_t dwSize;
  uint8_t Reserved[28];
};
static_assert(sizeof(NET_IN_ATTACH_INTELLI_TRACKER_DETAIL) == 32);
void Map(Fields f, NET_IN_ATTACH_INTELLI_TRACKER_DETAIL& r);

struct NET_INTELLI_TRACKER_STATE {
  int32_t state;     // 1 started, 2 stopped
  int32_t stopType;  // 1 to 6; 0 any other or missing
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_INTELLI_TRACKER_STATE) == 264);
void Map(Fields f, NET_INTELLI_TRACKER_STATE& r);

struct NET_IN_SET_LOCK_DURATION {
  uint32_t dwSize, Reserved, time;
};
static_assert(sizeof(NET_IN_SET_LOCK_DURATION) == 12);
void Map(Fields f, NET_IN_SET_LOCK_DURATION& r);

struct NET_INTELLI_TRACKER_SCENE {
  uint32_t dwSize;
  int32_t scene;
};
struct NET_INTELLI_TRACKER_SCENE_LIMIT {
  uint32_t dwSize;
  int32_t scene;
  uint32_t type;  // 0 top, 1 bottom, 2 left, 3 right; any other is written as top
};
struct NET_INTELLI_TRACKER_TRACK_OBJECT {
  uint32_t dwSize;
  int32_t ObjectID;
  Rect BoundingBox;
  int32_t TrackTimeOut, StaticTimeOut;
  char LinkTargetUUID[32];
};
static_assert(sizeof(NET_INTELLI_TRACKER_TRACK_OBJECT) == 64);

enum EM_INTELLI_TRACKER_OPERATE : uint32_t {
  TrackerMarkScene,
  TrackerGotoScene,
  TrackerMarkSceneLimit,
  TrackerGotoSceneLimit,
  TrackerMarkSceneMaxZoom,
  TrackerTrackObject,
  TrackerStart,
  TrackerStop
};
struct NET_IN_INTELLI_TRACKER {
  uint32_t dwSize;
  uint32_t Reserved1;
  uint32_t operation;  // EM_INTELLI_TRACKER_OPERATE
  // A NET_INTELLI_TRACKER_SCENE, NET_INTELLI_TRACKER_SCENE_LIMIT or NET_INTELLI_TRACKER_TRACK_OBJECT, depending on the
  // operation. TrackerStart and TrackerStop need no detail.
  void* detail;
  int32_t detailSize;  // size of the detail; CReqIntelliTracker only sends details that have the current size
  uint32_t Reserved2;
};

// Copies the operation and the detail of `source` to `target`. The caller must release the copy of the detail with
// FreeIntelliTrackerIn. A detail isn't copied if its dwSize is neither 0 nor detailSize, or if the operation needs
// none. Returns false only if memory runs out.
bool ParamConvertIntelliTrackerIn(const NET_IN_INTELLI_TRACKER* source, NET_IN_INTELLI_TRACKER* target);
bool FreeIntelliTrackerIn(NET_IN_INTELLI_TRACKER* copy);  // returns false if copy is null

class CReqIntelliTracker : public CRequest {
 public:
  char* Serialize(int* length) override;                   // the request owns the returned string
  int Deserialize(const char* text, int length) override;  // returns 1, or 0 if `text` isn't valid JSON

  NET_IN_INTELLI_TRACKER* m_pInput = nullptr;  // the caller's record; while it is null, Serialize returns null
};

class CAttachIntelliTrackerDetail
    : public Attach<"devIntelliTracker.attachDetail", "client.notifyTrackerState", NET_INTELLI_TRACKER_STATE,
                    NET_IN_ATTACH_INTELLI_TRACKER_DETAIL, Proc::Id> {
 public:
  uint32_t m_nProc = 0;  // the number of the subscription; the caller passes it to CDetachIntelliTrackerDetail

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;
};
struct CDetachIntelliTrackerDetail : Detach<"devIntelliTracker.detachDetail", One<"proc", uint32_t>> {};

class CReqSetLockDuration : public Order<"devIntelliTracker.setLockDuration", NET_IN_SET_LOCK_DURATION> {
 public:
  void SetRequest(const RequestInfo& info, const NET_IN_SET_LOCK_DURATION& in, uint32_t object) {
    Request::SetRequest(info, in);
    m_nObject = object;
  }

 protected:
  bool PacketParams(Json::Value& root) override;

  uint32_t m_nObject = 0;  // written if the RequestInfo has no object
};

struct TargetDisplay {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t channel;
  ExactBool displayTargetBox, displayTrackBox, displayTargetNumber;
};
void Map(Fields f, TargetDisplay& r);

struct TrackMode {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t channel;
  int32_t mode;  // 0 to 3; -1 any other or missing, not written
};
void Map(Fields f, TrackMode& r);

}  // namespace Quorin
