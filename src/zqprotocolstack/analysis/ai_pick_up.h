// Requests to AI pick-up devices: their working state, versions and addresses.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_GET_AI_PICKUP_DEVICE_INFO {
  uint32_t dwSize;
  int32_t CPUMainVer, CPUExtraVer, CPUAiVer;
  char MAC[32], IP[32];
};
static_assert(sizeof(NET_OUT_GET_AI_PICKUP_DEVICE_INFO) == 80);
void Map(Fields f, NET_OUT_GET_AI_PICKUP_DEVICE_INFO& r);

struct CReqGetAiPickUpWorkState : NeedsNoResult<"AiPickUp.getWorkState", One<"channel">, One<"State">> {};
struct CReqGetAiPickUpDeviceInfo
    : NeedsNoResult<"AiPickUp.getDeviceInfo", One<"channel">, NET_OUT_GET_AI_PICKUP_DEVICE_INFO> {};

}  // namespace Quorin
