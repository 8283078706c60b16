// Events about animals, fields and grain.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/breeding.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct AnimalPlace {
  Rect BoundingBox;
  Point16 Point;
  int32_t ObjectID, ObjectNumber;
  uint8_t Reserved[256];
};
static_assert(sizeof(AnimalPlace) == 284);

struct DEV_EVENT_ANIMAL_DETECTION_INFO : PlainEventHead {
  uint32_t RuleID;
  int32_t Sequence;
  struct {
    uint32_t Offset, Length;
    int32_t IndexInData;  // index among the event's pictures; -1 if missing
  } ScenePicture;
  uint8_t Reserved1[252];
  uint32_t AnimalsAmount;  // the number in the JSON; may be larger than the capacity of AnimalTypes
  AnimalObject AnimalTypes[32];
  uint8_t Reserved2[132];
  int32_t Class;
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  int32_t ObjectListNum;
  AnimalPlace ObjectList[64];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_ANIMAL_DETECTION_INFO) == 87648);

struct DEV_EVENT_BREED_DETECTION_INFO : PlainEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved1[4];
  int32_t ObjectsNum;
  BreedObjectInfo Objects[64];
  double BreedStallTemp;
  uint32_t BreedStallNum;
  uint8_t Reserved2[500];
};
static_assert(sizeof(DEV_EVENT_BREED_DETECTION_INFO) == 119264);

struct AbnormalObject {
  Rect BoundingBox;
  uint8_t Reserved[256];
};
struct DEV_EVENT_OBJECT_ABNORMAL_INFO : PlainEventHead {
  ImageInfoEx SceneImage;
  uint8_t Reserved1[248];
  int32_t Class;
  uint16_t AreaID, PresetID;
  AbnormalObject Objects[64];
  int32_t ObjectsNum;
  int32_t ObjectType;    // 1 pig
  int32_t AbnormalType;  // 1 walks the wrong way
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_OBJECT_ABNORMAL_INFO) == 19160);

struct DEV_EVENT_BARELAND_DETECTION_INFO {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCSeconds;
  double PTS;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t Ratio, SceneImageOffset, SceneImageLength;
  uint8_t Reserved1[64];
  int32_t Channel, Action;
  DateTimeEx UTC;
  ImageRefIndexed OriginalImage;
  uint8_t Reserved2[44];
  int32_t PresetID;
  uint8_t Reserved3[4];
  char PresetName[64];
  uint8_t Reserved4[848];
};
static_assert(sizeof(DEV_EVENT_BARELAND_DETECTION_INFO) == 1280);

struct DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Class;  // code of RuleClassNames
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint32_t PresetID;
  int32_t AlarmType;           // the number in the JSON (0 to 2), otherwise 0
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO) == 1248);

struct DEV_EVENT_FISH_STATE_DETECTION_INFO : EventHead {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID;
  uint32_t ObjectsNum;
  BreedObjectInfo Objects[8];
  ImageInfoEx SceneImage;
  uint8_t Reserved1[504];
  uint32_t PresetID, DetectRegionNum;
  Point16 DetectRegion[20];
  char UserName[32];
  uint32_t CurrentQuantity, AssessmentQuantity;
  int32_t Type;
  uint32_t ActualQuantity;
  int32_t LowFish;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_FISH_STATE_DETECTION_INFO) == 17944);

struct DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[16];
  uint32_t PresetID;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO) == 97888);

struct DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO : NamedEventHead {
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Objects[32];
  int32_t ObjectsNum;
  float Value;
  uint32_t EventType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO) == 26768);

inline constexpr Names CropNames =
    "Unknown,Rice,Wheat,Corn,Rape,Potato,Soybean,Peanut,Sesame,Sugarcane,Beet,Cotton,Vegetable,Radish,Pea,Lettuce,"
    "Weed,Wasteland,Other";

inline constexpr Names GrowthNames =
    "Unknown,Growing,Maturity,Seeding,Emergence,GrainFilling,Podding,Flowering,PhysiologicalMaturity,Silking,Milk,"
    "Filling,Jointing,Trumpet,Dough,Tasseling,Booting,Heading,Tillering,Regreening,FullHeading,YellowRipening";

struct DEV_EVENT_CROP_DETECTION_INFO : EventHeaderBlock {
  uint32_t RuleID;
  char Name[128], Class[16];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t EventID;
  uint32_t PresetID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  int32_t CropType;            // code of CropNames
  int32_t CropGrowthAttitude;  // code of GrowthNames
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_CROP_DETECTION_INFO) == 3104);

}  // namespace Quorin
