// The wireless and coaxial accessories of an alarm host.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_ALARM_SENSOR_INFO {
  int32_t MediaType;  // 1 coaxial, 2 wireless on 433 MHz
  uint32_t APIndex, AlarmChannel;
  int32_t DeviceType;  // code of AccessoryKindNames (peripherals/wireless_accessories.h)
  // 1 humidity, 2 temperature, 3 magnetic contact, 4 emergency button, 5 PIR, 6 curtain, 7 water, 8 smoke, 9 "Ext"
  int32_t SensorType;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_ALARM_SENSOR_INFO) == 148);

struct NET_ALARM_SENSOR_LIST {
  uint8_t Reserved[4];
  int32_t SensorCount;
  NET_ALARM_SENSOR_INFO Sensors[256];
};
void Map(Fields f, NET_ALARM_SENSOR_LIST& r);

struct NET_CHANNEL_ALARM_SENSOR {
  NET_ALARM_SENSOR_INFO stuSensorId;
  Bool bIsOnline;
  char szAlarmName[128];
  int32_t emSensorClass;  // 1 alarm input, 2 alarm output, 3 analog alarm
  char szSN[32];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_CHANNEL_ALARM_SENSOR) == 572);
struct NET_CHANNEL_ALARM_SENSORS {  // the sensors of one channel
  uint32_t dwSize;
  int32_t nSensorNum;
  NET_CHANNEL_ALARM_SENSOR stuSensor[256];
};
static_assert(sizeof(NET_CHANNEL_ALARM_SENSORS) == 146440);
void Map(Fields f, NET_CHANNEL_ALARM_SENSORS& r);

}  // namespace Quorin
