// Events about fog, rain, snow, visibility and disasters, and about the state of roads, green belts and traffic
// facilities.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

struct DEV_EVENT_FOG_DETECTION_INFO : PlainEventHead {
  int32_t Class, GroupID, CountInGroup, IndexInGroup, PresetID;
  char PresetName[128];
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  int32_t FogLevel;   // 1 none, 2 blue, 3 yellow, 4 orange, 5 red
  uint8_t Reserved1[508];
  EventFileInfo FileInfo;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_FOG_DETECTION_INFO) == 1920);

struct DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO : PlainEventHead {
  uint32_t RuleID;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Object;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  EVENT_COMM_INFO CommInfo;
  int32_t Visibility;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t Sequence, Lane;
  TrafficCarInfo* pstuTrafficCar;  // null if missing
  uint8_t Reserved1[4];
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  GpsPoint GPS;
  uint8_t Reserved2[864];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO) == 4096);

struct DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t RoadLevel;  // the number in the JSON (0 to 6), otherwise -1
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char VideoPath[256];
  float DamageArea, DamageLength;
  int32_t PileID, PileDistance;
  char PileName[128], LineName[128], RoadAttribute[128];
  uint8_t Reserved2[368];
};
static_assert(sizeof(DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO) == 2008);

struct DEV_EVENT_GREEN_BELT_INFO : EventGroupBlock {
  uint32_t Ratio;
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(DEV_EVENT_GREEN_BELT_INFO) == 1248);

struct DEV_EVENT_ROAD_DAMAGE_INFO : EventGroupBlock {
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum, ObjectsNum;
  VideoObjectFull* Objects;
  uint8_t Reserved[1000];
};
static_assert(sizeof(DEV_EVENT_ROAD_DAMAGE_INFO) == 1240);

struct DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO : EventHeaderBlock {
  uint32_t RuleID;
  char Name[128], Class[32];
  double PTS;
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  int32_t EventID;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO) == 3120);
struct DEV_EVENT_TRAFFIC_SNOW_DETECTION_INFO : DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO {};
struct DEV_EVENT_TRAFFIC_FOG_DETECTION_INFO : DEV_EVENT_TRAFFIC_RAIN_DETECTION_INFO {};

struct DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t RuleID;
  double PTS;
  uint32_t Sequence, DetectRegionNum;
  PointU16 DetectRegion[20];
  char ObjectType[32];
  int32_t PresetId;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_NATURAL_DISASTER_DETECTION_INFO) == 2424);

struct DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[32];
  double PTS;
  int32_t EventID, PresetID;
  struct Facility {
    RectU16 BoundingBox;
    int32_t ObjectID;
    uint8_t Reserved[260];
  } Objects[16];
  int32_t ObjectsNum;
  int32_t PictureType;  // the number in the JSON plus 1; 0 if missing
  uint32_t RuleID;
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  char PresetName[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_FACILITIES_ABNORMAL_INFO) == 6752);

struct DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[32];
  double PTS;
  int32_t EventID, PresetID;
  int32_t PictureType;  // -1 if missing
  int32_t ObjectsNum;
  struct Collapse {
    RectU16 BoundingBox;
    int32_t ObjectID;
    uint8_t Reserved[252];
  } Objects[16];
  char PresetName[64];
  uint32_t RuleID;
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved2[1016];
};
static_assert(sizeof(DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO) == 6632);

struct DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[16];
  int32_t EventID;
  uint32_t RuleID, Sequence;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  int32_t DisasterRegionNum;
  PointU16 DisasterRegion[30];
  int32_t PresetId;
  char ObjectType[32];
  uint8_t Reserved1[4];
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  double PTS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_HIGHWAY_DISASTER_DETECTION_INFO) == 2568);

}  // namespace Quorin
