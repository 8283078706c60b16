// How vehicles are driven: without belts, too close to another, suddenly faster or slower.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct TrafficBeltHead {
  int32_t Channel;
  char Name[128];
  int32_t TriggerType;
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Sequence;
  uint8_t Action, PictureIndex;
  EventFileInfo FileInfo;
  int32_t Lane, Mark, FrameSequence, Source;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
};
static_assert(sizeof(TrafficBeltHead) == 4480);

struct DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO : TrafficBeltHead {
  int32_t Speed;
  int32_t MainSeat, SlaveSeat;  // 1 with belt, 2 without
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  UnsizedImage* Pictures;  // owned, as are the next two
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // the vehicle again; null when there was none
  uint8_t Reserved1[704];
  EVENT_COMM_INFO CommInfo;
  char VideoPath[256];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO) == 8696);

struct DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO : TrafficBeltHead {
  int32_t Speed;
  uint32_t Flags;
  EVENT_COMM_INFO CommInfo;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned, as is the next
  VideoObjectFull* FullVehicle;
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO) == 7608);

struct DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t TriggerType;  // from 0 to 2; -1 for any other
  int32_t Lane, SpeedNew, SpeedOld;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO) == 2752);

struct DEV_EVENT_FOLLOW_CAR_ALARM_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  int32_t ImageInfoNum;
  struct Image {
    uint32_t GroupID;
    int32_t Type;  // 0 or 1; -1 for any other
    uint32_t Offset, Length;
    uint8_t Reserved[256];
  } ImageInfo[8];
  GpsInfo GPS;
  uint8_t Reserved1[256];
  TrafficCarInfo TrafficCar;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_FOLLOW_CAR_ALARM_INFO) == 7032);

}  // namespace Quorin
