// The light and the projector of a device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_LIGHT_ADJUST_BRIGHT {
  uint32_t dwSize;
  int32_t Level;
};
static_assert(sizeof(NET_IN_LIGHT_ADJUST_BRIGHT) == 8);
void Map(Fields f, NET_IN_LIGHT_ADJUST_BRIGHT& r);

struct NET_IN_PROJECTOR_INSTANCE {
  uint32_t dwSize;
  const char* DeviceID;  // if it is null or empty, Serialize returns null
};
bool Map(Fields f, NET_IN_PROJECTOR_INSTANCE& r);

struct CReqLightInstance : Instance<"Light.factory.instance"> {};
struct CReqLightDestroy : Order<"Light.destroy"> {};
struct CReqLightAdjudtBright : Request<"Light.adjustBright", NET_IN_LIGHT_ADJUST_BRIGHT> {};

struct CReqProjectorInstance : Instance<"projector.factory.instance", NET_IN_PROJECTOR_INSTANCE> {
  void SetRequest(const RequestInfo& info, const char* deviceID) {  // copies deviceID
    SetRequestInfo(info);
    m_stuIn.DeviceID = deviceID ? m_arena.copy(deviceID) : nullptr;
  }
};
struct CReqProjectorDestroy : Order<"projector.destroy"> {};
struct CReqProjectorRise : Order<"projector.rise"> {};
struct CReqProjectorFall : Order<"projector.fall"> {};
struct CReqProjectorStop : Order<"projector.stop"> {};

}  // namespace Quorin
