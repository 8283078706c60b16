// Events about the weight and size of vehicles, overloads, vehicles that carry people where that is forbidden,
// forbidden motorcycles, and vehicles with a small engine displacement.
#pragma once
#include "zqprotocolstack/events/vehicles/passages.h"

namespace Quorin {

struct DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO {
  AxleWeightInfo CarWeightInfo;
  uint8_t Reserved[500];
  DEV_EVENT_TRAFFIC_JUNCTION_INFO Junction;
};
static_assert(sizeof(DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO) == 35400);

struct DEV_EVENT_TRANSFINITE_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  uint8_t Action;
  char Text[16], Time[20];
  uint8_t Reserved2[7];
  double Long, Width, Height;
  char ViolationCode[16], Describe[132];
  uint8_t PictureIndex;
  uint8_t Reserved3[3];
  uint32_t Flags;
  uint8_t Reserved4[4100];
};
static_assert(sizeof(DEV_EVENT_TRANSFINITE_INFO) == 4552);

struct DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO : RiskyVehicleHead {
  EventFileInfo FileInfo;
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved2[56];
  char ObjectCategory[32];
  uint8_t Reserved3[936];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO) == 7592);

struct DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  int32_t Lane, Sequence;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved3[1020];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO) == 23264);

struct DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence, HumanNum;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Speed;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO) == 7560);

struct DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO : EventGroupBlock {
  uint32_t RuleID;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO) == 7688);

struct DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Lane, Sequence;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO) == 7608);

}  // namespace Quorin
