// The controller of a smart home: a list of its devices, and answers to its requests for confirmation.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_SMARTHOME_DEVICE_INFO {
  uint32_t dwSize;
  int32_t Type;  // 1 a projector, 2 a power sequencer
  char DeviceID[128], Name[128];
};
static_assert(sizeof(NET_SMARTHOME_DEVICE_INFO) == 264);
struct SmartHomeDevices {
  NET_SMARTHOME_DEVICE_INFO* Devices;  // belongs to the request, and is valid until the next reply
  int32_t DevicesNum;
};
void Map(Fields f, SmartHomeDevices& r);

struct NET_IN_SMARTHOMEMANAGER_CONFIRMSCENECHANGERESULT {
  uint32_t dwSize;
  char SceneID[32];
  Bool Result;  // whether the scene may change; written as 0 for yes and 1 for no
};
static_assert(sizeof(NET_IN_SMARTHOMEMANAGER_CONFIRMSCENECHANGERESULT) == 40);
void Map(Fields f, NET_IN_SMARTHOMEMANAGER_CONFIRMSCENECHANGERESULT& r);

struct NET_IN_SMARTHOMEMANAGER_CONFIRMAUTHORIZEDRESULT {
  uint32_t dwSize;
  int32_t TriggerResult;
  char* QRCode;  // the caller's string, which must exist until Serialize has returned
  Bool IsTest;
  uint32_t Timeout, ExpiryTime;
};
static_assert(sizeof(NET_IN_SMARTHOMEMANAGER_CONFIRMAUTHORIZEDRESULT) == 32);
void Map(Fields f, NET_IN_SMARTHOMEMANAGER_CONFIRMAUTHORIZEDRESULT& r);

struct AllSmartHomeDevices {};
void Map(Fields f, AllSmartHomeDevices&);

struct CReqSmartHomeInstance : Instance<"SmartHomeManager.factory.instance"> {};
struct CReqSmartHomeDestroy : Order<"SmartHomeManager.destroy"> {};
struct CReqSmartHomeGetDeviceList : Request<"SmartHomeManager.getDeviceList", AllSmartHomeDevices, SmartHomeDevices> {};
struct CReqConfirmSceneChangeResult
    : Order<"SmartHomeManager.confirmSceneChangeResult", NET_IN_SMARTHOMEMANAGER_CONFIRMSCENECHANGERESULT> {};
struct CReqConfirmAuthorizedResult
    : Order<"SmartHomeManager.confirmAuthorizedResult", NET_IN_SMARTHOMEMANAGER_CONFIRMAUTHORIZEDRESULT> {};

}  // namespace Quorin
