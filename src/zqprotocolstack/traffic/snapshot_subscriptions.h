// Subscriptions to what a traffic camera reports: pictures of parking spaces, the state of its lanes, the cars that
// pass. The records that cbNotify receives are valid only during that call.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/traffic/snapshots.h"

namespace Quorin {

struct NET_PARKINGSPACE_SNAP_DATA {
  uint32_t dwSize;
  const char* data;  // points into the buffer that cbNotify receives
  uint32_t length;
};
static_assert(sizeof(NET_PARKINGSPACE_SNAP_DATA) == 24);
struct NET_IN_ATTACH_PARKINGSPACE_DATA {
  uint32_t dwSize, Reserved[2];
  uint32_t pictureId;
  void (*cbNotify)(uint64_t handle, const NET_PARKINGSPACE_SNAP_DATA* data, const char* buffer, int length,
                   uint64_t user);
  uint64_t dwUser;
};
static_assert(sizeof(NET_IN_ATTACH_PARKINGSPACE_DATA) == 32);
void Map(Fields f, NET_IN_ATTACH_PARKINGSPACE_DATA& r);

struct NET_IN_ATTACH_LANES_STATE {
  uint32_t dwSize, Reserved;
  int32_t LaneNumber;
  void (*cbNotify)(uint64_t handle, const NET_TRAFFICSNAP_LANES_STATE_INFO* state, uint64_t user, void* nothing);
  uint64_t dwUser;
};
static_assert(sizeof(NET_IN_ATTACH_LANES_STATE) == 32);
void Map(Fields f, NET_IN_ATTACH_LANES_STATE& r);

struct NET_TRAFFICSNAP_CAR_PASS_INFO {
  uint32_t dwSize;
  int32_t ID, LaneNumber, RoadwayNumber, Speed;
  int32_t Size;    // 1 small, 2 big
  int32_t Action;  // 1 enters, 2 leaves
  DateTimeMs Time;
  uint8_t Reserved[8];
};
static_assert(sizeof(NET_TRAFFICSNAP_CAR_PASS_INFO) == 64);
void Map(Fields f, NET_TRAFFICSNAP_CAR_PASS_INFO& r);
struct NET_IN_ATTACH_CAR_PASS_INFO {
  uint32_t dwSize, Reserved;
  void (*cbNotify)(uint64_t handle, const NET_TRAFFICSNAP_CAR_PASS_INFO* cars, uint32_t count, uint64_t user);
  uint64_t dwUser;
};
static_assert(sizeof(NET_IN_ATTACH_CAR_PASS_INFO) == 24);
void Map(Fields f, NET_IN_ATTACH_CAR_PASS_INFO& r);

template <Key method, Key notification, class In> struct SnapshotAttach : CallbackAttach<method, notification, In> {
  void SetRequest(const RequestInfo& info, const In& in, uint64_t handle) {
    CallbackAttach<method, notification, In>::SetRequest(info, in, handle, 0);
  }
};
class CAttachParkingSpaceData : public SnapshotAttach<"trafficSnap.attachParkingSpaceData", "client.notifySnapData",
                                                      NET_IN_ATTACH_PARKINGSPACE_DATA> {
 public:
  // If a picture follows the JSON text, the caller must first set m_nBinaryOffset to the offset of the picture in
  // `text`. `length` is the length of both together.
  int Deserialize(const char* text, int length) override;

 protected:
  bool ReadNotice(const Json::Value& params) override;

 private:
  const char* m_pBuffer = nullptr;
  int m_nLength = 0;
};
struct CAttachLanesState
    : SnapshotAttach<"trafficSnap.attachLanesState", "client.notifyLanesState", NET_IN_ATTACH_LANES_STATE> {
 protected:
  bool ReadNotice(const Json::Value& params) override;
};
struct CAttachCarPassInfo
    : SnapshotAttach<"trafficSnap.attachCarPassInfo", "client.notifyCarPassInfo", NET_IN_ATTACH_CAR_PASS_INFO> {
  CAttachCarPassInfo() { m_emProc = Proc::Session; }

 protected:
  bool ReadNotice(const Json::Value& params) override;
};

// These requests end the subscriptions. The caller passes the same record as to the request that subscribed.
struct CDetachParkingSpaceData : Acknowledged<"trafficSnap.detachParkingSpaceData", NET_IN_ATTACH_PARKINGSPACE_DATA> {};
struct CDetachLanesState : Acknowledged<"trafficSnap.detachLanesState", NET_IN_ATTACH_LANES_STATE> {};
struct CDetachCarPassInfo : Acknowledged<"trafficSnap.detachCarPassInfo", NET_IN_ATTACH_CAR_PASS_INFO> {
  CDetachCarPassInfo() { m_emProc = Proc::Session; }
};

}  // namespace Quorin
