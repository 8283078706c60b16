// A vehicle in a waiting area, under a ban or in the emergency lane.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICWAITINGAREA_INFO {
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
  uint8_t Reserved2[1028];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICWAITINGAREA_INFO) == 7592);

struct DEV_EVENT_TRAFFICBAN_INFO {
  int32_t Channel, TriggerType;  // type -1 when unknown
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Mark, Source, FrameSequence, Lane;
  DateTime StartParking;
  int32_t AlarmInterval, ParkingAllowedTime;
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  struct Place {
    double Longitude, Latitude;  // in millionths of a degree
    double Altitude, Speed, Bearing;
  } GPS;
  uint8_t Reserved2[1024];
  int32_t PreAlarm;  // -1 when unknown
  int32_t Sequence;
  uint8_t Reserved3[1024];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICBAN_INFO) == 8704);

struct DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Lane;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved1[4];
  ZQ_MSG_OBJECT Vehicle;
  uint8_t Reserved2[4];
  TrafficCarInfo TrafficCar;
  uint8_t Reserved3[8];
  NonMotorObject NonMotor;
  int32_t Sequence;
  EventFileInfo FileInfo;
  EVENT_COMM_INFO CommInfo;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  GpsPoint GPS;
  uint8_t Reserved5[968];
};
static_assert(sizeof(DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO) == 22192);

}  // namespace Quorin
