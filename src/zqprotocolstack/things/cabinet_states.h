// The state of an equipment cabinet, for example of its power supply, switches and sensors. Most values are strings.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

using CabinetText = char[32];

struct NET_CASE_ABNORMAL_STATE_INFO {
  CabinetText water, env, tf, illegalOpen, switchStatus, fan, lan, mobileNetwork;
  struct {
    CabinetText dc12v1, dc12v2, ac24v1, ac24v2, ac220v1, ac220v2, ac220v3;
  } outV;
  uint8_t Reserved[256];
  CabinetText inV, ipcStatus, airSwitch, isWet, lightDecay;
  struct {
    CabinetText alarmType;
    char alarmInfo[64];
  } switchWarn;
};
void Map(Fields f, NET_CASE_ABNORMAL_STATE_INFO& r);

struct CabinetSupply {
  CabinetText v, c, p, w;
};
struct NET_AIR_SWITCH_INFO {
  CabinetText vol, eCurrent, power, onPosition, state, version, mac, sn, id;
  uint8_t Reserved[256];
};
struct NET_COMM_PORT_INFO {
  CabinetText portSN, sn;
  uint8_t Reserved[256];
};
struct NET_CASE_RUNNING_STATE_INFO {
  CabinetSupply inV;
  uint8_t Reserved1[128];
  struct {
    CabinetText dc12v1, dc12v2, dc12v1State, dc12v2State, ac24v1State, ac24v2State;
    CabinetText ac220v1State, ac220v2State, ac220v3State;
  } outV;
  uint8_t Reserved2[256];
  CabinetSupply ac220v1Value;
  uint8_t Reserved3[128];
  CabinetSupply ac220v2Value;
  uint8_t Reserved4[128];
  CabinetSupply ac220v3Value;
  uint8_t Reserved5[132];
  int32_t poe_wNum;
  CabinetText poe_w[4];
  CabinetText water, hasIPC, hasFourG, iccid, light, temp, humidity, lon, lat, rom, scm, reclosing, hasReclosing;
  CabinetText bordIp, devName;
  struct {
    CabinetText total, used, remaining;
  } tf;
  uint8_t Reserved6[128];
  int32_t airSwitchNum, commNum;
  NET_AIR_SWITCH_INFO airSwitch[16];
  NET_COMM_PORT_INFO comm[16];
};
void Map(Fields f, NET_CASE_RUNNING_STATE_INFO& r);

struct NET_IN_STATEMANAGER_SET {
  uint32_t dwSize;
  int32_t emState;   // the type of the record: 0 NET_CASE_ABNORMAL_STATE_INFO, 1 NET_CASE_RUNNING_STATE_INFO
  void* pStateInfo;  // the caller's record, which must exist until Serialize has returned
};
static_assert(sizeof(NET_IN_STATEMANAGER_SET) == 16);
bool Map(Fields f, NET_IN_STATEMANAGER_SET& r);
struct NET_IN_STATEMANAGER_GET {
  uint32_t dwSize;
  int32_t emState;  // the type of the record to read: 0 NET_CASE_ABNORMAL_STATE_INFO, 1 NET_CASE_RUNNING_STATE_INFO
};
static_assert(sizeof(NET_IN_STATEMANAGER_GET) == 8);
bool Map(Fields f, NET_IN_STATEMANAGER_GET& r);

struct NET_IN_STATEMANAGER_ATTACH {
  uint32_t dwSize, Reserved1;
  uint64_t Reserved2[2];
  int32_t path;  // what to subscribe to: 1 temperature and humidity
};
static_assert(sizeof(NET_IN_STATEMANAGER_ATTACH) == 32);
void Map(Fields f, NET_IN_STATEMANAGER_ATTACH& r);
struct NET_SERIAL_DATA_UPLOAD_STATE_INFO {
  int32_t TempAlarmStatus, HumAlarmStatus;  // 0 to 2; -1 any other or missing
  double Temperature, Humidity;
  DateTimeEx Time;  // in UTC
};
struct NET_NOTIFY_STATECHANGE {
  int32_t path;  // 1 temperature and humidity; 0 any other or missing: then state is empty
  NET_SERIAL_DATA_UPLOAD_STATE_INFO state;
  uint8_t Reserved[2296];
};
static_assert(sizeof(NET_NOTIFY_STATECHANGE) == 2368);
void Map(Fields f, NET_NOTIFY_STATECHANGE& r);

struct CStateManagerAttach : Attach<"StateManager.attach", "client.notifyStateChange", NET_NOTIFY_STATECHANGE,
                                    NET_IN_STATEMANAGER_ATTACH, Proc::IdXorSession> {};
struct CStateManagerDetach : Detach<"StateManager.detach", One<"proc", uint32_t>> {};
struct CReqSetStateManager : Order<"StateManager.set", NET_IN_STATEMANAGER_SET> {};
struct CReqGetStateManager : Request<"StateManager.get", NET_IN_STATEMANAGER_GET> {
  void SetRequest(const RequestInfo& info, const NET_IN_STATEMANAGER_GET& in, void* state) {
    Request::SetRequest(info, in);
    m_pStateInfo = state;
  }
  void* m_pStateInfo = nullptr;  // the caller's record, which Deserialize fills; m_stuIn.emState selects its type

 protected:
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
