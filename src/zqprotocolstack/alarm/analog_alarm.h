// Sensors that measure values such as temperatures, and raise an alarm when a value passes a limit.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/alarm/alarm_channels.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ANALOGALARM_SENSOR_INFO {
  uint32_t dwSize;
  int32_t nIndex;
  int32_t nType;  // code of SensorTypeNames (Texts/device_names.h); -1 any other or missing
  float fValue;
  DateTime stuTime;  // in UTC
  // 0 normal, 1 invalid, 2 to 5 above an upper limit, 6 to 9 below a lower limit; -1 any other or missing
  int32_t emStatus;
  uint8_t Reserved[4];
  GpsInfo stuGPS;
  int32_t emUnit;  // 1 centigrade, 2 Fahrenheit
  int32_t nChannel;
};
static_assert(sizeof(NET_ANALOGALARM_SENSOR_INFO) == 832);

struct NET_ANALOGALARM_DATA {
  uint32_t dwSize;
  int32_t nIndex;                       // the channel of the sensor; only this member is written
  NET_ANALOGALARM_SENSOR_INFO stuInfo;  // from the reply
};
static_assert(sizeof(NET_ANALOGALARM_DATA) == 840);
void Map(Fields f, NET_ANALOGALARM_DATA& r);

struct NET_OUT_GET_ANALOGALARM_SENSOR_LIST {
  uint32_t dwSize;
  int32_t nSensorNum;
  char szSensor[128][64];
};
static_assert(sizeof(NET_OUT_GET_ANALOGALARM_SENSOR_LIST) == 8200);
bool Map(Fields f, NET_OUT_GET_ANALOGALARM_SENSOR_LIST& r);

struct NET_ANALOGALARM_IN_CHANNEL {
  uint32_t dwSize;
  int32_t nSlot;
  int32_t nLevel1, nLevel2;  // -1 if missing
  char szName[128], szSenseMethod[32];
  uint8_t bIsNull;
  uint8_t Reserved[3];
};
static_assert(sizeof(NET_ANALOGALARM_IN_CHANNEL) == 180);
void Map(Fields f, NET_ANALOGALARM_IN_CHANNEL& r);

using fAnalogAlarmNotify = void (*)(uint64_t first, uint64_t second, const NET_ANALOGALARM_SENSOR_INFO* records,
                                    uint32_t size, uint64_t user);
struct NET_IN_ANALOGALARM_ATTACH {
  uint32_t dwSize;
  int32_t nChannel;
  fAnalogAlarmNotify cbNotify;
  uint64_t dwUser;
};
static_assert(sizeof(NET_IN_ANALOGALARM_ATTACH) == 24);
void Map(Fields f, NET_IN_ANALOGALARM_ATTACH& r);

struct CReqAnalogAlarmInstance : Instance<"AnalogAlarm.factory.instance"> {};
struct CReqAnalogAlarmDestroy : Order<"AnalogAlarm.destroy"> {};
struct CReqAnalogAlarmGetSensorList
    : Request<"AnalogAlarm.getSensorList", NoRecord, NET_OUT_GET_ANALOGALARM_SENSOR_LIST> {};
struct CReqAnalogAlarmInChannels : Request<"AnalogAlarm.getAnalogAlarmInChannels", One<"videoChannel">,
                                           AlarmChannelList<NET_ANALOGALARM_IN_CHANNEL>> {};
struct CReqGetAnalogAlarmData : Request<"AnalogAlarm.getInfo", NET_ANALOGALARM_DATA, NET_ANALOGALARM_DATA> {};

class CReqAnalogAlarmAttach
    : public CallbackAttach<"AnalogAlarm.attach", "client.notifyAnalogAlarm", NET_IN_ANALOGALARM_ATTACH> {
 public:
  CReqAnalogAlarmAttach() { m_emProc = Proc::IdXorSession; }

 protected:
  bool ReadNotice(const Json::Value& params) override;
};
// Ends a subscription. "proc" is the number that CReqAnalogAlarmAttach::GetProc returns.
struct CReqAnalogAlarmDetach : Acknowledged<"AnalogAlarm.detach", One<"proc">> {};

}  // namespace Quorin
