// Events about accidents, road works, blocked roads, and objects and material on the road. Also about things that are
// thrown, conflicts that may end in a collision, and road alerts.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/analysed_object.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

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
  NET_IMAGE_INFO_EX3* Pictures;
  EVENT_COMM_INFO* CommInfo;  // null if missing
  int32_t SecondEvaluation;
  uint8_t Reserved3[4];
  GpsPoint GPS;
  uint8_t Reserved4[392];
};
static_assert(sizeof(DEV_EVENT_TRAFFICACCIDENT_INFO) == 13056);

struct DEV_EVENT_TRAFFICTHROW_INFO : TrafficRoadHead {
  uint8_t Reserved1[124];
  char MachineName[128], RoadwayNo[32], PlateNumber[32], Category[32];
  uint8_t Reserved2[288];
  GpsPoint GPS;
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[56];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum, SecondEvaluation;
  uint8_t Reserved4[256];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICTHROW_INFO) == 4112);

struct DEV_EVENT_ROAD_CONSTRUCTION_INFO {
  EventCommonInfo Common;
  int32_t Action, Class;
  int64_t BoundingBox[4];
  uint8_t Reserved[512];
};
static_assert(sizeof(DEV_EVENT_ROAD_CONSTRUCTION_INFO) == 736);
struct DEV_EVENT_ROAD_BLOCK_INFO : DEV_EVENT_ROAD_CONSTRUCTION_INFO {};

struct DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO {
  EventCommonInfo Common;
  VideoObjectEx Objects[100];
  int32_t ObjectsNum;
  EventFileInfo FileInfo;
  Point16 DetectLine[20];
  int32_t DetectLineNum;
  Point16 Track[20];
  int32_t TrackNum;
  uint8_t Action;
  int32_t Direction;  // 1 left to right, 2 right to left, 3 any
  int32_t Repeat;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  char EventLongID[52];
  uint8_t Reserved2[1108];
};
static_assert(sizeof(DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO) == 77576);

struct RoadWorkHead : PlainEventHead {
  EventFileInfo FileInfo;
  Rect BoundingBox;
  int32_t Lane;
  EVENT_COMM_INFO CommInfo;
  uint32_t Flags;
  uint8_t HeadReserved[4];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
};
struct DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO : RoadWorkHead {
  uint32_t ObjectsNum;
  ZQ_MSG_OBJECT* Objects;
  TrackObjectAction* RoadconeList;
  uint32_t RoadconeListNum;
  uint8_t Reserved1[4];
  GpsPoint GPS;
  uint8_t Reserved2[4016];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO) == 6448);

struct DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO : RoadWorkHead {
  uint8_t Reserved1[4];
  GpsPoint GPS;
  uint8_t Reserved2[4040];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO) == 6448);

struct DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO : RiskyVehicleHead {
  int32_t GroupID, CountInGroup, IndexInGroup, Lane;
  EVENT_COMM_INFO CommInfo;
  EventFileInfo FileInfo;
  int32_t Sequence;
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved2[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO) == 7600);

struct DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Mark, Source, FrameSequence;
  uint32_t Lane;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  EventFileInfo FileInfo;
  TrafficCarInfo TrafficCar;
  ZQ_MSG_OBJECT Objects[50];
  int32_t ObjectsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO) == 43120);

struct DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO : RoadStateHead {
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO) == 1264);

struct DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  int32_t Class;
  DateTimeEx UTC;
  uint32_t RuleID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_ROAD_OBSTACLE_DETECTION_INFO) == 1208);

struct NET_DEV_EVENT_COLLISION_CONFLICT_INFO : EventHead {
  char Name[128];
  DateTimeEx UTC;
  int32_t EventID;
  float Position[3];
  uint8_t Reserved1[28];
  double GPSPosition[3];
  uint8_t Reserved2[128];
  NET_VIDEO_ANALYSE_OBJECT Objects[4];
  int32_t ObjectsNum;
  uint32_t LeftTime, Type;
  float ConflictLevel, Confidence;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NET_DEV_EVENT_COLLISION_CONFLICT_INFO) == 83784);
void Map(Fields f, NET_DEV_EVENT_COLLISION_CONFLICT_INFO& r);

}  // namespace Quorin
