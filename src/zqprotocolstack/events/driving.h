// What devices in vehicles notice of the driver and the road.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct DriverRecord {
  GpsInfo GPS;
  char DriverID[32], VideoPath[256];
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
};

struct DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO {
  EventCommonInfo Common;
  int32_t Action;
  DriverRecord Driver;
  uint8_t Reserved[736];
};
static_assert(sizeof(DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO) == 8144);

struct DEV_EVENT_BUS_SHARP_TURN_INFO {
  EventCommonInfo Common;
  int32_t Action;
  GpsInfo GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[984];
};
static_assert(sizeof(DEV_EVENT_BUS_SHARP_TURN_INFO) == 1992);

struct DEV_EVENT_INFRAREDBLOCK_INFO {
  EventCommonInfo Common;
  DriverRecord Driver;
  uint8_t Reserved[736];
};
static_assert(sizeof(DEV_EVENT_INFRAREDBLOCK_INFO) == 8136);
struct DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO : DEV_EVENT_INFRAREDBLOCK_INFO {};
struct DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO : DEV_EVENT_INFRAREDBLOCK_INFO {};
struct DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO : DEV_EVENT_INFRAREDBLOCK_INFO {};
struct DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO : DEV_EVENT_INFRAREDBLOCK_INFO {};

struct DEV_EVENT_HIGH_SPEED_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  double PTS;
  GpsInfo GPS;
  int32_t SpeedLimit, CurSpeed, MaxSpeed;
  DateTimeEx StartTime;
  char DriverID[32];
  float OverSpeedMileage;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[948];
};
static_assert(sizeof(DEV_EVENT_HIGH_SPEED_INFO) == 1904);

struct DEV_EVENT_LANEDEPARTUREWARNNING_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  GpsInfo GPS;
  char DriverID[32], VideoPath[256];
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  int32_t DepartureStatus;  // -1: measured without it
  float DepartureDistance, DepartureAngle;
  uint8_t Reserved[728];
};
static_assert(sizeof(DEV_EVENT_LANEDEPARTUREWARNNING_INFO) == 8136);

struct ObstaclePlace {
  float HorizontalDistance, ParallelDistance;
  int32_t TargetCoordsX, TargetCoordsY, TargetCoordsHeight, TargetCoordsWidth;
};

struct DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  GpsInfo GPS;
  char DriverID[32], VideoPath[256];
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  int32_t ObjectType;
  ObstaclePlace Obstacle;
  uint8_t Reserved[712];
};
static_assert(sizeof(DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO) == 8136);

struct DEV_EVENT_VEHICLEDISTANCENEAR_INFO {
  int32_t Action;
  DateTimeEx UTC;
  GpsInfo GPS;
  char DriverID[32], VideoPath[256];
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  ObstaclePlace Obstacle;
  uint8_t Reserved[716];
};
static_assert(sizeof(DEV_EVENT_VEHICLEDISTANCENEAR_INFO) == 7992);

struct DEV_EVENT_TRAFFICDRIVERABNORMAL_INFO {
  int32_t Channel, Action;
  GpsInfo GPS;
  DateTimeEx UTC;
  char VideoPath[256], DriverID[32];
  uint8_t Reserved[740];
};
static_assert(sizeof(DEV_EVENT_TRAFFICDRIVERABNORMAL_INFO) == 1848);

struct DEV_EVENT_TRAFFICDRIVERCHANGE_INFO {
  int32_t Channel, Action;
  GpsInfo GPS;
  DateTimeEx UTC;
  char PrevDriverID[32], CurDriverID[32], VideoPath[256];
  uint8_t Reserved[772];
};
static_assert(sizeof(DEV_EVENT_TRAFFICDRIVERCHANGE_INFO) == 1912);

}  // namespace Quorin
