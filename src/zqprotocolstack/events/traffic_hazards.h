// What endangers or hinders traffic: fog, bad sight, accidents, road works, things on the road, too many vehicles.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

// The common front of the two road work records. It ends in a lone 32-bit count after a pointer,
// so a record built on it needs four more bytes before its next pointer or other 8-byte field.
struct RoadWorkHead : SceneEventHead {
  EventFileInfo FileInfo;
  Rect BoundingBox;
  int32_t Lane;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t HeadReserved[4];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
};
struct DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO : RoadWorkHead {
  // Stands before its list, unlike RoadconeListNum, and so fills the four bytes that bring the
  // Objects pointer to a multiple of 8.
  uint32_t ObjectsNum;
  ZQ_MSG_OBJECT* Objects;           // owned
  TrackObjectAction* RoadconeList;  // owned
  uint32_t RoadconeListNum;
  uint8_t Reserved1[4];
  GpsPoint GPS;
  uint8_t Reserved2[4016];
};
// Same size as the road construction record: 4 + 8 + 8 + 4 + 4 + 4016 bytes beside GPS here, 4 +
// 4040 there, both 4044. A new field has to be taken out of the reserved bytes or the build stops.
static_assert(sizeof(DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO) == 6448);

struct DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO : RoadWorkHead {
  uint8_t Reserved1[4];
  GpsPoint GPS;
  uint8_t Reserved2[4040];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO) == 6448);

// Carries the group numbers as plain signed fields as well as a FileInfo. It has no object,
// vehicle or lane, which is why its Map uses the scene mapper.
struct DEV_EVENT_FOG_DETECTION_INFO : SceneEventHead {
  int32_t Class, GroupID, CountInGroup, IndexInGroup, PresetID;
  char PresetName[128];
  int32_t EventType;  // 1 regular, 2 alarm
  int32_t FogLevel;   // 1 none, 2 blue, 3 yellow, 4 orange, 5 red
  uint8_t Reserved1[508];
  EventFileInfo FileInfo;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_FOG_DETECTION_INFO) == 1920);

struct DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO : SceneEventHead {
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object;
  int32_t TriggerType;  // -1 when unknown
  EVENT_COMM_INFO CommInfo;
  int32_t Visibility;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t Sequence, Lane;
  TrafficCarInfo* pstuTrafficCar;  // owned; null when there is none
  uint8_t Reserved1[4];
  int32_t DetectRegionNum;
  // Room for 20 points inside the record; DetectRegionNum tells how many of them count.
  PointU16 DetectRegion[20];
  GpsPoint GPS;
  uint8_t Reserved2[864];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO) == 4096);

struct DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Mark, Source, FrameSequence;
  uint32_t Lane;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // -1 when unknown
  EventFileInfo FileInfo;
  TrafficCarInfo TrafficCar;
  // Held by value, 50 at most, so there is nothing to free here, while the road block record owns
  // a list of its own through a pointer.
  ZQ_MSG_OBJECT Objects[50];
  int32_t ObjectsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO) == 43120);

// Shared by the two records below. They differ by Lane and VehicleNums, two 4-byte fields, which
// is the step from 1264 to 1272 bytes.
struct RoadStateHead : SceneEventHead {
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t Sequence;
};
struct DEV_EVENT_TRAFFIC_FLOW_OVER_INFO : RoadStateHead {
  int32_t Lane, VehicleNums;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_FLOW_OVER_INFO) == 1272);
struct DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO : RoadStateHead {
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO) == 1264);

}  // namespace Quorin
