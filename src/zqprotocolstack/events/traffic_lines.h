// Vehicles that cross a guide line, a line for pedestrians or that of another lane, that stop on a zebra crossing or
// have an odd plate.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// Holds a plain group-free front and a FileInfo further down. 8 + 128 bytes put PTS at 136, so it
// needs no reserved bytes before it.
struct DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Lane;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved2[4];
  ZQ_MSG_OBJECT Vehicle;
  uint8_t Reserved3[4];
  TrafficCarInfo TrafficCar;
  // Subtract one for the sent number, once 0 has been ruled out.
  int32_t TriggerType;  // one more than the number sent; 0 when there was none
  uint32_t Mark, Source, FrameSequence, Sequence, Speed;
  EventFileInfo FileInfo;
  uint8_t Reserved4[4];
  EVENT_COMM_INFO CommInfo;
  VideoObjectFull* FullVehicle;  // owned; null when there is none
  GpsPoint GPS;
  uint8_t Reserved5[976];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO) == 7624);

// The real time, with its 1020 reserved bytes, stands near the front, before Name, while the next
// record has it near the end. It has group numbers but no FileInfo.
struct DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID;
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO) == 8624);

// NonMotor is held by value here, which makes this far larger than the two crossing records below:
// 23304 bytes against 8632 and 8624.
struct DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO {
  char Name[128];
  int32_t Channel, TriggerType;
  // Too narrow for fractions and for values from 4294967296 up; FullPTS holds the number as a
  // double.
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Sequence;
  // Two single bytes before a 32-bit Lane, so the compiler leaves two unnamed bytes after them.
  // They are part of the layout although no field shows them.
  uint8_t Action, PictureIndex;
  int32_t Lane;
  uint32_t Flags;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Mark, FrameSequence, Source, Speed;
  PictureSize Resolution;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  GpsPoint GPS;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  Bool HasNonMotor;
  int32_t FullAction;
  double FullPTS;  // the same two again
  uint8_t Reserved4[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO) == 23304);

// NonMotor is a pointer here, which must be null before the record is filled, since MapCrossing
// tests it. The common fields are bundled in EventCommonInfo.
struct DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Sequence, Lane;
  uint8_t PictureIndex;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT Vehicle;
  PictureSize Resolution;
  uint32_t Flags;
  uint8_t Reserved2[4];
  NonMotorObject* NonMotor;  // owned
  Bool HasNonMotor;
  uint8_t Reserved3[2036];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO) == 8632);

// Close to the zebra crossing record, but with the common fields written out and with Action in
// the four bytes reserved there before the NonMotor pointer. The end is 8 bytes shorter, 2028
// against 2036, as is the whole, 8624 against 8632.
struct DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO {
  char Name[128];
  int32_t Channel;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t Sequence, Lane;
  uint8_t PictureIndex;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT Vehicle;
  PictureSize Resolution;
  uint32_t Flags;
  int32_t Action;
  NonMotorObject* NonMotor;  // owned
  Bool HasNonMotor;
  uint8_t Reserved3[2028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO) == 8624);

}  // namespace Quorin
