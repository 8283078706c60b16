// What a vehicle or its driver must not do: pass, enter, cross the stop line, smoke or call.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// Two of these events begin with this, two with the next.
struct TrafficNumberedHead {
  int32_t Channel;
  char Name[128];
  int32_t TriggerType;
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Sequence;
  uint8_t Action, PictureIndex;
  uint8_t HeadReserved[2];
  int32_t Lane;
  ZQ_MSG_OBJECT Object, Vehicle;
  EventFileInfo FileInfo;
  int32_t Mark, FrameSequence, Source;
  uint32_t Flags;
  PictureSize Resolution;
  TrafficCarInfo TrafficCar;
};
static_assert(sizeof(TrafficNumberedHead) == 4488);

struct TrafficDriverHead {
  int32_t Channel;
  char Name[128];
  int32_t TriggerType;
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Sequence;
  uint8_t Action, PictureIndex;
  uint8_t HeadReserved1[2];
  EventFileInfo FileInfo;
  int32_t Lane, Mark, FrameSequence, Source;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  int32_t Speed;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t HeadReserved2[4];
  EVENT_COMM_INFO CommInfo;
  GpsPoint GPS;
  char DriverID[32];
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  Bool HasRealUTC;
  uint8_t HeadReserved3[4];
  DateTimeEx RealUTC;
  uint8_t HeadReserved4[1024];
};
static_assert(sizeof(TrafficDriverHead) == 13880);

struct DEV_EVENT_TRAFFICNOPASSING_INFO {
  int32_t Channel;
  char Name[128];
  int32_t TriggerType;
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, UTCMS, Mark, Sequence;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[3];
  TrafficCarInfo TrafficCar;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t PictureIndex;
  uint8_t Reserved2[3];
  int32_t Lane;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t FrameSequence, Source;
  GpsPoint GPS;
  uint8_t Reserved3[984];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICNOPASSING_INFO) == 7616);

struct DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO : TrafficNumberedHead {
  GpsPoint GPS;
  uint8_t Reserved[984];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICRESTRICTEDPLATE_INFO) == 7608);

struct DEV_EVENT_TRAFFICOVERSTOPLINE_INFO : TrafficNumberedHead {
  int32_t Speed;
  GpsPoint GPS;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[4];
  ZQ_MSG_OBJECT* TrafficLightObject;  // owned
  SCENE_IMAGE_INFO_EX* SceneImage;    // owned
  uint8_t Reserved3[952];
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved4[4];
  NonMotorObject NonMotor;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICOVERSTOPLINE_INFO) == 23272);

struct DEV_EVENT_TRAFFICDRIVERSMOKING_INFO : TrafficDriverHead {
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
  uint8_t Reserved2[928];
};
static_assert(sizeof(DEV_EVENT_TRAFFICDRIVERSMOKING_INFO) == 14840);

struct DEV_EVENT_TRAFFICDRIVERCALLING_INFO : TrafficDriverHead {
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
  uint8_t Reserved2[928];
};
static_assert(sizeof(DEV_EVENT_TRAFFICDRIVERCALLING_INFO) == 14840);

struct DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t Mark, Source, Sequence, FrameSequence, Lane;
  uint8_t PictureIndex;
  uint8_t Reserved2[3];
  ZQ_MSG_OBJECT Object;
  GpsPoint GPS;
  uint8_t Reserved3[988];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT Vehicle;
  PictureSize Resolution;
};
static_assert(sizeof(DEV_EVENT_TRAFFICJAMFORBIDINTO_INFO) == 7608);

}  // namespace Quorin
