// Events about drivers and the people beside them, such as smoking, phone calls, tiredness, missing seat belts, and
// cards that don't belong to the driver.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/records/traffic_car.h"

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
  int32_t MainSeat, SlaveSeat;  // 1 with a belt, 2 without a belt
  uint32_t Flags;
  PictureSize Resolution;
  GpsPoint GPS;
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved1[704];
  EVENT_COMM_INFO CommInfo;
  char VideoPath[256];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO) == 8696);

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

struct DEV_EVENT_TRAFFICDRIVERSMOKING_INFO : TrafficDriverHead {
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved2[928];
};
static_assert(sizeof(DEV_EVENT_TRAFFICDRIVERSMOKING_INFO) == 14840);

struct DEV_EVENT_TRAFFICDRIVERCALLING_INFO : TrafficDriverHead {
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved2[928];
};
static_assert(sizeof(DEV_EVENT_TRAFFICDRIVERCALLING_INFO) == 14840);

// Calls MapEvent, and fills DriverID and RelatingVideoInfo.
template <class T> void MapDriver(Fields f, T& r) {
  MapEvent(f, r);
  f("DriverID", r.DriverID);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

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

struct DEV_EVENT_DRIVING_WITHOUT_CARD_INFO {
  int32_t Channel;
  uint8_t Action;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVING_WITHOUT_CARD_INFO) == 1080);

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

struct DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t HandsOffState, AlarmFlag, ReportFlag, PhoneAlarmFlag, PhoneReportFlag, NobeltFlag, NobeltReportFlag,
      PhoneLocalFlag;
  SCENE_IMAGE_INFO_EX Image, ImageOther[16];
  int32_t ImageOtherNum, VideosNum;
  RelatingVideoItem Videos[16];
  char VideoPath[256];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  GpsInfo* GPS;  // never null
  uint8_t Reserved2[744];
};
static_assert(sizeof(DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO) == 20808);

struct DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO : TrafficBeltHead {
  int32_t Speed;
  uint32_t Flags;
  EVENT_COMM_INFO CommInfo;
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO) == 7608);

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

struct DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t EventID;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t UTCMS, Flags;
  GpsInfo GPS;
  char DriverID[32];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO) == 3088);

struct DriverIdentity {
  char FaceID[32], Organization[32];
  uint8_t Reserved[256];
};
struct CardIdentity {
  char CardID[32], Organization[32];
  uint8_t Reserved[256];
};

struct MismatchHead : EventHeaderBlock {
  uint8_t HeadReserved3[4];
  GpsInfo GPS;
};
struct DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO : MismatchHead {
  DriverIdentity DriverInfo;
  CardIdentity CardInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO) == 3552);

struct VehicleIdentity {
  char Organization[32];
  uint8_t Reserved[256];
};

struct DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO : MismatchHead {
  DriverIdentity DriverInfo;
  VehicleIdentity VehicleInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO) == 3520);
struct DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO : MismatchHead {
  CardIdentity CardInfo;
  VehicleIdentity VehicleInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO) == 3520);

struct DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO : EventHeaderBlock {
  int32_t Lane;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO) == 8616);
struct DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO : DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO {};

struct DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128];
  double PTS;
  ZQ_MSG_OBJECT Object, Vehicle;
  NonMotorObject NonMotor;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t EventID, Lane, Sequence, Speed;
  uint32_t EventType;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO) == 23216);

}  // namespace Quorin
