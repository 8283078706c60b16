// The capabilities of a fire-control unit. SN is its serial number.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_FIRE_CONTROL_GET_CAPS {
  uint32_t dwSize;
  char SN[64];
};
static_assert(sizeof(NET_IN_FIRE_CONTROL_GET_CAPS) == 68);
void Map(Fields f, NET_IN_FIRE_CONTROL_GET_CAPS& r);

struct NET_OUT_FIRE_CONTROL_GET_CAPS {
  uint32_t dwSize;
  Bool Reboot, AnalogAlarm, SmokeCfg, TempCfg, HumidityCfg;
  uint8_t Reserved[1012];
  Bool Erasure;
};
static_assert(sizeof(NET_OUT_FIRE_CONTROL_GET_CAPS) == 1040);
void Map(Fields f, NET_OUT_FIRE_CONTROL_GET_CAPS& r);

struct CFireControlManager
    : Request<"FireControlManager.getCaps", NET_IN_FIRE_CONTROL_GET_CAPS, NET_OUT_FIRE_CONTROL_GET_CAPS> {};

}  // namespace Quorin
