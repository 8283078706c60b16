// What drivers and riders do beside driving, and who drives.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t EventID;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t UTCMS, Flags;
  GpsInfo GPS;
  char DriverID[32];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO) == 3088);

struct DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t Lane;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO) == 8616);
struct DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO : DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO {};

struct DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128];
  double PTS;
  ZQ_MSG_OBJECT Object, Vehicle;
  NonMotorObject NonMotor;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t EventID, Lane, Sequence, Speed;
  uint32_t EventType;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO) == 23216);

struct DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID, Lane, Sequence, Speed;
  uint8_t Reserved[4];
  ZQ_MSG_OBJECT Object, Vehicle;
  EVENT_COMM_INFO CommInfo;
  TrafficCarInfo TrafficCar;
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO) == 7608);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  int32_t Sequence;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO) == 18976);
struct DEV_EVENT_TRAFFIC_NON_MOTOR_IN_ZEBRA_CROSSING_INFO : DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO {};

struct DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, AlarmInterval, Sequence, Lane;
  uint32_t RuleID;
  int32_t TriggerType;  // -1 when there was none
  double PTS;
  VideoObjectFull Object;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO) == 19712);

}  // namespace Quorin
