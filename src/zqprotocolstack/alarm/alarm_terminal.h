// A request that triggers an alarm at an alarm terminal, and a record for the terminal's status.
#pragma once
#include "config/alarm/linkage.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_UNIFIEDINFOCOLLECT_TRIGGERALARM {
  uint32_t dwSize;
  int32_t TriggerMode;  // 1 from the mobile application; any other is not written
  char Name[128];
  RuleAlarmLinkage EventHandler;
  double GPS[3];
  uint8_t Reserved[128];
  // 1 fire, 2 duress, 3 robber, 4 medical, 5 emergency, 6 panic, 7 gas, 8 intrusion, 9 hold-up; any other is not
  // written
  int32_t AlarmType;
};
static_assert(sizeof(NET_IN_UNIFIEDINFOCOLLECT_TRIGGERALARM) == 337496);
void Map(Fields f, NET_IN_UNIFIEDINFOCOLLECT_TRIGGERALARM& r);

struct CReqUnifiedInfoCollectTriggerAlarm
    : Request<"UnifiedInfoCollect.triggerAlarm", NET_IN_UNIFIEDINFOCOLLECT_TRIGGERALARM> {};

struct NET_UNIFIEDINFO_SIM_INFO {
  int32_t Status;  // 1 online, 2 offline
  uint8_t Index;
  int32_t PINStatus;       // 1 present, 2 locked
  int32_t PositionStatus;  // 1 present, 2 absent
  uint8_t Reserved[20];
};
struct NET_UNIFIEDINFO_STATUS_INFO {
  uint32_t Reserved;
  int32_t BatteryPercent;  // -1 if missing
  int32_t PowerType;       // 0 to 2; -1 any other or missing
  int32_t WifiIntensity;   // -1 if missing
  uint32_t WifiSignal, CellulSignal;
  int32_t CellulIntensity;  // -1 if missing
  int32_t EthState;         // 1 connected, 2 disconnected
  uint32_t Flux3G, FluxByTime3G;
  int32_t WifiState, CellularState;  // 1 connected, 2 disconnected
  int32_t SimInfoNum;
  NET_UNIFIEDINFO_SIM_INFO SimInfo[8];
  char Version[32];
  int32_t Tamper;  // 0 or 1; -1 any other or missing
};
bool Map(Fields f, NET_UNIFIEDINFO_STATUS_INFO& r);  // f is the object that has the member "Status"

}  // namespace Quorin
