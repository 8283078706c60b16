// What a traffic camera tells of its snapshots, of vehicles under control and of accidents.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICSNAPSHOT_INFO {
  EventCommonInfo Common;
  uint8_t Reserved1[3];
  uint8_t CarWayNum;
  struct CarWay {  // only lanes with a signal
    uint8_t Lane;
    uint8_t Reserved1[2];
    uint8_t SigNum;
    struct Signal {
      int16_t Speed, CarLength;
      float RedTime, CapTime;
      uint8_t SigSequence, Type, Direction, LightColor;
      char SnapFlag[16];
    } SigInfo[3];
    uint8_t Reserved2[12];
  } CarWayInfo[8];
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved2[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved3[344];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICSNAPSHOT_INFO) == 3576);

struct DEV_EVENT_TRAFFICCONTROL_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  GpsPoint GPS;
  uint8_t Reserved2[936];
};
static_assert(sizeof(DEV_EVENT_TRAFFICCONTROL_INFO) == 1952);

struct DEV_EVENT_TRAFFICACCIDENT_INFO {
  EventCommonInfo Common;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  char MachineName[128], RoadwayNo[32], PlateNumber[32], Category[32];
  uint8_t Reserved2[288];
  uint32_t Lane;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  EVENT_COMM_INFO* CommInfo;     // owned; null when there is none
  int32_t SecondEvaluation;
  uint8_t Reserved3[4];
  GpsPoint GPS;
  uint8_t Reserved4[392];
};
static_assert(sizeof(DEV_EVENT_TRAFFICACCIDENT_INFO) == 13056);

}  // namespace Quorin
