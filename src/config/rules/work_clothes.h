// Rules about what people wear at work.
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

}  // namespace Quorin
