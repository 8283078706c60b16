#include "zqprotocolstack/things/cabinet_states.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_CASE_ABNORMAL_STATE_INFO& r) {
  f("water", r.water);
  f("env", r.env);
  f("tf", r.tf);
  f("illegalOpen", r.illegalOpen);
  f("switchStatus", r.switchStatus);
  f("fan", r.fan);
  f("lan", r.lan);
  f("mobileNetwork", r.mobileNetwork);
  const Fields out = f["outV"];
  out("dc12v1", r.outV.dc12v1);
  out("dc12v2", r.outV.dc12v2);
  out("ac24v1", r.outV.ac24v1);
  out("ac24v2", r.outV.ac24v2);
  out("ac220v1", r.outV.ac220v1);
  out("ac220v2", r.outV.ac220v2);
  out("ac220v3", r.outV.ac220v3);
  f("inV", r.inV);
  f("ipcStatus", r.ipcStatus);
  f("airSwitch", r.airSwitch);
  f("isWet", r.isWet);
  f("lightDecay", r.lightDecay);
  f["switchWarn"]("alarmType", r.switchWarn.alarmType);
  f["switchWarn"]("alarmInfo", r.switchWarn.alarmInfo);
}

static void Map(Fields f, CabinetSupply& r) {
  f("v", r.v);
  f("c", r.c);
  f("p", r.p);
  f("w", r.w);
}
static void Map(Fields f, NET_AIR_SWITCH_INFO& r) {
  f("vol", r.vol);
  f("eCurrent", r.eCurrent);
  f("power", r.power);
  f("onPosition", r.onPosition);
  f("state", r.state);
  f("version", r.version);
  f("mac", r.mac);
  f("sn", r.sn);
  f("id", r.id);
}
static void Map(Fields f, NET_COMM_PORT_INFO& r) {
  f("portSN", r.portSN);
  f("sn", r.sn);
}
void Map(Fields f, NET_CASE_RUNNING_STATE_INFO& r) {
  f("inV", r.inV);
  const Fields out = f["outV"];
  out("dc12v1", r.outV.dc12v1);
  out("dc12v2", r.outV.dc12v2);
  out("dc12v1State", r.outV.dc12v1State);
  out("dc12v2State", r.outV.dc12v2State);
  out("ac24v1State", r.outV.ac24v1State);
  out("ac24v2State", r.outV.ac24v2State);
  out("ac220v1State", r.outV.ac220v1State);
  out("ac220v2State", r.outV.ac220v2State);
  out("ac220v3State", r.outV.ac220v3State);
  f("ac220v1Value", r.ac220v1Value);
  f("ac220v2Value", r.ac220v2Value);
  f("ac220v3Value", r.ac220v3Value);
  f.orEmptyList("poe_w", r.poe_w, r.poe_wNum);
  f("water", r.water);
  f("hasIPC", r.hasIPC);
  f("hasFourG", r.hasFourG);
  f("iccid", r.iccid);
  f("light", r.light);
  f("temp", r.temp);
  f("humidity", r.humidity);
  f("lon", r.lon);
  f("lat", r.lat);
  f("rom", r.rom);
  f("scm", r.scm);
  f("reclosing", r.reclosing);
  f("hasReclosing", r.hasReclosing);
  f("bordIp", r.bordIp);
  f("devName", r.devName);
  f["tf"]("total", r.tf.total);
  f["tf"]("used", r.tf.used);
  f["tf"]("remaining", r.tf.remaining);
  f.orEmptyList("airSwitch", r.airSwitch, r.airSwitchNum);
  f.orEmptyList("comm", r.comm, r.commNum);
}

constexpr Names CabinetStateNames = "CaseAbnormalState,CaseRunningState";
static bool IsState(int32_t state) {
  if (state == 0 || state == 1) return true;
  LOG(LogInfo, "unsupport emState");
  return false;
}
bool Map(Fields f, NET_IN_STATEMANAGER_SET& r) {
  if (!r.pStateInfo) {
    LOG(LogError, "NULL == m_stuIn.pStateInfo");
    return false;
  }
  if (!IsState(r.emState)) return false;
  f("path", r.emState, CabinetStateNames);
  if (r.emState) f("state", *static_cast<NET_CASE_RUNNING_STATE_INFO*>(r.pStateInfo));
  else f("state", *static_cast<NET_CASE_ABNORMAL_STATE_INFO*>(r.pStateInfo));
  return true;
}
bool Map(Fields f, NET_IN_STATEMANAGER_GET& r) {
  if (!IsState(r.emState)) return false;
  f("path", r.emState, CabinetStateNames);
  return true;
}
bool CReqGetStateManager::ParseResult(const Json::Value& root) {
  if (!m_pStateInfo || !IsState(m_stuIn.emState)) return false;
  const Json::Value& state = root["params"]["state"];
  if (!root["result"].asBool() || state.isNull()) return false;
  if (m_stuIn.emState) Read(state, *static_cast<NET_CASE_RUNNING_STATE_INFO*>(m_pStateInfo));
  else Read(state, *static_cast<NET_CASE_ABNORMAL_STATE_INFO*>(m_pStateInfo));
  return true;
}

constexpr Names StateChangeNames = ",SerialDataUpLoadState";
void Map(Fields f, NET_IN_STATEMANAGER_ATTACH& r) { f("path", r.path, StateChangeNames); }
static void Map(Fields f, NET_SERIAL_DATA_UPLOAD_STATE_INFO& r) {
  f("Humidity", r.Humidity);
  f("Temperature", r.Temperature);
  f.inRange("TempAlarmStatus", r.TempAlarmStatus, 0, 2, -1);
  f.inRange("HumAlarmStatus", r.HumAlarmStatus, 0, 2, -1);
  f("UTC", r.Time);
  r.Time.UTC = f["UTC"].asUInt();
}
void Map(Fields f, NET_NOTIFY_STATECHANGE& r) {
  f("path", r.path, StateChangeNames);
  if (r.path) f("state", r.state);
}

}  // namespace Quorin
