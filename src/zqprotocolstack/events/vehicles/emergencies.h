// Events about accidents, calls for help, manual alarms, vehicles that are driven outside working hours, and vehicles
// in zones with special rules.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_VEHICLETURNOVER_INFO {  // for "VehicleTurnover" and "VehicleCollision"
  EventCommonInfo Common;
  GpsInfo GPS;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved2[984];
};
static_assert(sizeof(DEV_EVENT_VEHICLETURNOVER_INFO) == 2040);

struct DEV_EVENT_SOS_ALERT_INFO : VehicleNotice {};
struct DEV_EVENT_NON_WORKING_TIME_INFO : VehicleNotice {};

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
  // Vehicle, Object, TrafficCar and CommInfo are never null.
  VideoObjectFull *Vehicle, *Object;
  TrafficCarInfo* TrafficCar;
  EVENT_COMM_INFO* CommInfo;
  uint8_t Reserved3[808];
};
static_assert(sizeof(DEV_EVENT_MANUAL_ALARM_INFO) == 2064);

struct DEV_EVENT_ENCLOSURE_ALARM_INFO : EventHeaderBlock {
  DateTimeMs CurrentTime;
  uint8_t Reserved1[8];
  // Kind of the zone: 1 speed limit, 2 driving allowed, 3 driving forbidden, 4 loading, 5 unloading, 6 flying allowed,
  // 7 manual no-fly zone, 8 fixed no-fly zone, 9 fixed zone where flying is limited.
  int32_t AlarmType[9];
  int32_t AlarmDetail[6];  // 1 drives in, 2 drives out, 3 too fast, 4 no longer too fast, 5 flies near, 6 too high
  int32_t AlarmTypeNum, AlarmDetailNum, DriverNo, EnclosureID, LimitSpeed, CurrentSpeed;
  uint8_t Reserved2[4];
  GpsInfo GPS;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  NET_EVENT_PIC_INFO* Pictures;
  uint8_t Reserved4[1008];
};
static_assert(sizeof(DEV_EVENT_ENCLOSURE_ALARM_INFO) == 3032);

}  // namespace Quorin
