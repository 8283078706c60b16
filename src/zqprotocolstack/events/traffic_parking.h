// A vehicle that parks where it must not.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICPARKING_INFO : TrafficObjectHead {
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  DateTimeEx StartParking;
  int32_t Sequence, AlarmInterval, ParkingAllowedTime;
  PointList DetectRegion;
  uint32_t Flags;
  PictureSize Resolution;
  Bool IsExistAlarmRecord;
  uint32_t AlarmRecordSize;
  char AlarmRecordPath[256], FTPPath[256];
  int32_t Class;
  uint8_t Reserved2[128];
  uint8_t PreAlarm;
  uint8_t Reserved3[3];
  GpsPoint GPS;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum, PresetID;
  char SN[32];
  int32_t ViolationSnapSource;
  Bool IsStrictArea;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  char PreParkingPlace[64], recordEndTime[64];
  VideoObjectFull* FullVehicle;  // owned; null when there is none
  uint8_t Reserved4[32];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  uint32_t ParkingDuration;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPARKING_INFO) == 23288);

}  // namespace Quorin
