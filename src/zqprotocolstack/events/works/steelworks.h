// Events about valves, discharge ports, tanks, ladles, torpedo ladles, scrap steel, silicon fires, and people or
// animals near forklifts and silicon packages.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/inspection/scrap_steel.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

struct DEV_EVENT_VALVE_ABNORMAL_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  uint32_t RuleID;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t UTCMS, Sequence;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_VALVE_ABNORMAL_INFO) == 2016);

// Has the same members as DEV_EVENT_VALVE_ABNORMAL_INFO up to Sequence. SceneImage has another
// type, so the two layouts agree only up to that point.
struct DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  uint32_t RuleID;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t UTCMS, Sequence;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_DISCHARGE_PORT_ABNORMAL_INFO) == 1296);

struct DEV_EVENT_SILICON_FIRE_DETECTION_INFO : EventGroupBlock {
  uint32_t RuleID;
  // Count and array are called ObjectNum and Object here, but ObjectsNum and Objects in
  // DEV_EVENT_LADLE_NO_DETECTION_INFO. Code that finds members by name has to know both forms.
  int32_t ObjectNum;
  VideoObjectFull Object[128];
  uint32_t Sequence;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_SILICON_FIRE_DETECTION_INFO) == 363088);

struct DEV_EVENT_LADLE_NO_DETECTION_INFO : EventGroupBlock {
  uint32_t RuleID;
  int32_t ObjectsNum;
  uint32_t PresetID;
  SCENE_IMAGE_INFO_EX SceneImage;
  VideoObjectFull Objects[128];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_LADLE_NO_DETECTION_INFO) == 363080);

struct DEV_EVENT_NEAR_OBJECT_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  int32_t RuleID, GroupID, CountInGroup, IndexInGroup;
  uint32_t UTCMS;
  // The members before it end at 8 + 128 + 16 + 16 + 4 = 172, so these bytes bring PTS to offset
  // 176, a multiple of 8.
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t DetectObject;    // 1 person, 2 animal
  int32_t NearObjectType;  // 1 moving forklift, 2 silicon package, 3 moving silicon package, 4 pouring silicon package
  uint32_t Sequence;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved2[4];
  // The objects lie outside the record, so a plain copy of the struct shares them with the
  // original. Pointer, count and reserve take 8 + 4 + 1012 = 1024 bytes.
  VideoObjectFull* pstObjectInfo;
  uint32_t pstObjectInfoNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_NEAR_OBJECT_DETECT_INFO) == 2136);

// Matches DEV_EVENT_TANK_DUMPING_DETECTION_INFO up to CurrentRatio. TankStatus then takes 4 bytes
// of the reserve, 4 + 1020 = 1024, so both records have 1248 bytes and the size checks cannot tell
// them apart.
struct DEV_EVENT_TANK_CAPACITY_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t ObjectID, RuleID;
  DateTimeEx UTC;
  uint32_t UTCMS;
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t CurrentRatio;
  int32_t TankStatus;  // 1 empties, 2 fills, 3 idle
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TANK_CAPACITY_DETECTION_INFO) == 1248);

struct DEV_EVENT_TANK_DUMPING_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t ObjectID, RuleID;
  DateTimeEx UTC;
  uint32_t UTCMS;
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t CurrentRatio;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TANK_DUMPING_DETECTION_INFO) == 1248);
// Shares layout and size with its base but stays a separate type, so that the table of events can
// name it. A member added to the base appears here too.
struct DEV_EVENT_TANK_OVERFLOW_DETECTION_INFO : DEV_EVENT_TANK_DUMPING_DETECTION_INFO {};

// The members add up to 4 + 8 + 42 + 258 = 312 bytes. ImageID and the reserve together make 300, a
// multiple of 4, so no padding follows.
struct SteelImage {
  int32_t IndexInData;  // index among the event's pictures; -1 if missing
  int32_t Width, Height;
  char ImageID[42];
  uint8_t Reserved[258];
};
static_assert(sizeof(SteelImage) == 312);

struct DEV_EVENT_SCRAPSTEEL_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleID, UTCMS;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t Sequence;
  int32_t DetectRegionNum;
  // Has room for 30 points, while the other point arrays in this header have 20, so the limit must
  // not be shared as one constant.
  Point16 DetectRegion[30];
  int32_t Cross;  // 1 "null", 2 enters, 3 leaves, 4 both
  char PlateNum[32], PlateChannelCode[48];
  // Compare IndexInData of both images with -1 and with PicturesNum before using it as an index
  // into Pictures.
  SteelImage OrgImage, RenderImage;
  int32_t ScrapsteelState;
  float ConsistConfidence, Similarity;
  int32_t ScrapsteelType, StatisticsNum;
  NET_SCRAPSTEEL_STATISTICS Statistics[32];
  uint8_t Reserved1[256];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_SCRAPSTEEL_DETECT_INFO) == 20016);

// Its objects are of type ZQ_MSG_OBJECT, while DEV_EVENT_SILICON_FIRE_DETECTION_INFO stores
// VideoObjectFull, so the arrays cannot be copied from one record to the other.
struct DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO : EventGroupBlock {
  uint32_t RuleID, Sequence, Flags;
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  ZQ_MSG_OBJECT Object[128];
  int32_t ObjectNum, DetectRegionNum;
  Point16 DetectRegion[20];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_SILICON_FIRE_PUTTER_DETECTION_INFO) == 96848);

struct DEV_EVENT_TORPEDO_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128], Class[128];
  uint32_t GroupID, CountInGroup;
  // Lies between CountInGroup and IndexInGroup, which puts IndexInGroup at offset 276 and PTS at
  // 280. Without it IndexInGroup would move to 272 while alignment kept PTS at 280. The size check
  // would still pass.
  uint8_t Reserved1[4];
  uint32_t IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  VideoObjectFull Object;
  // There is no count beside this array, so the number of points sent is not known from the
  // record.
  PointU32 DetectRegion[20];
  uint32_t PresetID;
  int32_t Sequence;
  char TorpedoNumber[128];
  float Temp;
  int32_t TempUnit;
  Bool IsOverTemp;
  uint32_t BoundingBox[4], AlarmState;
  uint8_t Reserved2[1152];
};
static_assert(sizeof(DEV_EVENT_TORPEDO_DETECT_INFO) == 4632);

struct DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleID, UTCMS;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, DetectRegionNum;
  Point16 DetectRegion[30];
  int32_t Cross;  // 1 "null", 2 enters, 3 leaves, 4 both
  SteelImage OrgImage, RenderImage;
  VideoObjectFull Objects[128];
  // Both counts stand together between their arrays: ObjectsNum belongs to the array before it,
  // PicturesNum to the one after it. Each has its own limit, 128 and 32.
  int32_t ObjectsNum, PicturesNum;
  NET_EVENT_PIC_INFO Pictures[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SCRAPSTEEL_DANGER_DETECT_INFO) == 371656);

struct DEV_EVENT_LADLE_HANGING_DETECTION_INFO : NamedEventHead {
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  uint32_t LadleHangingState;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_LADLE_HANGING_DETECTION_INFO) == 3104);

}  // namespace Quorin
