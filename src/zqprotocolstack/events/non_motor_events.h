// Bicycles, tricycles and motorcycles, and what their riders do wrong.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO {
  EventCommonInfo Common;  // with the action in place of the rule's number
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
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  char FilePath[256];
  uint8_t Reserved5[2764];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO) == 25392);

struct DEV_EVENT_NON_MOTOR_DETECT_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  int32_t Class;
  uint8_t Reserved2[128];
  uint32_t Flags;
  PictureSize Resolution;
  int32_t Offset, Length;  // of its picture
  int32_t NumOfCycling;
  int32_t NonMotorColor;  // of ObjectColorNames
  uint8_t Reserved3[36];
  int32_t Sex;  // of GenderNames
  int32_t Age, Helmet, Call, Hat, Bag, CarrierBag, Umbrella, Glasses;
  int32_t Mask;     // 1 without, 2 with one
  int32_t Emotion;  // of EmotionNames
  int32_t UpClothes, DownClothes;
  int32_t UpperBodyColor, LowerBodyColor;  // of ObjectColorNames
  int32_t Category;                        // 1 tricycle, 2 motorcycle
  uint32_t DirectionStatsResult;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_NON_MOTOR_DETECT_INFO) == 1464);

struct RiderOffenceHead {
  EventCommonInfo Common;  // with the action in place of the rule's number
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
  NET_IMAGE_INFO_EX3* Pictures;  // owned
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

struct DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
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

}  // namespace Quorin
