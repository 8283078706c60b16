// Events about bicycles, motorcycles and the like, and their riders: where and how they ride, overloads, helmets,
// umbrellas and phone calls.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO {
  EventCommonInfo Common;  // Common.Action is set
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint32_t Flags;
  PictureSize Resolution;
  char RecordFile[128];
  int32_t Lane, Sequence;
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved2[4];
  NonMotorObject NonMotor;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  char FilePath[256];
  uint8_t Reserved5[2764];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO) == 25392);

struct RiderOffenceHead {
  EventCommonInfo Common;  // Common.Action is set
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t PresetID;
  uint8_t HeadReserved1[124];
  uint32_t Flags;
  PictureSize Resolution;
  NonMotorObject NonMotor;
  int32_t Lane, Sequence;
  EVENT_COMM_INFO CommInfo;
  TrafficCarInfo TrafficCar;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t HeadReserved2[4];
  DateTimeEx RealUTC;
};
struct DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO : RiderOffenceHead {
  uint8_t Reserved1[1020];
  char FilePath[256];
  uint8_t Reserved2[716];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO) == 21856);
struct DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO : RiderOffenceHead {
  uint8_t Reserved[1992];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO) == 21856);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO : PlainEventHead {
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  uint32_t Flags;
  PictureSize Resolution;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved2[4];
  NonMotorObject NonMotor;
  int32_t Lane, Sequence;
  EVENT_COMM_INFO CommInfo;
  TrafficCarInfo TrafficCar;
  uint8_t Reserved3[1368];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO) == 22984);

struct DEV_EVENT_NON_MOTOR_ENTRYING_INFO : PlainEventHead {
  int32_t RuleID, Sequence, Class, ObjectsNum;
  NonMotorObject Objects[8];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  NonMotorObject* Object;  // null if missing
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_NON_MOTOR_ENTRYING_INFO) == 127392);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO : PlainEventHead {
  int32_t Sequence, Lane;
  NonMotorObject NonMotor;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  TrafficCarInfo* pstuTrafficCar;  // null if missing
  uint8_t Reserved1[1008];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO) == 19000);

struct NonMotorOffenceHead {
  int32_t Channel, Action;
  char Name[128];
  EventFileInfo FileInfo;
  uint8_t HeadReserved[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
};
static_assert(sizeof(NonMotorOffenceHead) == 232);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO : NonMotorOffenceHead {
  uint32_t RuleID;
  int32_t TriggerType;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  int32_t Mark, Source, FrameSequence, Lane, Speed;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  uint32_t Flags;
  PictureSize Resolution;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  TrafficCarInfo* pstuTrafficCar;  // null if missing
  uint8_t Reserved3[992];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO) == 17976);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO : NonMotorOffenceHead {
  int32_t Lane;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  Bool HasNonMotor;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo* pstuTrafficCar;  // null if missing
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO) == 17952);

struct DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO : PlainEventHead {
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  int32_t Sequence, Lane;
  ZQ_MSG_OBJECT* pstuVehicle;      // null if missing
  TrafficCarInfo* pstuTrafficCar;  // null if missing
  GpsPoint GPS;
  uint8_t Reserved3[944];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO) == 18688);

struct DEV_EVENT_RIDING_MOTOR_CYCLE_INFO : EventGroupBlock {
  int32_t ObjectsNum;
  VideoObjectFull Objects[64];
  uint8_t Reserved1[16];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[56];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_RIDING_MOTOR_CYCLE_INFO) == 181800);

struct DEV_EVENT_TRAFFIC_NON_MOTOR_CALLING_INFO : EventHeaderBlock {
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
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, AlarmInterval, Sequence, Lane;
  uint32_t RuleID;
  int32_t TriggerType;  // -1 if missing
  double PTS;
  VideoObjectFull Object;
  uint8_t Reserved1[4];
  NonMotorObject NonMotor;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_ILLEGAL_CYCLING_DETECTION_INFO) == 19712);

}  // namespace Quorin
