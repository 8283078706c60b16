// Requests about events, such as those that report an event to a device, acknowledge or reset the device's events, or
// read which actions are linked to them.
#pragma once
#include <string>

#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// The records of the events that an application can report with CReqEventNotifyEvent. Beside each record stand its
// alarm codes and the names that are sent. emAction: 0 start, 1 stop, unless a comment says otherwise.
struct NET_CARD_RECORD_EVENT {  // 0x318e "CardRecord"
  uint32_t dwSize;
  int32_t emAction, nIndex;
  int32_t nFieldNum;
  char szField[16][256];
  int32_t emSaveFlag;  // 1 mark, 2 save
};
static_assert(sizeof(NET_CARD_RECORD_EVENT) == 4116);
struct NET_CHANNEL_EVENT {  // 0x31b2 "AlarmNet", 0x320c "VideoMotion"
  uint32_t dwSize;
  int32_t emAction, nIndex;
};
struct NET_WIDE_VIEW_REGION_EVENT {  // 0x320d "WideViewRegion"
  uint32_t dwSize;
  int32_t emAction;  // 0 pulse; any other is not written
};
struct NET_APK_INSTALL_EVENT {  // 0x3356 "NASApkInstallRequest"
  uint32_t dwSize;
  char szApkPath[128];
};
static_assert(sizeof(NET_APK_INSTALL_EVENT) == 132);
struct NET_ALARM_LOCAL_EVENT {  // 0x2175 "AlarmLocal"
  uint32_t dwSize;
  int32_t nChannel, emAction;
  DateTime stuTime;  // in local time
  uint8_t Reserved[964];
  uint32_t dwEventID;
  char szName[128];
};
static_assert(offsetof(NET_ALARM_LOCAL_EVENT, dwEventID) == 1000);
struct NET_SERVICE_ALARM_EVENT {  // 0x21a7 "KeltoServiceAlarm"
  int32_t nIndex, emAction;
  uint8_t Reserved[1100];
  char szServiceAlarm[1024];
};
static_assert(offsetof(NET_SERVICE_ALARM_EVENT, szServiceAlarm) == 1108);
struct NET_INDEX_EVENT {  // 0x34fc "InviteTimeout", 0x34de "XRayEmergencyAlarm"
  int32_t nIndex;
};
// 0x2171 "Invite", 0x3303 "CancelCall" and 0x3189 "Hangup" have no record: the caller may pass any pointer except null.

struct NET_IN_CONFIRM_EVENT {
  uint32_t dwSize;
  int32_t nIndex;
  int32_t emCode;      // 0 local alarm, 1 alarm of an extension, 2 temperature, 3 emergency, 4 emergency call, 5 all
  const char* pszPwd;  // may be null
  ExactBool bUseAlarmCode;
  int32_t nAlarmCode;  // alarm code (Texts/dictionary.h), written instead of emCode if bUseAlarmCode is 1
  char szName[128];
  Bool bNameValid;
};
static_assert(sizeof(NET_IN_CONFIRM_EVENT) == 168);
void Map(Fields f, NET_IN_CONFIRM_EVENT& r);

inline constexpr Names EM_EVENT_LINK_CODE =
    ",CrossLineDetection,CrossRegionDetection,TakenAwayDetection,LeftDetection,ParkingDetection,WanderDetection,"
    "MoveDetection,FaceDetection,RetrogradeDetection,NumberStat,TrafficJunction,RioterDetection,AlarmLocal,VideoMotion,"
    "VideoBlind,AudioDetect,AudioAnomaly,AudioMutation,SceneChange,VideoUnFocus,StorageLowSpace,StorageFailure,"
    "LoginFailure,StorageNotExist,IPConflict,NetAbort,HotPlug,StorageFormat,EmergencyRecordPull";
inline constexpr Names EM_EVENT_LINK_TYPE =
    ",default,TimeSectionEnable,RecordEnable,RecordCloudEnable,AlarmOutEnable,PtzLinkEnable,SnapshotEnable,"
    "SnapshotCloudEnable,MailEnable,BeepEnable,DejitterEnable,TipEnable,MonitorTourEnable,MMSEnable,SupportAlarmBell,"
    "SupportAccessControl,SipCallEnable,SupportAlarmServer,SupportPtzLinkDelay,SupportPSTNAlarmServer,SupportICR,"
    "BeepTime,DejitterRange,AlarmOutLatch,RecordLatch,VoiceEnable,LogEnable,SupportLightControl,SupportVideoMatrix";

struct NET_IN_GET_EVENT_LINK {
  uint32_t dwSize;
  int32_t nCodeNum, emCode[8];  // codes of EM_EVENT_LINK_CODE
};
static_assert(sizeof(NET_IN_GET_EVENT_LINK) == 40);
void Map(Fields f, NET_IN_GET_EVENT_LINK& r);

struct NET_OUT_GET_EVENT_LINK {
  uint32_t dwSize;
  int32_t emLink[8][16];  // codes of EM_EVENT_LINK_TYPE, one row for each requested event
};
static_assert(sizeof(NET_OUT_GET_EVENT_LINK) == 516);
void Map(Fields f, NET_OUT_GET_EVENT_LINK& r);

struct NET_IN_GET_REMOTE_EVENT_LINK {
  uint32_t dwSize;
  int32_t nChannel;
  int32_t Reserved;
  int32_t nCodeNum, emCode[8];  // codes of EM_EVENT_LINK_CODE
};
static_assert(sizeof(NET_IN_GET_REMOTE_EVENT_LINK) == 48);
void Map(Fields f, NET_IN_GET_REMOTE_EVENT_LINK& r);

struct NET_REMOTE_EVENT_LINK_INFO {
  int32_t emLink[16], nLinkNum;  // codes of EM_EVENT_LINK_TYPE
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_REMOTE_EVENT_LINK_INFO) == 1088);
struct NET_OUT_GET_REMOTE_EVENT_LINK {
  uint32_t dwSize;
  int32_t nLinkGroupNum;
  NET_REMOTE_EVENT_LINK_INFO stuLinkGroup[8];
};
static_assert(sizeof(NET_OUT_GET_REMOTE_EVENT_LINK) == 8712);
void Map(Fields f, NET_OUT_GET_REMOTE_EVENT_LINK& r);

struct NET_IN_GET_EVENT_INDEXES {
  uint32_t dwSize;
  int32_t nAlarmCode;  // alarm code (Texts/dictionary.h); if it has no name, Serialize returns null
};
static_assert(sizeof(NET_IN_GET_EVENT_INDEXES) == 8);
bool Map(Fields f, NET_IN_GET_EVENT_INDEXES& r);

struct NET_OUT_GET_EVENT_INDEXES {
  uint32_t dwSize;
  int32_t nIndexNum, anIndex[1024];
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_OUT_GET_EVENT_INDEXES) == 4168);
bool Map(Fields f, NET_OUT_GET_EVENT_INDEXES& r);

struct NET_IN_EVENT_RECEIPT {
  uint32_t dwSize, dwEventID;
};
static_assert(sizeof(NET_IN_EVENT_RECEIPT) == 8);
void Map(Fields f, NET_IN_EVENT_RECEIPT& r);

struct EventResetInfo {
  std::string strCode;
  std::string strOther;  // not written
  int32_t nIndex;
};

// Returns the event name for some of the alarm codes from 0x2101 to 0x213e, "All" for -1, and "" for all other codes.
const char* AlarmCodeToEventCodeName(int32_t code);

struct CReqEventManagerInstance : Instance<"eventManager.factory.instance"> {};
struct CReqEventManagerDestroy : Order<"eventManager.destroy"> {};

class CReqEventNotifyEvent : public Request<"eventManager.notify"> {
 public:
  // `event` points to the record for alarmCode, and must stay valid until Serialize returns. If `event` is null,
  // Serialize returns null. The comments before NET_IN_CONFIRM_EVENT list the alarm codes. With any other code, the
  // request is sent without an event.
  void SetRequest(const RequestInfo& info, int32_t alarmCode, const void* event) {
    SetRequestInfo(info);
    m_emEventType = alarmCode;
    m_pEventInfo = event;
  }

 protected:
  bool PacketParams(Json::Value& root) override;

 private:
  int32_t m_emEventType = 0;
  const void* m_pEventInfo = nullptr;
};

class CReqEventConfirmEvent : public Request<"eventManager.confirmEvent", NET_IN_CONFIRM_EVENT> {
 public:
  bool HasPassword() const { return m_stuIn.pszPwd; }
  bool m_bPwdAsGiven = false;  // true: sends the password itself; false: its digest

 protected:
  bool PacketParams(Json::Value& root) override;
};

struct CReqEventManagerGetEventLink
    : Request<"eventManager.getEventLink", NET_IN_GET_EVENT_LINK, NET_OUT_GET_EVENT_LINK> {};
struct CReqRemoteEventManagerGetEventLink
    : Request<"RemoteEventManager.getEventLink", NET_IN_GET_REMOTE_EVENT_LINK, NET_OUT_GET_REMOTE_EVENT_LINK> {};
struct CReqEventManagerGetEventIndexes
    : Request<"eventManager.getEventIndexes", NET_IN_GET_EVENT_INDEXES, NET_OUT_GET_EVENT_INDEXES> {};
struct CReqEventManagerReceipt : Order<"eventManager.receipt", CallersRecord<NET_IN_EVENT_RECEIPT>> {};

class CReqEventReset : public IREQ {
 public:
  CReqEventReset() : IREQ("eventManager.reset") {}
  void SetRequest(const RequestInfo& info, const EventResetInfo& event) {
    SetRequestInfo(info);
    m_stuParam = event;
  }

 protected:
  bool PacketParams(Json::Value& root) override;

 private:
  EventResetInfo m_stuParam = {};
};

}  // namespace Quorin
