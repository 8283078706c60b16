// A camera that follows objects by itself: its scenes, what it tracks, and what it tells of that.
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
  int32_t stopType;  // 1 to 6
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
  uint32_t type;  // 0 top, 1 bottom, 2 left, 3 right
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
  uint32_t operation;  // of EM_INTELLI_TRACKER_OPERATE
  void* detail;        // the record of the operation: a scene, a limit, an object, or none for the last two
  int32_t detailSize;
  uint32_t Reserved2;
};

// Copies between two layouts, with a detail of the copy's own; false when there is no memory for that.
bool ParamConvertIntelliTrackerIn(const NET_IN_INTELLI_TRACKER* source, NET_IN_INTELLI_TRACKER* target);
bool FreeIntelliTrackerIn(NET_IN_INTELLI_TRACKER* copy);  // its detail

class CReqIntelliTracker : public CRequest {
 public:
  char* Serialize(int* length) override;                   // the text stays the request's
  int Deserialize(const char* text, int length) override;  // 1, or 0 for a text that it can't read

  NET_IN_INTELLI_TRACKER* m_pInput = nullptr;  // the caller's
};

class CAttachIntelliTrackerDetail
    : public Attach<"devIntelliTracker.attachDetail", "client.notifyTrackerState", NET_INTELLI_TRACKER_STATE,
                    NET_IN_ATTACH_INTELLI_TRACKER_DETAIL, Proc::Id> {
 public:
  uint32_t m_nProc = 0;  // names the subscription

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;
};
struct CDetachIntelliTrackerDetail : Detach<"devIntelliTracker.detachDetail", One<"proc", uint32_t>> {};

class CReqSetLockDuration : public Order<"devIntelliTracker.setLockDuration", NET_IN_SET_LOCK_DURATION> {
 public:
  void SetRequest(const RequestInfo& info, const NET_IN_SET_LOCK_DURATION& in, uint32_t object) {
    Request::SetRequest(info, in), m_nObject = object;
  }

 protected:
  bool PacketParams(Json::Value& root) override;

  uint32_t m_nObject = 0;  // counts when the request has none
};

}  // namespace Quorin
