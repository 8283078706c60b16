// Events about objects, such as objects that are left, taken away, placed or removed, or that change. Also about
// comparisons of pictures, and mosaics.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_LEFT_DETECTION_INFO : RegionEventHead {
  uint8_t Reserved1[4];
  uint16_t PresetID;
  char PresetName[64], EventLongID[52];
  uint8_t Reserved2[82];
  GpsPoint GPS;
  char VideoPath[256];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(DEV_EVENT_LEFT_DETECTION_INFO) == 12520);

struct DEV_EVENT_TAKENAWAY_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  int16_t PresetID;
  char PresetName[64], EventLongID[52];
  uint8_t Reserved3[82];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1028];
  SCENE_IMAGE_INFO_EX* SceneImage;
  uint8_t Reserved6[408];
};
static_assert(sizeof(DEV_EVENT_TAKENAWAY_INFO) == 11856);

struct DEV_EVENT_OBJECTDETECTION_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t ObjectsNum;
  VideoObjectEx* Objects;
  int32_t Class;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_OBJECTDETECTION_INFO) == 1544);

struct DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO {
  char Name[128];
  int32_t Channel, Action;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID, Class;
  uint32_t Flags, RuleID, PreRecord;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved1[16];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[52];
  int32_t ObjectsNum;
  VideoObjectFull Objects[128];
  uint8_t Reserved3[4];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[2032];
};
static_assert(sizeof(DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO) == 364072);
// In this record, Class is a code of RuleClassNames.
struct DEV_EVENT_OBJECT_REMOVAL_DETECTION_INFO : DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO {};

struct DEV_EVENT_OBJECT_NUM_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t AreaID, PresetID;
  int32_t Number;
  SCENE_IMAGE_INFO_EX Image;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_OBJECT_NUM_DETECTION_INFO) == 2032);
void Map(Fields f, DEV_EVENT_OBJECT_NUM_DETECTION_INFO& r);  // only for DEV_EVENT_OPEN_INTELLI_INFO::pstuOpenData

struct DEV_EVENT_PIC_COMPARE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  int32_t EventID;
  uint32_t UTCMS;
  double PTS;
  DateTimeEx UTC;
  uint32_t PresetID;
  char TaskID[64];
  Bool IsAlarm;
  int32_t ImageInfoNum;
  struct Picture {
    int32_t IndexInData;  // index among the event's pictures; -1 if missing
    uint32_t PicType, Offset, Length;
    char FilePath[256];
    Rect BoundingBox;
    char URL[256];
  } ImageInfo[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PIC_COMPARE_DETECTION_INFO) == 36120);

struct DEV_EVENT_CHANGE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  ZQ_MSG_OBJECT* Objects;
  int32_t ObjectsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_CHANGE_DETECTION_INFO) == 1248);

struct DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO : NamedEventHead {
  ZQ_MSG_OBJECT Objects[128];
  int32_t ObjectsNum, DetectRegionNum;
  PointU32 DetectRegion[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO) == 97176);

struct DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO : EventHead {
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  int32_t EventID;
  uint32_t Sequence;
  int32_t FrameSequence, GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved1[4];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT* Objects;
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  uint32_t AlgId, AlarmId;
  char AlgName[128];
  uint8_t Reserved3[888];
};
static_assert(sizeof(DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO) == 2400);

struct DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO : EventHead {
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint32_t Sequence;
  int32_t FrameSequence;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT* Objects;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  uint32_t AlgId, AlarmId;
  char AlgName[128];
  uint8_t Reserved2[888];
};
static_assert(sizeof(DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO) == 2480);

struct DEV_EVENT_OBJECT_STATE_DETECTION_INFO : EventHeaderBlock {
  uint32_t RuleID;
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  uint32_t Sequence;
  int32_t FrameSequence;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT* Objects;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  uint32_t ObjectStatus, AlarmId;
  char AlgName[128];
  uint32_t AlgId;
  int32_t PresetID;
  char TaskID[64];
  uint8_t Reserved2[816];
};
static_assert(sizeof(DEV_EVENT_OBJECT_STATE_DETECTION_INFO) == 2480);

struct DEV_EVENT_COVERING_DETECTION_INFO : EventHeaderBlock {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  int32_t EventType;  // 1 "Real", 2 "Alarm"
  char ObjectType[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_COVERING_DETECTION_INFO) == 2328);

struct DEV_EVENT_REGION_PROPORTION_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[16];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint32_t Ratio;
  uint8_t Reserved1[4];
  double PTS;
  uint32_t AlarmMode, TriggerType, ObjectTypeID, AlgId;
  char AlgName[128];
  uint32_t AlarmId;
  int32_t AlarmLevel;
  uint8_t Reserved2[872];
};
static_assert(sizeof(DEV_EVENT_REGION_PROPORTION_DETECTION_INFO) == 26768);

struct DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO : NamedEventHead {
  uint32_t RuleID, Sequence;
  int32_t FrameSequence, GroupID, CountInGroup, IndexInGroup;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Objects[10];
  int32_t ObjectsNum;
  uint32_t AlgId;
  char AlgName[128];
  uint32_t AlarmId;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO) == 10640);

struct DEV_EVENT_GROUND_THING_DETECTION_INFO : EventHeaderBlock {
  int32_t MaskNum, MapInfoNum;  // the numbers in the JSON; may be larger than the capacities of the arrays
  uint8_t Reserved1[4];
  struct Mask {
    int32_t Width, Height, Depth, Stride;
    uint64_t Offset;
    uint32_t Length;
    uint8_t Reserved1[60];
    int32_t RegionID;
    uint8_t Reserved2[60];
  } MaskInfo[64];
  struct Pixel {
    int32_t PixelValue, CoarseType, SubType;
    uint8_t Reserved[60];
  } MapInfo[256];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  int32_t RuleID;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_GROUND_THING_DETECTION_INFO) == 30376);

inline constexpr Names MaskedObjectNames =
    "Unknown,Human,Vehicle,Fire,Smoke,Plate,HumanFace,Container,Animal,TrafficLight,PastePaper,HumanHead,Line,Entity,"
    "BulletHole,FacePrivateData,SimpleVehicle,NonMotor,SignalFlow,Pedestrain,DetailSnap,XRayImage,ShopPresence,"
    "FlowBusiness,WaterLevelRuler,Boat,Fruit,BarCode,Glove,Ladder,Curtain,Fence,Signboard,ElectricBelt,ParkingSpace,"
    "RMB,Key,Seal,ForeignCurrency,WaterFloating,FireLaneJams,OCR,Pram,Luggage,ForeignMatter,Package,RadarDetect,Plane,"
    "Bag,Box,HighTossCard,Card,EmptyRadar,Wheel,Water,Bulk,Roadcone,FireExtinguisher,Umbrella,FishingRod,"
    "HangingPackage,TripCode,UniForm";

struct DEV_EVENT_MOSAIC_INFO : NamedEventHead {
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  uint32_t ObjectID;
  int32_t ObjectType;  // code of MaskedObjectNames
  ObjectText Plate;
  uint8_t Reserved2[10108];
  Given32 HasPlate;
  int32_t ObjectImageIndexInData;  // index among the event's pictures; -1 if "ObjectImage" is missing
  uint8_t Reserved3[1016];
};
static_assert(sizeof(DEV_EVENT_MOSAIC_INFO) == 12608);

}  // namespace Quorin
