#include "zqprotocolstack/alarm/sensor_list.h"

#include "zqprotocolstack/peripherals/wireless_accessories.h"

namespace Quorin {

constexpr const char* SensorKinds =
    "None,HumiditySensor,TempSensor,DoorMagnetism,UrgencyButton,PIR,CurtainSensor,WaterSensor,SmokingSensor,Ext";

static void Map(Fields f, NET_ALARM_SENSOR_INFO& r) {
  f("MediaType", r.MediaType, ",Coaxial,433");
  f("APIndex", r.APIndex);
  f("AlarmChannel", r.AlarmChannel);
  f("DeviceType", r.DeviceType, AccessoryKindNames);
  f("SensorType", r.SensorType, SensorKinds);
}
void Map(Fields f, NET_ALARM_SENSOR_LIST& r) { f("sensorId", r.Sensors, r.SensorCount); }

static void Map(Fields f, NET_CHANNEL_ALARM_SENSOR& r) {
  f("SensorId", r.stuSensorId);
  f("IsOnline", r.bIsOnline);
  f("AlarmName", r.szAlarmName);
  f("SensorClass", r.emSensorClass, ",Alarm,AlarmOut,Analogalarm");
  f("SN", r.szSN);
}
void Map(Fields f, NET_CHANNEL_ALARM_SENSORS& r) { f("sensorInfo", r.stuSensor, r.nSensorNum); }

}  // namespace Quorin
