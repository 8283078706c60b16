// The wireless and coaxial accessories of an alarm host.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_ALARM_SENSOR_INFO {
  int32_t MediaType;  // 1 coaxial, 2 wireless on 433 MHz
  uint32_t APIndex, AlarmChannel;
  int32_t DeviceType, SensorType;  // see the names in the mapping
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_ALARM_SENSOR_INFO) == 148);

struct NET_ALARM_SENSOR_LIST {
  uint8_t Reserved[4];
  int32_t SensorCount;
  NET_ALARM_SENSOR_INFO Sensors[256];
};
void Map(Fields f, NET_ALARM_SENSOR_LIST& r);

}  // namespace Quorin
