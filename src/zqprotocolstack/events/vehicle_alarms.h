// Calls for help and alarms from the terminals in vehicles and beside the road.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_EMERGENCY_INFO {
  int32_t Action;
  uint32_t ID;
  GpsInfo GPS;
  char IMEI[16];
  uint32_t Distance;
  char PlateNumber[64], ReplyNumber[16];
  int32_t ImageInfoNum;
  struct Image : ImageRefWithId {
    uint8_t Reserved[464];
  } ImageInfo[16];
  int32_t VideosNum;
  RelatingVideoItem Videos[16];
  uint8_t Reserved[4];
};
static_assert(sizeof(DEV_EVENT_EMERGENCY_INFO) == 19648);

struct DEV_EVENT_MANUAL_ALARM_INFO {
  int32_t Action, Channel;
  DateTimeEx UTC;
  int32_t EventID, ImageNum;
  struct ImageRef {
    uint32_t Offset, Length, Width, Height;
    uint8_t Reserved[56];
  } Image[3];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char Name[128];
  uint32_t ACK;
  int32_t GroupID;
  double PTS;
  uint32_t UTCMS;
  int32_t CountInGroup, IndexInGroup, Mark, FrameSequence, Lane, Sequence;
  uint8_t Reserved2[4];
  VideoObjectFull *Vehicle, *Object;  // owned, as are the next two, and there whatever was sent
  TrafficCarInfo* TrafficCar;
  EVENT_COMM_INFO* CommInfo;
  uint8_t Reserved3[808];
};
static_assert(sizeof(DEV_EVENT_MANUAL_ALARM_INFO) == 2064);

struct DEV_EVENT_DOOR_NOT_CLOSED_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char SN[32];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  int32_t OpenTimeOut;
  uint32_t ACK;
  GpsInfo GPS;
  uint8_t Reserved[240];
};
static_assert(sizeof(DEV_EVENT_DOOR_NOT_CLOSED_INFO) == 1280);

struct DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t PTS;
  DateTimeEx UTC;
  GpsInfo GPS;
  int32_t PeripheralType;  // 1 a module on the CAN bus
  int32_t AlarmType;       // from 1 to 7; 0 for any other
  double Speed, Distance;
  char VideoPath[256];
  uint8_t Reserved[768];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO) == 2000);

}  // namespace Quorin
