// Events about how a vehicle is driven, its lights, and warnings of its driver assistance. Also about covered cameras
// and pyrotechnics.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

struct DEV_EVENT_BUS_SHARP_TURN_INFO {
  EventCommonInfo Common;
  int32_t Action;
  GpsInfo GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[984];
};
static_assert(sizeof(DEV_EVENT_BUS_SHARP_TURN_INFO) == 1992);

struct DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  int32_t EventID;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  uint8_t PictureIndex;
  uint8_t Reserved2[3];
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Lane, Sequence;
  TrafficCarInfo TrafficCar;
  uint32_t Flags;
  PictureSize Resolution;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO) == 7600);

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
  int32_t DepartureStatus;  // -1 if missing in "MediResult", 0 if "MediResult" itself is missing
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

struct DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO : PlainEventHead {
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Mark, Source, FrameSequence, Lane;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO) == 7600);

struct DEV_EVENT_BLIND_SPOT_DETECTION_INFO : PlainEventHead {
  uint32_t AlarmLevel;
  int32_t ObjectInfoNum;
  struct Neighbour {
    float LateralDistance;
    ZQ_MSG_OBJECT Object;
    uint8_t Reserved[256];
  } ObjectInfo[32];
  char VideoPath[256];
  GpsInfo GPS;
  int32_t TargetCount;
  uint32_t EventType;
  uint8_t Reserved[760];
};
static_assert(sizeof(DEV_EVENT_BLIND_SPOT_DETECTION_INFO) == 33992);

struct DEV_EVENT_BLIND_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t UTCMS;
  int32_t EventID;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char VideoPath[256];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_BLIND_ALARM_INFO) == 2264);

struct DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO : NamedEventHead {
  uint32_t ForwardCollideFlag, ForwardCollideReportFlag;
  float ForwardCollideTime;
  uint32_t TooCloseFlag, TooCloseReportFlag, DepartureState, DepartureReportState, DepartureLaneType;
  uint32_t SolidLaneChangeFlag, SolidLaneChangeReportFlag;
  ImageInfoEx ImageInfo;
  uint8_t Reserved1[504];
  uint32_t FrontCarGoFlag, PedestrianOnZebraFlag, PedestrianOnZebraDiscourtesyFlag, TrafficLightStateFlag;
  uint32_t TrafficSignsHighSpeed, TrafficSignsLowSpeed;
  char ForwardCollideObjectType[16];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO) == 3152);

struct DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO : EventHeaderBlock {
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID, Lane, Sequence, Speed;
  uint8_t Reserved[4];
  ZQ_MSG_OBJECT Object, Vehicle;
  EVENT_COMM_INFO CommInfo;
  TrafficCarInfo TrafficCar;
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO) == 7608);

struct DeviceStatusInfo {
  uint32_t AlarmID, Speed, Altitude, Latitude, Longtitude;
  DateTime Time;  // in UTC
  uint32_t VehicleStatus;
  uint32_t MediaNum;  // the number of all media; MediaInfo may have fewer
  int32_t MediaInfoNum;
  struct Media {
    int32_t MediaType;  // the number in the JSON plus 1; 0 if missing
    uint32_t MediaID;
    uint8_t Reserved[64];
  } MediaInfo[16];
  uint32_t AlarmSequence;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DeviceStatusInfo) == 2232);

void Map(Fields f, DeviceStatusInfo& r);  // for reading only

struct DEV_EVENT_FREQUENT_CHANGE_LANE_INFO : EventHeaderBlock {
  DeviceStatusInfo DeviceStatus;
  uint32_t AlarmLevel, LineType;
  char VideoPath[256];
  uint8_t Reserved[764];
};
static_assert(sizeof(DEV_EVENT_FREQUENT_CHANGE_LANE_INFO) == 4368);

struct DEV_EVENT_PYROTECHNIC_DETECTION_INFO : EventHeaderBlock {
  DeviceStatusInfo DeviceStatus;
  uint32_t AlarmLevel;
  char VideoPath[256];
  uint8_t Reserved[768];
};
static_assert(sizeof(DEV_EVENT_PYROTECHNIC_DETECTION_INFO) == 4368);

}  // namespace Quorin
