// The state of a device's infrared filter, and requests that let the device send key commands by infrared.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_ICR_STATE {  // the state of the infrared filter
  uint32_t dwSize;
  int32_t State;  // -1 if missing
  int32_t Type;   // 1 normal, 2 infrared, 3 CPL
};
static_assert(sizeof(NET_OUT_ICR_STATE) == 12);
void Map(Fields f, NET_OUT_ICR_STATE& r);

struct CReqICRGetState : Request<"ICR.getState", NoRecord, NET_OUT_ICR_STATE> {};
struct CReqInfraredIntance : Instance<"Infrared.factory.instance", One<"channel">> {};
struct CReqInfraredDestroy : Order<"Infrared.destroy"> {};
struct CReqInfraredKeyCmd : Order<"Infrared.keyCommand", One<"id", uint32_t>> {};

}  // namespace Quorin
