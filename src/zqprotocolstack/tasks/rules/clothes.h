// Rules about what people wear at work, and how many of them there are.
#pragma once
#include "zqprotocolstack/tasks/rules/faces.h"

namespace Quorin {

struct NET_MULTI_COLOR_INFO {
  Bool DetectMultiColor;
  uint32_t MultiColorNum;
  int32_t MultiColor[32];  // of HumanColorNames, here and below
};

struct NET_CLOTHES_DETAIL_INFO {
  uint32_t ColorLegal;
  NET_MULTI_COLOR_INFO Colors;
  uint32_t TypeLegal, MultiTypeNum;
  int32_t MultiType[32];  // 1 long sleeves, 2 short ones
  uint32_t TextureLegal, TextureNum;
  int32_t Texture[32];  // 1 checked, 2 floral, 3 pure, 4 striped, 5 a design, 6 joint
};

struct TaskGarment {
  Bool Enable, Weared, DetectColor;
  int32_t Color;
};
struct LinkGroupWithCutout : NET_LINK_GROUP_INFO {};
struct NET_WORK_CLOTHES_DESCRIPTION {  // what is behind pointers stays the caller's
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
  NET_WORK_CLOTHES_DESCRIPTION WorkClothesDescription;  // only the colours of helmet, clothes and vest count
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
  int32_t RuleTypeNum, RuleType[32];  // 1 no worker, 2 a single one, 3 no leader
};

struct NET_SMART_KITCHEN_CLOTHES_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  int32_t MaskEnable, ChefHatEnable, ChefClothesEnable;
  int32_t ChefClothesColorsNum, ChefClothesColors[8];  // 1 black, 2 white, 3 red
  int32_t ReportInterval;
};

}  // namespace Quorin
