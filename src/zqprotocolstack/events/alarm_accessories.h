// What an alarm host tells of its sensors, its radio devices and the modules on its bus.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_ALARM_ACCESSORY_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t SenseMethod;  // of SensorTypeNames, here and below
  int32_t Status;       // 1 a check of its own, 2 an input
  char SN[32];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ALARM_ACCESSORY_INFO) == 1264);

struct DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  Bool LowPower;
  int32_t Type;  // 1 remote control, 2 zone, 3 keyboard, 4 lock, 5 bell, 6 sensor
  int32_t SenseMethod;
  float Percent;
  char SN[32];
  int32_t Status;  // 1 the battery is bad
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO) == 1272);

struct DEV_EVENT_SENSOR_ABNORMAL_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  char SN[32];
  int32_t Status;  // 1 short, 2 broken, 3 intruded, 4 masked, 5 normal, 6 offline, 7 alarm, 8 fault
  int32_t SenseMethod;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_SENSOR_ABNORMAL_INFO) == 1264);

struct DEV_EVENT_MODULE_LOST_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t ACK;
  int32_t Type;     // of the bus: 1 M-BUS, 2 RS-485, 3 CAN, 4 network
  int32_t DevType;  // from 1 a lock to 12 a printer
  int32_t SenseMethod, Addr[32], AddrNum;
  Bool Online;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_MODULE_LOST_INFO) == 1408);

}  // namespace Quorin
