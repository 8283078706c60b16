// People on motorcycles, and drivers without a seat belt.
#pragma once
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

// Repeats the channel, action, name and times as its own members instead of deriving from a head
// struct. RelatingVideoInfoNum tells how many of the 16 videos are filled.
struct DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  char DriverID[32];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char VideoPath[256];
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  uint8_t Reserved2[772];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO) == 8168);

// MapSceneEvent finds ObjectsNum and fills Objects from it. There is no SceneImage member for it
// to find, so the index of that image is read separately.
struct DEV_EVENT_RIDING_MOTOR_CYCLE_INFO : EventGroupBlock {
  int32_t ObjectsNum;
  VideoObjectFull Objects[64];
  uint8_t Reserved1[16];
  int32_t SceneImageIndexInData;  // -1: not among the pictures sent along
  uint8_t Reserved2[56];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_RIDING_MOTOR_CYCLE_INFO) == 181800);

}  // namespace Quorin
