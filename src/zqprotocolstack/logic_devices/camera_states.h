// The states of the connections between a device and its cameras, and the requests that create and destroy the device's
// object for the service "LogicDeviceManager".
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CReqLogicDevMngerIns : Instance<"LogicDeviceManager.factory.instance", NoRecord, Envelope::WithoutObject> {};
struct CReqLogicDevDestroy : Acknowledged<"LogicDeviceManager.destroy"> {};

struct CameraStateNotice {
  uint32_t dwSize;
  uint32_t channel;
  // 0 unconnected, 1 connecting, 2 connected, 3 empty, 4 changed, 5 hibernating, 255 any other or missing
  int32_t connectionState;
};
static_assert(sizeof(CameraStateNotice) == 12);
void Map(Fields f, CameraStateNotice& r);

struct CameraStateSubscription {
  uint32_t dwSize;
  int32_t* channels;  // the caller's array, with `channelNum` elements
  CountOrNone channelNum;
  void (*cbNotify)(uint64_t first, uint64_t second, const CameraStateNotice* notice, uint32_t size, uint64_t user);
  uint64_t dwUser;
};
static_assert(sizeof(CameraStateSubscription) == 40);
void Map(Fields f, CameraStateSubscription& r);
// Subscribes to the states. The request's "proc" is the number of the service's object (RequestInfo::object).
class CReqLogicDevAttach : public CallbackAttach<"LogicDeviceManager.attachCameraState", "client.notifyCameraState",
                                                 CameraStateSubscription> {
 protected:
  bool PacketParams(Json::Value& root) override;
  bool ReadNotice(const Json::Value& params) override;
};
class CReqLogicDevDetach : public Acknowledged<"LogicDeviceManager.detachCameraState"> {
 protected:
  bool PacketParams(Json::Value& root) override;
};

struct CameraStateQuery {
  uint32_t dwSize;
  ExactBool all;  // whether to query all cameras instead of those in uniqueChannels
  CountOrNone uniqueChannelNum;
  int32_t uniqueChannels[1024];
};
static_assert(sizeof(CameraStateQuery) == 4108);
void Map(Fields f, CameraStateQuery& r);
struct CameraStateItem {
  int32_t channel;  // -1 if missing
  // 1 connecting, 2 connected, 3 unconnected, 4 empty, 5 disabled, 6 not initialised, 7 hibernating
  int32_t connectionState;
  Bool capsState;
  Given32 HasCapsState;
  uint8_t Reserved[1008];
};
static_assert(sizeof(CameraStateItem) == 1024);
struct CameraStateList {
  uint32_t dwSize;
  int32_t stateNum, capacity;
  CameraStateItem* states;  // the caller's array, with `capacity` elements
};
static_assert(sizeof(CameraStateList) == 24);
void Map(Fields f, CameraStateList& r);
struct CReqLogicGetCameraState : ReadsRefusals<"LogicDeviceManager.getCameraState", CameraStateQuery, CameraStateList> {
};

}  // namespace Quorin
