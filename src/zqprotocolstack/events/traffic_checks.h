// What is odd about a vehicle: its plates, its size, its lights, its distance to the next.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/terminal.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO {
  int32_t Channel;
  char Name[128];
  int32_t TriggerType;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Mark, Source, FrameSequence, Speed, Lane, Sequence;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  FrontBackPlates PlateInfo;
  uint8_t Reserved2[1024];
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  DateTimeEx FrontUTC, BackUTC;  // when each side was photographed
  uint8_t Reserved3[948];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO) == 8704);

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

struct DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Sequence;
  uint8_t Action, PictureIndex;
  uint8_t Reserved2[2];
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  uint8_t Reserved3[4100];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO) == 5864);

struct DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  int32_t EventID;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  uint8_t PictureIndex;
  uint8_t Reserved2[3];
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  uint32_t Flags;
  PictureSize Resolution;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO) == 7600);

struct DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO {
  int32_t Channel;
  uint8_t Reserved1[4];
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Reserved2[996];
  EVENT_COMM_INFO CommInfo;
  int32_t EventType[2];  // the lowest two bits of what is sent
  uint8_t Reserved3[24];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO) == 7592);

}  // namespace Quorin
