#include "zqprotocolstack/alarm/sensor_list.h"

namespace Quorin {

static void Map(Fields f, NET_ALARM_SENSOR_INFO& r) {
  f("MediaType", r.MediaType, ",Coaxial,433");
  f("APIndex", r.APIndex);
  f("AlarmChannel", r.AlarmChannel);
  f("DeviceType", r.DeviceType,
    ",KeyBoard,Defence,RemoteControl,Magnetomer,AlarmBell,Switcher,SmartLock,WirelessRepeater");
  f("SensorType", r.SensorType,
    "None,HumiditySensor,TempSensor,DoorMagnetism,UrgencyButton,PIR,CurtainSensor,WaterSensor,SmokingSensor");
}
void Map(Fields f, NET_ALARM_SENSOR_LIST& r) { f("sensorId", r.Sensors, r.SensorCount); }

}  // namespace Quorin
