// Rules of analysis tasks about workplaces, for example about work clothes, fire, electrical equipment and dials.
#pragma once
#include "config/rules/works.h"
#include "zqprotocolstack/tasks/rules/people.h"

namespace Quorin {

struct NET_FIRE_SMOKE_DETECTION_RULE_INFO {  // for "FireDetection" and "SmokeDetection"
  uint32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity, RepeatAlarmTime;
  int32_t SceneType;  // 1 indoors, 2 outdoors, 3 tunnel, 4 forest
};

struct TaskGarment {
  Bool Enable, Weared, DetectColor;
  int32_t Color;  // code of HumanColorNames, but of WorkClothesColorNames in a NET_WORK_STAT_DESCRIPTION
};

struct NET_MULTI_COLOR_INFO {
  Bool DetectMultiColor;
  uint32_t MultiColorNum;
  int32_t MultiColor[32];  // codes of HumanColorNames
};

struct NET_CLOTHES_DETAIL_INFO {
  uint32_t ColorLegal;
  NET_MULTI_COLOR_INFO Colors;
  uint32_t TypeLegal, MultiTypeNum;
  int32_t MultiType[32];  // 1 long sleeves, 2 short sleeves
  uint32_t TextureLegal, TextureNum;
  int32_t Texture[32];  // 1 checked, 2 floral, 3 plain, 4 striped, 5 a design, 6 joint
};

struct LinkGroupWithCutout : NET_LINK_GROUP_INFO {};
struct NET_WORK_CLOTHES_DESCRIPTION {  // the caller owns what the pointers point to
  struct : TaskGarment {
    NET_MULTI_COLOR_INFO* Colors;
    uint8_t Reserved[120];
  } Helmet;
  struct : TaskGarment {
    NET_CLOTHES_DETAIL_INFO* Detail;
    LinkGroupWithCutout* LinkGroup;
    CountOrNone LinkGroupNum;
    uint8_t Reserved[108];
  } WorkClothes;
  struct : TaskGarment {
    uint8_t Reserved[128];
  } WorkVest;
  struct {
    Bool Enable, Weared;
    uint32_t MultiTypeNum;
    int32_t MultiType[32];  // 1 long, 2 short
    uint8_t Reserved[252];
  } WorkPants;
  uint32_t Sensitivity, AlarmTime, AlarmRepeatTime;
  struct {
    Bool Enable, Weared;
    uint8_t Reserved[612];
  } Prohelmet;
};
static_assert(sizeof(NET_WORK_CLOTHES_DESCRIPTION) == 1456);

struct NET_WORK_CLOTHES_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  int32_t WorkClothesDescriptionNum;
  NET_WORK_CLOTHES_DESCRIPTION WorkClothesDescription[64];
  int32_t RuleType[32];  // 1 helmet, 2 clothes, 3 trousers, 4 protective suit, 5 protective helmet, 6 fireproof clothes
  uint32_t RuleTypeNum;
  int32_t TriggerMode;  // 1 detection, 2 comparison
};

struct NET_WORK_STAT_DESCRIPTION {
  // Only Helmet, WorkClothes and WorkVest are written, and of these only the members of TaskGarment.
  NET_WORK_CLOTHES_DESCRIPTION WorkClothesDescription;
  uint32_t TriggerNum;
  int32_t ConditionExpr;
  uint32_t StatInterval, Sensitivity, AlarmTime, AlarmRepeatTime;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_WORK_STAT_DESCRIPTION) == 2496);

struct NET_WORK_STAT_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t WorkStatDescriptionNum;
  NET_WORK_STAT_DESCRIPTION WorkStatDescription[64];
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t RuleTypeNum;
  int32_t RuleType[32];  // 1 no worker, 2 a single worker, 3 no leader
};

// The rule for "ElectricFenceDetection" is a NET_ELECTRIC_DETECTION_RULE_INFO<ElectricCondition<ElectricFence>>. Other
// tools have their own type in place of ElectricFence: ElectricInsulation for gloves and ladders, ElectricCurtain and
// ElectricSignboard. Belts have a record with more members, ElectricBeltRule.
template <class Tool> struct ElectricCondition {
  Bool Exist;
  Given32 HasDescription;
  Tool Description;
  uint8_t Reserved[1540];
};

template <class Condition> struct NET_ELECTRIC_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  NET_SIZE_FILTER_INFO SizeFilter;
  Given32 HasSizeFilter;
  int32_t DetectCondNum;
  Condition DetectCond[32];
};

struct ElectricInsulation {
  Bool Insulate;
};
struct ElectricCurtain {
  int32_t Comparison;  // 0 any colour but Color, 1 only Color; a negative number is written as null
  int32_t Color;       // code of WorkClothesColorNames
  uint8_t Reserved[124];
};
static_assert(sizeof(ElectricCondition<ElectricInsulation>) == 1552);
static_assert(sizeof(ElectricCondition<ElectricCurtain>) == 1680);
struct ElectricFence {
  int32_t Shape;  // 1 general, 2 columnar, 3 grid
};
struct ElectricSignboard {
  int32_t Type;  // 1 general, 2 warning, 3 nameplate
};
struct ElectricBelt {
  int32_t WearType;  // 1 normal, 2 main part missing, 3 backup part missing, 4 hangs too low
};

struct ElectricBeltRule : NET_ELECTRIC_DETECTION_RULE_INFO<ElectricCondition<ElectricBelt>> {
  uint32_t MinDuration, ReportInterval, Sensitivity;
};

struct NET_SMART_KITCHEN_CLOTHES_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t MaskEnable, ChefHatEnable, ChefClothesEnable;
  int32_t ChefClothesColorsNum;
  int32_t ChefClothesColors[8];  // 1 black, 2 white, 3 red
  int32_t ReportInterval;
};

struct NET_FIRE_EXTINGUISHER_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  int32_t MinDuration, RepeatAlarmTime, MinlegalNum, MaxlegalNum, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
};

inline constexpr Names TaskDialNames =
    ",Platen,Knife,PointerMeter,OilMeter,Led,Lcd,Light,Switch,Respirator,CharIndictor,PointerIndictor,OilLevel,"
    "DialSwtich";

struct NET_DIAL_RECOGNITION_RULE_INFO {
  int32_t Type;  // code of TaskDialNames
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t KinfeOpenAngleThreshold, KinfeClossAngleThreshold;
};

struct NET_ELECTRIC_FAULT_DETECT_RULE_INFO {  // "DefectDetection"
  Bool AirborneDetectEnable, NestDetectEnable, DialDetectEnable, LeakageDetectEnable, DoorDetectEnable,
      RespiratorDetectEnable, SmokingDetectEnable, InsulatorDetectEnable, CoverPlateDetectEnable,
      PressingPlateDetectEnable, MetalCorrosion;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  Bool WearDetectEnable;
};

struct NET_OCR_DETECTION_RULE_INFO : TaskRuleRegion<PointU16> {
  int32_t Type;       // what is recognised: 0 means numbers
  uint32_t Validbit;  // Validbit, DetectType, UpperLimit, LowerLimit: only written if Type is 0
  int32_t DetectType;
  float UpperLimit, LowerLimit;
  uint8_t Reserved2[128];
  uint32_t MinDuration, ReportInterval, RepeatedReport;
  int32_t FuncType, AlarmType;
  uint32_t MinStringLength, MaxStringLength, Sensitivity;
  int32_t DetectLineNum;
  PointU16 DetectLine[20];
  int32_t Direction;  // 1 left to right, 2 right to left, 3 both
  uint32_t ObjStableSecond;
  uint32_t RecogRegionNum;
  uint32_t RecogRegionPointNum;  // how many points each region has
  PointU16 RecogRegion[50][20];
  int32_t RegionIDNum;
  uint32_t RegionID[50];
};

struct NET_NEAR_OBJECT_DETECT_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t MinDuration, ReportInterval, Sensitivity;
  int32_t DetectObject;    // 1 person, 2 animal
  int32_t NearObjectType;  // 1 moving forklift, 2 silicon package, 3 moving silicon package, 4 pouring silicon package
};

struct NET_SILICON_FIRE_PUTTER_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration, RepeatAlarmTime;
  int32_t Sensibility;
};

struct NET_MATERIAL_FLOW_STATUS_DETECTION_RULE_INFO : TaskRuleRegion<PointU16> {
  uint32_t MinDuration;
  int32_t ReportInterval;
  uint32_t Sensitivity;
};

}  // namespace Quorin
