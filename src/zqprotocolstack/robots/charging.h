// The station at which a robot charges.
#pragma once
#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

struct NET_OUT_ROBOTCHARGINGSTATION_GETCHARGINGINFO {
  uint32_t dwSize;
  int32_t State;  // 1 idle, 2 docked, 3 charging, 4 fault, 5 offline, 6 stretched out, 7 not initialised
  int32_t Mode;   // 1 automatic, 2 manual
  uint32_t ErrorCode;
  double Voltage, Current;
};
static_assert(sizeof(NET_OUT_ROBOTCHARGINGSTATION_GETCHARGINGINFO) == 32);
void Map(Fields f, NET_OUT_ROBOTCHARGINGSTATION_GETCHARGINGINFO& r);
struct CReqRobotGetChargingInfo
    : NeedsParams<"RobotChargingStation.getChargingInfo", NoRecord, NET_OUT_ROBOTCHARGINGSTATION_GETCHARGINGINFO> {};

struct NET_IN_ROBOTCHARGINGSTATION_ACKCHARGINGDOCK {
  uint32_t dwSize;
  int32_t Ack;  // 0 unknown device, 1 OK
};
void Map(Fields f, NET_IN_ROBOTCHARGINGSTATION_ACKCHARGINGDOCK& r);
struct CReqRobotACKChargingDock
    : Request<"RobotChargingStation.ackChargingDock", NET_IN_ROBOTCHARGINGSTATION_ACKCHARGINGDOCK> {};
struct CReqRobotFinishCharging : Request<"RobotChargingStation.finishCharging"> {};
struct CReqNotifyChargingArrive : Request<"RobotChargingStation.notifyChargingArrive"> {};

struct NET_NOTIFY_ROBOTCHARGINGSTATE {
  int32_t State;  // 1 idle, 2 docked, 3 charging, 4 fault, 5 offline, 6 stretched out, 7 not initialised
  char SerialNumber[32];
  uint32_t ErrorCode;
  uint8_t Reserved[480];
};
bool Map(Fields f, NET_NOTIFY_ROBOTCHARGINGSTATE& r);
struct CReqRobotChargingManagerAttach
    : RobotAttach<"RobotChargingStation.attachState", "client.notifyRobotChargingState",
                  MergedRecord<NET_NOTIFY_ROBOTCHARGINGSTATE>> {};

struct NET_NOTIFY_ROBOTCHARGINGMODE {
  int32_t Mode;  // 1 automatic, 2 manual
  char SerialNumber[32];
  uint8_t Reserved[484];
};
bool Map(Fields f, NET_NOTIFY_ROBOTCHARGINGMODE& r);
struct CReqRobotChargingModeManagerAttach
    : RobotAttach<"RobotChargingStation.attachMode", "client.notifyRobotChargingMode",
                  MergedRecord<NET_NOTIFY_ROBOTCHARGINGMODE>> {};

struct NET_NOTIFY_ROBOTCHARGINGPOWER {
  double Voltage, Current;
  char SerialNumber[32];
  uint8_t Reserved[488];
};
bool Map(Fields f, NET_NOTIFY_ROBOTCHARGINGPOWER& r);
struct CReqRobotChargingPowerManagerAttach
    : RobotAttach<"RobotChargingStation.attachPowerState", "client.notifyRobotChargingPower",
                  MergedRecord<NET_NOTIFY_ROBOTCHARGINGPOWER>> {};

}  // namespace Quorin
