// Subscriptions to the alarms, the data and the points of a supervising host.
#pragma once
#include "zqprotocolstack/scada/points.h"

namespace Quorin {

struct NET_SCADA_ALARM_INFO {
  uint32_t dwSize;
  char DeviceId[16], ID[128];
  Bool AlarmFlag;
  DateTime AlarmTime;
  int32_t AlarmLevel, SerialNo;
  char AlarmDesc[128], SignalName[64];
};
static_assert(sizeof(NET_SCADA_ALARM_INFO) == 376);
struct NET_SCADA_ALARM_EXTRA_INFO {
  float EventValue;
  uint8_t Reserved[1020];
};
struct NET_NOTIFY_ALARMINFO {
  uint32_t dwSize;
  int32_t InfoNum;
  NET_SCADA_ALARM_INFO Info[256];
  NET_SCADA_ALARM_EXTRA_INFO Extra[256];  // Extra[i] belongs to Info[i]
};
static_assert(sizeof(NET_NOTIFY_ALARMINFO) == 358408);
bool Map(Fields f, NET_NOTIFY_ALARMINFO& r);

struct NET_SCADA_DATA_INFO {
  char ID[32];
  DateTimeEx Time;  // in UTC
  int32_t Status;   // 0 if missing
  char Type[8], Unit[8];
  float SetupVal, MeasuredVal;
  char Address[16];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_SCADA_DATA_INFO) == 368);
struct NET_NOTIFY_DATA {
  char DeviceId[256];
  int32_t InfoNum;
  NET_SCADA_DATA_INFO Info[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NOTIFY_DATA) == 48388);
void Map(Fields f, NET_NOTIFY_DATA& r);

struct NET_SCADA_POINT_INFO {
  uint32_t dwSize;
  char DevName[64];
  int32_t Type;
  char PointName[64];
  float ValueFloat;  // the value if Type is 2 (YC, a measured number)
  int32_t Value;     // the value for any other Type
  char FSUID[64], ID[64], DeviceId[64];
  DateTimeEx RecordTime;
};
static_assert(sizeof(NET_SCADA_POINT_INFO) == 372);
struct NET_NOTIFY_POINTINFO {
  uint32_t dwSize;
  int32_t InfoNum;
  NET_SCADA_POINT_INFO Info[256];
};
static_assert(sizeof(NET_NOTIFY_POINTINFO) == 95240);
void Map(Fields f, NET_NOTIFY_POINTINFO& r);

using fScadaPointNotify = void (*)(uint64_t first, uint64_t second, const NET_NOTIFY_POINTINFO* points, uint32_t size,
                                   uint64_t user);
struct NET_IN_SCADA_ATTACH {
  uint32_t dwSize;
  fScadaPointNotify cbNotify;
  int32_t Type;  // 1 all, 2 YC (measured numbers), 3 YX (measured states)
  uint64_t dwUser;
};
void Map(Fields f, NET_IN_SCADA_ATTACH& r);

struct CReqSCADAAlarmAttach : Order<"SCADA.alarmAttach", NoRecord, Proc::Session> {};
struct CReqSCADAAlarmDetach : Detach<"SCADA.alarmDetach", NoRecord, Proc::Session> {};
struct CReqSCADAAlarmNotify : Notified<"client.notifyAlarmInfo", NET_NOTIFY_ALARMINFO> {};

struct CAttachSCADAData : Attach<"SCADA.attachData", "client.notifyData", NET_NOTIFY_DATA> {};
struct CDetachSCADAData : Detach<"SCADA.detachData"> {};

class CReqSCADAPointInfoAttach : public CallbackAttach<"SCADA.attach", "client.notifyPointInfo", NET_IN_SCADA_ATTACH> {
 public:
  CReqSCADAPointInfoAttach() {
    m_emProc = Proc::Id;
    m_emEnvelope = Envelope::WithoutObject;
  }

 protected:
  bool ReadNotice(const Json::Value& params) override;
};

}  // namespace Quorin
