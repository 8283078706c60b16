// Requests for the cooling of a device ("ThermoRefrigerate"). Also a record with a flag that is set if a device
// supports the alarm "regulatorAlarm".
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_CONTROL_THERMO_SENSOR {
  uint32_t dwSize;
  int32_t nChannel, nState, Reserved;
};
static_assert(sizeof(NET_IN_CONTROL_THERMO_SENSOR) == 16);
void Map(Fields f, NET_IN_CONTROL_THERMO_SENSOR& r);

struct NET_REGULATOR_ALARM_SUPPORT {  // the library has no request class for this record
  uint32_t dwSize;
  Bool bSupport;
};
void Map(Fields f, NET_REGULATOR_ALARM_SUPPORT& r);

struct CReqControlThermoSensor : Request<"ThermoRefrigerate.controlSensor", NET_IN_CONTROL_THERMO_SENSOR> {};
struct CReqControlThermoDelayShutDown : Request<"ThermoRefrigerate.delayShutDown", One<"Channel">> {};

}  // namespace Quorin
