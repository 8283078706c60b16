// Notifications about what people enter at a device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_HUMAN_INPUT {
  uint32_t Type, Message, Param1, Param2;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_HUMAN_INPUT) == 1040);
void Map(Fields f, NET_HUMAN_INPUT& r);

struct CAttachHook : Attach<"HumanInput.attachHook", "client.notifyHumanInput", NET_HUMAN_INPUT> {};
struct CDetachHook : Detach<"HumanInput.detachHook"> {};

}  // namespace Quorin
