#include "config/rules/work_clothes.h"

namespace Quorin {

static void Map(Fields f, WorkClothesItem& r) {
  f("Enable", r.Enable);
  f("Weared", r.Weared);
  f("DetectColor", r.DetectColor);
  f("Color", r.Color, ",White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown");
}

void Map(Fields f, WorkClothesDescription& r) {
  f("Helmet", r.Helmet);
  f("WorkClothes", r.WorkClothes);
  f("WorkVest", r.WorkVest);
  f("WorkPants", r.WorkPants);
  f("AlarmTime", r.AlarmTime);
  f("AlarmRepeatTime", r.AlarmRepeatTime);
  f("Sensitivity", r.Sensitivity);
}

void Map(Fields f, WorkClothesDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("WorkClothesDescription", r.WorkClothesDescription, r.WorkClothesDescriptionNum);
}

extern const Rows<RuleType> WorkClothesRules = {{622, TypeOf<WorkClothesDetectionRule>}};

}  // namespace Quorin
