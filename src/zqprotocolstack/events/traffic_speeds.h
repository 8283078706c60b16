// Vehicles that speed up, slow down or turn sharply, or drive at another speed than the rest.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// NonMotor is stored inline and has no flag next to it, unlike in the prewarning and acceleration
// records. The assert counts Reserved3 too, so a field added before it must shorten it by as many
// bytes.
struct DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t UTCMS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  uint32_t GroupID;
  int32_t CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved2[4];
  NonMotorObject NonMotor;
  int32_t Lane, Sequence;
  EVENT_COMM_INFO CommInfo;
  TrafficCarInfo TrafficCar;
  uint32_t Flags;
  int32_t PictureType;  // -1 when there was none, here and below
  uint8_t Reserved3[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO) == 22152);

// EventGroupBlock supplies the leading fields, so a change of its size would show up in the assert
// below.
struct DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO : EventGroupBlock {
  int32_t TriggerType;  // from 0 to 2; -1 for any other
  int32_t Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ZEBRA_CROSSING_SPEEDY_INFO) == 7648);

// HasRealUTC and RealUTC sit in the middle, between UTC and UTCMS, with 1020 reserved bytes after
// them. Other records keep this group at their end, so its offset cannot be carried over from
// them.
struct DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t EventID;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t UTCMS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved3[4];
  // Stands before NonMotor, while the acceleration and turn records have it after.
  Bool HasNonMotor;
  NonMotorObject NonMotor;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPEED_DIFF_PREWARNING_INFO) == 23216);

// Vehicle comes before Object here and in the next record, the reverse of the three above. Use the
// names and not positions, because both have the same type and a swap would compile.
struct DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  int32_t Sequence, Speed;
  int32_t TriggerType;  // -1 when there was none, here and below
  int32_t Mark, Source, FrameSequence;
  uint32_t EventType, Flags;
  int32_t PictureType;
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ACCELERATION_RAPID_INFO) == 23232);

// Matches the acceleration record up to FrameSequence and then leaves out EventType, so Flags and
// PictureType lie four bytes earlier. With Reserved four bytes shorter as well, the size is 23224
// instead of 23232.
struct DEV_EVENT_TRAFFIC_TURN_SHARP_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  // TriggerType is -1 when the message had none; Map passes that as the default.
  int32_t Sequence, Speed, TriggerType, Mark, Source, FrameSequence;
  uint32_t Flags;
  int32_t PictureType;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_TURN_SHARP_INFO) == 23224);

}  // namespace Quorin
