// Events about water and other liquids, such as the water level, floating objects, ships and flooded places.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO : PlainEventHead {
  EventFileInfo FileInfo;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum, Repeat;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[200];
  int32_t Class, PresetID;
  uint8_t Reserved1[124];
  char PresetName[64];
  Bool ExistFloatingObject;
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  float CurrentRatio, AlarmThreshold;
  ImageRefIndexed OriginalImage;
  uint8_t Reserved2[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[44];
  struct {
    uint32_t ColNum, Offset, Length;
  } Mask;
  uint8_t Reserved4[508];
  int32_t DetectSenceType;  // 1 normal, 2 bubbles
  int32_t PicturesNum;
  uint8_t Reserved5[4];
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved6[3424];
};
static_assert(sizeof(DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO) == 152896);

struct DEV_EVENT_SHIP_DETECTION_INFO : PlainEventHead {
  EventFileInfo FileInfo;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum, Repeat;
  uint32_t Flags;
  int32_t SourceIndex;
  int32_t Direction;   // 1 enters, 2 leaves, 3 appears, 4 disappears
  int32_t ShipAction;  // 1 inside, 2 crosses, 3 appears, 4 disappears
  char SourceDevice[260];
  uint32_t Count;
  PointList Track;
  ZQ_MSG_OBJECT Object, Objects[200];
  int32_t ObjectsNum;
  int32_t TracksNum;
  PointList Tracks[200];
  int32_t Class, PresetID;
  uint8_t Reserved1[124];
  char PresetName[64];
  Bool ExistShip;
  uint8_t Reserved2[4100];
};
static_assert(sizeof(DEV_EVENT_SHIP_DETECTION_INFO) == 170528);

struct WaterRuler {
  int32_t RulerColor;  // 0 any other, 1 blue, 2 red
  char RulerNum[128];
  float WaterLevel, HighLevel, LowLevel;
};
void Map(Fields f, WaterRuler& r);

struct DEV_EVENT_WATER_LEVEL_DETECTION_INFO {
  int32_t Channel;
  uint8_t Reserved1[4];
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved2[124];
  char PresetName[64], ObjectUUID[48];
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  int32_t Status;
  struct WaterRuler WaterRuler;
  uint8_t Reserved3[504];
  ImageRefIndexed OriginalImage;
  uint8_t Reserved4[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved5[44];
  Bool Manual;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  char ChannelName[256];
  int32_t DetectMethod, AlarmLevel;
  uint8_t Reserved6[744];
};
static_assert(sizeof(DEV_EVENT_WATER_LEVEL_DETECTION_INFO) == 2280);

struct DEV_EVENT_WATER_STAGE_MONITOR_INFO : PlainEventHead {
  uint32_t RuleID;
  int32_t Class;
  int32_t SceneType;  // the number in the JSON (0 to 4), otherwise 0
  uint8_t Reserved1[4];
  double Mark;
  Point16 CrossPoint;
  struct {
    int32_t ColNum, Offset, Length;
  } Mask;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(DEV_EVENT_WATER_STAGE_MONITOR_INFO) == 2264);
void Map(Fields f, DEV_EVENT_WATER_STAGE_MONITOR_INFO& r);  // only results of analysis tasks have this record

struct WaterQualityHead {
  int32_t Channel, Action, Class;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint8_t Reserved[4];
  double PTS;
  uint32_t UTCSeconds, UTCMS;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint32_t PresetID;
};

struct DEV_EVENT_SEWAGE_DETECTION_INFO : WaterQualityHead {
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1068];
};
static_assert(sizeof(DEV_EVENT_SEWAGE_DETECTION_INFO) == 1416);

inline constexpr Names WaterColorNames =
    ",Black,Red,Green,Yellow,Silver,Gray,White,Maroon,Purple,Fuchsia,Lime,Olive,Navy,Blue,Teal,Aqua,Orange,Pink,Brown,"
    "Darkviolet,Dimgray,Whitesmoke,Darkorange,Mistyrose,Tomato,Gold,Darkolivegreen,Chartreuse,Greenyellow,Forestgreen,"
    "Seagreen,Deepskyblue,Cyan,Lightgreen,Orangered";

struct DEV_EVENT_WATER_COLOR_DETECTION_INFO : WaterQualityHead {
  int32_t WaterColor;  // code of WaterColorNames
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1072];
};
static_assert(sizeof(DEV_EVENT_WATER_COLOR_DETECTION_INFO) == 1424);

struct DEV_EVENT_WATER_SPEED_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  uint32_t PresetID;
  char PresetName[64];
  struct Flow {
    float Speed, Distance;
    PointU16 StartPoint, EndPoint;
    float PhysicalCoordinates[3];
    uint8_t Reserved[108];
  } WaterSpeed[50];
  int32_t WaterSpeedNum;
  int32_t Status;  // the number in the JSON (1 to 3), otherwise 0
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1072];
};
static_assert(sizeof(DEV_EVENT_WATER_SPEED_DETECTION_INFO) == 8232);

struct DEV_EVENT_SPRAY_DETECT_INFO : PlainEventHead {
  char Class[16];
  uint32_t RuleId, UTCMS;
  int32_t GroupID, CountInGroup, IndexInGroup, EventType, FluidType;
  uint32_t PresetID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SPRAY_DETECT_INFO) == 1256);

struct DEV_EVENT_FISHING_DETECTION_INFO : PlainEventHead {
  char Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  int32_t ObjectsNum;
  VideoObjectFull Objects[100];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t PresetID;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_FISHING_DETECTION_INFO) == 284120);

struct DEV_EVENT_DRAINING_DETECTION_INFO : EventGroupBlock {
  Point16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  VideoObjectFull Objects[100];
  int32_t PresetID;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_DRAINING_DETECTION_INFO) == 283336);

struct DEV_EVENT_WATERLOGGED_DETECTION_INFO : EventHeaderBlock {
  int32_t GroupID, CountInGroup, IndexInGroup;
  char Name[128], Class[16];
  double PTS;
  ZQ_MSG_OBJECT Objects[100];
  int32_t ObjectsNum, EventID, DetectRegionNum;
  PointU16 DetectRegion[20];
  uint32_t PresetID;
  int32_t AlarmLevel;
  uint32_t AlarmRatio;
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_WATERLOGGED_DETECTION_INFO) == 76392);

struct DEV_EVENT_WADING_DETECTION_INFO : NamedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup, ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, WholeRegionNum;
  PointU16* WholeRegion;  // all points of the detection region
  float AlarmRatio;
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  char AlarmStatus[16];
  uint8_t Reserved[984];
};
static_assert(sizeof(DEV_EVENT_WADING_DETECTION_INFO) == 26064);

struct DEV_EVENT_GATE_HEIGHT_DETECTION_INFO : NamedEventHead {
  float GateHeight;
  uint32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[8];
  ImageRefWithId SceneImage;
  uint8_t Reserved[1492];
};
static_assert(sizeof(DEV_EVENT_GATE_HEIGHT_DETECTION_INFO) == 9008);

}  // namespace Quorin
