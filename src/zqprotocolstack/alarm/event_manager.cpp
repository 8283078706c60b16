#include "zqprotocolstack/alarm/event_manager.h"

#include "Json/value.h"
#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "zqprotocolstack/alarm/arming.h"

namespace Quorin {

constexpr Names ActionNames = Names("Start,Stop").omitUnnamed();

static void Map(Fields f, NET_CARD_RECORD_EVENT& r) {
  f("action", r.emAction, ActionNames);
  f("index", r.nIndex);
  f["data"]("Field", r.szField, r.nFieldNum);
  f["data"]("SaveFlag", r.emSaveFlag, Names("mark,save").from(1).omitUnnamed());
}
static void Map(Fields f, NET_CHANNEL_EVENT& r) {
  f("action", r.emAction, ActionNames);
  f("index", r.nIndex);
  f["data"].create();
}
static void Map(Fields f, NET_WIDE_VIEW_REGION_EVENT& r) {
  f("action", r.emAction, Names("Pulse").omitUnnamed());
  f["index"].store(0);
}
static void Map(Fields f, NET_APK_INSTALL_EVENT& r) {
  f["action"].store("Pulse");
  f["index"].store(0);
  f["data"]("ApkPath", r.szApkPath);
}
static void Map(Fields f, NET_ALARM_LOCAL_EVENT& r) {
  f("action", r.emAction, ActionNames);
  MapUtcSeconds(f["UTC"], r.stuTime);
  f("index", r.nChannel);
  f("EventID", r.dwEventID);
  f["data"]("Name", r.szName);
}
static void Map(Fields f, NET_SERVICE_ALARM_EVENT& r) {
  f("action", r.emAction, ActionNames);
  f("index", r.nIndex);
  f["param"].create();
  f["data"]("ServiceAlarm", r.szServiceAlarm);
}
static void Map(Fields f, NET_INDEX_EVENT& r) {
  f("index", r.nIndex);
  f["action"].store("Pulse");
  f["param"].create();
}
struct NET_PLAIN_EVENT {};
static void Map(Fields f, NET_PLAIN_EVENT&) {
  f["index"].store(0);
  f["action"].store("Pulse");
  f["param"].create();
}

bool CReqEventNotifyEvent::PacketParams(Json::Value& root) {
  static constexpr struct {
    int32_t code;
    const char* name;
    RecordType record;
  } events[] = {
      {0x318e, "CardRecord", TypeOf<NET_CARD_RECORD_EVENT>},
      {0x31b2, "AlarmNet", TypeOf<NET_CHANNEL_EVENT>},
      {0x320c, "VideoMotion", TypeOf<NET_CHANNEL_EVENT>},
      {0x320d, "WideViewRegion", TypeOf<NET_WIDE_VIEW_REGION_EVENT>},
      {0x3356, "NASApkInstallRequest", TypeOf<NET_APK_INSTALL_EVENT>},
      {0x2175, "AlarmLocal", TypeOf<NET_ALARM_LOCAL_EVENT>},
      {0x21a7, "KeltoServiceAlarm", TypeOf<NET_SERVICE_ALARM_EVENT>},
      {0x34fc, "InviteTimeout", TypeOf<NET_INDEX_EVENT>},
      {0x34de, "XRayEmergencyAlarm", TypeOf<NET_INDEX_EVENT>},
      {0x2171, "Invite", TypeOf<NET_PLAIN_EVENT>},
      {0x3303, "CancelCall", TypeOf<NET_PLAIN_EVENT>},
      {0x3189, "Hangup", TypeOf<NET_PLAIN_EVENT>},
  };
  for (const auto& event : events) {
    if (event.code != m_emEventType || !m_pEventInfo) continue;
    const Context context{false};
    root["params"]["code"] = event.name;
    Fields(&root["params"], context).mapCallersRecord(const_cast<void*>(m_pEventInfo), event.record);
  }
  return m_pEventInfo;
}

void Map(Fields f, NET_IN_CONFIRM_EVENT& r) {
  f("index", r.nIndex);
  if (r.bUseAlarmCode) f["code"].store(AlarmCodeToName(uint32_t(r.nAlarmCode)));
  else
    f("code", r.emCode, Names("AlarmLocal,AlarmExtended,TemperatureAlarm,Emergency,RCEmergencyCall,All").omitUnnamed());
  f["name"].create();
  if (r.bNameValid) f("name", r.szName);
}
bool CReqEventConfirmEvent::PacketParams(Json::Value& root) {
  m_pMethod = HasPassword() ? "eventManager.confirmEventByPassword" : "eventManager.confirmEvent";
  if (!Request::PacketParams(root)) return false;
  if (HasPassword()) AddPassword(root, "password", m_stuIn.pszPwd, SIZE_MAX, m_bPwdAsGiven);
  return true;
}

void Map(Fields f, NET_IN_GET_EVENT_LINK& r) { f("code", r.emCode, r.nCodeNum, EM_EVENT_LINK_CODE); }
void Map(Fields f, NET_OUT_GET_EVENT_LINK& r) {
  for (int i = 0; i < 8; ++i) {
    uint32_t count = 0;
    f["name"][i].list(r.emLink[i], count, EM_EVENT_LINK_TYPE);
  }
}

void Map(Fields f, NET_IN_GET_REMOTE_EVENT_LINK& r) {
  f("Channel", r.nChannel);
  f("Code", r.emCode, r.nCodeNum, EM_EVENT_LINK_CODE);
}
static void Map(Fields f, NET_REMOTE_EVENT_LINK_INFO& r) { f.list(r.emLink, r.nLinkNum, EM_EVENT_LINK_TYPE); }
void Map(Fields f, NET_OUT_GET_REMOTE_EVENT_LINK& r) { f("Name", r.stuLinkGroup, r.nLinkGroupNum); }

bool Map(Fields f, NET_IN_GET_EVENT_INDEXES& r) {
  const char* name = AlarmCodeToName(uint32_t(r.nAlarmCode));
  if (!name || !*name) {
    LOG(LogInfo, "szEventCode is null");
    return false;
  }
  f["code"].store(name);
  return true;
}
bool Map(Fields f, NET_OUT_GET_EVENT_INDEXES& r) {
  f("indexes", r.anIndex, r.nIndexNum);
  return f.has("indexes");
}

void Map(Fields f, NET_IN_EVENT_RECEIPT& r) { f("eventID", r.dwEventID); }

bool CReqEventReset::PacketParams(Json::Value& root) {
  root["params"]["code"] = m_stuParam.strCode.c_str();
  root["params"]["index"] = m_stuParam.nIndex;
  return true;
}

const char* AlarmCodeToEventCodeName(int32_t code) {
  switch (code) {
    case -1: return "All";
    case 0x2101: return "AlarmLocal";
    case 0x2102: return "VideoMotion";
    case 0x2103: return "VideoLoss";
    case 0x2104: return "VideoBlind";
    case 0x2105:
    case 0x210d: return "AudioDetect";
    case 0x2106: return "StorageLowSpace";
    case 0x2107:
    case 0x2128:
    case 0x2131: return "StorageFailure";
    case 0x210b: return "Emergency";
    case 0x2116: return "Record";
    case 0x2118: return "Reboot";
    case 0x2132: return "NetMonitorAbort";
    case 0x2134: return "BatteryLowPower";
    case 0x2135: return "TemperatureAlarm";
    case 0x213e: return "StorageState";
    default: return "";
  }
}

}  // namespace Quorin
