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

static void Map(Fields f, WorkStatDescription& r) {
  f("WorkClothesDescription", r.WorkClothesDescription);
  f("TriggerNum", r.TriggerNum);
  if (f.reading() || r.ConditionExpr) f.inRange("ConditionExpr", r.ConditionExpr, 1, 3, 0);
  f("StatInterval", r.StatInterval);
  f("AlarmTime", r.AlarmTime);
  f("AlarmRepeatTime", r.AlarmRepeatTime);
  f("Sensitivity", r.Sensitivity);
}

void Map(Fields f, WorkStatDetectionRule& r) {
  const Fields config = MapRuleCommon(f, r);
  config("DectRegionNumber", r.DectRegionNumber);
  config.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  config("RuleType", r.RuleType, r.RuleTypeNum, ",NoWorker,SingleWorker,NoWorkLeader");
  config("WorkStatDescription", r.WorkStatDescription, r.WorkStatDescriptionNum);
}

extern const Rows<RuleType> WorkClothesRules = {
    {622, TypeOf<WorkClothesDetectionRule>},
    {628, TypeOf<WorkStatDetectionRule>},
};

}  // namespace Quorin
