// Vehicles that drive into a place or out of it.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_CAR_DRIVING_IN_OUT_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Sequence, FrameSequence, DrivingDirection;
  ImageInfoEx GlobalScene;
  uint8_t Reserved1[248];
  ImageInfoEx ParkingImage;
  uint8_t Reserved2[248];
  char ParkingNum[32];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_CAR_DRIVING_IN_OUT_INFO) == 12536);

struct DEV_EVENT_CAR_DRIVING_IN_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // -1 when unknown, as the sequence
  int32_t Mark, Source, FrameSequence, Lane, Speed;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_CAR_DRIVING_IN_INFO) == 7608);
struct DEV_EVENT_CAR_DRIVING_OUT_INFO : DEV_EVENT_CAR_DRIVING_IN_INFO {};

}  // namespace Quorin
