// Rules about what people wear at work, and how many of them there are.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct WorkClothesItem {
  Bool Enable, Weared, DetectColor;
  int32_t Color;
  uint8_t Reserved[64];
};
static_assert(sizeof(WorkClothesItem) == 80);

struct WorkClothesDescription {
  WorkClothesItem Helmet, WorkClothes, WorkVest, WorkPants;
  uint32_t AlarmTime, AlarmRepeatTime, Sensitivity;
  uint8_t Reserved[420];
};
static_assert(sizeof(WorkClothesDescription) == 752);
void Map(Fields f, WorkClothesDescription& r);

struct WorkClothesDetectionRule : RuleCommonPartC {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  int32_t WorkClothesDescriptionNum;
  struct WorkClothesDescription WorkClothesDescription[64];
  uint8_t Reserved[1028];
};
static_assert(sizeof(WorkClothesDetectionRule) == 390624);

struct WorkStatDescription {
  struct WorkClothesDescription WorkClothesDescription;
  uint32_t TriggerNum;
  int32_t ConditionExpr;  // 1 to 3, 0 for none
  uint32_t StatInterval, AlarmTime, AlarmRepeatTime, Sensitivity;
};
static_assert(sizeof(WorkStatDescription) == 776);

struct WorkStatDetectionRule : RuleCommonPartD {
  uint32_t DectRegionNumber;
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t RuleTypeNum;
  int32_t RuleType[32];  // 1 no worker, 2 a single one, 3 no leader
  struct WorkStatDescription WorkStatDescription[64];
  int32_t WorkStatDescriptionNum;
  uint8_t Reserved[4092];
};
static_assert(sizeof(WorkStatDetectionRule) == 395360);

}  // namespace Quorin
