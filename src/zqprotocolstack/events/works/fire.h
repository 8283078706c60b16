// Events about fire, flames and smoke, fire doors, fire extinguishers and other equipment, and fire passages.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

// The layout is fixed: RegionEventHead comes first, and a new member must take its bytes from a
// Reserved array, so that the members behind it keep their offsets and the size stays 10040. A
// 4-byte member at the start of Reserved6, for example, leaves 924 of its 928 bytes.
struct DEV_EVENT_FIRE_INFO : RegionEventHead {
  uint8_t Reserved1[4];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Vehicle;
  // 0 is a valid trigger, so a missing or other number needs -1. A test for zero does not detect a
  // missing value.
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Sequence;     // the number in the JSON (0 or 1), otherwise -1
  int32_t Mark, Source, FrameSequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  // The pictures lie outside the record. A plain copy of the struct copies this pointer and the
  // count, and both copies then refer to the same array.
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  uint32_t PresetID;
  uint8_t Reserved4[4];
  char PresetName[64];
  Given32 HasPosition;
  int32_t Position[3];
  uint8_t Reserved5[28];
  Bool MisReport;
  int32_t SecondEvaluation;
  // Unlike Vehicle and TrafficCar, which are stored in place, this object lies behind a pointer,
  // which must be tested before use.
  VideoObjectFull* FullObject;  // null if missing
  GpsPoint GPS;
  uint8_t Reserved6[928];
};
// The check covers the total size alone. Two swapped members of equal size, such as Mark and
// Source, pass it although the layout has changed.
static_assert(sizeof(DEV_EVENT_FIRE_INFO) == 10040);

// Holds much the same data as DEV_EVENT_FIRE_INFO, but in another order and with the shared event
// data in the member Common instead of a base class. A cast between the two records would
// therefore read wrong members.
struct DEV_EVENT_SMOKE_INFO {
  EventCommonInfo Common;  // Common.RuleID is set
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags, Count;
  int32_t Class;
  uint8_t Reserved2[128];
  int32_t Position[3];
  uint8_t Reserved3[32];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  uint32_t CurChannelHFOV, CurChannelVFOV;
  GeoPoint GPS;
  uint8_t Reserved4[48];
  int32_t ObjectsNum;
  VideoObjectFull Objects[16];
  // This array has a count of its own, SmokeColorNum. ObjectsNum must not be used for it, although
  // both arrays have 16 places.
  int32_t SmokeColor[16];  // 1 white, 2 black, 3 red, 4 yellow, 5 other
  int32_t SmokeColorNum;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  uint32_t PresetID;
  uint8_t Reserved7[4];
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  GpsPoint CustomGPS;
  uint8_t Reserved8[828];
};
static_assert(sizeof(DEV_EVENT_SMOKE_INFO) == 54848);

struct DEV_EVENT_FIRE_DOOR_DETECTION_INFO : PlainEventHead {
  uint8_t Reserved1[4];
  int32_t Class;           // code of RuleClassNames
  // The valid numbers start at 1, so 0 can stand for a missing or other number. TriggerType in the
  // records above needs -1 because 0 is valid there.
  int32_t FireDoorStatus;  // the number in the JSON (1 or 2), otherwise 0
  ZQ_MSG_OBJECT Object;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved2[4];
  // The reserve is counted for an 8-byte pointer: 8 for Pictures, 4 for PicturesNum and 1012
  // reserved make 1024 bytes.
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_FIRE_DOOR_DETECTION_INFO) == 2752);

// The position in the list is the code, counted from the empty name 0: ExtinguisherGeneral is 1,
// RoadCone 6, OilCapClose 9. New names belong at the end, because one in the middle renumbers
// those after it. The spelling is data too. The two literals join into one string, so the comma
// after RoadCone is needed to keep it apart from CoverPlate.
inline constexpr Names EquipmentNames =
    ",ExtinguisherGeneral,ExtinguisherHandpush,SignboardGeneral,SignboardStaticEletricity,SignboardOilCap,RoadCone,"
    "CoverPlate,OilCapOpen,OilCapClose";

struct DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO : PlainEventHead {
  int32_t Class;  // code of RuleClassNames
  ZQ_MSG_OBJECT Object;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint32_t AlertNum;
  int32_t CategoryInfoNum;
  // An entry takes 4 + 4 + 128 = 136 bytes, so the 16 entries take 2176. A byte added here counts
  // 16 times in the size of the record.
  struct Fitting {
    int32_t Category, Num;  // Category: code of EquipmentNames
    uint8_t Reserved[128];
  } CategoryInfo[16];
  uint8_t Reserved1[256];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1024];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved4[1012];
};
static_assert(sizeof(DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO) == 6248);

// Class is text here, while DEV_EVENT_FIRE_DOOR_DETECTION_INFO has a numeric code under the same
// name, so code shared by the events must handle both types.
struct DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[32];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Object;
  uint32_t RuleID;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_FIRE_AWAY_FROM_MAN_DETECTION_INFO) == 3832);

struct DEV_EVENT_FLAME_EXTINGUISH_INFO : EventHeaderBlock {
  int32_t EventID;
  uint32_t PresetId, ObjectId;
  GeoPoint GPS;
  uint8_t Reserved1[64];
  int32_t Position[3];
  uint8_t Reserved2[28];
  uint32_t ThermoHFOV, ThermoVFOV;
  char LocaleTime[24], Name[64];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_FLAME_EXTINGUISH_INFO) == 2360);

// Temperature takes its 4 bytes out of the reserve, as 4 + 1020 = 1024. The 8 bytes by which this
// record exceeds DEV_EVENT_FLAME_EXTINGUISH_INFO, 2368 against 2360, come from BoundingBox, which
// also moves the members from GPS on.
struct DEV_EVENT_FLAME_OVER_SIZE_INFO : EventHeaderBlock {
  int32_t EventID;
  uint32_t PresetId, ObjectId;
  RectU16 BoundingBox;
  GeoPoint GPS;
  uint8_t Reserved1[64];
  int32_t Position[3];
  uint8_t Reserved2[28];
  uint32_t ThermoHFOV, ThermoVFOV;
  char LocaleTime[24], Name[64];
  float Temperature;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_FLAME_OVER_SIZE_INFO) == 2368);
// Adds no member, so the layout is that of the base. It is still a type of its own, which lets
// overloads and templates tell the two events apart.
struct DEV_EVENT_FLAME_UNDER_SIZE_INFO : DEV_EVENT_FLAME_OVER_SIZE_INFO {};

struct DEV_EVENT_QY_FIRE_DETECTION_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t Class;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t Mark, Source, FrameSequence, Sequence;
  uint32_t Count;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t PtzPosition[3];
  uint8_t Reserved1[32];
  float Distance[2];
  SCENE_IMAGE_INFO_EX SceneImage;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_QY_FIRE_DETECTION_INFO) == 8504);

// Close to DEV_EVENT_QY_FIRE_DETECTION_INFO but not interchangeable with it: RuleID is added
// before Vehicle, and PtzPosition, its reserve and Distance are absent. That is 12 + 32 + 8 - 4 =
// 48 bytes less, 8456 against 8504.
struct DEV_EVENT_QY_SMOG_DETECTION_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t Class;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t RuleID;
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t Mark, Source, FrameSequence, Sequence;
  uint32_t Count;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  SCENE_IMAGE_INFO_EX SceneImage;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_QY_SMOG_DETECTION_INFO) == 8456);

struct DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  char PresetName[64];  // empty if PresetID is 0
  int32_t Class, RuleID;
  // The counts ObjectsNum and DetectRegionNum tell how many of the 64 objects and 20 points are
  // filled, so loops must stop at the count and not at the array size.
  uint32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t Count;
  int32_t Level;  // the number in the JSON (0 to 2), otherwise -1
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO) == 49528);

// Begins like DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO up to Class, but then AlarmNum stands where
// the other record has RuleID, and the members after it differ as well.
struct DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO : PlainEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  char PresetName[64];  // empty if PresetID is 0
  int32_t Class, AlarmNum;
  uint8_t Reserved1[4];
  uint32_t Count, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  // Has three states, so it must not be used as a plain condition: -1 for a missing number would
  // count as true.
  int32_t PreAlarm;  // the number in the JSON (0 or 1), otherwise -1
  uint32_t ParkingDuration;
  char SourceID[32];
  int32_t Position[3];
  uint8_t Reserved2[32];
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[1080];
};
static_assert(sizeof(DEV_EVENT_OUT_FIRE_PASSAGE_DETECTION_INFO) == 48912);

}  // namespace Quorin
