// Vehicles that are forbidden, falsely registered, overloaded or on nobody's list.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// Also the layout of the two plate records below, so a field added here reaches three events.
// Vehicle comes before Object, the other way round than in the motorcycle record, and as both have
// the same type a mix-up would compile.
struct DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  EventFileInfo FileInfo;
  int32_t TriggerType;  // from 0 to 2, here and below; -1 for any other
  int32_t Mark, Source, FrameSequence, Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Speed;
  uint32_t Flags;
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO) == 22200);
// Adds no members, so it keeps the 22200 bytes and all offsets of its base. It is a type of its
// own so that the event table can name it separately.
struct DEV_EVENT_TRAFFIC_COUNTERFEIT_PLATE_CAR_INFO : DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO {};
struct DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO : DEV_EVENT_TRAFFIC_BRIGANDAGE_CAR_INFO {};

// Ends with the real-time block like many others, but with 1024 reserved bytes after the time
// where those have 1020. That keeps the total at a multiple of eight.
struct DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  // Fills up the space before NonMotor; if FileInfo changed its size, this would have to change
  // with it.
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

// Has no FileInfo and no Flags, so code shared with the neighbouring records cannot count on
// either.
struct DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  // HumanNum is read by this record's own Map, after MapViolation.
  int32_t Lane, Sequence, HumanNum;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Speed;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO) == 7560);

// EventGroupBlock supplies the start of the record, and RuleID is the first field after it.
// Inserting a field ahead of RuleID would move everything that follows.
struct DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO : EventGroupBlock {
  uint32_t RuleID;
  int32_t TriggerType, Mark, Source, FrameSequence, Lane, Sequence, Speed;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  EventFileInfo FileInfo;
  uint32_t Flags;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO) == 7688);

// UTCMS stands before PTS and UTC here, while the brigandage and motorcycle records have it after
// both. Reach it by name rather than by an offset taken from them.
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

// Has no Source, Speed or UTCMS among its own fields, although the next record has the last two.
struct DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t EventID;
  int32_t TriggerType;  // -1 when there was none, as the sequence
  int32_t Mark, FrameSequence, Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO) == 8632);

// NonMotor is stored inline with no flag to go with it, and it accounts for much of the distance
// between 23224 bytes and the 8632 of the record above.
struct DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t GroupID;
  char Name[128];
  int32_t CountInGroup, IndexInGroup;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID, Lane;
  int32_t Sequence;  // -1 when there was none, as the next but two
  int32_t Speed;
  uint32_t EventType;
  // TriggerType is the second field that falls back to -1; FrameSequence gets no such default in
  // this record's Map.
  int32_t TriggerType, FrameSequence;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_NOT_IN_ALLOW_LIST_INFO) == 23224);

}  // namespace Quorin
