// Vehicles that race, carry too much, hide their plate, turn against the light, drive unlit or keep a bus lane busy.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// Shared front of four records below, from racing to plate occlusion. Each one's own fields follow
// it, so a change of size here shifts their offsets and trips all four size checks.
struct RiskyVehicleHead : SceneEventHead {
  ZQ_MSG_OBJECT Object, Vehicle;
  TrafficCarInfo TrafficCar;
};

// The assert fixes the whole size at 7608 bytes, Reserved arrays included, so a new field has to
// take its bytes from one of them. It catches a change of size but not two equal-sized fields
// swapped, so the order needs care by hand.
struct DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO : RiskyVehicleHead {
  int32_t GroupID, CountInGroup, IndexInGroup, Lane, Sequence;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  uint8_t Reserved2[4];
  // The asserted size counts on an eight-byte pointer here.
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO) == 7608);

// Much the same content as the racing record in another order, with Sequence after FileInfo, so
// neither can be read through the other's type. The Reserved arrays add up to 1012 bytes against
// 1020 there, which is the difference between 7600 and 7608.
struct DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO : RiskyVehicleHead {
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  int32_t Sequence;
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO) == 7600);

struct DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO : RiskyVehicleHead {
  EventFileInfo FileInfo;
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved2[56];
  char ObjectCategory[32];
  uint8_t Reserved3[936];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO) == 7592);

// This is 1064 bytes longer than the overload record (8656 against 7592). That is the block at the
// end: HasRealUTC 4, Reserved3 4, RealUTC 36 and Reserved4 1020.
struct DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO : RiskyVehicleHead {
  EventFileInfo FileInfo;
  int32_t Lane, Sequence;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved2[1016];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO) == 8656);

// Spells out its own leading fields, because Object and Vehicle come near the end here, while
// RiskyVehicleHead would put them ahead of the record's own fields.
struct DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Mark, Source, FrameSequence, Lane, Speed;
  char DriverID[32];
  int32_t TriggerType;  // -1 when unknown, as the sequence
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;
  EventFileInfo FileInfo;
  TrafficCarInfo TrafficCar;
  GpsInfo GPS;
  uint8_t Reserved1[1024];
  ZQ_MSG_OBJECT Object, Vehicle;
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved2[1016];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO) == 10504);

// Builds on SceneEventHead directly: FileInfo has to come before the two objects, which
// RiskyVehicleHead would not allow.
struct DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO : SceneEventHead {
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Mark, Source, FrameSequence, Lane;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // -1 when unknown
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO) == 7600);

// One entry takes 4 + 4 + 4 + 124 = 136 bytes, so the eight in the bus lane record take 1088.
struct BusLanePicture {
  uint32_t Offset, Length;
  int32_t Type;  // -1 when unknown
  uint8_t Reserved[124];
};
struct DEV_EVENT_OCCUPY_BUS_LANE_INFO {
  int32_t Channel, Action;
  GpsInfo GPS;
  uint8_t Reserved1[256];
  TrafficCarInfo TrafficCar;
  // The entries are stored inline, so nothing here has to be freed, and there is no room for a
  // ninth.
  BusLanePicture Image[8];
  int32_t ImageNum;
  DateTimeEx UTC;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_OCCUPY_BUS_LANE_INFO) == 5944);

}  // namespace Quorin
