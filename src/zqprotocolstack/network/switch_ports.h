// Notifications from a managed switch about its ports, loops and IP conflicts; requests to configure its ports, to
// clear their statistics, and to read the power that they supply.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_NMP_PORT_STATUS {
  uint32_t LocalPortId;
  int32_t Status;  // 0 or 1; -1 any other or missing
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NMP_PORT_STATUS) == 1032);
struct NET_NMP_PORT_STATUS_NOTIFY {
  char Address[64], Mac[24];
  NET_NMP_PORT_STATUS* Ports;  // belongs to the request, and is valid until the next notification
  uint32_t PortNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_NMP_PORT_STATUS_NOTIFY) == 1120);
void Map(Fields f, NET_NMP_PORT_STATUS_NOTIFY& r);

struct NET_NMP_PORT_CONGESTION {
  uint32_t LocalPortId;
  int32_t CongestionStatus;  // the number in the JSON (0 to 3) plus 1; 0 if above 3 or missing
  uint64_t InRate, OutRate;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NMP_PORT_CONGESTION) == 1048);
struct NET_NMP_PORT_CONGESTION_NOTIFY {
  char Mac[24];
  NET_NMP_PORT_CONGESTION Ports[256];
  int32_t PortNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_NMP_PORT_CONGESTION_NOTIFY) == 269336);
void Map(Fields f, NET_NMP_PORT_CONGESTION_NOTIFY& r);

struct NET_NMP_LOOP_DETECT {
  uint32_t LoopGroupNum, LoopGroup[256];
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_NMP_LOOP_DETECT) == 2048);
struct NET_NMP_IP_CONFLICT {
  char Address[64];
  uint32_t MacNum;
  char Mac[128][24];
  uint32_t Vlan;
  char IP[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NMP_IP_CONFLICT) == 4232);
struct NET_NMP_ALARM_INFO {
  char Mac[24];
  NET_NMP_LOOP_DETECT LoopDetect[128];
  uint32_t LoopDetectNum, IPConflictNum;
  NET_NMP_IP_CONFLICT IPConflict[128];
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_NMP_ALARM_INFO) == 805920);
void Map(Fields f, NET_NMP_ALARM_INFO& r);

struct NET_PORT_CFG_INFO {  // the new settings of a port
  char PortDescribe[64];
  uint32_t PortID;
  int32_t DuplexState, FlowCfg, PoEStatus, EnableCfg;  // not written if -1
  uint32_t SpeedCfg;
  int32_t DuplexModeCfg;                // 1 automatic, 2 half duplex, 3 full duplex; 0 not written
  int32_t LongDistanceCfg, PDAliveCfg;  // not written if -1
  uint8_t Reserved[2044];
};
static_assert(sizeof(NET_PORT_CFG_INFO) == 2144);
struct NET_IN_PORTMANAGER_SET_PORT_INFO {
  uint32_t dwSize, InfoNum;
  NET_PORT_CFG_INFO* Info;  // the caller's array, with `InfoNum` elements
};
static_assert(sizeof(NET_IN_PORTMANAGER_SET_PORT_INFO) == 16);
void Map(Fields f, NET_IN_PORTMANAGER_SET_PORT_INFO& r);

struct NET_IN_PORTMANAGER_CLEAR_PORT_STATISTICS_INFO {
  uint32_t dwSize, PortID;
};
static_assert(sizeof(NET_IN_PORTMANAGER_CLEAR_PORT_STATISTICS_INFO) == 8);
void Map(Fields f, NET_IN_PORTMANAGER_CLEAR_PORT_STATISTICS_INFO& r);

struct CReqNMPPortStatusInfo : Attach<"NMPManager.attachPortStatus", "client.notifyNMPManagerPortStatus",
                                      NET_NMP_PORT_STATUS_NOTIFY, NoRecord, Proc::Id> {};
struct CDetachNMPPortStatus : Detach<"NMPManager.detachPortStatus", One<"proc", uint32_t>> {};
struct CReqNMPPortCongestionInfo : Attach<"NMPManager.attachPortCongestion", "client.notifyNMPManagerPortCongestion",
                                          LargeRecord<NET_NMP_PORT_CONGESTION_NOTIFY>> {};
struct CDetachNMPPortCongestion : Detach<"NMPManager.detachPortCongestion"> {};
struct CReqNMPDevAlarmInfo
    : Attach<"NMPManager.attachAlarmInfo", "client.notifyNMPManagerAlarmInfo", LargeRecord<NET_NMP_ALARM_INFO>> {};
struct CDetachNMPDevAlarmInfo : Detach<"NMPManager.detachAlarmInfo"> {};
struct CReqClearPortStatisticsInfo
    : Request<"PortManager.clearPortStatisticsInfo", NET_IN_PORTMANAGER_CLEAR_PORT_STATISTICS_INFO> {};
struct CReqPortManagerSetPortInfo : Request<"PortManager.setPortInfo", NET_IN_PORTMANAGER_SET_PORT_INFO> {};

struct PoEPortPowerQuery {
  uint32_t dwSize;
  char name[16];
};
static_assert(sizeof(PoEPortPowerQuery) == 20);
void Map(Fields f, PoEPortPowerQuery& r);

struct PoEPortPower {
  uint32_t dwSize;
  int32_t PortNum;
  double Power[128];
};
static_assert(sizeof(PoEPortPower) == 1032);
void Map(Fields f, PoEPortPower& r);
struct CReqGetSwitchPoEPortPower : Request<"SwitchPoE.getPortPower", PoEPortPowerQuery, PoEPortPower> {};

}  // namespace Quorin
