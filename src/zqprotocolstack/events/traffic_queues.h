// Queues that grow too long or wait too long, and junctions that they block.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane, FrameSequence, Sequence;
  float QueueLength;
  int32_t EventID;
  double PTS;
  DateTimeEx UTC;
  Given32 HasVehicle, HasObject, HasNonMotor;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  uint8_t Reserved1[1064];
  uint32_t OverflowStatus;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO) == 18376);

struct DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  Given32 HasVehicle;
  int32_t Lane, FrameSequence, Sequence;
  Given32 HasObject, HasNonMotor;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  uint8_t Reserved2[2088];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO) == 18376);

struct DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup, Mark, Source, FrameSequence;
  uint32_t Lane;
  int32_t Sequence;
  VideoObjectFull Object, Vehicle;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO) == 24624);

}  // namespace Quorin
